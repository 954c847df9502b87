import type { Goods } from '@/api/records/goods'

/** The type of goods that are sold in lots. */
export const WHOLESALE = 8

/** Some kinds of goods are sold only while the shop has their feature. */
const features: Partial<Record<number, string>> = {
  2: 'virtualAccount',
  3: 'appointment',
  5: 'verifyCounting',
  6: 'networkRecharge',
  [WHOLESALE]: 'wholesale',
  13: 'crossBorder',
}

/** Why a goods can't be bought from a list; empty when it can. */
export function whyNotForSale({ perm_price, type, plugin_account }: Pick<Goods, 'perm_price' | 'type' | 'plugin_account'>) {
  const feature = features[type]
  if (!perm_price) return '暂无购买权限'
  return feature && !plugin_account[feature] ? '商品暂时无法购买' : ''
}

/** Appointments, counted visits, recharges and wholesale goods are chosen on their own page. */
export const isBoughtOnItsPage = ({ type }: Pick<Goods, 'type'>) => [3, 5, 6, 8].includes(type)
