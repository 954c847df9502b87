import type { bottomMenu, pageSettings, SentWidget } from '@/api/records/decoration'
import type { Sent } from '@/common/read'
import { decorateApi } from '@/api/decorateApi'
import { serve } from '../server/serve'

/** Pages as the shop's owner designed them: one file a page in pages/, which lists its widgets. */
export interface DesignedPage {
  id: string
  /** "10" is the home page, "0" one of the shop's own pages, opened by its id. */
  type: string
  common: Sent<typeof pageSettings>
  content: SentWidget[]
}

const pages = Object.values(import.meta.glob<DesignedPage>('./pages/*.ts', { eager: true, import: 'default' }))

serve(decorateApi.decorateNewIndex, ({ type, id }) => ({
  page: pages.find(page => page.type === type && (!id || page.id === id)),
}))

const menu: Sent<typeof bottomMenu> = {
  icon_position: 'top',
  icon_type: '0',
  cart_number: '1',
  cart_bgcolor: '#ff3c29',
  style: {
    bgcolor: '#ffffff',
    bordercolor: '#eeeeee',
    bgcoloron: '#ffffff',
    iconcolor: '#565656',
    iconcoloron: '#ff3c29',
    textcolor: '#565656',
    textcoloron: '#ff3c29',
    childtextcolor: '#212121',
    childbgcolor: '#ffffff',
  },
  items: [
    { text: '首页', icon_url: 'icon-m-shouye', target_url: '/pages/index/index', child: [] },
    { text: '分类', icon_url: 'icon-m-fenlei', target_url: '/pagesGoods/categoryList/index', child: [] },
    { text: '购物车', icon_url: 'icon-m-gouwuche', target_url: '/pagesCart/index', child: [] },
    { text: '我的', icon_url: 'icon-m-wode', target_url: '/pagesMember/index/index', child: [] },
  ],
}

serve(decorateApi.decorateNewMenu, () => ({ menu: { content: menu } }))
