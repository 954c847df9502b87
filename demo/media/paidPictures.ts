/*
 * Draws the pictures for paths met around a payment, and pairs each drawing with a pattern for its
 * path. The patterns are anchored, so a path must begin with the named folder to fit. The table is
 * spread into the list in staticPictures.ts, where the first fitting pattern wins, and a drawing
 * is built only when its row is picked.
 */
import { emoji, mark, svg } from './drawings'

/**
 * The label is centred on x 604, the middle of its button: 536 + 136 / 2.
 */
function couponsToPassOn() {
  return svg(702, 168, `<defs><linearGradient id="g"><stop stop-color="#ffe3d3"/><stop offset="1" stop-color="#ffc9b3"/></linearGradient></defs>
  <rect width="702" height="168" rx="24" fill="url(#g)"/><circle cx="640" cy="20" r="110" fill="#fff" opacity=".3"/>${emoji('admission-tickets', 120, 104, 84)}
  <rect x="536" y="54" width="136" height="60" rx="30" fill="#f0321f"/><text x="604" y="94" font-size="28" text-anchor="middle" fill="#fff">去分享</text>`)
}

function lottery() {
  return svg(560, 680, `<defs><linearGradient id="g" x2="0" y2="1"><stop stop-color="#ff8059"/><stop offset="1" stop-color="#f0321f"/></linearGradient></defs>
  <rect width="560" height="680" rx="36" fill="url(#g)"/><circle cx="280" cy="320" r="190" fill="#fff" opacity=".16"/>${emoji('slot-machine', 260, 280, 320)}
  <text x="280" y="96" font-size="52" font-weight="800" text-anchor="middle" fill="#fff">恭喜获得抽奖机会</text>
  <rect x="90" y="550" width="380" height="90" rx="45" fill="#ffe2a1"/><text x="280" y="608" font-size="36" font-weight="700" text-anchor="middle" fill="#a3200f">立即抽奖</text>`)
}

/** What a buyer sees after a payment. */
export const paidPictures: [RegExp, () => string][] = [
  [/^activity\/fissionCoupon\/pay-success-share/, couponsToPassOn],
  [/^payMarket\/market-yes/, () => mark('party-popper')],
  [/^draw\/modal/, lottery],
]
