/** The features that the shop has switched on. */
const plugins = `
  presell seckill groups groupsRebate groupsFission workDiscount periodicBuy fullExchange packagePrice quickBuy
  wholesale crossBorder virtualAccount appointment networkRecharge verify verifyCounting
  giftCard memberCard creditShop creditDraw creditSign creditClean pick article form diyform broadcast
  memberAudit memberDay birthdayGift holidayGift newGifts shoppingReward consumeReward consumeDraw rechargeReward payMarket fissionCoupon
  commission commissionGroups commissionTeam commissionFission commissionExplosive commissionAssessment competeCommission performanceAward inviterReward
  customerService telvo individuationShare douyinCode corvane wxapp
`.match(/\w+/g)!

/**
 * HTML that basic.agreement_content below carries as one text, markup and line breaks included. It
 * must stand before the settings, since their literal reads it while the module loads; declared
 * after them, this const would throw. A test that changes the agreement replaces the whole text,
 * because change() goes field by field only through records. The buyer reads here that goods can
 * go back within seven days and that fresh food must be reported within 48 hours.
 */
const agreement = `
<h3>一、服务说明</h3>
<p>欢迎来到拾味集。注册即表示您同意本协议；我们只在完成订单、配送与售后所需的范围内使用您的信息。</p>
<h3>二、账号安全</h3>
<p>请妥善保管登录密码与短信验证码，不要告诉他人。</p>
<h3>三、退换货</h3>
<p>商品签收后七天内，不影响二次销售的可申请退换；生鲜商品请在签收后 48 小时内联系客服。</p>`

/** What a shop of any kind has set. Texts, numbers and JSON texts are mixed as in a real answer. */
export const settings = {
  basic: {
    name: '拾味集',
    description: '把四季的好味道带回家',
    logo: 'logo.png',
    loading: '',
    sale_out: '',
    mall_status: '1',
    agreement_name: '用户服务协议',
    agreement_content: agreement,
    member_bind_phone: '1',
    photo_preview: '1',
  },
  plugins: Object.fromEntries(plugins.map(name => [name, true])),
  shop_type: 10,
  is_chain_shop: false,
  theme_color: 'default',
  shop_gray: '0',
  show_comment: '1',
  credit_text: '积分',
  balance_text: '余额',
  recharge_state: '1',
  withdraw_state: '1',
  member_audit_status: '0',
  admin_status: '1',
  strengthen_state: '1',
  amap_key: 'demo',
  dispatch_name: { 10: '快递配送', 20: '到店自提', 30: '同城配送' },
  dispatch_sort: '10,30,20',
  share: { title: '拾味集 · 四季好味', description: '把四季的好味道带回家', logo: 'logo.png', link_type: '1', link: '' },
  login_auth_setting: { type: '0', style: '1', thumb: '', diy_data: [] },
  storage: { storage_model: '10', type: 'local' },
  shop_attachment_url: '',
  registry_settings: {
    h5_login_method: '0',
    register_form: { status: '1' },
    register_group: { status: 1, allow_json: '[{"id":1,"group_name":"茶友会"},{"id":2,"group_name":"亲子家庭"},{"id":3,"group_name":"户外玩家"}]' },
    coerce_auth: '0',
    coerce_auth_channel: { uniapp: '0' },
    bind_scenes: ['add_cart', 'buy', 'get_coupon', 'submit_form'],
  },
  core_settings: { copyright: { open: '1' } },
  payset: { source: '["1","2","3","6"]' },
  alipay_set: { alipay_info_status: '1' },
  groups_fission: { mian: '免', miandan: '免单', pintuanjia: '拼团价', pintuanmiandan: '拼团免单' },
  sysset: { hot_keywords: '[{"name":"龙井"},{"name":"坚果礼盒"},{"name":"车厘子"},{"name":"手冲咖啡"},{"name":"露营灯"},{"name":"护手霜"}]' },
  trade: { cash_on_delivery_content: '货到付款', is_member_discount: 1, platform_local_life_text: '平台券', buy_pop: 0 },
  article: { title: '专题文章', template_type: '1' },
  suspension_button_setting: JSON.stringify({
    items: [
      { id: 'customer', show: 1, entrance: 0, icon: 'icon-m-kefu', link_url: 'wx_service' },
      { id: 'share', show: '1', entrance: '0', icon: 'icon-m-fenxiang' },
    ],
    show_icon: 'icon-m-gengduo',
    hide_icon: 'icon-m-fucengguanbi',
    pages: [{ url: '/pages/index/index', show: 1 }, { url: '/pagesGoods/detail/index', show: '1' }],
  }),
  qdx: { description: '', h5_url: '', wxapp_id: '', wxapp_path: '' },
  ec: { appid: '', sph_id: '' },
  commission: { is_open_integral: 1, is_history_open_integral: '1' },
  commission_team: { status: '1' },
  commission_groups: { status: '0' },
  commission_fission: { status: '1' },
  pick: { status: '1' },
  fund_transfer: false as const,
  free_coupon: {},
  diypage_index_update_time: '0',
}
