import type { DesignedPage } from '../decoration'
import { card, shown } from '../goodsCards'

/** The third tab of the home page. */
export default {
  id: '62',
  type: '0',
  common: { title: '茶与咖啡', page_name: '首页 · 茶饮', background_color: '#eff4ec' },
  content: [
    { id: 'picture', style: { paddingleft: '24', paddingtop: '20', radius: '24' }, data: [{ imgurl: 'home/tea-head.png', imgheight: 360, linkurl: '/pagesGoods/goodList/index?category_id=1' }] },
    { id: 'goods', params: { goodstype: '0', goodsdata: '1', cateid: 1, goodsnum: 12, goodssort: '1', ...shown, subTit: '1' }, style: { ...card, liststyle: 'list', margintop: '20' }, data: [{}] },
    { id: 'gotop', style: { top: 32 } },
  ],
} satisfies DesignedPage
