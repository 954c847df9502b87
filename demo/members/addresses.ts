/*
 * Keeps each member's delivery addresses and answers the calls that list, read, add, edit and
 * delete them. Adding and editing both go through read, which checks the fields, and then keep,
 * which stores the address and looks after the default. The list is changed in place, so whoever
 * gets it from addressesOf sees the same state.
 */
import type { Params } from '../server/params'
import type { MallMember } from './members'
import type { memberAddress } from '@/api/records/address'
import type { Sent } from '@/common/read'
import { APP_PERM_CODE } from '@/api/http/resultCodes'
import { memberApi } from '@/api/memberApi'
import { isMobile } from '@/common/mobile'
import { refuse, serveMember } from '../server/serve'
import { kept } from '../server/state'
import { perMember } from './members'

const PAGE_SIZE = 10

/**
 * The default is narrowed to a number because keep tests it for truth, and the string "0" would
 * count as true.
 */
interface MallAddress extends Sent<typeof memberAddress> {
  id: string
  is_default: 0 | 1
}

const written = kept('addresses written', () => ({ count: 0 }))
/**
 * The counter is shared by all members, so ids do not repeat between their lists: 7001, 7002 and
 * so on.
 */
const newId = () => String(7001 + written.count++)

function home(fields: Partial<MallAddress>): MallAddress {
  return { id: newId(), name: '林小满', mobile: '13800000001', province: '浙江省', city: '杭州市', area: '西湖区', address_code: '330106', is_default: 0, ...fields }
}

/** Members who have ordered before have some. */
export const addressesOf = perMember('addresses', ({ order_num }) => Number(order_num)
  ? [
      home({ address: '文三路 398 号 拾味大厦 12 楼', is_default: 1 }),
      home({ name: '林建国', mobile: '13900000088', area: '临平区', address_code: '330113', address: '临平街道北大街 18 号 翠湖花园 6 幢 2 单元 1204 室（放门口的蓝色箱子里）' }),
      home({ province: '国外', city: '', area: '', address_code: '990101', address: '18 Clementi Road, Singapore 129745' }),
    ]
  : [])

/** As orders tell it. */
export function recipientOf({ name, mobile, province, city, area, address }: Sent<typeof memberAddress>) {
  return { buyer_name: name, buyer_mobile: mobile, address_province: province, address_city: city, address_area: area, address_detail: address }
}

/** There is one default at most. */
function keep(member: MallMember, address: MallAddress) {
  // The address is taken out by id first, so an edit replaces it instead of adding a second one. A
  // new id matches none.
  const others = addressesOf(member).filter(({ id }) => id !== address.id)
  if (address.is_default) others.forEach(other => other.is_default = 0)
  // Empties the array and refills it with the saved address in front, keeping the array itself.
  addressesOf(member).splice(0, Infinity, address, ...others)
  return { id: address.id }
}

/**
 * Gives null unless name, mobile, province, detail and a six-digit code are there. City and area
 * may be empty, as in an address abroad.
 */
function read({ name, mobile = '', province, city, area, address, address_code, is_default }: Params) {
  const isWhole = name && isMobile(mobile) && province && address && /^\d{6}$/.test(address_code ?? '')
  return isWhole ? { name, mobile, province, city, area, address, address_code, is_default: is_default === '1' ? 1 as const : 0 as const } : null
}

serveMember(memberApi.getAddressList, ({ page = 1 }, { member }) => {
  const all = addressesOf(member)
  // Page 2 starts at (2 - 1) * 10 = 10.
  const from = (Number(page) - 1) * PAGE_SIZE
  // Only a member with no address at all is refused; a page past the end gives an empty list with
  // the true total.
  return all.length ? { list: { list: all.slice(from, from + PAGE_SIZE), total: String(all.length) } } : refuse('暂无收货地址', APP_PERM_CODE)
})

const find = (member: MallMember, wanted?: string) => addressesOf(member).find(({ id }) => id === wanted)
const GONE = refuse('收货地址不存在')

serveMember(memberApi.getAddress, ({ id }, { member }) => {
  const data = find(member, id)
  return data ? { data } : GONE
})

serveMember(memberApi.addAddress, (params, { member }) => {
  const address = read(params)
  return address ? keep(member, { ...address, id: newId() }) : refuse('收货地址不完整')
})

serveMember(memberApi.editAddress, (params, { member }) => {
  const [address, old] = [read(params), find(member, params.id)]
  // Checked before completeness, so an unknown id is reported as gone even when the fields are
  // incomplete too.
  if (!old) return GONE
  return address ? keep(member, { ...address, id: old.id }) : refuse('收货地址不完整')
})

serveMember(memberApi.deleteAddress, ({ id }, { member }) => {
  const place = addressesOf(member).findIndex(address => address.id === id)
  if (place < 0) return GONE
  addressesOf(member).splice(place, 1)
  return {}
})
