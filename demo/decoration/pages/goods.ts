/*
 * Builds a demo page that shows the same goods in one list style after another, so the looks can
 * be compared. A title stands above each section, and goods() lays the few settings a section
 * changes over the shared params and style. Lists that name no goods of their own all show the
 * same picked set. Groupsgoods, pictures2 and swipergoods are written out in full, because they
 * take other settings than a plain list. The last two lists pass a single empty object as data and
 * describe what they want through params.
 */
import type { DesignedPage } from '../decoration'
import { picked } from '../goodsCards'

/**
 * Every section title gets the same colour and padding, so the sections differ by nothing but
 * their text and the widget below.
 */
const title = (text: string) => ({ id: 'title', params: { title: text, showTitle: '1' }, style: { color: '#212121', paddingtop: '32', paddingleft: '24', paddingbottom: '16' } })

/** One of each: options, wholesale, sold out, on request, for members alone, with a commission, in activities. */
const kinds = picked(101, 108, 208, 804, 808, 206, 403, 301, 402)

/**
 * The defaults describe a plain list that does not scroll sideways. Switches come as strings in
 * some places and as numbers in others, such as showprice '1' beside showproductprice 1, and a
 * comparison by strict equality would treat the two differently.
 */
const params = { goodstype: '0', goodsdata: '0', goodsscroll: '0', showprice: '1', showproductprice: 1, showsales: '1', marketShow: '1', titleLabel: '1', subTit: '1', componentbg: '0' }
const style = { liststyle: 'block two', buystyle: 'buybtn-5', buybtncolor: '#ff3c29', titlecolor: '#212121', pricecolor: '#ff3c29', productpricecolor: '#969696', salescolor: '#969696', background: '#ffffff', marginleft: '24', radius: 16 }
/**
 * Overrides are spread after the defaults, so a key named in more wins and the rest stay. With {
 * params: { goodsscroll: 1 } } the default '0' becomes 1 while showprice remains '1'. The merge is
 * one level deep: a nested value such as advsList replaces the whole value under its key.
 */
function goods(more: { params?: object, style?: object, data?: object[] }) {
  // The fallback applies when data is left out, not when it is empty: [] would stay an empty list,
  // and [{}] goes through as one blank entry.
  return { id: 'goods', params: { ...params, ...more.params }, style: { ...style, ...more.style }, data: more.data ?? kinds }
}

/** "/pagesCustom/index/index?pageId=31": lists of goods in each style. */
export default {
  id: '31',
  type: '0',
  common: { title: '商品列表', page_name: '商品组件', background_color: '#f6f6f4' },
  content: [
    title('两列'),
    goods({}),
    title('一列'),
    goods({ params: { showicon: '1', productpricetext: '原价' }, style: { liststyle: 'block one', buystyle: 'buybtn-2', goodsicon: 'recommand', iconstyle: 'circle', angleColor: '#ff8617' }, data: kinds.slice(0, 3) }),
    title('三列'),
    goods({ style: { liststyle: 'block three', buystyle: 'buybtn-3' } }),
    title('列表'),
    goods({ style: { liststyle: 'list', buystyle: 'buybtn-4' } }),
    title('瀑布流与广告'),
    goods({
      params: {
        showAdvs: '1',
        componentbg: '1',
        advsList: [
          { imgurl: 'banner-340x580/teapot/春茶上市/明前头采，限量开售.png', linkurl: '/pagesGoods/goodList/index?category_id=1' },
          { imgurl: 'banner-340x580/cherries/车厘子/坏果包赔.png', linkurl: '/pagesGoods/goodList/index?category_id=3' },
        ],
      },
      style: { liststyle: 'waterfall', bgcolor: '#fdf0f6' },
    }),
    title('横向滑动'),
    goods({ params: { goodsscroll: 1 } }),
    title('横向滑动的大图'),
    goods({ params: { goodsscroll: '1' }, style: { liststyle: 'block one' } }),
    title('横向滑动的列表'),
    goods({ params: { goodsscroll: '1' }, style: { liststyle: 'list' } }),
    title('拼团商品'),
    {
      id: 'groupsgoods',
      style: { liststyle: 'block two', groupscorner: '#ff8617', productpricecolor: '#969696', pricecolor: '#ff3c29', buybtncolor: '#ff3c29' },
      data: [
        { thumb: 'goods/chestnut.png', title: '迁西板栗仁 100g×6', productprice: '29.90', price: '19.90', bargain: 3 },
        { thumb: 'goods/mango.png', title: '海南贵妃芒 5 斤', productprice: '39.90', price: '29.90', bargain: 5 },
      ],
    },
    title('图片与商品'),
    {
      id: 'pictures2',
      params: { maintext: '茶席小物', subtext: '慢下来，喝杯茶', showmore: '1', linkurl: '/pagesGoods/goodList/index?category_id=1' },
      style: { paddingtop: 20, paddingleft: 24, paddingbottom: 0, radius: 16, background: '#ffffff', maincolor: '#212121', subcolor: '#565656', morecolor: '#565656', titlecolor: '#212121', textcolor: '#969696' },
      data: [['teapot', '紫砂壶', '一壶侍一茶'], ['teacup-without-handle', '品茗杯', '手绘釉下彩'], ['candle', '雪松香薰', ''], ['honey-pot', '土蜂蜜', '一年一割']]
        .map(([picture, title, text]) => ({ imgurl: `goods/${picture}.png`, title, text, linkurl: '/pagesGoods/goodList/index' })),
    },
    {
      id: 'swipergoods',
      params: { maintext: '今日上新', subtext: '每天十点', showtext: '1', btntext: '去看看', linkurl: '/pagesGoods/goodList/index' },
      style: { paddingtop: 20, paddingleft: 24, paddingbottom: 0, radius: 16, titlealign: 'center', background: '#ffffff', maincolor: '#212121', subcolor: '#565656', morecolor: '#ffffff', btnbg: '#ff3c29', titlecolor: '#212121', pricecolor: '#ff3c29' },
      data: picked(102, 503, 804, 808, 302),
    },
    title('积分兑换'),
    goods({ params: { goodstype: 1, creditgoodsdata: '1', goodsnum: 6 }, style: { liststyle: 'block three' }, data: [{}] }),
    title('新品'),
    goods({ params: { goodsdata: '3', goodsnum: 4, goodssort: '1' }, data: [{}] }),
  ],
} satisfies DesignedPage
