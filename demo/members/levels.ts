/*
 * Answers the level list with three fixed levels, whose is_discount comes as number or string.
 */
import { memberApi } from '@/api/memberApi'
import { serve } from '../server/serve'

serve(memberApi.levelList, () => ({
  data: [{ level_name: '普通会员', is_discount: 0 }, { level_name: '银卡会员', is_discount: '1' }, { level_name: '金卡会员', is_discount: 1 }],
}))
