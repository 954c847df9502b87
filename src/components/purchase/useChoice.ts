/*
 * Holds the state of a purchase in three refs: the chosen items, the group size and the wanted
 * number. The rest is computed from them in a chain: items give the option, the option and size
 * give the bounds, and these limit the total. Callers change the state through the three
 * functions.
 */
import type { Choice, CompletePurchase } from '@/flows/purchase/purchase'
import { computed, reactive, ref } from 'vue'
import { buyBounds, nearestTotal } from '@/rules/purchase/buyBounds'
import { orderedId } from '@/rules/purchase/handoff'
import { disabledItems, firstChoice, optionOf, optionsFor } from '@/rules/purchase/options'
import { wareOf } from '@/rules/purchase/ware'
import { toast } from '@/runtime/toast'

/** What a buyer chooses of one goods: an item of each level, the size of a group, a number. */
export function useChoice(purchase: CompletePurchase) {
  const { detail: { data: { goods } }, options: { spec }, chosen } = purchase
  const options = optionsFor(purchase)

  // The shop may have changed what there is since then, and an activity may not have it.
  const earlier = spec.map(({ items }, level) => items.find(({ id }) => id === chosen?.choose[level])?.id ?? '')
  // One item that can't be had discards the whole earlier choice, not just its own level.
  const isGone = disabledItems({ spec }, options, earlier).some(id => earlier.includes(id))
  const choose = ref(earlier.some(Boolean) && !isGone ? earlier : firstChoice({ spec }, options))
  const ladder = ref(purchase.team?.ladder)
  // Kept apart from `choice.total`, which is fitted to the bounds anew whenever the option or size
  // changes.
  const wanted = ref(chosen?.total ?? 1)

  const disabled = computed(() => disabledItems({ spec }, options, choose.value))
  const settled = computed(() => ({ option: optionOf(options, choose.value), ladder: ladder.value }))
  const ware = computed(() => wareOf(purchase, settled.value.option))
  const bounds = computed(() => buyBounds(purchase, settled.value))
  const items = computed(() => spec.map((level, index) => level.items.find(({ id }) => id === choose.value[index])))
  const choice = computed((): Choice => ({
    choose: choose.value,
    option_id: orderedId(purchase, settled.value.option),
    optionName: items.value.flatMap(item => item?.title ?? []).join('，'),
    total: nearestTotal(wanted.value, bounds.value, goods.goods_unit).total,
  }))

  function chooseItem(level: number, id: string) {
    // Tapping a chosen item again clears its level: ['12', '5'] becomes ['', '5'] after '12' is
    // tapped at level 0.
    choose.value = choose.value.with(level, choose.value[level] === id ? '' : id)
    // Once nothing is chosen, the number starts over too.
    if (!choose.value.some(Boolean)) wanted.value = 1
  }
  const chooseSize = (level: string) => ladder.value = ladder.value === level ? undefined : level
  function setTotal(total: number) {
    const nearest = nearestTotal(total, bounds.value, goods.goods_unit)
    wanted.value = nearest.total
    toast(nearest.message)
  }
  // `reactive` unwraps the refs, so callers read `choice.total` without `.value`.
  return reactive({ choice, settled, ware, bounds, items, disabled, ladder, chooseItem, chooseSize, setTotal })
}
export type Buyer = ReturnType<typeof useChoice>
