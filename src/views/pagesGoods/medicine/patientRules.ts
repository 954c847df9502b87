import type { Rules } from '@/common/validate'
import { required, written } from '@/common/validate'

/** What is wrong with the record of who takes a medicine. */
export const patientRules: Rules<'name' | 'id_number' | 'mobile'> = {
  name: required('用药人姓名不能为空'),
  id_number: written(/^(?:\d{15}|\d{17}[\dX])$/i, '身份证号不能为空', '身份证号输入不合法'),
  mobile: written(/^1[3-9]\d{9}$/, '手机号不能为空', '请输入正确的手机号'),
}
