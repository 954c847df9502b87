import { defineStore } from 'pinia'
import { ok } from '@/api/http/operation'
import { memberApi } from '@/api/memberApi'
import { APP_VERSION, appType } from '@/platform/appVersion'

/** Whether a newer version of the app is there. */
export const useVersionStore = defineStore('version', {
  keep: ['isFirstShowUpdate'],
  state: () => ({
    isShowUpdate: false,
    /** The prompt for a new version shows once in a run. */
    isFirstShowUpdate: true,
    updateInfo: { version: '', description: '', download_url: '' },
  }),
  actions: {
    async checkUpdate() {
      const answer = await memberApi.checkAppVersion({ local_version: APP_VERSION, app_type: appType() }, { errorToast: false })
      if (ok(answer)) this.$patch({ updateInfo: answer.data, isShowUpdate: answer.data.version !== APP_VERSION })
      return answer
    },
  },
})
