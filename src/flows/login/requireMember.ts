import { useLoginStore } from '@/store/login'

/** True when a member may go on; otherwise the buyer is asked to log in, or to bind a phone where the scene needs one. */
export function requireMember(scene?: string) {
  const login = useLoginStore()
  if (login.isLogin && !login.hasBindBySence(scene)) return true
  login.setModal(true)
  return false
}
