import type { LocationQuery } from 'vue-router'
import { decodeJSON, decodeString, readScene } from '@/common/link'
import { record, text } from '@/common/read'

const named = record({ goods_id: text, wxref: text, scene: text, custom_params: text, free_goods_code: text, card_id: text, option_id: text })
const custom = record({ inviter_id: text, liverId: text })

/** Which goods a link means, and who brought the buyer: printed codes and live rooms write it in ways of their own. */
export function goodsLink(query: LocationQuery) {
  const { scene, wxref, free_goods_code, card_id, option_id, ...link } = named(query)
  const coded = named(readScene(scene))
  const { inviter_id, liverId } = custom(decodeJSON(link.custom_params || coded.custom_params))
  const [, referred = ''] = /.\?goods_id=(\d+)/.exec(decodeString(wxref)) ?? []
  return {
    id: link.goods_id || coded.goods_id || referred,
    inviter_id,
    room_id: liverId || undefined,
    /** A member card gives the goods away. */
    free_goods: free_goods_code ? { free_goods_code, member_card_id: card_id, member_card_option_id: option_id } : {},
  }
}
