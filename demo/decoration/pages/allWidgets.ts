/*
 * Puts the content of ten other pages on one long page, each part under a dark heading with its
 * title and page id, and ends with a menu of pages that are only linked. The widgets are the very
 * objects of those pages, so a change there shows here too. Of a page's common settings only the
 * title is used; its background colour is not carried over.
 */
import type { DesignedPage } from '../decoration'
import activityGoods from './activityGoods'
import articles from './articles'
import chainStores from './chainStores'
import coupons from './coupons'
import forms from './forms'
import goods from './goods'
import memberWidgets from './memberWidgets'
import merchants from './merchants'
import pictures from './pictures'
import searchAndTabs from './searchAndTabs'

/**
 * The order here is the order on the page. A page added to this list gets its heading without
 * further work, from its own id and common.title.
 */
const sections = [pictures, searchAndTabs, goods, activityGoods, coupons, articles, merchants, chainStores, memberWidgets, forms]

/**
 * The second title tells where a part can be opened alone, such as "pageId=33" for the activity
 * goods; the closing menu has none.
 */
function sectionHead(title = '', secondTitle?: string) {
  return {
    id: 'title',
    params: { title, icon: 'icon-m-xingxingshixin', showTitle: '1', secondTitle, showmore: '0' },
    style: { titleStyle: 2, textalign: 'center', bgColor: 1, background: '#212121', color: '#ffffff', iconcolor: '#ff8617', secondcolor: '#c8c9cc', paddingtop: 28, paddingbottom: 28 },
  }
}

/** What shows on pages of its own. */
const elsewhere = {
  id: 'listmenu',
  params: { showIcon: 0, righticon: 'icon-m-right' },
  style: { margintop: 24, marginleft: 24, marginbottom: 24, background: '#ffffff', dividercolor: '#f0f0f0' },
  data: [
    ['弹窗广告', '/pagesCustom/index/index?pageId=46'],
    ['全屏广告', '/pagesCustom/index/index?pageId=47'],
    ['首页的顶部菜单', '/pages/index/index'],
    ['会员中心', '/pagesMember/index/index'],
    ['推广中心', '/pagesCommission/index/index'],
  ].map(([text, linkurl]) => ({ text, linkurl })),
}

/**
 * "/pagesCustom/index/index?pageId=80": all widgets in their variants, section by section.
 * Some show in a chain of stores alone: `MALL=chain npm start`.
 */
export default {
  id: '80',
  type: '0',
  common: { title: '全部组件', page_name: '全部组件', background_color: '#f6f6f4', params: { showmenu: 1 } },
  content: [
    ...sections.flatMap(({ id, common, content }) => [sectionHead(common.title, `pageId=${id}`), ...content]),
    sectionHead('其他页面'),
    elsewhere,
    { id: 'gotop', style: { top: 32 } },
  ],
} satisfies DesignedPage
