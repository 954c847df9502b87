const DAY = 86400

const two = (part: number) => String(part).padStart(2, '0')

type Clock = [hours: string, minutes: string, seconds: string]

function clockOf(seconds: number): Clock {
  return [two(Math.floor(seconds / 3600)), two(Math.floor(seconds / 60) % 60), two(Math.floor(seconds % 60))]
}

/**
 * The time that is left until an end in seconds since the epoch, or of a number of seconds; false when there is none.
 * Without days, the hours go on beyond 24.
 */
export function countDown(end: number, remaining?: number | false, withDays?: true): [days: number, ...Clock] | false
export function countDown(end: number, remaining: number | false, withDays: false): Clock | false
export function countDown(end: number, remaining: number | false = false, withDays = true) {
  const left = remaining || end - Math.floor(Date.now() / 1000)
  if (!(left > 0)) return false
  const days = withDays ? Math.floor(left / DAY) : 0
  const clock = clockOf(left - days * DAY)
  return withDays ? [days, ...clock] : clock
}

/** 3725 as 01:02:05. */
export const formatTime = (seconds: number) => seconds >= 0 ? clockOf(seconds).join(':') : String(seconds)

/** Writes a date by a pattern such as "yyyy-MM-dd hh:mm:ss"; a run of letters is the least number of digits. */
export function formatDate(date: Date | null | undefined, pattern = 'yyyy-MM-dd'): string {
  if (!date || Number.isNaN(date.getTime())) return ''
  const parts: Record<string, number> = {
    y: date.getFullYear(),
    M: date.getMonth() + 1,
    d: date.getDate(),
    h: date.getHours(),
    m: date.getMinutes(),
    s: date.getSeconds(),
  }
  return pattern.replace(/([yMdhms])\1*/g, (run, letter: string) => String(parts[letter]).padStart(run.length, '0'))
}

/** How long ago something was. */
export const dateUtils = {
  /** Milliseconds; a year has 365.25 days. */
  UNITS: { 年: 31557600000, 月: 2629800000, 天: 86400000, 小时: 3600000, 分钟: 60000, 秒: 1000 },

  humanize(age: number) {
    const unit = Object.entries(this.UNITS).find(([, length]) => age >= length)
    return unit ? `${Math.floor(age / unit[1])}${unit[0]}前` : '刚刚'
  },
  /** The server's "2024-03-05 08:04:09", which not every phone reads as a date. */
  parse(text: string) {
    const [year = Number.NaN, month = 1, day = 1, hour = 0, minute = 0, second = 0] = text.match(/\d+/g)?.map(Number) ?? []
    return new Date(year, month - 1, day, hour, minute, second)
  },
  /** Within a day "3小时前", later the date. */
  format(text: string) {
    const date = this.parse(text)
    const age = Date.now() - date.getTime()
    return age < this.UNITS.天 ? this.humanize(age) : formatDate(date, 'yyyy/MM/dd-hh:mm')
  },
}
