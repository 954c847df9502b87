import type { Entry } from './landingAfter'
import { generalApi } from '@/api/generalApi'
import { clearAllCache } from '@/api/http/reuse'
import { onPhone } from '@/platform/storage'
import { HOME } from '@/router/home'
import { BIND_PAGE } from '@/router/memberAudit'
import { back, push, replace, replaceAll } from '@/router/navigate'
import { useLoginStore } from '@/store/login'
import { useMemberStore } from '@/store/member'
import { useSettingStore } from '@/store/setting'
import { landingAfter } from './landingAfter'
import { readAuditStatus } from './readAuditStatus'

const lead = {
  phone: () => replace(BIND_PAGE),
  registerInfo: () => replaceAll('/pagesLogin/registerInfo'),
  audit: () => push('/pagesMemberAudit/audit'),
  home: () => replaceAll(HOME),
  back: () => back(),
}

/** Lets the member centre offer the daily sign-in. */
export async function offerSignIn() {
  if (!useSettingStore().hasPlugin('creditSign')) return
  const { error } = await generalApi.getSignInfo({ uid: useLoginStore().userInfo.id }, { errorToast: false })
  if (!error) useMemberStore().signModelShow = true
}

/** What follows when the server has let a member in, or has tied a phone to one. Gives the way on from there. */
export async function afterLoginFlow(entry: Entry) {
  const login = useLoginStore()
  // Another member may have been in on this phone.
  clearAllCache()
  login.setLogin(true)
  await login.refreshMember().catch(() => {})
  offerSignIn().catch(() => {})
  const audit = await readAuditStatus().then(({ status }) => status, () => '' as const)
  const owesForm = login.registerFormPending && !onPhone.read('bindMobile')
  return lead[landingAfter(entry, audit, owesForm)]
}
