/*
 * Splits a line at its slashes and checks it step by step, so the first fault found is the one
 * reported.
 */
import type { DropShipInfo } from '@/api/records/dropShip'
import { isMobile } from '@/common/mobile'
import { readPlace } from '@/components/region/addressText'

/** What is wrong with a typed line, or whom it names: sender, their phone, receiver, address, the receiver's phone. */
export function readQuickLine(drop_ship_string: string): string | DropShipInfo {
  const parts = drop_ship_string.split('/').map(part => part.trim())
  // Empty parts count too: "a////" has five and fails only at the phone numbers.
  if (parts.length < 5) return '请按要求输入内容'
  // Parts behind the fifth fill no field of their own; they survive in `drop_ship_string`.
  const [seller_name = '', seller_mobile = '', buyer_name = '', address = '', buyer_mobile = ''] = parts
  if (!isMobile(seller_mobile) || !isMobile(buyer_mobile)) return '请输入正确手机号'
  const { region: [province, city, area], details } = readPlace(address)
  if (!province || !city || !area) return '请输入正确的地址'
  return {
    type: '0',
    seller_name,
    seller_mobile,
    buyer_name,
    buyer_mobile,
    address_province: province.name,
    address_city: city.name,
    address_area: area.name,
    address_detail: details,
    address_code: area.code,
    drop_ship_string,
  }
}
