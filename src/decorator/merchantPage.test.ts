import type { Merchant } from '@/api/records/merchant'
import { expect, it, vi } from 'vitest'
import { generalApi } from '@/api/generalApi'
import { merchantPage } from './merchantPage'

const merchant: Merchant = { id: '7', name: '云上茶社', logo: '', description: '', background_image: '', template_style: 1, is_self_shop: 0, verify_status: 20, sub_shop_status: 1, goods_num: 3, sales_count: 0, view_count: 0 }

it.each<[string, Partial<Merchant>, string[]]>([
  ['its goods', {}, ['goods']],
  ['the activities that it shows', { groups_show_activity: '1', groups_activity_id: '3', seckill_show_activity: 0, seckill_activity_id: '4' }, ['groups', 'goods']],
  ['no activity without an id', { seckill_show_activity: 1, seckill_activity_id: '' }, ['goods']],
])('a merchant\'s page ends with %s', async (_, changes, offers) => {
  const template_setting = JSON.stringify([{ id: 'merchantInfo', isShow: true }, { id: 'notice', isShow: false }])
  vi.spyOn(generalApi, 'getMerchantTemp').mockResolvedValue({ error: 0, data: { template_setting } })
  vi.spyOn(generalApi, 'getMerchantInfo').mockResolvedValue({ error: 0, data: { ...merchant, ...changes } })
  const { page } = await merchantPage('7')
  expect(Object.values(page!.content).map(({ id }) => id)).toEqual(['merchantInfo', ...offers])
})
