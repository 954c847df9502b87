/*
 * Checks the countdown and the ways of writing dates against a clock that is set to the same
 * moment before each test and released after it.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { countDown, dateUtils, formatDate, formatTime } from './date'

/**
 * Months count from 0, so 2 is March; the one-digit parts show the padding.
 */
const now = new Date(2024, 2, 5, 8, 4, 9)
const seconds = now.getTime() / 1000

beforeEach(() => void vi.useFakeTimers({ now }))
afterEach(() => void vi.useRealTimers())

it('counts down to an end, or from a number of seconds', () => {
  // 90061 is 86400 + 3600 + 60 + 1, one of each unit; without days it makes 25 hours.
  expect(countDown(seconds + 90061)).toEqual([1, '01', '01', '01'])
  expect(countDown(seconds + 90061, false, false)).toEqual(['25', '01', '01'])
  // The end has passed, yet the 59 seconds given take precedence over it.
  expect(countDown(seconds - 5, 59)).toEqual([0, '00', '00', '59'])
  expect(countDown(seconds)).toBe(false)
})

// Padding never shortens, so "yy" still writes all four digits of the year.
it.each([
  ['yyyy/M/d hh:mm:ss', '2024/3/5 08:04:09'],
  ['yy', '2024'],
  [undefined, '2024-03-05'],
])('writes a date as %s', (pattern, text) => {
  expect(formatDate(now, pattern)).toBe(text)
})

it('writes nothing for a date that is none', () => {
  expect(formatDate(new Date('soon'))).toBe('')
})

it.each([[3725, '01:02:05'], [360000, '100:00:00'], [-1, '-1']])('%s seconds are %s', (time, text) => {
  expect(formatTime(time)).toBe(text)
})

// Exactly 24 hours is no longer within a day, so the last case is written as a date.
it.each([
  ['2024-03-05 08:04:09', '刚刚'],
  ['2024-03-05 08:03:10', '59秒前'],
  ['2024-03-04 09:00:00', '23小时前'],
  ['2024-03-04 08:04:09', '2024/03/04-08:04'],
])('what happened at %s is told as %s', (time, text) => {
  expect(dateUtils.format(time)).toBe(text)
})
