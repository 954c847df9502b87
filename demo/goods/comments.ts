import type { comment } from '@/api/records/comment'
import type { Sent } from '@/common/read'
import { goodApi } from '@/api/goodApi'
import { serve } from '../server/serve'
import { hoursFromNow } from '../server/time'

const PAGE_SIZE = 10

const said: [content: string, level: number | string, picture?: string][] = [
  ['第二次回购了，味道和上次一样好，包装也很用心。', 5, 'wrapped-gift'],
  ['物流很快，第二天就到了。', '5'],
  ['分量比想象中少一点，不过确实新鲜。', 3],
  ['送给爸妈的，他们很喜欢，让我再买两份。', 5, 'smiling-face'],
  ['客服很耐心，问什么都回答得很快，给个好评！', '4'],
]
const buyers = [['木*子', 'cook', '普通会员'], ['匿名用户', '', ''], ['南风知我意', 'farmer', '黄金会员'], ['一颗很长很长名字的栗子同学', 'astronaut', '普通会员']]

/** The more a goods is sold, the more is said of it. */
serve(goodApi.getComments, ({ goods_id, page = 1 }, { shop }) => {
  const product = shop.goods.find(({ id }) => id === goods_id)
  const total = Math.floor((product?.sales ?? 0) / 200)
  const all = Array.from({ length: total }, (_, place): Sent<typeof comment> => {
    const [content, level, picture] = said[place % said.length]!
    const [nickname, avatar, member_level_name] = buyers[place % buyers.length]!
    const images = picture ? [`goods/${picture}.png`, `goods/${product!.picture}.png`] : []
    return {
      id: total - place,
      avatar: avatar && `member/${avatar}.png`,
      nickname,
      member_level_name,
      level,
      create_time: hoursFromNow(-30 * place - 5),
      content,
      option_title: product!.options[place % product!.options.length]?.title ?? '',
      // Older comments hold their pictures as a text.
      images: place % 2 ? JSON.stringify(images) : images,
      reply_content: place % 4 ? '' : '谢谢您的喜欢，期待下次再见！',
    }
  })
  return { total: String(total), list: all.slice((Number(page) - 1) * PAGE_SIZE, Number(page) * PAGE_SIZE) }
})
