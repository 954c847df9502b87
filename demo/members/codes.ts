/*
 * Guards SMS sending with a picture code and checks the codes that were sent. The session carries
 * the state: getCapture stores the picture code, sendSms compares it and stores an SMS code with
 * its phone and end time, and isSmsCode reads that for other handlers. A later picture or SMS
 * replaces the earlier one.
 */
import type { Session } from '../server/sessions'
import { randomInt } from 'node:crypto'
import { loginApi } from '@/api/loginApi'
import { refuse, serve } from '../server/serve'
import { log } from '../server/state'

/**
 * Capitals and digits only, because isPictureCode raises the typed text to upper case before
 * comparing.
 */
const LETTERS = 'ACDEFHKMNPRTUVWXY34679'
const FIVE_MINUTES = 300000

function drawCode(text: string) {
  // Letters start at x 10, 39, 68 and 97, which fits four into the width of 130.
  const letters = Array.from(text, (letter, place) => `<text x="${10 + place * 29}" y="30" font-size="28" font-weight="bold" font-family="sans-serif"
    fill="hsl(${randomInt(360)} 60% 40%)" transform="rotate(${randomInt(-18, 19)} ${20 + place * 29} 22)">${letter}</text>`)
  const lines = Array.from({ length: 4 }, () => `<path d="M0 ${randomInt(40)} Q60 ${randomInt(40)} 130 ${randomInt(40)}" stroke="hsl(${randomInt(360)} 50% 70%)" fill="none"/>`)
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 130 40"><rect width="130" height="40" fill="#f4f5f7"/>${lines.join('')}${letters.join('')}</svg>`
}

serve(loginApi.getCapture, (_, { session }) => {
  session.pictureCode = Array.from({ length: 4 }, () => LETTERS[randomInt(LETTERS.length)]).join('')
  return { image: `data:image/svg+xml,${encodeURIComponent(drawCode(session.pictureCode))}` }
})

const isPictureCode = ({ pictureCode }: Session, text = '') => Boolean(pictureCode) && pictureCode === text.toUpperCase()

/** True when this buyer typed the code that was sent to this phone. */
export function isSmsCode({ sms }: Session, mobile = '', code = '') {
  // Without a sent code the first comparison fails, as mobile is at least an empty string, so sms
  // is not read further.
  return sms?.mobile === mobile && sms.code === code && Date.now() < sms.until
}

serve(loginApi.sendSms, ({ mobile = '', verify_code }, { session }) => {
  if (!/^1\d{10}$/.test(mobile)) return refuse('请输入正确的手机号')
  if (!isPictureCode(session, verify_code)) return refuse('图形验证码错误')
  // The upper bound is excluded, which gives 100000 to 999999 and so six digits.
  const code = String(randomInt(100000, 1000000))
  session.sms = { mobile, code, until: Date.now() + FIVE_MINUTES }
  log(`短信 ${mobile}：您的验证码是 ${code}，五分钟内有效。`)
  return {}
})

serve(loginApi.validateCode, ({ mobile, code }, { session }) =>
  isSmsCode(session, mobile, code) ? {} : refuse('短信验证码错误'))
