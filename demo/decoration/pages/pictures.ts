/*
 * Gathers picture, menu, text, video and live widgets on one page, each in several variants, to
 * compare how their settings look. The sample data is defined once at the top and handed to
 * several widgets, so a change to one array shows in more than one place. Where a widget needs a
 * different shape, the page maps the shared array to new objects and leaves the original alone.
 * Small builders for picture lists, cards and live rooms keep the repeated settings out of the
 * page itself.
 */
import type { DesignedPage } from '../decoration'
import { heading } from '../heading'
import { category, goods, ways } from '../links'

/**
 * Spread ahead of a widget's own keys, which then win; the richtext widget uses the object
 * directly. Corners are held in three separate keys, so a widget that wants another rounding has
 * to override radius, topradius and bottomradius together.
 */
const box = { margintop: '16', marginleft: '24', marginbottom: '0', radius: '16', topradius: '16', bottomradius: '16', background: '#ffffff' }
/**
 * Takes any number of tuples, so a call reads as a plain list of pictures. The link may be left
 * out: ['goods/lemon.png'] gives an entry whose linkurl is undefined, and the key is still there.
 * Height is not set here, so the widget's own style or params must supply it where needed.
 */
const pictures = (...entries: [picture: string, linkurl?: string][]) => entries.map(([imgurl, linkurl]) => ({ imgurl, linkurl }))

/**
 * The path of a banner spells out its size, a picture and two lines of text, separated by slashes,
 * so a slash inside a text would add a segment. The third slide has no linkurl, which keeps a
 * slide without a link among the samples. Each slide also brings its own bgColor.
 */
const banners = [
  { imgurl: 'banner-702x330/teacup-without-handle/明前龙井 新茶上市/头采嫩芽，今春第一口鲜.png', linkurl: goods(101), bgColor: '#ffd9a8' },
  { imgurl: 'banner-702x330/cherries/车厘子自由/智利空运直达，坏果包赔.png', linkurl: category(3), bgColor: '#ffc9c4' },
  { imgurl: 'banner-702x330/tent/去山野住一晚/露营好物，满 199 减 30.png', bgColor: '#c9e8bd' },
]
/**
 * The same slides at a smaller width for topBanner: 'banner-702x330/…' becomes 'banner-646x330/…'.
 * Given a string, replace changes just the first match, which is the width because it stands at
 * the front of the path. The spread makes new objects, so the ordinary banner further down still
 * gets 702.
 */
const narrowBanners = banners.map(slide => ({ ...slide, imgurl: slide.imgurl.replace('702', '646') }))
/**
 * Number turns the comparison into 1 or 0, so the strawberry entry gets showtag 1 and the others
 * 0. The tag's text and colours are put on every entry regardless, and showtag is what tells them
 * apart. Three menu widgets share this array and differ in rows, columns, scrolling and shape.
 */
const menu = ways.map(([picture, text, linkurl]) => ({ imgurl: `goods/${picture}.png`, text, linkurl, showtag: Number(picture === 'strawberry'), tagtext: '上新', tagcolor: '#ffffff', tagbg: '#ff3c29' }))
/**
 * Both text segments of these paths are a single space, as the words are held in title and
 * subTitle instead. The first picture is 345x420 and the other two 345x204, to suit the
 * left1_right2 layout with one tile on the left and two on the right. The tile widget adds
 * showText to each; the tileGoods widget blanks imgurl and adds goods.
 */
const tiles = [
  { imgurl: 'banner-345x420/teapot/ / .png', title: '春茶季', titleColor: '#2f6b21', subTitle: '头采 · 手炒 · 限量', subTitleColor: '#5d8f50', tag: '第二件半价', tagColor: '#ffffff', tagBg: '#4a9a38', bgColor: '#d5eecb', linkurl: category(1) },
  { imgurl: 'banner-345x204/strawberry/ / .png', title: '当季鲜果', titleColor: '#9b2c22', subTitle: '坏果包赔', subTitleColor: '#b8655d', bgColor: '#ffdcd8', linkurl: category(3) },
  { imgurl: 'banner-345x204/cooking/ / .png', title: '厨房新物', titleColor: '#1c5a8a', subTitle: '好用十年', subTitleColor: '#5585a9', bgColor: '#cfe6f8', linkurl: category(5) },
]
/**
 * Matched to tiles by position: index 1 gives the fruit tile goods 301 and 302, which become [{
 * id: 301 }, { id: 302 }]. Keep both arrays the same length and order. The non-null assertion at
 * the point of use hides a missing row from the compiler, so a fourth tile without one would throw
 * when map is called on undefined.
 */
const goodsOfTiles = [[101, 102, 103], [301, 302], [501, 502]]
/**
 * The three rooms have three different values of live_status, one of them a string, so each live
 * style is shown with all of them. Just the first room has a goods_img; the others cover the case
 * without one. All five live widgets receive this same array.
 */
const rooms = [
  { id: '1', broadcast_room_id: '11', title: '采茶第一天，带你看龙井怎么炒', anchor_name: '老周', cover_img: 'goods/teapot.png', goods_img: 'goods/teacup-without-handle.png', live_status: 1 },
  { id: '2', broadcast_room_id: '12', title: '三分钟学会烤酸奶蛋糕', anchor_name: '小满', cover_img: 'goods/shortcake.png', live_status: '0' },
  { id: '3', broadcast_room_id: '13', title: '露营装备怎么选', anchor_name: '阿青', cover_img: 'goods/tent.png', live_status: 2 },
]
/**
 * Four entries so that the cards can take as many as they need: the first two for two in a row,
 * the first three for three in a row, and all four for the last variant. The three-column cards
 * map the entries again and drop text and linkurl, which shows cards with a title alone.
 */
const things = [['honey-pot', '土蜂蜜', '一年一割'], ['candle', '雪松香薰', '点一盏，慢下来'], ['cookie', '黄油曲奇', '出炉当日'], ['teapot', '紫砂壶', '一壶侍一茶']]
  .map(([picture, title, text]) => ({ imgurl: `goods/${picture}.png`, title, text, linkurl: '/pagesGoods/goodList/index' }))
/**
 * The style argument comes last in the spread, so it can add a key such as titlealign 'left' or
 * replace a default. There are no defaults for params: each call has to state rownum and showtype
 * itself.
 */
function cards(params: object, data: object[], style = {}) {
  return { id: 'pictures', params, style: { background: '#ffffff', paddingtop: 16, paddingleft: '24', radius: 16, titlecolor: '#212121', textcolor: '#969696', ...style }, data }
}
/**
 * The settings are spread after the three '0' switches and could replace them. The title_pic
 * variant is the one call that passes any, for its title and subtitle; the others differ by
 * liverstyle alone.
 */
const live = (liverstyle: string, settings = {}) => ({ id: 'liver', params: { liverstyle, showstatus: '0', shownickname: '0', showgoods: '0', ...settings }, style: { ...box, nicknamecolor: '#969696', firstcolor: '#212121', secondcolor: '#969696' }, data: rooms })
/**
 * The second entry carries two destinations: its own linkurl leads to category 2, and
 * cityWxAppData holds a link to category 3 for one province and city. The first has a plain link,
 * so both kinds of entry appear on the same picture.
 */
const points = [
  { x: 4, y: 14, w: 44, h: 72, linkurl: category(1) },
  { x: 52, y: 14, w: 44, h: 72, tbname: 'city', cityWxAppData: [{ selectedAddress: ['浙江省', '杭州市'], url: category(3) }], linkurl: category(2) },
]

/** "/pagesCustom/index/index?pageId=81": pictures, menus, words and videos in their variants. */
export default {
  id: '81',
  type: '0',
  common: { title: '图文与菜单', background_color: '#f6f6f4' },
  content: [
    { id: 'danmu', params: { style: '1', linkurl: '/pagesGoods/goodList/index' }, style: { top: '20', background: '#000000', opacity: '0.6', color: '#ffffff' } },
    { id: 'topBanner', style: { ...box, imgheight: 330, bannerStyle: 1, dotstyle: 'round', background: '#ff3c29' }, data: narrowBanners },
    { id: 'notice', params: { noticedata: '0', noticestyle: '3', speed: 3 }, style: { ...box, color: '#565656' } },
    { id: 'menu', style: { ...box, rownum: 5, pagenum: 2, scrollstyle: 1, navstyle: 'circle', color: '#565656' }, data: menu },
    { id: 'menu', style: { ...box, rownum: 4, pagenum: '1', scrollstyle: 1, navstyle: 'radius', color: '#565656' }, data: menu },
    { id: 'menu', style: { ...box, rownum: '4', pagenum: 2, scrollstyle: '0', navstyle: 'radius', color: '#565656' }, data: menu },
    {
      id: 'menu2',
      params: { showIcon: 1 },
      style: { ...box, textcolor: '#565656', dividercolor: '#eeeeee', iconcolor: '#ff3c29' },
      data: [
        { text: '全部分类', iconclass: 'icon-m-fenlei', linkurl: category(1) },
        { text: '领券', iconclass: 'icon-m-youhuiquan', linkurl: '/pagesMember/coupon/list/index' },
        { text: '客服', iconclass: 'icon-m-kefu', linkurl: 'wx_service' },
      ],
    },

    heading('轮播'),
    { id: 'banner', style: { ...box, imgheight: '330', dotstyle: 'number' }, data: banners },
    { id: 'banner', style: { ...box, imgheight: 240, dotstyle: 'rectangle', background: '#212121' }, data: pictures(['banner-702x240/bread/清晨六点的面包/现烤现送.png'], ['banner-702x240/honey-pot/土蜂蜜/一年只割一次.png', goods(506)]) },

    heading('图片魔方'),
    { id: 'cube', params: { cubestyle: 'cell_two', imgwidth: 345, imgheight: '200' }, style: { ...box, margininside: 12 }, data: pictures(['banner-345x200/hot-beverage/咖啡/现磨.png', category(1)], ['banner-345x200/doughnut/甜点/当日.png', category(2)]) },
    { id: 'cube', params: { cubestyle: 'cell_three', imgwidth: 226, imgheight: 226 }, style: { ...box, margininside: 12 }, data: pictures(['goods/lemon.png'], ['goods/grapes.png'], ['goods/peach.png']) },
    { id: 'cube', params: { cubestyle: 'left1_right2' }, style: { ...box, margininside: 12 }, data: pictures(['banner-345x702/potted-plant/绿植角/给家一点绿.png', category(4)], ['goods/candle.png'], ['goods/couch-and-lamp.png']) },
    { id: 'cube', params: { cubestyle: 'top1_bottom2' }, style: { ...box, margininside: 12 }, data: pictures(['banner-702x345/tent/周末出走/三件套 199 元.png', category(8)], ['goods/backpack.png'], ['goods/flashlight.png']) },
    { id: 'cube', params: { cubestyle: 'left1_right3' }, style: { ...box, margininside: 12 }, data: pictures(['banner-345x702/teddy-bear/童心/玩具 8 折.png', category(7)], ['banner-345x345/pencil/文具/开学季.png'], ['banner-170x345/yo-yo/ / .png'], ['banner-170x345/kite/ / .png']) },
    {
      id: 'cube',
      params: { cubestyle: 'custom', cubenum: '4' },
      style: { ...box, margininside: 12 },
      // The first row stays empty and is cut off.
      data: [
        { imgurl: 'banner-350x350/shortcake/生日蛋糕/当日现做.png', startP: '1,2', endP: '2,3', linkurl: category(2) },
        { imgurl: 'banner-350x175/cupcake/杯子蛋糕/6 只装.png', startP: '3,2', endP: '4,2' },
        { imgurl: 'goods/cookie.png', startP: '3,3', endP: '3,3' },
        { imgurl: 'goods/croissant.png', startP: '4,3', endP: '4,3' },
      ],
    },
    heading('磁贴与热区'),
    { id: 'tile', params: { cubestyle: 'left1_right2' }, style: { ...box, margininside: 12 }, data: tiles.map(tile => ({ ...tile, showText: '1' })) },
    {
      id: 'tileGoods',
      params: { cubestyle: 'left1_right2' },
      style: { ...box, margininside: 12 },
      data: tiles.map((tile, index) => ({ ...tile, imgurl: '', showPrice: '1', goods: goodsOfTiles[index]!.map(id => ({ id })) })),
    },
    { id: 'hot_area', params: { imgurl: 'banner-702x300/shopping-bags/点我左边去茶饮/点我右边去零食.png' }, style: { ...box, imgwidth: 702, imgheight: 300 }, data: points },

    heading('链接'),
    {
      id: 'listmenu',
      params: { showIcon: 1, showmore: '1', remark: '查看', righticon: 'icon-m-right' },
      style: { ...box, dividercolor: '#f0f0f0' },
      data: [
        { text: '我的订单', iconclass: 'icon-m-dingdan', iconcolor: '#ff8617', linkurl: '/pagesOrder/list' },
        { text: '收货地址', iconclass: 'icon-m-dingwei', iconcolor: '#16a834', linkurl: '/pagesMember/address/list' },
        { text: '联系客服', iconclass: 'icon-m-kefu', iconcolor: '#1572f6', linkurl: 'wx_service' },
      ],
    },
    {
      id: 'icongroup',
      params: { type: 'img', rownum: '4' },
      style: { ...box, textcolor: '#565656' },
      // What waits stands under the entry's link.
      data: [
        { 'text': '待发货', 'img': 'mark/package.png', 'linkurl': '/pagesOrder/list?status=send', '/pagesOrder/list?status=send': 3 },
        { 'text': '待收货', 'img': 'mark/delivery-truck.png', 'linkurl': '/pagesOrder/list?status=pick', '/pagesOrder/list?status=pick': '12' },
        { text: '收藏', img: 'mark/red-heart.png', linkurl: '/pagesMember/mine/collection/index' },
        { text: '优惠券', img: 'mark/ticket.png', linkurl: '/pagesMember/coupon/list/index?tabIndex=2' },
      ],
    },
    { id: 'icongroup', params: { type: 'icon', rownum: 3 }, style: { ...box, iconcolor: '#ff3c29', textcolor: '#565656' }, data: [{ text: '分类', iconclass: 'icon-m-fenlei' }, { text: '收藏', iconclass: 'icon-m-shoucang' }, { text: '推荐' }] },

    heading('标题与文字'),
    { id: 'title', params: { title: '人气推荐', showTitle: '1', secondTitle: '回头客最多的好物', subTitle: '更多', righticon: 'icon-m-right', linkurl: '/pagesGoods/goodList/index' }, style: { ...box, titleStyle: '2', bgColor: '1', color: '#212121', secondcolor: '#969696', paddingtop: 20, paddingleft: 24, paddingbottom: 20 } },
    { id: 'title', params: { title: '每周一课', icon: 'icon-m-xingxingshixin', showTitle: '1', secondTitle: '周三晚八点，线上见', showmore: '0' }, style: { titleStyle: 2, textalign: 'center', iconcolor: '#ff8617', color: '#212121', secondcolor: '#969696', paddingtop: 32, paddingleft: 24, paddingbottom: 8 } },
    { id: 'title', params: { title: '本店故事', showTitle: '1', secondTitle: '从一间茶铺开始', subTitle: '全部', righticon: 'icon-m-right', linkurl: '/pagesArticle/list/index' }, style: { titleStyle: 1, secondStyle: '0', barColor: '#ffd2c9', color: '#212121', secondcolor: '#969696', paddingtop: 24, paddingleft: 24, paddingbottom: 8 } },
    { id: 'richtext', params: { content: '<div style="padding:16px"><h3 style="margin:0 0 8px">拾味集的由来</h3><p>2016 年，我们在龙井村口开了一间小铺，<b>只卖自己也天天吃的东西</b>。<a href="/pagesGoods/goodList/index">看看都有什么</a></p><p><img src="banner-654x240/house-with-garden/龙井村口的小铺/欢迎来喝茶.png"></p></div>' }, style: box },

    heading('视频与直播'),
    { id: 'video', params: { videourl: { path: 'video/tea.mp4', type: 'video', media_id: '9' } }, style: { ...box, ratio: '0' } },
    { id: 'video', style: { ...box, ratio: '1' } },
    live('title_pic', { showtitle: '0', firsttitle: '直播间', showsubtitle: '0', subtitle: '全部' }),
    live('big_pic'),
    live('cell_two'),
    live('cell_two_long'),
    live('list'),
    { id: 'line', style: { height: 2, padding: '32', linestyle: 'dotted', bordercolor: '#cccccc' } },
    heading('图片与图文卡片'),
    { id: 'picture', style: { paddingtop: 16, paddingleft: '24', marginbottom: 16, radius: 16 }, data: pictures(['banner-702x240/bread/清晨六点的面包/现烤现送.png', category(2)], ['banner-702x240/tent/去山野住一晚/三件套 199 元.png', category(8)]) },
    cards({ rownum: 4, showtype: '0' }, [{ imgurl: 'banner-702x328/basket/一篮春天/时令蔬菜，清晨采摘.png', title: '时令蔬菜篮', text: '五种当季蔬菜，两人份', linkurl: category(3) }]),
    cards({ rownum: 2, showtype: 0 }, things.slice(0, 2), { titlealign: 'left' }),
    cards({ rownum: '3', showtype: '0' }, things.slice(0, 3).map(({ imgurl, title }) => ({ imgurl, title }))),
    cards({ rownum: '2', showtype: 1 }, things),
    { id: 'blank', style: { height: 32 } },
  ],
} satisfies DesignedPage
