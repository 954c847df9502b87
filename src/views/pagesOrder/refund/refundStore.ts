import type { ExpressCompany } from '@/api/records/refund'
import { defineStore } from 'pinia'

/** The courier that takes goods back: chosen on a page of its own. */
export const useRefundStore = defineStore('refund', {
  ofMember: true,
  keep: ['refund_checkEx'],
  state: () => ({ refund_checkEx: null as ExpressCompany | null }),
})
