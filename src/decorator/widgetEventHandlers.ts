import type { DecoratedPage } from './decoratedPage'
import type { PageNotice } from './pageNotice'
import type { PlacedCoupon } from '@/api/records/coupon'
import type { LinkEntry, MenuItem, Widget } from '@/api/records/decoration'
import type { Activities } from '@/api/records/goods'
import { PAGE_TYPE_HOME } from '@/api/records/decoration'
import { isOn, same } from '@/common/value'
import { previewImage } from '@/components/media/previewImage'
import { requireMember } from '@/flows/login/requireMember'
import { receiveCoupon } from '@/flows/receiveCoupon'
import { callPhone } from '@/platform/phone'
import { onPhone } from '@/platform/storage'
import { auto, replaceAll } from '@/router/navigate'
import { withLoading } from '@/runtime/loading'
import { tell, topPage } from '@/runtime/pages'
import { toast } from '@/runtime/toast'
import { useLoginStore } from '@/store/login'
import { useRootStore } from '@/store/root'
import { useSettingStore } from '@/store/setting'
import { getLocation, openLocation, switchChainShop } from './chainStoreEvents'
import { turnTab } from './homeTabs'
import { isContact, openLink } from './openLink'

/** Each reads its own part of what the widget tells. */
type Reaction = (data: never, page?: DecoratedPage) => unknown
type Query = Record<string, string>
type Texts = Partial<Query>

const HOME = '/pages/index/index'
const GOODS = '/pagesGoods/detail/index'
const MERCHANT = '/pagesMerchant/index/index'
const DOWN_LINE = '/pagesCommission/downLine'
const WEEK = 7 * 24 * 3600 * 1000

const open = (path: string, query?: Query) => () => auto({ path, query })
const follow = ({ linkurl, wxappid, customer }: LinkEntry = {}) => openLink(isContact(customer) ? customer : linkurl, { appId: wxappid })
const followItem = ({ item }: { item?: LinkEntry }) => follow(item)
/** These links go to the router as the shop wrote them. */
const asWritten = (link?: string, appId?: string) => openLink(link, { appId, fill: false })

interface TappedGoods {
  id: string
  gid?: string
  isEcGoods?: boolean
  credit_good?: boolean
  activities?: Activities
}

/** The page on which a goods is sold, by the shop that it belongs to. */
function openGoods({ value: { id, gid, isEcGoods, credit_good, activities } }: { value: TappedGoods }) {
  if (isEcGoods) return auto({ path: '/pagesGoods/ecDetail/index', query: { goods_id: id } })
  if (credit_good) return auto({ path: '/pagesCreditShop/detail', query: { id } })
  const hasJoined = isOn(activities?.workDiscount?.has_join_map ?? true)
  if (gid) return auto({ path: GOODS, query: { goods_id: gid, ...(!hasJoined && { showWorkDiscount: '1' }) } })
}

/** The icon or the picture beside the search field. */
function besideSearch(side: 'left' | 'right') {
  return ({ params }: { params: Texts }) => {
    const kind = same(params[`${side}nav`], 1) ? 'icon' : 'img'
    return asWritten(params[`${side}${kind}link`], params[`${side}${kind}_wxappid`])
  }
}

function openDownLine() {
  return auto(useSettingStore().hasCommissionGroups ? '/pagesCommission/downLineSub' : DOWN_LINE)
}

/** All widgets of a kind ask the server again. */
function reload(id: string) {
  return (_: unknown, page?: DecoratedPage) =>
    Promise.all(page?.body.filter(widget => widget.id === id).map(widget => page.loadWidget(widget)) ?? [])
}

const creditPages: Texts = { credit: '/pagesMember/credit/index', order: '/pagesOrder/list', rule: '/pagesMember/rules/index?type=2' }

/** What follows a tap, by widget and action. Whatever is missing here is the page's own matter. */
export const widgetEventHandlers: Partial<Record<string, Reaction>> = {
  // Pictures, words and menus
  'banner/clickImg': ({ items, index, ...slide }: LinkEntry & { items: string[], index: number }) => {
    if (slide.linkurl) return follow(slide)
    if (same(useSettingStore().systemSetting.basic?.photo_preview, 1)) return previewImage(items, index)
  },
  'picture/clickItem': follow,
  'pictures/clickItem': follow,
  'cube/clickItem': follow,
  'hot_area/clickItem': follow,
  'title/clickSubtitle': follow,
  'listmenu/clickSubtitle': follow,
  'icongroup/clickItem': follow,
  'followbar/clickBtn': follow,
  'menu/clickItem': followItem,
  'menu2/clickItem': followItem,
  'danmu/clickItem': ({ params }: { params?: LinkEntry }) => follow(params),
  'notice/clickNotice': ({ params, item = {} }: { params?: { noticedata?: string }, item?: LinkEntry & { id?: string } }) =>
    item.linkurl || same(params?.noticedata, 1) ? follow(item) : auto({ path: '/pagesOthers/notice/detail', query: { id: item.id ?? '' } }),
  'advs/clickImg': ({ target_url, wxappid }: MenuItem) => asWritten(target_url, wxappid),
  'layer/clickItem': ({ link_url, wxappid }: Texts) => asWritten(link_url, wxappid),
  'customer/clickItem': ({ params }: { params: Texts }) => params.customer !== 'wx' && asWritten(params.link_url, params.wxappid),
  'diymenu/clickItem': ([item, , child]: [MenuItem, number, MenuItem?]) => {
    const { target_url, wxappid } = child ?? (item.child?.length ? {} as MenuItem : item)
    return asWritten(target_url, wxappid)
  },
  'gotop/clickGoTop': () => topPage()?.scroller?.scrollTo({ top: 0, behavior: 'smooth' }),
  'followbar/close': ({ showtype }: { showtype?: string }, page) => {
    const { id } = useLoginStore().userInfo
    if (same(showtype, 2) && id) onPhone.write(`bar_closetime${id}`, Date.now() + WEEK)
    page?.setPageInfo({ followbar: { show: false } })
  },
  'noticeModules/toIndex': ({ type }: PageNotice) => {
    if (type === 'reload') return withLoading(tell(topPage(), 'pullDown'))
    return type === 'login' ? useLoginStore().setModal(true) : replaceAll(HOME)
  },

  // Search
  'search/clickInput': open('/pagesGoods/search/index'),
  'fixedsearch/clickInput': open('/pagesGoods/search/index'),
  'fixedsearch/clickLeftIcon': besideSearch('left'),
  'fixedsearch/clickRightIcon': besideSearch('right'),

  // Goods
  'goods/clickGood': openGoods,
  // The purchase sheet will open in its place.
  'goods/clickBuyBtn': openGoods,
  'goods/clickAdvs': ({ linkurl, wxappid }: LinkEntry) => asWritten(linkurl, wxappid),
  'presell/clickGood': openGoods,
  'seckill/clickGood': openGoods,
  'groups/clickGood': openGoods,
  'groupsRebate/clickGood': openGoods,
  'groupsFission/clickGood': openGoods,
  'workDiscount/clickGood': openGoods,
  'presell/clickMore': ({ activityId }: Texts) => activityId && auto({ path: '/pagesGoods/activity/presellList', query: { activityId } }),
  'seckill/clickMore': (query: Query) => query.type && auto({ path: '/pagesGoods/activity/seckillList', query }),
  'groups/clickMore': (query: Query) => query.type && auto({ path: '/pagesGoods/activity/groupsList', query }),
  'groupsRebate/clickMore': ({ activityId: id }: Texts) => id && auto({ path: '/pagesGoods/activity/groupsRebateList', query: { id } }),
  'groupsFission/clickMore': ({ activityId: id }: Texts) => id && auto({ path: '/pagesGoods/activity/groupsFissionList', query: { id } }),
  // The home page shows them inside itself.
  'topmenu/clickItem': ({ value, key }: { value: LinkEntry, key: number }, page) => page?.request.type === PAGE_TYPE_HOME ? turnTab(page, key) : follow(value),
  'tabbar/clickItem': ({ data, key }: { data: Widget, key: number }, page) => {
    page?.setPageInfo({ [data._comIndex_]: { params: { current: key } } })
    return page?.loadWidget(data)
  },

  // Coupons, articles, live rooms and forms
  'coupon/getCoupon': ({ id, is_free, pick_type }: PlacedCoupon) => {
    if (isOn(is_free)) return receiveCoupon(id)
    return auto(same(pick_type, 1) ? { path: '/pagesMember/coupon/detail/index', query: { id } } : '/pagesMember/coupon/list/index')
  },
  'article/detail': ({ item }: { item: { id?: string } }) => auto({ path: '/pagesArticle/detail/index', query: { id: item.id ?? '' } }),
  'liver/clickItem': ({ item }: { item: { id: string, broadcast_room_id: string } }) => useRootStore().openLiver({ liverId: item.id, broadId: item.broadcast_room_id }),
  'diyform/formFocus': () => requireMember('submit_form'),

  // Merchants and stores
  'merchgroup/clickGood': ({ good: { id } }: { good: { id: string } }) => auto({ path: GOODS, query: { goods_id: id } }),
  'merchgroup/clickBtn': ({ item: { merchid } }: { item: { merchid: string } }) => auto({ path: MERCHANT, query: { shop: merchid } }),
  'merchgroup/turnTab': ({ item, componentData }: { item: { id: string }, componentData: Widget }, page) => {
    page?.setPageInfo({ [componentData._comIndex_]: { params: { industry: item.id } } })
    return page?.loadWidget(componentData)
  },
  'merchgroup/move': reload('merchgroup'),
  'merchgroup2/toMerchantHome': ({ merchid }: { merchid: string }) => auto({ path: '/pagesMerchant/localLive/cateringHome', query: { shop_id: merchid } }),
  'merchshopentrance/clickBtn': ({ params: { id } }: { params: { id: string } }) => auto({ path: MERCHANT, query: { shop: id } }),
  'chainShop/toDetail': ({ id }: { id: string }) => auto({ path: '/pagesChainShop/detail/index', query: { id } }),
  'chainShop/toList': open('/pagesChainShop/list/index', { switchChainShop: '1' }),
  'chainShop/switchChainShop': switchChainShop,
  'chainShop/getLocation': getLocation,
  'chainShop/openLocation': openLocation,
  'chainShop/makePhoneCall': ({ tel }: { tel: string }) => callPhone(tel),

  // The member's own
  'member/clickIcon': ({ value: { params } }: { value: { params: Texts } }) => asWritten(params.setlink, params.set_wxappid),
  'member/clickLevelInfo': ({ value: { params } }: { value: { params: Texts } }) => asWritten(params.levellink, params.level_wxappid),
  'member/clickMemberInfo': open('/pagesMember/memberInfo/index'),
  'member/money': open('/pagesMember/balance/index'),
  'member/credit': open('/pagesMember/credit/index'),
  'member/coupon': open('/pagesMember/coupon/list/index', { tabIndex: '2' }),
  'member/giftCard': open('/pagesGiftCard/my/index'),
  'member/clickToSignPage': ({ value: { params: { signlink } } }: { value: { params: Texts } }) =>
    isContact(signlink) ? openLink(signlink) : requireMember() && auto('/pagesSignIn/index'),
  'member/clickToMyShop': () => {
    const { app_id: appId } = useLoginStore().merchantInfo
    return appId ? auto(`wxapp:${HOME}`, { appId }) : toast('未能获取appid')
  },
  'member/goWriteOff': open('/pagesWriteOff/goods/index'),
  'memberInfo/memberCoding': open('/pagesMember/memberInfo/memberCoding'),
  'credit/clickMemberInfo': open('/pagesMember/memberInfo/index'),
  'credit/clickBtn': ({ type }: { type: string }) => auto(creditPages[type] ?? '/pagesCreditShop/list'),
  'bindmobile/clickBtn': ({ params: { mobile } }: { params: Texts }) =>
    useLoginStore().isLogin ? auto(mobile ? '/pagesMember/bindTel/index' : '/pagesMember/bindTel/mobile') : useLoginStore().setModal(true),
  'logout/logout': async () => {
    await useLoginStore().logout()
    await replaceAll(HOME)
  },

  // Commissions
  'blockgroup/clickItem': (tile: LinkEntry) => tile.linkurl === DOWN_LINE ? openDownLine() : follow(tile),
  'commission_sharecode/clickItem': open('/pagesCommission/index/PosterIndex'),
  'distributor/checkLevel': open('/pagesCommission/level'),
  'distributor/goWithDraw': open('/pagesCommission/withdraw/index'),
  'distributor/goWithDrawDetail': open('/pagesCommission/withdraw/list'),
  'distributor/downLine': openDownLine,
  'distributor/goCommissionNew': openDownLine,
  'distributor/goCommissionOrder': open('/pagesCommission/order/list'),
  'distributor/goCommissionTotal': open('/pagesCommission/statistics'),
  'distributor/checkCommission': open('/pagesCommission/toAccount'),
}
