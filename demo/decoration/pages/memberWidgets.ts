/*
 * Shows the account widgets one below another under headings: five variants of the member header,
 * two credit cards, phone binding and logout. The headers come from member(), which combines
 * common settings with one of two colour sets and the few params that a variant needs.
 */
import type { DesignedPage } from '../decoration'
import { heading } from '../heading'

/**
 * Text colours for a header that lies on the strong '#ff5a36' background set in member().
 */
const light = { textcolor: '#ffffff', nickcolor: '#ffffff', setbtncolor: '#ffffff', setbtncolor2: '#ffffff', levelcolor: '#ff5a36', levelbgcolor: '#ffffff', signcolor: '#ff5a36', signbgcolor: '#ffffff', signIconColor: '#ffffff', shoptextcolor: '#ff5a36', shopbgcolor: '#ffffff', numcolor: '#ffffff', titlecolor: '#ffffff', linecolor: '#ffb4a3' }
/**
 * Starts from light and replaces nearly everything, so a key added there also appears here. Of
 * light's keys setbtncolor alone keeps its white; the variant with a background picture sets it to
 * '#4a2c17' itself.
 */
const dark = { ...light, textcolor: '#212121', nickcolor: '#212121', setbtncolor2: '#565656', levelcolor: '#fdf0d5', levelbgcolor: '#3b342e', signcolor: '#ffffff', signbgcolor: '#ff5a36', signbgopacity: '0.9', signIconColor: '#ff5a36', shoptextcolor: '#ffffff', shopbgcolor: '#ff5a36', numcolor: '#212121', titlecolor: '#969696', linecolor: '#eeeeee' }

/**
 * Both overrides come last and win over the defaults. The fourth variant passes bgstyle 'img',
 * which replaces 'color', while cardbgstyle stays 'color'. Neither colour set names bgcolor, so it
 * is '#ff5a36' in all the variants.
 */
function member(style: string, colors: object, params = {}) {
  return {
    id: 'member',
    params: { style, bgstyle: 'color', cardbgstyle: 'color', setlink: '/pagesMember/setting/index', levellink: '/pagesMember/level/index', signtext: '签到', btntext: '我的店铺', shopicon: 'shop', hideMemberCard: '1', memberCardStyle: '1', memberCardTextType: '0', ...params },
    style: { bgcolor: '#ff5a36', cardbgcolor: '#ffffff', ...colors },
  }
}

/**
 * Shared by both cards. The second adds styletype and margintop but still carries tempcolor and
 * cardcolor, although its params ask for an image.
 */
const credit = { marginleft: '24', marginbottom: '0', tempcolor: '#ff8617', cardcolor: '#ffffff' }

/** "/pagesCustom/index/index?pageId=71": the widgets that show the member's own account, in each style. */
export default {
  id: '71',
  type: '0',
  common: { title: '会员组件', page_name: '会员组件', background_color: '#f6f6f4' },
  content: [
    heading('头部样式一'),
    member('default1', light),
    heading('头部样式二'),
    member('default2', dark, { financeBtn: ['3', '0', '2'], memberCardStyle: '0' }),
    heading('头部样式三'),
    member('default3', dark, { financeBtn: ['0', '1', '2', '3'], memberCardTextType: '1', memberCardText: '开卡立省 200 元', memberCardBtnText: '马上看看' }),
    heading('头部样式四'),
    member('default4', { ...dark, shoptextcolor: '#ff5a36' }, { bgstyle: 'img', memberCardStyle: '0' }),
    heading('头部背景图'),
    member('default1', { ...dark, setbtncolor: '#4a2c17' }, { bgstyle: 'img', bgimg: 'backdrop/honey-pot.png', hideMemberCard: '0' }),
    heading('积分卡片'),
    { id: 'credit', params: { temptype: 'color', cardtype: 'color' }, style: credit },
    heading('积分卡片，无背景'),
    { id: 'credit', params: { cardtype: 'img', cardimg: 'backdrop/coin.png' }, style: { ...credit, styletype: 'one', margintop: '0' } },
    heading('绑定手机'),
    { id: 'bindmobile', params: { title: '绑定手机号，订单消息不错过' }, style: { margintop: '0', marginleft: '24', background: '#fff3ec', titlecolor: '#8a3b12', iconcolor: '#ff5a36', btnbackground: '#ff5a36', btntextcolor: '#ffffff' } },
    heading('退出登录'),
    { id: 'logout', style: { margintop: '0', marginbottom: '24', maincolor: '#ffffff', subcolor: '#ff3c29' } },
  ],
} satisfies DesignedPage
