import { defineStore } from 'pinia'
import { ok } from '@/api/http/operation'
import { settingApi } from '@/api/settingApi'

const noLiver = { visible: false, liverId: '', broadId: '' }

/** What the whole app shares for one run. */
export const useRootStore = defineStore('root', {
  keep: ['showUnPaidOrderFlag', 'showNewGiftsFlag'],
  state: () => ({
    /** The home page opens the live room of its link on the first load only. */
    isFirst: true,
    /** The home page has shown these pop-ups. */
    showUnPaidOrderFlag: false,
    showNewGiftsFlag: false,
    /** The code that opens a live room in WeChat. */
    liverCode: noLiver,
    /** The shop's WeChat code, and what its pop-up is for. */
    shopWxCode: '',
    showWxCode: false,
    showWxcodeType: '',
  }),
  actions: {
    openLiver({ liverId = '', broadId = '' }: { liverId?: string, broadId?: string }) {
      if (broadId) this.liverCode = { visible: true, liverId, broadId }
    },
    closeLiverCode() {
      this.liverCode = noLiver
    },
    changeWxCode(status: boolean, type = 'wx_service') {
      this.$patch({ showWxCode: status, showWxcodeType: type })
    },
    /** The address of the shop's WeChat code; empty when there is none. */
    async getWxCode() {
      if (!this.shopWxCode) {
        const answer = await settingApi.getWxCode()
        if (ok(answer)) this.shopWxCode = answer.url
      }
      return this.shopWxCode
    },
    /** A mini program can't be opened from here; the shop's code leads to it. */
    async wxAppSkip(appId?: string) {
      if (appId && await this.getWxCode()) this.changeWxCode(true, 'app_skip')
    },
  },
})
