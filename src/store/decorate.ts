import type { BottomMenu, PAGE_TYPE_DIY, PAGE_TYPE_HOME, PageType } from '@/api/records/decoration'
import { defineStore } from 'pinia'
import { decorateApi } from '@/api/decorateApi'
import { ok } from '@/api/http/operation'

/** What decorated pages share. */
export const useDecorateStore = defineStore('decorate', {
  state: () => ({
    /** The shop's bottom menus: one for the pages that it added, one for all others. */
    menus: {} as Partial<Record<PageType, BottomMenu>>,
  }),
  getters: {
    /** The pages to which the menus lead. */
    tabbarPages: ({ menus }) => Object.values(menus).flatMap(({ items }) =>
      items.flatMap(item => item.child.length ? item.child : item).map(({ target_url }) => target_url.trim())),
  },
  actions: {
    isTabbarPage(path: string) {
      return this.tabbarPages.includes(path)
    },
    /** What is known of the menu shows until its answer is there, and after a failure. */
    async getDiymenu(type: typeof PAGE_TYPE_DIY | typeof PAGE_TYPE_HOME) {
      const answer = await decorateApi.decorateNewMenu({ type })
      if (ok(answer)) this.menus[type] = answer.menu.content
    },
  },
})
