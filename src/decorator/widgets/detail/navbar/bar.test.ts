/*
 * Follows the bar from the fields a server sends to what a buyer sees: a case goes through the
 * `detailInfo` reader and `activityView`, then through `barButtons` or `barIcons`. Each case names
 * only what differs from an ordinary goods in stock. The outcome is squeezed into one line of
 * text, so a row fixes words, order, target of the tap and refusal together. Many rows lay one
 * condition over another to show which of them wins.
 */
import type { BarSettings, Visitor } from './bar'
import type { SentFields } from '@/common/read'
import { expect, it } from 'vitest'
import { detailInfo } from '@/api/records/goodsDetail'
import { record } from '@/common/read'
import { activityView } from '@/rules/goods/activityView'
import { barButtons } from './barButtons'
import { barIcons } from './barIcons'

type Detail = SentFields<typeof detailInfo>
interface Case { goods?: object, activity?: Detail['activity'], detail?: Detail, settings?: BarSettings, visitor?: Partial<Visitor>, is_buy_disable?: boolean }

const shop = { credit_text: '积分', balance_text: '余额', groups_fission: { mian: '免', miandan: '免单', pintuanmiandan: '免单团' }, hasCommission: false, showCommissionIntegral: false }

function pageOf({ goods, activity, detail: more, is_buy_disable = false }: Case) {
  // The spreads are shallow. A case's `goods` are laid over the defaults field by field, but its
  // `detail` replaces whole branches: the closed merchant's `data` drops the default goods, which
  // doesn't matter there, as `barButtons` returns before it reads them.
  const detail = record(detailInfo)({ data: { goods: { type: '0', price: '12.50', stock: '5', ...goods } }, activity, perm: { price: 1 }, ...more })
  // The view is worked out from the same record, so a case starts an activity by sending its
  // fields and can't contradict them.
  return { detail, view: activityView(detail.data.goods, detail.activity, shop), is_buy_disable, is_favorite: false }
}

/** "加入购物车 > add": what each button says, and what a tap does; a grey one is in brackets. */
function shown({ settings, visitor, ...given }: Case) {
  // The cart button is on unless a case says otherwise. As the settings are spread over that
  // default, naming `hidecartbtn` as undefined is enough to take the button away.
  return barButtons(pageOf(given), { hidecartbtn: '0', ...settings }, { isLogin: true, ...visitor }).map(({ price = '', text, item, isFaded }) => {
    const face = isFaded ? `(${price}${text})` : price + text
    // A refusal stands in place of the target, as in "> 购买超过限制"; otherwise button, activity and
    // group are joined, as in "> join groups 7". Without an item there is no arrow, which tells a
    // button that can't be tapped from a grey one that can.
    return item ? `${face} > ${item.refusal || [item.btn, item.activeName, item.team?.team_id].filter(Boolean).join(' ')}` : face
  }).join(', ')
}

/**
 * With `buy_button_status` on, this button replaces all others. With it off, `click_type` 1 lends
 * only its name to the buy button, and the cart button stays.
 */
const ownButton = { buy_button_status: 1, ext_field: { buy_button_settings: { name: '到店试骑', click_type: 1 } } }
const groups = { id: '1', activity_price: '9.90', activity_stock: 3, rules: { single_buy: '1', limit_type: '1', limit_num: 2 }, buy_count: 0 }
/**
 * Two bought of two allowed leaves nothing of the limit. Cases add `has_open` and then an empty
 * stock to this one, to show the order of the reasons: stock, own group, limit.
 */
const limited = { ...groups, buy_count: '2' }
/**
 * Sends neither a stock nor `can_join_activity`; the cases expect a button that is neither grey
 * nor refused, so leaving them out must not count as a no.
 */
const workDiscount = { id: '1', activity_price: 9, inner_type: 0, has_join_map: 0 }
/**
 * This price goes through `formatMoney`, which drops the last zero of 12.50. A seckill without
 * options prints the price as it was sent, hence "￥12.50" in its rows.
 */
const alone = '￥12.5单独购买 > buy'

// A presale has no builder in `activityButtons`, so its rows test the usual buttons: no cart, and
// words that depend on the deposit. With `is_buy_disable` ordinary goods keep a working cart
// button and lose only the purchase, while wholesale goods lose both taps.
it.each<[what: string, given: Case, buttons: string]>([
  ['an ordinary goods', {}, '加入购物车 > add, 立即购买 > buy'],
  ['without a cart button', { settings: { hidecartbtn: undefined, textbuy: '马上抢' } }, '马上抢 > buy'],
  ['without a buy button', { settings: { hidebuybtn: 1 } }, '加入购物车 > add'],
  ['a virtual goods, which always has one', { goods: { type: 1 }, settings: { hidebuybtn: 1 } }, '立即购买 > buy'],
  ['medicine', { goods: { type: 9 } }, '加入购物车 > add, 提交需求 > buy'],
  ['sold out', { goods: { stock: 0 } }, '已售罄'],
  ['not for this buyer', { detail: { perm: { price: '0' } } }, '暂无购买权限'],
  ['a member card\'s free goods', { goods: { stock: 0 }, activity: { member_card_free_goods: { free_goods_code: 'F', status: 0 } } }, '立即购买 > buy'],
  ['the same, used up', { activity: { member_card_free_goods: { free_goods_code: 'F', status: 1 } } }, '已售罄'],
  ['a cross-border goods in a shop without them', { goods: { type: 13 }, is_buy_disable: true }, '加入购物车 > add, 立即购买'],
  ['a closed merchant', { activity: { groups }, detail: { data: { sub_shop_info: { sub_shop_status: 0 } } } }, ''],

  ['the shop\'s own button', { goods: ownButton }, '到店试骑 > bargaining'],
  ['one that asks for an enquiry', { goods: { ...ownButton, form_status: '1' } }, '到店试骑 > buy'],
  ['one that only names the buy button', { goods: { ...ownButton, buy_button_status: '0' } }, '加入购物车 > add, 到店试骑 > buy'],
  ['one whose goods is announced for an activity', { goods: ownButton, activity: { preheat_activity: { id: 1 } } }, '加入购物车 > add, 立即购买 > buy'],

  ['wholesale goods', { goods: { type: 8 }, settings: { hidecartbtn: 1 } }, '加入进货单 > add, 立即购买 > buy'],
  ['the same in a shop without them', { goods: { type: 8 }, is_buy_disable: true }, '加入进货单, 立即购买'],

  ['a group', { activity: { groups } }, `${alone}, ￥9.9我要开团 > buy groups`],
  ['a group that is the only way', { activity: { groups: { ...groups, rules: {} } } }, '￥9.9我要开团 > buy groups'],
  ['a limit that is used up', { activity: { groups: limited } }, `${alone}, ￥9.9我要开团 > 购买超过限制`],
  ['and an own group', { activity: { groups: { ...limited, has_open: 1 } } }, `${alone}, ￥9.9我要开团 > 您已有正在进行的拼团`],
  ['and nothing left', { activity: { groups: { ...limited, has_open: 1, activity_stock: 0 } } }, `${alone}, (￥9.9我要开团) > 库存不足`],
  ['someone\'s group', { activity: { groups: limited }, visitor: { team_id: '7' } }, '参与拼团 > join groups 7'],
  ['a group with a rebate', { activity: { groupsRebate: groups } }, '￥9.9我要开团 > buy groupsRebate'],
  ['a group that can end free', { activity: { groupsFission: { ...limited, has_open: 1 } } }, '￥9.90我要开团 > buy groupsFission'],

  ['a seckill', { activity: { seckill: groups } }, '￥12.50原价购买 > buy, 立即秒杀 > buy seckill'],
  ['a seckill with options', { goods: { has_option: 1, min_price: '12.50' }, activity: { seckill: limited } }, '￥12.5起原价购买 > buy, 立即秒杀 > 购买超过限制'],
  ['a seckill that is over', { activity: { seckill: { ...groups, activity_stock: 0 } } }, '￥12.50原价购买 > buy, 已售罄'],

  ['a price for colleagues', { activity: { workDiscount } }, '原价购买 > buy, 加群享优惠 > buy workDiscount'],
  ['a price for friends who have joined', { activity: { workDiscount: { ...workDiscount, inner_type: 1, has_join_map: true } } }, '好友价购买 > buy workDiscount'],
  ['one for other members', { activity: { workDiscount: { ...workDiscount, can_join_activity: 0 } } }, '原价购买 > buy, 加群享优惠 > 当前等级/分组暂不支持参与活动'],
  ['the same for a guest', { activity: { workDiscount: { ...workDiscount, can_join_activity: 0 } }, visitor: { isLogin: false } }, '原价购买 > buy, 加群享优惠 > buy workDiscount'],

  ['a presale with a deposit', { activity: { presell: { id: 1, presell_type: 0, goods_info: { front_money: 3 } } } }, '支付定金 ￥3.00 > buy'],
  ['a presale that is over', { activity: { presell: { id: 1, presell_type: 1 } }, is_buy_disable: true }, '立即购买'],
  ['a periodic purchase', { activity: { periodicBuy: { id: 1, early_dispatch_date: '2027-01-04' } } }, '周期购买 > buy periodicBuy'],
  ['one without a plan', { activity: { periodicBuy: { id: 1, early_dispatch_date: 0 } } }, '周期购买 > 无可选择的周期配送计划，暂时无法下单'],
])('%s', (_, given, buttons) => {
  // Compared as a whole, so a button too many or in another order fails as well.
  expect(shown(given)).toBe(buttons)
})

const placed = (hidelike: number | string, hideshop: number | string, hidecart: number | string) => ({ hidelike, hideshop, hidecart })
/**
 * The own text and drawing count only for a custom link or once `items` is set. That is why the
 * same settings give "收藏" in one row and "新品" in the next.
 */
const own = { liketext: '新品', likeiconclass: 'iconfont-m- icon-m-shouye', likelink: '/new', customerlink: 'wx_service' }

// Codes are turned into positions in the list of their place: -1 means the shop at the first place
// but the favourite at the other two. A code of 4 or a missing one leaves the place empty.
it.each<[what: string, given: Case, settings: BarSettings, icons: string]>([
  ['each in its own place', {}, placed(0, '0', 0), '收藏 店铺 购物车'],
  ['each in another\'s', {}, placed('-1', -1, '-2'), '店铺 收藏 店铺'],
  ['two empty places', {}, { hidelike: -2, hidecart: 4 }, '购物车'],
  ['links', {}, { ...placed(-3, '-4', 4), ...own }, '新品/new 客服wx_service'],
  ['words that are switched off', {}, { ...placed(0, 4, 4), ...own }, '收藏'],
  ['words that are on', {}, { ...placed(0, 4, 4), ...own, items: [{}] }, '新品'],
  ['a seckill', { activity: { seckill: groups } }, placed(0, 0, 0), '店铺 收藏'],
  ['wholesale goods', { goods: { type: 8 } }, placed(0, 0, 0), '店铺 收藏 进货单'],
  ['wholesale goods that choose', { goods: { type: 8, wholesale_button: ['2'] } }, placed(0, 0, 0), '收藏'],
])('icons: %s', (_, given, settings, icons) => {
  // The link follows its text without a blank, so "新品/new" is one icon and blanks only part icons.
  expect(barIcons(pageOf(given), settings).map(({ text, item }) => text + (item.url ?? '')).join(' ')).toBe(icons)
})
