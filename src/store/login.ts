import type { Member } from '@/api/records/member'
import type { RouteTarget } from '@/common/route'
import { defineStore } from 'pinia'
import { ok } from '@/api/http/operation'
import { clearAllCache } from '@/api/http/reuse'
import { dropSession, getSessionId } from '@/api/http/session'
import { loginApi } from '@/api/loginApi'
import { noForm } from '@/api/records/form'
import { ownShop } from '@/api/records/member'
import { onPhone } from '@/platform/storage'
import { useSettingStore } from './setting'

type Callback = () => unknown

/** What belongs to the member who is logged in, and goes with the login. */
function nobody() {
  return {
    /** After a mere login check only the id is known. */
    userInfo: {} as Partial<Member & { gift_card_count: number, is_verify: boolean }>,
    merchantInfo: ownShop({}),
    /** Whether the member has a bound phone; null until that is known. */
    isBind: null as boolean | null,
    register_form_status: 0,
    register_form: noForm(),
    /** What the register page hands to the steps after it. */
    registForm: null as Record<string, unknown> | null,
    /** Where the registration-information page returns to. */
    beforeRegistRoute: null as RouteTarget | null,
    /** A phone that belongs to another account: this member, the other one and the phone. */
    user: {} as Partial<Member>,
    bind_user: {} as Partial<Member>,
    bind_mobile: null as string | null,
  }
}

/** What runs once a member is logged in, or has bound a phone; by name, so that a later one replaces an earlier. */
const subscribers = new Map<string, Callback>()
const phoneSubscribers = new Map<string, Callback>()
/** Calls to the server that are held back until the login. */
const pendingApis: Callback[] = []

function runAll(callbacks: Map<string, Callback>) {
  const waiting = [...callbacks.values()]
  callbacks.clear()
  waiting.forEach(callback => callback())
}

let checking: Promise<boolean> | undefined

export const useLoginStore = defineStore('login', {
  keep: ['beforeRegistRoute', 'privacySelected'],
  state: () => ({
    ...nobody(),
    /** Null until the server has been asked. */
    isLogin: null as boolean | null,
    loginVisible: false,
    phoneVisible: false,
    /** When the buyer last said "not now"; what was under way then doesn't ask again. */
    declinedAt: 0,
    /** The buyer ticked the agreement. */
    privacySelected: false,
  }),

  getters: {
    /** The shop wants more of this member than a login: its registration form or a group to choose. */
    registerFormPending({ register_form_status, register_form }) {
      const setting = useSettingStore()
      return register_form_status === 10
        && ((setting.register_form.status && Boolean(register_form.id)) || setting.register_group.status)
    },
  },

  actions: {
    setLogin(isLogin: boolean) {
      const before = this.isLogin
      this.isLogin = isLogin
      if (isLogin) this.loginVisible = false
      if (isLogin === before) return
      // Guests and members may see other goods and prices.
      if (before !== null) clearAllCache()
      if (isLogin) {
        runAll(subscribers)
        pendingApis.splice(0).forEach(call => call())
      }
      else {
        onPhone.write('memberId', '')
        Object.assign(this, nobody())
      }
    },
    setBind(isBind: boolean) {
      const changed = isBind !== this.isBind
      this.isBind = isBind
      if (isBind && changed) runAll(phoneSubscribers)
    },
    /** Asks a guest to log in and a member to bind a phone; false puts either question away. */
    setModal(visible: boolean) {
      this.phoneVisible = visible && this.isLogin === true
      this.loginVisible = visible && this.isLogin !== true
    },
    decline() {
      this.declinedAt = Date.now()
      this.setModal(false)
    },
    setSubscriber(name: string, callback: Callback) {
      subscribers.set(name, callback)
    },
    setPhoneSub(name: string, callback: Callback) {
      phoneSubscribers.set(name, callback)
    },
    untilLogin() {
      return this.isLogin ? Promise.resolve() : new Promise<void>(resolve => pendingApis.push(resolve))
    },

    setUserInfo(member: typeof this.userInfo) {
      onPhone.write('memberId', member.id ?? '')
      Object.assign(this.userInfo, member)
    },

    /** Asks the server who this session belongs to. Rejects when it doesn't say. */
    checkLogin(): Promise<boolean> {
      return checking ??= this.askLogin().finally(() => checking = undefined)
    },
    async askLogin() {
      const answer = await loginApi.checkLogin()
      if (!ok(answer)) throw new Error(answer.message)
      const isLogin = answer.success
      if (isLogin) this.setUserInfo({ id: answer.member_id })
      this.setLogin(isLogin)
      return isLogin
    },
    /** The login state, from the server only while it isn't known. */
    async knownLogin() {
      return this.isLogin ?? await this.checkLogin()
    },
    /** Reads the member afresh: phone, merchant and what the shop still wants to know. */
    async refreshMember() {
      const { memberApi } = await import('@/api/memberApi')
      // A login makes several ask at once.
      const answer = await memberApi.getUserInfo({}, { cache: 500, errorToast: false })
      if (!ok(answer) || !this.isLogin) return answer
      const { data, merchant, register_form, gift_card, is_verify } = answer
      this.setUserInfo({ ...data, gift_card_count: gift_card.active_count, is_verify })
      this.merchantInfo = merchant
      this.register_form = register_form ?? noForm()
      this.register_form_status = data.register_form_status
      this.setBind(Boolean(data.mobile))
      return answer
    },

    /** True when the member has to bind a phone before this: "add_cart", "buy", "submit_form" … */
    hasBindBySence(scene?: string) {
      const scenes = useSettingStore().systemSetting.registry_settings.bind_scenes
      return Boolean(scene) && this.isLogin === true && this.isBind === false && scenes.includes(scene!)
    },

    /** Forgets the member at once, whether or not a new session can be had. */
    async logout() {
      dropSession()
      this.setLogin(false)
      this.setModal(false)
      await getSessionId().catch(() => false)
    },
  },
})
