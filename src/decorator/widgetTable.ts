/*
 * Ties the id of a widget to the component that draws it, the loaders that fetch its content, an
 * estimate of its height and the condition on which the shop offers it. Components and loaders are
 * functions around `import()`, so building the table fetches none of them. `heightOf` serves
 * `useLazyLoadList`, which counts with it how many widgets fill a part of the screen and how much
 * room the undrawn ones need. A new kind of widget needs an entry here under the server's id; only
 * `component` is required.
 */
import type { Component } from 'vue'
import type { DecoratedPage, WidgetInfo } from './decoratedPage'
import type { Height } from './widgetHeights'
import type { GoodsActivityKind } from './widgets/goods/decorateGoodsItem'
import type { Widget } from '@/api/records/decoration'
import { useSettingStore } from '@/store/setting'
import { activityGoods, articles, banner, cube, formFields, goodsList, iconMenu, innerWidth, liveRooms, margins, paddings, pictureRow, rowsOf, rowsOfHeight, size, tabs, withMargins } from './widgetHeights'
import { listStyleOf } from './widgets/goods/listStyles'

/**
 * The page comes second because just some loaders need it; the others leave it out of their
 * parameters.
 */
type Loader = (widget: Widget, page: DecoratedPage) => Promise<WidgetInfo | null>

/** What is special about a kind of widget. Component and loaders come with the first widget that needs them. */
interface WidgetKind {
  /**
   * A promise of a module with a default export, the form that Vue's `defineAsyncComponent` takes
   * from its loader.
   */
  component: () => Promise<{ default: Component }>
  /** Asks the server for what the widget shows; null when there is nothing new. */
  load?: Loader
  /** Adds the next page of rows; the widgets below wait until it says `isLoadAll`. */
  next?: Loader
  /** Holds its place until it is drawn. What floats over the page needs none. */
  height?: Height
  /** False: the shop doesn't offer it. */
  when?: () => boolean
}

/**
 * Gives back a function, so the store is asked when `when` is called and not while this module is
 * being evaluated. The answer then follows the settings of that moment.
 */
const plugin = (name: string) => () => useSettingStore().hasPlugin(name)
/**
 * Both must hold: the shop is a chain and the plugin is there. The store is looked up inside the
 * function for the same reason as in `plugin`.
 */
const chainStores = () => useSettingStore().is_chain_shop && useSettingStore().hasPlugin('chainShop')

/**
 * Builds the entry for activities that differ only in kind and in card height. `kind` is used
 * twice, for the loader and as the name of the plugin, so the two names must agree. `scrolling` is
 * the height of the one row when `listtype` is `scroll`; a list ignores it.
 */
function activity(kind: GoodsActivityKind, scrolling: number): WidgetKind {
  return {
    // Shared by the five kinds built here and by `workDiscount`, so a change to the component
    // reaches six entries.
    component: () => import('./widgets/activityGoods/ActivityGoods.vue'),
    // The loader is called with widget and page, so the kind has to be kept by this closure.
    load: async widget => (await import('./widgets/activityGoods/activityGoods')).activityGoods(widget, kind),
    height: activityGoods(scrolling),
    when: plugin(kind),
  }
}

/** Every kind of widget, by the id that the server gives it. */
export const widgetTable: Partial<Record<string, WidgetKind>> = {
  // Goods
  goods: {
    component: () => import('./widgets/goods/Goods.vue'),
    // Fetched at the first load; later imports of the same module give the one already there, so
    // `swipergoods` and `tileGoods` below don't fetch it again.
    load: async widget => (await import('./widgets/goods/goods')).goods(widget),
    height: goodsList,
  },
  tabbar: {
    component: () => import('./widgets/tabs/TabbarTopmenu.vue'),
    load: async widget => (await import('./widgets/tabs/tabbar')).tabbar(widget),
    height: tabs,
  },
  swipergoods: {
    component: () => import('./widgets/pictures/PicturesSwipergoods.vue'),
    load: async widget => (await import('./widgets/goods/goods')).swipergoods(widget),
    // The brackets matter: with no entries `&&` yields 0 and only the paddings and 200 remain. 7
    // entries make 3 rows, so 200 + 28 + 357 * 3 = 1299, plus paddings.
    height: widget => paddings(widget) + 200 + (widget.data.length && 28 + 357 * rowsOf(widget, 3)),
  },
  tileGoods: {
    // Also draws `cube`, `hot_area` and `tile`, each with a height rule of its own; a change to
    // its layout may call for changes in all four.
    component: () => import('./widgets/pictures/CubeHotAreaTile.vue'),
    load: async widget => (await import('./widgets/goods/goods')).tileGoods(widget),
    // The 390 shrinks with the width while the 218 stays: full width gives 608, a left margin of
    // 30 gives 690 * 390 / 750 + 218 = 576.8.
    height: widget => 390 * innerWidth(widget) / 750 + 218 + margins(widget),
  },
  groupsgoods: {
    component: () => import('./widgets/goods/Groupsgoods.vue'),
    // The columns come from the list style, the row height doesn't: 3 entries in 2 columns give 28
    // + 523 * 2 = 1074.
    height: widget => 28 + 523 * rowsOf(widget, listStyleOf(String(widget.style.liststyle)).columns),
  },
  presell: activity('presell', 499),
  seckill: activity('seckill', 499),
  groups: activity('groups', 603),
  groupsRebate: activity('groupsRebate', 603),
  groupsFission: activity('groupsFission', 603),
  workDiscount: {
    component: () => import('./widgets/activityGoods/ActivityGoods.vue'),
    // Draws with the same component as the activities above but has a loader of its own, so it
    // can't be built by `activity`.
    load: async widget => (await import('./widgets/activityGoods/activityGoods')).workDiscount(widget),
    when: plugin('workDiscount'),
  },
  coupon: {
    component: () => import('./widgets/coupon/Coupon.vue'),
    // Without coupons the result is 0, margins included, since `&&` binds weaker than `+`. With
    // `num_row` 4 the height is 156 for any number of them; otherwise each takes 238, less 24 once
    // at the end: 3 give 690, plus margins.
    height: widget => widget.data.length && (size(widget.params.num_row) === 4 ? 156 : 238 * widget.data.length - 24) + margins(widget),
  },

  // Pictures and videos
  banner: { component: () => import('./widgets/pictures/BannerTopBanner.vue'), height: banner },
  topBanner: { component: () => import('./widgets/pictures/BannerTopBanner.vue'), height: banner },
  picture: {
    component: () => import('./widgets/pictures/PicturePictures.vue'),
    // Each picture shrinks with the side paddings and is capped at 423. With `paddingleft` 75 the
    // factor is 600 / 750: an `imgheight` of 300 becomes 240, and 600 becomes 480 and is cut to
    // 423. The upper padding counts twice for every picture, and no entries give 0.
    height: ({ style, data }) => data.reduce((sum, { imgheight }) =>
      sum + 2 * size(style.paddingtop) + Math.min(423, size(imgheight) * (750 - 2 * size(style.paddingleft)) / 750), 0),
  },
  pictures: { component: () => import('./widgets/pictures/PicturePictures.vue'), height: ({ style }) => 292 + 2 * size(style.paddingtop) },
  pictures2: { component: () => import('./widgets/pictures/PicturesSwipergoods.vue'), height: pictureRow },
  cube: { component: () => import('./widgets/pictures/CubeHotAreaTile.vue'), height: cube },
  hot_area: {
    component: () => import('./widgets/pictures/CubeHotAreaTile.vue'),
    // Keeps the proportions of the picture: 800 by 400 at the full 750 gives 375. A missing width
    // counts as 1, so that nothing is divided by zero.
    height: widget => innerWidth(widget) * size(widget.style.imgheight) / (size(widget.style.imgwidth) || 1) + margins(widget),
  },
  tile: { component: () => import('./widgets/pictures/CubeHotAreaTile.vue'), height: widget => innerWidth(widget) * 210 / 347 + margins(widget) },
  video: {
    component: () => import('./widgets/media/MyVideo.vue'),
    // `ratio` is an index: 0 or missing is 16:9, 1 is 4:3, 2 is square, and others fall back to
    // 16:9. At the full width that makes about 422, 562.5 and 750.
    height: widget => innerWidth(widget) / ([16 / 9, 4 / 3, 1][size(widget.style.ratio)] ?? 16 / 9) + margins(widget),
  },
  liver: { component: () => import('./widgets/media/Liver.vue'), height: liveRooms, when: plugin('broadcast') },

  // Words and menus
  title: { component: () => import('./widgets/words/MyTitleRichtext.vue'), height: widget => 50 + paddings(widget) },
  richtext: { component: () => import('./widgets/words/MyTitleRichtext.vue'), height: 122 },
  line: { component: () => import('./widgets/words/MyLineBlank.vue'), height: ({ style }) => size(style.height) + 2 * size(style.padding) },
  blank: { component: () => import('./widgets/words/MyLineBlank.vue'), height: ({ style }) => size(style.height) },
  article: {
    component: () => import('./widgets/words/Article.vue'),
    load: async widget => (await import('./widgets/words/article')).article(widget),
    height: articles,
  },
  notice: {
    component: () => import('./widgets/words/CustomNotice.vue'),
    load: async widget => (await import('./widgets/words/notices')).notice(widget),
    height: withMargins(66),
  },
  notice_modules: { component: () => import('./widgets/words/NoticeModules.vue') },
  diyform: {
    component: () => import('./widgets/form/Diyform.vue'),
    load: async (widget, page) => (await import('./widgets/form/diyform')).diyform(widget, page),
    height: formFields,
    when: plugin('diyform'),
  },
  menu: { component: () => import('./widgets/menu/MyMenuMenu2.vue'), height: iconMenu },
  menu2: { component: () => import('./widgets/menu/MyMenuMenu2.vue'), height: withMargins(80) },
  listmenu: { component: () => import('./widgets/menu/ListmenuIcongroup.vue'), height: widget => 96 * widget.data.length + margins(widget) },
  icongroup: { component: () => import('./widgets/menu/ListmenuIcongroup.vue'), height: widget => 170 * rowsOf(widget, widget.params.rownum) + margins(widget) },

  // Search, and what stands at the edges of the page
  search: { component: () => import('./widgets/search/Search.vue'), height: ({ style }) => 60 + 2 * size(style.paddingtop) },
  fixedsearch: { component: () => import('./widgets/search/Fixedsearch.vue'), height: 92 },
  topmenu: { component: () => import('./widgets/tabs/TabbarTopmenu.vue'), height: tabs },
  followbar: { component: () => import('./widgets/edges/FollowbarFollowpublicaccount.vue') },
  followpublicaccount: { component: () => import('./widgets/edges/FollowbarFollowpublicaccount.vue') },
  gotop: { component: () => import('./widgets/edges/GotopLayer.vue') },
  danmu: {
    component: () => import('./widgets/words/Danmu.vue'),
    // Takes no arguments: what it loads doesn't depend on the widget's settings. The same holds
    // for `chainswitch`, `member`, `credit` and `distributor`.
    load: async () => (await import('./widgets/words/notices')).danmu(),
  },
  advs: { component: () => import('./widgets/media/Advs.vue') },
  flowmain: { component: () => import('./widgets/media/Flowmain.vue') },

  // Stores and merchants
  chainswitch: {
    component: () => import('./widgets/stores/Chainswitch.vue'),
    load: async () => (await import('./widgets/stores/chainStores')).chainswitch(),
    height: withMargins(158),
    when: chainStores,
  },
  chainlist: {
    component: () => import('./widgets/stores/Chainlist.vue'),
    load: async (widget, page) => (await import('./widgets/stores/chainStores')).chainlist(widget, page),
    height: rowsOfHeight(180),
    when: chainStores,
  },
  merchgroup: {
    component: () => import('./widgets/merchants/Merchgroup.vue'),
    load: async (widget, page) => (await import('./widgets/merchants/merchgroup')).merchgroup(widget, page),
    height: rowsOfHeight(400),
  },
  merchgroup2: {
    component: () => import('./widgets/merchants/Merchgroup2.vue'),
    load: async (widget, page) => (await import('./widgets/merchants/merchgroup2')).merchgroup2(widget, page),
    // While the page's info for this widget has `isLoadAll` false, `useLazyLoadList` asks for more
    // rows here each time the end of the list comes into view, instead of showing further widgets.
    // If it never came to say otherwise, nothing below would be drawn.
    next: async (widget, page) => (await import('./widgets/merchants/merchgroup2')).moreMerchants(widget, page),
    height: rowsOfHeight(400),
  },
  merchantInfo: {
    component: () => import('./widgets/merchants/MerchantInfo.vue'),
    load: async widget => (await import('./widgets/merchants/merchantInfo')).merchantInfo(widget),
    height: 432,
  },

  // A goods on its own page, which tells them all that they show
  detail_swipe: { component: () => import('./widgets/detail/DetailSwipe.vue'), height: 750 },
  detail_info: { component: () => import('./widgets/detail/DetailInfo.vue'), height: 200 },
  detail_sale: { component: () => import('./widgets/detail/DetailSale.vue'), height: 200 },
  detail_spec: { component: () => import('./widgets/detail/DetailSpec.vue'), height: 88 },
  detail_comment: { component: () => import('./widgets/detail/DetailComment.vue'), height: 300 },
  detail_pullup: { component: () => import('./widgets/detail/DetailPullup.vue'), height: 600 },
  detail_navbar: { component: () => import('./widgets/detail/DetailNavbar.vue'), height: 104 },
  detail_chainInfo: { component: () => import('./widgets/detail/DetailChainInfo.vue'), height: 200, when: chainStores },
  merchshopentrance: { component: () => import('./widgets/detail/Merchshopentrance.vue'), height: 140, when: () => useSettingStore().is_merchant },

  // The member's own
  member: {
    component: () => import('./widgets/member/Member.vue'),
    load: async () => (await import('./widgets/member/member')).member(),
    // `size` is needed for settings that come as text: '0' would count as true by itself, but
    // becomes 0 here.
    height: ({ params }) => size(params.hideMemberCard) ? 436 : 324,
  },
  credit: {
    component: () => import('./widgets/member/Credit.vue'),
    load: async () => (await import('./widgets/member/credit')).credit(),
    height: withMargins(358),
  },
  bindmobile: { component: () => import('./widgets/member/BindmobileLogout.vue'), height: withMargins(102) },
  logout: { component: () => import('./widgets/member/BindmobileLogout.vue'), height: withMargins(88) },
  distributor: {
    component: () => import('./widgets/commission/Distributor.vue'),
    load: async () => (await import('./widgets/commission/commission')).distributor(),
    height: 808,
  },
  blockgroup: {
    // Also draws `commission_sharecode`, which has no loader.
    component: () => import('./widgets/commission/CommissionSharecodeBlockgroup.vue'),
    load: async (widget, page) => (await import('./widgets/commission/commission')).blockgroup(widget, page),
    // 5 blocks at `rownum` 3 fill 2 rows, 464; without a `rownum` each block has a row to itself.
    height: widget => 232 * rowsOf(widget, widget.params.rownum),
  },
  commission_sharecode: { component: () => import('./widgets/commission/CommissionSharecodeBlockgroup.vue'), height: withMargins(180) },
}

export function heightOf(widget: Widget): number {
  // An unknown id and a kind without a height both count 0. In `useLazyLoadList` such a widget
  // uses up none of the height to be filled, so the count goes on to the next one, and it adds
  // nothing to the room kept for the rest.
  const height = widgetTable[widget.id]?.height ?? 0
  return typeof height === 'number' ? height : height(widget)
}
