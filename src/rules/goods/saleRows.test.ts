/*
 * Checks the freight text by itself and then the rows of a sale as label, text and promises in one
 * string. Both tables start from a shop where every way of delivery is on and change the goods or
 * the shop from there, so a missing row comes from the rule under test.
 */
import type { SentFields } from '@/common/read'
import { expect, it } from 'vitest'
import { detailInfo } from '@/api/records/goodsDetail'
import { record } from '@/common/read'
import { freightText, saleRows } from './saleRows'

type Sent = SentFields<typeof detailInfo>
const read = record(detailInfo)

const shop_address = { address: { province: '浙江省', city: '杭州市', area: '西湖区', detail: '文三路 1 号' } }
/**
 * Its 6.50 is the price within the city and differs from the 5.50 of the goods and the 8.00 of the
 * template, so the number in a text tells which one was used.
 */
const everywhere = { express_enable: 1, intracity_enable: '1', verify_enable: 1, dispatch_price: '6.50', shop_address }
/**
 * Type 2 takes the price from the goods itself. The freight_content is what shows once that price
 * is 0.
 */
const express = { dispatch_express: '1', dispatch_type: '2', dispatch_price: '5.50', trade: { freight_type: 1, freight_content: '满 99 包邮' } }

it.each<[what: string, goods: object, text: string]>([
  ['a price of its own', express, '运费5.5元'],
  ['no price', { ...express, dispatch_price: 0 }, '满 99 包邮'],
  ['free delivery', { ...express, dispatch_type: 0, trade: { freight_type: '0' } }, '包邮'],
  ['the template\'s price', { ...express, dispatch_type: 1 }, '运费8元'],
  ['a price to be agreed upon', { ...express, dispatch_type: '3' }, '协商运费'],
  ['delivery within the city, which comes first', { ...express, dispatch_intracity: 1 }, '运费6.5元'],
  ['an appointment', { ...express, type: 3 }, ''],
  ['no delivery', { dispatch_express: 0 }, ''],
])('freight of %s', (_, goods, text) => {
  // The template and the shop are the same for all cases; only the goods varies.
  expect(freightText(read({ data: { goods, dispatch_template: { dispatch_price: '8.00' } }, intracity: everywhere }))).toBe(text)
})

/**
 * The promise without a name must not appear among the items.
 */
const goods = { dispatch_intracity: '1', dispatch_verify: 1, dispatch_verify_point_count: '3', label: [{ name: '坏单包赔' }, { name: '' }] }
/**
 * Reaches the cases of goods that are sent and of goods used at the shop; the latter must show no
 * dispatch row in spite of it.
 */
const areas = { not_dispatch: '新疆', delivery_type: 0 }

// The store of a chain has an address with just a city, which replaces the whole address of the
// shop, and it loses the row for pick-up points. An empty list for intracity leaves every way of
// delivery off, though the goods asks for them.
it.each<[what: string, sent: Sent, is_chain_shop: boolean, rows: string[]]>([
  ['goods that are sent', { data: { goods, dispatch_template: areas }, intracity: everywhere }, false, ['发货 运费6.5元', '同城送 浙江省杭州市西湖区文三路 1 号', '自提点 3个', '服务 坏单包赔']],
  ['a store of a chain', { data: { goods }, intracity: { ...everywhere, sub_shop_address: { address: { city: '上海市' } } } }, true, ['发货 运费6.5元', '同城送 上海市', '服务 坏单包赔']],
  ['goods that are used at the shop', { data: { goods: { ...goods, type: 5, dispatch_intracity: 0 }, dispatch_template: areas }, intracity: everywhere }, false, ['核销点 3个', '服务 坏单包赔']],
  ['a shop that offers nothing', { data: { goods: { ...goods, label: [] } }, intracity: [] }, false, []],
])('rows of %s', (_, sent, is_chain_shop, rows) => {
  // The name under 30 replaces the default label of delivery within the city.
  const shown = saleRows(read(sent), { dispatch_name: { 30: '同城送' }, is_chain_shop })
  expect(shown.map(({ label, text, items }) => `${label} ${text}${items.map(({ name }) => name)}`)).toEqual(rows)
})
