/*
 * Registers answers for settings and small status requests as soon as the module is loaded; it
 * exports nothing. Apart from the system settings, the answers are fixed and look at neither the
 * parameters nor the caller.
 */
import { generalApi } from '@/api/generalApi'
import { loginApi } from '@/api/loginApi'
import { memberApi } from '@/api/memberApi'
import { orderApi } from '@/api/orderApi'
import { othersApi } from '@/api/othersApi'
import { settingApi } from '@/api/settingApi'
import { serve } from '../server/serve'

// Taken from the call and not from the settings module, so that callers can each see a shop of
// their own.
serve(settingApi.getSysSetting, (_, { shop }) => shop.settings)
// The agreement's content is HTML, not plain text.
serve(settingApi.getAppSettings, () => ({ settings: { enable_wechat_login: 1, privacy_agreement: { content: '<p>我们只收集完成订单所需的信息，不会出售给任何人。</p>' } } }))
serve(settingApi.getChannelStatus, () => ({ wxapp_setting: { maintain: '0', maintain_explain: '' } }))
// Switches come as '1' here and as 1 there, so a reader has to accept both forms.
serve(settingApi.getVerifySetting, () => ({
  data: { verify_buyers_independent: '1', verify_compulsive_buyers: 1, buyer_info: '1', verify_order_remind: 1, verify_order_remind_content: '请凭自提码取货；生鲜商品请在当天取走，逾期不再冷藏。' },
}))
serve(settingApi.getWareSetting, () => ({ data: { status: '1' } }))
// Each reason is wrapped in a record of its own: '其他' is sent as { desc: '其他' }.
serve(orderApi.getPayConfig, () => ({
  q_service_img_src: 'qr/wechat.png',
  refund_reason_list: ['不想要了', '拍错了或多拍了', '与描述不符', '包装破损或漏液', '临近保质期', '少件或发错货', '其他'].map(desc => ({ desc })),
}))
serve(settingApi.getWxCode, () => ({ url: 'qr/wechat.png' }))
// An empty record still counts as success: answer() puts error: 0 before the fields, so the app
// receives { error: 0 }.
serve(settingApi.runAsyncTask, () => ({}))
serve(generalApi.giftCardSetting, () => ({ data: { card_title: '礼品卡', active_center_title: '激活中心', card_center_title: '礼品卡中心', active_center_banner: '', card_center_banner: '' } }))
serve(generalApi.getDropSet, () => ({ wap_template: '0', status: '1' }))
serve(loginApi.viewRecord, () => ({}))
serve(othersApi.updateClientId, () => ({}))
serve(othersApi.getCustomServiceParams, () => ({ url: '', settings: {} }))
// No gift waits; the server then sends a list in place of a record.
serve(memberApi.memberDayData, () => ({ data: [] }))
serve(memberApi.BirthdayData, () => ({ data: [] }))
serve(memberApi.getAppMsgCount, () => ({ count: 0 }))
