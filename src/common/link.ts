import type { RouteTarget } from './route'
import { config } from '@/settings'
import { cut } from './text'
import { readJson } from './value'

type Query = Record<string, string>

export const isWebAddress = (text: string) => /^https?:\/\//i.test(text)

function decode(text: string) {
  try {
    return decodeURIComponent(text)
  }
  catch {
    return text
  }
}

/** Links pass through many hands, and each may have encoded them once more. */
export function decodeString(text: string): string {
  const decoded = decode(text)
  return decoded === text ? text : decodeString(decoded)
}

/** The record in a link parameter, however often that was encoded; an empty one when there is none. */
export function decodeJSON(text: string): Record<string, unknown> {
  const value = readJson<unknown>(text, null)
  if (value instanceof Object) return { ...value }
  const decoded = decode(text)
  return decoded === text ? {} : decodeJSON(decoded)
}

const pairs = (text: string): Query => Object.fromEntries(text.split('&').filter(Boolean).map(pair => cut(pair, '=')))

function readQuery(text: string): Query {
  return Object.fromEntries(Object.entries(pairs(text)).map(([name, value]) => [decode(name), decode(value)]))
}

/** What the scene of an entry link or of a printed code says. */
export const readScene = (text: string) => pairs(decodeString(text))

export function createQueryParams(query: Record<string, string | number>) {
  return Object.entries(query).map(pair => pair.map(encodeURIComponent).join('=')).join('&')
}

/** The parts of an address. Values stay as they are written: the secrets of scanned codes go to the server like that. */
export function getQueryParams(href: string) {
  const [path, hash] = cut(href, '#')
  const [beforeQuery, search] = cut(path, '?')
  const [host = ''] = /^https?:\/\/[^/&]*/i.exec(beforeQuery) ?? []
  return {
    href,
    path,
    host,
    pathname: beforeQuery.slice(host.length),
    search,
    query: pairs(search),
    hash: hash && `#${hash}`,
    hashQuery: pairs(cut(hash, '?')[1]),
  }
}

/** Adds parameters to an address; with `inHash`, to the page that its hash names. */
export function addQueryParams(address: string, added: Record<string, string | number>, inHash = false): string {
  const [path, hash] = cut(address, '#')
  if (hash && inHash) return `${path}#${addQueryParams(hash, added)}`
  const [pathname, search] = cut(path, '?')
  const query = createQueryParams({ ...readQuery(search), ...added })
  return pathname + (query && `?${query}`) + (hash && `#${hash}`)
}

/** Takes the query out of a page's path. A link that leads to something else than a page stays a text. */
export function analyseWapPath(link: string | RouteTarget): string | Required<RouteTarget> {
  if (typeof link === 'string') return link.startsWith('/') ? analyseWapPath({ path: link }) : link
  const [path, search] = cut(link.path, '?')
  return { path, query: { ...readQuery(search), ...link.query } }
}

/** A page of the shop's web app, for codes that other phones scan. */
export function getPreviewH5Url(wapUrl: string, path: string, query: Record<string, string | number> = {}) {
  return `${wapUrl}${path}?${createQueryParams(query)}`
}

/** The mall's web address, from that of its API. */
export const getWapUrl = () => /^.*?(?=\/api)/.exec(config.base_url)?.[0] ?? ''
