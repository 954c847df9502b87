/*
 * Keeps two selections of cart lines behind one set of functions. Outside editing a tick is the
 * line's own `is_selected`, changed at once and then sent to the mall; while editing, ticks are
 * local marks and nothing is sent. Single lines, shops and the whole cart all go through the inner
 * `tick`, differing in the lines and params they pass.
 */
import type { Cart, CartShop } from '@/api/records/cart'
import type { CartLine } from '@/api/records/cartLine'
import type { useKeptList } from '@/composables/useKeptList'
import type { CartContext } from '@/rules/cart/canSelect'
import { computed, ref, watch } from 'vue'
import { goodApi } from '@/api/goodApi'
import { useMarks } from '@/composables/useMarks'
import { onPhone } from '@/platform/storage'
import { canSelect, canSelectAll, canSelectShop } from '@/rules/cart/canSelect'
import { linesOf } from '@/rules/cart/cartLines'
import { useSettingStore } from '@/store/setting'

const goodsOf = ({ groups }: CartShop) => groups.flatMap(({ lines }) => lines)

/** What the buyer ticks goes with the next order; while the cart is edited, it is marked to be taken out. */
export function useTicks({ source, send }: ReturnType<typeof useKeptList<Cart>>) {
  const setting = useSettingStore()
  const shops = computed(() => source.answer?.list ?? [])
  const lines = computed(() => linesOf(...shops.value))

  const editing = ref(false)
  const { marks, clear, turn } = useMarks(() => source.answer)
  // Runs on entering and on leaving, so marks from an earlier round of editing can't come back.
  watch(editing, clear)
  const isTicked = ({ id, is_selected }: CartLine) => editing.value ? marks.value.has(id) : is_selected
  const ticked = computed(() => lines.value.filter(isTicked))

  // For a chain shop `store` is a string, empty when no sub shop is kept on the phone; undefined
  // means that the shop is no chain.
  const context = computed((): CartContext => ({
    store: setting.is_chain_shop ? onPhone.read('sub_shop_id') ?? '' : undefined,
    merchant: setting.is_merchant ? source.answer?.select_sub_shop_id : undefined,
    crossBorder: setting.hasPlugin('crossBorder'),
    selected: lines.value.filter(line => line.is_selected),
  }))

  function tick(lines: CartLine[], params: { select_all: 0 | 1, id?: string | string[], full_exchange_ids?: string }) {
    if (editing.value) return turn(lines.map(({ id }) => id))
    // Filtered before the loop below, because each changed `is_selected` also changes `context`.
    const meant = lines.filter(line => canSelect(line, context.value))
    // Lines that can't be selected have no say. With two selectable lines of which one is ticked,
    // the first call ticks both and the next one unticks both.
    const selects = !meant.every(isTicked)
    for (const line of meant) line.is_selected = selects
    void send(() => goodApi.selectCart(params))
  }
  function tickAll() {
    // Without such activities the joined string is empty, and `|| undefined` turns it into no
    // value.
    const exchanges = shops.value.flatMap(({ groups }) => groups).flatMap(({ activity }) => activity?.type === 'fullExchange' ? [activity.id] : [])
    tick(lines.value, { select_all: 1, full_exchange_ids: exchanges.join() || undefined })
  }

  return {
    editing,
    context,
    ticked,

    isTicked,
    /** What can't be had any more has a way out of its own. */
    canTick: (line: CartLine) => editing.value ? !source.answer?.lose_list.includes(line) : canSelect(line, context.value),
    tick: (line: CartLine) => tick([line], { select_all: 0, id: line.id }),

    // `every` is true for an empty list, so a shop without lines counts as ticked.
    isShopTicked: (shop: CartShop) => goodsOf(shop).every(isTicked),
    canTickShop: (shop: CartShop) => editing.value || canSelectShop(shop, context.value),
    tickShop: (shop: CartShop) => tick(goodsOf(shop), { select_all: 0, id: goodsOf(shop).map(({ id }) => id) }),

    allTicked: computed(() => editing.value ? ticked.value.length === lines.value.length : Boolean(source.answer?.all_selected)),
    canTickAll: computed(() => editing.value || canSelectAll(shops.value, context.value)),
    tickAll,
  }
}
