/*
 * Renders the countdown to HTML at a fixed time and compares the text left without tags, before,
 * during and after an activity. At exactly `end_time` it is already over.
 */
import { expect, it, vi } from 'vitest'
import { createSSRApp } from 'vue'
import { renderToString } from 'vue/server-renderer'
import ActivityCountdown from './ActivityCountdown.vue'

const [start_time, end_time] = ['2027-01-02 10:00:00', '2027-01-04 12:00:00']

it.each([
  ['is announced', '2027-01-02 09:50:00', true, '距活动开始 0天 00:10:00'],
  ['comes without being announced', '2027-01-02 09:50:00', false, ''],
  ['runs', '2027-01-03 09:56:56', true, '距活动结束 1天 02:03:04'],
  ['is over', end_time, false, ''],
])('an activity that %s', async (_, now, is_preheat, text) => {
  // With the T, the time is read as local time.
  vi.setSystemTime(now.replace(' ', 'T'))
  const html = await renderToString(createSSRApp(ActivityCountdown, { activity: { start_time, end_time, is_preheat }, large: true }))
  expect(html.replace(/<[^>]*>/g, '').trim()).toBe(text)
})
