import type { DesignedPage } from '../decoration'

/** "/pagesCustom/index/index?pageId=47": an advert fills the screen for five seconds, once in a run of the app. */
export default {
  id: '47',
  type: '0',
  common: { title: '春茶节', page_name: '全屏广告', background_color: '#f6f6f4' },
  content: [
    {
      id: 'advs',
      style: 'default',
      is_open: '1',
      close_manually: '0',
      shudown_time: 5,
      bg_color: '#ffffff',
      opacity: 1,
      items: [{ imgurl: 'banner-750x1334/teapot/春茶节/头采新茶今日开售.png', target_url: '/pagesGoods/goodList/index?category_id=1' }],
    },
    { id: 'picture', style: { paddingleft: '24', paddingtop: '24', radius: '16' }, data: [{ imgurl: 'banner-702x330/teapot/春茶节/头采新茶今日开售.png', imgheight: 330 }] },
  ],
} satisfies DesignedPage
