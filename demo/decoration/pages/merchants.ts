/*
 * Shows merchants and places in their different looks, along with single merchant cards and a
 * search bar. merchants() and places() each fill in the settings their widget shares, and the page
 * passes what selects the entries and how they appear. Where merchdata is '0' the ids are listed
 * in data; the other calls leave data empty and select through params.
 */
import type { DesignedPage } from '../decoration'
import { heading } from '../heading'

const box = { margintop: 16, marginleft: '24', marginbottom: '0', radius: '24', background: '#ffffff', betweenmargin: 20 }

/**
 * The whole set goes to each merchant group, whichever look it has. The inprice colours are
 * therefore present even where pricetype is 'out' or not given, and the tab colours where no
 * industries are passed.
 */
const colors = {
  titlecolor: '#212121',
  selfownedcolor: '#ffffff',
  selfownedlogobg: '#ff3c29',
  goodsnumcolor: '#969696',
  goodtitlecolor: '#565656',
  pricecolor: '#ff3c29',
  inpricecolor: '#ffffff',
  inpricebgcolor: '#000000',
  inpricebgopacity: '0.5',
  enterbtntextcolor: '#ff3c29',
  enterbtncolor: '#ff3c29',
  enterbtnborderradius: '28',
  entersolidbtntextcolor: '#ffffff',
  entersolidbtncolor: '#ff3c29',
  entericonbtntextcolor: '#969696',
  tabbgcolor: '#ffffff',
  tabtextcolor: '#969696',
  tabtextactivecolor: '#ff3c29',
  tabbgactivecolor: '#fff3f5',
}
/**
 * Passed to the first group alone, together with merchdata 1.
 */
const industries = [{ id: '1', name: '茶饮零食' }, { id: '2', name: '水果生鲜' }, { id: '3', name: '家居' }, { id: '4', name: '户外' }, { id: '5', name: '文创' }, { id: '6', name: '母婴' }]

/**
 * Params given by the caller win, so styletype 'picture' replaces 'common' while showgoodsnum
 * stays '1'. Without a second argument data is a new empty array.
 */
function merchants(params: object, data: object[] = []) {
  return {
    id: 'merchgroup',
    params: { showtype: 'good', logostyle: 'round', showgoodsnum: '1', styletype: 'common', showenterbtn: 1, enterbtntype: '0', enterbtntext: '进店', enterbtnicon: 'icon-m-right', ...params },
    style: { ...box, ...colors },
    data,
  }
}
/**
 * Unlike merchants(), this sets no default for showtype, so each call has to name it: 'list' for
 * the two listed places, 'good' for the others.
 */
function places(params: object, data: object[] = []) {
  return {
    id: 'merchgroup2',
    params: { logostyle: 'square', openlocation: '1', ...params },
    style: { ...box, titlecolor: '#212121', goodtitlecolor: '#565656', pricecolor: '#ff3c29' },
    data,
  }
}

/** "/pagesCustom/index/index?pageId=43", in a mall of merchants: them and their goods in each look. */
export default {
  id: '43',
  type: '0',
  common: { title: '好店', page_name: '好店', background_color: '#f6f6f4' },
  content: [
    { id: 'merchantInfo', params: { shop: '2001', couponShow: true }, style: {} },
    { id: 'search', params: { searchtype: 'sort', bgstyle: 'color' }, style: { bgcolor: '#ffffff', paddingtop: 20, paddingleft: 24, paddingbottom: 20 } },
    { id: 'merchantInfo', params: { shop: '2002' }, style: {} },
    heading('按行业逛'),
    merchants({ merchdata: 1, industries }),
    heading('甄选好店'),
    merchants({ merchdata: '0', styletype: 'picture', pricetype: 'in', enterbtntype: 1 }, [{ id: '2003' }, { id: '2001' }]),
    merchants({ merchdata: '2', groups: [{ id: '2' }], styletype: 'picture', pricetype: 'out', enterbtntype: '2', logostyle: 'square' }),
    merchants({ merchdata: 3, maxnum: 3, showtype: 'list' }),
    heading('到店优惠'),
    places({ merchdata: '0', mertype: 3, showtype: 'list' }, [{ id: '3102' }, { id: '3001' }]),
    places({ merchdata: 3, mertype: 2, showtype: 'good' }),
    { id: 'blank', style: { height: 24 } },
  ],
} satisfies DesignedPage
