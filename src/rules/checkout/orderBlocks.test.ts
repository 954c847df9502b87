/*
 * Checks which blocks the order page shows for a kind of goods and a kind of delivery, and which
 * delivery warning a buyer reads. Both tables reduce a result to one string, so that a row can be
 * compared at a glance.
 */
import { expect, it } from 'vitest'
import { confirmedOrder } from '@/api/records/checkout'
import { deliveryWarning } from './intracity'
import { orderBlocks } from './orderBlocks'

/**
 * Every feature of the shop is switched on, so a block that is absent from a row was ruled out by
 * the order or by the facts which that row changes.
 */
const everything = { dispatch_type: '10', isVoucher: false, is_merchant: false, asksContact: true, hasDropShip: true, hasWarehouse: true, sellsFromAbroad: true }

/** The names of the blocks that show. */
function shown(type: number, facts: Partial<typeof everything>, order: object = {}) {
  // `itself` is a shop and not a block; left in, its name would join the string.
  const { itself, ...blocks } = orderBlocks(confirmedOrder({ goods_info: [{ type, virtual_account_mailer_setting: 1 }], ...order }), { ...everything, ...facts })
  // Names come in the order of the keys that `orderBlocks` returns, and the expected strings
  // depend on it.
  return Object.entries(blocks).flatMap(([name, isShown]) => isShown ? [name] : []).join(' ')
}

it.each([
  ['goods that are sent', shown(0, {}), 'kinds address dropShip warehouse'],
  ['at a price of an activity', shown(0, {}, { activity_type: 2 }), 'kinds address warehouse'],
  ['picked up', shown(0, { dispatch_type: '20' }), 'kinds contact'],
  ['picked up from a merchant who asks for nobody', shown(0, { dispatch_type: '20', is_merchant: true, asksContact: false }), 'kinds pickUpTip'],
  ['an appointment', shown(3, { dispatch_type: '20', asksContact: false }), 'kinds contact'],
  ['several visits', shown(5, { dispatch_type: '20' }), ''],
  ['a secret', shown(2, { dispatch_type: '0' }), 'email'],
  ['what a voucher buys', shown(2, { isVoucher: true }), 'address email'],
  ['from abroad', shown(13, {}), 'kinds address identity'],
  ['an account that is topped up', shown(6, { dispatch_type: '0' }, { network_recharge: { quova_goods_type: '1' } }), 'account'],
])('%s', (_, blocks, expected) => {
  expect(blocks).toBe(expected)
})

const error = (code: number) => ({ dispatch_intracity_error: { code, msg: '未满 59 元' } })
function warning(order: object) {
  const confirmed = confirmedOrder(order)
  // Without `sub_shop` the first shop is the shop itself, otherwise the first merchant.
  const found = deliveryWarning(confirmed, confirmed.shops[0]!)
  // A missing help name joins as an empty string, which is why the row for abroad expects a
  // trailing space.
  return found && [found.text, found.help?.name].join(' ')
}

it.each([
  ['near enough', {}, undefined],
  ['too far', error(230132), '所选地址不在配送范围内 查看配送范围'],
  ['too small an order, which the button tells', error(230133), undefined],
  ['abroad', { address_province: '国外' }, '所选地址不在配送范围内 '],
  ['a merchant is too far', { sub_shop: [{ sub_shop_id: 7, ...error(230135) }] }, '所选地址不在配送范围内 查看配送范围'],
  ['a merchant wants more', { sub_shop: [{ sub_shop_id: 7, ...error(230136) }] }, '该商户商品未满 59 元 去凑单'],
])('brought within the city: %s', (_, order, expected) => {
  expect(warning(order)).toBe(expected)
})
