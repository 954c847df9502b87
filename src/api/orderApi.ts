/*
 * Pairs each server path for orders, payment, refunds and delivery with a description of the
 * fields its answer has. Descriptions made with `later` load their record file when the operation
 * is called, side by side with the request; the call resolves when both are there and rejects if
 * either fails. The records imported directly come with this module instead.
 */
import { anything, listOf, mapOf, maybe, number, record, text } from '@/common/read'
import { get, later, post, upload } from './http/operation'
import { unpaidOrder, uploadLimits } from './records/order'
import { orderPayList } from './records/payment'

/**
 * Nothing is loaded on this line: `later` only keeps the import function. The first call that
 * needs the file fetches it, and later calls get the module that is already loaded. Like the
 * loaders below, it has to be set before `orderApi` is built, because the entries there call it at
 * once.
 */
const addresses = later(() => import('./records/address'))
const areas = later(() => import('./records/deliveryArea'))
/**
 * Shared by confirming and creating an order and by the delivery days, times and warehouses, so
 * whichever is called first loads the file for the others.
 */
const checkout = later(() => import('./records/checkout'))
/**
 * Serves the six order lists through `orderList`, and the two calls that show goods to comment on.
 */
const orders = later(() => import('./records/placedOrder'))
/**
 * The ordinary and the wholesale cart have different paths but are read with the same record.
 */
const settle = later(() => import('./records/settleCheck'))
const paid = later(() => import('./records/paidOrder'))
/**
 * Describes the order's page and, separately, the date booked for it.
 */
const details = later(() => import('./records/orderDetail'))
const codes = later(() => import('./records/verifyInfo'))
/**
 * Two of its calls use `itself`, because the server puts the record's fields straight into the
 * answer: for `refundInfo`, `{ error: 0, a: 1 }` is read as if it also had `info: { error: 0, a: 1
 * }`.
 */
const refunds = later(() => import('./records/refund'))
/**
 * `getPackage` and `queryExpress` read the same `expressData` from different paths.
 */
const parcels = later(() => import('./records/parcel'))
const plans = later(() => import('./records/deliveryPlan'))

/** The orders of one status; `comment_setting` says whether the shop takes comments. */
const orderList = (status: string) => get(`/order/list/${status}`, orders(({ orderPage }) => orderPage), { cache: 100 })

/**
 * A `cache` of 100 lets equal calls share a request for a moment: one 50 ms after the first gets
 * its answer, one 150 ms after is sent again. A successful post to `/order/op/cancel` drops only
 * what is kept under `/order/op`, so lists and details are renewed by age. `checkScene` is a post
 * with `cache: 1`, so it goes through the kept answers and drops none. Calls with `needLogin` are
 * held until the member is logged in; `bindSence` is only carried on `endpoint` for callers, as
 * `send` doesn't read it.
 */
export const orderApi = {
  confirmOrder: post('/order/create/confirm', checkout(({ confirmation }) => confirmation)),
  createOrder: post('/order/create/index', checkout(({ createdOrder }) => ({ order: createdOrder })), { needLogin: true, bindSence: 'buy' }),
  getPayList: get('/pay/index', { payList: orderPayList }),
  pay: post('/pay/index/pay', { data: anything }),
  orderPayResult: post('/pay/index/check'),
  setoffline: post('/pay/index/submit-offline'),
  allOrderList: orderList('all'),
  payOrderList: orderList('pay'),
  sendOrderList: orderList('send'),
  pickOrderList: orderList('pick'),
  finishOrderList: orderList('finish'),
  deleteOrderList: orderList('delete'),
  cancelOrder: post('/order/op/cancel'),
  deleteOrder: post('/order/op/delete'),
  finishOrder: post('/order/op/finish'),
  getPackageList: get('/order/detail/express-package-list', parcels(({ parcel }) => ({ list: listOf(parcel) }))),
  getPackage: get('/order/detail/get-express', parcels(({ expressData }) => ({ data: expressData }))),
  getCommentList: get('/order/comment/wait-list', orders(({ orderGoods }) => ({ list: listOf(orderGoods), total: number }))),
  getCommentGoods: get('/order/comment/write-comment', orders(({ orderGoods }) => ({ goods: orderGoods }))),
  submitComment: post('/order/comment/write-comment'),
  orderDetail: get('/order/detail/index', details(({ orderDetailPage }) => orderDetailPage), { cache: 100, itself: 'order' }),
  refundInfo: get('/order/refund', refunds(({ refundApplyInfo }) => ({ info: refundApplyInfo })), { itself: 'info' }),
  refundSubmit: post('/order/refund/submit'),
  expressList: get('/order/refund/all-express', refunds(({ expressCompany }) => ({ list: listOf(expressCompany) }))),
  refundDetail: get('/order/refund/detail', refunds(({ refundDetail }) => ({ detail: refundDetail })), { cache: 500, itself: 'detail' }),
  cancelRefund: get('/order/refund/cancel'),
  submitExpress: post('/order/refund/express'),
  exchangeSuc: post('/order/refund/exchange-close'),
  uploadFile: upload('/utility/attachment/upload', { path: text }),
  getUploadSet: get('/utility/attachment/upload/get-settings', { settings: record({ image: uploadLimits, video: uploadLimits }) }),
  queryExpress: get('/order/refund/query-express', parcels(({ expressData }) => ({ data: expressData }))),
  refundList: get('/order/refund/list', refunds(({ listedRefund }) => ({ list: listOf(listedRefund), total: number }))),
  getFirstCloseOrder: get('/order/list/get-first-close-order', { order: maybe(unpaidOrder) }),
  /** How many orders there are, by the status that the order list has in its address. */
  getTotal: get('/order/list/get-total', { data: mapOf(number) }),
  getDispatchArea: get('/dispatch/intracity/get-dispatch-area', areas(({ deliveryArea }) => ({ data: deliveryArea }))),
  /** The courier's own page about a delivery. */
  queryOrderStatus: post('/dispatch/intracity/query-order-status', { url: text }),
  submitGoodsForm: post('/apps/form/submit-temp/submit'),
  submitBargainForm: post('/apps/form/page/submit'),
  getVerifyInfo: get('/apps/verify/order/get-verify-info', codes(({ verifyInfo }) => ({ data: verifyInfo }))),
  confirmVerify: get('/apps/verify/order/confirm-verify'),
  getContact: get('/apps/verify/order/get-contacts', addresses(({ contact }) => ({ list: listOf(contact), total: number }))),
  deleteContact: get('/apps/verify/order/delete-contacts'),
  preOrderCreate: post('/goods/cart/check-select', settle(({ settleCheck }) => settleCheck)),
  preOrderWhole: post('/apps/wholesale/cart/check-select', settle(({ settleCheck }) => settleCheck)),
  groupsOrder: get('/apps/groups/invite', {}, { needLogin: true }),
  groupsRebateOrder: get('/apps/groupsRebate/invite', {}, { needLogin: true }),
  groupsFissionOrder: get('/apps/groupsFission/invite', {}, { needLogin: true }),
  groupsFissionList: get('/apps/groupsFission/center/list', {}, { needLogin: true }),
  getWxGroupsQrcode: get('/apps/groups/invite/get-wxapp-qrcode'),
  getWxGroupsRebateQrcode: get('/apps/groupsRebate/invite/get-wxapp-qrcode'),
  getWxGroupsFissionQrcode: get('/apps/groupsFission/invite/get-wxapp-qrcode'),
  getGroupsRebate: get('/apps/groupsRebate/rebate-info/get-rebate'),
  checkScene: post('/apps/wxTransactionComponent/index/check-scene', {}, { cache: 1 }),
  checkOrderStatus: get('/apps/customOrder/index', {}, { needLogin: true }),
  /** The days of a delivery, page by page. */
  getDate: get('/order/index/get-date', checkout(({ deliveryDay }) => ({ date: listOf(deliveryDay) }))),
  getDeliveryTime: get('/order/index/get-intracity-delivery-time', checkout(({ deliveryTimes }) => ({ data: deliveryTimes }))),
  getWarehouseInfo: get('/apps/warehouse/index/get-warehouse', checkout(({ warehouseWay }) => ({ data: listOf(warehouseWay) }))),
  getPayMarket: get('/apps/payMarket/index/get', paid(({ payMarket }) => ({ data: payMarket }))),
  onceBuy: post('/order/detail/once-more-buy', {}, { needLogin: true, bindSence: 'add_cart' }),
  getFissionCoupon: get('/apps/fissionCoupon/index/check-fission-coupon-order', paid(({ fissionCoupon }) => ({ data: fissionCoupon }))),
  getPeriodInfo: get('/apps/periodicBuy/order/get-periodic-info', plans(({ deliveryPlan }) => ({ data: deliveryPlan }))),
  PostPone: post('/apps/periodicBuy/order/postpone'),
  /** Reasons to return something, and the code that leads to the platform's staff. */
  getPayConfig: get('/order/index/get-config', { refund_reason_list: listOf(record({ desc: text })), q_service_img_src: text }),
  changeApplyTime: post('/order/op/change-time'),
  getAppyTimeInfo: get('/order/op/get-form-data', details(({ bookedDate }) => bookedDate)),
  getFreeCoupon: get('/member/coupon/get-coupon-by-goods'),
  getApplyTimeList: get('/order/op/get-change-time-list', plans(({ applyYear }) => ({ list: listOf(applyYear) }))),
  confirmDiscount: post('/goods/shop/discount-confirm-cal'),
}
