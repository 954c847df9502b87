import type { Component } from 'vue'
import type { DecoratedPage, WidgetInfo } from './decoratedPage'
import { once } from '@/common/timing'
import { useSettingStore } from '@/store/setting'

type Loader = (widget: never, page: DecoratedPage) => Promise<WidgetInfo | null>

interface WidgetKind {
  /** Its file in widgets/. */
  component: string
  /** False: the shop doesn't offer it. */
  when?: () => boolean
  /** Asks the server for what the widget shows; null when there is nothing new. */
  load?: Loader
  /** Adds the next page of rows; the widgets below wait until it says `isLoadAll`. */
  next?: Loader
}

/** They come with the first widget that needs them. */
const loaders = {
  activityGoods: () => import('./loaders/activityGoods'),
  article: () => import('./loaders/article'),
  chainStores: () => import('./loaders/chainStores'),
  commission: () => import('./loaders/commission'),
  credit: () => import('./loaders/credit'),
  diyform: () => import('./loaders/diyform'),
  goods: () => import('./loaders/goods'),
  member: () => import('./loaders/member'),
  merchantInfo: () => import('./loaders/merchantInfo'),
  merchgroup: () => import('./loaders/merchgroup'),
  merchgroup2: () => import('./loaders/merchgroup2'),
  notices: () => import('./loaders/notices'),
  tabbar: () => import('./loaders/tabbar'),
}

function later<Name extends string>(file: () => Promise<Record<Name, Loader>>, name: Name): Loader {
  const loaded = once(file)
  return async (widget, page) => (await loaded())[name](widget, page)
}
const activityGoods = later(loaders.activityGoods, 'activityGoods')

const plugin = (name: string) => () => useSettingStore().hasPlugin(name)
const chainStores = () => useSettingStore().is_chain_shop && useSettingStore().hasPlugin('chainShop')

/** Every kind of widget, by the id that the server gives it. */
export const widgetTable: Partial<Record<string, WidgetKind>> = {
  // Goods
  goods: { component: 'Goods', load: later(loaders.goods, 'goods') },
  tabbar: { component: 'TabbarTopmenu', load: later(loaders.tabbar, 'tabbar') },
  swipergoods: { component: 'PicturesSwipergoods', load: later(loaders.goods, 'swipergoods') },
  tileGoods: { component: 'CubeHotAreaTile', load: later(loaders.goods, 'tileGoods') },
  groupsgoods: { component: 'Groupsgoods' },
  presell: { component: 'ActivityGoods', when: plugin('presell'), load: activityGoods },
  seckill: { component: 'ActivityGoods', when: plugin('seckill'), load: activityGoods },
  groups: { component: 'ActivityGoods', when: plugin('groups'), load: activityGoods },
  groupsRebate: { component: 'ActivityGoods', when: plugin('groupsRebate'), load: activityGoods },
  groupsFission: { component: 'ActivityGoods', when: plugin('groupsFission'), load: activityGoods },
  workDiscount: { component: 'ActivityGoods', when: plugin('workDiscount'), load: later(loaders.activityGoods, 'workDiscount') },
  coupon: { component: 'Coupon' },

  // Pictures, words and links
  banner: { component: 'BannerTopBanner' },
  topBanner: { component: 'BannerTopBanner' },
  picture: { component: 'PicturePictures' },
  pictures: { component: 'PicturePictures' },
  pictures2: { component: 'PicturesSwipergoods' },
  cube: { component: 'CubeHotAreaTile' },
  hot_area: { component: 'CubeHotAreaTile' },
  tile: { component: 'CubeHotAreaTile' },
  title: { component: 'MyTitleRichtext' },
  richtext: { component: 'MyTitleRichtext' },
  line: { component: 'MyLineBlank' },
  blank: { component: 'MyLineBlank' },
  menu: { component: 'MyMenuMenu2' },
  menu2: { component: 'MyMenuMenu2' },
  listmenu: { component: 'ListmenuIcongroup' },
  icongroup: { component: 'ListmenuIcongroup' },
  blockgroup: { component: 'CommissionSharecodeBlockgroup', load: later(loaders.commission, 'blockgroup') },
  article: { component: 'Article', load: later(loaders.article, 'article') },
  video: { component: 'MyVideo' },
  liver: { component: 'Liver', when: plugin('broadcast') },
  notice: { component: 'CustomNotice', load: later(loaders.notices, 'notice') },
  notice_modules: { component: 'NoticeModules' },
  diyform: { component: 'Diyform', when: plugin('diyform'), load: later(loaders.diyform, 'diyform') },

  // Search, and what stands at the edges of the page
  search: { component: 'Search' },
  fixedsearch: { component: 'Fixedsearch' },
  topmenu: { component: 'TabbarTopmenu' },
  followbar: { component: 'FollowbarFollowpublicaccount' },
  followpublicaccount: { component: 'FollowbarFollowpublicaccount' },
  gotop: { component: 'GotopLayer' },
  danmu: { component: 'Danmu', load: later(loaders.notices, 'danmu') },
  advs: { component: 'Advs' },
  flowmain: { component: 'Flowmain' },

  // Stores and merchants
  chainswitch: { component: 'Chainswitch', when: chainStores, load: later(loaders.chainStores, 'chainswitch') },
  chainlist: { component: 'Chainlist', when: chainStores, load: later(loaders.chainStores, 'chainlist') },
  merchgroup: { component: 'Merchgroup', load: later(loaders.merchgroup, 'merchgroup') },
  merchgroup2: { component: 'Merchgroup2', load: later(loaders.merchgroup2, 'merchgroup2'), next: later(loaders.merchgroup2, 'moreMerchants') },
  merchantInfo: { component: 'MerchantInfo', load: later(loaders.merchantInfo, 'merchantInfo') },

  // The member's own
  member: { component: 'Member', load: later(loaders.member, 'member') },
  credit: { component: 'Credit', load: later(loaders.credit, 'credit') },
  bindmobile: { component: 'BindmobileLogout' },
  logout: { component: 'BindmobileLogout' },
  distributor: { component: 'Distributor', load: later(loaders.commission, 'distributor') },
  commission_sharecode: { component: 'CommissionSharecodeBlockgroup' },
}

const files = import.meta.glob<Component>('./widgets/*.vue', { import: 'default' })
const components = Object.fromEntries(Object.entries(files).map(([file, load]) => [file, once(load)]))

/** What draws a kind of widget, loaded when a page first shows one; nothing for kinds that the app doesn't know. */
export const componentOf = async (id: string) => components[`./widgets/${widgetTable[id]?.component}.vue`]?.()
