import type { LinkEntry } from '@/api/records/decoration'
import type { Flag, SystemSetting } from '@/api/records/settings'
import { isOn, readJson, same } from '@/common/value'

/** One of the shop's floating buttons. */
export interface LayerEntry extends LinkEntry {
  /** "share", "customer", or anything else for a link. */
  id?: string
  show?: Flag
  /** 1 for a button of its own, 0 for one that unfolds from the group's. */
  entrance?: Flag
  icon?: string
}

export interface LayerGroup {
  items?: LayerEntry[]
  pages?: { url: string, show?: Flag }[]
  /** The group's own button, folded and unfolded. */
  show_icon?: string
  hide_icon?: string
}

/** The settings answer in the form in which the app uses it; what is missing has its usual value. */
export function readSettings(answer: SystemSetting) {
  const settings: SystemSetting = Object.fromEntries(Object.entries(answer).filter(([, value]) => value !== null))
  const { storage = {}, registry_settings = {}, trade = {} } = settings
  const ownStorage = Number(storage.storage_model) === 20
  const rules = storage[storage.type ?? ''] as { image_compression?: unknown, image_compression_rule?: { rule?: string } } | undefined
  const compressed = ownStorage && storage.type !== 'local' && isOn(rules?.image_compression)

  return {
    systemSetting: { credit_text: '', ...settings, ec: undefined },
    pluginsPerms: settings.plugins || {},
    /** No page opens then but the one that says so. The server's result codes can close the mall too. */
    closeStatus: same(settings.basic?.mall_status, 0),
    is_merchant: Number(settings.shop_type) === 20,
    is_chain_shop: isOn(settings.is_chain_shop),
    wapUrl: settings.shop_domain ?? '',
    theme_color: settings.theme_color || 'default',
    shop_gray: isOn(settings.shop_gray),
    show_comment: isOn(settings.show_comment),
    shopStorage: {
      attachmentUrl: ownStorage ? settings.shop_attachment_url ?? '' : '',
      /** Asks the shop's storage for smaller pictures. */
      attachmentSuffix: compressed ? rules?.image_compression_rule?.rule ?? '' : '',
    },
    articleSettings: {
      banner: [],
      title: '专题文章',
      template_type: '1',
      reward_time_limit: '',
      bottom_menu: '0',
      click_save_type: '0',
      customer: '0',
      customer_channel: '0',
      customer_name: '',
      link_url: '',
      ...settings.article,
    },
    layerGroup: readJson<LayerGroup>(settings.suspension_button_setting, {}),
    hotKeywords: readJson<{ name: string }[]>(settings.sysset?.hot_keywords, []).map(({ name }) => name),
    register_form: { status: isOn(registry_settings.register_form?.status) },
    register_group: {
      status: isOn(registry_settings.register_group?.status),
      allow_json: registry_settings.register_group?.allow_json ?? '',
    },
    commission: settings.commission ?? { is_open_integral: 0, is_history_open_integral: 0 },
    commissionTeam: settings.commission_team ?? {},
    commissionGroups: settings.commission_groups ?? {},
    commissionFission: settings.commission_fission ?? '',
    pick: settings.pick ?? {},
    qdx: settings.qdx ?? { description: '', h5_url: '', wxapp_id: '', wxapp_path: '' },
    // The answer's app_secret stays out of the app.
    ecInfo: { appid: settings.ec?.appid ?? '', sph_id: settings.ec?.sph_id ?? '' },
    uniPay: settings.uni_pay ?? {},
    fundTransfer: isOn(settings.fund_transfer),
    freight_insurance: settings.freight_insurance ?? {},
    freeCoupon: settings.free_coupon ?? {},
    cash_on_delivery_content: trade.cash_on_delivery_content || '货到付款',
    platform_local_life_text: trade.platform_local_life_text || '平台券',
    is_member_discount: isOn(trade.is_member_discount ?? 1),
  }
}
