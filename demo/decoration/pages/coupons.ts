/*
 * Describes a page of coupons below a follow bar and a search bar. The three coupon widgets differ
 * in num_row and in the coupons they are given, which placed looks up by id; the same coupon may
 * stand in more than one of them.
 */
import type { DesignedPage } from '../decoration'
import { placed } from '../../gifts/coupons'
import { heading } from '../heading'

/**
 * Shared by the three coupon widgets. The last one spreads it first and then sets its own three
 * colours and a radius of 0, so it turns blue and square but keeps these margins.
 */
const style = { background: '#fff7f5', secBack: '#ffdcd6', mainColor: '#ff3c29', margintop: '20', marginleft: '24', marginbottom: 0, radius: '24' }

/** "/pagesCustom/index/index?pageId=41": coupons large and small, below a search bar with hot words and a bar to follow the shop. */
export default {
  id: '41',
  type: '0',
  common: { title: '领券中心', page_name: '领券', background_color: '#f6f6f4' },
  content: [
    {
      id: 'followbar',
      params: { icontype: '2', iconstyle: 'circle', sharetext: '', defaulttext: '关注拾味集，每周四上新提醒', btntext: '去关注', btnclick: '1', qrcodeurl: 'qr/follow.png', showtype: '2' },
      style: { background: '#fff3e2', textcolor: '#8a4b08', btncolor: '#ffffff', btnbgcolor: '#ff8617', highlight: '#c89a68' },
    },
    {
      id: 'fixedsearch',
      params: { leftnav: '1', leftnavicon: 'icon-m-fenlei1', lefticonlink: '/pagesGoods/categoryList/index', rightnav: 1, rightnavicon: 'icon-m-kefu', righticonlink: 'wx_service', hotkeywords: '1', searchstyle: 'round', textalign: 'left' },
      style: { background: '#ffffff', searchbackground: '#f4f5f6', searchtextcolor: '#969696', searchiconcolor: '#969696', leftnavcolor: '#212121', rightnavcolor: '#212121' },
    },
    heading('今日可领'),
    { id: 'coupon', params: { num_row: '4' }, style, data: placed('1', '2', '3', '4', '5') },
    heading('大额好券'),
    { id: 'coupon', params: { num_row: '1' }, style, data: placed('1', '3', '6') },
    { id: 'coupon', params: { num_row: '2' }, style: { ...style, background: '#f3f8ff', secBack: '#d8e8ff', mainColor: '#1572f6', radius: 0 }, data: placed('5') },
    { id: 'blank', style: { height: 24 } },
  ],
} satisfies DesignedPage
