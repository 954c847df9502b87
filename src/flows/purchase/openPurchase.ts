import type { Opening } from './openings'
import type { Choice, CompletePurchase, Purchase, Selection } from './purchase'
import type { Goal } from '@/rules/purchase/purchaseButtons'
import { ref } from 'vue'
import { oneAtATime } from '@/common/timing'
import { buyBounds, nearestTotal } from '@/rules/purchase/buyBounds'
import { choosesNothing } from '@/rules/purchase/sale'
import { whyNotSettled, whyNotSold } from '@/rules/purchase/whyNot'
import { withLoading } from '@/runtime/loading'
import { topPage } from '@/runtime/pages'
import { toast } from '@/runtime/toast'
import { useSettingStore } from '@/store/setting'
import { requireMember } from '../login/requireMember'
import { addToCart } from './addToCart'
import { askOptions } from './askOptions'
import { openings } from './openings'
import { orderNow } from './orderNow'

/** What a member may need a phone for. */
const scenes = { spec: undefined, add: 'add_cart', buy: 'buy' }

/** Does what a button says. False when the buyer has to choose something else, or can't have it. */
export async function carryOut(purchase: CompletePurchase, goal: Goal, selection: Selection) {
  if (goal === 'own') return await purchase.onOwnButton?.(selection.form) === true
  if (goal === 'cart') return requireMember(scenes.add) && addToCart(purchase, selection)
  return requireMember(scenes.buy) && orderNow(purchase, selection)
}

async function takeOne(purchase: CompletePurchase): Promise<Choice | null> {
  const total = nearestTotal(purchase.chosen?.total ?? 1, buyBounds(purchase, {}), '').total
  const reason = whyNotSettled(purchase, {})
  if (reason) toast(reason)
  const goal = purchase.mode === 'buy' ? 'buy' : 'cart'
  const isDone = !reason && await withLoading(carryOut(purchase, goal, { lines: [{ option_id: '0', total }] }))
  return isDone ? { choose: [], option_id: '0', optionName: '', total, done: goal } : null
}

/** Gives what the sheet shall sell; otherwise the purchase has ended here, and this is what came of it. */
const begin = oneAtATime(async (purchase: Purchase): Promise<Omit<Opening, 'tell'> | Choice | null> => {
  const page = topPage()
  if (!requireMember(scenes[purchase.mode])) return null
  const reason = whyNotSold(purchase, Boolean(useSettingStore().wareSetting))
  if (reason) toast(reason)
  const options = !reason && (purchase.options ?? await withLoading(askOptions(purchase)))
  // The buyer may have gone on meanwhile.
  if (!options || !page || topPage() !== page) return null
  const complete = { ...purchase, options }
  return purchase.mode !== 'spec' && choosesNothing(purchase) ? takeOne(complete) : { purchase: complete, page, slots: ref([]) }
})

/** Sells a goods: lets the buyer choose, or acts at once where there is nothing to choose. Gives what was chosen last. */
export async function openPurchase(purchase: Purchase): Promise<Choice | null> {
  const begun = await begin(purchase) ?? null
  return begun && 'page' in begun ? new Promise(tell => openings.add({ ...begun, tell })) : begun
}
