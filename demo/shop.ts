import type { Change } from './change'
import type { Product } from './goods'
import type { SystemSetting } from '@/api/records/settings'
import process from 'node:process'
import { change } from './change'
import { products } from './goods'
import { settings } from './settings'

/** One shop, a mall of merchants, or a chain of stores. */
export type ShopKind = 'shop' | 'merchants' | 'chain'

export interface Shop {
  kind: ShopKind
  settings: SystemSetting
  goods: Product[]
}

/** What one test wants to be different. It comes with each of its requests, so other pages don't notice. */
export interface ShopChange {
  kind?: ShopKind
  settings?: Change<SystemSetting>
  /** By goods id. */
  goods?: Record<string, Partial<Product>>
}

const kinds: Record<ShopKind, SystemSetting> = {
  shop: {},
  merchants: { shop_type: 20, plugins: { merchant: true } },
  chain: { is_chain_shop: true, plugins: { chainShop: true } },
}

/** The shop as this caller sees it. `MALL=chain npm start` chooses another kind for everyone. */
export function shopFor(origin: string, wish: string): Shop {
  const wanted: ShopChange = wish ? JSON.parse(decodeURIComponent(wish)) : {}
  const kind = wanted.kind ?? Object.keys(kinds).find((name): name is ShopKind => name === process.env.MALL) ?? 'shop'
  return {
    kind,
    settings: { ...change<SystemSetting>(change<SystemSetting>(settings, kinds[kind]), wanted.settings), shop_domain: origin },
    goods: products.map(product => ({ ...product, ...wanted.goods?.[product.id] })),
  }
}
