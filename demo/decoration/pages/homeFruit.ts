import type { DesignedPage } from '../decoration'
import { card, shown } from '../goodsCards'

/** The second tab of the home page. */
export default {
  id: '61',
  type: '0',
  common: { title: '时令鲜果', page_name: '首页 · 鲜果', background_color: '#fbf3e8' },
  content: [
    { id: 'picture', style: { paddingleft: '24', paddingtop: '20', radius: '24' }, data: [{ imgurl: 'home/orchard-head.png', imgheight: 360, linkurl: '/pagesGoods/goodList/index?category_id=31' }] },
    { id: 'goods', params: { goodstype: '0', goodsdata: '1', cateid: 31, goodsnum: 12, goodssort: '1', ...shown }, style: { ...card, margintop: '20' }, data: [{}] },
    { id: 'gotop', style: { top: 32 } },
  ],
} satisfies DesignedPage
