import type { DetailInfo } from '@/api/records/goodsDetail'
import { formatMoney } from '@/common/price'
import { usualPrice } from './offerPrice'
import { priceText } from './priceText'

/** "￥59.9-99", or what the shop says in place of a price. */
function priceOf({ data: { goods }, activity, perm }: DetailInfo) {
  const words = priceText({ ...goods, activities: activity, perm_price: perm.price })
  return words || !perm.price ? words : `￥${usualPrice(goods).split('-').map(formatMoney).join('-')}`
}

/** What a buyer writes to friends about a goods, in the shop's words or with its title. */
export function materialText(detail: DetailInfo, link: string) {
  const { title, material } = detail.data.goods
  const opening = material?.description_type === '0' ? `📢 现在下单超划算，赶紧下单\n👍 ${title}` : material?.description
  return `${opening}\n💰 ${priceOf(detail)}\n👉 购买链接：${link}`
}
