/*
 * Makes up the reviews of a goods from a few fixed texts and buyers. The number of sales decides
 * how many there are, and the position of each decides its text, buyer, age and option, so pages
 * stay consistent between requests.
 */
import type { comment } from '@/api/records/comment'
import type { Sent } from '@/common/read'
import { goodApi } from '@/api/goodApi'
import { serve } from '../server/serve'
import { hoursFromNow } from '../server/time'

const PAGE_SIZE = 10

interface Said {
  content: string
  level: number | string
  /** Beside one of the goods. */
  pictures?: string[]
  reply?: string
}

/**
 * An empty content and reviews without pictures or reply are among them, so that a page meets
 * these cases too.
 */
const said: Said[] = [
  { content: '第二次回购了，味道和上次一样好，包装也很用心。', level: 5, pictures: ['wrapped-gift'], reply: '谢谢您的喜欢，期待下次再见！' },
  {
    content: '给公司茶水间买的，先说结论：值得。\n\n周一下的单，周二上午就到了，外箱没有压痕，里面一层气泡袋一层纸盒，拆起来要花点时间，不过一点都没有坏。同事们试了之后都来问我链接，已经有三个人跟着下单了。\n唯一的小建议是说明书的字太小，我妈看不清，希望下次可以印大一点。客服说会反馈，态度很好。总之是一次很愉快的购物，下个月还会再来。',
    level: '5',
    pictures: ['package', 'office-building', 'thumbs-up', 'party-popper', 'memo'],
  },
  { content: '物流很快，第二天就到了。', level: '4' },
  { content: '分量比想象中少一点，不过确实新鲜。', level: 3, reply: '您好，每份都按净重足量称过。如有疑问请联系客服，我们给您补发。' },
  { content: '送给爸妈的，他们很喜欢，让我再买两份。', level: 5, pictures: ['smiling-face'] },
  { content: '', level: 5 },
]
/**
 * Four buyers against six texts: the same pair comes back only after twelve reviews.
 */
const buyers = [['木*子', 'cook', '普通会员'], ['匿名用户', '', ''], ['南风知我意', 'farmer', '黄金会员'], ['一颗很长很长名字的栗子同学', 'astronaut', '普通会员']]

/** The more a goods is sold, the more is said of it. */
serve(goodApi.getComments, ({ goods_id, page = 1 }, { shop }) => {
  const product = shop.goods.find(({ id }) => id === goods_id)
  // 1260 sales make 6 reviews. An unknown goods makes 0, so the callback below never runs and its
  // product! holds.
  const total = Math.floor((product?.sales ?? 0) / 200)
  const all = Array.from({ length: total }, (_, place): Sent<typeof comment> => {
    const { content, level, pictures, reply } = said[place % said.length]!
    const [nickname, avatar, member_level_name] = buyers[place % buyers.length]!
    // The goods' own picture comes first, but only where the review has pictures at all.
    const images = pictures ? [product!.picture, ...pictures].map(picture => `goods/${picture}.png`) : []
    return {
      id: total - place,
      avatar: avatar && `member/${avatar}.png`,
      nickname,
      member_level_name,
      level,
      create_time: hoursFromNow(-30 * place - 5),
      content,
      option_title: product!.options[place % product!.options.length]?.title ?? '',
      // Some hold their pictures as a text.
      images: place % 2 ? JSON.stringify(images) : images,
      reply_content: reply ?? null,
    }
  })
  // The total counts all reviews, the list holds one page: page 2 is slice(10, 20). Past the end
  // the list is empty.
  return { total: String(total), list: all.slice((Number(page) - 1) * PAGE_SIZE, Number(page) * PAGE_SIZE) }
})
