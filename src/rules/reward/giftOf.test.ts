/*
 * Checks how a reward becomes tickets and what each ticket says. Rewards go through the record
 * reader and `giftOf`, single tickets through their own reader, and both end in `ticketFace`,
 * whose result is flattened to one line of text to compare.
 */
import type { Ticket } from '@/api/records/reward'
import type { Sent } from '@/common/read'
import { expect, it } from 'vitest'
import { reward, ticket } from '@/api/records/reward'
import { record } from '@/common/read'
import { giftOf } from './giftOf'
import { ticketFace } from './ticketFace'

const words = { credit_text: '积分', balance_text: '余额' }
const readReward = record(reward)

function read(ticket: Ticket) {
  // A kind that is unknown gives neither amount nor title, hence the empty text for type 42 below.
  const { sign = '', value = '', unit = '', title, line } = ticketFace(ticket, words)
  return [sign + value + unit, title, line].filter(Boolean).join(' ')
}

it('lays a reward out as tickets', () => {
  const gift = giftOf('newGifts', readReward({
    popup_type: '2',
    coupon_info: [{ coupon_name: '新人券', coupon_sale_type: '1', discount_price: '20.00', enough: '99.00', content: '全场可用' }],
    credit: '100',
    balance: '0.50',
    member_card: { card_title: '黄金卡', option_name: '30天' },
    reward_array: ['1', '4'],
    red_package: { money: '8.80' },
  }), words)
  expect(gift.rules.pop_type).toBe('3')
  // The order is that of the pushes in `giftOf`: card, red packet, coupon, credits, balance,
  // however the reward lists them.
  expect(gift.contents.map(read)).toEqual(['黄金卡 30天', '¥8.8 新人赠送', '¥20 新人券 全场可用', '100 新人专享积分', '¥0.5 新人赠送余额'])
  // Zero credits and an empty balance give no ticket; the 5 of the red packet gives none either,
  // as `reward_array` lacks '4'.
  expect(giftOf('consumeReward', readReward({ credit: '0.00', balance: '', red_package: { money: 5 } }), words).contents).toEqual([])
})

it.each<[Sent<typeof ticket>, string]>([
  [{ type: '1', value: '生日券', coupon_sale_type: '2', discount_price: '8.50', enough: '100.00' }, '8.5折 生日券 满100享8.5折'],
  [{ type: 1, value: '满减券', coupon_sale_type: '1', discount_price: 30, enough: 199 }, '¥30 满减券 满199减30'],
  [{ type: 2, value: '66' }, '66 积分奖励'],
  [{ type: 4, gift_card_title: '礼品卡', gift_card_option: '100.00' }, '礼品卡 面值¥100'],
  [{ type: 6, value: 2 }, '2倍 消费得2倍积分'],
  [{ type: 42 }, ''],
])('a ticket %o reads %s', (sent, text) => {
  expect(read(ticket(sent))).toBe(text)
})
