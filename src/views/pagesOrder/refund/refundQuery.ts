import { useRoute } from 'vue-router'

/** What an after-sale is about: an order, or one of its goods. Further names are taken from the address too. */
export function useRefundQuery(...names: string[]): Record<string, string> {
  const { query } = useRoute()
  return Object.fromEntries(['order_id', 'order_goods_id', ...names].flatMap(name => query[name] ? [[name, String(query[name])]] : []))
}
