import type { Product } from '../goods/goods'
import type { Change } from './change'
import type { systemSetting } from '@/api/records/settings'
import type { SentFields } from '@/common/read'
import process from 'node:process'
import { products } from '../goods/goods'
import { change } from './change'
import { settings } from './settings'

type Settings = SentFields<typeof systemSetting>

/** One shop, a mall of merchants, or a chain of stores. */
export type ShopKind = 'shop' | 'merchants' | 'chain'

export interface Shop {
  kind: ShopKind
  settings: Settings
  goods: Product[]
}

/** What one test wants to be different. It comes with each of its requests, so other pages don't notice. */
export interface ShopChange {
  kind?: ShopKind
  settings?: Change<Settings>
  /** By goods id. */
  goods?: Record<string, Partial<Product>>
}

const kinds: Record<ShopKind, Settings> = {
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
    settings: { ...change<Settings>(change<Settings>(settings, kinds[kind]), wanted.settings), shop_domain: origin },
    goods: products.map(product => ({ ...product, ...wanted.goods?.[product.id] })),
  }
}
