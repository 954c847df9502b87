import type { DesignedPage } from '../decoration'
import { goods } from '../links'

/** "/pagesCustom/index/index?pageId=46": a card comes up over the page, once in a run of the app. */
export default {
  id: '46',
  type: '0',
  common: { title: '品茶会', page_name: '活动', background_color: '#f6f6f4' },
  content: [
    {
      id: 'advs',
      style: 'normal',
      is_open: '1',
      close_manually: '1',
      shudown_time: '0',
      bg_color: '#000000',
      opacity: '0.7',
      items: [
        { imgurl: 'banner-560x740/teapot/春日品茶会/到店免费品三款新茶.png', target_url: goods(101) },
        { imgurl: 'banner-560x740/cookie/配茶点心/第二件半价.png', target_url: goods(204) },
      ],
    },
    { id: 'picture', style: { paddingleft: '24', paddingtop: '24', radius: '16' }, data: [{ imgurl: 'banner-702x330/teapot/春日品茶会/每周六下午两点.png', imgheight: 330 }] },
  ],
} satisfies DesignedPage
