import { ok } from '@/api/http/operation'
import { memberApi } from '@/api/memberApi'

/** What a red packet is for, by the server's number. */
const scenes: Record<string, string> = {
  10: 'groupReward',
  11: 'shoppingReward',
  12: 'consumeReward',
  14: 'performanceAward',
  15: 'inviterReward',
}

/** The red packets that this member has not received yet, as `Redpacket` takes them; null without any. */
export async function waitingRedPackets() {
  const answer = await memberApi.getNoRedpacket({ page: 1, pageSize: 20 })
  const list = ok(answer) ? answer.list : []
  const [first] = list
  return first ? { activityType: scenes[first.scene], activityData: first, redpackNum: list.length } : null
}
