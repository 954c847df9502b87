import type { Answer } from '@/api/http/operation'
import type { Decoration, PageType } from '@/api/records/decoration'
import { decorateApi } from '@/api/decorateApi'
import { chosenStore } from '@/api/http/headers'
import { decoration, PAGE_TYPE_COMMISSION, PAGE_TYPE_DIY, PAGE_TYPE_MERCHANT } from '@/api/records/decoration'
import { maybe, record, text } from '@/common/read'
import { getStorage, setStorage } from '@/platform/expiringStorage'
import { config } from '@/settings'
import { useLocationStore } from '@/store/location'
import { useLoginStore } from '@/store/login'
import { useSettingStore } from '@/store/setting'
import { defaultPageInfo } from './defaultPageInfo'

export interface DecorationRequest {
  type: PageType
  /** Which of the shop's own pages. */
  id?: string
  /** A design that the shop looks at before it is published. */
  previewId?: string
  /** One of the shop's own pages that the home page shows in a tab; its answer is kept like the home page's. */
  isTab?: boolean
  /** What shows where the shop has designed none. */
  builtIn?: () => Promise<Decoration>
}

export type DecorationAnswer = Answer<{ page?: Decoration }>

const HALF_HOUR = 1800
/** An older version of the app may have written it. */
const keptPage = record({ viewer: text, page: maybe(decoration) })

/** Members and stores may get pages of their own; and the shop may have changed them since. */
function viewer() {
  const { isLogin, userInfo } = useLoginStore()
  // Who has just logged in isn't known by name yet, and shares an answer with nobody.
  const buyer = isLogin ? userInfo.id ?? Date.now() : 'guest'
  return [buyer, chosenStore(), useSettingStore().diypage_index_update_time].join('@')
}

async function askForPage({ type, id, previewId }: DecorationRequest): Promise<DecorationAnswer> {
  if (type === PAGE_TYPE_MERCHANT) return (await import('./merchantPage')).merchantPage(id)
  const wanted = previewId?.replace('/', '') ?? id
  if (type === PAGE_TYPE_DIY && !wanted) return { error: 0 }
  const answer = await decorateApi.decorateNewIndex({ type, ...(wanted && { id: wanted }), ...useLocationStore().locationPosition }, { errorToast: false })
  // The commission centre looks the same in every shop; the server only says who may see it.
  if (type === PAGE_TYPE_COMMISSION && !answer.error) return { ...answer, page: defaultPageInfo }
  // A page without a single widget is as good as none.
  return answer.page?.content.length ? answer : { ...answer, page: undefined }
}

/** A page as the shop designed it. Good answers serve for half an hour, to the same buyer in the same store. */
export async function fetchDecoration(request: DecorationRequest, fresh = false): Promise<DecorationAnswer> {
  const { type, id, previewId, isTab, builtIn } = request
  const name = `decorate_${type}_${id ?? 0}`
  const asker = viewer()
  const kept = keptPage(getStorage(config.shop_id, name, null))
  if (!fresh && !previewId && kept.page && kept.viewer === asker) return { error: 0, page: kept.page }

  const answer = await askForPage(request).catch(({ message }: Error): DecorationAnswer => ({ error: 1, message }))
  const keep = !answer.error && answer.page && !previewId && (type !== PAGE_TYPE_DIY || isTab)
  if (keep) setStorage(config.shop_id, name, { viewer: asker, page: answer.page }, HALF_HOUR)
  return answer.error || answer.page ? answer : { ...answer, page: await builtIn?.() }
}
