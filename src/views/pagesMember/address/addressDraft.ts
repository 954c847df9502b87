/*
 * Turns a saved address into the draft that is edited, names the first fault of a draft, and turns
 * the draft into a request. Regions are matched by their place: province, city, district. An
 * address abroad has a single region, which both directions treat apart.
 */
import type { MemberAddress } from '@/api/records/address'
import type { Region } from '@/components/region/regions'
import { isMobile } from '@/common/mobile'

/** An address while it is written. */
export interface AddressDraft extends Pick<MemberAddress, 'name' | 'mobile' | 'address' | 'is_default'> {
  /** Province, city and district; another country is one region. Empty until one is chosen. */
  region: Region[]
}

const ABROAD = { code: '990000', name: '国外' }
const ABROAD_CODE = '990101'

export const isAbroad = ({ region }: AddressDraft) => region[0]?.code === ABROAD.code

function regionOf({ province, city, area, address_code }: MemberAddress) {
  // Has to come before the test of area: addressRequest sends an address abroad with an empty
  // area, which would otherwise give no region at all.
  if (province === ABROAD.name) return [ABROAD]
  // The district's code contains those above it: 330106 gives 330000 and 330100.
  const codes = [`${address_code.slice(0, 2)}0000`, `${address_code.slice(0, 4)}00`, address_code]
  return area ? [province, city, area].map((name, level) => ({ name, code: codes[level]! })) : []
}

export function draftOf(saved?: MemberAddress): AddressDraft {
  const { name, mobile, address, is_default } = saved ?? { name: '', mobile: '', address: '', is_default: false }
  return { name, mobile, address, is_default, region: saved ? regionOf(saved) : [] }
}

/** What is missing or wrong; nothing when the address will do. */
export function faultOf({ name, mobile, region, address }: AddressDraft) {
  if (!name) return '请添加收货人姓名'
  if (!mobile) return '请填写联系电话'
  if (!isMobile(mobile)) return '请输入正确的手机号'
  if (!region.length) return '请选择地址'
  return address ? '' : '请添加详细地址'
}

/**
 * Abroad, only the province has a name, and the missing district makes the code fall back to
 * ABROAD_CODE.
 */
export function addressRequest({ region: [province, city, area], is_default, ...written }: AddressDraft) {
  return {
    ...written,
    is_default: Number(is_default),
    province: province?.name ?? '',
    city: city?.name ?? '',
    area: area?.name ?? '',
    address_code: area?.code ?? ABROAD_CODE,
    lng: '',
    lat: '',
  }
}
