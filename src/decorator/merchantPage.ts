/*
 * Builds a merchant's page from two answers: the template that the merchant chose and the
 * merchant's own record. Shown template widgets come first, then the offers derived from the
 * record, and a menu links the merchant's pages. A failed template ends the work with its error,
 * while a failed record only leaves out the offers.
 */
import type { DecorationAnswer } from './fetchDecoration'
import type { SentWidget } from '@/api/records/decoration'
import type { Merchant } from '@/api/records/merchant'
import { generalApi } from '@/api/generalApi'
import { ok } from '@/api/http/operation'
import { decoration } from '@/api/records/decoration'
import { createQueryParams } from '@/common/link'

const style = { marginleft: '24', margintop: '20', radius: 16, background: '#ffffff', bgcolor: '#ffffff' }
const shown = { showprice: '1', showproductprice: '1', showsales: '1', marketShow: '1', titleLabel: '1' }

/** The activities that the merchant takes part in, and its goods. */
function offersOf({ id, ...merchant }: Merchant): SentWidget[] {
  // Both the flag and the id must be set: a merchant with `seckill_show_activity` on but an empty
  // id gets no seckill widget.
  const activities = [
    { kind: 'groups', titletext: '超值拼团', open: merchant.groups_show_activity, activity: merchant.groups_activity_id },
    { kind: 'seckill', titletext: '限时秒杀', open: merchant.seckill_show_activity, activity: merchant.seckill_activity_id },
  ].filter(({ open, activity }) => open && activity)
  // Goods come last and are added even when no activity is open. The single empty entry in `data`
  // matters, because the `goods` loader returns null for an empty list.
  return [
    ...activities.map(({ kind, titletext, activity }) =>
      ({ id: kind, _comIndex_: `${kind}_merchant`, params: { ...shown, titletext, activityData: { id: activity } }, style: { ...style, listtype: 'scroll' } })),
    { id: 'goods', _comIndex_: 'goods_merchant', params: { ...shown, goodsdata: 'merchant', sub_shop_id: id, goodsnum: 10 }, style: { ...style, liststyle: 'block two', buystyle: 'buybtn-5' }, data: [{}] },
  ]
}

/** Leads from one page of the merchant to the next. */
function menuOf(shop: string) {
  const items = [
    { text: '店铺首页', icon_url: 'icon-m-iconfontshop', page: 'index' },
    { text: '全部商品', icon_url: 'icon-m-goumai2', page: 'goods' },
    { text: '商品分类', icon_url: 'icon-m-fenlei', page: 'category' },
    { text: '联系商家', icon_url: 'icon-m-kefu', page: 'service' },
  ]
  const query = createQueryParams({ shop })
  // `page` goes into the path and is taken out of the entry itself.
  return { icon_type: '0', items: items.map(({ page, ...item }) => ({ ...item, target_url: `/pagesMerchant/index/${page}?${query}` })) }
}

/** A merchant chooses widgets of a template; what it sells always follows. */
export async function merchantPage(id = ''): Promise<DecorationAnswer> {
  const quiet = { errorToast: false }
  // Neither request needs the other, so they run together.
  const [template, info] = await Promise.all([generalApi.getMerchantTemp({ id }, quiet), generalApi.getMerchantInfo({ id }, { ...quiet, cache: 1000 })])
  if (!ok(template)) return { error: template.error, message: template.message }
  // Hidden widgets drop out here; the rest keep the template's order.
  const chosen = template.data.template_setting.filter(({ isShow }) => isShow)
  // The head reads these.
  const content = chosen.map(widget => ({ ...widget, params: { ...widget.params, shop: id, couponShow: true } }))
  return { error: 0, page: decoration({ id, menu: menuOf(id), content: [...content, ...ok(info) ? offersOf(info.data) : []] }) }
}
