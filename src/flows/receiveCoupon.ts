import { ok } from '@/api/http/operation'
import { memberApi } from '@/api/memberApi'
import { inThisRun } from '@/platform/storage'
import { withLoading } from '@/runtime/loading'
import { toast } from '@/runtime/toast'
import { requireMember } from './login/requireMember'

/** Asks for a free coupon; true once the member has it. */
export async function receiveCoupon(id: string): Promise<boolean> {
  if (!requireMember('get_coupon')) return false
  // The article through which the buyer came.
  const article_id = inThisRun.read('article_id')
  const answer = await withLoading(memberApi.getCoupon({ id, ...(article_id && { article_id }) }))
  if (!ok(answer)) return false
  toast('领取成功')
  return true
}
