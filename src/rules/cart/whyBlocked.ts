import type { CartLine } from '@/api/records/cartLine'

/** Why a line can't be ordered as it is; empty when it can. The first reason counts. */
export function whyBlocked({ is_lose_efficacy, buy_perm, is_reelect, stock }: Partial<Pick<CartLine, 'is_lose_efficacy'>> & Pick<CartLine, 'buy_perm' | 'is_reelect' | 'stock'>) {
  if (is_lose_efficacy) return '商品已下架'
  if (!buy_perm) return '商品权限已变更'
  if (is_reelect) return '重新选择商品规格'
  return stock > 0 ? '' : '商品已售罄'
}
