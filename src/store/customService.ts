/*
 * Loads the address and settings of customer service into shared state with one call to the
 * server.
 */
import { defineStore } from 'pinia'
import { ok } from '@/api/http/operation'
import { othersApi } from '@/api/othersApi'

/** How a buyer reaches the shop's customer service. */
export const useCustomServiceStore = defineStore('customService', {
  state: () => ({
    customServiceUrl: { h5: '', wxapp: '' },
    customServiceSetting: {} as unknown,
  }),
  actions: {
    async getCustomServiceParams() {
      const answer = await othersApi.getCustomServiceParams({}, { errorToast: false })
      // After a failed answer the earlier address and settings stay as they were.
      if (!ok(answer)) return
      this.customServiceUrl = { h5: answer.url, wxapp: '' }
      this.customServiceSetting = answer.settings
    },
  },
})
