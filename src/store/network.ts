import { defineStore } from 'pinia'

export const useNetworkStore = defineStore('network', {
  state: () => ({
    /** True while the phone is offline. */
    networkStatus: false,
  }),
})
