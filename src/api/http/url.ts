import type { Params } from './endpoint'
import { config } from '@/settings'

function pairs(value: unknown, name: string): [string, string][] {
  if (value === undefined) return []
  if (value instanceof Object)
    return Object.entries(value).flatMap(([key, inner]) => pairs(inner, name ? `${name}[${key}]` : key))
  return [[name, String(value ?? '')]]
}

/** Form encoding; what is nested goes as `a[b]=1` and `a[0]=1`, what is undefined stays away. */
export const encodeParams = (params: Params) => new URLSearchParams(pairs(params, '')).toString()

/** A path of the server's API as a full address. */
export function getUrl(path: string, params: Params = {}) {
  const query = encodeParams(params)
  return config.base_url + path + (query && (path.includes('?') ? '&' : '?')) + query
}
