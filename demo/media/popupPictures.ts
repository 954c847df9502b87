/*
 * Builds the art of the marketing pop-ups as SVG text, chosen by path. A path under activityModal
 * carries a look number and a part name, which giftPicture turns into colours and a drawing; other
 * paths are looked up whole in a table of red packets and an inviter card. Each drawing defines
 * its own gradients through shade and refers to them by id. Shapes are painted in the order they
 * are written, so moving one changes what covers what.
 */
import { emoji, svg } from './drawings'

/** The four looks of a gift: its ground from light to dark, and its paper. */
const looks = [
  ['#ff8059', '#f0321f', '#cf1a0b', '#ffe6d6'],
  ['#ffb74d', '#ff8a1f', '#ef6a00', '#ffeecb'],
  ['#ff93bd', '#f0579a', '#d42f78', '#ffe1ec'],
  ['#8ba6ff', '#5573fb', '#3149d8', '#dfe6ff'],
] as const
/**
 * The const assertion above makes each look a tuple of exactly four strings, which lets giftGround
 * take it apart by position.
 */
type Look = typeof looks[number]

/**
 * Keyed by what follows "title-" in the part name; giftPicture has a general title for a key that
 * is not here.
 */
const giftTitles: Record<string, string> = {
  newGifts: '新人专享礼',
  consumeReward: '消费奖励',
  shoppingReward: '购物奖励',
  holidayGift: '佳节好礼',
  memberDay: '会员日福利',
  birthdayGift: '生日快乐',
}

/**
 * Runs from top to bottom. The id must differ from others in the same drawing, because fills find
 * the gradient through url(#id).
 */
function shade(id: string, from: string, to: string) {
  return `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`
}

/** A pocket with paper in it, for the tickets to lie on, and a present that looks over its edge. */
function giftGround([light, middle, dark, paper]: Look) {
  // The present comes before the back panel, which starts at y 150 and hides whatever of the
  // present reaches below that. The paper comes next and the pocket last of the three, so its
  // curved edge covers the paper's lower end.
  return svg(620, 900, `<defs>${shade('back', light, dark)}${shade('pocket', light, middle)}</defs>
    <circle cx="310" cy="150" r="150" fill="${paper}" opacity=".16"/><circle cx="310" cy="150" r="108" fill="${paper}" opacity=".2"/>
    ${emoji('wrapped-gift', 190, 310, 100)}
    <rect x="10" y="150" width="600" height="740" rx="56" fill="url(#back)"/>
    <rect x="34" y="282" width="552" height="500" rx="32" fill="${paper}"/>
    <path d="M10 672q300 76 600 0v162a56 56 0 0 1-56 56H66a56 56 0 0 1-56-56z" fill="url(#pocket)"/>
    <path d="M10 672q300 76 600 0" fill="none" stroke="${paper}" stroke-width="4" opacity=".6"/>
    ${emoji('sparkles', 60, 66, 176)}${emoji('sparkles', 44, 560, 232)}${emoji('coin', 76, 540, 130)}${emoji('coin', 52, 104, 108)}`)
}

/**
 * The dark copy lies 4 below the gold one and must come first to look like a shadow. Letter
 * spacing also follows the last letter, so x is 233, half of the 6 more than the middle at 230.
 */
function giftTitle(title: string) {
  return svg(460, 96, `<defs>${shade('gold', '#ffffff', '#ffe2a1')}</defs>
    <g font-size="62" font-weight="900" text-anchor="middle" letter-spacing="6"><text x="233" y="72" fill="#000" opacity=".18">${title}</text>
    <text x="233" y="68" fill="url(#gold)">${title}</text></g>`)
}

/** With notches where the amount can be torn off. */
function ticket(tint: string, line: string) {
  // The notches run from x 156 to 180 on both edges with radius 12, so they centre on 168, where
  // the tinted part ends and the dashed line stands. A change of that width has to be made in all
  // three places.
  const outline = 'M16 0h140a12 12 0 0 0 24 0h320a16 16 0 0 1 16 16v84a16 16 0 0 1-16 16H180a12 12 0 0 0-24 0H16a16 16 0 0 1-16-16V16A16 16 0 0 1 16 0z'
  return svg(516, 116, `<clipPath id="c"><path d="${outline}"/></clipPath>
    <g clip-path="url(#c)"><rect width="516" height="116" fill="#fff"/><rect width="168" height="116" fill="${tint}"/></g>
    <path d="M168 24v68" stroke="${line}" stroke-width="2" stroke-dasharray="6 6" opacity=".4"/>`)
}

/**
 * Has the same 516 by 116 size as a ticket.
 */
function memberCard() {
  return svg(516, 116, `<defs><linearGradient id="g"><stop stop-color="#4a3a2a"/><stop offset="1" stop-color="#2a211a"/></linearGradient></defs>
    <rect width="516" height="116" rx="16" fill="url(#g)"/><circle cx="470" cy="10" r="90" fill="#ffe2a1" opacity=".08"/>${emoji('crown', 72, 72, 58)}`)
}

/**
 * The dark copy is set 6 lower as a shadow, which is why the picture is 96 high for a button of
 * 90.
 */
const button = () => svg(420, 96, `<defs>${shade('g', '#fff3cd', '#ffcb57')}</defs><rect y="6" width="420" height="90" rx="45" fill="#000" opacity=".12"/><rect width="420" height="90" rx="45" fill="url(#g)"/>`)

function giftPicture(look: string, part: string) {
  // Looks count from 1 in paths: "2" takes index 1, the orange one. "0" and "5" to "9" find
  // nothing and fall back to the first look.
  const colours = looks[Number(look) - 1] ?? looks[0]
  if (part === 'bg') return giftGround(colours)
  if (part === 'btn') return button()
  if (part === 'memberCard') return memberCard()
  // "title-memberDay" is cut to "memberDay" and gives 会员日福利.
  if (part.startsWith('title-')) return giftTitle(giftTitles[part.slice('title-'.length)] ?? '惊喜好礼')
  // Any part not named above becomes a ticket; only "coupon" has the pinker tint. The dashed line
  // takes the look's middle colour.
  return ticket(part === 'coupon' ? '#fff4ef' : '#fff8e8', colours[1])
}

/**
 * Gradients shared by the three packets, which fill with the ids red, flap and gold.
 */
const envelope = shade('red', '#ff6a4d', '#e5321f') + shade('flap', '#ff7d5c', '#ef4630') + shade('gold', '#ffe9b0', '#f6bd52')

/**
 * The flap's edge starts at y 476 and its curve dips by half of 130, to 541 in the middle, so the
 * seal at 540 sits on the fold.
 */
function closedPacket() {
  return svg(560, 760, `<defs>${envelope}</defs>
  <rect width="560" height="760" rx="36" fill="url(#red)"/><path d="M0 36A36 36 0 0 1 36 0h488a36 36 0 0 1 36 36v440q-280 130-560 0z" fill="url(#flap)"/>
  <path d="M0 476q280 130 560 0" fill="none" stroke="#c92413" stroke-width="3" opacity=".35"/>
  <circle cx="280" cy="546" r="88" fill="#c92413" opacity=".25"/><circle cx="280" cy="540" r="88" fill="url(#gold)"/><circle cx="280" cy="540" r="74" fill="none" stroke="#d99a2b" stroke-width="3" opacity=".6"/>
  <text x="280" y="570" font-size="80" font-weight="700" text-anchor="middle" fill="#9a5b0c">開</text>`)
}

/**
 * The paper is drawn before the flap and the lower pocket, so both overlap it and it seems to
 * stick out of the packet. The flap is shorter here: its edge dips to 181, where the coin is.
 */
function openPacket() {
  return svg(560, 760, `<defs>${envelope}</defs>
  <rect width="560" height="760" rx="36" fill="url(#red)"/><rect x="36" y="110" width="488" height="520" rx="24" fill="#fffaf0"/>
  <path d="M0 36A36 36 0 0 1 36 0h488a36 36 0 0 1 36 36v90q-280 110-560 0z" fill="url(#flap)"/><circle cx="280" cy="182" r="52" fill="url(#gold)"/>
  <text x="280" y="201" font-size="50" font-weight="700" text-anchor="middle" fill="#9a5b0c">¥</text>
  <path d="M0 566q280 100 560 0v158a36 36 0 0 1-36 36H36a36 36 0 0 1-36-36z" fill="url(#red)"/>
  <text x="280" y="702" font-size="28" text-anchor="middle" fill="#ffe9b0">查看红包明细 ›</text>`)
}

function smallPacket() {
  return svg(160, 180, `<defs>${envelope}</defs><rect x="14" y="6" width="132" height="168" rx="18" fill="url(#red)"/>
  <path d="M14 24a18 18 0 0 1 18-18h96a18 18 0 0 1 18 18v46q-66 44-132 0z" fill="url(#flap)"/><circle cx="80" cy="92" r="26" fill="url(#gold)"/>
  <text x="80" y="103" font-size="28" font-weight="700" text-anchor="middle" fill="#9a5b0c">開</text>`)
}

function inviterCard() {
  return svg(560, 620, `<defs>${shade('g', '#ff8059', '#f0321f')}</defs><rect width="560" height="620" rx="36" fill="#fff"/>
  <path d="M0 36A36 36 0 0 1 36 0h488a36 36 0 0 1 36 36v250q-280 80-560 0z" fill="url(#g)"/>
  <circle cx="280" cy="170" r="126" fill="#fff" opacity=".16"/>${emoji('money-bag', 190, 280, 176)}${emoji('coin', 60, 112, 110)}${emoji('coin', 46, 452, 86)}${emoji('sparkles', 56, 438, 236)}`)
}

/**
 * These are matched by the whole path, including folder and extension.
 */
const pictures: Record<string, () => string> = {
  'groupsRebate/redpacket-close.png': closedPacket,
  'groupsRebate/redpacket-back.png': openPacket,
  'activity/groups_rebate/smallRedpacket.png': smallPacket,
  'inviterReward/inviter_bg.png': inviterCard,
}

/** What the pop-ups of the marketing activities are drawn on; nothing for other paths. */
export function popupPicture(path: string): string | undefined {
  // The look is a single digit. When the pattern does not fit, the empty array leaves both names
  // undefined and the table decides; a path in neither gives undefined, which lets staticPicture
  // go on to its own list.
  const [, look, part] = /^activityModal\/(\d)\/(.+)\.png$/.exec(path) ?? []
  return look && part ? giftPicture(look, part) : pictures[path]?.()
}
