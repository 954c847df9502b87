/*
 * Holds the shop's commission settings and sorts the member into one of three states. The status
 * check asks two questions in turn, and the second only when the programme is open.
 */
import type { CommissionSetting } from '@/api/records/commission'
import { defineStore } from 'pinia'
import { generalApi } from '@/api/generalApi'
import { ok } from '@/api/http/operation'
import { useSettingStore } from './setting'

const NO_DISTRIBUTOR = 331200

/** The shop's commission programme, and whether this member takes part. */
export const useCommissionSetStore = defineStore('commissionSet', {
  state: () => ({
    commissionSetting: null as CommissionSetting | null,
  }),
  actions: {
    async getCommissionSetting() {
      const answer = await generalApi.commissionSet()
      if (ok(answer)) this.commissionSetting = answer
      return answer
    },
    async getCommissionStatus(): Promise<'open' | 'noOpen' | 'noCommission'> {
      // Not awaited and its failure swallowed, so the status never hangs on the settings.
      if (!this.commissionSetting && useSettingStore().hasPlugin('commission')) void this.getCommissionSetting().catch(() => {})
      const programme = await generalApi.getCommissionStatus({}, { errorToast: false })
      // A failed answer counts as a closed programme too.
      if (!ok(programme) || !programme.is_open) return 'noOpen'
      const orders = await generalApi.allCommissionOrder({}, { errorToast: false })
      return orders.error === NO_DISTRIBUTOR ? 'noCommission' : 'open'
    },
  },
})
