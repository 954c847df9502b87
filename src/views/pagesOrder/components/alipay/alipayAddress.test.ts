/*
 * Checks which payment addresses are let through: the scheme and the end of the host name decide,
 * so look-alike hosts, plain http and empty text give null.
 */
import { expect, it } from 'vitest'
import { alipayAddress } from './alipayAddress'

it.each([
  ['alipays://platformapi/startapp?appId=20000067', 'app'],
  ['https://openapi.alipay.com/gateway.do?sign=1', 'web'],
  ['http://openapi.alipay.com/gateway.do', null],
  ['https://alipay.com.example.org/pay', null],
  ['https://notalipay.com/pay', null],
  ['javascript:alert(1)//alipays://', null],
  ['', null],
])('%s', (address, way) => {
  expect(alipayAddress(address)).toBe(way)
})
