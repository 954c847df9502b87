/*
 * Builds the calls for goods, both carts, comments, appointments, medicine and shop activities. An
 * entry names its path, the readers for the reply's fields and its options, such as cache or
 * needLogin. Small records for appointments, comments and verify points are imported at the top,
 * while the others come in through later. The ordinary cart and the wholesale cart have parallel
 * entries with separate paths, so a change to one usually has to be weighed for the other.
 */
import { flag, listOf, number, text } from '@/common/read'
import { get, later, post } from './http/operation'
import { bookableDay, bookableTime } from './records/appointment'
import { comment } from './records/comment'
import { verifyPoint } from './records/verifyPoint'

/**
 * The wrapper and the record share the name goods: in goodList the outer goods is this wrapper,
 * and the one inside the callback is the record taken from the loaded module, which hides it. The
 * same holds for cart.
 */
const goods = later(() => import('./records/goods'))
/**
 * Serves goodDetail and getGoodOptions, whose records stand for the whole set of readers rather
 * than for one field under data.
 */
const goodsPage = later(() => import('./records/goodsDetail'))
/**
 * Loaded by a dynamic import, as only the inquiry and patient entries read these records.
 */
const medicine = later(() => import('./records/medicine'))
const periodic = later(() => import('./records/periodic'))
const cart = later(() => import('./records/cart'))
const tradeIns = later(() => import('./records/cartActivity'))
const wholesale = later(() => import('./records/wholesaleList'))

/**
 * changeWholeNum and wholesaleCartNum post to the same path and differ only in bindSence, add_cart
 * against add_whole, so they can't be merged without losing that difference. Where a reply has no
 * readers but the entry has options, an empty object keeps the options in third place. The cache
 * values differ by entry: 10000 for goodList, 5000 for goodDetail, 100 for the carts and their
 * counts. goodList and getActivityGoods read their rows with the same goods record, so a field
 * changed there shows in both lists.
 */
export const goodApi = {
  categoryList: post('/goods/category/get-list', goods(({ goodsCategory }) => ({ level: text, list: listOf(goodsCategory) })), { needCache: true }),
  goodList: get('/goods/list/get-list', goods(({ goods }) => ({ total: number, page_size: number, list: listOf(goods) })), { cache: 10000 }),
  goodDetail: get('/goods/detail/get-detail', goodsPage(({ detailInfo }) => detailInfo), { cache: 5000 }),
  cartList: get('/goods/cart/get-list', cart(({ cart }) => cart), { cache: 100, needLogin: true }),
  changeCartNum: post('/goods/cart/change-total', {}, { needLogin: true, bindSence: 'add_cart' }),
  selectCart: post('/goods/cart/select'),
  getCartNum: get('/goods/cart/get-count', { count: number }, { cache: 100 }),
  wholeList: get('/apps/wholesale/cart/get-list', wholesale(({ wholesaleList }) => wholesaleList), { cache: 100, needLogin: true }),
  changeWholeNum: post('/apps/wholesale/cart/change-total', {}, { needLogin: true, bindSence: 'add_cart' }),
  selectWhole: post('/apps/wholesale/cart/select'),
  wholesaleCartNum: post('/apps/wholesale/cart/change-total', {}, { needLogin: true, bindSence: 'add_whole' }),
  getWholesaleNum: get('/apps/wholesale/cart/get-count', { count: number }, { cache: 100 }),
  delWhole: post('/apps/wholesale/cart/delete'),
  delCart: post('/goods/cart/delete'),
  changeFavor: post('/goods/detail/change-favorite'),
  getComments: get('/order/comment/list', { total: number, list: listOf(comment) }),
  getGoodOptions: get('/goods/detail/get-option', goodsPage(({ optionsInfo }) => optionsInfo), { cache: 1001 }),
  getWxPoster: get('/goods/detail/get-wxapp-qrcode'),
  getWeChatUrl: get('/apps/poster/index/get-goods-qr-code'),
  getGoodsLiver: get('/apps/broadcast/room/get-goods-broadcast', { room_id: text, broadcast_room_id: text }, { cache: 10000 }),
  getActivity: get('/goods/list/get-activity', { status: number, title: text, start_time: text, end_time: text, is_preheat: flag }),
  removeLose: post('/goods/cart/clean-lose-goods'),
  getVerifyPoint: get('/apps/verify/index/get-verify-point', { data: listOf(verifyPoint) }),
  getVideoCheck: get('/apps/videoAccount/goods/check-status'),
  getVideoPre: get('/apps/videoAccount/goods/pre-get'),
  getVideoGet: get('/apps/videoAccount/goods/get-url'),
  getAppointDate: get('/apps/appointment/goods/get-date-info', { date: listOf(bookableDay), time: text, page: number }),
  getAppointContent: get('/apps/appointment/goods/get-time-detail', { data: listOf(bookableTime) }),
  getActivityGoods: get('/goods/list/get-activity-goods', goods(({ goods }) => ({ list: listOf(goods) }))),
  getFullReduceActivity: get('/apps/fullReduce/index/get'),
  getgroupsFissionActivity: get('/goods/detail/get-activity-description'),
  getShortLink: post('/goods/detail/get-short-link'),
  getIllnessSimpleList: get('/apps/medicine/inquiry/get-disease', medicine(({ disease }) => ({ data: listOf(disease) }))),
  getMedicineMemberList: get('/apps/medicine/member/get-list', medicine(({ patient }) => ({ data: listOf(patient) }))),
  setMedicineMember: post('/apps/medicine/member/save', medicine(({ saved }) => ({ data: saved }))),
  getMedicineMemberDetail: get('/apps/medicine/member/get-detail', medicine(({ patientForm }) => ({ data: patientForm }))),
  deleteMedicineMember: post('/apps/medicine/member/deleted'),
  getInquiry: post('/apps/medicine/inquiry/inquiry', medicine(({ inquiry }) => ({ data: inquiry }))),
  getInquiryStatus: get('/apps/medicine/inquiry/get-status'),
  getPackagePriceActivity: get('/apps/packagePrice/index/get', {}, { cache: 1001 }),
  getFullExchangeActivity: get('/apps/fullExchange/index/get-activity'),
  getFullExchangeActivityGoods: get('/apps/fullExchange/index/get-activity-goods'),
  getFullExchangeGoods: get('/apps/fullExchange/index/get-exchange-goods', tradeIns(({ tradeInOffer }) => tradeInOffer)),
  getMemberDayActivity: get('/apps/memberDay/index/detail'),
  getPeriodDate: get('/apps/periodicBuy/index/get-activity-info', periodic(({ periodicInfo }) => periodicInfo)),
  getDisabledDate: get('/apps/periodicBuy/index/get-disable-date', { data: listOf(text) }),
  getFirstDate: get('/apps/periodicBuy/index/get-periodic-date', { data: listOf(text) }),
  getCouponDetail: get('/goods/shop/goods-info'),
  getFoodByGoods: get('/goods/shop/get-goods-by-discount'),
}
