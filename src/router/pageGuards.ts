import type { NavigationGuard } from 'vue-router'
import { useLoginStore } from '@/store/login'
import { useWriteOffStore } from '@/store/writeOff'
import { settle } from './settle'

/** Staff see an order only with its code, looked up just before. */
const withCode: NavigationGuard = ({ query }) => {
  const found = useWriteOffStore().info[String(query.qrcode)]
  return found && Object.keys(found).length ? true : settle('/pagesWriteOff/goods/index')
}

const membersOnly: NavigationGuard = async () => {
  const login = useLoginStore()
  if (await login.knownLogin().catch(() => false)) return true
  login.setModal(true)
  return settle(false)
}

/** Guards of single pages, by the page's name. */
export const pageGuards: Record<string, NavigationGuard> = {
  writeoff_olist: withCode,
  writeoff_odetail: withCode,
  member_memberInfo_index: membersOnly,
  member_setting_index: membersOnly,
}
