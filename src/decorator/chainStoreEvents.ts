import type { DecoratedPage } from './decoratedPage'
import type { ChainShopInfo } from '@/api/records/chainShop'
import { clearAllCache } from '@/api/http/reuse'
import { openMapLocation } from '@/platform/map'
import { onPhone } from '@/platform/storage'
import { replaceAll } from '@/router/navigate'
import { useChainShopStore } from '@/store/chainShop'
import { getLocationAddress } from '@/store/location'

interface Store { chainInfo: ChainShopInfo }

/** The buyer goes on shopping in another store of the chain. */
export async function switchChainShop({ chainInfo }: Store) {
  if (chainInfo.id) onPhone.write('sub_shop_id', chainInfo.id)
  useChainShopStore().chain_shop_info = chainInfo
  clearAllCache()
  await replaceAll('/pages/index/index?refresh=1')
}

/** Stores are listed by their distance, once the phone tells where it is. */
export async function getLocation(_: unknown, page?: DecoratedPage) {
  if (!page || !await getLocationAddress()) return
  await Promise.all(page.body.filter(({ id }) => ['chainlist', 'chainswitch'].includes(id)).map(widget => page.loadWidget(widget)))
}

export async function openLocation({ chainInfo: { lat = '', lng = '', name, ...place } }: Store) {
  if (await getLocationAddress()) openMapLocation({ ...place, latitude: lat, longitude: lng, title: name })
}
