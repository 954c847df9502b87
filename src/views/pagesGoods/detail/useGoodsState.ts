/*
 * Builds the object through which the widgets of a goods page read the answer and act on it.
 * Detail, goods and view are getters over the caller's detail(), so a new answer shows through
 * them at once, while the favourite mark, the open sheet and the last choice are kept on the
 * object itself. Countdowns on an activity's start and end are given the reload, and buying leads
 * either to the sheet for joining or to the purchase.
 */
import type { SubmittedForm } from '@/api/records/form'
import type { DetailInfo } from '@/api/records/goodsDetail'
import type { GoodsPage, Wish } from '@/decorator/widgets/detail/goodsPage'
import { computed, shallowReactive, watch } from 'vue'
import { useRoute } from 'vue-router'
import { goodApi } from '@/api/goodApi'
import { ok } from '@/api/http/operation'
import { dropTouched } from '@/api/http/reuse'
import { orderApi } from '@/api/orderApi'
import { record, text } from '@/common/read'
import { useCountdown } from '@/composables/useCountdown'
import { useShopFacts } from '@/composables/useShopFacts'
import { followOwnButton } from '@/decorator/reactions/goodsDetail'
import { requireMember } from '@/flows/login/requireMember'
import { openPurchase } from '@/flows/purchase/openPurchase'
import { activityView } from '@/rules/goods/activityView'
import { whyNotForSale } from '@/rules/goods/cartTap'
import { toast } from '@/runtime/toast'
import { useLoginStore } from '@/store/login'
import { goodsLink } from './goodsLink'

const FROM_GOODS_PAGE = 2
const marks = record({ quick_id: text, category_id: text })

/** What the widgets of a goods page see and do. */
export function useGoodsState(detail: () => DetailInfo, load: () => Promise<unknown>): GoodsPage {
  const { query } = useRoute()
  const shop = useShopFacts()
  const view = computed(() => activityView(detail().data.goods, detail().activity, shop.value))

  function refresh() {
    // Comes before the load, so that the request starts after the entry for goodDetail has been
    // dropped.
    dropTouched(goodApi.goodDetail.endpoint.api)
    return load()
  }
  useCountdown(() => view.value.announced?.startsAt, refresh)
  useCountdown(() => view.value.running?.endsAt, refresh)

  const presale = computed(() => view.value.running?.kind === 'presell' ? view.value.running : undefined)
  // The end of the deposit goes before the end of the presale itself when both are set.
  const presaleTime = useCountdown(() => presale.value?.deposit?.endsAt ?? presale.value?.endsAt)

  // Only an explicit false counts: without a work discount this compares undefined and nobody has
  // to join.
  const hasToJoin = () => detail().activity.workDiscount?.has_join_map === false

  const page: GoodsPage = shallowReactive({
    get detail() { return detail() },
    get goods() { return detail().data.goods },
    get view() { return view.value },
    get is_buy_disable() {
      const { data: { goods: { type } }, plugin_account } = detail()
      // While a presale runs, its remaining time alone decides, and whyNotForSale isn't asked.
      return presale.value ? !presaleTime.value : Boolean(whyNotForSale({ perm_price: true, type, plugin_account }))
    },
    is_favorite: false,
    sheet: query.showWorkDiscount === '1' && useLoginStore().isLogin && hasToJoin() ? 'workDiscount' : undefined,
    refresh,

    async buy(wish: Wish) {
      // Whoever still has to join gets no further than this: the sheet opens if requireMember
      // agrees, and otherwise nothing happens.
      if (wish.activeName === 'workDiscount' && hasToJoin()) {
        if (requireMember('buy')) page.sheet = 'workDiscount'
        return
      }
      // The former choice is offered again with its total set back to 1, so 3 pieces chosen
      // earlier don't carry over.
      const choice = await openPurchase({
        detail: detail(),
        chosen: page.chosen && { ...page.chosen, total: 1 },
        ...wish,
        cart: marks(query),
        room_id: goodsLink(query).room_id,
        onOwnButton: form => form ? sendForm(form) : followOwnButton(page),
      })
      // A purchase that gives back no choice leaves the former one in place.
      page.chosen = choice ?? page.chosen
    },
  })
  // Unlike the getters this is a plain field that can be set between answers; each new detail
  // overwrites it.
  watch(detail, ({ is_favorite }) => page.is_favorite = is_favorite, { immediate: true })

  /** The shop's own button can ask for an enquiry. */
  async function sendForm(form: SubmittedForm) {
    const { id: goods_id, sub_shop_id } = detail().data.goods
    // The fields after the form win over any of the same name in it.
    const isSent = ok(await orderApi.submitBargainForm({ ...form, goods_id, source: FROM_GOODS_PAGE, sub_shop_id }))
    if (isSent) toast('提交成功')
    return isSent
  }
  return page
}
