import type { FieldParams } from '@/api/records/form'
import { dateUtils } from '@/common/date'
import { isMobile } from '@/common/mobile'
import { isOn } from '@/common/value'
import { isIdentityNumber } from './identityNumber'

/** What is wrong with an answer, in words for the buyer; an empty text when nothing is. */
export type Check = (params: FieldParams) => string

export const answered: Check = ({ required, title, value }) => isOn(required) && !value?.length ? `请填写${title}` : ''

/** What a field for a place asks for, by its `status`. */
export const places = [
  { parts: ['province', 'city'], message: '请正确填写省市信息' },
  { parts: ['province', 'city', 'area'], message: '请正确填写省市区信息' },
  { parts: ['province'], message: '请填写正确的省份信息' },
] as const

export const place: Check = params => {
  const asked = places[Number(params.status)]
  return isOn(params.required) && asked?.parts.some(part => !params[part]) ? asked.message : ''
}

/** The two ends of a range; of times alone the later one may come first. */
export function range(name: string, { ordered = true } = {}): Check {
  return ({ required, start, end }) => {
    const [from = '', to = ''] = [start?.value, end?.value]
    if (isOn(required) && !(from && to)) return `请正确填写${name}范围`
    return ordered && dateUtils.parse(to) < dateUtils.parse(from) ? `开始${name}应该小于结束${name}` : ''
  }
}

/** A number that has to be right even where it may be left out. */
function numbered(missing: string, isWrong: (text: string) => string): Check {
  return ({ required, value }) => value ? isWrong(String(value)) : isOn(required) ? missing : ''
}

export const identity = numbered('请正确填写身份证号', text => {
  if (text.length !== 15 && text.length !== 18) return '请正确填写身份证号'
  return isIdentityNumber(text) ? '' : '请填写正确的身份证号'
})

const FIXED_LINE = /^0\d{2,3}-?\d{7,8}$/

export const telephone = numbered('请填写手机号码', text => isMobile(text) || FIXED_LINE.test(text) ? '' : '请正确填写手机号码')
