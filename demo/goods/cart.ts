import type { MemberCall } from '../server/call'
import type { Params } from '../server/params'
import type { Product } from './goods'
import { goodApi } from '@/api/goodApi'
import { orderApi } from '@/api/orderApi'
import { detailInfo } from '@/api/records/goodsDetail'
import { flag, mapOf, record } from '@/common/read'
import { perMember } from '../members/members'
import { merchantOf } from '../merchants/merchants'
import { inside } from '../server/params'
import { refuse, serve, serveMember } from '../server/serve'
import { optionsOf } from './options'
import { special } from './specialGoods'

export interface CartLine {
  id: string
  goods_id: string
  /** "0" without options. */
  option_id: string
  total: number
  /** It goes with the next order. */
  selected: boolean
  /** Of the quick purchase that it belongs to. */
  quick_id: string
  /** Of a trade-in: its activity. */
  exchange_id: string
  /** The store of a chain, or the merchant, that sells it. */
  store: string
  /** The answered form, as JSON. */
  form: string
}

export const cartOf = perMember('cart', (): CartLine[] => [])
export const wholesaleOf = perMember('wholesale', (): CartLine[] => [])

const count = (lines: CartLine[]) => lines.reduce((sum, { total }) => sum + total, 0)

serve(goodApi.getCartNum, (_, { member }) => ({ count: member ? count(cartOf(member)) : 0 }))
serve(goodApi.getWholesaleNum, (_, { member }) => ({ count: member ? count(wholesaleOf(member)) : 0 }))

let made = 0

/** How many lie there after the change: "1" adds, "0" takes away, others say the number itself. */
const totalAfter = (before: number, mode: string, total: number) => mode === '1' ? before + total : mode === '0' ? before - total : total

/** What the goods' own page is told. */
export const toldOf = ({ id }: Pick<Product, 'id'>) => record(detailInfo)(special[id]).data.goods

/** Why the goods, or its option, can't lie in the cart so many times. */
function whyNot(product: Product | undefined, { option_id, total, exchange_id }: Pick<CartLine, 'option_id' | 'total' | 'exchange_id'>, hasForm: boolean) {
  if (!product) return '商品已下架'
  const { ext_field, form_data } = toldOf(product)
  const options = optionsOf(product)
  const option = options.find(({ id }) => id === option_id)
  if (options.length && !option) return '请选择商品规格'
  if (product.row.perm_buy === false) return '您暂时没有购买权限'
  if (form_data.id && !hasForm) return '请填写商品表单'
  if (total > (option ?? product).stock) return '库存不足'
  if (exchange_id && total > 1) return '换购商品每单限购1件'
  return ext_field.buy_limit && total > ext_field.max_buy ? `每人限购${ext_field.max_buy}件` : ''
}

/** Goods from abroad travel alone, where merchants have any each merchant's goods too. */
export function parcelOf({ goods_id, store }: Pick<CartLine, 'goods_id' | 'store'>, { shop }: MemberCall) {
  const isAbroad = shop.goods.find(({ id }) => id === goods_id)?.row.type === 13
  return [isAbroad, shop.kind === 'merchants' && mapOf(flag)(shop.settings.plugins).crossBorder && store].join()
}

interface Wanted {
  option_id: string
  total: number
}

function sellerOf(goods_id: string, { shop, storeId }: MemberCall) {
  return { shop: '', chain: storeId, merchants: merchantOf(goods_id).id }[shop.kind]
}

export function changeLine(lines: CartLine[], call: MemberCall, params: Params, { option_id, total }: Wanted) {
  const { goods_id = '', mode = '2', quick_id = '', is_reelect, id, full_exchange_id: exchange_id = '' } = params
  const kind = { goods_id, option_id, quick_id, exchange_id, store: sellerOf(goods_id, call) }
  const replaced = is_reelect ? lines.find(line => line.id === id) : undefined
  const same = lines.find(line => line !== replaced && Object.entries(kind).every(([name, value]) => line[name as keyof typeof kind] === value))
  const after = totalAfter(same?.total ?? 0, mode, total)
  const form = JSON.stringify(inside(params, 'form_data'))
  const reason = after > 0 && whyNot(call.shop.goods.find(product => product.id === goods_id), { ...kind, total: after }, form !== '{}' || Boolean(same))
  if (reason) return reason

  if (same) {
    same.total = after
  }
  else if (after > 0) {
    const selected = lines.every(line => !line.selected || line.quick_id !== quick_id || parcelOf(line, call) === parcelOf(kind, call))
    lines.splice(replaced ? lines.indexOf(replaced) : 0, 0, { id: String(9001 + made++), ...kind, total: after, selected, form })
  }
  const left = lines.filter(line => line.total > 0 && line !== replaced)
  lines.splice(0, Infinity, ...left)
}

serveMember(goodApi.changeCartNum, (params, call) => {
  const reason = changeLine(cartOf(call.member), call, params, { option_id: params.option_id || '0', total: Number(params.total) })
  return reason ? refuse(reason) : {}
})

/** All that was chosen of a wholesale goods, or nothing of it. */
serveMember(goodApi.wholesaleCartNum, (params, call) => {
  const wanted: Wanted[] = JSON.parse(params.change_data ?? '[]')
  const lines = structuredClone(wholesaleOf(call.member))
  const reason = wanted.map(one => changeLine(lines, call, params, { option_id: String(one.option_id), total: Number(one.total) })).find(Boolean)
  if (reason || !wanted.length) return refuse(reason || '请选择规格数量')
  wholesaleOf(call.member).splice(0, Infinity, ...lines)
  return {}
})

/** The form of a goods that is ordered at once waits for the order. */
serveMember(orderApi.submitGoodsForm, ({ form_id, content }) => form_id && content ? {} : refuse('表单内容有误'))
