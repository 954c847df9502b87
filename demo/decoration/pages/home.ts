/*
 * Lays out the shop's home page from top to bottom: search, tabs, banners, menu, activities,
 * coupons, tiles, articles and shelves of goods. Small builders return the repeated widgets, so
 * that the page lists just what differs between them, and the shared block style keeps margins and
 * corners alike. Some goods are picked here by number, while the shelves name a category and leave
 * their data as one empty object. Links are made by the shared helpers where they lead to a
 * product or category, and are otherwise written as paths.
 */
import type { DesignedPage } from '../decoration'
import { placed } from '../../gifts/coupons'
import { card, picked, shown } from '../goodsCards'
import { category, goods, ways } from '../links'

/**
 * Used for the page and again for the tabbar and its active tab, so that the bar blends into the
 * page behind it. Change it here and all three follow.
 */
const PAPER = '#f7f5f1'
const RED = '#ff3c29'
/**
 * Spread first, so a widget's own keys win: the main banner swaps the white background for RED and
 * keeps the margins. The corners are held in three keys, and overriding radius alone, as the
 * coupon widget does with '16', leaves topradius and bottomradius at '24'.
 */
const block = { margintop: '20', marginleft: '24', marginbottom: '0', radius: '24', topradius: '24', bottomradius: '24', background: '#ffffff' }

/**
 * The link decides whether "more" is shown. With '/pagesArticle/list/index' showmore becomes '1';
 * the heading above the shelves passes no link, so showmore is '0' and linkurl is undefined. An
 * empty string would count as no link too.
 */
function heading(title: string, secondTitle: string, linkurl?: string) {
  return {
    id: 'title',
    params: { title, showTitle: '1', secondTitle, showmore: linkurl ? '1' : '0', subTitle: '更多', righticon: 'icon-m-right', linkurl },
    style: { titleStyle: '1', barColor: '#ffd0c2', color: '#212121', secondcolor: '#969696', subtitlecolor: '#969696', righticoncolor: '#969696', paddingtop: '40', paddingleft: '24', paddingbottom: '4' },
  }
}

/** A row of goods at the price of an activity. */
function activity(id: string, activityId: string, titletext: string, data: object[]) {
  // The activity is named twice, by the kind of widget in id and by activityId inside
  // activityData: 'seckill' goes with '1' and 'groups' with '3'. Keep the pairs together when
  // adding a row. The goods come from the caller, who passes four and three here, below the
  // goodsnum of 6.
  return {
    id,
    params: { titletext, activityGoodsType: '1', activityData: { id: activityId }, goodsnum: 6, titlebg: 'transparent', bgstyle: 'color', showprice: '1', orginalPrice: '1', showsales: '1' },
    style: { ...block, listtype: 'scroll', bgcolor: '#ffffff', activitycolor: '#212121', textcolor: '#212121', numcolor: '#ffffff', morecolor: '#969696', titlecolor: '#212121', pricecolor: RED },
    data,
  }
}

/**
 * Returns a tab whose goods field holds a complete goods widget, not a list of products. The
 * category number is the sole source setting that varies: shelf('生鲜', 3) gives cateid 3 with the
 * same goodsnum of 6. Because shown is spread last, any key it shares with the params before it
 * would override them.
 */
function shelf(title: string, cateid: number) {
  return {
    title,
    goods: { id: 'goods', params: { goodstype: '0', goodsdata: '1', cateid, goodsnum: 6, goodssort: '1', ...shown }, style: card, data: [{}] },
  }
}

/**
 * The second and third tabs of topmenu link to pageId 61 and 62, which are the ids of the fruit
 * and tea pages, so those ids must change together with these links. The map after the three tiles
 * adds showText '1' to each, which saves repeating it.
 */
export default {
  id: '1',
  type: '10',
  common: { title: '拾味集', background_color: PAPER, params: { navbgcolor: '#ffffff', funbtncolor: 'black' } },
  content: [
    {
      id: 'fixedsearch',
      params: { hotkeywords: '1', searchstyle: 'round', textalign: 'left', rightnav: '1', rightnavicon: 'icon-m-kefu', righticonlink: 'wx_service' },
      style: { background: '#ffffff', searchbackground: '#f4f2ee', searchtextcolor: '#8b8680', searchiconcolor: '#8b8680', rightnavcolor: '#212121' },
    },
    {
      id: 'topmenu',
      params: { showSub: '0', menualign: '1' },
      style: { background: '#ffffff', textcolor: '#565656', activecolor: RED, activebgcolor: '#ffffff' },
      data: [
        { title: '推荐', linkurl: '/pages/index/index' },
        { title: '时令鲜果', linkurl: '/pagesCustom/index/index?pageId=61' },
        { title: '茶与咖啡', linkurl: '/pagesCustom/index/index?pageId=62' },
        { title: '领券', linkurl: '/pagesCustom/index/index?pageId=41' },
      ],
    },
    {
      id: 'banner',
      style: { ...block, imgheight: '360', dotstyle: 'rectangle', background: RED },
      data: [
        { imgurl: 'home/spring-tea.png', linkurl: goods(101) },
        { imgurl: 'home/cherries.png', linkurl: goods(301) },
        { imgurl: 'home/camping.png', linkurl: category(8) },
      ],
    },
    {
      id: 'menu',
      style: { ...block, rownum: 5, pagenum: 2, scrollstyle: 1, navstyle: 'circle', color: '#565656' },
      data: ways.map(([picture, text, linkurl]) => ({ imgurl: `member/${picture}.png`, text, linkurl })),
    },
    { id: 'banner', style: { ...block, imgheight: '200' }, data: [{ imgurl: 'home/newcomer.png', linkurl: '/pagesMember/coupon/list/index' }] },
    activity('seckill', '1', '整点秒杀', picked(105, 201, 301, 406)),
    { id: 'coupon', params: { num_row: '4' }, style: { ...block, background: '#fff1ec', secBack: '#ffd3c7', mainColor: '#f0321f', radius: '16' }, data: placed('1', '2', '3', '6') },
    {
      id: 'tile',
      params: { cubestyle: 'left1_right2' },
      style: { ...block, margininside: 16 },
      data: [
        { imgurl: 'home/tea-table.png', title: '一席春茶', titleColor: '#23561a', subTitle: '从选壶到泡开', subTitleColor: '#5a8450', tag: '满 99 减 10', tagColor: '#ffffff', tagBg: '#4a9a38', linkurl: category(1) },
        { imgurl: 'home/orchard.png', title: '今日鲜采', titleColor: '#9a4a08', subTitle: '午后到家', subTitleColor: '#b9793f', linkurl: category(31) },
        { imgurl: 'home/kitchen.png', title: '厨房新物', titleColor: '#1c4f80', subTitle: '好用十年', subTitleColor: '#5580a6', linkurl: category(5) },
      ].map(tile => ({ ...tile, showText: '1' })),
    },
    heading('人气推荐', '回头客最多的好物', '/pagesGoods/goodList/index'),
    { id: 'goods', params: { goodstype: '0', goodsdata: '0', goodssort: 0, ...shown }, style: { ...card, margintop: '20' }, data: picked(204, 302, 506, 501, 601, 701) },
    activity('groups', '3', '一起拼更划算', picked(202, 303, 701)),
    heading('拾味手记', '和好好吃饭有关的小事', '/pagesArticle/list/index'),
    {
      id: 'article',
      params: { articletype: '0', articlelisttype: '2', articlenum: 3 },
      style: { ...block, listtype: '1', titlecolor: '#212121', titlesize: '28', iconbackground: '#969696', iconcolor: '#969696', secendiconbackground: '#ff8617', secendiconcolor: '#969696' },
    },
    heading('逛逛货架', '每周四上新'),
    {
      id: 'tabbar',
      params: { showSub: '0', menualign: '1' },
      style: { marginleft: '0', margintop: '8', background: PAPER, textcolor: '#565656', activecolor: RED, activebgcolor: PAPER },
      data: [shelf('好茶', 1), shelf('零食', 2), shelf('生鲜', 3), shelf('居家', 4), shelf('厨房', 5)],
    },
    { id: 'blank', style: { height: 24 } },
    { id: 'gotop', params: { gotopheight: '300' }, style: { top: 32 } },
  ],
} satisfies DesignedPage
