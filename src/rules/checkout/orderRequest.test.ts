/*
 * Checks what the server is told when an order is priced and when it is placed. `factsWith` merges
 * a test's changes into an empty order with one line, and `orderRequest` and `createRequest` turn
 * these facts into requests. The cases cover addresses, merchants, the cart, appointments and the
 * extras that depend on the page's query.
 */
import { expect, it } from 'vitest'
import { noChoices, noShopChoices } from './orderChoices'
import { createRequest, orderRequest } from './orderRequest'
import { noOrder } from './pendingOrder'

const line = { goods_id: '102', option_id: '0', total: 1 }
const shop = { is_merchant: false, is_chain_shop: false }

function factsWith(changes: { order?: object, choices?: object, query?: object, mall?: object, storePoint?: string } = {}) {
  return {
    order: { ...noOrder(), goods_info: [line], ...changes.order },
    choices: { ...noChoices(), ...changes.choices },
    query: { ...changes.query },
    mall: { ...shop, ...changes.mall },
    storePoint: changes.storePoint,
  }
}

it('sends the address or the point that belongs to the kind of delivery', () => {
  const choices = { addresses: { 10: '7001', 30: '7002' }, shops: { '': { ...noShopChoices(), address_id: '901' } } }
  const addressFor = (dispatch_type: string, storePoint?: string) => orderRequest(factsWith({ order: { dispatch_type }, choices, storePoint })).address_id
  // For a pick-up, the store's point 905 wins over the chosen 901. Kind "0" has no address stored
  // and falls back to "0".
  expect([addressFor('10'), addressFor('30'), addressFor('20'), addressFor('20', '905'), addressFor('0')]).toEqual(['7001', '7002', '901', '905', '0'])
})

it('tells what was settled with each merchant by its id, and with the mall apart', () => {
  const settled = (fields: object) => ({ ...noShopChoices(), ...fields })
  // The choice of no coupon, "-1", must be sent, while the empty one of merchant 2002 is left out.
  const choices = { shops: { '': settled({ select_coupon_id: '3' }), '2001': settled({ select_coupon_id: '-1', buyer_remark: '少放糖' }), '2002': settled({ address_id: '902' }) } }
  const facts = factsWith({ choices, mall: { is_merchant: true } })
  expect(orderRequest(facts)).toMatchObject({ select_coupon_id: '3', merchant_select_coupon_id: { 2001: '-1' }, merchant_address_id: { 2002: '902' }, app_name: 'merchant' })
  expect(createRequest(facts)).toMatchObject({ buyer_remark: { 2001: '少放糖' } })
  // Outside a mall of merchants only the remark under "" counts, and that one is empty.
  expect(createRequest(factsWith({ choices })).buyer_remark).toBe('')
})

it('prices changed lines of the cart, and leaves placing them to the server', () => {
  // A `quick_id` of "0" counts as not set, although the text isn't empty.
  const facts = factsWith({ query: { is_cart: '1', quick_id: '0' } })
  expect(orderRequest(facts)).toMatchObject({ is_cart: 1, goods_info: [line], quick_id: undefined })
  expect(createRequest(facts).goods_info).toEqual([])
})

it('orders an appointment as often as its slots say', () => {
  // Slots of 2 and 3 add up to 5, which replaces the line's total of 1. The loop tries both
  // shapes, a plain list and lists by merchant.
  const slots = [{ date: '2027-01-03', appointment_id: '1', total: 2 }, { date: '2027-01-04', appointment_id: '2', total: 3 }]
  for (const appointment_info of [slots, { 2001: slots }])
    expect(orderRequest(factsWith({ order: { appointment_info } })).goods_info).toEqual([{ ...line, total: 5 }])
})

it('brings the plan, the card and the prescription only where the page was opened for them', () => {
  // The order holds a plan and a card throughout, so only the query decides whether they are sent.
  const order = { periodicDate: { periodic_goods_num: 2 }, pick_info: { is_pick: 1, pick_card_member_id: '8' } }
  const sent = (query: object) => orderRequest({ ...factsWith({ order, query }), medicine_inquiry_id: '77' })
  expect(sent({})).not.toHaveProperty('is_periodic_buy')
  // This key is present but undefined, whereas the plan's keys are not added at all.
  expect(sent({}).medicine_inquiry_id).toBeUndefined()
  // An `if` of "2" does two things: it lets the inquiry through and marks the lines as the cart's.
  expect(sent({ period: '1', if: '2' })).toMatchObject({ is_periodic_buy: 1, periodic_goods_num: 2, medicine_inquiry_id: '77', is_cart: 1 })
  expect(sent({ is_pick: '1' })).toMatchObject({ is_pick: 1, pick_card_member_id: '8' })
})
