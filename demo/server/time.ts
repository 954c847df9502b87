const HOUR = 3600000
const twoDigits = (value: number) => String(value).padStart(2, '0')

/** A time as the server writes it ("2024-03-05 08:04:09"), so many hours from now. */
export function hoursFromNow(hours: number) {
  const date = new Date(Date.now() + hours * HOUR)
  const day = [date.getFullYear(), date.getMonth() + 1, date.getDate()].map(twoDigits).join('-')
  return `${day} ${[date.getHours(), date.getMinutes(), date.getSeconds()].map(twoDigits).join(':')}`
}
