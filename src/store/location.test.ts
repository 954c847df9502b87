/*
 * Tests when the location store asks the phone again, what a refusal erases and how distances
 * read. The phone's position and the address lookup are mocked, and fake timers move the clock.
 */
import { createPinia, setActivePinia } from 'pinia'
import { beforeEach, expect, it, vi } from 'vitest'
import { settingApi } from '@/api/settingApi'
import { getPosition } from '@/platform/location'
import { useLocationStore } from './location'

vi.mock('@/platform/location')
const getAddress = vi.spyOn(settingApi, 'getAddress')
const hangzhou = { longitude: 120.2, latitude: 30.3 }

beforeEach(() => {
  setActivePinia(createPinia())
  vi.useFakeTimers()
})

it('asks the phone again after half a minute only', async () => {
  vi.mocked(getPosition).mockResolvedValue(hangzhou)
  // The store catches this failure after it has kept the position, so the next call can still
  // reuse it.
  getAddress.mockRejectedValue(new Error('offline'))
  const location = useLocationStore()
  await location.getLocationAddress()
  await expect(location.getMapLocation()).resolves.toEqual(hangzhou)
  expect(getPosition).toHaveBeenCalledTimes(1)
  // Exactly 30000 ms is no longer below the limit.
  vi.advanceTimersByTime(30000)
  await location.getMapLocation()
  expect(getPosition).toHaveBeenCalledTimes(2)
})

it('forgets where the buyer was when the phone refuses, and shows no distances then', async () => {
  // The time of the last request outlives a new Pinia; without this step the position set below
  // would still count as fresh.
  vi.advanceTimersByTime(60000)
  vi.mocked(getPosition).mockResolvedValue(null)
  const location = useLocationStore()
  location.setLocationPosition({ lng: '120.2', lat: '30.3' })
  await expect(location.getLocationAddress()).resolves.toBeNull()
  expect(location.locationPosition).toEqual({ lng: '', lat: '' })
  expect(location.formatDistance(999)).toBe('')
})

it.each([
  [999.9, '999m'],
  ['1000', '1km'],
  [1234, '1.23km'],
  [100000, '100km'],
  [100001, '>100km'],
  ['far', ''],
])('%s metres are shown as "%s"', (metres, text) => {
  expect(useLocationStore().formatDistance(metres)).toBe(text)
})
