/** The icons that a shop can give to its menus and buttons. */
const shopIcons = [
  'icon-m-shouye',
  'icon-m-fenlei',
  'icon-m-gouwuche',
  'icon-m-goumai2',
  'icon-m-wode',
  'icon-m-jinhuodan',
  'icon-m-kefu',
  'icon-m-fenxiang',
  'icon-m-gengduo',
  'icon-m-fucengguanbi',
  'icon-m-xingxingshixin',
  'icon-m-youhuiquan',
  'icon-m-dingdan',
  'icon-m-shoucang',
  'icon-m-dingwei',
]

/** The shop's icon font has several drawings of the same thing, which differ by a number; here each has one. */
export const shopIcon = (name = '', instead = 'icon-m-iconfontshop') => shopIcons.find(icon => name.includes(icon)) ?? instead
