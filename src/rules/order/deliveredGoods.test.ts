/*
 * Checks the rows of delivered goods and the text of an account. The samples look as the server
 * sends them, with numbers partly as strings, and pass through the orderDetail reader first. A
 * failure can therefore come from the reader as well as from the rules.
 */
import type { orderDetail as orderReader } from '@/api/records/orderDetail'
import type { Sent } from '@/common/read'
import { expect, it } from 'vitest'
import { orderDetail } from '@/api/records/orderDetail'
import { accountText, deliveredRows } from './deliveredGoods'

type SentOrder = Sent<typeof orderReader>

const text = { orderGoods: [{ type: '1', auto_deliver: '1', auto_deliver_content: '兑换码 A1' }] }
/**
 * Goods type 6 with kind 1 is a top-up of an account, whose row is expected even at status 0.
 */
const account = { orderGoods: [{ type: 6 }], extra_package: { quova_info: { quova_goods_type: '1', charge_account: '139' } } }
/**
 * Two cards make three rows: the first has type 1 and shows number and password, the second has
 * type 2 and shows its password only.
 */
const cards = {
  orderGoods: [{ type: '6' }],
  extra_package: { quova_info: { quova_goods_type: 2 } },
  network_recharge_cards: [{ type: 1, card_no_alias: '卡号', card_no: '1', card_password_alias: '密码', card_password: 'a' }, { type: '2', card_password_alias: '卡密', card_password: 'b' }],
}

it.each<[what: string, SentOrder, rows: string[]]>([
  ['a text', { status: '30', ...text }, ['发货信息 兑换码 A1']],
  ['a text that is still to come', { status: '10', ...text }, []],
  ['an account that is topped up', { status: '0', ...account }, ['充值账号 139']],
  ['cards', { status: '30', ...cards }, ['卡号 1', '密码 a', '卡密 b']],
  ['cards that are still to come', { status: '20', ...cards }, []],
])('shows what was delivered: %s', (_, sent, rows) => {
  // Title and text are joined, so the copied mark isn't compared here.
  expect(deliveredRows(orderDetail(sent)).map(({ title, text }) => `${title} ${text}`)).toEqual(rows)
})

it('writes an account as one text', () => {
  // The config names the fields in order, and value1, value2 fill them. The number 12 has to come
  // out as text.
  const sold = { config: '[{"key":"账号"},{"key":"密码"}]', data: '{"value1":"a","value2":12}' }
  const texts = orderDetail({ virtual_account_data: [sold, { ...sold, use_address: '1', use_address_title: '网址', use_address_address: 'x.cn', use_description: 1, use_description_title: '说明', use_description_remark: '尽快使用' }] })
    .virtual_account_data
    .map(accountText)
  // Without a note the text ends in a line break; with one, the note is last and has none.
  expect(texts).toEqual(['账号：a\n密码：12\n', '账号：a\n密码：12\n网址：x.cn\n说明：尽快使用'])
})
