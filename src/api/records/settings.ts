import type { ReadFields, Reads } from '@/common/read'
import { anything, flag, joined, json, listOf, mapOf, maybe, number, or, record, shaped, text } from '@/common/read'
import { config } from '@/settings'
import { linkEntry } from './links'

/** One of the shop's floating buttons. */
const layerEntry = record({
  ...linkEntry,
  /** "share", "customer", or anything else for a link. */
  id: text,
  show: flag,
  /** On for a button of its own, off for one that unfolds from the group's. */
  entrance: flag,
  icon: text,
  link_url: text,
})
export interface LayerEntry extends Reads<typeof layerEntry> {}

const layerGroup = record({
  items: listOf(layerEntry),
  pages: listOf(record({ url: text, show: flag })),
  /** The group's own button, folded and unfolded. */
  show_icon: text,
  hide_icon: text,
})

/** What handing on one kind of a member's possessions costs. */
const transferRule = record({ commission_status: flag, commission_title: text, commission_value: number, rule: text })

const OWN_STORAGE = 20
const compression = record({ image_compression: flag, image_compression_rule: record({ rule: text }) })

/** Where the shop's files lie. The rules of each type of storage stand under its name. */
const storage = shaped(mapOf(anything), ({ storage_model, type, ...rules }) => {
  const { image_compression, image_compression_rule: { rule } } = compression(rules[text(type)])
  const isOwn = number(storage_model) === OWN_STORAGE
  /** `suffix` asks for smaller pictures. */
  return { isOwn, suffix: isOwn && type !== 'local' && image_compression ? rule : '' }
})

/** The shop as its back office set it up. */
export const systemSetting = {
  basic: record({
    name: text,
    description: text,
    logo: text,
    /** Shown while goods pictures load. */
    loading: text,
    sale_out: text,
    mall_status: or(flag, true),
    agreement_name: or(text, '服务协议'),
    agreement_content: text,
    member_bind_phone: flag,
    photo_preview: flag,
  }),
  /** The optional features that the shop has switched on. */
  plugins: mapOf(flag),
  shop_type: number,
  shop_domain: text,
  theme_color: or(text, 'default'),
  shop_gray: flag,
  show_comment: flag,
  is_chain_shop: flag,
  credit_text: or(text, '积分'),
  balance_text: or(text, '余额'),
  recharge_state: or(flag, true),
  withdraw_state: or(flag, true),
  member_audit_status: flag,
  /** Reminds the buyer of orders that nobody has paid. */
  strengthen_state: flag,
  amap_key: text,
  dispatch_name: mapOf(text),
  /** The delivery kinds in the shop's order. */
  dispatch_sort: joined,
  share: record({ title: text, description: text, logo: text, link_type: text, link: text }),
  /** The login box; with `type` "1" a picture of the shop's own, on which areas in percent are the buttons. */
  login_auth_setting: record({
    type: text,
    style: or(text, '1'),
    thumb: text,
    diy_data: listOf(record({ x: number, y: number, w: number, h: number })),
    /** What invites buyers to keep the shop's mini program: a picture of the shop's own with "1", else one of three. */
    xcx_type: text,
    xcx_popup: or(text, '1'),
    xcx_thumb: text,
  }),
  storage,
  shop_attachment_url: text,
  registry_settings: record({
    /** "0" shows the password form first, "1" the code form. */
    h5_login_method: text,
    register_form: record({ status: flag }),
    register_group: record({ status: flag, allow_json: json(listOf(record({ id: text, group_name: text }))) }),
    coerce_auth: flag,
    coerce_auth_channel: mapOf(flag),
    /** What a member needs a bound phone for: "add_cart", "buy" … */
    bind_scenes: listOf(text),
  }),
  core_settings: record({ copyright: record({ open: flag }) }),
  /** The kinds of payout that the shop offers. */
  payset: record({ source: json(listOf(text)) }),
  alipay_set: record({ alipay_info_status: flag }),
  /** The shop's own words for what a group can win. */
  groups_fission: record({ mian: or(text, '免'), miandan: or(text, '免单'), pintuanmiandan: or(text, '拼团免单') }),
  sysset: record({ hot_keywords: json(listOf(record({ name: text }))) }),
  trade: record({
    cash_on_delivery_content: or(text, '货到付款'),
    is_member_discount: or(flag, true),
    platform_local_life_text: or(text, '平台券'),
    buy_pop: flag,
  }),
  article: record({
    banner: listOf(record({ imgurl: text, linkurl: text })),
    title: or(text, '专题文章'),
    template_type: or(text, '1'),
    reward_time_limit: text,
    bottom_menu: flag,
    click_save_type: text,
    customer: text,
    customer_channel: text,
    customer_name: text,
    link_url: text,
  }),
  suspension_button_setting: json(layerGroup),
  qdx: record({ description: text, h5_url: text, wxapp_id: text, wxapp_path: text }),
  /** The answer's `app_secret` stays out of the app. */
  ec: record({ appid: text, sph_id: text }),
  /** Commissions are paid in credits too, or once were. */
  commission: record({ is_open_integral: flag, is_history_open_integral: flag }),
  commission_groups: record({ status: flag }),
  pick: record({ status: or(flag, true), tihuoka: or(text, '提货卡') }),
  /** By "balance", "credit" and "coupon"; nothing when members can't hand anything on. */
  fund_transfer: maybe(mapOf(transferRule)),
  /** The shop pays for what is sent back. */
  freight_insurance: record({ status: flag }),
  diypage_index_update_time: text,
}
export interface SystemSetting extends ReadFields<typeof systemSetting> {}

export const appSettings = record({ enable_wechat_login: flag, privacy_agreement: record({ content: text }) })

/** How the shop hands out, and verifies, what was bought. */
export const verifySetting = record({
  verify_buyers_independent: flag,
  /** The buyer has to choose where the goods are picked up; otherwise the server does. */
  verify_compulsive_buyers: flag,
  verify_order_remind: flag,
  verify_order_remind_content: text,
  /** Who picks the goods up has to be named. */
  buyer_info: flag,
})

const giftPicture = (name: string) => `${config.wap_dist_url}activity/gift_card/${name}.png`

/** The shop's words and pictures for its gift cards. */
export const giftSetting = record({
  active_center_banner: or(text, giftPicture('covert-banner1')),
  card_center_banner: or(text, giftPicture('gift_bg1')),
  active_center_title: or(text, '激活中心'),
  card_center_title: or(text, '礼品卡中心'),
  card_title: or(text, '礼品卡'),
})
