/*
 * Keeps what the buyer enters and chooses in two reactive objects, and turns both into one request
 * body whenever request() is called. The confirmation sends that body, and its answer supplies the
 * order that the checkout components read. They write back through choose and settle, and ask for
 * a new answer with again. The same request is handed out, so that a payment can be submitted with
 * what was confirmed.
 */
import type { PayCode } from '@/api/records/payCode'
import type { Deductions, OrderChoices } from '@/rules/checkout/orderChoices'
import { reactive, watch } from 'vue'
import { uniPayApi } from '@/api/uniPayApi'
import { provideCheckout } from '@/components/checkout/checkout'
import { useAnswer } from '@/composables/useAnswer'
import { requireMember } from '@/flows/login/requireMember'
import { noShopChoices } from '@/rules/checkout/orderChoices'
import { ofMerchants } from '@/rules/checkout/orderRequest'
import { useLoginStore } from '@/store/login'

/** What a buyer wants to pay at the counter, and what is taken off it. */
export function useCounterOrder(code: string, terms: () => PayCode) {
  const entries = reactive({ pay_price: terms().price, buyer_remark: '' })
  const choices = reactive<Deductions & Pick<OrderChoices, 'shops'>>({ shops: {}, deduct_credit: false, deduct_balance: false, select_gift_card_id: '' })
  // Called without a shop it reads the entry under '', where settle also puts choices that name no
  // shop. A shop that has no entry yet gets empty choices, and none is stored for it.
  const settledWith = (shop = '') => choices.shops[shop] ?? noShopChoices()

  // Built anew on each call, so it carries the present entries. A price of 0 or an empty one goes
  // out as undefined, and the two switches as 0 or 1.
  const request = () => ({
    code,
    app_name: terms().subShopInfo?.type,
    pay_price: entries.pay_price || undefined,
    buyer_remark: entries.buyer_remark,
    select_coupon_id: settledWith().select_coupon_id,
    merchant_select_coupon_id: ofMerchants(choices, 'select_coupon_id'),
    select_gift_card_id: choices.select_gift_card_id,
    deduct_credit: Number(choices.deduct_credit),
    deduct_balance: Number(choices.deduct_balance),
  })
  const confirmation = useAnswer(() => uniPayApi.confirm(request()))
  // While the former value is null nothing is asked again; just a change from a known state
  // reloads the confirmation.
  watch(() => useLoginStore().isLogin, (_, before) => before !== null && confirmation.load())

  provideCheckout({
    // A getter, so that readers follow each new answer. It may be read only once there is one.
    get order() { return confirmation.answer!.order },
    choices,
    settledWith,
    choose: chosen => requireMember() && Object.assign(choices, chosen),
    // The spread keeps the shop's other choices when just one of them changes.
    settle: (chosen, shop = '') => requireMember() && (choices.shops[shop] = { ...settledWith(shop), ...chosen }),
    again: confirmation.load,
  })
  return { entries, confirmation, request }
}
