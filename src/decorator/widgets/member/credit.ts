import { creditShopApi } from '@/api/creditShopApi'
import { ok } from '@/api/http/operation'

/** Whether the credit shop is open to this buyer. */
export async function credit() {
  const answer = await creditShopApi.shopStatus({}, { errorToast: false }).catch(() => null)
  return { data: [], params: { credit_perm: Boolean(answer && ok(answer)) } }
}
