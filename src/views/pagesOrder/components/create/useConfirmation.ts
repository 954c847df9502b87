import type { Placed } from './usePlacing'
import type { ConfirmedOrder } from '@/api/records/checkout'
import { useTimeoutFn } from '@vueuse/core'
import { onUnmounted, shallowRef, watch } from 'vue'
import { useRoute } from 'vue-router'
import { orderApi } from '@/api/orderApi'
import { targetOf } from '@/common/route'
import { once } from '@/common/timing'
import { provideCheckout } from '@/components/checkout/checkout'
import { useAnswer } from '@/composables/useAnswer'
import { useOwnOrder } from '@/flows/purchase/useOwnOrder'
import { auto, back } from '@/router/navigate'
import { orderRequest } from '@/rules/checkout/orderRequest'
import { startKind } from '@/rules/checkout/startKind'
import { onPageShow } from '@/runtime/pages'
import { useChainShopStore } from '@/store/chainShop'
import { useMedicineStore } from '@/store/medicine'
import { useSettingStore } from '@/store/setting'
import { usePrescription } from './usePrescription'

/** The goods can't be had any more. */
const GONE = [1072007, 110107, 510117]
/** The cart has changed meanwhile. */
const LOOK_AT_CART = [1180114, 1180115, 1180116, 1180117, 1180124, 230194]
const ADDRESS_GONE = 510104

/** What the order costs, asked again with each choice of the buyer and each time the page shows. */
export function useConfirmation() {
  const { query = {} } = targetOf(useRoute())
  const order = useOwnOrder(true)
  const setting = useSettingStore()
  const chain = useChainShopStore()

  order.dispatch_type = startKind(query, order.dispatch_type)
  if (query.goods_id && query.type !== '8')
    order.goods_info = [{ goods_id: query.goods_id, option_id: query.option_id || '0', total: Number(query.total) || 1 }]

  const facts = () => ({
    order,
    choices: order.choices,
    query,
    mall: setting,
    storePoint: setting.is_chain_shop ? chain.chain_shop_info.verify_point.id : undefined,
    medicine_inquiry_id: useMedicineStore().inquiryId,
  })

  const lines = () => ({ goods_info: order.goods_info, is_full_exchange: order.is_full_exchange })
  /** Those whose price is known; refused ones give way to them. */
  let priced = lines()

  const placed = shallowRef<Placed>()
  let isLeft = false
  onUnmounted(() => isLeft = true)

  const awaitPrescription = usePrescription()
  const ready = once(() => Promise.all([setting.getVerifySetting(), query.if && awaitPrescription()]))
  async function confirm() {
    await ready()
    await Promise.all([setting.is_merchant || setting.getChainShopOpen(), setting.is_chain_shop && chain.getChainInfo()])
    // The order has ended with its page; one that was placed has its price.
    if (isLeft || placed.value) throw new Error('Nothing is left to ask')
    return orderApi.confirmOrder(orderRequest(facts()))
  }

  const toCart = useTimeoutFn(() => auto('/pagesCart/index'), 1000, { immediate: false })
  const leave = once(async () => back())
  /** A refused order can't be placed any more; where the buyer goes on. */
  function leadOn(error: number) {
    if (GONE.includes(error)) void leave()
    if (LOOK_AT_CART.includes(error)) toCart.start()
  }
  const confirmation = useAnswer(confirm, ({ error }) => {
    leadOn(error)
    if (error === ADDRESS_GONE) order.choices.addresses[order.dispatch_type] = undefined
    Object.assign(order, priced)
  })

  /** Keeps what the server has filled in: the address for its kind of delivery, the identity, the forms to answer. */
  function take({ dispatch_type, address_id, realname, id_card, cross_warehouse, warehouse_id, shops, full_exchange_data }: ConfirmedOrder, form = order.settledWith().form) {
    if (full_exchange_data) order.is_full_exchange = shops.some(({ goods_info }) => goods_info.some(({ exchange_goods_total }) => exchange_goods_total))
    priced = lines()
    if (dispatch_type === '20') order.settle({ address_id })
    else order.choices.addresses[dispatch_type] = address_id
    // What the buyer has typed counts more than what the server remembers.
    order.choose({ cross_warehouse, warehouse_id, realname: order.choices.realname || realname, id_card: order.choices.id_card || id_card })
    if (form?.id && !order.settledWith().form) order.settle({ form })
    for (const { sub_shop_id, merchant } of shops) {
      if (merchant?.form.id && !order.settledWith(sub_shop_id).form) order.settle({ form: merchant.form }, sub_shop_id)
    }
  }
  watch(() => confirmation.answer, answer => answer && take(answer.order, answer.form))

  let isNew = true
  onPageShow(() => {
    if (!isNew) void confirmation.load()
    isNew = false
  })

  provideCheckout({
    get order() { return confirmation.answer!.order },
    choices: order.choices,
    settledWith: shop => order.settledWith(shop),
    choose: choices => order.choose(choices),
    settle: (choices, shop) => order.settle(choices, shop),
    again: confirmation.load,
  })
  return { confirmation, facts, order, placed, query, leadOn }
}
