/*
 * Generates a very long page by repeating one group of four widgets ten times: heading, picture,
 * goods list and gap. Each round moves on by 50 goods and takes the next list style.
 */
import type { DesignedPage } from '../decoration'
import { products } from '../../goods/goods'
import { heading } from '../heading'

/**
 * Ten rounds go through these five styles twice; round index 7 uses 7 % 5 = 2, 'block three',
 * under the heading 351 to 400.
 */
const styles = ['block two', 'list', 'block three', 'waterfall', 'block one']
const look = { buystyle: 'buybtn-5', buybtncolor: '#ff3c29', titlecolor: '#212121', pricecolor: '#ff3c29', productpricecolor: '#969696', salescolor: '#969696', background: '#ffffff', margintop: 20, marginleft: 24, radius: 16 }
const params = { goodstype: '0', goodsdata: '0', showprice: '1', showproductprice: '1', showsales: '1', marketShow: '1', titleLabel: '1', subTit: '1' }

/** The shop's goods one after another, from the first again after the last. */
function fifty(from: number) {
  // The remainder wraps the index: with 40 products, fifty(50) would begin at index 10. The list
  // must not be empty, or the remainder is NaN and reading id throws.
  return Array.from({ length: 50 }, (_, index) => products[(from + index) % products.length]!).map(({ id }) => ({ id, gid: id }))
}

/** "/pagesCustom/index/index?pageId=32": 40 widgets and 500 goods, to see how a long page scrolls. */
export default {
  id: '32',
  type: '0',
  common: { title: '全部好物', page_name: '五百件商品', background_color: '#f6f6f4' },
  content: Array.from({ length: 10 }, (_, index) => [
    heading(`好物 ${index * 50 + 1} 至 ${index * 50 + 50}`),
    { id: 'picture', style: { paddingleft: '24', radius: '16' }, data: [{ imgurl: 'banner-702x330/teapot/春日品茶会/每周六下午两点.png', imgheight: 330 }] },
    { id: 'goods', params, style: { ...look, liststyle: styles[index % styles.length] }, data: fifty(index * 50) },
    { id: 'blank', style: { height: 24 } },
  ]).flat(),
} satisfies DesignedPage
