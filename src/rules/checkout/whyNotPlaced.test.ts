/*
 * Starts from an order that can be placed and spoils one thing per case, to see which reason
 * whyNotPlaced gives. The checks run in a fixed order and the first reason wins, so a case must
 * satisfy the checks before the one it is about. reasonFor fills in whatever a case leaves out.
 */
import type { Placing } from './whyNotPlaced'
import { expect, it } from 'vitest'
import { confirmedOrder } from '@/api/records/checkout'
import { noChoices, noShopChoices } from './orderChoices'
import { NO_ADDRESS, whyNotPlaced } from './whyNotPlaced'

interface Case {
  kind?: number
  dispatch_type?: string
  order?: object
  choices?: object
  settled?: object
  shop?: Partial<Placing['shop']>
}

/**
 * `kind` becomes the type of the first goods, from which kindOf reads it. A case that brings its
 * own `sub_shop` describes merchants instead.
 */
function reasonFor({ kind = 0, dispatch_type = '10', order, choices, settled, shop }: Case) {
  // dispatch_type goes in twice, to the order and beside it; the checks read the one beside it. A
  // case should therefore set its own dispatch_type and not one inside `order`.
  return whyNotPlaced({
    order: confirmedOrder({ dispatch_type, address_id: 7001, goods_info: [{ type: String(kind) }], dispatch_verify_point_count: 2, ...order }),
    choices: { ...noChoices(), ...choices },
    dispatch_type,
    // Each shop gets the same choices, whatever its id.
    settledWith: () => ({ ...noShopChoices(), ...settled }),
    shop: { intracityName: '同城配送', choosesPoint: false, asksContact: false, quickDropShip: false, ...shop },
  })
}

const contact = { buyer_name: '林小满', buyer_mobile: '13800000001' }
/**
 * 17 digits and a small x: the pattern for the number ignores case, so this one passes.
 */
const identity = { realname: '林小满', id_card: '33010619930521123x' }
/**
 * One point is enough to pass the count, so a case with this merchant stops only at what it adds.
 * Type 8 makes the word 核销点 and not 自提点.
 */
const merchant = { sub_shop_id: '2001', goods_info: [{ type: 8 }], dispatch_verify_point_count: 1 }

// Limits are tried from both sides: 5000.00 passes and 5000.01 doesn't, as the check is "more
// than". An agreed freight needs only to begin with a digit, so '0' passes and 'abc' fails. The
// typed sender counts because quickDropShip is on; without it, address_id 0 would give NO_ADDRESS.
it.each<[string, Case, string | undefined]>([
  ['all is there', {}, undefined],
  ['no address', { order: { address_id: 0 } }, NO_ADDRESS],
  ['a sender typed on the page', { order: { address_id: 0 }, choices: { drop_ship_info: { address_code: '330106' } }, shop: { quickDropShip: true } }, undefined],
  ['secrets need no address', { kind: 2, dispatch_type: '0', order: { address_id: 0 } }, undefined],
  ['too far', { dispatch_type: '30', order: { dispatch_intracity_error: { code: 230132, msg: '' } } }, '超出同城配送范围'],
  ['too far, but it can be sent', { dispatch_type: '30', order: { address_province: '国外', over_scope: 1 } }, '超出同城配送范围，请选择快递'],
  ['an account to top up', { kind: 6, dispatch_type: '0', order: { network_recharge: { quova_goods_type: 1 } } }, '充值账号必填'],
  ['a freight to agree on', { kind: 8, order: { consult_dispatch: 1 }, settled: { consult_dispatch_price: 'abc' } }, '请填写协商运费'],
  ['a freight of nothing', { kind: 8, order: { consult_dispatch: 1 }, settled: { consult_dispatch_price: '0' } }, undefined],
  ['customs want a name', { kind: 13 }, '请填写身份信息后下单'],
  ['16 digits', { kind: 13, choices: { ...identity, id_card: '3301061993052112' } }, '身份证号输入不合法'],
  ['exactly 5000', { kind: 13, choices: identity, order: { pay_price: '5000.00' } }, undefined],
  ['more than 5000', { kind: 13, choices: identity, order: { pay_price: '5000.01' } }, '单笔金额请低于5000'],
  ['no point chosen', { dispatch_type: '20', shop: { choosesPoint: true } }, '未选择自提点'],
  ['no point has it all', { dispatch_type: '20', order: { dispatch_verify_point_count: 0 } }, '商品没有共同的自提点  请核对或拆分下单'],
  ['a merchant wants a point', { dispatch_type: '20', order: { sub_shop: [{ ...merchant, verify_setting: { verify_compulsive_buyers: '1' } }] } }, '未选择核销点'],
  ['no time to pick up', { dispatch_type: '20', order: { dispatch_verify_delivery_time: '1' } }, '请选择自提时间'],
  ['no time to bring it', { dispatch_type: '30', order: { delivery_time: 1 } }, '请选择配送时间'],
  ['no appointment', { dispatch_type: '20', order: { pick: { appointment_status: 1 } } }, '请选择预约时间'],
  ['merchants ask for none', { dispatch_type: '20', order: { pick: { appointment_status: 1 }, sub_shop: [merchant] } }, undefined],
  ['nobody picks it up', { dispatch_type: '20', shop: { asksContact: true } }, '请填写自提联系人信息'],
  ['no phone of this country', { dispatch_type: '20', shop: { asksContact: true }, choices: { ...contact, buyer_mobile: '12800000001' } }, '请填写正确的手机号'],
])('%s', (_, facts, reason) => {
  expect(reasonFor(facts)).toBe(reason)
})
