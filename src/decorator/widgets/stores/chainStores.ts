import type { DecoratedPage } from '../../decoratedPage'
import type { Length, Widget } from '@/api/records/decoration'
import { chainShopApi } from '@/api/chainShopApi'
import { ok } from '@/api/http/operation'
import { PAGE_TYPE_HOME } from '@/api/records/decoration'
import { onPhone } from '@/platform/storage'
import { useChainShopStore } from '@/store/chainShop'
import { useLocationStore } from '@/store/location'

interface Choice {
  /** 0 all stores, 1 those of a group, 2 picked ones. */
  chaintype?: Length
  groups?: { id: string }[]
  chains?: { id: string }[]
  maxnum?: Length
}

function filterOf({ chaintype, groups = [], chains = [] }: Choice) {
  switch (String(chaintype)) {
    case '1': return { group_id: groups[0]?.id }
    case '2': return { ids: chains.map(({ id }) => id).join() }
  }
}

export async function chainlist({ params }: Widget<Choice>, { request }: DecoratedPage) {
  const filter = filterOf(params)
  const answer = await chainShopApi.getShopList({ ...filter, ...useLocationStore().locationPosition })
  if (!ok(answer)) return null
  // Without any store the buyer is led to the list of stores; a group that is empty says nothing of the others.
  if (answer.data.length || !filter) useChainShopStore().setOffered(answer.data.length > 0)
  const most = request.type === PAGE_TYPE_HOME && filter ? Number(params.maxnum) || undefined : undefined
  return { data: answer.data.slice(0, most) }
}

/** The chosen store itself is known to the whole app. */
export async function chainswitch() {
  await useChainShopStore().getChainInfo(onPhone.read('sub_shop_id') ?? undefined)
  return { data: [] }
}
