/*
 * Answers the member card with the same fixed offer for every member, and the credit shop's status
 * with an empty object.
 */
import { creditShopApi } from '@/api/creditShopApi'
import { generalApi } from '@/api/generalApi'
import { serve, serveMember } from '../server/serve'

/** Nobody has bought the shop's card yet. */
serveMember(generalApi.getMemberCardInfo, () => ({
  data: { title: '拾味黑卡', sub_title: '全年 9.5 折，每月领 2 张券', is_part_open: false, is_all_expiration: false, is_part_renew: true, status: '1', member_card_member_discount_price: '0.00' },
}))

serve(creditShopApi.shopStatus, () => ({}))
