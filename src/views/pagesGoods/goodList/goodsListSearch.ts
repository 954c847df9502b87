import type { LocationQuery } from 'vue-router'

/** What the buyer changes on the page. */
export interface GoodsListSearch {
  category_id: string
  sort: 'display_order' | 'sales' | 'price'
  by: 'asc' | 'desc' | ''
}

/** Links that were encoded twice arrive with this in place of a blank. */
const BLANK = '%20'

/** What stays as it is while the page is open: the words, and the coupon, card, draw … whose goods these are. */
export function fixedSearch(query: LocationQuery) {
  const { keywords, from, coupon_id, giftCard_id, card_id, option_id, quick_id, activityType, consume_draw_id, wholesale_mix, sub_shop_id } = query
  return {
    title: String(keywords ?? '').replaceAll(BLANK, ' '),
    ...(coupon_id && { coupon_id: from ? coupon_id : '' }),
    ...(giftCard_id && { gift_card_id: from ? giftCard_id : '' }),
    ...(activityType === 'consumeDraw' && { consume_draw_id }),
    ...(card_id && { member_card_id: card_id, member_card_option_id: option_id, member_card_free_goods: 1 }),
    ...(wholesale_mix && { wholesale_mix, sub_shop_id }),
    ...(quick_id && { quick_id }),
  }
}
