/*
 * Checks that `readQuickLine` fills a record from a good line and answers a faulty one with its
 * message.
 */
import { expect, it } from 'vitest'
import { readQuickLine } from './quickLine'

const LINE = '林小满/13800000001/林建国/浙江杭州西湖区文三路 398 号/13900000088'

it.each(['', '/尽快发货'])('names sender and receiver; "%s" behind them stays in the line', rest => {
  expect(readQuickLine(LINE + rest)).toMatchObject({
    seller_name: '林小满',
    buyer_mobile: '13900000088',
    address_city: '杭州市',
    address_detail: '文三路 398 号',
    address_code: '330106',
    drop_ship_string: LINE + rest,
  })
})

// Each row spoils one thing in `LINE`; the first drops the last part, which leaves four of the
// five needed.
it.each([
  [LINE.replace('/13900000088', ''), '请按要求输入内容'],
  [LINE.replace('13900000088', '1390000008'), '请输入正确手机号'],
  [LINE.replace('13800000001', '12800000001'), '请输入正确手机号'],
  [LINE.replace('浙江杭州西湖区', ''), '请输入正确的地址'],
])('%s: %s', (line, fault) => {
  expect(readQuickLine(line)).toBe(fault)
})
