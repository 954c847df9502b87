import type { Answer } from '@/api/http/operation'
import type { Decoration, PageType } from '@/api/records/decoration'
import { decorateApi } from '@/api/decorateApi'
import { chosenStore } from '@/api/http/headers'
import { PAGE_TYPE_COMMISSION, PAGE_TYPE_DIY, PAGE_TYPE_MERCHANT } from '@/api/records/decoration'
import { getStorage, setStorage } from '@/platform/expiringStorage'
import { config } from '@/settings'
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
}

type DecorationAnswer = Answer<{ page?: Decoration }>

const HALF_HOUR = 1800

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
  const answer = await decorateApi.decorateNewIndex({ type, ...(wanted && { id: wanted }), ...useSettingStore().locationPosition }, { errorToast: false })
  // The commission centre looks the same in every shop; the server only says who may see it.
  return type === PAGE_TYPE_COMMISSION && !answer.error ? { ...answer, page: defaultPageInfo } : answer
}

/** A page as the shop designed it. Good answers serve for half an hour, to the same buyer in the same store. */
export async function fetchDecoration({ type, id, previewId, isTab }: DecorationRequest, fresh = false): Promise<DecorationAnswer> {
  const name = `decorate_${type}_${id ?? 0}`
  const asker = viewer()
  const kept = getStorage<{ viewer: string, answer: DecorationAnswer } | null>(config.shop_id, name, null)
  if (!fresh && !previewId && kept?.viewer === asker) return kept.answer

  const answer = await askForPage({ type, id, previewId }).catch(({ message }: Error): DecorationAnswer => ({ error: 1, message }))
  const keep = !answer.error && answer.page && !previewId && (type !== PAGE_TYPE_DIY || isTab)
  if (keep) setStorage(config.shop_id, name, { viewer: asker, answer }, HALF_HOUR)
  return answer
}
