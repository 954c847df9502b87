/*
 * Loads the member's card into shared state, but asks the server only where the shop has the
 * plugin.
 */
import type { MemberCard } from '@/api/records/memberCard'
import { defineStore } from 'pinia'
import { generalApi } from '@/api/generalApi'
import { ok } from '@/api/http/operation'
import { useSettingStore } from './setting'

/** The shop's membership card, as the member centre offers it. */
export const useMemberCardStore = defineStore('memberCard', {
  ofMember: true,
  state: () => ({ memberCard: null as MemberCard | null }),
  actions: {
    async getMemberCardDetail() {
      if (!useSettingStore().hasPlugin('memberCard')) return
      const answer = await generalApi.getMemberCardInfo({}, { cache: 500, errorToast: false })
      // A failed answer clears a card loaded earlier, whereas a missing plugin leaves the state
      // untouched.
      this.memberCard = ok(answer) ? answer.data : null
    },
  },
})
