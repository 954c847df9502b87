/*
 * Answers questions about a single order: its full detail, whether it belongs to the member, and a
 * distance between two points. The detail starts from the row that lists show, adds what the buyer
 * sent and the store's contact, and ends with extras that depend on the type of goods. Orders are
 * looked up among the member's own, so an id of someone else's order is refused like an unknown
 * one.
 */
import type { MemberCall } from '../server/call'
import type { MallOrder } from './orders'
import type { orderDetail } from '@/api/records/orderDetail'
import type { Sent } from '@/common/read'
import { orderApi } from '@/api/orderApi'
import { othersApi } from '@/api/othersApi'
import { storeOf } from '../merchants/chainStores'
import { inside } from '../server/params'
import { refuse, serve, serveMember } from '../server/serve'
import { hoursFromNow } from '../server/time'
import { metresBetween } from '../shop/places'
import { pointsFor } from '../shop/verifyPoints'
import { allOrders } from './lists'
import { rowOf, slotsOf } from './rows'

type Detail = Sent<typeof orderDetail>

/** Goods that come as data, and those for several visits. */
const delivered: Partial<Record<string, (order: MallOrder) => Detail>> = {
  // The card number is built from the order's id, so it stays the same at each visit: order 5001
  // shows SW20275001.
  2: ({ id, sent }) => ({
    virtual_account_mailer_setting: 1,
    to_mailer: sent.virtual_email,
    virtual_account_data: [{
      config: '[{"key":"卡号","type":"text"},{"key":"密码","type":"text"}]',
      data: JSON.stringify({ value1: `SW2027${id}`, value2: `k${id}x9` }),
      use_address: 1,
      use_address_title: '兑换地址',
      use_address_address: 'https://books.example.com/card',
      use_description: '1',
      use_description_title: '使用说明',
      use_description_remark: '月卡自兑换当天起 31 天有效。',
    }],
  }),
  // The first visit is always used up. The second can still be used until the order reaches status
  // 30, when it reads as expired.
  5: ({ id, status }) => ({
    verify_counting_code: [
      { id: 1, code: `88${id}01`, is_used: 1, status_text: '已使用', log: [{ id: 1, title: '拾味集 湖滨自提点', create_time: '2026-12-30 15:20:00', times: '1' }] },
      { id: '2', code: `88${id}02`, is_used: '0', status_text: status === 30 ? '已失效' : '待使用', log: [] },
    ],
  }),
  6: ({ sent }) => ({ extra_package: { quova_info: { quova_goods_type: '1', charge_account: sent.quova_charge_account } } }),
}

function storeFor({ store }: MallOrder): Detail['chain_shop_info'] {
  const found = storeOf(store)
  if (!found) return
  // The page wants the street as detail, next to the region and phone. These fields move into
  // contact_settings and no longer appear at the top level.
  const { address: detail, province, city, area, telephone, ...rest } = found
  return { ...rest, contact_settings: { province, city, area, detail, telephone } }
}

/**
 * Each line must carry its product, and there must be at least one line, because the first one's
 * type picks the extras.
 */
function detailOf(order: MallOrder, call: MemberCall): Detail {
  const { status, lines, sent, dispatch_type } = order
  // The order of the spreads matters: a later key replaces an earlier one whole, nested objects
  // included. The serial number of dispatch type 20 is the end of the id, so order 5012 shows 012.
  // Courier fields appear for dispatch type 30 from status 20 on; before that the spread adds
  // nothing.
  return {
    ...rowOf(order, call),
    goods_info: lines.map(({ goods_id, product, total }) => ({ goods_id, type: String(product!.row.type ?? 0), total })),
    appointment_info: lines.flatMap(slotsOf),
    buyer_remark: sent.buyer_remark,
    invoice_info: {
      title: sent.invoice_title,
      is_electronic: sent.invoice_is_electronic,
      is_company: sent.invoice_is_company,
      number: sent.invoice_number,
      address: sent.invoice_address,
    },
    cancel_reason: status === -1 ? '买家取消订单' : '',
    order_serial_no: dispatch_type === '20' ? order.id.slice(-3) : '0',
    dispatch_verify_point_count: pointsFor({}).length,
    extra_package: { delivery_time: sent.delivery_time ?? '0000-00-00 00:00:00', drop_ship_data: inside(sent, 'drop_ship_info') },
    refund_setting: { single_refund_enable: '1', refund_time_status: 1 },
    chain_shop_info: storeFor(order),
    ...(dispatch_type === '30' && status >= 20 && { express: { city_distribution_type: '1' }, intracity_status_text: status === 20 ? '骑手正在送货' : '商品已送达', expect_delivery_time: hoursFromNow(0.5).slice(11, 16) }),
    ...delivered[String(lines[0]!.product!.row.type)]?.(order),
  }
}

serveMember(orderApi.orderDetail, ({ order_id }, call) => {
  const order = allOrders(call).find(({ id }) => id === order_id)
  return order ? { order: detailOf(order, call), comment_setting: { order_comment: '1' } } : refuse('订单不存在')
})

serveMember(orderApi.checkOrderStatus, ({ order_id }, call) => allOrders(call).some(({ id }) => id === order_id) ? {} : refuse('订单不属于当前会员'))

// Coordinates arrive as text and are turned into numbers before measuring.
serve(othersApi.getDistance, ({ lat1, lng1, lat2, lng2 }) =>
  ({ data: metresBetween({ lat: Number(lat1), lng: Number(lng1) }, { lat: Number(lat2), lng: Number(lng2) }) }))
