import 'vue-router'

/** What the app knows of a page before it opens. */
export interface PageRecord {
  path: string
  /** The title bar's text until the page sets another. */
  bar?: string
  /** The title of a share that has none of its own; `bar` when not given. */
  title?: string
  barText?: 'white'
  barColor?: string
  /** The page draws its own title bar. */
  ownBar?: true
  pullDown?: true
  needLogin?: true
  /** Only for distributors of a commission programme that is open. */
  isUse?: true
  /** What a member needs a bound phone for. */
  bindSence?: string
  /** Opens before a store of a chain is chosen. */
  withoutSubShopId?: true
  /** Stays open to guests while the shop audits its members. */
  noAudit?: true
}

declare module 'vue-router' {
  interface RouteMeta extends Partial<PageRecord> {}
}
