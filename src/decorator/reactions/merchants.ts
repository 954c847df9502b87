/*
 * Handles taps on merchant and chain store widgets: opening their pages, calling, showing the map
 * and switching stores. Handlers that change what a list should show receive the decorated page
 * and make its widgets load again. Those that need the buyer's position ask the location store
 * first and do nothing more without an address.
 */
import type { DecoratedPage } from '../decoratedPage'
import type { ChainShopInfo } from '@/api/records/chainShop'
import type { Widget } from '@/api/records/decoration'
import { openMapLocation } from '@/platform/map'
import { callPhone } from '@/platform/phone'
import { auto, replaceAll } from '@/router/navigate'
import { useChainShopStore } from '@/store/chainShop'
import { useLocationStore } from '@/store/location'
import { open } from './follow'

interface Store { chainInfo: ChainShopInfo }

/** All widgets of these kinds ask the server again. */
function reload(page: DecoratedPage | undefined, ...kinds: string[]) {
  // Matching widgets load side by side, and the promise settles with them. Without a page there is
  // nothing to reload, so it resolves with an empty list.
  return Promise.all(page?.body.filter(({ id }) => kinds.includes(id)).map(widget => page.loadWidget(widget)) ?? [])
}

const openMerchant = (shop: string) => auto({ path: '/pagesMerchant/index/index', query: { shop } })

/** Merchants of a mall, and the stores of a chain. */
export const merchants = {
  'merchgroup/clickGood': ({ good: { id } }: { good: { id: string } }) => auto({ path: '/pagesGoods/detail/index', query: { goods_id: id } }),
  'merchgroup/clickBtn': ({ item: { merchid } }: { item: { merchid: string } }) => openMerchant(merchid),
  'merchgroup/turnTab': ({ item, componentData }: { item: { id: string }, componentData: Widget }, page?: DecoratedPage) => {
    // The chosen industry is stored under the widget's `_comIndex_` before loading starts; in the
    // other order the load would begin without the new choice on the page.
    page?.setPageInfo({ [componentData._comIndex_]: { params: { industry: item.id } } })
    return page?.loadWidget(componentData)
  },
  'merchgroup/move': (_: undefined, page?: DecoratedPage) => reload(page, 'merchgroup'),
  'merchgroup2/toMerchantHome': ({ merchid }: { merchid: string }) => auto({ path: '/pagesMerchant/localLive/cateringHome', query: { shop_id: merchid } }),
  'merchshopentrance/clickBtn': ({ params: { id } }: { params: { id: string } }) => openMerchant(id),

  'chainShop/toDetail': ({ id }: { id: string }) => auto({ path: '/pagesChainShop/detail/index', query: { id } }),
  'chainShop/toList': open('/pagesChainShop/list/index', { switchChainShop: '1' }),
  /** The buyer goes on shopping in another store of the chain. */
  'chainShop/switchChainShop': async ({ chainInfo }: Store) => {
    // The store is chosen before the pages are replaced, so that the home page opens with the new
    // choice already made.
    useChainShopStore().choose(chainInfo)
    await replaceAll('/pages/index/index?refresh=1')
  },
  /** Stores are listed by their distance, once the phone tells where it is. */
  'chainShop/getLocation': async (_: undefined, page?: DecoratedPage) => {
    // Only the two store lists are loaded again, and only when an address was obtained; otherwise
    // they stay as they are.
    if (await useLocationStore().getLocationAddress()) await reload(page, 'chainlist', 'chainswitch')
  },
  'chainShop/openLocation': async ({ chainInfo: { lat, lng, name, ...place } }: Store) => {
    // `openMapLocation` takes other names: `lat` becomes `latitude`, `lng` becomes `longitude` and
    // `name` becomes `title`. The remaining fields are passed on unchanged.
    if (await useLocationStore().getLocationAddress()) openMapLocation({ ...place, latitude: lat, longitude: lng, title: name })
  },
  'chainShop/makePhoneCall': ({ tel }: { tel: string }) => callPhone(tel),
}
