/*
 * Describes a page of activity widgets as plain data. A builder lays each widget's own params and
 * style over shared defaults, so an entry states only what sets it apart. Most entries name their
 * goods by id through picked; the workDiscount entry writes its goods out in full, activity price
 * included.
 */
import type { DesignedPage } from '../decoration'
import { picked } from '../goodsCards'

/**
 * A change here reaches each activity widget on the page, except where an entry gives the same key
 * itself: btntext is '去抢购' for the seckill widgets, but '去开团' for the groups.
 */
const params = { goodsnum: 6, activityGoodsType: '1', titlebg: 'transparent', bgstyle: 'color', showprice: '1', showbtn: '1', btntext: '去抢购', orginalPrice: 1, showsales: '1', salesProgress: '1', showSaleDeposit: '1', showReward: '1' }
const style = { listtype: 'list', margintop: 24, marginleft: 24, marginbottom: 0, radius: 16, background: '#ffffff', bgcolor: '#ffffff', activitycolor: '#212121', textcolor: '#212121', numcolor: '#ffffff', morecolor: '#969696', titlecolor: '#212121', pricecolor: '#ff3c29', btncolor: '#ffffff', btnbgcolor: '#ff3c29' }

/**
 * The extra params and style are merged key by key, and last, so they win over the defaults and
 * could even replace titletext or activityData. The first entry thus turns activityGoodsType from
 * '1' to '0', while its goodsnum stays 6.
 */
function activity(id: string, activityId: string, titletext: string, data: object[], more: { params?: object, style?: object } = {}) {
  return { id, params: { ...params, titletext, activityData: { id: activityId }, ...more.params }, style: { ...style, ...more.style }, data }
}
/**
 * Meant to be spread into the last argument. It brings a whole style object, so an entry that has
 * a style of its own can't simply spread this after it: the earlier style would be lost.
 */
const scrolling = { style: { listtype: 'scroll' } }

/** In a mall of merchants each of these has an activity of its own. */
const ofMerchants = picked(105, 201, 301, 406).map(goods => ({ ...goods, seckillData: { id: '1' } }))

/** "/pagesCustom/index/index?pageId=33": activities of each kind; one is only announced, one is over. */
export default {
  id: '33',
  type: '0',
  common: { title: '限时活动', page_name: '活动商品', background_color: '#f6f6f4' },
  content: [
    activity('seckill', '1', '整点秒杀', ofMerchants, { params: { activityGoodsType: '0', titlebg: 'color', showicon: '1', customicontext: '秒杀' }, style: { titlebgcolor: '#ff3c29', activitycolor: '#ffffff', textcolor: '#ffffff', numcolor: '#ff3c29', morecolor: '#ffffff' } }),
    activity('seckill', '2', '明日预告', picked(302, 601, 802), scrolling),
    activity('seckill', '12', '昨日秒杀', picked(305, 404), scrolling),
    activity('groups', '3', '多人拼团', picked(202, 303, 701), { params: { btntext: '去开团', pricegrouptext: '拼团价' } }),
    activity('groups', '4', '阶梯团', picked(310), { params: { btntext: '去开团', showsales: '0' } }),
    activity('groupsRebate', '5', '拼团返利', picked(204, 308), { params: { btntext: '去开团' }, ...scrolling }),
    activity('groupsFission', '6', '拼团免单', picked(304, 805), { params: { btntext: '去开团', titlebg: 'img', bgstyle: 'img' }, ...scrolling }),
    activity('presell', '7', '中秋预售', picked(205), { params: { btntext: '付定金' } }),
    activity('presell', '8', '蟹季预售', picked(307), { params: { showtag: '1', tagtext: '预售价' }, ...scrolling }),
    activity('workDiscount', '10', '群友价', [{ id: '602', title: '玻尿酸保湿乳液 150ml', sub_title: '清爽不粘，敏感肌可用', thumb: 'goods/lotion-bottle.png', price: '119.00', productprice: '159.00', sales: 2035, stock: 200, has_option: '0', workDiscountData: { activity_price: '99.00' } }]),
    { id: 'blank', style: { height: 24 } },
  ],
} satisfies DesignedPage
