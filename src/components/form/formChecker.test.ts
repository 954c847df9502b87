/*
 * Runs answers through the checks by way of the `fieldKinds` table, so the tests cover both the
 * rule and its assignment to a kind. Each row expects the exact message, or an empty text when the
 * answer will do.
 */
import type { FieldParams } from '@/api/records/form'
import { expect, it } from 'vitest'
import { fieldKinds } from './fieldKinds'

const asked = { required: '1' }
/**
 * Both ends are always there as objects; an end that wasn't picked is an empty text inside.
 */
const range = (start: string, end: string) => ({ start: { value: start }, end: { value: end } })

// What may be left out passes when empty, but a telephone or identity number that was typed must
// be right even then. '12800000001' fails because a mobile's second digit is 3 to 9, and
// '0108765432100' has 13 digits where a fixed line has 12 at most. '110105490230001' becomes
// 1949-02-30, a day that doesn't exist, while 02-28 passes. A timerange from 18:00 to 09:00 is
// accepted, as only ranges with a date are ordered.
it.each<[kind: string, params: Partial<FieldParams>, message: string]>([
  ['singlelinetext', { ...asked, value: '' }, '请填写名称'],
  ['singlelinetext', { required: '0' }, ''],
  ['checkboxes', { ...asked, value: [] }, '请填写名称'],
  ['pictures', { ...asked }, '请填写名称'],
  ['uploadvideo', { ...asked, value: ['upload/1.mp4'] }, ''],

  ['city', { ...asked, status: 0, province: '浙江省' }, '请正确填写省市信息'],
  ['city', { ...asked, status: '1', province: '浙江省', city: '杭州市', area: '' }, '请正确填写省市区信息'],
  ['city', { ...asked, status: 2, province: '浙江省' }, ''],
  ['city', { status: 1 }, ''],

  ['daterange', { ...asked, ...range('2024-05-01', '') }, '请正确填写日期范围'],
  ['daterange', range('2024-05-02', '2024-05-01'), '开始日期应该小于结束日期'],
  ['daterange', range('2024-05-01', '2024-05-01'), ''],
  ['daterange', range('2024-05-01', ''), ''],
  ['datetimerange', range('2024-05-01 18:00', '2024-05-01 09:00'), '开始日期时间应该小于结束日期时间'],
  ['timerange', range('18:00', '09:00'), ''],
  ['timerange', { ...asked }, '请正确填写时间范围'],

  ['telephone', { ...asked }, '请填写手机号码'],
  ['telephone', { value: '13800000001' }, ''],
  ['telephone', { value: '010-87654321' }, ''],
  ['telephone', { value: '12800000001' }, '请正确填写手机号码'],
  ['telephone', { value: '0108765432100' }, '请正确填写手机号码'],

  ['identity', { ...asked }, '请正确填写身份证号'],
  ['identity', {}, ''],
  ['identity', { value: '11010519491231002' }, '请正确填写身份证号'],
  ['identity', { value: '11010519491231002x' }, ''],
  ['identity', { value: '110105194912310021' }, '请填写正确的身份证号'],
  ['identity', { value: '10010519491231002X' }, '请填写正确的身份证号'],
  ['identity', { value: '110105490228001' }, ''],
  ['identity', { value: '110105490230001' }, '请填写正确的身份证号'],
])('%s %o', (kind, params, message) => {
  // An unknown kind gives undefined here and fails the test, since even a good answer has to
  // return ''.
  expect(fieldKinds[kind]?.check({ title: '名称', ...params })).toBe(message)
})
