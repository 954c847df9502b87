/*
 * Lays out the member's own page: account header, order shortcuts, phone binding, a promotion
 * picture, service shortcuts, suggested goods and the logout button. Both groups of shortcuts are
 * written as short tuples that icons() turns into widget entries, and they share one box style.
 * The suggested goods are described by params alone, with one empty object as data.
 */
import type { DesignedPage } from '../decoration'

/**
 * The two icon groups use this object as it is and so share one reference; phone binding copies it
 * and adds its own colours. There iconcolor comes after the spread, so '#ff3c29' replaces the grey
 * '#565656'. The picture and goods widgets repeat the left margin of 24 in their own styles, so a
 * new margin here has to be carried over to them by hand.
 */
const box = { margintop: '20', marginleft: '24', marginbottom: '0', radius: 20, topradius: '20', bottomradius: '20', background: '#ffffff', iconcolor: '#565656', textcolor: '#212121' }
/**
 * The order inside a tuple matters: picture, text, link. All three are strings, so the compiler
 * would not notice two of them swapped.
 */
function icons(entries: [picture: string, text: string, linkurl: string][]) {
  // The picture is a bare name, and the folder and extension are added here: 'package' becomes
  // 'mark/package.png'. The result goes under img, not the imgurl that the picture widget uses.
  // The link passes through unchanged, so it may be a path or the word 'wx_service', as in the
  // last service entry.
  return entries.map(([picture, text, linkurl]) => ({ img: `mark/${picture}.png`, text, linkurl }))
}

/** The member centre. */
export default {
  id: '12',
  type: '12',
  common: { title: '我的', background_color: '#f6f6f4', params: { navbgcolor: '#ffc9a3', funbtncolor: 'black' } },
  content: [
    {
      id: 'member',
      params: {
        style: 'default4',
        bgstyle: 'img',
        bgimg: '',
        financeBtn: ['0', '1', '2', '3'],
        setlink: '/pagesMember/setting/index',
        levellink: '/pagesMember/level/index',
        signtext: '签到',
        signlink: '',
        hideMemberCard: '1',
        memberCardStyle: '0',
        memberCardTextType: '0',
      },
      style: { textcolor: '#4a2c17', nickcolor: '#3b2212', setbtncolor2: '#4a2c17', levelcolor: '#fdf0d5', levelbgcolor: '#5b3a17', signIconColor: '#ff3c29', numcolor: '#3b2212', titlecolor: '#7a5a45' },
    },
    {
      id: 'icongroup',
      params: { type: 'img', rownum: '5' },
      style: box,
      data: icons([
        ['credit-card', '待付款', '/pagesOrder/list?status=pay'],
        ['package', '待发货', '/pagesOrder/list?status=send'],
        ['delivery-truck', '待收货', '/pagesOrder/list?status=pick'],
        ['check-mark-button', '已完成', '/pagesOrder/list?status=finish'],
        ['clipboard', '全部订单', '/pagesOrder/list'],
      ]),
    },
    {
      id: 'bindmobile',
      params: { title: '绑定手机号，订单消息不错过', btntext: '去绑定' },
      style: { ...box, titlecolor: '#212121', btnbackground: '#ff3c29', btntextcolor: '#ffffff', iconcolor: '#ff3c29' },
    },
    {
      id: 'picture',
      style: { paddingleft: '24', paddingtop: '20', paddingbottom: '0', marginbottom: '0', radius: '20' },
      data: [{ imgurl: 'banner-702x200/megaphone/做拾味推广人/分享好味道，下单就有佣金.png', imgheight: 200, linkurl: '/pagesCommission/index/index' }],
    },
    {
      id: 'icongroup',
      params: { type: 'img', rownum: '4' },
      style: box,
      data: icons([
        ['round-pushpin', '收货地址', '/pagesMember/address/list'],
        ['red-heart', '我的收藏', '/pagesMember/mine/collection/index'],
        ['footprints', '我的足迹', '/pagesMember/mine/pug/index'],
        ['ticket', '领券中心', '/pagesMember/coupon/list/index'],
        ['coin', '积分商城', '/pagesCreditShop/list'],
        ['calendar', '每日签到', '/pagesSignIn/index'],
        ['trophy', '消费排行', '/pagesMember/ranking/consumption/index'],
        ['speech-balloon', '联系客服', 'wx_service'],
      ]),
    },
    { id: 'title', params: { title: '猜你喜欢', showTitle: '1' }, style: { titleStyle: '1', color: '#212121', barColor: '#ff3c29', paddingtop: '24', paddingleft: '24', paddingbottom: '8' } },
    {
      id: 'goods',
      params: { goodstype: '0', goodsdata: '5', goodsnum: 6, goodssort: '1', showprice: '1', showproductprice: '1', showsales: '1', marketShow: '1', titleLabel: '1', componentbg: '0' },
      style: { liststyle: 'block two', buystyle: 'buybtn-5', buybtncolor: '#ff3c29', titlecolor: '#212121', pricecolor: '#ff3c29', productpricecolor: '#969696', salescolor: '#969696', background: '#ffffff', marginleft: '24', radius: 16 },
      data: [{}],
    },
    { id: 'logout', style: { margintop: '32', marginbottom: '16', maincolor: '#ffffff', subcolor: '#565656' } },
  ],
} satisfies DesignedPage
