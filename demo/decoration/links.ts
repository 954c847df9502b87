/**
 * Builds the addresses of a category's list and of a goods' page, and lists ten menu targets with
 * their labels: eight categories and two pages with fixed addresses.
 */
export const category = (id: number) => `/pagesGoods/goodList/index?category_id=${id}`
export const goods = (id: number) => `/pagesGoods/detail/index?goods_id=${id}`

/** Where the shop's menus lead. */
export const ways = [
  ['teapot', '茶饮咖啡', category(1)],
  ['cookie', '休闲零食', category(2)],
  ['strawberry', '水果生鲜', category(3)],
  ['potted-plant', '居家生活', category(4)],
  ['cooking', '厨房餐具', category(5)],
  ['lotion-bottle', '美妆个护', category(6)],
  ['teddy-bear', '玩具文具', category(7)],
  ['tent', '户外运动', category(8)],
  ['ticket', '领券中心', '/pagesMember/coupon/list/index'],
  ['calendar', '签到有礼', '/pagesSignIn/index'],
]
