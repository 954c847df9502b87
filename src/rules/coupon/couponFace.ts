import type { CouponTerms, PlacedCoupon } from '@/api/records/coupon'
import { money } from '@/common/price'

/** Decorated pages show the amounts as the shop wrote them: "9.90". */
const asWritten = (amount: string) => amount.replace(/\.00$/, '')

/** What stands on a coupon: "￥" "10" "" "满￥100可用", or "" "8.5" "折" "无门槛". */
export function couponFace({ coupon_sale_type: kind, discount_price, enough }: CouponTerms, { decorated = false } = {}) {
  if (kind === '10') return { sign: '', value: '免预定费券', unit: '', threshold: '' }
  const yuan = decorated ? '￥' : '¥'
  const show = decorated ? asWritten : money
  return {
    sign: kind === '1' ? yuan : '',
    value: show(discount_price),
    unit: kind === '2' ? '折' : '',
    threshold: Number.parseFloat(enough) > 0 || decorated ? `满${yuan}${show(enough)}可用` : '无门槛',
  }
}

/** The same for a coupon that stands on a decorated page. */
export const placedCouponFace = ({ price, ...terms }: PlacedCoupon) => couponFace({ ...terms, discount_price: price }, { decorated: true })
