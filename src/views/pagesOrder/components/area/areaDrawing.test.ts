import { expect, it } from 'vitest'
import { drawArea } from './areaDrawing'

const shop = { lng: 120, lat: 60 }

it('areas are drawn to scale around the shop', () => {
  // So far north a degree to the east is half as long as one to the south.
  const border = [{ lng: 120.1, lat: 60 }, { lng: 120, lat: 59.9 }]
  const { rounds, borders, reach, square } = drawArea({ shop, circles: [{ ...shop, radius: 3000 }], polygons: [border] })
  expect(rounds).toEqual([{ x: 0, y: 0, radius: 3000 }])
  expect(borders[0]!.map(({ x, y }) => [Math.round(x), Math.round(y)])).toEqual([[5566, 0], [0, 11132]])
  expect(reach).toBeCloseTo(12245, 0)
  expect(square).toBe(5000)
})
