import type { Reward } from '@/api/records/reward'
import type { Popup } from '@/composables/usePopupQueue'
import { ok } from '@/api/http/operation'
import { memberApi } from '@/api/memberApi'
import { overlay } from '@/composables/usePopupQueue'
import { giftOf, RED_PACKET } from '@/rules/reward/giftOf'
import { useMemberStore } from '@/store/member'
import { useSettingStore } from '@/store/setting'

/** When a shop rewards an order: it chooses one of them for shopping, by this number; consumption may be rewarded at both. */
const moments = { paid: '0', received: '1' }
type Moment = keyof typeof moments

async function shoppingReward(order_id: string, moment: Moment) {
  const reward = await useMemberStore().sendShoppingReward(order_id)
  return reward?.send_type === moments[moment] ? reward : null
}

async function consumeReward(order_id: string) {
  const answer = await memberApi.getConsumeRewardActivity({ order_id }, { errorToast: false }).catch(() => null)
  return answer && ok(answer) ? answer : null
}

/** `scene` is what their red packets are for, by the server's number. */
const kinds = [
  { type: 'shoppingReward', scene: 11, claim: shoppingReward },
  { type: 'consumeReward', scene: 12, claim: consumeReward },
] as const

async function redPacketIn({ reward_array, log_id: scene_id }: Reward, scene: number) {
  const answer = reward_array.includes(RED_PACKET) ? await memberApi.getNoRedpacket({ scene_id, scene }).catch(() => null) : null
  return answer && ok(answer) ? answer.list[0] : undefined
}

/** Claims at once what the shop gives for an order. The pop-ups show each reward, and then the red packet in it. */
export function rewardsFor(order_id: string, moment: Moment): Popup[] {
  const setting = useSettingStore()
  return kinds.filter(({ type }) => setting.hasPlugin(type)).map(({ type, scene, claim }) => {
    const claimed = claim(order_id, moment)
    return async function* () {
      const reward = await claimed
      if (!reward) return
      const redPacket = redPacketIn(reward, scene)
      const actData = giftOf(type, reward, setting.systemSetting)
      if (actData.contents.length) yield overlay(import('./ActivityModal.vue'), { type, actData })
      const activityData = await redPacket
      if (activityData) yield overlay(import('./Redpacket.vue'), { activityType: type, activityData })
    }
  })
}
