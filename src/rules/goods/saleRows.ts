/*
 * Works out the rows that tell how a goods reaches its buyer, where it can be fetched and what the
 * shop promises. saleRows builds all four candidates in a fixed order, each with a flag that says
 * whether it applies, and drops the others at the end. freightText and dispatchAreas can also be
 * used alone, and both feed the first row. A way of delivery counts only when goods and shop both
 * have it switched on.
 */
import type { DetailInfo } from '@/api/records/goodsDetail'
import type { SystemSetting } from '@/api/records/settings'
import { formatMoney } from '@/common/price'
import { pointWord } from '../checkout/pointWords'

/** Under what conditions a goods is sold: how it comes, where it can be fetched, what the shop promises. */
export interface SaleRow {
  type: 'bupeisong' | 'samecity' | 'verify' | 'biaoqian'
  label: string
  text: string
  /** A tap shows more. */
  showIcon: boolean
  /** What the shop promises. */
  items: { name: string, content: string }[]
}

interface Facts extends Pick<SystemSetting, 'dispatch_name'> { is_chain_shop: boolean }

/** Physical and wholesale goods are sent. */
const isSent = ({ data: { goods } }: DetailInfo) => [0, 8].includes(goods.type)

/** Empty when there is nothing to say. */
export function freightText(detail: DetailInfo) {
  const { data: { goods, dispatch_template }, intracity } = detail
  // Also what fee falls back to when a price is 0, so a shop with words of its own shows those and
  // not "运费0元".
  const free = goods.trade.freight_type === '0' ? '包邮' : goods.trade.freight_content
  const fee = (price: string) => Number(price) > 0 ? `运费${formatMoney(price)}元` : free
  if (!isSent(detail)) return ''
  // Stands before the check for express, so with both ways on the price within the city wins: 6.50
  // over 5.50 gives "运费6.5元".
  if (goods.dispatch_intracity && intracity.intracity_enable) return fee(intracity.dispatch_price)
  if (!goods.dispatch_express || !intracity.express_enable) return ''
  // A dispatch_type picks the source: 0 is free, 1 the template, 2 the goods, 3 by agreement.
  // Others give an empty text.
  return { 0: free, 1: fee(dispatch_template.dispatch_price), 2: fee(goods.dispatch_price), 3: '协商运费' }[goods.dispatch_type] ?? ''
}

/** The parts of the city, or of the country, that make a difference. */
export function dispatchAreas({ data: { dispatch_template: { not_dispatch, delivery_type } } }: DetailInfo) {
  // The same list means opposite things: with delivery_type '0' the areas are left out, otherwise
  // they are the ones served. Trimming makes a list of blanks count as empty.
  return { label: delivery_type === '0' ? '不配送' : '只配送', areas: not_dispatch.trim() }
}

function shopAddress({ intracity: { shop_address, sub_shop_address } }: DetailInfo) {
  // Takes one address as a whole; parts that the branch leaves empty are not filled in from the
  // main shop.
  const { province, city, area, detail } = sub_shop_address.address ?? shop_address.address
  return province + city + area + detail
}

export function saleRows(detail: DetailInfo, { dispatch_name, is_chain_shop }: Facts): SaleRow[] {
  const { data: { goods }, intracity } = detail
  // Limits on areas are enough to show the dispatch row, even if freightText has nothing to say.
  const hasAreas = isSent(detail) && Boolean(dispatchAreas(detail).areas)
  const promises = goods.label.filter(({ name }) => name)
  // Texts are made for hidden rows too, so the calls in here must cope with goods that lack the
  // feature.
  const rows: (Omit<SaleRow, 'items'> & { shown: boolean })[] = [
    { type: 'bupeisong', label: '发货', text: freightText(detail), showIcon: hasAreas, shown: hasAreas || Boolean(freightText(detail)) },
    {
      type: 'samecity',
      label: dispatch_name[30] || '同城配送',
      text: shopAddress(detail),
      showIcon: true,
      shown: goods.dispatch_intracity && intracity.intracity_enable,
    },
    {
      type: 'verify',
      label: pointWord([goods.type]),
      text: `${goods.dispatch_verify_point_count}个`,
      showIcon: true,
      shown: goods.dispatch_verify && intracity.verify_enable && goods.dispatch_verify_point_count > 0 && !is_chain_shop,
    },
    { type: 'biaoqian', label: '服务', text: '', showIcon: goods.type === 0, shown: promises.length > 0 },
  ]
  // Takes the flag out of the row again and hands the promises to the one row that lists them.
  return rows.filter(({ shown }) => shown).map(({ shown, ...row }) => ({ ...row, items: row.type === 'biaoqian' ? promises : [] }))
}
