/*
 * Reads the page's address once, at setup, and hands back the holder of the answer to a goods
 * detail request built from it. A page that comes into view and a change of the login state both
 * go through the same renewal.
 */
import { watch } from 'vue'
import { useRoute } from 'vue-router'
import { goodApi } from '@/api/goodApi'
import { INVALID_GOODS_CODE } from '@/api/http/resultCodes'
import { useAnswer } from '@/composables/useAnswer'
import { inThisRun } from '@/platform/storage'
import { HOME } from '@/router/home'
import { replace } from '@/router/navigate'
import { onPageShow, topPage, useOpenPage } from '@/runtime/pages'
import { useLoginStore } from '@/store/login'
import { useSettingStore } from '@/store/setting'
import { goodsLink } from './goodsLink'

/** The goods that the page's address names, asked for again when the page comes back into view and when the buyer logs in. */
export function useGoods() {
  const openPage = useOpenPage()
  const { inviter_id, free_goods, ...link } = goodsLink(useRoute().query)
  if (inviter_id) inThisRun.write('inviter-id', inviter_id)

  const source = useAnswer(async () => {
    const answer = await goodApi.goodDetail({ ...link, ...free_goods })
    // The answer can arrive after the buyer has moved on, so the page is replaced only while it is
    // still the top one.
    if (answer.error === INVALID_GOODS_CODE && topPage() === openPage)
      void replace(useSettingStore().is_chain_shop ? HOME : '/pagesGoods/invalid/index')
    return answer
  })
  // Does nothing until there is an answer, so a show or a login before then adds no second
  // request.
  const renew = () => source.answer && source.load()
  onPageShow(renew)
  watch(() => useLoginStore().isLogin, renew)
  return source
}
