import type { DropShipInfo } from '@/api/records/dropShip'
import { dropShopApi } from '@/api/dropShopApi'
import { ok } from '@/api/http/operation'
import { usePagedList } from '@/composables/usePagedList'
import { back } from '@/router/navigate'
import { useOrderCreateStore } from '@/store/orderCreate'

/** Senders and receivers together, or senders alone. */
type Kind = '0' | '1'

export function useDropRecords(type: Kind) {
  return usePagedList(async page => {
    const answer = await dropShopApi.getDropList({ page, type })
    return ok(answer) ? { rows: answer.data.list, total: answer.data.total } : null
  })
}

/** The order beneath is sent in this name. */
export function chooseDropInfo(drop_ship_info: DropShipInfo) {
  useOrderCreateStore().choose({ drop_ship_info })
  return back()
}
