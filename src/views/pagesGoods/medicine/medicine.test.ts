/*
 * Checks the inquiry to the doctor and the record of the patient. An inquiry gives one reason, the
 * first that applies, while validate gathers an error for each faulty field.
 */
import { expect, it } from 'vitest'
import { validate } from '@/common/validate'
import { diagnosed, OTHER, whyNotAsked } from './inquiry'
import { patientRules } from './patientRules'

/**
 * Complete as it stands, and each case spoils one part. OTHER is ticked, so a blank text is a
 * fault here.
 */
const complaint = { medicine_member_id: '3', ticked: [OTHER, 7], text: '头晕' }

it.each([
  ['nobody to take it', { medicine_member_id: '' }, '请选择用药人'],
  ['other symptoms without a word', { text: ' ' }, '其他病症信息不能为空'],
  ['no disease', { ticked: [] }, '请选择相关已确诊疾病'],
  ['all that the doctor needs', {}, ''],
])('an inquiry with %s', (_, changed, reason) => {
  expect(whyNotAsked({ ...complaint, ...changed })).toBe(reason)
})

it('the doctor is told the ticked diseases in their order, and what was written', () => {
  const diseases = [{ id: 5, name: '咳嗽' }, { id: 7, name: '感冒' }, { id: OTHER, name: '其他' }]
  // OTHER was ticked before 7 but comes after it, as in the list. The written words replace its
  // name, and it gets no checked mark.
  expect(diagnosed(diseases, complaint)).toEqual([{ id: 7, name: '感冒', checked: true }, { id: OTHER, name: '头晕' }])
})

// An id number of 15 digits passes, as does one of 17 with a digit or an x of either case behind
// them; 16 digits fail. An empty field is reported as missing, not as malformed.
it.each([
  [{}, {}],
  [{ id_number: '33010619930502123x' }, {}],
  [{ id_number: '330106930502123' }, {}],
  [{ id_number: '3301061993050212' }, { id_number: '身份证号输入不合法' }],
  [{ mobile: '12800000001' }, { mobile: '请输入正确的手机号' }],
  [{ name: '', id_number: '', mobile: '' }, { name: '用药人姓名不能为空', id_number: '身份证号不能为空', mobile: '手机号不能为空' }],
])('a patient with %o', (changed, errors) => {
  expect(validate(patientRules, { name: '林小满', id_number: '330106199305021234', mobile: '13800000001', ...changed })).toEqual(errors)
})
