/*
 * Draws what a shared coupon's pages need: grounds, ticket, list titles, red packet and trophy,
 * each behind a pattern for its path. The patterns are not anchored at the end, so "activity-bg"
 * also fits "activity-bg-1"; the numbered rows must stay above the plain ones or they would never
 * be reached. staticPictures.ts spreads the rows into its own list in this order.
 */
import { emoji, mark, svg } from './drawings'

/**
 * With x2 at 0 and y2 at 1 the colours run downwards; without these an SVG gradient runs from left
 * to right.
 */
const shade = (id: string, from: string, to: string) => `<linearGradient id="${id}" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`

/**
 * The title stands at x 378 instead of 375 to make up for half of the letter spacing of 6, which
 * also follows the last letter.
 */
function ground(title: string, light: string, deep: string) {
  return svg(750, 900, `<defs>${shade('g', light, deep)}${shade('gold', '#ffffff', '#ffe2a1')}</defs>
    <rect width="750" height="900" fill="url(#g)"/><circle cx="375" cy="250" r="330" fill="#fff" opacity=".1"/><circle cx="375" cy="250" r="230" fill="#fff" opacity=".1"/>
    <g font-size="76" font-weight="900" text-anchor="middle" letter-spacing="6"><text x="378" y="196" fill="#000" opacity=".16">${title}</text><text x="378" y="190" fill="url(#gold)">${title}</text></g>
    ${emoji('sparkles', 60, 90, 110)}${emoji('coin', 70, 668, 236)}${emoji('coin', 48, 76, 250)}`)
}

/** With notches at both sides. */
function ticket(frame: string) {
  // Each side runs 136 down from y 32 to 168, then a half circle of radius 32 cuts inwards until
  // 232. The notches thus centre on 200, half the height.
  return svg(686, 400, `<defs>${shade('g', '#fffdf8', '#ffeed2')}</defs>
    <path d="M32 0h622a32 32 0 0 1 32 32v136a32 32 0 0 0 0 64v136a32 32 0 0 1-32 32H32a32 32 0 0 1-32-32V232a32 32 0 0 0 0-64V32A32 32 0 0 1 32 0z" fill="url(#g)"/>
    <rect x="44" y="24" width="598" height="352" rx="20" fill="none" stroke="${frame}" stroke-width="2" stroke-dasharray="8 8" opacity=".5"/>`)
}

function title(text: string) {
  return svg(480, 64, `<text x="240" y="46" font-size="40" font-weight="800" text-anchor="middle" fill="#c43a1a">${text}</text>
  <g stroke="#f0a276" stroke-width="4" stroke-linecap="round"><path d="M30 32h60M390 32h60"/></g>`)
}

/**
 * The flap's edge starts at y 426 and dips by 65 to 491, so the round seal at 490 covers the
 * middle of the fold.
 */
function redPacket() {
  return svg(560, 720, `<defs>${shade('red', '#ff6a4d', '#e5321f')}${shade('flap', '#ff7d5c', '#ef4630')}${shade('gold', '#ffe9b0', '#f6bd52')}</defs>
    <rect width="560" height="720" rx="36" fill="url(#red)"/><path d="M0 36A36 36 0 0 1 36 0h488a36 36 0 0 1 36 36v390q-280 130-560 0z" fill="url(#flap)"/>
    <g text-anchor="middle"><text x="280" y="160" font-size="36" fill="#ffe9b0">好友送你一张</text><text x="280" y="260" font-size="80" font-weight="800" fill="#ffe9b0">优惠券</text>
    <circle cx="280" cy="496" r="92" fill="#c92413" opacity=".25"/><circle cx="280" cy="490" r="92" fill="url(#gold)"/><text x="280" y="520" font-size="84" font-weight="700" fill="#9a5b0c">開</text></g>`)
}

/** Coupons that a buyer passes on: 1 for who shares them, 2 for friends. */
export const sharedCouponPictures: [RegExp, (path: string) => string][] = [
  [/fissionCoupon\/activity-bg-1/, () => ground('分享好券', '#ff5f46', '#f6452f')],
  [/fissionCoupon\/activity-bg/, () => ground('好友送券', '#ff9a4d', '#ff7a45')],
  [/fissionCoupon\/activity-content-1/, () => ticket('#e5321f')],
  [/fissionCoupon\/activity-content/, () => ticket('#ff7a45')],
  [/fissionCoupon\/share-list-title-1/, () => title('看好友手气')],
  [/fissionCoupon\/share-list-title-2/, () => title('已领取的好友')],
  [/fissionCoupon\/share-list-title/, () => title('看大家手气')],
  [/fissionCoupon\/red-packet/, redPacket],
  [/fissionCoupon\/best-luck/, () => mark('trophy')],
]
