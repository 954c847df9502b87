/*
 * Decides from the shop's settings whether a new member has to fill in a form or choose a group,
 * and takes the answers. The settings are read again on each call, so asksForMore, which
 * registration uses, and registerData both follow what the shop has set at that moment.
 */
import type { Shop } from '../shop/shop'
import { loginApi } from '@/api/loginApi'
import { formFields } from '@/api/records/form'
import { systemSetting } from '@/api/records/settings'
import { flag, record } from '@/common/read'
import { inside } from '../server/params'
import { refuse, serveMember } from '../server/serve'

/** What the shop asks its new members. */
const form = {
  id: '7',
  content: JSON.stringify([
    { id: 'singlelinetext', _sortId: 'name', data: [], params: { title: '姓名', required: true, tip: '请输入姓名', explain: '', value: '' } },
    { id: 'radios', _sortId: 'gender', data: [{ name: '女' }, { name: '男' }, { name: '不便透露' }], params: { title: '性别', required: false, tip: '', explain: '', value: '' } },
    { id: 'checkboxes', _sortId: 'taste', data: [{ name: '茶' }, { name: '咖啡' }, { name: '水果' }, { name: '点心' }], params: { title: '喜欢的味道', required: false, tip: '', explain: '用来为您挑选试吃装', value: [] } },
  ]),
}

const readSettings = record(systemSetting)

export function registerForm({ settings }: Shop) {
  const { plugins, registry_settings: { register_form } } = readSettings(settings)
  // The plugin and the form's own switch both have to be on.
  return plugins.form && register_form.status ? form : { id: '', content: '' }
}

function groupsOf({ settings }: Shop) {
  const { status, allow_json } = readSettings(settings).registry_settings.register_group
  return status ? allow_json : []
}

/** The shop wants more of a new member than a phone. */
export const asksForMore = (shop: Shop) => Boolean(registerForm(shop).id || groupsOf(shop).length)

serveMember(loginApi.registerData, (params, { member, shop }) => {
  const { form_id = '', content = '[]' } = inside(params, 'form')
  const groups = groupsOf(shop)
  // A choice without ticks counts as missing just like an empty text, since both have length 0.
  // Only the first such field is named.
  const missing = formFields(content).find(({ params: { required, value } }) => flag(required) && !value?.length)
  // Checked before the missing fields, so answers to another form are refused as a whole.
  if (form_id !== registerForm(shop).id) return refuse('请填写注册信息')
  if (missing) return refuse(`请填写${missing.params.title}`)
  if (groups.length && !groups.some(({ id }) => id === inside(params, 'group').id)) return refuse('请选择分组')
  // The member changes only after all checks have passed.
  Object.assign(member, { register_form_status: 20, form: { id: form_id, content } })
  return {}
})

serveMember(loginApi.registerSearch, () => ({}))
