/*
 * Holds the app's pages as plain data: an address, its titles and the flags that decide who may
 * open it and how it is shown. Pages with common flags go through each in groups, and the results
 * are spread into one flat object after those of firstPages. The member audit reads noAudit,
 * unregistered, unapproved, skipsAudit and resumes from a page's meta, so a flag set here changes
 * where a visitor is sent. Names have to be unique across all groups, because a later spread
 * silently replaces an earlier entry. The guard withCode redirects to the address of
 * writeoff_goods, which carries no such guard itself, so the redirect does not repeat.
 */
import type { PageRecord } from '@/runtime/pageRecord'
import { firstPages } from './home'
import { withCode } from './pageGuards'

/**
 * The key is the page's name and the address sits inside the record, so a search by address has to
 * go through the values, as the test of this table does. Any string passes as a key: a misspelt
 * name is not reported by the compiler, and unless unchecked index access is switched on there,
 * reading an unknown name is typed as a PageRecord although it yields undefined. Renaming a key
 * therefore needs a text search for its uses, while the fields of a record are checked against
 * PageRecord.
 */
type Rows = Record<string, PageRecord>

/** Gives each of the pages what they share. */
function each(shared: Partial<PageRecord>, pages: Rows): Rows {
  // The page is spread after the shared part, so its own field wins: login_register_info gets
  // noAudit and noLogin from its group and adds unregistered and unapproved. The merge is shallow.
  // A page that set its own plugins would replace the group's list, not extend it, and a field
  // written as undefined would still hide the shared one. The pages of a group hold the same
  // plugins array, so changing it in place for one would change it for all of them. Shared is
  // Partial because the path differs from page to page; an empty group gives an empty object.
  return Object.fromEntries(Object.entries(pages).map(([name, page]) => [name, { ...shared, ...page }]))
}

/** Every page of the app, by its name. */
export const pageTable: Rows = {
  ...firstPages,

  good_search: { path: '/pagesGoods/search/index', bar: '商品搜索' },
  good_allComments: { path: '/pagesGoods/detail/allComments', bar: '全部评价' },
  presell_list: { path: '/pagesGoods/activity/presellList', bar: '预售' },
  seckillList: { path: '/pagesGoods/activity/seckillList', bar: '秒杀' },
  groupsList: { path: '/pagesGoods/activity/groupsList', bar: '拼团' },
  groupsRebateList: { path: '/pagesGoods/activity/groupsRebateList', bar: '拼团返利' },
  workDiscount_list: { path: '/pagesGoods/activity/workDiscountList', bar: '加载中...', chat: { id: 'activity_id' } },
  activity_expire: { path: '/pagesGoods/activity/expire', bar: '活动已结束', title: '限时秒杀' },
  invalidGoods: { path: '/pagesGoods/invalid/index', bar: '加载中...', title: '商品详情' },
  groups_detail: { path: '/pagesGoods/groups/detail', bar: '拼团详情' },
  groups_user: { path: '/pagesGoods/groups/user', bar: '团员列表', needLogin: true },
  groups_rebate_detail: { path: '/pagesGoods/groupsRebate/detail', bar: '拼团详情' },
  groups_rebate_user: { path: '/pagesGoods/groupsRebate/user', bar: '团员列表', needLogin: true },
  groups_rebate_reward: { path: '/pagesGoods/groupsRebate/reward', bar: '返利详情', needLogin: true },
  fullReduceActivity: { path: '/pagesGoods/activity/fullReduce', bar: '满减' },
  fullReduceActivityRules: { path: '/pagesGoods/fullReduce/rules', bar: '活动规则' },
  ...each({ plugins: ['groupsFission'] }, {
    groupsFissionActivityRules: { path: '/pagesGoods/groupsFission/rules', bar: '规则说明' },
    groupsFissionDetail: { path: '/pagesGoods/groupsFission/detail', bar: '免单详情' },
    groupsFissionUser: { path: '/pagesGoods/groupsFission/user', bar: '团员列表', needLogin: true },
    groupsFissionCenter: { path: '/pagesGoods/groupsFission/center', bar: '我的拼团免单', needLogin: true },
    groupsFissionList: { path: '/pagesGoods/activity/groupsFissionList', bar: '拼团免单' },
  }),
  medicineInfo: { path: '/pagesGoods/medicine/index', bar: '处方单信息', needLogin: true },
  medicineInfoAdd: { path: '/pagesGoods/medicine/add', bar: '添加用药人', needLogin: true },
  periodicBuyInfo: { path: '/pagesGoods/periodicBuy/index', bar: '设置配送计划', needLogin: true },
  packagePriceActivity: { path: '/pagesGoods/activity/packagePrice', bar: 'N件一口价', title: '满减', plugins: ['packagePrice'] },
  fullExchangeActivity: { path: '/pagesGoods/activity/fullExchange', bar: '加载中...', title: '满额换购' },
  memberDayActivity: { path: '/pagesGoods/activity/memberDay', bar: '会员福利日', title: '会员日营销', needLogin: true },
  ecGoodsDetail: { path: '/pagesGoods/ecDetail/index', bar: '商品详情', pullDown: true },

  download: { path: '/pagesDownload/index', bar: 'APP下载', noAudit: true },

  whole: { path: '/pagesWhole/index', bar: '我的进货单', title: '进货单', needLogin: true, pullDown: true, plugins: ['wholesale'] },

  order_create: { path: '/pagesOrder/create', bar: '确认订单', needLogin: true, bindSence: 'buy' },
  order_remarkBuyer: { path: '/pagesOrder/remarkBuyer', bar: '买家备注', needLogin: true },
  order_invoice: { path: '/pagesOrder/invoice', bar: '发票信息', needLogin: true },
  order_alipay: { path: '/pagesOrder/alipay', bar: '支付宝支付' },
  order_offlinePay: { path: '/pagesOrder/offlinePay', bar: '线下支付', needLogin: true, barText: 'white' },
  order_paySuccess: { path: '/pagesOrder/paySuccess', needLogin: true, barText: 'white', barColor: '#FF4029' },
  order_paySure: { path: '/pagesOrder/paySure', bar: '订单确认' },
  order_detail: { path: '/pagesOrder/detail', bar: '订单详情', needLogin: true, barText: 'white', barColor: '#FF4029' },
  order_list: { path: '/pagesOrder/list', bar: '订单列表', needLogin: true, pullDown: true, layer: { by: 'status', plain: 'all' } },
  order_package_list: { path: '/pagesOrder/package/list', bar: '查看物流', needLogin: true },
  order_package_detail: { path: '/pagesOrder/package/detail', bar: '查看物流', title: '物流详情', needLogin: true },
  order_nocomments: { path: '/pagesOrder/comment/list', bar: '待评价商品', needLogin: true },
  order_comments: { path: '/pagesOrder/comment/index', bar: '评价', needLogin: true },
  order_refundList: { path: '/pagesOrder/refund/list', bar: '售后列表', needLogin: true },
  order_refundStart: { path: '/pagesOrder/refund/start', bar: '选择售后类型', needLogin: true },
  order_refundAction: { path: '/pagesOrder/refund/action', bar: '仅退款', needLogin: true },
  order_refundDetail: { path: '/pagesOrder/refund/detail', bar: '售后详情', title: '退款详情', needLogin: true, barText: 'white', barColor: '#FF4029' },
  order_refundExpress: { path: '/pagesOrder/refund/express', bar: '填写快递单号', needLogin: true },
  order_chooseExpress: { path: '/pagesOrder/refund/expressChoose', bar: '选择快递公司', needLogin: true },
  order_expressInfo: { path: '/pagesOrder/refund/expressInfo', bar: '查看物流', needLogin: true },
  delivery_area: { path: '/pagesOrder/deliveryArea', bar: '同城配送范围' },
  delivery_info: { path: '/pagesOrder/deliveryInfo', bar: '配送信息', needLogin: true },
  periodPlan: { path: '/pagesOrder/periodPlan', bar: '配送计划', needLogin: true },
  contact_list: { path: '/pagesOrder/contactList', bar: '联系人', needLogin: true },
  order_search: { path: '/pagesOrder/search/index', bar: '订单搜索', needLogin: true },
  fissionCouponActivity: { path: '/pagesOrder/activity/fissionCoupon', title: '分享优惠券', needLogin: true },
  order_reservation: { path: '/pagesOrder/reservation/index', bar: '填写预定信息', needLogin: true },
  merchant_love_live_reservation_submit: { path: '/pagesOrder/reservation/submit', bar: '提交订单', needLogin: true },
  merchant_love_live_reservation_agreement: { path: '/pagesOrder/reservation/agreement', bar: '协议', needLogin: true },

  member_address: { path: '/pagesMember/address/list', bar: '地址管理', needLogin: true },
  member_add: { path: '/pagesMember/address/index', bar: '地址管理', title: '新建收货地址', needLogin: true },
  member_memberInfo_index: { path: '/pagesMember/memberInfo/index', bar: '会员资料', needLogin: true },
  member_appmessage: { path: '/pagesMember/appmessage/index', bar: '加载中...', title: '消息', needLogin: true },
  member_setting_index: { path: '/pagesMember/setting/index', bar: '设置', needLogin: true },
  member_privacySettimg_index: { path: '/pagesMember/setting/privacySetting/index', bar: '隐私设置', needLogin: true },
  member_aboutUs_index: { path: '/pagesMember/setting/aboutUs/index', bar: '关于我们', needLogin: true },
  member_account_index: { path: '/pagesMember/setting/account/index', bar: '账户与安全', needLogin: true },
  member_closeAccount_index: { path: '/pagesMember/setting/closeAccount/index', bar: '账户注销', needLogin: true },
  member_memberInfo_changename: { path: '/pagesMember/memberInfo/changeNickname', bar: '修改昵称', title: '会员资料' },
  member_memberInfo_collectionInfo: { path: '/pagesMember/memberInfo/collectionInfo', bar: '账户信息', needLogin: true },
  member_memberInfo_collectionInfoWX: { path: '/pagesMember/memberInfo/collectionInfoWX', bar: '账户信息', needLogin: true },
  member_memberInfo_collectionInfoCode: { path: '/pagesMember/memberInfo/collectionInfoCode', bar: '账户信息', needLogin: true },
  member_memberInfo_collectionInfoBank: { path: '/pagesMember/memberInfo/collectionInfoBank', bar: '账户信息', needLogin: true },
  member_memberInfo_memberCoding: { path: '/pagesMember/memberInfo/memberCoding', bar: '会员码', needLogin: true },
  member_level: { path: '/pagesMember/level/index', bar: '等级说明' },
  member_balance: { path: '/pagesMember/balance/index', bar: '账户余额', needLogin: true },
  member_recharge: { path: '/pagesMember/recharge/index', bar: '余额充值', title: '账户充值', needLogin: true, needs: 'recharge_state' },
  member_withdraw: { path: '/pagesMember/withdraw/index', bar: '余额提现', needLogin: true, needs: 'withdraw_state' },
  member_detail: { path: '/pagesMember/detail/index', bar: '积分明细', title: '账户余额', needLogin: true, chat: { tab: 'page' }, layer: { by: 'page' } },
  credit_rules: { path: '/pagesMember/rules/index', title: '规则说明' },
  member_redpacketDetail: { path: '/pagesMember/detail/redpacketDetail', bar: '红包明细', needLogin: true },
  credit_detail: { path: '/pagesMember/credit/index', bar: '积分明细', needLogin: true, pullDown: true },
  member_record: { path: '/pagesMember/record/index', bar: '提现记录', needLogin: true, needs: 'withdraw_state' },
  member_consumptionRanking: { path: '/pagesMember/ranking/consumption/index', bar: '消费排行', needLogin: true },
  member_integralRanking: { path: '/pagesMember/ranking/integral/index', bar: '积分排行', needLogin: true },
  member_collection: { path: '/pagesMember/mine/collection/index', bar: '我的收藏', needLogin: true },
  member_share: { path: '/pagesMember/mine/share/index', bar: '我的分享', needLogin: true },
  member_pug: { path: '/pagesMember/mine/pug/index', bar: '我的足迹', needLogin: true },
  member_coupon: { path: '/pagesMember/coupon/list/index', bar: '优惠券领取中心', needLogin: true, chat: { tab: 'tabIndex' }, layer: { by: 'tabIndex' } },
  member_password: { path: '/pagesMember/password/index', bar: '修改密码', needLogin: true },
  member_changeTel: { path: '/pagesMember/bindTel/change', bar: '更换绑定手机', needLogin: true, noAudit: true, unapproved: true },
  member_bindTel: { path: '/pagesMember/bindTel/index', bar: '更换绑定手机', title: '修改绑定手机', needLogin: true },
  member_bindTelMobile: { path: '/pagesMember/bindTel/mobile', bar: '绑定手机号', needLogin: true, unregistered: true },
  member_hadBound: { path: '/pagesMember/bindTel/hadBound', bar: '更换绑定手机', title: '绑定手机号', needLogin: true, unregistered: true, manualBind: true },
  member_couponDetail: { path: '/pagesMember/coupon/detail/index', bar: '优惠券详情', barText: 'white', barColor: '#FF4029' },
  member_couponGoodsList: { path: '/pagesMember/coupon/goods/index', bar: '商品列表' },
  member_couponPaySuccess: { path: '/pagesMember/coupon/paySuccess/index', bar: '领取成功', barText: 'white', barColor: '#FF4029' },
  member_fundTransfer_search: { path: '/pagesMember/fundTransfer/search', bar: '转赠', needLogin: true },
  member_fundTransfer_transfer: { path: '/pagesMember/fundTransfer/transfer', bar: '转赠', needLogin: true },
  member_fundTransfer_coupon: { path: '/pagesMember/fundTransfer/coupon', bar: '领取优惠券', needLogin: true },

  member_privacy_policy: { path: '/pagesAgreement/agreement/privacyPolicy', bar: '隐私政策', withoutSubShopId: true },
  member_service_agreement: { path: '/pagesAgreement/agreement/serviceAgreement', bar: '服务协议', withoutSubShopId: true },

  ...each({ noAudit: true, noLogin: true }, {
    login_login: { path: '/pagesLogin/index', bar: '登录' },
    login_register: { path: '/pagesLogin/register', bar: '注册' },
    login_register_info: { path: '/pagesLogin/registerInfo', bar: '会员注册', unregistered: true, unapproved: true },
    login_forget: { path: '/pagesLogin/forget', bar: '密码找回' },
    login_setPass: { path: '/pagesLogin/setPass', bar: '设置登录密码' },
    login_resetPass: { path: '/pagesLogin/resetPass', bar: '重置登录密码' },
    login_dealWechat: { path: '/pagesLogin/dealWechat', bar: '微信认证' },
    login_privacy: { path: '/pagesLogin/privacy', bar: '隐私协议' },
  }),

  ...each({ ofCommission: true }, {
    commission_default: { path: '/pagesCommission/default', bar: '推广中心', needLogin: true },
    commission_apply: { path: '/pagesCommission/apply/index', needLogin: true },
    privacy: { path: '/pagesCommission/apply/privacy', bar: '申请成为推广员协议', title: '', needLogin: true },
    commission_withdraw: { path: '/pagesCommission/withdraw/index', bar: '佣金提现', needLogin: true, isUse: true },
    commission_list: { path: '/pagesCommission/withdraw/list', title: '提现明细', needLogin: true, isUse: true },
    commission_order: { path: '/pagesCommission/order/list', bar: '推广订单', needLogin: true, isUse: true },
    commission_downLine: { path: '/pagesCommission/downLine', title: '我的下线', needLogin: true, isUse: true },
    commission_downLineSub: { path: '/pagesCommission/downLineSub', title: '我的下线', needLogin: true, isUse: true },
    commission_qrcode: { path: '/pagesCommission/qrcode', title: '个人二维码', needLogin: true, isUse: true },
    commission_statistics: { path: '/pagesCommission/statistics', title: '推广佣金', needLogin: true, isUse: true },
    commission_ranking: { path: '/pagesCommission/ranking', title: '累计佣金排行', needLogin: true, isUse: true },
    commission_toAccount: { path: '/pagesCommission/toAccount', title: '待入账奖励', needLogin: true, isUse: true },
    commission_level: { path: '/pagesCommission/level', title: '推广等级说明', needLogin: true, isUse: true },
    commission_index: { path: '/pagesCommission/index/index', bar: '推广中心', needLogin: true, isUse: true, pullDown: true },
    commission_privacy: { path: '/pagesCommission/index/privacy', bar: '协议', title: '推广协议', needLogin: true },
    commission_poster: { path: '/pagesCommission/index/PosterIndex', bar: '推广二维码', needLogin: true },
    ec_commission: { path: '/pagesCommission/ecApply/index', pullDown: true },
    ec_commission_audit: { path: '/pagesCommission/ecApply/audit', needLogin: true },
  }),

  others_followPoster: { path: '/pagesOthers/followPoster', bar: '关注' },
  others_notice_detail: { path: '/pagesOthers/notice/detail', bar: '详情' },
  others_webview: { path: '/pagesOthers/webview' },
  others_close: { path: '/pagesOthers/close/close', bar: '商城打烊', alwaysOpen: true },
  others_pluginsInvalid: { path: '/pagesOthers/pluginsInvalid', bar: '应用已过期' },
  others_form_success: { path: '/pagesOthers/form/success', bar: '提交成功' },
  others_paySuccess: { path: '/pagesOthers/paySuccess', bar: '支付成功' },
  others_middle_wxapp: { path: '/pagesOthers/middle/wxapp', bar: '小程序跳转', alwaysOpen: true },
  others_verify_operatorPlugins: { path: '/pagesOthers/verify/operatorPlugins', bar: '成为核销员' },
  others_copyright: { path: '/pagesOthers/copyright/index', bar: '联系我们' },

  custom_index: { path: '/pagesCustom/index/index', bar: '加载中...', title: '自定义装修', pullDown: true, stacks: true, chat: { id: 'pageId' }, layer: { by: 'pageId' } },
  webview_index: { path: '/pagesCustom/webview/index', bar: '客服' },

  notNetwork: { path: '/pagesNotNetwork/index/index', bar: '网络异常' },

  merchant_join_index: { path: '/pagesMerchant/join/index/index', bar: '商户入驻' },
  merchant_join_step1: { path: '/pagesMerchant/join/step1/index', bar: '商户入驻', needLogin: true },
  merchant_join_local_shop: { path: '/pagesMerchant/join/localShop/index', bar: '入驻店铺', title: '本地商户入驻', needLogin: true },
  merchant_join_local_shop_reocrd: { path: '/pagesMerchant/join/localShop/record', bar: '申请记录', needLogin: true },
  merchant_join_step2: { path: '/pagesMerchant/join/step2/index', bar: '套餐', needLogin: true },
  merchant_join_step3: { path: '/pagesMerchant/join/step3/index', bar: '套餐支付', needLogin: true },
  merchant_join_step4: { path: '/pagesMerchant/join/step4/index', bar: '商户入驻', needLogin: true },
  merchant_join_agreement: { path: '/pagesMerchant/join/agreement/index', bar: '入驻协议', needLogin: true },
  merchant_commission_index: { path: '/pagesMerchant/commission/index/index', bar: '推广中心', title: '分佣中心', needLogin: true },
  merchant_commission_list: { path: '/pagesMerchant/commission/list/index', bar: '推广明细', title: '推广记录', needLogin: true },
  merchant_commission_detail: { path: '/pagesMerchant/commission/detail/index', bar: '佣金记录', title: '佣金明细', needLogin: true },
  merchant_commission_withdraw_index: { path: '/pagesMerchant/commission/withdraw/index/index', bar: '奖励提现', needLogin: true },
  merchant_commission_withdraw_list: { path: '/pagesMerchant/commission/withdraw/list/index', bar: '提现记录', needLogin: true },
  merchant_index: { path: '/pagesMerchant/index/index', bar: '店铺名称', needLogin: true, pullDown: true },
  merchant_goods: { path: '/pagesMerchant/index/goods', bar: '店铺名称', needLogin: true },
  merchant_category: { path: '/pagesMerchant/index/category', bar: '店铺名称', needLogin: true },
  merchant_service: { path: '/pagesMerchant/index/service', bar: '店铺名称', needLogin: true },
  merchant_list: { path: '/pagesMerchant/list/index', bar: '店铺街', needLogin: true },
  merchant_love_live_catering: { path: '/pagesMerchant/localLive/cateringHome', bar: '门店首页', needLogin: true },
  merchant_love_live_menu: { path: '/pagesMerchant/localLive/menu', bar: '本店菜单', needLogin: true },
  merchant_love_live_coupon_detail: { path: '/pagesMerchant/localLive/couponDetail', bar: '券详情', needLogin: true },
  merchant_love_live_order: { path: '/pagesMerchant/localLive/order', bar: '订单详情', needLogin: true },
  merchant_love_live_shop_list: { path: '/pagesMerchant/localLive/shopList', bar: '门店列表', needLogin: true },
  merchant_love_live_shop_detail: { path: '/pagesMerchant/localLive/shopDetail', bar: '门店详情', needLogin: true },
  merchant_love_live_reservation: { path: '/pagesMerchant/localLive/reservation', bar: '填写预定信息', needLogin: true },
  merchant_love_live_list: { path: '/pagesMerchant/localLive/list', bar: '门店列表' },

  appointment_date: { path: '/pagesAppointment/date/index', bar: '选择预约日期' },
  appointment_date_indexTwo: { path: '/pagesAppointment/date/indexTwo', bar: '选择预约日期' },

  ...each({ ofStaff: true, needLogin: true }, {
    writeoff_goods: { path: '/pagesWriteOff/goods/index', bar: '核销中心' },
    writeoff_write: { path: '/pagesWriteOff/goods/write', bar: '核销码核销' },
    writeoff_record: { path: '/pagesWriteOff/goods/record', bar: '核销记录' },
    writeoff_olist: { path: '/pagesWriteOff/order/list', guard: withCode },
    writeoff_ostatus: { path: '/pagesWriteOff/order/status', bar: '核销完成' },
    writeoff_rdetail: { path: '/pagesWriteOff/goods/recordDetail', bar: '核销记录', title: '核销成功' },
    writeoff_odetail: { path: '/pagesWriteOff/order/detail', bar: '验证结果', guard: withCode },
    writeoff_cdetail: { path: '/pagesWriteOff/coupon/detail', bar: '核销记录' },
    writeoff_cverify: { path: '/pagesWriteOff/coupon/verify', bar: '验证核销' },
    writeoff_douyindetail: { path: '/pagesWriteOff/douyinCode/detail', bar: '核销记录' },
    writeoff_douyinverify: { path: '/pagesWriteOff/douyinCode/verify', bar: '验证核销' },
  }),

  customerIndex: { path: '/pagesCustomer/index', bar: '客服', needLogin: true, plugins: ['telvo'], keepsGoodsStore: true },

  customService: { path: '/pagesCustomService/index' },

  verify_apply: { path: '/pagesVerify/apply/index', bar: '成为核销员', noLogin: true, manualBind: true },

  verifyCounting_cardbag: { path: '/pagesVerifyCounting/cardbag/index', bar: '我的卡包', plugins: ['verifyCounting', 'verify'] },

  ...each({ plugins: ['giftCard'] }, {
    giftCard_center: { path: '/pagesGiftCard/center/index', bar: '加载中...', needLogin: true },
    giftCard_centerDetail: { path: '/pagesGiftCard/center/detail', bar: '礼品卡详情', title: '加载中...', needLogin: true },
    giftCard_my: { path: '/pagesGiftCard/my/index', bar: '加载中...', needLogin: true },
    giftCard_myDetail: { path: '/pagesGiftCard/my/detail', bar: '加载中...', needLogin: true },
    giftCard_myLog: { path: '/pagesGiftCard/my/log', bar: '使用记录', needLogin: true },
    giftCardConvert: { path: '/pagesGiftCard/convert/index', bar: '加载中...' },
    giftCardRecord: { path: '/pagesGiftCard/convert/record', bar: '激活记录', needLogin: true },
    giftCardDetail: { path: '/pagesGiftCard/convert/detail', bar: '加载中...', needLogin: true },
    giftCardIndex: { path: '/pagesGiftCard/account/index', bar: '查看明细' },
    giftCardList: { path: '/pagesGiftCard/goods/list', bar: '适用商品' },
  }),

  ...each({ plugins: ['pick'], needLogin: true }, {
    pickConvert: { path: '/pagesPick/convert/index', bar: '加载中...' },
    pickRecord: { path: '/pagesPick/convert/record', bar: '激活记录' },
    pickDetail: { path: '/pagesPick/convert/detail', bar: '加载中...' },
    pickRule: { path: '/pagesPick/convert/rule', bar: '加载中...' },
    pickCard: { path: '/pagesPick/my/index', bar: '加载中...' },
  }),

  ...each({ plugins: ['article'] }, {
    article_list: { path: '/pagesArticle/list/index', bar: '加载中...' },
    article_detail: { path: '/pagesArticle/detail/index', bar: '加载中...', underLogin: true, layer: 'never' },
    article_join: { path: '/pagesArticle/join/index', bar: '报名信息', needLogin: true },
  }),

  ...each({ plugins: ['performanceAward'] }, {
    performanceAward_activity: { path: '/pagesPerformanceAward/activity', bar: '达标奖励' },
    performanceAward_detail: { path: '/pagesPerformanceAward/detail', bar: '达标奖励' },
  }),

  ladder_ladder: { path: '/pagesLadder/ladder/index', bar: '业绩考核', plugins: ['commissionAssessment', 'commission'] },

  ...each({ plugins: ['creditShop'] }, {
    creditShop: { path: '/pagesCreditShop/index', bar: '积分商城' },
    creditShop_list: { path: '/pagesCreditShop/list', bar: '积分商品列表' },
    creditShop_detail: { path: '/pagesCreditShop/detail', bar: '商品详情', layer: 'goods' },
  }),

  ...each({ plugins: ['creditSign'] }, {
    signIn: { path: '/pagesSignIn/index', bar: '积分签到' },
    signIn_signRule: { path: '/pagesSignIn/signRule', bar: '签到规则' },
  }),

  memberAudit: { path: '/pagesMemberAudit/index', bar: '加载中...', noLogin: true },
  memberAudit_audit: { path: '/pagesMemberAudit/audit', bar: '审核', noLogin: true, manualBind: true },

  chainShopList: { path: '/pagesChainShop/list/index', bar: '切换门店', withoutSubShopId: true },
  chainShopDetail: { path: '/pagesChainShop/detail/index', bar: '门店详情' },

  dropShip_list: { path: '/pagesDropShip/list', bar: '收发信息' },
  dropShip_sellerList: { path: '/pagesDropShip/sellerList', bar: '发件人信息' },
  dropShip: { path: '/pagesDropShip/index', bar: '发件人信息' },

  consumeDraw: { path: '/pagesConsumeDraw/index/index', bar: '抽奖' },
  consumeDraw_prize: { path: '/pagesConsumeDraw/prize/index', bar: '我的奖品' },

  ...each({ plugins: ['creditDraw'] }, {
    creditDrawIndex: { path: '/pagesCreditDraw/index/index', bar: '抽奖', chat: { id: 'id' } },
    creditDrawPrize: { path: '/pagesCreditDraw/prize/index', bar: '我的奖品', needLogin: true },
  }),

  ...each({ plugins: ['memberCard'] }, {
    memberCard_index: { path: '/pagesMemberCard/index/index', title: '付费会员卡' },
    memberCard_equity: { path: '/pagesMemberCard/equity/index', bar: '权益说明' },
    memberCard_extension: { path: '/pagesMemberCard/extension/index', bar: '推广记录' },
    memberCard_exchange: { path: '/pagesMemberCard/exchange/index', title: '兑换会员卡', ownBar: true },
    memberCard_sale: { path: '/pagesMemberCard/sale/index', bar: '开卡记录' },
  }),

  ...each({ plugins: ['commissionTeam', 'commission'], ofCommission: true, needLogin: true }, {
    dividend_audit: { path: '/pagesCommissionTeam/audit/audit', bar: '申请成为队长' },
    dividend_agreement: { path: '/pagesCommissionTeam/audit/agreement', bar: '申请协议' },
    dividend_index: { path: '/pagesCommissionTeam/index/index', bar: '分红中心' },
    title_edit: { path: '/pagesCommissionTeam/index/titleEdit', bar: '名称设置' },
    myTeam: { path: '/pagesCommissionTeam/index/myTeam', bar: '我的团队' },
    dividend: { path: '/pagesCommissionTeam/index/dividendOrder', bar: '分红订单' },
    withdrawal: { path: '/pagesCommissionTeam/index/withdrawal', bar: '提现明细' },
    bonus_info: { path: '/pagesCommissionTeam/bonus/info', bar: '分红明细' },
    bonus_withdraw: { path: '/pagesCommissionTeam/bonus/withdraw', bar: '分红提现' },
    bonus_rules: { path: '/pagesCommissionTeam/bonus/rules', bar: '规则说明' },
    bonus_privilege: { path: '/pagesCommissionTeam/privilege/index', bar: '队长权益' },
  }),

  liveCode: { path: '/pagesLiveCode/index', bar: '系统提示', needLogin: true, underLogin: true },

  uniPay: { path: '/pagesUniPay/index', bar: '加载中...', withoutSubShopId: true, resumes: true },

  quickBuy: { path: '/pagesQuickBuy/index', bar: '快速购买', plugins: ['quickBuy'], chat: { id: 'id' } },

  ...each({ plugins: ['inviterReward'] }, {
    inviter: { path: '/pagesInviterReward/index', bar: '邀请奖励', pullDown: true },
    invitee: { path: '/pagesInviterReward/invitee', bar: '受邀人奖励' },
  }),

  ...each({ plugins: ['douyinCode'], needLogin: true }, {
    douyinCodeExchange: { path: '/pagesDouyinCode/exchange/index', bar: '抖券兑换' },
    douyinCodeMyCode: { path: '/pagesDouyinCode/myCode/index', bar: '我的抖券' },
  }),

  ...each({ plugins: ['commissionExplosive'], ofCommission: true, skipsAudit: true }, {
    explosiveIndex: { path: '/pagesCommissionExplosive/index', bar: '加载中...', pullDown: true },
    explosiveInviter: { path: '/pagesCommissionExplosive/inviter', bar: '加载中...', needLogin: true, pullDown: true },
  }),

  ...each({ plugins: ['corvane'], bar: 'Corvane滤毒盒使用寿命估算', needLogin: true, pullDown: true }, {
    agreement: { path: '/pagesCorvane/index' },
    selectPollutant: { path: '/pagesCorvane/selectPollutant' },
    selectProduct: { path: '/pagesCorvane/selectProduct' },
    environment: { path: '/pagesCorvane/environment' },
    report: { path: '/pagesCorvane/report' },
  }),
}
