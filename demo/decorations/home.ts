/*
 * Describes the home page as one ordered list of sections, from the search box and the banner down
 * to tabs of goods. Small helpers turn goods and category ids into links and lists, so the
 * sections name things by id alone. The goods section and the tabs share one set of display params
 * and one style, and a change to either shows in both places.
 */
import type { DesignedPage } from '../decoration'

/**
 * category(3) gives "/pagesGoods/goodList/index?category_id=3". The id goes in without escaping,
 * which is enough for a number.
 */
const category = (id: number) => `/pagesGoods/goodList/index?category_id=${id}`
const goods = (id: number) => `/pagesGoods/detail/index?goods_id=${id}`
/**
 * Turns ids into entries that carry the same id twice, as text: picked(105, 201) gives { id:
 * '105', gid: '105' } and then { id: '201', gid: '201' }. The order of the arguments is the order
 * of the entries.
 */
const picked = (...ids: number[]) => ids.map(id => ({ id: String(id), gid: String(id) }))

/** What goods cards show, and how they look. */
const shown = { showprice: '1', showproductprice: '1', showsales: '1', marketShow: '1', titleLabel: '1', componentbg: '0' }
/**
 * Passed on by reference and not copied: the goods section and the goods of each shelf hold this
 * very object. Spread it into a new one to vary a single place, because changing a field on it
 * would change them all.
 */
const card = { liststyle: 'block two', buystyle: 'buybtn-5', buybtncolor: '#ff3c29', titlecolor: '#212121', pricecolor: '#ff3c29', productpricecolor: '#969696', salescolor: '#969696', background: '#ffffff', marginleft: '24', radius: 16 }

/**
 * One tab with goods of a category. Here goodsdata is '1' and comes with a cateid, while data
 * holds just one empty object; the goods section of the page has goodsdata '0' instead and names
 * its goods through `picked`. The subtitle stays empty, in keeping with showSub '0' on the tabs.
 */
function shelf(title: string, cateid: number) {
  return {
    title,
    subtitle: '',
    goods: { id: 'goods', params: { goodstype: '0', goodsdata: '1', cateid, goodsnum: 6, goodssort: '1', ...shown }, style: card, data: [{}] },
  }
}

/**
 * `satisfies` checks the literal against DesignedPage and still leaves it its own, narrower type.
 * The menu is written as rows of picture, text and link, which the map at its end turns into
 * objects: 'teapot' becomes 'member/teapot.png'. A new menu item therefore needs its three values
 * in that order.
 */
export default {
  id: '1',
  type: '10',
  common: { title: '拾味集', background_color: '#f6f6f4', params: { navbgcolor: '#ffffff', funbtncolor: 'black' } },
  content: [
    { id: 'search', params: { placeholder: '搜索四季好味', bgstyle: 'color' }, style: { bgcolor: '#ffffff', inputbackground: '#f4f5f6', color: '#969696', iconcolor: '#969696', borderradius: '36', paddingtop: '12', paddingbottom: '12', paddingleft: '24', textalign: 'left' } },
    {
      id: 'banner',
      style: { imgheight: '330', margintop: '16', marginleft: '24', marginbottom: '0', radius: '20', dotstyle: 'round', background: '#ff3c29' },
      data: [
        { imgurl: 'banner-702x330/teacup-without-handle/明前龙井 新茶上市/头采嫩芽，今春第一口鲜.png', linkurl: goods(101) },
        { imgurl: 'banner-702x330/cherries/车厘子自由/智利空运直达，坏果包赔.png', linkurl: category(3) },
        { imgurl: 'banner-702x330/tent/去山野住一晚/露营好物，满 199 减 30.png', linkurl: category(8) },
      ],
    },
    {
      id: 'menu',
      params: {},
      style: { rownum: 5, pagenum: 2, scrollstyle: 1, navstyle: 'circle', color: '#565656', background: '#f6f6f4', marginleft: '24' },
      data: [
        ['teapot', '茶饮咖啡', category(1)],
        ['cookie', '休闲零食', category(2)],
        ['strawberry', '水果生鲜', category(3)],
        ['potted-plant', '居家生活', category(4)],
        ['cooking', '厨房餐具', category(5)],
        ['lotion-bottle', '美妆个护', category(6)],
        ['teddy-bear', '玩具文具', category(7)],
        ['tent', '户外运动', category(8)],
        ['ticket', '领券中心', '/pagesMember/coupon/center/index'],
        ['calendar', '签到有礼', '/pagesSignIn/index'],
      ].map(([picture, text, linkurl]) => ({ imgurl: `member/${picture}.png`, text, linkurl })),
    },
    {
      id: 'picture',
      style: { paddingleft: '24', paddingtop: '0', paddingbottom: '0', marginbottom: '0', radius: '16' },
      data: [{ imgurl: 'banner-702x180/wrapped-gift/新人专享礼包/注册即领 50 元券.png', imgheight: 180, linkurl: '/pagesMember/coupon/center/index' }],
    },
    {
      id: 'seckill',
      params: { titletext: '限时秒杀', goodsnum: 4, activityGoodsType: '1', activityData: { id: '1' }, showsales: '1', salesProgress: '1' },
      style: { listtype: 'scroll', margintop: '20', marginleft: '24', marginbottom: '0', radius: '16', background: '#ffffff', bgcolor: '#ffffff', titlecolor: '#212121', pricecolor: '#ff3c29', btnbgcolor: '#ff3c29', btncolor: '#ffffff' },
      data: picked(105, 201, 301, 406),
    },
    {
      id: 'pictures',
      params: { rownum: '3', showtype: '0' },
      style: { background: '#ffffff', paddingtop: '20', paddingleft: '24', paddingbottom: '0', radius: '16', titlecolor: '#212121', textcolor: '#969696', titlealign: 'center' },
      data: [
        { imgurl: 'goods/strawberry.png', title: '今日鲜采', text: '清晨摘下，午后到家', linkurl: category(3) },
        { imgurl: 'goods/honey-pot.png', title: '土蜂蜜', text: '一年只割一次', linkurl: goods(506) },
        { imgurl: 'goods/candle.png', title: '慢生活', text: '给家一点香气', linkurl: category(4) },
      ],
    },
    { id: 'title', params: { title: '人气推荐', showTitle: '1', secondTitle: '回头客最多的好物', showmore: '1', subTitle: '更多', righticon: 'icon-m-right', linkurl: '/pagesGoods/goodList/index' }, style: { titleStyle: '1', color: '#212121', barColor: '#ff3c29', secondcolor: '#969696', subtitlecolor: '#969696', paddingtop: '24', paddingleft: '24', paddingbottom: '8' } },
    { id: 'goods', params: { goodstype: '0', goodsdata: '0', goodssort: 0, ...shown }, style: card, data: picked(204, 302, 103, 501, 601, 701) },
    { id: 'line', style: { height: 1, padding: '32', linestyle: 'solid', bordercolor: '#e6e7eb' } },
    {
      id: 'tabbar',
      params: { showSub: '0', menualign: '1' },
      style: { marginleft: '0', background: '#f6f6f4', textcolor: '#565656', activecolor: '#ff3c29', activebgcolor: '#f6f6f4' },
      data: [shelf('好茶', 1), shelf('零食', 2), shelf('生鲜', 3), shelf('居家', 4)],
    },
    { id: 'blank', style: { height: 24 } },
    { id: 'gotop', params: { gotopheight: '300' }, style: { top: 32, background: '#ffffff', iconcolor: '#565656' } },
  ],
} satisfies DesignedPage
