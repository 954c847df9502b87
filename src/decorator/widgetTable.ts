import type { Component } from 'vue'
import type { DecoratedPage, WidgetInfo } from './decoratedPage'
import { useSettingStore } from '@/store/setting'
import { activityGoods } from './loaders/activityGoods'
import { diyform } from './loaders/diyform'
import { goods, swipergoods, tabbar, tileGoods } from './loaders/goods'

interface WidgetKind {
  /** Its file in widgets/. */
  component: string
  /** False: the shop doesn't offer it. */
  when?: () => boolean
  /** Asks the server for what the widget shows; null when there is nothing new. */
  load?: (widget: never, page: DecoratedPage) => Promise<WidgetInfo | null>
  /** Adds the next page of rows; the widgets below wait until it says `isLoadAll`. */
  next?: WidgetKind['load']
}

const plugin = (name: string) => () => useSettingStore().hasPlugin(name)
const chainStores = () => useSettingStore().is_chain_shop && useSettingStore().hasPlugin('chainShop')

/** Every kind of widget, by the id that the server gives it. */
export const widgetTable: Partial<Record<string, WidgetKind>> = {
  // Goods
  goods: { component: 'Goods', load: goods },
  tabbar: { component: 'TabbarTopmenu', load: tabbar },
  swipergoods: { component: 'PicturesSwipergoods', load: swipergoods },
  tileGoods: { component: 'CubeHotAreaTile', load: tileGoods },
  groupsgoods: { component: 'Groupsgoods' },
  presell: { component: 'ActivityGoods', when: plugin('presell'), load: activityGoods('presell') },
  seckill: { component: 'ActivityGoods', when: plugin('seckill'), load: activityGoods('seckill') },
  groups: { component: 'ActivityGoods', when: plugin('groups'), load: activityGoods('groups') },
  groupsRebate: { component: 'ActivityGoods', when: plugin('groupsRebate'), load: activityGoods('groupsRebate') },
  groupsFission: { component: 'ActivityGoods', when: plugin('groupsFission'), load: activityGoods('groupsFission') },
  workDiscount: { component: 'ActivityGoods', when: plugin('workDiscount') },
  periodicBuy: { component: 'ActivityGoods', when: plugin('periodicBuy') },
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
  blockgroup: { component: 'CommissionSharecodeBlockgroup' },
  article: { component: 'Article' },
  video: { component: 'MyVideo' },
  liver: { component: 'Liver', when: plugin('broadcast') },
  notice: { component: 'NoticeDanmu' },
  notice_modules: { component: 'NoticeModules' },
  diyform: { component: 'Diyform', when: plugin('diyform'), load: diyform },

  // Search, and what stands at the edges of the page
  search: { component: 'Search' },
  fixedsearch: { component: 'Fixedsearch' },
  topmenu: { component: 'TabbarTopmenu' },
  followbar: { component: 'FollowbarFollowpublicaccount' },
  followpublicaccount: { component: 'FollowbarFollowpublicaccount' },
  diymenu: { component: 'Diymenu' },
  gotop: { component: 'GotopLayer' },
  layer: { component: 'GotopLayer' },
  danmu: { component: 'NoticeDanmu' },
  advs: { component: 'Advs' },

  // Stores and merchants
  chainswitch: { component: 'Chainswitch', when: chainStores },
  chainlist: { component: 'Chainlist', when: chainStores },
  merchgroup: { component: 'Merchgroup' },
  merchgroup2: { component: 'Merchgroup2' },
  merchantInfo: { component: 'MerchantInfo' },

  // The member's own
  member: { component: 'Member' },
  credit: { component: 'Credit' },
  bindmobile: { component: 'BindmobileLogout' },
  logout: { component: 'BindmobileLogout' },
  distributor: { component: 'Distributor' },
  commission_sharecode: { component: 'CommissionSharecodeBlockgroup' },
}

const files = import.meta.glob<Component>('./widgets/*.vue', { import: 'default' })

/** What draws a kind of widget, loaded when a page first shows one; nothing for kinds that the app doesn't know. */
export const componentOf = async (id: string) => files[`./widgets/${widgetTable[id]?.component}.vue`]?.()
