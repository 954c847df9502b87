/*
 * Decides what a new member is asked beyond a phone, and takes the answers. The settings switch
 * the form and the groups on separately, and registerData checks against the same two functions
 * that asksForMore uses.
 */
import type { Shop } from './shop'
import { loginApi } from '@/api/loginApi'
import { isOn, readJson } from '@/common/value'
import { inside } from './params'
import { refuse, serveMember } from './serve'

/** What the shop asks its new members. */
const form = {
  id: '7',
  content: JSON.stringify([
    { id: 'singlelinetext', _sortId: 'name', data: [], params: { title: '姓名', required: true, tip: '请输入姓名', explain: '', value: '' } },
    { id: 'radios', _sortId: 'gender', data: [{ name: '女' }, { name: '男' }, { name: '不便透露' }], params: { title: '性别', required: false, tip: '', explain: '', value: '' } },
    { id: 'checkboxes', _sortId: 'taste', data: [{ name: '茶' }, { name: '咖啡' }, { name: '水果' }, { name: '点心' }], params: { title: '喜欢的味道', required: false, tip: '', explain: '用来为您挑选试吃装', value: [] } },
  ]),
}

export function registerForm({ settings: { plugins, registry_settings } }: Shop) {
  // Both the plugin and the setting must be on. The id is given in either case, as registerData
  // compares the sent form_id with it.
  return plugins && isOn(plugins.form) && isOn(registry_settings?.register_form?.status) ? form : { id: '', content: '' }
}

function groupsOf({ settings: { registry_settings: { register_group } = {} } }: Shop) {
  return isOn(register_group?.status) ? readJson<{ id: number }[]>(register_group?.allow_json, []) : []
}

/** The shop wants more of a new member than a phone. */
export const asksForMore = (shop: Shop) => Boolean(registerForm(shop).id || groupsOf(shop).length)

interface Answered { params: { title: string, required: boolean, value?: string | string[] } }

serveMember(loginApi.registerData, (params, { member, shop }) => {
  const { form_id = '', content = '[]' } = inside(params, 'form')
  const groups = groupsOf(shop)
  // A text and a list of choices are both tested by length; optional questions are passed over.
  const missing = readJson<Answered[]>(content, []).find(({ params: { required, value } }) => required && !value?.length)
  if (form_id !== registerForm(shop).id) return refuse('请填写注册信息')
  if (missing) return refuse(`请填写${missing.params.title}`)
  // Ids are numbers in the settings but texts in the request, hence String.
  if (groups.length && !groups.some(({ id }) => String(id) === inside(params, 'group').id)) return refuse('请选择分组')
  // Comes after all the checks, so a refused request leaves the member unchanged.
  Object.assign(member, { register_form_status: 20, form: { id: form_id, content } })
  return {}
})

serveMember(loginApi.registerSearch, () => ({}))
