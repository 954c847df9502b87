import type { WholesaleLine } from '@/api/records/wholesaleList'

/** How few the shop sells of one goods, and together with others. */
export function minimumText({ wholesale_number_limit, wholesale_mix_status, wholesale_mix_number, goods_unit }: WholesaleLine) {
  const isMixed = wholesale_mix_status !== '1' && wholesale_mix_number > 0
  return `单品${wholesale_number_limit}${goods_unit}起批${isMixed ? `，混批${wholesale_mix_number}${goods_unit}起批` : ''}`
}
