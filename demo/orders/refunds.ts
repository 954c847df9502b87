/*
 * Answers the buyer's requests about refunds, returns and exchanges, and plays the merchant who
 * decides on them. Applications are kept per member, and each later change of status goes through
 * move, which copies it into the order so that the order's rows show it too. Timers take the
 * merchant's steps: a judgement after the submission, then a payment or other goods once the
 * buyer's parcel number is in. Requests about one application find it by order id and goods id
 * together.
 */
import type { MallMember } from '../members/members'
import type { MemberCall } from '../server/call'
import type { Params } from '../server/params'
import type { MallOrder } from './orders'
import type { expressCompany, refundDetail } from '@/api/records/refund'
import type { Sent } from '@/common/read'
import { orderApi } from '@/api/orderApi'
import { perMember } from '../members/members'
import { merchantOf } from '../merchants/merchants'
import { refuse, serveMember } from '../server/serve'
import { hoursFromNow } from '../server/time'
import { allOrders } from './lists'
import { rowOf } from './rows'

/** Milliseconds that the merchant needs to look at something. */
const MOMENT = 4000
/** Who writes this into the explanation is refused. */
const REFUSED = '拒绝'
const PAGE_SIZE = 10
/**
 * Type 2 needs no name, because the code only asks whether a type is MONEY or EXCHANGE.
 */
const [MONEY, , EXCHANGE] = [1, 2, 3]
/**
 * Also the list of accepted types: refundSubmit refuses a number that has no word here, such as 4
 * or NaN.
 */
const words: Partial<Record<number, string>> = { 1: '退款', 2: '退货退款', 3: '换货' }

/**
 * The order of the numbers counts: cancelRefund takes all from DONE up as finished. The parcel
 * steps 2 and 3 lie between APPROVED and DONE and are used as plain numbers.
 */
const [APPLIED, APPROVED, REJECTED, DONE] = [0, 1, -1, 10]

interface Application extends Record<'refund_name' | 'refund_mobile' | 'refund_address' | 'content' | 'reason' | 'images' | 'price' | 'create_time', string> {
  /**
   * Not a copy: move and payBack write into this same object.
   */
  order: MallOrder
  /** "0" for all that was ordered. */
  order_goods_id: string
  refund_type: number
  status: number
  timeout_cancel: string
  auto_check_time: string
  /**
   * Empty until submitExpress fills it; seller_express_sn is added for exchanges alone.
   */
  parcel: Partial<Record<'member_express_name' | 'member_express_encoding' | 'member_express_code' | 'member_express_sn' | 'seller_express_sn', string>>
}

/** The newest first. */
const applications = perMember('applications', (): Application[] => [])
/**
 * Looks for the exact pair. Without order_goods_id it finds the application for the whole order,
 * not one for single goods in it.
 */
function applicationOf(member: MallMember, { order_id, order_goods_id = '0' }: Params) {
  return applications(member).find(application => application.order.id === order_id && application.order_goods_id === order_goods_id)
}

/** The order tells too how far it is. */
function move(application: Application, status: number) {
  application.status = status
  const { order, order_goods_id } = application
  // The order may have no refunds yet, so a new object is made, which carries over the entries of
  // other goods.
  order.refunds = { ...order.refunds, [order_goods_id]: status }
}

/**
 * Only orders paid from the balance change it: "20.50" and a price of "9.90" make "30.40". The
 * order itself gets status -1 only if all of it was meant.
 */
function payBack(application: Application, member: MallMember) {
  const { order, price, order_goods_id } = application
  if (order.pay_type === 'balance') member.balance = (Number(member.balance) + Number(price)).toFixed(2)
  if (order_goods_id === '0') order.status = -1
  move(application, DONE)
}

/** What the merchant does next, unless the buyer has withdrawn it by then. */
function later(application: Application, member: MallMember, step: () => void) {
  // The status is remembered now and compared after the wait, so a step is dropped if the
  // application has moved on or left the list. Callers must therefore call move before later; the
  // other way round, their own move would cancel the step.
  const { status } = application
  setTimeout(() => applications(member).includes(application) && application.status === status && step(), MOMENT)
}

/**
 * The refusing word counts before the type. Money alone is paid at once, while types 2 and 3 stop
 * at APPROVED and wait for the buyer's parcel.
 */
function judge(application: Application, member: MallMember) {
  if (application.content.includes(REFUSED)) return move(application, REJECTED)
  return application.refund_type === MONEY ? payBack(application, member) : move(application, APPROVED)
}

/** The goods that are meant, and what was paid for them. */
function asked({ order_id, order_goods_id = '0' }: Params, call: MemberCall) {
  const order = allOrders(call).find(({ id }) => id === order_id)
  if (!order) return
  const row = rowOf(order, call)
  const all = Object.values(row.orderGoods ?? [])
  // An id that fits no goods gives an empty list, not undefined, so callers test the length as
  // well.
  const goods_info = order_goods_id === '0' ? all : all.filter(({ id }) => id === order_goods_id)
  const sum = goods_info.reduce((sum, { price }) => sum + Number(price), 0)
  // Single goods never bring more than the whole order cost: goods for 80 in an order of 65 after
  // a coupon give 65.
  return { order, row, order_goods_id, goods_info, price: order_goods_id === '0' ? order.pay : Math.min(sum, order.pay) }
}

function sellerOf({ lines }: MallOrder) {
  const { logo, name, is_self_shop } = merchantOf(lines[0]!.goods_id)
  return { logo, name, is_self_shop }
}

const GONE = refuse('订单不存在')

serveMember(orderApi.refundInfo, (params, call) => {
  const found = asked(params, call)
  if (!found?.goods_info.length) return GONE
  const { order, row, goods_info, price } = found
  if (order.status < 10) return refuse('当前订单不支持售后')
  // No application counts like a rejected one; any other status, DONE included, blocks a new one.
  if ((applicationOf(call.member, params)?.status ?? REJECTED) !== REJECTED) return refuse('售后申请处理中，请勿重复申请')
  return {
    info: {
      refund_type: { refund: 1, return: Number(order.status >= 11), exchange: Number(order.status >= 11) },
      goods_info,
      order: { activity_type: row.activity_type, goods_type: row.goods_type },
      refund_price: {
        price: price.toFixed(2),
        is_can_edit: '1',
        credit: 0,
        balance_deduct: order.off.balance ? order.off.balance.toFixed(2) : 0,
        gift_card_deduct: order.off.gift_card ? order.off.gift_card.toFixed(2) : 0,
        dispatch_price: order.freight.toFixed(2),
      },
      refund_info: '生鲜商品请在签收后 24 小时内申请，并上传照片。',
      sub_shop_info: { sub_shop_id: row.sub_shop_id, ...row.sub_shop_info },
    },
  }
})

serveMember(orderApi.refundSubmit, (params, call) => {
  const { member } = call
  const found = asked(params, call)
  const refund_type = Number(params.refund_type)
  if (!found?.goods_info.length || found.order.status < 10) return GONE
  if (!words[refund_type]) return refuse('请选择售后类型')
  if (!params.content?.trim()) return refuse('请填写售后说明')
  const price = Number(refund_type === EXCHANGE ? 0 : params.price)
  // The negated range also refuses NaN, which a missing or unreadable price becomes.
  if (!(price >= 0 && price <= found.price)) return refuse('退款金额有误')
  const former = applicationOf(member, params)
  if (former && former.status !== REJECTED) return refuse('售后申请处理中，请勿重复申请')
  // The rejected application makes room, so that a pair of ids is in the list only once.
  if (former) applications(member).splice(applications(member).indexOf(former), 1)

  const application: Application = {
    order: found.order,
    order_goods_id: found.order_goods_id,
    refund_type,
    status: APPLIED,
    price: price.toFixed(2),
    content: params.content,
    reason: params.reason ?? '',
    images: params.images ?? '',
    create_time: hoursFromNow(0),
    auto_check_time: hoursFromNow(48),
    timeout_cancel: hoursFromNow(24 * 7),
    refund_name: '拾味集售后',
    refund_mobile: '13800000099',
    refund_address: '浙江省杭州市西湖区文三路 478 号 2 号仓',
    parcel: {},
  }
  applications(member).unshift(application)
  // The status is APPLIED already; this call writes it into the order. The application must be in
  // the list by the time the timer fires.
  move(application, APPLIED)
  later(application, member, () => judge(application, member))
  return {}
})

serveMember(orderApi.refundDetail, (params, call) => {
  const application = applicationOf(call.member, params)
  const found = asked(params, call)
  if (!application || !found) return refuse('售后申请不存在')
  const { order, order_goods_id, parcel, ...refund } = application
  const { row, goods_info } = found
  const detail: Sent<typeof refundDetail> = {
    goods_info,
    order: { activity_type: row.activity_type, goods_type: row.goods_type },
    platform_join: '1',
    refund: {
      ...refund,
      ...parcel,
      refund_type_text: words[refund.refund_type],
      queue_id: '17',
      reject_reason: refund.status === REJECTED ? '商品已拆封，不支持售后' : '',
      sub_shop_id: row.sub_shop_id,
      sub_shop_info: sellerOf(order),
    },
  }
  return { detail }
})

serveMember(orderApi.refundList, ({ page }, call) => {
  const found = applications(call.member)
  // Pages count from 1: page 2 starts at index 10. A page past the end is empty, while total still
  // counts all.
  const from = (Number(page ?? 1) - 1) * PAGE_SIZE
  return {
    total: String(found.length),
    list: found.slice(from, from + PAGE_SIZE).map(({ order, order_goods_id, refund_type, status, create_time, price }) => {
      const { goods_info = [], row } = asked({ order_id: order.id, order_goods_id }, call) ?? {}
      return {
        order_id: order.id,
        order_goods_id,
        refund_type: String(refund_type),
        status: String(status),
        create_time,
        goods_type: row?.goods_type,
        activity_type: row?.activity_type,
        order_goods: goods_info.length === 1 && refund_type !== EXCHANGE ? [{ ...goods_info[0], price }] : goods_info,
        ...sellerOf(order),
      }
    }),
  }
})

serveMember(orderApi.cancelRefund, (params, { member }) => {
  const application = applicationOf(member, params)
  if (!application || application.status === REJECTED || application.status >= DONE) return refuse('售后状态已变更')
  // Leaving the list also stops a step that is still waiting. The key is deleted rather than set
  // to 0, because rowOf counts keys and 0 means APPLIED.
  applications(member).splice(applications(member).indexOf(application), 1)
  delete application.order.refunds?.[application.order_goods_id]
  return {}
})

/**
 * Ids follow the place in the list, from 1 for SF to 8 for DBL, so a courier put in between
 * renumbers those after it.
 */
const couriers: Sent<typeof expressCompany>[] = [
  ['SF', 'shunfeng', '顺丰速运'],
  ['YTO', 'yuantong', '圆通速递'],
  ['ZTO', 'zhongtong', '中通快递'],
  ['STO', 'shentong', '申通快递'],
  ['YD', 'yunda', '韵达快递'],
  ['JD', 'jd', '京东物流'],
  ['EMS', 'ems', '邮政 EMS'],
  ['DBL', 'debangkuaidi', '德邦快递'],
].map(([code, key, name], id) => ({ id: id + 1, code, key, ali_key: code, name }))
serveMember(orderApi.expressList, () => ({ list: couriers }))

/** The buyer's parcel is on its way. */
const sentBack = ({ refund_type }: Application) => refund_type === EXCHANGE ? 2 : 3

/** The goods are on their way back; the merchant looks at them, and pays or sends others. */
serveMember(orderApi.submitExpress, (params, { member }) => {
  const application = applicationOf(member, params)
  // The number can be sent again while the parcel is under way. Then two timers run: the first to
  // fire moves the status, and the other finds it changed.
  if (!application || ![APPROVED, sentBack(application)].includes(application.status)) return refuse('该状态无法提交快递单号')
  const { express_name, express_encoding, express_code, express_sn } = params
  if (!express_name || !/^[\dA-Z-]{6,30}$/i.test(express_sn ?? '')) return refuse('快递单号有误')
  application.parcel = { member_express_name: express_name, member_express_encoding: express_encoding, member_express_code: express_code, member_express_sn: express_sn }
  move(application, sentBack(application))
  later(application, member, () => {
    if (application.refund_type !== EXCHANGE) return payBack(application, member)
    application.parcel.seller_express_sn = `SF${application.order.id}0188`
    // For an exchange 3 means that the new goods are coming; for a return it is the buyer's own
    // parcel.
    move(application, 3)
  })
  return {}
})

serveMember(orderApi.exchangeSuc, (params, { member }) => {
  const application = applicationOf(member, params)
  if (application?.refund_type !== EXCHANGE || application.status !== 3) return refuse('售后状态已变更')
  move(application, DONE)
  return {}
})

serveMember(orderApi.queryExpress, (params, { member }) => {
  const application = applicationOf(member, params)
  const { member_express_sn, member_express_name, seller_express_sn } = application?.parcel ?? {}
  const { express_sn } = params
  // express_sn is tested first: without parcels both kept numbers are undefined, and a missing
  // parameter would match them.
  if (!application || !express_sn || ![member_express_sn, seller_express_sn].includes(express_sn)) return refuse('包裹不存在')
  const { province, city, area, address } = application.order.address ?? {}
  const isReturn = express_sn === member_express_sn
  const [day = '', time = ''] = hoursFromNow(0).split(' ')
  return {
    data: {
      express_name: isReturn ? member_express_name : '顺丰速运',
      express_sn,
      address: isReturn ? application.refund_address : [province, city, area, address].join(''),
      express: { data: [{ short_date: day.slice(5), time: time.slice(0, 5), step: '快递员已揽收，快件正在发往目的地' }] },
    },
  }
})
