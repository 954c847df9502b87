import { openOutside } from './outside'

/** A place as the server describes shops and stores. */
export interface Place {
  latitude: number | string
  longitude: number | string
  title?: string
  province?: string
  city?: string
  area?: string
  address?: string
}

/** Shows a place in the phone's map app, or on the map's web page. */
export function openMapLocation({ latitude, longitude, title = '', province = '', city = '', area = '', address = '' }: Place): boolean {
  const marker = new URLSearchParams({
    position: `${Number(longitude)},${Number(latitude)}`,
    name: title || province + city + area + address,
    callnative: '1',
  })
  return openOutside(`https://uri.amap.com/marker?${marker}`)
}
