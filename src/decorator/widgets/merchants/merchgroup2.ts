/*
 * Loads the merchants of a page widget, either the picked ones in a single request or those of a
 * service type page by page. merchgroup2 makes the first load and moreMerchants the later ones.
 * Both reach withNext, which adds the new cards to those already there and gives back the page
 * count in params, where moreMerchants looks for it the next time.
 */
import type { DecoratedPage } from '../../decoratedPage'
import type { Length, Widget } from '@/api/records/decoration'
import type { LocalMerchant } from '@/api/records/merchant'
import { generalApi } from '@/api/generalApi'
import { media } from '@/api/http/media'
import { PAGE_TYPE_HOME } from '@/api/records/decoration'
import { same } from '@/common/value'
import { useLocationStore } from '@/store/location'
import { rowsFrom } from '../../rowsFrom'

interface Choice {
  /** 0 picked ones, 3 those of a kind of service near the buyer. */
  merchdata?: Length
  mertype?: Length
  /** "0" keeps to some industries. */
  merchilddata?: Length
  industries?: { id: string }[]
  maxnum?: Length
  /** How many pages of them have come. */
  pages?: number
}
type LocalMerchants = Widget<Choice, object, { id?: string }>

export type LocalMerchantCard = ReturnType<typeof localMerchantCard>

function localMerchantCard({ id, logo, goods_list, ...merchant }: LocalMerchant) {
  return { ...merchant, merchid: id, logo: media(logo[0]), goods_list: goods_list.map(row => ({ ...row, thumb: media(row.thumb) })) }
}

const idsOf = (list: { id?: string }[] = []) => list.map(({ id }) => id)

async function picked({ params: { mertype, maxnum }, data }: LocalMerchants) {
  // A maxnum that is missing, empty or 0 asks for up to 100.
  const wanted = { page: 1, pagesize: maxnum || 100, service_type: mertype, shop_id: idsOf(data) }
  const merchants = rowsFrom(await generalApi.getMerchantByIds(wanted), localMerchantCard)
  return merchants && { ...merchants, isLoadAll: true }
}

/** The merchants so far, and the next page of them. */
async function withNext({ params: { mertype, merchilddata, industries, maxnum } }: LocalMerchants, { request }: DecoratedPage, before: object[], pages: number) {
  const answer = await generalApi.getMerchantByServiceType({
    page: pages + 1,
    pagesize: 20,
    service_type: mertype,
    ...useLocationStore().locationPosition,
    ...(same(merchilddata, 0) && { type_ids: idsOf(industries) }),
  })
  const next = rowsFrom(answer, localMerchantCard)
  // Without rows no page count is given back either, so this page isn't counted as come.
  if (!next) return null
  const data = [...before, ...next.data]
  // No usable maxnum means no limit. With maxnum 30 and a total of 45, page 1 gives 20 cards and
  // more may follow; page 2 makes 40, which the home page cuts to 30, and isLoadAll turns true.
  const most = Number(maxnum) || Infinity
  return {
    data: request.type === PAGE_TYPE_HOME ? data.slice(0, most) : data,
    isLoadAll: !next.data.length || data.length >= Math.min(most, answer.total || Infinity),
    params: { pages: pages + 1 },
  }
}

export async function merchgroup2(widget: LocalMerchants, page: DecoratedPage) {
  const { merchdata } = widget.params
  if (same(merchdata, 0)) return picked(widget)
  // Other values of merchdata load nothing.
  return same(merchdata, 3) ? withNext(widget, page, [], 0) : null
}

export function moreMerchants(widget: LocalMerchants, page: DecoratedPage) {
  return withNext(widget, page, page.pageInfo[widget._comIndex_]?.data ?? [], widget.params.pages ?? 0)
}
