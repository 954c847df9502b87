/*
 * Plays the part of a pharmacy's server: members keep a list of patients, look up illnesses for
 * medicines and ask for a prescription. Patients and inquiries are held per member, and an inquiry
 * needs a patient saved before. Its status is worked out from the time it was made, so no timer
 * runs.
 */
import { goodApi } from '@/api/goodApi'
import { readJson } from '@/common/value'
import { perMember } from '../members/members'
import { listOf } from '../server/params'
import { refuse, serve, serveMember } from '../server/serve'

interface Patient {
  id: string
  name: string
  mobile: string
  id_number: string
}

/** How long a doctor takes for a prescription. */
const WRITING = 2500

/**
 * Saving pushes onto the array returned here and relies on getting the same one at the next call.
 */
const patientsOf = perMember('patients', (): Patient[] => [])
const inquiriesOf = perMember('inquiries', () => new Map<string, { at: number }>())

/** What the medicines of the shop help against, by goods id. */
const diseases: Partial<Record<string, string[]>> = {
  607: ['普通感冒', '流行性感冒', '上呼吸道感染', '急性咽炎', '发热', '鼻塞流涕', '头痛'],
}

// The list leaves out id_number; the detail request below returns it.
serveMember(goodApi.getMedicineMemberList, (_, { member }) => ({ data: patientsOf(member).map(({ id_number, ...patient }) => patient) }))
serveMember(goodApi.getMedicineMemberDetail, ({ id }, { member }) => {
  const patient = patientsOf(member).find(patient => patient.id === id)
  return patient ? { data: patient } : refuse('用药人不存在')
})

serveMember(goodApi.setMedicineMember, ({ id, name = '', mobile = '', id_number = '' }, { member }) => {
  if (!name || !/^\d{11}$/.test(mobile) || !/^(?:\d{15}|\d{17}[\dX])$/i.test(id_number)) return refuse('用药人信息有误')
  const patients = patientsOf(member)
  const former = patients.find(patient => patient.id === id)
  // An unknown id is refused, not taken as a new patient.
  if (id && !former) return refuse('用药人不存在')
  // A known patient is changed in place and keeps the id; a new one gets the next number, which
  // stays unique as long as no patient is removed.
  const patient = Object.assign(former ?? { id: String(patients.length + 1) }, { name, mobile, id_number })
  if (!former) patients.push(patient)
  return { data: { id: Number(patient.id) } }
})

serve(goodApi.getIllnessSimpleList, params => {
  // The set keeps an illness shared by several medicines from appearing twice.
  const names = new Set(listOf(params, 'goods_ids').flatMap(id => diseases[id] ?? []))
  return names.size ? { data: [...Array.from(names, (name, place) => ({ id: place + 1, name })), { id: -1, name: '其他' }] } : refuse('请选择需要开方的药品')
})

serveMember(goodApi.getInquiry, (params, { member }) => {
  const goods = readJson<{ goods_id: string }[]>(params.goods, [])
  const disease = readJson<{ name: string }[]>(params.disease, [])
  if (!patientsOf(member).some(({ id }) => id === params.medicine_member_id)) return refuse('请选择用药人')
  if (!disease.length || disease.some(({ name }) => !name)) return refuse('请选择相关已确诊疾病')
  // One product without known illnesses is enough to refuse the whole inquiry.
  if (!goods.length || goods.some(({ goods_id }) => !diseases[goods_id])) return refuse('请选择需要开方的药品')
  const id = String(7001 + inquiriesOf(member).size)
  inquiriesOf(member).set(id, { at: Date.now() })
  return { data: { id, url: `/pagesOrder/create?if=${params.if}` } }
})

serveMember(goodApi.getInquiryStatus, ({ id = '' }, { member }) => {
  // An unknown id gets the same refusal as an inquiry younger than WRITING.
  const inquiry = inquiriesOf(member).get(id)
  return inquiry && Date.now() - inquiry.at > WRITING ? {} : refuse('医生正在开方')
})
