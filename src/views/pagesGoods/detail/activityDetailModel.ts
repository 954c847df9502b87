/*
 * Builds a ready-made goods page from fixed widgets and a bottom bar. The constants are shared by
 * all calls, so `activityDetailModel` copies the bar and its params to set `hidecart` instead of
 * changing them, then passes the whole to `decoration`.
 */
import type { ActivityKind } from '@/api/records/activity'
import { decoration } from '@/api/records/decoration'

/**
 * Common look of the cards. It is spread first in each style, so keys written behind it add to it
 * or win over it.
 */
const card = { background: '#ffffff', topradius: 20, margintop: 20, marginleft: 24, marginbottom: 0 }

/**
 * The order of this list is the order in which the widgets are handed over; the bar is put behind
 * them.
 */
const widgets = [
  { id: 'detail_swipe', style: { dotstyle: 'round', dotalign: 'center', background: '#ffffff', leftright: '5', bottom: '5', opacity: '0.8' } },
  {
    id: 'detail_info',
    params: { hideshare: '1', share: '分享', share_icon: 'icon-m-fenxiang', hidecomsission: '1' },
    style: { margintop: 0, marginbottom: 0, background: 'transparent', titlecolor: '#000000', subtitlecolor: '#999999', pricecolor: '#ff5555', sellcolor: '#565656' },
  },
  {
    id: 'detail_sale',
    params: { label_style: '3' },
    style: { ...card, titlecolor: '#969696', textcolor: '#212121', servercolor: '#969696', serverTextColor: '#212121' },
  },
  { id: 'detail_spec', style: { ...card, textcolor: '#212121' } },
  {
    id: 'detail_comment',
    params: { showtype: '1', showcommentnum: '1', showmore: '0', showlevel: '1', showstar: '1', showspec: '1', showtime: '1', showimg: '1', showall: '1' },
    style: { ...card, titlecolor: '#212121', usercolor: '#212121', commentcolor: '#212121', commentbgcolor: '#f5f5f5', bordercolor: '#e6e7eb', betweenmargin: 24 },
  },
  { id: 'detail_pullup', params: { hasPadding: '1' }, style: { ...card, textcolor: '#333333' } },
  { id: 'blank', style: { height: '20', background: '#f5f5f5' } },
]

const navbar = {
  id: 'detail_navbar',
  params: { hidelike: '-1', hideshop: '-1', hidecart: '0', hidecartbtn: 0, textbuy: '立即购买', customerlink: '/pagesCustomer/index' },
  style: { background: '#ffffff', textcolor: '#969696', iconcolor: '#969696', cartcolor: '#212121', buycolor: '#ff3c29', dotcolor: '#ff3c29', dividercolor: '#e6e7eb' },
}

/** The buttons of these are wide; the cart has no place beside them. */
const withoutCart: ActivityKind[] = ['groups', 'groupsRebate', 'groupsFission', 'workDiscount']

/** The goods page of a shop that has designed none. */
export function activityDetailModel(activityName: ActivityKind | '') {
  // For 'groups' this gives '4'. An empty name is falsy and never reaches `includes`, so it keeps
  // the bar's own '0', as does a kind that isn't listed.
  const hidecart = activityName && withoutCart.includes(activityName) ? '4' : navbar.params.hidecart
  return decoration({
    common: { background_color: '#f5f5f5' },
    content: [...widgets, { ...navbar, params: { ...navbar.params, hidecart } }],
  })
}
