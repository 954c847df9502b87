/** On or off as the server writes it: 1, "1", true, 0, "0", false or nothing. */
export type Flag = number | string | boolean | null

/** The shop as its back office set it up. Any field may be missing. */
export interface SystemSetting {
  basic?: {
    name?: string
    description?: string
    logo?: string
    /** Shown while goods pictures load. */
    loading?: string
    sale_out?: string
    mall_status?: Flag
    agreement_name?: string
    agreement_content?: string
    member_bind_phone?: Flag
    photo_preview?: Flag
  }
  /** The optional features that the shop has switched on. */
  plugins?: Record<string, Flag> | ''
  shop_type?: number | string
  shop_domain?: string
  theme_color?: string
  shop_gray?: Flag
  show_comment?: Flag
  is_chain_shop?: Flag
  credit_text?: string
  balance_text?: string
  recharge_state?: Flag
  withdraw_state?: Flag
  member_audit_status?: Flag
  admin_status?: Flag
  strengthen_state?: Flag
  amap_key?: string
  dispatch_name?: Record<string, string>
  /** The delivery kinds in the shop's order, joined by ",". */
  dispatch_sort?: string
  share?: { title?: string, description?: string, logo?: string, link_type?: number | string, link?: string }
  /** The login box; with `type` "1" a picture of the shop's own, on which areas in percent are the buttons. */
  login_auth_setting?: {
    type?: string
    style?: string
    thumb?: string
    diy_data?: Record<'x' | 'y' | 'w' | 'h', number | string>[]
    /** What invites buyers to keep the shop's mini program: a picture of the shop's own with "1", else one of three. */
    xcx_type?: number | string
    xcx_popup?: number | string
    xcx_thumb?: string
  }
  storage?: {
    storage_model?: number | string
    type?: string
    [kind: string]: unknown
  }
  shop_attachment_url?: string
  registry_settings?: {
    /** "0" shows the password form first, "1" the code form. */
    h5_login_method?: string
    register_form?: { status?: Flag }
    register_group?: { status?: Flag, allow_json?: string }
    coerce_auth?: Flag
    coerce_auth_channel?: Record<string, Flag>
    /** What a member needs a bound phone for: "add_cart", "buy" … */
    bind_scenes?: string[]
  }
  core_settings?: { copyright?: Record<string, unknown> }
  /** The kinds of payout that the shop offers, as JSON text. */
  payset?: { source?: string }
  alipay_set?: { alipay_info_status?: Flag }
  /** The shop's own words for what a group can win. */
  groups_fission?: { mian?: string, miandan?: string, pintuanjia?: string, pintuanmiandan?: string }
  sysset?: { hot_keywords?: string }
  trade?: {
    cash_on_delivery_content?: string
    is_member_discount?: Flag
    platform_local_life_text?: string
    buy_pop?: Flag
  }
  article?: Partial<ArticleSettings>
  suspension_button_setting?: string
  qdx?: { description: string, h5_url: string, wxapp_id: string, wxapp_path: string }
  ec?: { appid: string, sph_id: string }
  commission?: { is_open_integral: Flag, is_history_open_integral: Flag }
  commission_team?: Record<string, unknown>
  commission_groups?: { status?: Flag }
  commission_fission?: unknown
  pick?: { status?: Flag }
  uni_pay?: Record<string, unknown>
  fund_transfer?: Flag
  freight_insurance?: Record<string, unknown>
  free_coupon?: Record<string, unknown>
  diypage_index_update_time?: string
}

export interface ArticleSettings {
  banner: unknown[]
  title: string
  template_type: string
  reward_time_limit: string
  bottom_menu: string
  click_save_type: string
  customer: string
  customer_channel: string
  customer_name: string
  link_url: string
}
