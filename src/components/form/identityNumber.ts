import { formatDate } from '@/common/date'

const regions = '11 12 13 14 15 21 22 23 31 32 33 34 35 36 37 41 42 43 44 45 46 50 51 52 53 54 61 62 63 64 65 71 81 82 91'.split(' ')
/** They keep the rules, but only someone in a hurry types them. */
const madeUp = ['11111119111111111', '12121219121212121']

function checkCharacter(digits: string) {
  const sum = Array.from(digits, (digit, place) => Number(digit) * 2 ** (17 - place)).reduce((one, other) => one + other)
  return '10X98765432'[sum % 11]
}

/** Whether a resident identity number is sound (GB 11643-1999). The old ones of 15 digits lack the century and the check character. */
export function isIdentityNumber(text: string) {
  const isOld = text.length === 15
  const digits = isOld ? `${text.slice(0, 6)}19${text.slice(6)}` : text.slice(0, 17)
  const [, region = '', year, month, day] = /^(\d\d)\d{4}(\d{4})(\d\d)(\d\d)\d{3}$/.exec(digits) ?? []
  const birthday = new Date(Number(year), Number(month) - 1, Number(day))
  return regions.includes(region)
    && formatDate(birthday) === `${year}-${month}-${day}`
    && birthday.getFullYear() >= 1900 && birthday.getFullYear() <= 2078
    && !madeUp.includes(digits)
    && (isOld || text.slice(17).toUpperCase() === checkCharacter(digits))
}
