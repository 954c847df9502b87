import type { RouteLocationNormalized } from 'vue-router'
import { useWriteOffStore } from '@/store/writeOff'

/** Staff see an order only with its code, looked up just before. */
export function withCode({ query }: RouteLocationNormalized) {
  const found = useWriteOffStore().info[String(query.qrcode)]
  return found && Object.keys(found).length ? undefined : '/pagesWriteOff/goods/index'
}
