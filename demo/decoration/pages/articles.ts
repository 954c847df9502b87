/*
 * Describes a page that shows the article widget in several layouts, with a heading before each
 * and a search bar on top. The builder holds the common look, and each entry adds its source of
 * articles and its layout. One entry names its articles by id, one names a group, and the last
 * turns from articles to activities.
 */
import type { DesignedPage } from '../decoration'
import { heading } from '../heading'

/**
 * Given params and style win over the defaults, so articlenum is 5 until the activities set it to
 * 2. listtype has no default here: each entry for plain articles passes its own.
 */
function article(params: object, style: object, data: object[] = []) {
  return {
    id: 'article',
    params: { articletype: '0', articlelisttype: '2', articlenum: 5, ...params },
    style: { margintop: 16, marginleft: '24', marginbottom: '0', background: '#ffffff', radius: '20', topradius: 20, titlecolor: '#212121', titlesize: '28', iconbackground: '#969696', iconcolor: '#969696', secendiconbackground: '#ff8617', secendiconcolor: '#969696', ...style },
    data,
  }
}

/** "/pagesCustom/index/index?pageId=42": articles in each layout, and those that invite to activities. */
export default {
  id: '42',
  type: '0',
  common: { title: '拾味专题', page_name: '专题', background_color: '#f6f6f4' },
  content: [
    {
      id: 'fixedsearch',
      params: { leftnav: 2, imgurl_left: 'logo.png', leftwidth: 60, placeholder: '搜索四季好味', hotkeywords: 0, searchstyle: 'square', textalign: 'center' },
      style: { background: '#ffffff', searchbackground: '#f4f5f6', searchtextcolor: '#969696', searchiconcolor: '#969696' },
    },
    heading('大家在读'),
    article({}, { listtype: '0' }),
    heading('时令手册'),
    article({ articlelisttype: 1, group_id: [{ id: '2' }], articlefield: 'read_number' }, { listtype: '1' }),
    heading('编辑推荐'),
    article({ articlelisttype: '0' }, { listtype: 2 }, [{ id: '4' }, { id: '1' }]),
    heading('图说'),
    article({ componentbg: '1' }, { listtype: '3', bgcolor: '#ffeceb', marginbottom: 24, margintop: 24 }),
    heading('线下活动'),
    article({ articletype: 1, articlenum: 2, title: '' }, {}),
    { id: 'blank', style: { height: 24 } },
  ],
} satisfies DesignedPage
