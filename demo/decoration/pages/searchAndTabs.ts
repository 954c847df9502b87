/*
 * Builds one decorated page that shows variants of the search box and of tabs with goods. The two
 * helpers merge the caller's differences over shared defaults, so an entry in the content tells
 * just what sets it apart. Headings stand between the variants, in list order.
 */
import type { DesignedPage } from '../decoration'
import { card, shown } from '../goodsCards'
import { heading } from '../heading'

function search(params: object, style: object) {
  return { id: 'search', params: { placeholder: '搜索四季好味', ...params }, style: { paddingleft: '24', color: '#969696', iconcolor: '#969696', inputbackground: '#ffffff', ...style } }
}

/**
 * Title, subtitle, category id and picture name. `as const` keeps the rows tuples, so that cateid
 * comes out as a number and not as a mix of text and number.
 */
const entries = [['茶饮', '头采新茶', 1, 'teapot'], ['零食', '嘴边有味', 2, 'cookie'], ['生鲜', '清晨到家', 3, 'strawberry'], ['居家', '慢慢布置', 4, 'potted-plant'], ['厨房', '好用十年', 5, 'cooking'], ['户外', '周末出走', 8, 'tent']] as const

/**
 * The same `entry` goes into each tab. It is spread before `goods`, so it can replace the title,
 * subtitle or picture, but not the goods.
 */
function tabs(params: object, style = {}, entry = {}) {
  return {
    id: 'tabbar',
    params,
    style: { margintop: '0', marginleft: '24', radius: 16, background: '#ffffff', textcolor: '#565656', activecolor: '#ff3c29', activebgcolor: '#fff3f5', ...style },
    data: entries.map(([title, subtitle, cateid, picture]) => ({
      title,
      subtitle,
      imgurl: `mark/${picture}.png`,
      ...entry,
      goods: { id: 'goods', params: { goodstype: '0', goodsdata: '1', cateid, goodsnum: 3, ...shown }, style: { ...card, liststyle: 'block three', marginleft: 0 }, data: [{}] },
    })),
  }
}

/** "/pagesCustom/index/index?pageId=45": search boxes, and tabs with goods under them. */
export default {
  id: '45',
  type: '0',
  common: { title: '搜索与标签', page_name: '搜索与标签', background_color: '#f6f6f4' },
  content: [
    heading('搜索框'),
    search({}, { borderradius: 30, textalign: 'left' }),
    search({ bgstyle: 'color' }, { bgcolor: '#ff3c29', paddingtop: 20, paddingbottom: 20, borderradius: 8, textalign: 'center' }),
    heading('标签'),
    tabs({ showSub: '0', menualign: 1 }),
    heading('带副标题'),
    tabs({ showSub: '1', menualign: '2' }, { activebgcolor: '#ffffff' }),
    heading('每行四个'),
    tabs({ showSub: 1, menualign: 0 }, { showtype: '2' }),
    heading('图片标签'),
    tabs({ showSub: '0', menualign: 1 }, {}, { mainStyle: 2 }),
    { id: 'blank', style: { height: 24 } },
  ],
} satisfies DesignedPage
