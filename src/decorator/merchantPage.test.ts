/*
 * Checks which widgets end up on a merchant's page, and in which order, with both requests
 * replaced by fixed answers. Each case alters the merchant's record and names the offers expected
 * after the template's widgets.
 */
import type { Sent } from '@/common/read'
import { expect, it, vi } from 'vitest'
import { generalApi } from '@/api/generalApi'
import { merchantTemplate } from '@/api/records/decoration'
import { merchant } from '@/api/records/merchant'
import { merchantPage } from './merchantPage'

it.each<[string, Sent<typeof merchant>, string[]]>([
  ['its goods', {}, ['goods']],
  ['the activities that it shows', { groups_show_activity: '1', groups_activity_id: '3', seckill_show_activity: 0, seckill_activity_id: '4' }, ['groups', 'goods']],
  ['no activity without an id', { seckill_show_activity: 1, seckill_activity_id: '' }, ['goods']],
])('a merchant\'s page ends with %s', async (_, changes, offers) => {
  // The template holds one shown and one hidden widget, so `notice` must be absent from the result
  // in each case.
  const template_setting = merchantTemplate(JSON.stringify([{ id: 'merchantInfo', isShow: true }, { id: 'notice', isShow: false }]))
  vi.spyOn(generalApi, 'getMerchantTemp').mockResolvedValue({ error: 0, data: { template_setting } })
  vi.spyOn(generalApi, 'getMerchantInfo').mockResolvedValue({ error: 0, data: merchant({ id: '7', ...changes }) })
  const { page } = await merchantPage('7')
  expect(page!.content.map(({ id }) => id)).toEqual(['merchantInfo', ...offers])
})
