import type { member } from '@/api/records/member'
import type { Sent } from '@/common/read'
import { kept } from '../server/state'
import { hoursFromNow } from '../server/time'

/** What the mall knows of a member and does not tell. */
interface Account {
  /** What the member types as the phone when logging in. */
  login: string
  password: string
  audit: 'waiting' | 'refused' | 'passed'
}

export interface MallMember extends Sent<typeof member> {
  id: string
  mobile: string
  create_time: string
  /** What the shop scans. */
  member_code: string
  /** May verify orders. */
  is_verify?: string
}

export const members = kept('members', () => new Map<string, MallMember>())
const accounts = kept('accounts', () => new Map<string, Account>())

export const accountOf = ({ id }: MallMember) => accounts.get(id)!

export function addMember(fields: Partial<MallMember>, account: Partial<Account> = {}): MallMember {
  const id = String(1001 + accounts.size)
  const member = {
    id,
    nickname: `食客${id}`,
    avatar: 'member/cook.png',
    mobile: '',
    has_password: account.password ? 1 : 0,
    birth_year: '',
    birth_month: '',
    birth_day: '',
    province: '',
    city: '',
    area: '',
    balance: '0.00',
    credit: '0',
    credit_total: '0',
    level_id: '1',
    level_name: '普通会员',
    member_code: `88${id}`,
    register_form_status: 0,
    form: { id: '', content: '[]' },
    source: 10,
    create_time: hoursFromNow(0),
    order_num: 0,
    coupon_num: 0,
    ...fields,
  }
  members.set(id, member)
  accounts.set(id, { login: member.mobile, password: '', audit: 'waiting', ...account })
  return member
}

const all = () => Array.from(members.values())

export const memberByMobile = (mobile = '') => mobile ? all().find(member => member.mobile === mobile) : undefined
export const memberByLogin = (login = '') => login ? memberByMobile(login) ?? all().find(member => accountOf(member).login === login) : undefined

/** Something that each member has of their own (a cart, addresses), made when it is first asked for. */
export function perMember<Value>(name: string, start: (member: MallMember) => Value) {
  const values = kept(name, () => new WeakMap<MallMember, Value>())
  return (member: MallMember) => {
    if (!values.has(member)) values.set(member, start(member))
    return values.get(member)!
  }
}

/** Someone who has been with the shop for a while. */
export const regular: Partial<MallMember> = {
  nickname: '林小满',
  birth_year: '1993',
  birth_month: '5',
  birth_day: '21',
  province: '浙江省',
  city: '杭州市',
  area: '西湖区',
  balance: '268.50',
  credit: '1280',
  credit_total: '3460',
  level_id: '3',
  level_name: '金卡会员',
  order_num: 12,
  coupon_num: 3,
  create_time: hoursFromNow(-9000),
}

kept('first members', () => [
  addMember({ ...regular, mobile: '13800000001' }, { password: '123456', audit: 'passed' }),
  // Came without a phone, as members from other channels do.
  addMember({ nickname: '微信用户', source: 21, balance: '20.00' }, { login: '13800000002', password: '123456', audit: 'passed' }),
  // Holds the phone that the member above may want to bind.
  addMember({ nickname: '老茶客', mobile: '13900000000', balance: '66.00', credit: '520', level_name: '银卡会员', order_num: 4, coupon_num: 1, create_time: hoursFromNow(-15000) }, { password: '123456', audit: 'passed' }),
])
