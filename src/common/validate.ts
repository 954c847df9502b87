/** For each field of a form, what is wrong with its text; nothing when it will do. */
export type Rules<Field extends string> = Record<Field, (text: string, model: Record<Field, string>) => string>
export type Errors<Field extends string> = Partial<Record<Field, string>>

/** The fields that won't do, and why. */
export function validate<Field extends string>(rules: Rules<Field>, model: Record<Field, string>): Errors<Field> {
  const errors: Errors<Field> = {}
  for (const field in rules) {
    const error = rules[field](model[field], model)
    if (error) errors[field] = error
  }
  return errors
}

export const required = (message: string) => (text: string) => text ? '' : message

export function written(pattern: RegExp, missing: string, wrong: string) {
  return (text: string) =>
    text ? pattern.test(text) ? '' : wrong : missing
}

export const validMobile = written(/^1\d{10}$/, '请输入手机号', '请输入正确的手机号')
export const validCode = written(/^\d{4,6}$/, '请输入短信验证码', '请输入正确的短信验证码')
export const validVerify = required('请输入图形验证码')

/** Counts everything between "A" and "z" as a letter, as the server does. */
function kindOf(sign: string) {
  if (sign >= '0' && sign <= '9') return 'digit'
  return sign >= 'A' && sign <= 'z' ? 'letter' : 'sign'
}

export function validPass(password: string) {
  if (!password) return '请输入密码'
  const mixed = new Set(Array.from(password, kindOf)).size > 1
  return mixed && password.length >= 8 && password.length <= 16 ? '' : '请输入正确格式的密码'
}

export function validRepeat(repeated: string, { password }: { password: string }) {
  if (!repeated) return '请再次输入密码'
  return validPass(repeated) || (repeated === password ? '' : '两次输入密码不一致!')
}
