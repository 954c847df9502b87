/*
 * Maps the events of a goods page's widgets to what happens next: opening a sheet, starting a
 * purchase, following a link or moving to another page. Handlers receive the shared `GoodsPage`
 * and change it directly, for instance by setting `sheet` or `is_favorite`. Taps on the bottom bar
 * first pass the item's `refusal`, then go through `buttons`, which picks the handler by `btn`.
 * Purchases are handed to `page.buy` with a mode and, where one applies, an activity name or a
 * team.
 */
import type { GoodsPage, NavbarItem } from '../widgets/detail/goodsPage'
import type { RunningTeam } from '@/api/records/activity'
import type { SaleRow } from '@/rules/goods/saleRows'
import { goodApi } from '@/api/goodApi'
import { ok } from '@/api/http/operation'
import { dateUtils } from '@/common/date'
import { isOn } from '@/common/value'
import { previewImage } from '@/components/media/previewImage'
import { requireMember } from '@/flows/login/requireMember'
import { sharePage } from '@/flows/share/sharePage'
import { callPhone } from '@/platform/phone'
import { auto, replace, replaceAll } from '@/router/navigate'
import { openLink } from '@/router/openLink'
import { SINGLE_BUY_ACTIVE } from '@/rules/goods/activities'
import { topPage } from '@/runtime/pages'
import { toast } from '@/runtime/toast'
import { useSettingStore } from '@/store/setting'
import { asWritten, open } from './follow'

/**
 * The page's flag flips only after the server has accepted the change, so a failed request leaves
 * the button as it was. Adding shows a toast; removing is silent.
 */
async function toggleFavourite(page: GoodsPage) {
  const is_add = !page.is_favorite
  if (!ok(await goodApi.changeFavor({ goods_id: page.goods.id, is_add: Number(is_add) }))) return
  page.is_favorite = is_add
  if (is_add) toast('收藏成功')
}

/** What the shop wants in place of a purchase. False when the buyer has to log in first. */
export async function followOwnButton(page: GoodsPage) {
  const { click_style, click_jump_url, btn_jump_link_wxappid, click_telephone } = page.goods.ext_field.buy_button_settings
  // Login is asked for before any of the styles, the phone call included.
  if (!requireMember()) return false
  if (click_style === '1') page.sheet = 'bargaining'
  else if (click_style === '2') await openLink(click_jump_url, { appId: btn_jump_link_wxappid })
  else if (click_style === '3') callPhone(click_telephone)
  // True means only that the buyer was logged in: a `click_style` other than "1", "2" or "3" also
  // ends here, with nothing opened.
  return true
}

/** The page was opened for a group; once that has ended, the page goes on without it. */
async function joinTeam(page: GoodsPage, { activeName, team }: NavbarItem) {
  const activity = page.view.running?.activity
  // A team counts as running only if the activity still lists it and its end time lies ahead. If
  // no activity is running, the result is undefined and the ended path below is taken.
  const running = activity?.team.find(({ id, end_time }) => id === team?.team_id && dateUtils.parse(end_time).getTime() > Date.now())
  // The ladder is passed only for `inner_type` "1"; otherwise it stays undefined.
  if (running) return page.buy({ mode: 'buy', activeName, team: { team_id: running.id, ladder: activity?.inner_type === '1' ? running.ladder : undefined } })

  // The page is remembered before the one-second wait. If the buyer has moved to another page by
  // then, the comparison fails and the redirect doesn't pull them away.
  const openPage = topPage()
  toast('该团已结束')
  await new Promise(resolve => setTimeout(resolve, 1000))
  if (topPage() === openPage) await auto({ path: '/pagesGoods/detail/index', query: { goods_id: page.goods.id } })
}

const followButton = (_: GoodsPage, { url, wxappid }: NavbarItem) => asWritten(url, wxappid)

/**
 * The `Record` type demands a handler for each `btn` value, so a new kind of button won't compile
 * until it is added here.
 */
const buttons: Record<NavbarItem['btn'], (page: GoodsPage, item: NavbarItem) => unknown> = {
  like: toggleFavourite,
  // Goods of a merchant lead to that merchant's home; without a sub shop id the whole page stack
  // gives way to the shop's home.
  shop: ({ detail: { data: { sub_shop_info: { id } } } }) =>
    isOn(id) ? auto({ path: '/pagesMerchant/index/index', query: { shop: id } }) : replaceAll('/pages/index/index'),
  tocart: open('/pagesCart/index'),
  towhole: open('/pagesWhole/index'),
  custom: followButton,
  customer: followButton,
  add: page => page.buy({ mode: 'add' }),
  buy: (page, { activeName, team }) => page.buy({ mode: 'buy', activeName, team }),
  join: joinTeam,
  bargaining: followOwnButton,
}

/**
 * Makes a handler for one kind of group: the path is fixed here, and the tapped team's id becomes
 * `team_id`.
 */
const openTeam = (path: string) => ({ item: { id } }: { item: Pick<RunningTeam, 'id'> }) => auto({ path, query: { team_id: id } })

/** What buyers do on the page of one goods. */
export const goodsDetail = {
  'detail_swipe/clickImg': ({ items, index }: { items: string[], index: number }) =>
    useSettingStore().systemSetting.basic.photo_preview && previewImage(items, index),

  'detail_info/clickShare': () => requireMember('share') && sharePage(topPage()!),
  'detail_info/viewReward': (page: GoodsPage) => page.sheet = 'reward',
  'showCommissionMaterial': (page: GoodsPage) => page.sheet = 'commission',

  /** An activity goods is looked at with its activity's prices, once they are for this buyer. */
  'detail_spec/clickItem': (page: GoodsPage) => {
    const { running } = page.view
    // The name is found only if the running kind is listed in `SINGLE_BUY_ACTIVE` and
    // `has_join_map` holds. Otherwise it is undefined and the sheet opens in "spec" mode, without
    // the activity.
    const activeName = SINGLE_BUY_ACTIVE.find(kind => kind === running?.kind && running.activity.has_join_map)
    return page.buy({ mode: activeName ? 'buy' : 'spec', activeName, chosen: page.chosen })
  },

  'detail_sale/clickItem': ({ page, type }: { page: GoodsPage, type: 'coupon' | SaleRow['type'] }) => {
    const { sub_shop_id } = page.goods
    if (type === 'samecity') return auto({ path: '/pagesOrder/deliveryArea', query: useSettingStore().is_merchant ? { sub_shop_id } : {} })
    // Only coupons need a member. For other types the first test already holds, so `requireMember`
    // isn't called and the sheet opens at once.
    if (type !== 'coupon' || requireMember()) page.sheet = type
  },
  'detail_sale/clickGroups': (page: GoodsPage) => page.sheet = 'groups',
  'detail_sale/clickGroupsItem': openTeam('/pagesGoods/groups/detail'),
  'detail_sale/clickGroupsRebateItem': openTeam('/pagesGoods/groupsRebate/detail'),
  'detail_sale/clickGroupsFissionItem': openTeam('/pagesGoods/groupsFission/detail'),
  'detail_sale/viewRules': ({ id }: { id: string }) => auto({ path: '/pagesGoods/groupsFission/rules', query: { id } }),
  'detail_sale/clickMoreGoods': ({ goods_id }: { goods_id: string }) => replace({ path: '/pagesGoods/detail/index', query: { goods_id } }),

  'detail_comment/checkMore': (page: GoodsPage) => auto({ path: '/pagesGoods/detail/allComments', query: { goods_id: page.goods.id } }),
  'detail_comment/previewImage': ({ urls, index }: { urls: string[], index: number }) => previewImage(urls, index),

  'detail_navbar/clickItem': ({ page, item }: { page: GoodsPage, item: NavbarItem }) =>
    item.refusal ? toast(item.refusal) : buttons[item.btn](page, item),
}
