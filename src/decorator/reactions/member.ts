/*
 * Connects the member centre's widgets, from balance and coupons to commission, with the pages
 * behind them. Plain entries use `open` with a fixed path, and entries that the shop can configure
 * read their link from the widget's params. Handlers that depend on login or shop settings read
 * the stores at the moment of the tap, so they follow the state of that time.
 */
import type { LinkEntry } from '@/api/records/links'
import { requireMember } from '@/flows/login/requireMember'
import { auto, replaceAll } from '@/router/navigate'
import { isContact, openLink } from '@/router/openLink'
import { toast } from '@/runtime/toast'
import { useLoginStore } from '@/store/login'
import { useSettingStore } from '@/store/setting'
import { asWritten, follow, open } from './follow'

/** The member's head, with a setting of the shop's. */
interface Head<Name extends string> { value: { params: Partial<Record<Name, string>> } }

/**
 * Keyed by the `type` that the credit widget's buttons send; `credit/clickBtn` takes its parameter
 * type from these keys, so a button needs an entry here.
 */
const creditPages = { credit: '/pagesMember/credit/index', order: '/pagesOrder/list', rule: '/pagesMember/rules/index?type=2', shop: '/pagesCreditShop/list' }

/**
 * Doubles as the value that `blockgroup/clickItem` compares with a tile's link. The match is
 * exact: the same path with a query added would go through `follow` instead.
 */
const DOWN_LINE = '/pagesCommission/downLine'
/**
 * Shops with commission groups get the grouped page, others the plain one. Tiles and distributor
 * entries share this choice, so they can't lead to different pages.
 */
const openDownLine = () => auto(useSettingStore().hasCommissionGroups ? '/pagesCommission/downLineSub' : DOWN_LINE)

/** What belongs to the member, earnings included. */
export const member = {
  'member/clickIcon': ({ value: { params } }: Head<'setlink' | 'set_wxappid'>) => asWritten(params.setlink, params.set_wxappid),
  'member/clickLevelInfo': ({ value: { params } }: Head<'levellink' | 'level_wxappid'>) => asWritten(params.levellink, params.level_wxappid),
  'member/clickToSignPage': ({ value: { params: { signlink } } }: Head<'signlink'>) =>
    isContact(signlink) ? openLink(signlink) : requireMember() && auto('/pagesSignIn/index'),
  'member/clickMemberInfo': open('/pagesMember/memberInfo/index'),
  'member/money': open('/pagesMember/balance/index'),
  'member/credit': open('/pagesMember/credit/index'),
  'member/coupon': open('/pagesMember/coupon/list/index', { tabIndex: '2' }),
  'member/giftCard': open('/pagesGiftCard/my/index'),
  'member/memberCard': open('/pagesMemberCard/index/index'),
  'member/clickToMyShop': () => {
    // The linked mini program can be opened only with its app id; without one the buyer sees a
    // toast instead.
    const { app_id: appId } = useLoginStore().merchantInfo
    return appId ? auto('wxapp:/pages/index/index', { appId }) : toast('未能获取appid')
  },
  'member/goWriteOff': open('/pagesWriteOff/goods/index'),
  'memberInfo/memberCoding': open('/pagesMember/memberInfo/memberCoding'),
  'credit/clickMemberInfo': open('/pagesMember/memberInfo/index'),
  'credit/clickBtn': ({ type }: { type: keyof typeof creditPages }) => auto(creditPages[type]),
  'bindmobile/clickBtn': () => {
    const { isLogin, userInfo, setModal } = useLoginStore()
    // Three outcomes: a member with a mobile number goes to the index page, one without goes to
    // the page for entering it, and a visitor gets the login dialog.
    return isLogin ? auto(userInfo.mobile ? '/pagesMember/bindTel/index' : '/pagesMember/bindTel/mobile') : setModal(true)
  },
  'logout/logout': async () => {
    // The logout is awaited first, so the home page opens only after it is done; if it throws, the
    // buyer stays on this page.
    await useLoginStore().logout()
    await replaceAll('/pages/index/index')
  },

  'blockgroup/clickItem': (tile: LinkEntry) => tile.linkurl === DOWN_LINE ? openDownLine() : follow(tile),
  'blockgroup/agreement': open('/pagesCommission/index/privacy'),
  'commission_sharecode/clickItem': open('/pagesCommission/index/PosterIndex'),
  'distributor/uploadCode': open('/pagesCommission/qrcode'),
  'distributor/checkLevel': open('/pagesCommission/level'),
  'distributor/goWithDraw': open('/pagesCommission/withdraw/index'),
  'distributor/goWithDrawDetail': open('/pagesCommission/withdraw/list'),
  'distributor/downLine': openDownLine,
  'distributor/goCommissionNew': openDownLine,
  'distributor/goCommissionOrder': open('/pagesCommission/order/list'),
  'distributor/goCommissionTotal': open('/pagesCommission/statistics'),
  'distributor/checkCommission': open('/pagesCommission/toAccount'),
}
