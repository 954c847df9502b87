import type { Decoration, PageType } from '@/api/decoration'
import type { Answer } from '@/api/operation'
import { decorateApi } from '@/api/decorateApi'
import { PAGE_TYPE_DIY } from '@/api/decoration'
import { chosenStore } from '@/api/headers'
import { getStorage, setStorage } from '@/platform/expiringStorage'
import { config } from '@/settings'
import { useLoginStore } from '@/store/login'
import { useSettingStore } from '@/store/setting'

export interface DecorationRequest {
  type: PageType
  /** Which of the shop's own pages. */
  id?: string
  /** A design that the shop looks at before it is published. */
  previewId?: string
}

type DecorationAnswer = Answer<{ page?: Decoration }>

const HALF_HOUR = 1800

/** Members and stores may get pages of their own. */
function viewer() {
  const { isLogin, userInfo } = useLoginStore()
  return `${(isLogin && userInfo.id) || ''}@${chosenStore()}`
}

/** A page as the shop designed it. Good answers serve for half an hour, to the same buyer in the same store. */
export async function fetchDecoration({ type, id, previewId }: DecorationRequest, fresh = false): Promise<DecorationAnswer> {
  const name = `decorate_${type}_${id ?? 0}`
  const asker = viewer()
  const kept = getStorage<{ viewer: string, answer: DecorationAnswer } | null>(config.shop_id, name, null)
  if (!fresh && !previewId && kept?.viewer === asker) return kept.answer

  const wanted = previewId?.replace('/', '') ?? id
  const answer = await decorateApi.decorateNewIndex({ type, ...(wanted && { id: wanted }), ...useSettingStore().locationPosition })
  const keep = !answer.error && answer.page && !previewId && type !== PAGE_TYPE_DIY
  if (keep) setStorage(config.shop_id, name, { viewer: asker, answer }, HALF_HOUR)
  return answer
}
