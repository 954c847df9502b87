import { defineStore } from 'pinia'
import { ok } from '@/api/http/operation'
import { memberApi } from '@/api/memberApi'
import { member } from '@/api/records/member'
import { profileOf, profileRows } from '@/rules/member/profileRows'
import { useFormStore } from './form'

/** The member's account data that several pages share. */
export const useMemberStore = defineStore('member', {
  ofMember: true,
  state: () => ({
    /** Unread app messages, as they are shown: "99+" above 99. */
    appMsgCount: '0',
    /** The member centre offers the daily sign-in. */
    signModelShow: false,
    memberInfo: profileRows(member({})),
    /** Records that one page hands to the next. */
    transferData: { member: {} as Record<string, unknown>, coupon: {} as Record<string, unknown> },
  }),
  actions: {
    async getBasicInfo() {
      const answer = await memberApi.getUserInfo()
      if (!ok(answer)) return
      this.memberInfo = profileRows(answer.data)
      useFormStore().setForm(answer.data.form)
    },
    /** Saves the rows as they stand. */
    changeUserInfo() {
      return memberApi.changeUserInfo(profileOf(this.memberInfo))
    },
    async getAppMsgCount() {
      const answer = await memberApi.getAppMsgCount()
      if (ok(answer)) this.appMsgCount = answer.count > 99 ? '99+' : String(answer.count)
      return answer
    },
    /** The reward for a paid order; null when there is none. */
    async sendShoppingReward(order_id: string) {
      const answer = await memberApi.sendShoppingReward({ order_id }, { errorToast: false }).catch(() => null)
      return answer && ok(answer) ? answer : null
    },
  },
})
