import type { DeliveryArea, Point } from '@/api/records/deliveryArea'

const METRES_A_DEGREE = 111320
/** How much of the drawing lies around the areas. */
const MARGIN = 1.1
const SQUARES_A_SIDE = 8

/** The next length that reads well: 1, 2 or 5 with zeros. */
function roundLength(metres: number) {
  const power = 10 ** Math.floor(Math.log10(metres))
  return [1, 2, 5, 10].find(step => step * power >= metres)! * power
}

/** The areas in metres east and south of the shop, which stands in the middle. */
export function drawArea({ shop, circles, polygons }: Pick<DeliveryArea, 'shop' | 'circles' | 'polygons'>) {
  const narrowing = Math.cos(shop.lat * Math.PI / 180)
  const place = ({ lng, lat }: Point) => ({ x: (lng - shop.lng) * narrowing * METRES_A_DEGREE, y: (shop.lat - lat) * METRES_A_DEGREE })

  const rounds = circles.map(({ radius, ...centre }) => ({ ...place(centre), radius }))
  const borders = polygons.map(corners => corners.map(place))
  const distances = [...rounds, ...borders.flat().map(corner => ({ ...corner, radius: 0 }))].map(({ x, y, radius }) => Math.max(Math.abs(x), Math.abs(y)) + radius)
  const reach = MARGIN * Math.max(...distances, 1000)
  return { rounds, borders, reach, square: roundLength(2 * reach / SQUARES_A_SIDE) }
}
