import type { Reward } from '@/api/records/reward'
import { defineStore } from 'pinia'
import { ok } from '@/api/http/operation'
import { memberApi } from '@/api/memberApi'
import { readForm } from '@/api/records/form'
import { readJson } from '@/common/value'
import { APP_VERSION, appType } from '@/platform/appVersion'
import { profileOf, profileRows } from '@/rules/member/profileRows'
import { useFormStore } from './form'

/** The member's account data that several pages share. */
export const useMemberStore = defineStore('member', {
  keep: ['isFirstShowUpdate'],
  state: () => ({
    /** Unread app messages, as they are shown: "99+" above 99. */
    appMsgCount: 0 as number | string,
    isShowUpdate: false,
    /** The prompt for a new version shows once in a run. */
    isFirstShowUpdate: true,
    updateInfo: {} as { version?: string, description?: string, download_url?: string },
    memberInfo: profileRows({}),
    /** Records that one page hands to the next. */
    transferData: { member: {} as Record<string, unknown>, coupon: {} as Record<string, unknown> },
  }),
  actions: {
    async checkUpdate() {
      const answer = await memberApi.checkAppVersion({ local_version: APP_VERSION, app_type: appType() }, { errorToast: false })
      if (ok(answer)) this.$patch({ updateInfo: answer.data, isShowUpdate: answer.data.version !== APP_VERSION })
      return answer
    },
    async getBasicInfo() {
      const answer = await memberApi.getUserInfo()
      if (!ok(answer)) return
      this.memberInfo = profileRows(answer.data)
      useFormStore().setForm(readForm(answer.data.form))
    },
    /** Saves the rows as they stand. */
    changeUserInfo() {
      return memberApi.changeUserInfo(profileOf(this.memberInfo))
    },
    async getAppMsgCount() {
      const answer = await memberApi.getAppMsgCount()
      if (ok(answer)) this.appMsgCount = answer.count > 99 ? '99+' : answer.count
      return answer
    },
    /** The reward for a paid order; null when there is none. */
    async sendShoppingReward(order_id: string) {
      const answer = await memberApi.sendShoppingReward({ order_id }, { errorToast: false }).catch(() => null)
      return answer && ok(answer) ? { ...answer, red_package: readJson<Reward['red_package']>(answer.red_package, null) } : null
    },
  },
})
