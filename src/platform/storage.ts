/** What buyers looked for: goods, and orders of their own. */
export type SearchHistory = 'searchKeyHistory' | 'searchOrderHistory'

/** What survives restarts of the app. */
type PhoneKey
  = | 'session-id'
    | 'memberId'
    /** The chosen store of a chain. */
    | 'sub_shop_id'
    /** "1" while the chain has no store that this buyer could choose. */
    | 'noChainShop'
    /** The store of the goods that the buyer came from; "0" for none. */
    | 'sub_shop_info'
    /** The merchant that was visited last. */
    | 'merchant__id'
    /** "20" while the shop looks at a member's registration, "40" when it was refused. */
    | 'auditStatus'
    /** A phone is being bound: neither the audit nor the registration form comes in between. */
    | 'bindMobile'
    /** The application as a verifier that goes on once a phone is bound. */
    | 'bindVerify'
    | 'lat'
    | 'lng'
    | 'showCity'
    | 'show_privacy'
    | 'push-client-id'
    /** What was searched for, oldest first, as a JSON text. */
    | SearchHistory
    /** What the coupon gives whose goods the buyer was last led to. */
    | 'coupon_desc'
    /** Until when a member, by id, doesn't want to see the follow bar. */
    | `bar_closetime${string}`
    /** With an expiry, by the shop's id. */
    | `${string}_${number}`

/** What lives for one run of the app, reloads included. */
export type RunKey
  = | 'inviter-id'
    | 'inviter-rid'
    | 'inviter-fcid'
    | 'ce-id'
    | 'ce-inviter-id'
    /** The article through which the buyer came. */
    | 'article_id'
    /** The member has seen the notice about the audit. */
    | 'notice'
    /** The history entry with which the app began. */
    | 'root-position'
    | 'framed-root-position'
    /** What the stores carry over a reload. */
    | 'store_'
    | `${string}_${number}`

/** Texts by key. A browser may forbid or fill up its storage; then what is written lasts for this run. */
function textStore<Key extends string>(open: () => Storage) {
  const kept = new Map<Key, string>()
  return {
    read(key: Key): string | null {
      if (kept.has(key)) return kept.get(key)!
      try {
        return open().getItem(key)
      }
      catch {
        return null
      }
    },
    write(key: Key, value: unknown) {
      const text = String(value)
      try {
        open().setItem(key, text)
        kept.delete(key)
      }
      catch {
        kept.set(key, text)
      }
    },
    remove(key: Key) {
      kept.delete(key)
      try {
        open().removeItem(key)
      }
      catch {}
    },
  }
}

export const onPhone = textStore<PhoneKey>(() => window.localStorage)
export const inThisRun = textStore<RunKey>(() => window.sessionStorage)
