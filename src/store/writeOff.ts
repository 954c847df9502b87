import { defineStore } from 'pinia'

/** What a member of staff is about to verify. */
export const useWriteOffStore = defineStore('writeOff', {
  state: () => ({
    /** The details of the code that was looked up last, by that code. */
    info: {} as Record<string, Record<string, unknown>>,
  }),
})
