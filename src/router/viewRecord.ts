import type { RouteLocationNormalized } from 'vue-router'
import { loginApi } from '@/api/loginApi'
import { onPhone } from '@/platform/storage'

let last = ''

/** The merchant of the mall whose page it is. A goods tells that by itself. */
function merchantOf({ path, query }: RouteLocationNormalized) {
  if (path === '/pagesMerchant/index/index') return query.shop ?? onPhone.read('merchant__id')
  return path === '/pagesGoods/detail/index' ? undefined : query.sub_shop_id
}

/** Tells the shop which page is seen; the same one twice in a row counts once. */
export function viewRecord(route: RouteLocationNormalized) {
  const { path: page, query } = route
  const sub_shop_id = merchantOf(route)
  const record = { page, ...(Object.keys(query).length && { params: query }), ...(sub_shop_id && { sub_shop_id }) }
  if (JSON.stringify(record) === last) return
  last = JSON.stringify(record)
  return loginApi.viewRecord(record, { errorToast: false })
}
