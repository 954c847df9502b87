import type { DecoratedPage } from '../../decoratedPage'
import type { Length, Widget } from '@/api/records/decoration'
import type { MerchantRow } from '@/api/records/merchant'
import { generalApi } from '@/api/generalApi'
import { media } from '@/api/http/media'
import { PAGE_TYPE_HOME } from '@/api/records/decoration'
import { same } from '@/common/value'
import { useLocationStore } from '@/store/location'
import { rowsFrom } from '../../rowsFrom'

export interface Industry {
  id: string
  name: string
}

interface Choice {
  /** 0 picked ones, 1 those of some industries, 2 of some groups, 3 the nearest. */
  merchdata?: Length
  industries?: Industry[]
  groups?: { id: string }[]
  maxnum?: Length
  /** 1 tells the mall where the buyer is. */
  openlocation?: Length
  /** The industry that the buyer chose. */
  industry?: string
}
type MerchgroupWidget = Widget<Choice, object, { id?: string }>

export type MerchantCard = ReturnType<typeof merchantCard>

function merchantCard({ id, name, logo, goods_num, is_self_shop, goods }: MerchantRow) {
  return {
    merchid: id,
    name,
    logo: media(logo),
    desc: `在售商品${goods_num}件`,
    is_self_shop,
    goods: goods.map(row => ({ ...row, thumb: media(row.thumb) })),
  }
}

const idsOf = (list: { id?: string }[] = []) => list.flatMap(({ id }) => id ?? []).join()

/** Which merchants the shop chose; null when it hasn't. */
function choiceOf({ params: { merchdata, industries = [], industry = industries[0]?.id, groups }, data }: MerchgroupWidget, atHome: boolean) {
  switch (String(merchdata)) {
    case '0': return idsOf(data) ? { id: idsOf(data) } : null
    // The home page shows all industries together, other pages one after the other.
    case '1': return { industry_id: atHome ? idsOf(industries) : industry }
    case '2': return { group_id: idsOf(groups) }
    default: return {}
  }
}

/** A search bar of the page may narrow its merchants down to the buyer's district. */
function areaOf({ top, body }: DecoratedPage) {
  const narrows = [...top, ...body].some(({ id, params }) => ['fixedsearch', 'search'].includes(id) && 'showstyle' in params && same(params.showstyle, 2))
  const area_code = narrows && useLocationStore().showCity[2]?.code
  return area_code ? { area_code } : {}
}

export async function merchgroup(widget: MerchgroupWidget, page: DecoratedPage) {
  const { merchdata, openlocation, industries, maxnum } = widget.params
  const atHome = page.request.type === PAGE_TYPE_HOME
  const nearest = same(merchdata, 3)
  const choice = choiceOf(widget, atHome)
  if (!choice) return null

  const place = nearest || same(openlocation, 1) ? useLocationStore().locationPosition : {}
  const merchants = rowsFrom(await generalApi.getMerchantsList({ ...choice, ...place, ...areaOf(page), get_activity: 1 }), merchantCard)
  const most = Number(maxnum) || (atHome ? 20 : Infinity)
  return merchants && {
    data: atHome || nearest ? merchants.data.slice(0, most) : merchants.data,
    params: { tabs: !atHome && same(merchdata, 1) ? industries : [] },
  }
}
