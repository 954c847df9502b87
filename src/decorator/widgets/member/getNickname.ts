import { useLoginStore } from '@/store/login'

/** What stands beside the portrait: the member's name, or what a guest can do. */
export function getNickname() {
  const { isLogin, userInfo: { nickname, mobile } } = useLoginStore()
  return isLogin ? nickname || mobile || '-' : '登录/注册'
}
