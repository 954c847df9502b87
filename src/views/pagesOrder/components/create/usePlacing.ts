/*
 * Takes a confirmed order from the buyer's tap to its payment. submit asks whyNot first, then for
 * consent to the deposit, then for the forms, and only then lets place create the order. place
 * keeps the result in placed, from which finish saves the forms and starts the payment. placed is
 * shared with useConfirmation: once it is set, another tap goes straight to finish instead of
 * creating a second order, and no new price is asked.
 */
import type { useConfirmation } from './useConfirmation'
import type { SubmittedForm } from '@/api/records/form'
import type { Amount } from '@/common/price'
import { ref } from 'vue'
import { decorateApi } from '@/api/decorateApi'
import { ok } from '@/api/http/operation'
import { orderApi } from '@/api/orderApi'
import { oneAtATime } from '@/common/timing'
import { formSubmit } from '@/components/form/formSubmit'
import { inThisRun } from '@/platform/storage'
import { auto, replace } from '@/router/navigate'
import { depositRule } from '@/rules/checkout/deposit'
import { createRequest } from '@/rules/checkout/orderRequest'
import { kindOf, NO_ADDRESS, whyNotPlaced } from '@/rules/checkout/whyNotPlaced'
import { ask } from '@/runtime/dialog'
import { withLoading } from '@/runtime/loading'
import { toast } from '@/runtime/toast'
import { useBadgeStore } from '@/store/badges'
import { useSettingStore } from '@/store/setting'

const PRESALE = 1
/** An unpaid order doesn't wait for ever. */
const CLOSES = 2

type AnsweredForm = SubmittedForm & { sub_shop_id: string }

/** An order that exists since the buyer's tap. */
export interface Placed {
  ids: string[]
  /** Those that cost something. */
  unpaid: string[]
  type: string
  dispatch_type: string
  activity_type: number
  pay_price: Amount
  /** Of a presale: what is due first. */
  presell_pay_type?: number
  isDeposit: boolean
  /** So many minutes it waits for its money. */
  closesAfter?: string
  /** Still to be saved with it. */
  forms: (AnsweredForm & { order_id: string })[]
}

/** Places the order that was confirmed, once, and lets the buyer pay it. */
export function usePlacing({ confirmation, facts, order, placed, leadOn }: ReturnType<typeof useConfirmation>) {
  const setting = useSettingStore()
  /** The buyer knows that the deposit of a presale doesn't come back. */
  const agreed = ref(false)

  // Gives the reason that stops the order, or something falsy. The confirmation must have its
  // answer by now, as its order is read without a check.
  function whyNot() {
    const { systemSetting: { dispatch_name }, verifySetting, dropSettings } = setting
    return whyNotPlaced({
      order: confirmation.answer!.order,
      choices: order.choices,
      dispatch_type: order.dispatch_type,
      settledWith: order.settledWith,
      shop: {
        intracityName: dispatch_name[30] || '同城配送',
        choosesPoint: verifySetting.verify_compulsive_buyers,
        asksContact: verifySetting.buyer_info,
        quickDropShip: Boolean(dropSettings.status) && !dropSettings.wap_template,
      },
    })
  }

  async function agreesToDeposit() {
    if (agreed.value || !depositRule(confirmation.answer!.order)) return true
    // A refusal leaves agreed false, so the next tap asks again; consent is remembered.
    return agreed.value = await ask({ text: '预售商品，定金不退！是否继续下单？', okText: '同意下单', cancelText: '我再想想' })
  }

  /** The answered forms of all shops; null when one isn't right yet. */
  async function answeredForms() {
    const answered: AnsweredForm[] = []
    for (const [sub_shop_id, choices] of Object.entries(order.choices.shops)) {
      const form = choices?.form?.id && await formSubmit(choices.form)
      // Null from formSubmit ends the whole round, while a shop without a form is merely skipped.
      if (form === null) return null
      if (form) answered.push({ ...form, sub_shop_id })
    }
    return answered
  }

  // With merchants all forms go out in one list; otherwise only the first is sent, its fields
  // spread into the request.
  const saveForms = (forms: (AnsweredForm & { order_id: string })[]) =>
    decorateApi.saveSettingForm(setting.is_merchant ? { form_data: forms, type: '1' } : { ...forms[0], type: '1' })

  async function place(forms: AnsweredForm[]) {
    const { order: { activity_type, ...confirmed } } = confirmation.answer!
    const answer = await orderApi.createOrder({ ...createRequest(facts()), article_id: inThisRun.read('article_id') || undefined })
    // After a refusal placed stays empty, so submit stops there and a later tap can try again.
    if (!ok(answer)) return leadOn(answer.error)
    const { presell } = confirmed.extra_discount_rules_package
    const { id, pay_price, single_order_pay_price, merchant_form_ids } = answer.order
    // From here on a tap can't order twice. Where the total is 30 and the single prices are 30 for
    // order 7 and 0 for order 8, only 7 is unpaid. A total of 0 leaves nothing unpaid, except in a
    // presale, where the single prices still decide. A form belongs to the order of its shop, or
    // to the first order when the answer names none.
    placed.value = {
      ids: id,
      unpaid: Number(pay_price) || activity_type === PRESALE ? id.filter(one => single_order_pay_price[one] !== 0) : [],
      type: String(kindOf(confirmed)),
      dispatch_type: order.dispatch_type,
      activity_type,
      pay_price,
      presell_pay_type: presell?.status,
      isDeposit: presell?.presell_type === 0,
      closesAfter: confirmed.auto_close_type === CLOSES ? confirmed.auto_close_time : undefined,
      forms: forms.map(form => ({ ...form, order_id: merchant_form_ids[form.sub_shop_id] ?? id[0]! })),
    }
    void useBadgeStore().getCartNum(true)
    if (setting.hasPlugin('wholesale')) void useBadgeStore().getWholesaleNum(true)
  }

  async function finish({ ids, unpaid, forms, ...order }: Placed) {
    // When saving fails, the forms stay in placed and the next tap sends them again.
    if (forms.length && !ok(await withLoading(saveForms(forms)))) return
    // Empties the very array that placed holds, so a tap after an abandoned payment doesn't save
    // the forms twice.
    forms.length = 0
    if (!unpaid.length) return replace({ path: '/pagesOrder/paySuccess', query: { id: ids.join(), dispatch_type: order.dispatch_type } })
    const { payOrder } = await import('@/flows/pay/payOrder')
    await payOrder({ ...order, ids: unpaid, isNew: true })
  }

  const submit = oneAtATime(async () => {
    // Another tap goes on with the order that exists.
    if (placed.value) return finish(placed.value)
    const reason = whyNot()
    if (reason === NO_ADDRESS) {
      if (await ask({ text: '您还没有收货地址\n请点击添加' })) await auto({ path: '/pagesMember/address/list', query: { type: 'order' } })
      return
    }
    if (reason) return toast(reason)
    const forms = await agreesToDeposit() && await answeredForms()
    // An empty list is truthy, so an order without forms is placed too; false (no consent) and
    // null (a form isn't right) are not.
    if (forms) await withLoading(place(forms))
    // Looks again because place sets it only on success.
    if (placed.value) await finish(placed.value)
  })
  return { submit, agreed }
}
