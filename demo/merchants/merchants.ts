/*
 * Holds the merchants of the mall and knows which goods are whose. Loading the module also adds
 * the sub_shop_id test to wishes, so that test exists only once this module has been imported. The
 * routes reach the merchants through merchantsFor, which gives none unless the shop is of kind
 * 'merchants'; merchantOf and the test in wishes look through all of them whatever the shop.
 */
import type { Call } from '../server/call'
import type { merchant as merchantRecord } from '@/api/records/merchant'
import type { Sent } from '@/common/read'
import { generalApi } from '@/api/generalApi'
import { placed } from '../gifts/coupons'
import { rowOf, wishes } from '../goods/goodsList'
import { listOf } from '../server/params'
import { refuse, serve } from '../server/serve'

const NOTHING_FOUND = 200705

interface Merchant extends Sent<typeof merchantRecord> {
  id: string
  industry: string
  group: string
  /** The adcode of its district. */
  area: string
  /**
   * Ids of what it sells. An id should stand with one merchant only, as merchantOf stops at the
   * first that has it.
   */
  goods: string[]
  /** 0 for one that is closed. */
  sub_shop_status: number
}

/**
 * The fields in rest come last and win over the defaults, as verify_status 10 does for 2006. Goods
 * ids become strings, because they are compared with ids of that type. Sales and views grow with
 * the number of goods: four give 2480 and '12400'.
 */
function merchant(id: string, name: string, picture: string, description: string, industry: string, area: string, goods: number[], rest: Partial<Merchant> = {}): Merchant {
  return {
    id,
    name,
    logo: `member/${picture}.png`,
    description,
    industry,
    area,
    goods: goods.map(String),
    background_image: '',
    template_style: 1,
    group: '1',
    is_self_shop: '0',
    verify_status: 20,
    sub_shop_status: 1,
    sales_count: goods.length * 620,
    view_count: `${goods.length * 3100}`,
    ...rest,
  }
}

const merchants = [
  merchant('2001', '拾味集自营旗舰店', 'bento-box', '把四季的好味道带回家，自营保障，次日到家', '1', '330106', [101, 201, 504, 302], { is_self_shop: '1', seckill_show_activity: 1, seckill_activity_id: '1' }),
  merchant('2002', '云上茶社', 'teapot', '三代茶农，只做头采', '1', '330106', [102, 103, 104], { sub_shop_tag: { id: 4, name: '非遗手艺' }, template_style: '2' }),
  merchant('2003', '鲜果日记', 'strawberry', '清晨摘下，午后到家', '2', '330106', [301, 303, 304, 305]),
  merchant('2004', '渔人码头海鲜', 'shrimp', '船冻锁鲜，坏单包赔', '2', '310101', [307, 308]),
  merchant('2005', '慢生活家居', 'potted-plant', '给家一点绿意', '3', '310101', [401, 402, 404], { group: '2' }),
  merchant('2006', '山野营地', 'tent', '新店筹备中', '4', '110101', [], { group: '2', verify_status: 10 }),
]

/** Who sells a goods; what nobody else has is the mall's own. */
export const merchantOf = (id: string) => merchants.find(({ goods }) => goods.includes(id)) ?? merchants[0]!

wishes.sub_shop_id = ({ id }, merchant) => merchants.some(({ id: owner, goods }) => owner === merchant && goods.includes(id))

/** Only a mall of merchants has any. */
const merchantsFor = ({ shop }: Call) => shop.kind === 'merchants' ? merchants : []
/**
 * Goes through the shop's goods, so the rows are in the shop's order and an id that the shop does
 * not have is left out of goods_num too.
 */
const goodsOf = ({ goods }: Merchant, { shop }: Call) => shop.goods.filter(({ id }) => goods.includes(id)).map(rowOf)

serve(generalApi.getMerchantsList, (params, call) => {
  // A filter that was not sent lets every merchant pass. One that was sent may hold several
  // values, of which one has to match, and all four filters have to agree.
  const fits = (value: string, name: string) => !params[name] || listOf(params, name).includes(value)
  const found = merchantsFor(call).filter(({ id, industry, group, area }) =>
    fits(id, 'id') && fits(industry, 'industry_id') && fits(group, 'group_id') && fits(area, 'area_code'))
  if (!found.length) return refuse('暂无店铺', NOTHING_FOUND)
  return {
    list: found.map(merchant => {
      const goods = goodsOf(merchant, call)
      // The rows replace the ids that the spread brings along. goods_num counts all of them,
      // though at most three are sent.
      return { ...merchant, goods_num: goods.length, goods: goods.slice(0, 3) }
    }),
  }
})

serve(generalApi.getMerchantInfo, ({ id }, call) => {
  const merchant = merchantsFor(call).find(merchant => merchant.id === id)
  if (!merchant) return refuse('店铺不存在')
  // The first two coupons get receive 1, any after them 0.
  const coupons = placed('1', '2', '3').map((coupon, place) => ({ ...coupon, receive: Number(place < 2) }))
  return { data: { ...merchant, goods_num: goodsOf(merchant, call).length, coupons } }
})

serve(generalApi.getMerchantTemp, ({ id }, call) => {
  if (!merchantsFor(call).some(merchant => merchant.id === id)) return refuse('店铺不存在')
  return { data: { template_setting: JSON.stringify([{ id: 'merchantInfo', isShow: true }, { id: 'notice', isShow: false }]) } }
})
