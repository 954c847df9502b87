/*
 * Writes each coupon twice, plain and as on decorated pages, and compares both texts.
 */
import { expect, it } from 'vitest'
import { couponTerms } from '@/api/records/coupon'
import { record } from '@/common/read'
import { couponFace } from './couponFace'

const read = record(couponTerms)

// A threshold of 0.00 reads 无门槛 when plain, but 满￥0可用 when decorated, where only a closing .00 is
// cut; so 9.90 keeps its zero there.
it.each([
  [['1', '10.00', '100.00'], '¥10 满¥100可用', '￥10 满￥100可用'],
  [[1, '9.90', 99.5], '¥9.9 满¥99.5可用', '￥9.90 满￥99.5可用'],
  [['2', '8.5', '0.00'], '8.5折 无门槛', '8.5折 满￥0可用'],
  [['10', '', ''], '免预定费券 ', '免预定费券 '],
] as const)('a coupon of %o reads %s, and %s on decorated pages', ([coupon_sale_type, discount_price, enough], ...texts) => {
  const faces = [false, true].map(decorated => couponFace(read({ coupon_sale_type, discount_price, enough }), { decorated }))
  expect(faces.map(({ sign, value, unit, threshold }) => `${sign}${value}${unit} ${threshold}`)).toEqual(texts)
})
