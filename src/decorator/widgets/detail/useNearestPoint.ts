import { ref, watch } from 'vue'
import { goodApi } from '@/api/goodApi'
import { ok } from '@/api/http/operation'
import { useLocationStore } from '@/store/location'
import { useGoodsPage } from './goodsPage'

/** The place nearest to the buyer where the goods can be fetched; empty until it is known. `isWanted` keeps the phone from being asked in vain. */
export function useNearestPoint(isWanted: () => boolean) {
  const { id, sub_shop_id } = useGoodsPage().goods
  const title = ref('')

  async function find() {
    const location = useLocationStore()
    const point = await location.getMapLocation()
    const position = { lng: String(point?.longitude ?? ''), lat: String(point?.latitude ?? '') }
    location.setLocationPosition(position)
    const answer = point && await goodApi.getVerifyPoint({ id, ...position, sub_shop_id: sub_shop_id || undefined }, { errorToast: false })
    if (answer && ok(answer)) title.value = answer.data[0]?.title ?? ''
  }
  watch(isWanted, wanted => wanted && !title.value && find().catch(() => {}), { immediate: true })
  return title
}
