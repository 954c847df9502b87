export interface Point {
  longitude: number
  latitude: number
}

const PATIENCE = 10000

/** Where the phone is; null when it doesn't say. */
export function getPosition(): Promise<Point | null> {
  return new Promise(resolve => {
    if (!navigator.geolocation) return resolve(null)
    navigator.geolocation.getCurrentPosition(
      ({ coords: { longitude, latitude } }) => resolve({ longitude, latitude }),
      () => resolve(null),
      { timeout: PATIENCE },
    )
  })
}
