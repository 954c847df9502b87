/*
 * Looks at each new detail, the first one included, and in a chain shop offers the list of stores
 * when the goods have run out. A renewed answer can therefore ask again.
 */
import type { GoodsPage } from '@/decorator/widgets/detail/goodsPage'
import { watch } from 'vue'
import { STORE_LIST } from '@/router/chainStore'
import { auto } from '@/router/navigate'
import { isActivityGoods } from '@/rules/goods/activities'
import { ask } from '@/runtime/dialog'
import { topPage, useOpenPage } from '@/runtime/pages'
import { useSettingStore } from '@/store/setting'

/** Another store of the chain may still have what is sold out here. */
export function useStoreTip(page: GoodsPage) {
  const openPage = useOpenPage()
  watch(() => page.detail, async ({ activity, data: { goods } }) => {
    // An empty stock isn't enough while buy_button_status is set: then it counts only for goods in
    // an activity.
    const isSoldOut = !goods.stock && (!goods.buy_button_status || isActivityGoods(activity))
    if (!useSettingStore().is_chain_shop || !isSoldOut || topPage() !== openPage) return
    const isWanted = await ask({ title: '提示', text: '当前门店库存不足，是否切换到其他门店？' })
    if (isWanted) await auto({ path: STORE_LIST, query: { goods_id: goods.id, from: 'goods_detail' } })
  }, { immediate: true })
}
