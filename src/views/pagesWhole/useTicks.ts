/*
 * Gives one set of tick functions two meanings, depending on `editing`. Normally a tick is the
 * unit's is_selected, changed in the list itself and sent to the server; while editing it is a
 * mark held only here, and nothing is sent. Lines and units are computed from the kept list's
 * answer, so the ticks follow each new one. What can't be bought, or belongs to another store of a
 * chain, can't be ticked for an order but can be marked for removal.
 */
import type { CartShop } from '@/api/records/cart'
import type { WholesaleLine, WholesaleList, WholesaleUnit } from '@/api/records/wholesaleList'
import type { useKeptList } from '@/composables/useKeptList'
import { computed, ref, watch } from 'vue'
import { goodApi } from '@/api/goodApi'
import { useMarks } from '@/composables/useMarks'
import { onPhone } from '@/platform/storage'
import { isElsewhere } from '@/rules/cart/canSelect'
import { linesOf } from '@/rules/cart/cartLines'
import { shareOf } from '@/rules/cart/share'
import { whyBlocked } from '@/rules/cart/whyBlocked'
import { useSettingStore } from '@/store/setting'

const unitsOf = (lines: WholesaleLine[]) => lines.flatMap(({ units }) => units)
const idsOf = (units: WholesaleUnit[]) => units.map(({ id }) => id)

/** What the buyer ticks goes with the next order; while the list is edited, it is marked to be taken out. */
export function useTicks({ source, send }: ReturnType<typeof useKeptList<WholesaleList>>) {
  const setting = useSettingStore()
  const lines = computed(() => linesOf(...source.answer?.list ?? []))
  // Undefined before the first answer and for a shop that is no chain; a chain without a stored
  // sub_shop_id gives ''.
  const store = computed(() => source.answer && setting.is_chain_shop ? onPhone.read('sub_shop_id') ?? '' : undefined)
  const elsewhere = ({ sub_shop_id }: Pick<WholesaleLine, 'sub_shop_id'>) => isElsewhere({ sub_shop_id }, { store: store.value })

  const editing = ref(false)
  const { marks, clear, turn } = useMarks(() => source.answer)
  // Marks are dropped on entering and on leaving the edit mode, so none carries over into the next
  // round.
  watch(editing, clear)
  const isTicked = ({ id, is_selected }: WholesaleUnit) => editing.value ? marks.value.has(id) : is_selected
  // `what` may be a single unit: its line decides about the store, the unit itself about being
  // blocked. Without it the line is checked for both.
  const canTick = (line: WholesaleLine, what: WholesaleLine | WholesaleUnit = line) => editing.value || (!elsewhere(line) && !whyBlocked(what))

  function select(units: WholesaleUnit[], selects: boolean, params: { select_all: 0 | 1, id?: string[] }) {
    // The units change before the request goes out, so the tick shows at once.
    for (const unit of units) unit.is_selected = selects
    void send(() => goodApi.selectWhole(params))
  }
  /** Ticks them all; none, if all are. */
  function tick(lines: WholesaleLine[], params: { select_all: 0 | 1, id?: string[] }) {
    // Marks take in blocked units too, since those may also be removed.
    if (editing.value) return turn(idsOf(unitsOf(lines)))
    // Units that can't be ticked have no say in the direction. Of three units with one blocked,
    // one ticked and one not, the last two end up ticked; a second call unticks both.
    const units = lines.flatMap(line => line.units.filter(unit => canTick(line, unit)))
    select(units, !units.every(isTicked), params)
  }

  return {
    lines,
    elsewhere,
    editing,
    ticked: computed(() => unitsOf(lines.value).filter(isTicked)),
    isTicked,
    canTick,
    // Doesn't ask canTick itself, so a caller has to do that before ticking a single unit.
    tick: (unit: WholesaleUnit) => editing.value ? turn([unit.id]) : select([unit], !unit.is_selected, { select_all: 0, id: [unit.id] }),

    // The inner call is the imported shareOf, and `lines` is the parameter, not the computed list.
    shareOf: (...lines: WholesaleLine[]) => shareOf(unitsOf(lines), isTicked),
    // Goods with options are sent with select_all 1, those without with 0; both name the ids of
    // all units of the line.
    tickGoods: (line: WholesaleLine) => tick([line], { select_all: line.has_option ? 1 : 0, id: idsOf(line.units) }),
    tickShop: (shop: CartShop<WholesaleLine>) => tick(linesOf(shop), { select_all: 0, id: idsOf(unitsOf(linesOf(shop))) }),

    /** Of a chain, what another store sells can't be selected. */
    shareOfAll: computed(() => shareOf(unitsOf(lines.value.filter(line => editing.value || !elsewhere(line))), isTicked)),
    canTickAll: computed(() => editing.value || !lines.value.some(whyBlocked)),
    // No ids are sent here: select_all 1 alone stands for the whole list.
    tickAll: () => tick(lines.value, { select_all: 1 }),

    /** Leaves alone what is selected already. */
    selectGoods(ids: string[]) {
      // With two units of one goods, one of them selected, just the other one's id is sent; with
      // none left, no request goes out.
      const units = lines.value.filter(({ goods_id }) => ids.includes(goods_id)).flatMap(line => line.units.filter(unit => !unit.is_selected && canTick(line, unit)))
      if (units.length) select(units, true, { select_all: 0, id: idsOf(units) })
    },
  }
}
