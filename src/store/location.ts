import type { Point } from '@/platform/location'
import { defineStore } from 'pinia'
import { settingApi } from '@/api/settingApi'
import { json, listOf, record, text } from '@/common/read'
import { getPosition } from '@/platform/location'
import { onPhone } from '@/platform/storage'
import { useSettingStore } from './setting'

/** For so many milliseconds a buyer counts as standing still. */
const FRESH = 30000

const city = json(listOf(record({ name: text, code: text })))

let lastRequest = -Infinity

/** Where the buyer is: the position, and the province, city and district there. */
export const useLocationStore = defineStore('location', {
  state: () => ({
    /** The phone told its position when it was last asked. */
    auth_location: true,
    locationPosition: { lat: onPhone.read('lat') ?? '', lng: onPhone.read('lng') ?? '' },
    showCity: city(onPhone.read('showCity')),
  }),
  actions: {
    setLocationPosition(position: { lat: string, lng: string }) {
      this.locationPosition = position
      onPhone.write('lat', position.lat)
      onPhone.write('lng', position.lng)
    },
    setShowCity(places: ReturnType<typeof city>) {
      this.showCity = places
      onPhone.write('showCity', JSON.stringify(places))
    },

    /** Where the buyer is; null when the phone doesn't tell. */
    async getMapLocation(): Promise<Point | null> {
      const { lng, lat } = this.locationPosition
      if (Date.now() - lastRequest < FRESH && lng && lat) return { longitude: Number(lng), latitude: Number(lat) }
      lastRequest = Date.now()
      const position = await getPosition()
      this.auth_location = position !== null
      return position
    },
    /** Province, city and district of a point; null when the server doesn't know. */
    async getCity({ lng, lat }: { lng: string, lat: string }) {
      const { amap_key: key } = useSettingStore().systemSetting
      const answer = await settingApi.getAddress({ key, location: `${lng},${lat}` }, { errorToast: false }).catch(() => null)
      if (!answer?.addressComponent) return null
      const { province, city, district, adcode } = answer.addressComponent
      this.setShowCity([{ name: province, code: '' }, { name: city, code: '' }, { name: district, code: adcode }])
      return this.showCity
    },
    /** Finds the buyer, and keeps the position and its city for the app. */
    async getLocationAddress(): Promise<Point | null> {
      const point = await this.getMapLocation()
      const position = { lng: String(point?.longitude ?? ''), lat: String(point?.latitude ?? '') }
      this.setLocationPosition(position)
      if (point) await this.getCity(position)
      return point
    },

    /** Metres as "999m", "1.5km" or ">100km"; nothing while the buyer's place isn't known. */
    formatDistance(distance: number | string): string {
      const metres = Number.parseFloat(String(distance))
      if (Number.isNaN(metres) || !this.auth_location) return ''
      if (metres < 1000) return `${Math.floor(metres)}m`
      return metres > 100000 ? '>100km' : `${Number((metres / 1000).toFixed(2))}km`
    },
  },
})
