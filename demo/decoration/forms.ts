/*
 * Serves the demo's forms and checks the answers that come back. Each form has a starting state;
 * once a member has submitted it, a state of their own in answersOf takes its place, both when the
 * form is shown and when it is submitted again. The three handlers that take answers all pass them
 * through faultIn, and the first fault found becomes the refusal. Only saveDiyForm writes to
 * answersOf.
 */
import type { DiyformField, FieldParams, formDetail } from '@/api/records/form'
import type { Sent } from '@/common/read'
import { decorateApi } from '@/api/decorateApi'
import { orderApi } from '@/api/orderApi'
import { formFields } from '@/api/records/form'
import { flag } from '@/common/read'
import { uploads } from '../media/uploads'
import { perMember } from '../members/members'
import { recordsOf } from '../server/params'
import { refuse, serve, serveMember } from '../server/serve'

/**
 * Kinds that are answered with a list start with [], the others with ''. The given params are
 * spread last, so a value among them replaces that start. The title is part of _sortId, which
 * keeps the two pictures fields of a licence form apart.
 */
export function field(id: string, title: string, params: Partial<FieldParams> = {}, options: string[] = []): DiyformField {
  const value = ['pictures', 'uploadvideo', 'checkboxes'].includes(id) ? [] : ''
  return { id, _sortId: `${id}_${title}`, data: options.map(name => ({ name })), params: { title, required: false, explain: '', tip: '', value, ...params } }
}

const name = (value = '') => field('singlelinetext', '姓名', { required: true, tip: '请输入姓名', value })
const day = { value: '', status: 2, tip: '请选择' }

/** A field of each kind. */
const party = [
  name(),
  field('telephone', '联系电话', { required: '1', tip: '手机号或座机号' }),
  field('identity', '身份证号', { tip: '入场时核对' }),
  field('radios', '口味', { value: '清淡' }, ['清淡', '微辣', '重辣']),
  field('checkboxes', '想尝的菜', { required: 1, explain: '可以多选' }, ['龙井虾仁', '东坡肉', '桂花糯米藕']),
  field('selector', '同行人数', { tip: '请选择人数' }, ['1人', '2人', '3人', '4人以上']),
  field('city', '所在地区', { status: 1, tip: '请选择地区' }),
  field('datepicker', '到店日期', { status: 0 }),
  field('timer', '到店时间', { status: 1, value: '18:30' }),
  field('datetime', '接送时间', { status: 2, tip: '请选择接送时间' }),
  field('daterange', '方便的日子', { start: { ...day, status: 0 }, end: day }),
  field('timerange', '方便的时段', { start: { value: '11:00', status: 1 }, end: { value: '13:00', status: 1 } }),
  field('datetimerange', '存包时间', { start: day, end: day }),
  field('pictures', '孩子的照片', { maxNumber: '3', explain: '用来做席位卡' }),
  field('uploadvideo', '拿手菜视频', { maxNumber: 1 }),
  field('multilinetext', '备注', { tip: '忌口、过敏等' }),
]

/**
 * Without a value the application is blank; with one, the name is filled in as well, as if it had
 * been sent before.
 */
function licence(value: string[] = []) {
  return [
    name(value.length ? '林小满' : ''),
    field('pictures', '营业执照', { required: true, value }),
    field('pictures', '门头照片', { tip: '选填' }),
  ]
}

/** What a member finds of a form. */
interface Kept extends Sent<typeof formDetail> { times: number }

const fresh = (content: DiyformField[]): Kept => ({ content: JSON.stringify(content), verify_status: '', can_submit: 1, reject_reason: '', log_id: '', times: 0 })

/** A form of each kind: to be filled in as often as one likes, once, and those that the shop audits. */
const forms: Partial<Record<string, { type: string, once?: true, start: Kept }>> = {
  101: { type: '1', start: fresh(party) },
  102: { type: '1', once: true, start: fresh([name()]) },
  103: { type: '2', start: fresh(licence()) },
  104: { type: '2', start: { ...fresh(licence(['member/cook.png'])), verify_status: '2', reject_reason: '营业执照看不清楚，请重新拍摄', log_id: '41' } },
  105: { type: '2', start: { ...fresh(licence(['member/cook.png'])), verify_status: 0, can_submit: '0', log_id: '42' } },
}

const answersOf = perMember('forms', () => new Map<string, Kept>())

serve(decorateApi.getFormDetail, ({ id = '' }, { member }) => {
  const form = forms[id]
  if (!form) return refuse('表单不存在')
  // The count of submissions isn't sent as it is: the page learns of it through
  // is_member_submit_number, and only for a form that can be sent once. Without a member the
  // starting state is shown.
  const { times, ...kept } = (member && answersOf(member).get(id)) ?? form.start
  return { data: { ...kept, type: form.type, is_submit_number: form.once ? '1' : '0', is_member_submit_number: form.once && times ? '1' : '0' } }
})

/** What is wrong with the answers; nothing when they are all there, and their files as well. */
function faultIn(content = '') {
  for (const { id, params: { title, required, value = '' } } of formFields(content)) {
    // A range passes with an empty value, because its answers stand in start and end, as in party;
    // city passes too. The length works for text and for lists alike.
    if (flag(required) && id !== 'city' && !id.endsWith('range') && !value.length) return `请填写${title}`
    // The value may be one path or a list of them. A path under upload/ must be among the uploads;
    // any other must not hold a colon, so "member/cook.png" passes and a "blob:" address fails.
    if (['pictures', 'uploadvideo'].includes(id) && [value].flat().some(path => path.startsWith('upload/') ? !uploads.has(path) : path.includes(':'))) return `${title}没有上传成功`
  }
}

serveMember(decorateApi.saveDiyForm, ({ form_id = '', content = '' }, { member }) => {
  const form = forms[form_id]
  if (!form) return refuse('表单不存在')
  const { times, can_submit } = answersOf(member).get(form_id) ?? form.start
  // Form 105 is refused from the start, since its can_submit is '0'; form 102 is refused once
  // times is 1. Form 101 stays open, though its times go up as well.
  if (!flag(can_submit) || (form.once && times)) return refuse('您已提交过该表单')
  const fault = faultIn(content)
  if (fault) return refuse(fault)
  const audited = form.type === '2'
  // An audited form keeps the answers and closes while it waits: form 104 goes from verify_status
  // '2' to 0 and loses its reject_reason. Any other form returns to its start, so the next visit
  // finds it blank again.
  const kept = audited ? { ...form.start, content, verify_status: 0, can_submit: '0', reject_reason: '' } : form.start
  answersOf(member).set(form_id, { ...kept, times: times + 1 })
  return {}
})

/** The answers to an order's questions, to those of an application and to those about a member, by `type` 1, 2 and 3. */
serveMember(decorateApi.saveSettingForm, (params, { member }) => {
  // A single form comes in the params themselves, several come as records in form_data; when there
  // are none, that is a fault too.
  const forms = params.content ? [params] : recordsOf(params, 'form_data')
  const fault = forms.length ? forms.map(({ content }) => faultIn(content)).find(Boolean) : '请填写表单'
  if (fault) return refuse(fault)
  // Only these answers are kept, on the member; those of the other types are checked and go no
  // further.
  if (params.type === '3') member.form = { id: params.form_id ?? '', content: params.content ?? '' }
  return {}
})

/** What a buyer wants to know of a goods that has a button of its own. */
serveMember(orderApi.submitBargainForm, ({ goods_id, content }) => {
  const fault = goods_id ? faultIn(content) : '商品不存在'
  return fault ? refuse(fault) : {}
})
