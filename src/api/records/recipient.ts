import { text } from '@/common/read'

/** Who gets a parcel, and where: a part of every record about an order. */
export const recipient = {
  buyer_name: text,
  buyer_mobile: text,
  address_province: text,
  address_city: text,
  address_area: text,
  address_detail: text,
}
