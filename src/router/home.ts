import type { PageRecord } from '@/runtime/pageRecord'

export const HOME = '/pages/index/index'

/** The first page of nearly every visit, and those to which a tap in its first seconds leads, are known without the table of all others. */
export const firstPages = {
  home_index: { path: HOME, bar: '加载中...', title: '首页', pullDown: true },
  good_list: { path: '/pagesGoods/goodList/index', bar: '商品列表', title: '列表', pullDown: true },
  good_category: { path: '/pagesGoods/categoryList/index', bar: '商品分类', title: '分类' },
  good_detail: { path: '/pagesGoods/detail/index', bar: '加载中...', title: '商品详情', pullDown: true, keepsGoodsStore: true, chat: { id: 'goods_id' }, layer: 'goods' },
  cart: { path: '/pagesCart/index', bar: '我的购物车', pullDown: true },
  member_vipCenter: { path: '/pagesMember/index/index', bar: '加载中...', title: '会员中心', pullDown: true },
} satisfies Record<string, PageRecord>
