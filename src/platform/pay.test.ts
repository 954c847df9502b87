/*
 * Checks how requestPayment turns a report, resolved or rejected, into paid, cancelled or failed.
 */
import { expect, it, vi } from 'vitest'
import { requestPayment } from './pay'

const report = (answer: object) => () => Promise.resolve(answer)
/**
 * Rejects as the package does; requestPayment then sets the code to -1, so even "ok" ends as
 * failed.
 */
const refuse = (answer: object) => () => Promise.reject(answer)

it.each([
  ['a code of 0, whatever is said', report({ code: 0, errMsg: 'hm' }), 'paid'],
  ['another code', report({ code: -1, errMsg: 'requestPayment:ok' }), 'failed'],
  ['ok', report({ errMsg: 'requestPayment:ok' }), 'paid'],
  ['a word that holds ok', report({ errMsg: 'token expired' }), 'failed'],
  ['nothing', report({}), 'failed'],
  ['closed by the buyer', refuse({ errMsg: 'requestPayment:fail cancel' }), 'cancelled'],
  ['refused, though it says ok', refuse({ errMsg: 'ok' }), 'failed'],
])('%s', async (_, requested, outcome) => {
  // With requestPayment on the window, the WeChat bridge is passed over.
  vi.stubGlobal('window', { requestPayment: requested })
  expect(await requestPayment('wechat', {})).toBe(outcome)
})
