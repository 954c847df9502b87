import type { DetailGoods } from '@/api/records/goodsDetail'

/** The next whole number of lots, as far as there are so many. */
export function wholeLots(wanted: number, lot: number, stock: number) {
  return Math.max(0, Math.min(Math.ceil(wanted / lot), Math.floor(stock / lot)) * lot)
}

/** Why so few can't be ordered. Where lots are mixed, a large order makes up for small ones in it; `amount` is what it costs. */
export function whyTooFew(goods: DetailGoods, totals: number[], amount: string) {
  const { wholesale_number_limit, wholesale_mix, wholesale_mix_number, wholesale_mix_price, goods_unit, has_option } = goods
  const count = totals.reduce((sum, total) => sum + total, 0)
  const isLarge = wholesale_mix && (count >= wholesale_mix_number || Number(amount) >= Number(wholesale_mix_price))
  if (isLarge || totals.every(total => total >= wholesale_number_limit)) return ''
  const mixed = `，混批${wholesale_mix_number}${goods_unit}${has_option ? `或${wholesale_mix_price}元` : ''}起批`
  return `单品${wholesale_number_limit}${goods_unit}起批${wholesale_mix ? mixed : ''}`
}
