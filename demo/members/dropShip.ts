/*
 * Keeps a member's drop-shipping records and answers the calls that list, add, read and edit them.
 * Two kinds share one list: type 0 holds sender and recipient, type 1 a sender alone. Type and id
 * may be stored as numbers or text, so both are compared as text.
 */
import type { dropShipInfo } from '@/api/records/dropShip'
import type { Sent } from '@/common/read'
import { dropShopApi } from '@/api/dropShopApi'
import { isMobile } from '@/common/mobile'
import { refuse, serveMember } from '../server/serve'
import { perMember } from './members'

type DropRecord = Sent<typeof dropShipInfo>

const recordsOf = perMember('drop-ship records', (): DropRecord[] => [
  {
    id: 1,
    type: 0,
    seller_name: '满满茶铺',
    seller_mobile: '13800000001',
    buyer_name: '林建国',
    buyer_mobile: '13900000088',
    address_province: '浙江省',
    address_city: '杭州市',
    address_area: '临平区',
    address_detail: '临平街道北大街 18 号 翠湖花园 6 幢 1204 室',
    address_code: 330113,
    drop_ship_string: '满满茶铺/13800000001/林建国/浙江省杭州市临平区临平街道北大街 18 号 翠湖花园 6 幢 1204 室/13900000088',
  },
  { id: 2, type: '1', seller_name: '满满茶铺', seller_mobile: '13800000001' },
])

/**
 * A request without a type matches no record.
 */
const ofKind = (records: DropRecord[], kind?: string) => records.filter(({ type }) => String(type) === kind)
const fits = ({ seller_name, seller_mobile }: DropRecord) => Boolean(seller_name) && isMobile(String(seller_mobile))

serveMember(dropShopApi.getDropList, ({ page = 1, type }, { member }) => {
  const all = ofKind(recordsOf(member), type)
  return { data: { list: all.slice((Number(page) - 1) * 10, Number(page) * 10), total: all.length } }
})

serveMember(dropShopApi.addDropInfo, (info, { member }) => {
  // Every record needs a sender's name and a valid mobile; type 0 needs an address code as well.
  if (!fits(info) || (info.type === '0' && !info.address_code)) return refuse('收发信息不完整')
  const records = recordsOf(member)
  // With ids 1 and 2 the new one is 3. The leading 0 makes an empty list start at 1, as the
  // maximum of nothing is -Infinity. The id follows the spread so that a sent one cannot replace
  // it.
  records.unshift({ ...info, id: Math.max(0, ...records.map(({ id }) => Number(id))) + 1 })
  return {}
})

serveMember(dropShopApi.getDropSeller, ({ id }, { member }) => {
  const data = recordsOf(member).find(record => String(record.id) === id)
  return data ? { data } : refuse('发件人不存在')
})

serveMember(dropShopApi.editDropSeller, ({ id, ...changed }, { member }) => {
  const found = recordsOf(member).find(record => String(record.id) === id)
  if (!found) return refuse('发件人不存在')
  // Looks at the sent fields alone, so an edit has to carry both name and mobile, even if one is
  // unchanged.
  if (!fits(changed)) return refuse('发件人信息不完整')
  Object.assign(found, changed)
  return {}
})
