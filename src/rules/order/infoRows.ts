/*
 * Lists the facts of an order as rows of title and text, and puts its invoice into words. Both
 * functions write down every possible line first and then drop those without text, so a new fact
 * needs just a line that is blank when it doesn't apply.
 */
import type { OrderDetail } from '@/api/records/orderDetail'

export interface InfoRow {
  title: string
  /**
   * An empty text means that the row is left out.
   */
  text: string
  /** Buyers pass it on. */
  copied?: boolean
  color?: string
}

const FROM_ABROAD = 130
/**
 * Keyed by dispatch type; other ways of delivery have no title and so no row.
 */
const deliveryTimes: Partial<Record<string, string>> = { 20: '自提时间', 30: '配送时间' }

/** The facts of an order; what isn't there has no row. */
export function infoRows(order: OrderDetail, card_title: string): InfoRow[] {
  const { status, order_type, dispatch_type, chain_shop_info, extra_discount_rules_package: { gift_card } } = order
  // The title also works as a switch: for type 10 it is empty, which empties the text below and
  // drops the row, even if a time is set.
  const delivery = deliveryTimes[dispatch_type] ?? ''
  // The order here is the order on the page, as the filter only takes rows away.
  return [
    { title: '取单号', text: order.order_serial_no, copied: true },
    { title: '订单编号', text: order.order_no, copied: true },
    { title: '服务门店', text: chain_shop_info?.name ?? '' },
    { title: '下单时间', text: order.create_time },
    { title: '支付时间', text: order.pay_time },
    { title: '完成时间', text: status === 30 ? order.finish_time : '' },
    { title: `${card_title}名称`, text: gift_card?.card_title ?? '' },
    { title: `${card_title}号`, text: gift_card?.card_no ?? '' },
    { title: delivery, text: delivery && order.extra_package.delivery_time },
    { title: '发货仓库', text: order_type === FROM_ABROAD ? order.cross_border.warehouse : '' },
  ].filter(({ text }) => text)
}

const paper: Partial<Record<number, string>> = { 1: '纸质', 2: '电子' }
const owner: Partial<Record<number, string>> = { 1: '个人', 2: '企业' }

/** The invoice in one line and, for a dialog, in several; nothing when none was asked for. */
export function invoiceWords({ invoice_info: { title, is_electronic, is_company, number, address } }: OrderDetail) {
  // Type 0 means that no invoice was asked for; callers have to expect undefined.
  if (!is_company) return
  // Paper is assumed when is_electronic is 0, so the first line always has a text.
  const lines = [
    { name: '发票类型', text: `${paper[is_electronic || 1] ?? ''}发票` },
    { name: '抬头类型', text: owner[is_company] },
    { name: '发票抬头', text: title },
    { name: '税号', text: number },
    { name: '电子邮箱', text: address },
  ]
  // The short form doesn't assume paper: 0, 1 and "小满" give "个人 小满". Blank parts are dropped
  // before joining, so no stray spaces or empty lines remain.
  return {
    short: [paper[is_electronic], owner[is_company], title].filter(Boolean).join(' '),
    long: lines.filter(({ text }) => text).map(({ name, text }) => `${name}：${text}`).join('\n'),
  }
}
