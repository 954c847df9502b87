import { ok } from '@/api/http/operation'
import { memberApi } from '@/api/memberApi'
import { inThisRun } from '@/platform/storage'
import { withLoading } from '@/runtime/loading'
import { toast } from '@/runtime/toast'
import { requireMember } from './login/requireMember'

/** How the server is asked for a coupon: it may come through an article. */
export function wishFor(id: string) {
  const article_id = inThisRun.read('article_id')
  return { id, ...(article_id && { article_id }) }
}

/** Asks for a free coupon; true once the member has it. */
export async function receiveCoupon(id: string): Promise<boolean> {
  if (!requireMember('get_coupon')) return false
  if (!ok(await withLoading(memberApi.getCoupon(wishFor(id))))) return false
  toast('领取成功')
  return true
}
