import { computed } from 'vue'
import { useRoute } from 'vue-router'
import { useClock } from '@/composables/useCountdown'
import { useShopFacts } from '@/composables/useShopFacts'
import { teamList } from '@/rules/goods/teamList'
import { useGoodsPage } from '../goodsPage'

/** The groups that the page's buyer can join. Who was asked into one sees no others. */
export function useTeamList() {
  const page = useGoodsPage()
  const shop = useShopFacts()
  const now = useClock()
  const { team_id } = useRoute().query
  return computed(() => {
    const { running } = page.view
    const list = running && teamList(running, shop.value, now.value.getTime())
    return list && team_id ? { ...list, teams: [] } : list
  })
}
