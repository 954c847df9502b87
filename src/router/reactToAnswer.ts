/*
 * Turns a result code of the server into what the app does: a login box, a toast, a change of page
 * or nothing. reactToAnswer takes the first row of the reactions that names the code and whose
 * condition holds. Delayed steps share one set of waiting names, so that a burst of failed
 * requests moves the buyer once. A code without a fitting row falls back to the server's message,
 * which the caller can silence.
 */
import type { ApiOptions, Envelope } from '@/api/http/endpoint'
import * as codes from '@/api/http/resultCodes'
import { onPhone } from '@/platform/storage'
import { currentRoute, pages, topPage } from '@/runtime/pages'
import { toast } from '@/runtime/toast'
import { useChainShopStore } from '@/store/chainShop'
import { useLoginStore } from '@/store/login'
import { useSettingStore } from '@/store/setting'
import { STORE_LIST } from './chainStore'
import { CLOSE_PAGE } from './guardChain'
import { AUDIT_PAGE, BIND_PAGE, REGISTER_PAGE } from './memberAudit'
import { auto, back, replaceAll } from './navigate'

/**
 * Names of the steps whose timers still run.
 */
const waiting = new Set<string>()

/** Runs the step after a while; what comes in between with the same name is the same event. */
function later(name: string, milliseconds: number, step: () => unknown) {
  // The first call wins. MALL_CLOSE_CODE and MEMBER_AUDIT_NOT_LOGIN share the name 'leave', so
  // whichever comes second within that second is dropped.
  if (waiting.has(name)) return
  waiting.add(name)
  setTimeout(() => {
    // Freed before the step runs, so that a step that throws doesn't block its name for good.
    waiting.delete(name)
    step()
  }, milliseconds)
}

function leadTo(path: string, error: number) {
  // Does nothing when the buyer stands there already; otherwise a request of that very page could
  // open it again and again.
  if (currentRoute()?.path !== path) return replaceAll({ path, query: { from: 'PageBox', error: String(error) } })
}

function chainStoreClosed() {
  useChainShopStore().leave()
  return replaceAll(`${STORE_LIST}?switchChainShop=1`)
}

interface Reaction {
  to: number | number[]
  /** Only then; otherwise the next row that fits reacts. */
  when?: () => boolean
  react: (error: number, message: string | undefined, askedAt: number) => unknown
}

const reactions: Reaction[] = [
  {
    to: codes.NEED_LOGIN_CODE,
    react: (_error, _message, askedAt) => {
      const login = useLoginStore()
      login.setLogin(false)
      // A late answer doesn't bring the box back: with declinedAt at 500, a request asked at 400
      // changes nothing here, one asked at 600 does. On a page marked noLogin the box is set to
      // closed.
      if (askedAt > login.declinedAt) login.setModal(!currentRoute()?.meta.noLogin)
    },
  },
  {
    to: codes.NEED_BIND_MOBILE_CODE,
    react: () => {
      useLoginStore().setBind(false)
      useLoginStore().setModal(true)
    },
  },
  {
    to: codes.MALL_CLOSE_CODE,
    react: (error, message) => later('leave', 1000, () => {
      useSettingStore().closeStatus = true
      toast(message)
      return leadTo(CLOSE_PAGE, error)
    }),
  },
  { to: codes.MEMBER_AUDIT_NOT_LOGIN, react: error => later('leave', 1000, () => leadTo(AUDIT_PAGE, error)) },
  { to: codes.REGISTER_INFO_CODE, react: error => onPhone.read('bindMobile') || leadTo(REGISTER_PAGE, error) },
  {
    to: codes.MEMBER_DELETE_CODE,
    react: (_, message) => {
      toast(message)
      return useLoginStore().logout()
    },
  },
  { to: codes.ALWAYS_TOAST, react: (_, message) => toast(message) },
  {
    to: codes.NO_VIEW_PERM_CODE,
    react: (_, message) => {
      // Remembered now and compared after the wait, so that a buyer who has moved on meanwhile
      // isn't sent back from another page.
      const refused = topPage()
      // Has to stand before later(), which adds the name; after it the toast would never show.
      if (!waiting.has('back')) toast(message)
      later('back', 1500, () => pages.length && topPage() === refused && back())
    },
  },
  { to: codes.CHAIN_SHOP_CLOSE, when: () => useSettingStore().is_chain_shop, react: chainStoreClosed },
  { to: codes.MEMBER_AUDIT_TO_LOGIN, react: () => auto(BIND_PAGE) },
  { to: codes.NO_TOAST, react: () => {} },
]

/** What the app does about a result code, whoever asked. Without a reaction of its own the server's message shows. */
export function reactToAnswer({ error, message }: Envelope, { errorToast }: ApiOptions, askedAt: number) {
  if (!error) return
  // A row whose condition fails is passed over: CHAIN_SHOP_CLOSE outside a chain shop ends at the
  // plain message unless a later row names it.
  const reaction = reactions.find(({ to, when }) => [to].flat().includes(error) && (when?.() ?? true))
  if (reaction) return reaction.react(error, message, askedAt)
  // Only an explicit false silences; undefined still shows the message. A function is asked now,
  // not when the request was made.
  const silent = (typeof errorToast === 'function' ? errorToast() : errorToast) === false
  if (!silent && message !== 'sub-shop-id参数为空') toast(message)
}
