/** Goods that the shop's owner picked by hand. */
export const picked = (...ids: number[]) => ids.map(id => ({ id: String(id), gid: String(id) }))

/** What the shop's goods cards show, and how they look. */
export const shown = { showprice: '1', showproductprice: '1', showsales: '1', marketShow: '1', titleLabel: '1', componentbg: '0' }
export const card = { liststyle: 'block two', buystyle: 'buybtn-5', buybtncolor: '#ff3c29', titlecolor: '#212121', pricecolor: '#ff3c29', productpricecolor: '#969696', salescolor: '#969696', background: '#ffffff', marginleft: '24', radius: 24 }
