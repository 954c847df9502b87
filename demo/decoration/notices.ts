/*
 * Answers with fixed lists: the shop's notices, and the latest orders by buyers with masked names.
 */
import { decorateApi } from '@/api/decorateApi'
import { serve } from '../server/serve'

serve(decorateApi.getNotices, () => ({
  list: [
    { id: '1', title: '冷链商品周末照常发货，江浙沪次日达' },
    { id: '2', title: '会员日：每月 18 日全场积分翻倍' },
    { id: '3', title: '明前龙井已到店，数量有限', linkurl: '/pagesGoods/detail/index?goods_id=101' },
  ],
}))

// One of the seconds is text and one buyer has no imgurl, so both cases show up.
serve(decorateApi.getLatestOrders, () => ({
  list: [
    { nickname: '小***满', imgurl: 'member/woman.png', second: 12 },
    { nickname: '山***人', imgurl: 'member/man.png', second: '185' },
    { nickname: '阿***青', second: 1260 },
  ],
}))
