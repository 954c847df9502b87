/*
 * Supplies the texts of a detail page: a description in HTML, a table of parameters and the shop's
 * promises. The first two are filled in from the product, the promises are the same for all goods.
 */
import type { Product } from './goods'

/** The shop's description, as its editor writes it. */
export function contentOf({ title, sub_title, picture }: Product) {
  return `
<p style="text-align:center"><strong>${title}</strong></p>
<p style="text-align:center;color:#969696">${sub_title}</p>
<p><img src="banner/${picture}/${encodeURIComponent(sub_title)}.png" style="width:100%" alt=""></p>
<p>从选料到打包，每一步都有专人负责。收到后请尽快查看，如有破损，请在 48 小时内联系客服。</p>
<p><img src="goods/${picture}.png" style="width:100%" alt=""></p>
<h4>温馨提示</h4>
<ul><li>图片仅供参考，请以实物为准。</li><li>偏远地区发货时间会晚一到两天。</li></ul>`
}

/**
 * The category is compared as text: '5' gives the second place of origin, '51' and '6' the first.
 */
export function parametersOf({ id, category_id }: Product) {
  return [
    { key: '货号', value: `SW-${id}` },
    { key: '产地', value: category_id > '5' ? '浙江 义乌' : '浙江 杭州' },
    { key: '保质期', value: '见包装' },
  ]
}

export const promises = [
  { name: '七天无理由', content: '签收后七天内，不影响二次销售的可以退货。' },
  { name: '坏单包赔', content: '收到时有破损的，拍照联系客服，当天赔付。' },
  { name: '当日发货', content: '下午四点前的订单当天发出。' },
  { name: '极速退款', content: '退货签收后两小时内退款。' },
  { name: '', content: '' },
]
