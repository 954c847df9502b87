import { banner, mark } from './drawings'

function svg(width: number, height: number, body: string) {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${body}</svg>`
}

/** Two circles of light in a corner, to lie over any colour. */
const ornament = () => svg(360, 360, '<g fill="#fff"><circle cx="300" cy="40" r="170" opacity=".12"/><circle cx="350" cy="150" r="110" opacity=".14"/></g>')

/** A ground that runs from one colour to another, with a soft light at its end. */
export function slope(width: number, height: number, from: string, to: string) {
  return svg(width, height, `<defs><linearGradient id="g"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>
    <rect width="${width}" height="${height}" fill="url(#g)"/><circle cx="${width * 0.92}" r="${height}" fill="#fff" opacity=".1"/>`)
}

/** A warm sky that fades into the page. */
function sky() {
  return svg(750, 552, `<defs><linearGradient id="g" x2="0" y2="1"><stop stop-color="#ffc9a3"/><stop offset=".6" stop-color="#ffe6d3"/><stop offset="1" stop-color="#f6f6f4" stop-opacity="0"/></linearGradient></defs>
  <rect width="750" height="552" fill="url(#g)"/><g fill="#fff"><circle cx="640" cy="190" r="170" opacity=".3"/><circle cx="70" cy="130" r="100" opacity=".22"/></g>`)
}

/** The pictures of the member centre and the commission centre. */
export const centrePictures: [RegExp, (path: string) => string][] = [
  [/^decorate\/member-bg-4/, sky],
  [/^decorate\/member-bg/, ornament],
  [/^memberCard\/member-\w+-1/, () => slope(702, 96, '#3b342e', '#6a5a4a')],
  [/^memberCard\/member-\w+-2/, () => slope(702, 96, '#fbe7c3', '#eec27e')],
  [/^writeoff\/in/, () => slope(702, 88, '#4a6cf7', '#7f9bff')],
  [/commissionFission-qrcode/, () => banner('wrapped-gift', '邀请好友 一起赚佣金', '生成你的专属海报', 702, 180)],
  [/commissionFission-(?:one-)?yongjin/, () => slope(702, 140, '#ff9a5a', '#ff6f43')],
  [/commissionFission-jpoints/, () => slope(702, 140, '#7d8cff', '#5a6cf0')],
  [/commissionFission-level/, () => mark('trophy')],
  [/jifenjiangli/, () => mark('coin')],
  [/down-line/, () => mark('busts-in-silhouette')],
  [/fenxiaodingdan/, () => mark('clipboard')],
  [/commissionCenter\/friend/, () => mark('love-letter')],
  [/dabiaojiangli/, () => mark('bullseye')],
  [/yejikaohe/, () => mark('bar-chart')],
]
