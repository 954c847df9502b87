import type { OrderChoices, ShopChoices } from '@/rules/checkout/orderChoices'
import { defineStore } from 'pinia'
import { noChoices, noShopChoices } from '@/rules/checkout/orderChoices'
import { noOrder } from '@/rules/checkout/pendingOrder'

/**
 * The order that is about to be placed. `startOrder()` begins it; its page, and those that the page opens, write the
 * buyer's choices. What the server prices is worked out anew when the order page shows again.
 */
export const useOrderCreateStore = defineStore('orderCreate', {
  ofMember: true,
  keep: ['goods_info', 'delivery', 'dispatch_type', 'extend_params', 'appointment_info', 'free_goods_code', 'is_full_exchange', 'pick_info', 'periodicDate'],
  state: () => ({ ...noOrder(), choices: noChoices() }),
  getters: {
    /** What was settled with a merchant, or with the shop itself. */
    settledWith: ({ choices }) => (shop = '') => choices.shops[shop] ?? noShopChoices(),
  },
  actions: {
    choose(choices: Partial<OrderChoices>) {
      Object.assign(this.choices, choices)
    },
    settle(choices: Partial<ShopChoices>, shop = '') {
      this.choices.shops[shop] = { ...this.settledWith(shop), ...choices }
    },
  },
})
