import type { City } from '@/api/settingApi'
import type { Point } from '@/platform/location'
import { ok } from '@/api/http/operation'
import { settingApi } from '@/api/settingApi'
import { getPosition } from '@/platform/location'
import { useChainShopStore } from './chainShop'
import { useSettingStore } from './setting'

/** For so many milliseconds a buyer counts as standing still. */
const FRESH = 30000

let lastRequest = -Infinity

/** Where the buyer is; null when the phone doesn't tell. */
export async function getMapLocation(): Promise<Point | null> {
  const { lng, lat } = useSettingStore().locationPosition
  if (Date.now() - lastRequest < FRESH && lng && lat) return { longitude: Number(lng), latitude: Number(lat) }
  lastRequest = Date.now()
  const position = await getPosition()
  useChainShopStore().auth_location = position !== null
  return position
}

/** Province, city and district of a point; null when the server doesn't know. */
export async function getCity({ lng, lat }: { lng: number | string, lat: number | string }): Promise<City[] | null> {
  const { systemSetting, setShowCity } = useSettingStore()
  const answer = await settingApi.getAddress({ key: systemSetting.amap_key, location: `${lng},${lat}` }, { errorToast: false }).catch(() => null)
  if (!answer || !ok(answer) || !answer.addressComponent) return null
  const { province, city, district, adcode } = answer.addressComponent
  const places = [{ name: province }, { name: city }, { name: district, code: adcode }]
  setShowCity(places)
  return places
}

/** Finds the buyer, and keeps the position and its city for the app. */
export async function getLocationAddress(): Promise<Point | null> {
  const position = await getMapLocation()
  const { longitude: lng = '', latitude: lat = '' } = position ?? {}
  useSettingStore().setLocationPosition({ lng, lat })
  if (position) await getCity({ lng, lat })
  return position
}

/** Metres as "999m", "1.5km" or ">100km"; nothing while the buyer's place isn't known. */
export function formatDistance(distance: number | string): string {
  const metres = Number.parseFloat(String(distance))
  if (Number.isNaN(metres) || !useChainShopStore().auth_location) return ''
  if (metres < 1000) return `${Math.floor(metres)}m`
  return metres > 100000 ? '>100km' : `${Number((metres / 1000).toFixed(2))}km`
}

const parts = (degrees: number | string) => Number(degrees).toFixed(2).split('.')

/** A position in whole degrees and hundredths. */
export function formatLocation(longitude: number | string, latitude: number | string) {
  return { longitude: parts(longitude), latitude: parts(latitude) }
}
