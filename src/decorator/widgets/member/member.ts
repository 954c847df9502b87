import { offerSignIn } from '@/flows/login/afterLoginFlow'
import { useLoginStore } from '@/store/login'
import { useMemberCardStore } from '@/store/memberCard'

/** What is known of the member shows at once; it is read afresh meanwhile. */
export async function member() {
  const login = useLoginStore()
  if (login.isLogin) void Promise.allSettled([login.refreshMember(), useMemberCardStore().getMemberCardDetail(), offerSignIn()])
  return { data: [] }
}
