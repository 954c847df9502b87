import type { MallMember } from '../members/members'
import type { Params } from '../server/params'
import type { Shop } from '../shop/shop'
import type { Product } from './goods'
import { goodApi } from '@/api/goodApi'
import { orderApi } from '@/api/orderApi'
import { detailInfo } from '@/api/records/goodsDetail'
import { record } from '@/common/read'
import { perMember } from '../members/members'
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
  /** Of the quick purchase that it belongs to. */
  quick_id: string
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
const toldOf = ({ id }: Product) => record(detailInfo)(special[id]).data.goods

/** Why the goods, or its option, can't lie in the cart so many times. */
function whyNot(product: Product | undefined, option_id: string, total: number, hasForm: boolean) {
  if (!product) return '商品已下架'
  const { ext_field, form_data } = toldOf(product)
  const options = optionsOf(product)
  const option = options.find(({ id }) => id === option_id)
  if (options.length && !option) return '请选择商品规格'
  if (product.row.perm_buy === false) return '您暂时没有购买权限'
  if (form_data.id && !hasForm) return '请填写商品表单'
  if (total > (option ?? product).stock) return '库存不足'
  return ext_field.buy_limit && total > ext_field.max_buy ? `每人限购${ext_field.max_buy}件` : ''
}

interface Wanted {
  option_id: string
  total: number
}

function changeLine(lines: CartLine[], shop: Shop, params: Params, { option_id, total }: Wanted) {
  const { goods_id = '', mode = '2', quick_id = '', is_reelect, id } = params
  const replaced = is_reelect ? lines.find(line => line.id === id) : undefined
  const same = lines.find(line => line !== replaced && line.goods_id === goods_id && line.option_id === option_id && line.quick_id === quick_id)
  const after = totalAfter(same?.total ?? 0, mode, total)
  const form = JSON.stringify(inside(params, 'form_data'))
  const reason = after > 0 && whyNot(shop.goods.find(product => product.id === goods_id), option_id, after, form !== '{}' || Boolean(same))
  if (reason) return reason

  const line = same ?? { id: String(9001 + made++), goods_id, option_id, total, quick_id, form }
  line.total = after
  const others = lines.filter(other => other !== replaced && other !== line)
  lines.splice(0, Infinity, ...after > 0 ? [line] : [], ...others)
}

serveMember(goodApi.changeCartNum, (params, { member, shop }) => {
  const reason = changeLine(cartOf(member), shop, params, { option_id: params.option_id || '0', total: Number(params.total) })
  return reason ? refuse(reason) : {}
})

/** All that was chosen of a wholesale goods, or nothing of it. */
function changeWholesale(member: MallMember, shop: Shop, params: Params) {
  const wanted: Wanted[] = JSON.parse(params.change_data ?? '[]')
  const lines = structuredClone(wholesaleOf(member))
  const reason = wanted.map(one => changeLine(lines, shop, params, { option_id: String(one.option_id), total: Number(one.total) })).find(Boolean)
  if (reason || !wanted.length) return refuse(reason || '请选择规格数量')
  wholesaleOf(member).splice(0, Infinity, ...lines)
  return {}
}
serveMember(goodApi.wholesaleCartNum, (params, { member, shop }) => changeWholesale(member, shop, params))

/** The form of a goods that is ordered at once waits for the order. */
serveMember(orderApi.submitGoodsForm, ({ form_id, content }) => form_id && content ? {} : refuse('表单内容有误'))
