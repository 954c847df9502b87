import type { OrderLine } from '@/rules/checkout/pendingOrder'
import { defineStore } from 'pinia'

/** What is on its way to a prescription. It tells of the buyer's health: a reload forgets it. */
export const useMedicineStore = defineStore('medicine', {
  ofMember: true,
  state: () => ({
    /** Those of the cart's selected lines that need one. */
    lines: [] as OrderLine[],
    /** The inquiry that brings it. */
    inquiryId: '',
  }),
})
