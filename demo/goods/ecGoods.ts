/*
 * Tells whether a member earns by sharing, and describes a goods for sale through another channel
 * with the commission it brings. Prices and commission come from the same product, so they move
 * together.
 */
import { ecApi } from '@/api/ecApi'
import { refuse, serve, serveMember } from '../server/serve'

/** Who has ordered something is a distributor, and who has ordered much shares goods too. */
serveMember(ecApi.checkSharer, (_, { member: { id, order_num } }) => ({
  data: { commission: { status: Number(order_num) > 0 ? '1' : 0 }, sharer: Number(order_num) > 10 ? { id } : [] },
}))

serve(ecApi.getEcGoodsDetail, ({ id = '' }, { shop }) => {
  const product = shop.goods.find(product => product.id === id)
  if (!product) return refuse('商品不存在')
  const { title, sub_title, picture, price, options, sales, stock } = product
  // Without options the goods' own price stands in, since Math.min of nothing would be Infinity.
  const prices = options.length ? options.map(({ price }) => price) : [price]
  const [lowest, highest] = [Math.min(...prices), Math.max(...prices)]
  // A tenth, in line with the commission_1 of 10 below. Options from 168 to 728 give 16.80 to
  // 72.80.
  const share = (price: number) => (price / 10).toFixed(2)
  return {
    data: {
      title,
      thumb_list: [`goods/${picture}.png`, `banner-600x600/${picture}/${title}/${sub_title}.png`],
      thumb_img: `goods/${picture}.png`,
      is_multi_spec: options.length ? '1' : 0,
      min_price: lowest.toFixed(2),
      max_price: highest.toFixed(2),
      join_commission: sales > 1000 ? '1' : 0,
      commission_data: { commission_1: '10', commission_price: { price: share(price), min_price: share(lowest), max_price: share(highest) } },
      sales_total: String(Math.round(sales / 8)),
      stock_num: stock,
      detail_content: `<p>${sub_title}</p>`,
      detail_img: [`banner-702x420/${picture}/${title}/视频号同款.png`],
      poster_url: `${shop.settings.shop_domain}/pagesGoods/ecDetail/index?goods_id=${id}&`,
    },
  }
})
