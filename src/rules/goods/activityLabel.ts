import type { ActivityName } from './activities'
import { staticImg } from '@/api/http/media'
import { same } from '@/common/value'
import { useSettingStore } from '@/store/setting'
import { getActivityName } from './activities'

interface LabelledGoods {
  ext_field?: { title_tag?: string, title_tag_color?: string }
  activities?: Partial<Record<ActivityName, { inner_type?: number | string }>>
}

/** The badge of each activity: its word, an icon or a picture, and a style class. */
const badges: Partial<Record<ActivityName | '', { act: string, icon?: string, src?: string, css: string }>> = {
  seckill: { act: '秒杀', icon: 'icon-m-shandian', css: 'seckill-tag' },
  presell: { act: '预售', src: staticImg('goods/4.png'), css: 'hot' },
  workDiscount: { act: '好友价', css: 'workDiscount-tag' },
  groups: { act: '拼团', icon: 'icon-m-pintuan2-1', css: 'groups-tag' },
  groupsRebate: { act: '拼团返利', icon: 'icon-m-pintuan2-1', css: 'groups-tag' },
  groupsFission: { act: '拼团免单', icon: 'icon-m-miandan', css: 'groups-fission-tag' },
}

/** The word that takes the place of the badge's usual one. */
function specialWord(activity: ActivityName | '', { activities }: LabelledGoods) {
  if (activity === 'workDiscount' && same(activities?.workDiscount?.inner_type, 0)) return '群友价'
  if (activity === 'groupsFission') return useSettingStore().systemSetting.groups_fission?.pintuanmiandan
}

/** What a goods card says of the goods: the shop's own tag with its colour, and the badge of its activity. */
export function getActNameText(goods: LabelledGoods) {
  const { title_tag, title_tag_color } = goods.ext_field ?? {}
  const activity = getActivityName(goods.activities)
  const { act = '', icon = '', src = '', css = '' } = badges[activity] ?? {}
  return { text: title_tag || '', bg: title_tag_color || '#FF3C29', act: specialWord(activity, goods) || act, icon, src, css }
}
