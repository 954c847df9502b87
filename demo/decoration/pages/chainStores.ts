/*
 * Describes a page with the chosen store in two looks and two lists of stores below. One builder
 * makes each kind of widget, so the entries hold only their differences.
 */
import type { DesignedPage } from '../decoration'
import { heading } from '../heading'

/**
 * The params come from the caller alone, while the style has defaults: the second, dark look
 * replaces six colours and keeps the margins and the rest.
 */
function chosen(params: object, style: object) {
  return {
    id: 'chainswitch',
    params,
    style: { margintop: 20, marginleft: 24, marginbottom: 0, topradius: 20, bottomradius: '20', bgcolor: '#ffffff', titlecolor: '#212121', distancecolor: '#ff3c29', dividercolor: '#e6e7eb', addresscolor: '#969696', bordercolor: '#ff3c29', iconcolor: '#ff3c29', textcolor: '#ff3c29', ...style },
  }
}
/**
 * Only params can differ between the lists. The second names its stores, 1003 before 1001; the
 * first names none.
 */
function stores(params: object) {
  return {
    id: 'chainlist',
    params: { bgstyle: 'color', ...params },
    style: { bgcolor: '#ffffff', dividercolor: '#e6e7eb', margintop: 16, marginleft: '24', marginbottom: 0, betweenmargin: 32 },
  }
}

/** "/pagesCustom/index/index?pageId=44", in a chain of stores: the chosen one, and the others. */
export default {
  id: '44',
  type: '0',
  common: { title: '门店', page_name: '门店', background_color: '#f6f6f4' },
  content: [
    chosen({ logostyle: 'round' }, {}),
    chosen({ logostyle: 'noshow' }, { bgcolor: '#212121', titlecolor: '#ffffff', addresscolor: '#c8c9cc', textcolor: '#ffffff', bordercolor: '#565656', dividercolor: '#565656' }),
    heading('全部门店'),
    stores({ chaintype: 0 }),
    heading('旗舰门店'),
    stores({ chaintype: '2', chains: [{ id: '1003' }, { id: '1001' }] }),
    { id: 'blank', style: { height: 24 } },
  ],
} satisfies DesignedPage
