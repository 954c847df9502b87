/*
 * Finds a drawing for any static path. popupPicture is asked first, and only when it has nothing
 * does the first fitting row of drawings decide. Tables for particular pages stand above the broad
 * rows, so words such as "bg" or "goods" in a path do not take over their pictures. Broad rows
 * settle the shape and mostly let thingIn pick the subject. The last pattern fits every string,
 * which is what makes the non-null assertion in staticPicture hold; it must remain last, since no
 * row below it could be reached.
 */
import { centrePictures } from './centrePictures'
import { backdrop, banner, cross, mark, nothing, placeholder, portrait, stamp, tag } from './drawings'
import { goodsPagePictures } from './goodsPagePictures'
import { orderPictures } from './orderPictures'
import { paidPictures } from './paidPictures'
import { popupPicture } from './popupPictures'
import { sharedCouponPictures } from './sharedCouponPictures'

/** What a picture's path is about. */
const things: [RegExp, string][] = [
  [/creditShop\/(?:full|discount)/, 'ticket'],
  [/search/i, 'magnifying-glass-tilted-left'],
  [/cart|shop/i, 'shopping-cart'],
  [/coupon|discount/i, 'ticket'],
  [/red_?pack/i, 'red-envelope'],
  [/gift|prize|award|reward/i, 'wrapped-gift'],
  [/address|position|map/i, 'round-pushpin'],
  [/order|bill|article|apply/i, 'clipboard'],
  [/balance|money|cash|recharge|yinlian|price|commission|amount/i, 'money-bag'],
  [/credit|jifen|score/i, 'coin'],
  [/rank|gold|level/i, 'trophy'],
  [/silver/i, '2nd-place-medal'],
  [/bronze/i, '3rd-place-medal'],
  [/card|vip/i, 'credit-card'],
  [/success|complete|pass|suc\b/i, 'check-mark-button'],
  [/timeout|expire|past|lost|losing|fail|invalid/i, 'hourglass-done'],
  [/star/i, 'star'],
  [/share|notice/i, 'megaphone'],
  [/weixin|wx/i, 'speech-balloon'],
  [/copy|link/i, 'paperclip'],
  [/scan|qr|ma\b/i, 'camera'],
  [/group|friend|people|member/i, 'busts-in-silhouette'],
  [/birthday/i, 'birthday-cake'],
  [/free/i, 'party-popper'],
  [/appoint/, 'spiral-calendar'],
]

/**
 * The order of things decides between several words: "order/coupon.png" gives the ticket, because
 * coupons stand above orders. That is also why the creditShop row comes before the one for "shop",
 * which would turn those paths into a shopping cart. The second argument is used when no word
 * fits.
 */
const thingIn = (path: string, otherwise: string) => things.find(([pattern]) => pattern.test(path))?.[1] ?? otherwise

/** How a picture is drawn, by its path; the first line that fits counts. */
const drawings: [RegExp, (path: string) => string][] = [
  ...centrePictures,
  ...goodsPagePictures,
  ...paidPictures,
  ...orderPictures,
  ...sharedCouponPictures,
  [/^quickBuy\/groups/, () => mark('bento-box')],
  [/^quickBuy\/.*_bc/, path => backdrop(path, 750, 300)],
  [/^login\/style/, path => backdrop(path, 750, 900)],
  [/shop_close/, () => nothing('convenience-store')],
  [/sale_out/, () => stamp('已售罄')],
  [/^goods\/1\./, () => tag('新品', '#16a834')],
  [/^goods\/3\./, () => tag('推荐', '#ff8617')],
  [/^goods\/4\./, () => tag('热卖', '#ff3c29')],
  [/\/close\.png$/, cross],
  [/avatar/, () => portrait('cook')],
  [/logo|default_chain/, () => portrait('convenience-store')],
  [/^default\/|no_?data|nogood|noappoint|empty|default-page|no_browse/i, path => nothing(thingIn(path, 'package'))],
  [/bg|back|poster|layer|2_def/i, path => backdrop(path)],
  [/banner|top[-.]|adv/i, path => banner(thingIn(path, 'shopping-bags'), '拾味集', '把四季的好味道带回家')],
  [/goods|picture|menu_radius|_def|_normal|video|thumb|tile/i, placeholder],
  [/^/, path => mark(thingIn(path, 'sparkles'))],
]

/** The app's static pictures: each has a drawing, also one that nobody thought of. */
export const staticPicture = (path: string) => popupPicture(path) ?? drawings.find(([pattern]) => pattern.test(path))![1](path)
