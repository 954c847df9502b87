/*
 * Answers the request for a list of articles from a fixed set that is built once, when the module
 * loads. Two builders fill it: stories of type "0", and activities of type "1", which are stories
 * with times, a place and head counts on top. The handler filters the set by type, ids and groups,
 * sorts it and cuts it to the page size; when nothing is left, it refuses.
 */
import type { article } from '@/api/records/article'
import type { Sent } from '@/common/read'
import { generalApi } from '@/api/generalApi'
import { listOf } from '../server/params'
import { refuse, serve } from '../server/serve'
import { hoursFromNow } from '../server/time'

const NOTHING_FOUND = 200705

interface Article extends Sent<typeof article> {
  id: string
  type: string
  group_id: string
}

function story(id: string, group_id: string, title: string, cover: string, read_number: number, thumps_up_number: number): Article {
  return { id, type: '0', group_id, title, cover, read_number: String(read_number), thumps_up_number }
}

/**
 * The figures follow from the number who joined: 46 give 1380 reads and Math.round(11.5) = 12
 * signed in today. The end is 72 hours after the start, so a start of -24 ends at 48.
 */
function activity(id: string, title: string, cover: string, hours: number, place: string, joined: number): Article {
  return {
    ...story(id, '3', title, cover, joined * 30, joined),
    type: '1',
    activity_start_time: hoursFromNow(hours),
    activity_end_time: hoursFromNow(hours + 72),
    province: '浙江省',
    city: '杭州市',
    area: '西湖区',
    detail: place,
    join_activity_count: joined,
    today_sign_activity_count: Math.round(joined / 4),
  }
}

const articles = [
  story('1', '1', '一杯好茶的水温：龙井 80 度，岩茶 100 度', 'goods/teapot.png,goods/teacup-without-handle.png,goods/leaf-fluttering-in-wind.png', 3260, 128),
  story('2', '1', '手冲咖啡入门，从一只滤杯开始', 'goods/hot-beverage.png,goods/cup-with-straw.png,goods/glass-of-milk.png', 2108, 96),
  story('3', '2', '车厘子怎么挑：看梗、看色、看硬度', 'goods/cherries.png,goods/strawberry.png,goods/grapes.png', 5412, 301),
  story('4', '2', '十分钟的晚餐，一口锅就够', 'goods/shallow-pan-of-food.png,goods/cooking.png,goods/egg.png', 1874, 77),
  story('5', '2', '把阳台变成小菜园', 'goods/potted-plant.png,goods/tomato.png,goods/herb.png', 986, 54),
  activity('11', '周末茶会 · 春茶品鉴', 'banner-702x320/teapot/周末茶会/一起喝头采的龙井.png', -24, '茶博路 88 号', 46),
  activity('12', '亲子烘焙课 · 手工曲奇', 'banner-702x320/cookie/亲子烘焙/把曲奇带回家.png', 48, '湖滨路 18 号', 28),
  activity('13', '山野露营之夜', 'banner-702x320/tent/去山野住一晚/帐篷已经搭好.png', 96, '龙坞茶镇', 63),
]

serve(generalApi.getArticleList, params => {
  const [ids, groups] = [listOf(params, 'id'), listOf(params, 'group_id')]
  const field = params.field === 'read_number' ? 'read_number' : 'thumps_up_number'
  // Ids that were asked for set the order: 4 and 1 give story 4 first, though story 1 has more
  // thumbs up. Without ids the highest count leads. The filter makes a new array, so sorting
  // leaves the set as it was.
  const found = articles
    .filter(({ id, type, group_id }) => type === params.type && (!ids.length || ids.includes(id)) && (!groups.length || groups.includes(group_id)))
    .sort((one, other) => ids.length ? ids.indexOf(one.id) - ids.indexOf(other.id) : Number(other[field]) - Number(one[field]))
  // A missing or zero pagesize turns into undefined, with which slice returns the whole list.
  return found.length ? { list: found.slice(0, Number(params.pagesize) || undefined) } : refuse('暂无文章', NOTHING_FOUND)
})
