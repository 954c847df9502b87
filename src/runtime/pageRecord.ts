import type { Component } from 'vue'
import type { RouteLocationNormalized } from 'vue-router'

export interface PageFile { default: Component }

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
  /** Its own address with another query opens on top of it, not in its place. */
  stacks?: true

  /** Opens whatever the state of shop and buyer. */
  alwaysOpen?: true
  /** Links to it are refused unless the shop has all of them switched on. */
  plugins?: string[]
  /** A switch of the shop: while it is off, home opens in its place. */
  needs?: 'recharge_state' | 'withdraw_state'
  /** Belongs to the commission programme: without one, a page that says so opens in its place. */
  ofCommission?: true
  /** Only for distributors of a commission programme that is open. */
  isUse?: true
  /** Only for staff who verify what was bought. */
  ofStaff?: true
  /** Opens before a store of a chain is chosen. */
  withoutSubShopId?: true
  /** The page's own condition: gives the page that opens in its place. */
  guard?: (to: RouteLocationNormalized) => string | undefined

  needLogin?: true
  /** Opens under the login box; others that need a login wait for it. */
  underLogin?: true
  /** Has its own way to log in, and never shows the login box. */
  noLogin?: true
  /** What a member needs a bound phone for. */
  bindSence?: string
  /** Stays when a phone has to be bound; others lead to the page for that. */
  manualBind?: true

  /** Stays open to guests while the shop audits its members. */
  noAudit?: true
  /** Stays open to a member who still has to fill in the registration form. */
  unregistered?: true
  /** Stays open to a member whose registration waits for the shop, or was refused. */
  unapproved?: true
  /** Neither audit nor registration come before it. */
  skipsAudit?: true
  /** The buyer comes back to it after a registration that came in between. */
  resumes?: true

  /** The way on keeps the store of the goods that it starts from. */
  keepsGoodsStore?: true
  /** What a chat that starts here tells the staff: the parameter that names what the buyer looks at, or the tab. */
  chat?: { id?: string, tab?: string }
  /**
   * The shop's floating buttons: never, as on goods pages, or only where a parameter has the right value.
   * The plain address stands for all values, or for the one that is named.
   */
  layer?: 'never' | 'goods' | { by: string, plain?: string }
}

declare module 'vue-router' {
  interface RouteMeta extends Partial<PageRecord> {
    /** Brings what draws the page. */
    file?: () => Promise<PageFile>
  }
}
