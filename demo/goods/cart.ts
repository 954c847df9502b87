import { goodApi } from '@/api/goodApi'
import { perMember } from '../members/members'
import { serve } from '../server/serve'

interface CartLine {
  goods_id: string
  option_id: string
  total: number
}

export const cartOf = perMember('cart', (): CartLine[] => [])
export const wholesaleOf = perMember('wholesale', (): CartLine[] => [])

const count = (lines: CartLine[]) => lines.reduce((sum, { total }) => sum + total, 0)

serve(goodApi.getCartNum, (_, { member }) => ({ count: member ? count(cartOf(member)) : 0 }))
serve(goodApi.getWholesaleNum, (_, { member }) => ({ count: member ? count(wholesaleOf(member)) : 0 }))
