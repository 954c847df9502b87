/*
 * Describes the page on which a single product is shown: the swiper and main details first, then
 * cards for specification, sale, shops and comments, then further goods, and the navigation bar at
 * the end. Most cards start from one shared box style and replace the colours that differ. The
 * closing goods list takes its style and switches from the shared goods card settings, and its
 * four goods are picked by number.
 */
import type { DesignedPage } from '../decoration'
import { card, picked, shown } from '../goodsCards'
import { heading } from '../heading'

/**
 * Spread this before a card's own keys, since the later key wins. The detail_chainInfo card, for
 * instance, starts with titlecolor '#969696' from here and ends with '#212121', while radius 24
 * and margintop 20 stay. The detail_spec card uses this very object without a copy, so changing it
 * at run time would change the constant as well. A new value here reaches each card that doesn't
 * override it, but not detail_info, which writes out its own margins of 0.
 */
const box = { background: '#ffffff', radius: 24, margintop: 20, marginleft: '24', marginbottom: 0, titlecolor: '#969696', textcolor: '#212121' }

/** The page of every goods. */
export default {
  id: '11',
  type: '11',
  common: { background_color: '#f5f5f5', params: { thumbstyle: '0' } },
  content: [
    { id: 'detail_swipe', params: { video: '', video_thumb: '' }, style: { thumbstyle: '0', dotstyle: 'round', dotalign: 'center', background: '#ffffff', leftright: '5', bottom: '5', opacity: '0.8' } },
    {
      id: 'detail_info',
      params: {
        hideshare: '1',
        share: '分享',
        share_icon: 'icon-m-fenxiang',
        hidecomsission: 1,
        comsissiontitle: '预计返利',
        comsissionType: '1',
        layerType: 0,
        hidemarket: '1',
        marketType: 3,
        hideserver: '1',
        label_style: 1,
        hideMemberCard: '1',
        memberCardStyle: 0,
        memberCardTextType: '0',
        is_unit: 0,
      },
      style: {
        background: '#ffffff',
        radius: 24,
        margintop: 0,
        marginleft: 0,
        marginbottom: 0,
        pricecolor: '#ff3c29',
        sellcolor: '#969696',
        titlecolor: '#212121',
        subtitlecolor: '#969696',
        shareIconColor: '#565656',
        shareTextColor: '#565656',
        commissionBackground: '#fff3f5',
        commissionColor: '#ff3c29',
        marketColor: '#ff3c29',
        marketBackground: '#fff3f5',
        servercolor: '#969696',
        serverTextColor: '#565656',
      },
    },
    { id: 'detail_spec', params: { specs: '' }, style: box },
    { id: 'detail_sale', params: { label_style: '3', hideserver: 1, hidedispatch: '1' }, style: { ...box, servercolor: '#ff3c29', serverTextColor: '#565656' } },
    { id: 'detail_chainInfo', params: { logostyle: 'round', bgstyle: 'color' }, style: { ...box, bgcolor: '#ffffff', titlecolor: '#212121', addresscolor: '#969696', distancecolor: '#ff3c29' } },
    { id: 'merchshopentrance', params: { showgoodsnum: '1' }, style: { ...box, titlecolor: '#212121', topradius: 24, goodsnumcolor: '#969696' } },
    {
      id: 'detail_comment',
      params: { showtype: 0, showcommentnum: '1', showmore: 1, showlevel: '1', showstar: 1, showspec: '1', showtime: '1', showimg: '1', showall: 1 },
      style: { ...box, titlecolor: '#212121', usercolor: '#212121', commentcolor: '#212121', commentbgcolor: '#f5f5f5', bordercolor: '#e6e7eb', betweenmargin: 24 },
    },
    { id: 'detail_pullup', params: { hasPadding: 1 }, style: { ...box, backgroundm: '#ffffff' } },
    heading('看了又看'),
    { id: 'goods', params: { ...shown, goodsdata: '0', buystyle: '1' }, style: card, data: picked(103, 701, 208, 304) },
    { id: 'blank', style: { height: 24 } },
    {
      id: 'detail_navbar',
      params: { hidelike: 0, hideshop: '-4', hidecart: '0', hidecartbtn: '0', textcart: '加入购物车', textbuy: '立即购买', navbarStyle: 1, customerlink: 'wx_service' },
      style: { background: '#ffffff', textcolor: '#565656', iconcolor: '#565656', cartcolor: '#212121', buycolor: '#ff3c29', dotcolor: '#ff3c29', dividercolor: '#e6e7eb' },
    },
  ],
} satisfies DesignedPage
