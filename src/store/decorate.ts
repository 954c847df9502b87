import { defineStore } from 'pinia'

/** What decorated pages share. */
export const useDecorateStore = defineStore('decorate', {
  state: () => ({
    /** The pages to which the shop's bottom menu leads. */
    tabbarPages: [] as string[],
  }),
  actions: {
    isTabbarPage(path: string) {
      return this.tabbarPages.includes(path)
    },
  },
})
