export const EXCHANGE = 3

/** What a buyer can ask for, by the server's numbers. */
export const refundKinds = [
  { type: 1, way: 'refund', text: '退款', note: '无需退回商品', icon: 'icon-m-tuikuan', color: '#ff3c29' },
  { type: 2, way: 'return', text: '退货退款', note: '退回商品后退还货款', icon: 'icon-m-tuihuo', color: '#1572f6' },
  { type: EXCHANGE, way: 'exchange', text: '换货', note: '退回商品后换新发出', icon: 'icon-m-qiehuan', color: '#ff8617' },
] as const

export const kindOf = (type: unknown) => refundKinds.find(kind => kind.type === Number(type)) ?? refundKinds[0]
