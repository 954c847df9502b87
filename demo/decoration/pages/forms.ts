/*
 * Shows five forms under headings of their own; the ids 101 to 105 must match the keys of the
 * forms in demo/decoration/forms.ts, or the request for the form is refused.
 */
import type { DesignedPage } from '../decoration'
import { heading } from '../heading'

const style = { margintop: 24, marginleft: 24, marginbottom: 0, radius: 24, btncolor: '#ff3c29' }
/**
 * Given params win: only form 101 sets its own btntext and event.
 */
const form = (formid: string, params = {}) => ({ id: 'diyform', params: { formid, btntext: '', event: '1', linkurl: '', ...params }, style })

/** "/pagesCustom/index/index?pageId=21": the shop's forms in each of their states. */
export default {
  id: '21',
  type: '0',
  common: { title: '报名与入驻', page_name: '表单', background_color: '#f6f6f4' },
  content: [
    heading('周末家宴报名'),
    form('101', { btntext: '我要报名', event: '0' }),
    heading('留下称呼'),
    form('102'),
    heading('申请成为供应商'),
    form('103'),
    heading('未通过的申请'),
    form('104'),
    heading('审核中的申请'),
    form('105'),
  ],
} satisfies DesignedPage
