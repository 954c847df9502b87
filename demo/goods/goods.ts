/*
 * Holds the range of goods as short lines on shelves and unfolds them into full products. The
 * shelves give the order and the category, the lines give what differs, and the step at the end
 * fills in the usual values. The categories read the shelves directly, other code the flat list.
 * Positions matter: moving a shelf or a section changes the category ids of its goods.
 */
import type { goods } from '@/api/records/goods'
import type { Sent } from '@/common/read'
import { kinds } from './kinds'

export interface Product {
  /**
   * A string, though the lines write a number, because requests carry ids as text and the lookups
   * compare with ===.
   */
  id: string
  /** A digit for each level. */
  category_id: string
  title: string
  /**
   * Forms part of a banner's picture path together with the title, so a slash in either would
   * split that path.
   */
  sub_title: string
  /** A drawing of the emoji set. */
  picture: string
  /** The lowest one when there are options. */
  price: number
  original_price: number
  /**
   * More than a figure to show: a review is made for each 200 sales, and above 1000 the goods
   * joins the commission.
   */
  sales: number
  /**
   * Applies to goods without options; where an option is chosen, the cart looks at the option's
   * own stock. Zero keeps the goods listed, but it can't be ordered.
   */
  stock: number
  /**
   * Empty, never absent, for goods sold in one form, so callers can test the length.
   */
  options: { title: string, price: number }[]
  /** A second thing to choose; each goes with every option. */
  colours?: string[]
  /** No longer sold. */
  isOff?: boolean
  /** Where the server's answer differs from the usual. */
  row: Sent<typeof goods>
}

/**
 * The order of the entries is fixed: the categories take the picture by its index 3, so a new
 * entry in front of it would break them. The last entry may replace any field of the finished
 * product, and goods that need nothing special leave it out.
 */
type Line = [id: number, title: string, sub_title: string, picture: string, price: number, original_price: number, sales: number, rest?: Partial<Product>]

/**
 * Returns an object with the one field, so that it can be the whole last entry of a line or be
 * spread beside others such as row and colours. It doesn't work out the goods' price: whoever
 * changes an option must keep the line's price at the lowest, as with the socks, where 39.9, 35.9
 * and 29.9 go with 29.9.
 */
const options = (...pairs: [title: string, price: number][]) => ({ options: pairs.map(([title, price]) => ({ title, price })) })

/** The shelves of the shop: category, sub-category, goods. */
export const shelves: Record<string, Record<string, Line[]>> = {
  茶饮咖啡: {
    绿茶红茶: [
      [101, '明前西湖龙井 特级罐装', '头采嫩芽，豆香清甜', 'teacup-without-handle', 168, 198, 1260, options(['100g', 168], ['250g', 398], ['礼盒 500g', 728])],
      [102, '桐木关正山小种 红茶', '松烟香与桂圆甜', 'teapot', 128, 158, 864],
      [103, '新会小青柑 陈皮普洱', '一颗一泡，饭后解腻', 'tangerine', 59.9, 79, 3210, options(['8 颗', 59.9], ['20 颗', 129])],
      [104, '云南古树白茶 饼茶 357g', '日晒工艺，越陈越香', 'leaf-fluttering-in-wind', 268, 328, 96],
    ],
    咖啡冲调: [
      [105, '云南保山 小粒咖啡 挂耳 20 包', '坚果与焦糖，中度烘焙', 'hot-beverage', 49.9, 69, 5280],
      [106, '冷萃咖啡液 24 颗装', '三秒一杯，冷热都好', 'cup-with-straw', 79, 99, 2046],
      [107, '轻乳茶 桂花乌龙 12 条', '0 植脂末', 'bubble-tea', 36.8, 45, 998],
      [108, '有机纯牛奶 250ml×24', '娟姗牧场直供', 'glass-of-milk', 89, 108, 7410, { ...options(['全脂', 89], ['低脂', 89], ['高钙', 96]), row: { type: 8, ext_field: { show_sales: 1, title_tag: '批发' } } }],
    ],
  },
  休闲零食: {
    坚果炒货: [
      [201, '每日坚果 30 日礼盒', '七种坚果果干，独立小包', 'peanuts', 99, 139, 12800, options(['750g', 99], ['1500g 双盒', 188])],
      [202, '迁西板栗仁 100g×6', '开袋即食，软糯香甜', 'chestnut', 29.9, 39.9, 4312],
      [203, '海盐焦糖爆米花', '球形大颗，脆而不腻', 'popcorn', 15.9, 19.9, 1507],
    ],
    糕点糖巧: [
      [204, '手工黄油曲奇 罐装 460g', '每天现烤，当日发货', 'cookie', 58, 78, 2230],
      [205, '流心奶黄月饼 8 枚礼盒', '中秋限定，预售中', 'moon-cake', 138, 168, 310],
      [206, '72% 黑巧克力 薄片', '厄瓜多尔可可，微酸回甘', 'chocolate-bar', 42, 52, 760, { row: { type: 13 } }],
      [207, '草莓奶油纸杯蛋糕 6 只', '同城冷链当日达', 'cupcake', 68, 88, 415],
      [208, '老北京手工糖葫芦 10 支', '山楂脆糖，冰爽酸甜', 'dango', 39.9, 49.9, 186, { stock: 0 }],
    ],
  },
  水果生鲜: {
    时令水果: [
      [301, '智利车厘子 JJJ 级', '空运直达，坏果包赔', 'cherries', 89, 129, 9320, options(['1kg', 89], ['2.5kg', 209], ['5kg 整箱', 398])],
      [302, '丹东 99 草莓 顺丰冷链', '现摘现发，奶香浓郁', 'strawberry', 69.9, 89, 3870],
      [303, '海南贵妃芒 5 斤', '树熟采摘，肉厚核薄', 'mango', 39.9, 55, 2145],
      [304, '阳光玫瑰葡萄 2 串', '玫瑰香，无籽脆甜', 'grapes', 59, 79, 1688],
      [305, '麒麟西瓜 8-10 斤', '皮薄沙瓤，坏了包赔', 'watermelon', 45.8, 59, 640],
      [306, '蓝莓 125g×6 盒', '花青素满满，果霜完整', 'blueberries', 79.9, 99, 1102],
    ],
    海鲜肉蛋: [
      [307, '阳澄湖大闸蟹 8 只礼盒', '公 4.0 两 母 3.0 两，活蟹发货', 'crab', 398, 498, 876],
      [308, '厄瓜多尔白虾 2kg', '船冻锁鲜，个个饱满', 'shrimp', 119, 149, 2310],
      [309, '谷饲原切牛排 10 片', '家庭装，附黑椒酱', 'cut-of-meat', 199, 259, 1420],
      [310, '林下散养土鸡蛋 30 枚', '蛋黄橙红，蛋香浓', 'egg', 49.9, 59.9, 8230],
    ],
  },
  居家生活: {
    家居装饰: [
      [401, '龟背竹 绿植盆栽', '带盆发货，净化好养', 'potted-plant', 59, 79, 532],
      [402, '大豆蜡香薰蜡烛 雪松', '燃烧 45 小时', 'candle', 88, 108, 290],
      [403, '云朵布艺三人沙发', '免洗科技布，送货入户', 'couch-and-lamp', 15800, 18900, 12, { stock: 6 }],
      [404, '无印风原木相框 6 寸', '桌面墙面两用', 'framed-picture', 19.9, 29, 346],
    ],
    日用清洁: [
      [405, '竹浆本色抽纸 24 包', '三层加厚，湿水不破', 'roll-of-paper', 45.9, 59.9, 15600, { row: { type: 8 } }],
      [406, '声波电动牙刷 情侣装', '四档模式，续航 60 天', 'toothbrush', 199, 299, 1322, options(['月光白', 199], ['樱花粉', 199], ['情侣两支', 368])],
      [407, '厨房海绵擦 10 只', '双面去油，不伤涂层', 'sponge', 12.9, 19.9, 4309],
      [408, '上门保洁 3 小时 预约', '专业保洁，自带工具', 'broom', 129, 159, 205, { row: { type: 3 } }],
      [409, '精梳棉中筒袜 10 双装', '吸汗透气，久穿不垮', 'socks', 29.9, 49.9, 2260, { ...options(['男款 39-44 码', 39.9], ['女款 34-38 码', 35.9], ['童款 28-33 码', 29.9]), colours: ['炭黑', '米白', '雾灰'], row: { type: 8 } }],
    ],
  },
  厨房餐具: {
    锅具刀具: [
      [501, '珐琅铸铁炖锅 24cm', '锁水慢炖，颜值担当', 'shallow-pan-of-food', 368, 498, 417],
      [502, '麦饭石不粘煎锅 28cm', '少油烟，燃气电磁通用', 'cooking', 129, 169, 2690],
      [503, '三德刀 大马士革纹', '一把搞定切片切丁', 'kitchen-knife', 159, 199, 333],
    ],
    餐具调味: [
      [504, '手绘釉下彩餐盘 4 只', '可进微波炉洗碗机', 'fork-and-knife-with-plate', 79, 99, 719],
      [505, '鸡翅木筷子 10 双', '无漆无蜡', 'chopsticks', 29.9, 39.9, 3105],
      [506, '秦岭百花土蜂蜜 500g', '一年一割，自然成熟', 'honey-pot', 88, 118, 1876],
      [507, '日晒湖盐 350g×3', '不添加抗结剂', 'salt', 15.9, 22, 942],
    ],
  },
  美妆个护: {
    美妆护肤: [
      [601, '丝绒哑光口红', '显白不拔干，12 色可选', 'lipstick', 89, 129, 6120, options(['豆沙', 89], ['枫叶红', 89], ['奶茶', 89])],
      [602, '玻尿酸保湿乳液 150ml', '清爽不粘，敏感肌可用', 'lotion-bottle', 119, 159, 2035],
      [603, '可剥水性指甲油 6 支', '无味快干', 'nail-polish', 49.9, 69, 808],
      [604, 'LED 补光化妆镜', '三色光，触控调节', 'mirror', 99, 139, 571],
    ],
    身体护理: [
      [605, '冷制手工皂 三块装', '橄榄油与燕麦', 'soap', 39.9, 49.9, 1460],
      [606, '洗剪吹护理 5 次卡', '到店核销，三个月有效', 'hair-pick', 299, 400, 64, { row: { type: 5 } }],
      [607, '感冒灵颗粒 10 袋', '凭问诊购买', 'pill', 16.8, 19.8, 388, { row: { type: 9 } }],
      [608, '肩颈推拿 到店预约', '持证技师，一客一巾', 'person-getting-massage', 98, 128, 176, { ...options(['30 分钟', 98], ['60 分钟', 168]), row: { type: 3 } }],
    ],
  },
  玩具文具: {
    益智玩具: [
      [701, '抱抱小熊 毛绒公仔', 'PP 棉填充，可机洗', 'teddy-bear', 69, 99, 2980, { ...options(['35cm', 69], ['60cm', 129], ['100cm', 259]), colours: ['奶油白', '焦糖棕'] }],
      [702, '1000 片风景拼图', '卡扣紧实，不掉屑', 'puzzle-piece', 49, 69, 610],
      [703, '俄罗斯套娃 五件套', '椴木手绘', 'nesting-dolls', 79, 99, 175],
      [704, '三角翼风筝 送 200 米线轮', '微风起飞，新手友好', 'kite', 35, 49, 844],
    ],
    文具图书: [
      [705, '48 色可水洗蜡笔', '不脏手，食品级原料', 'crayon', 45, 59, 1922],
      [706, '节气里的中国 全四册', '附赠音频', 'books', 98, 128, 730],
      [707, '亲子绘本会员 月卡', '购买后即发卡密', 'ticket', 19.9, 30, 1245, { row: { type: 2 } }],
      [708, '节气里的中国 有声书', '兑换码即时送达', 'headphone', 29, 39, 518, { row: { type: 1 } }],
      [709, '手机话费 充值 50 元', '三网通用，五分钟到账', 'mobile-phone', 49.8, 50, 8800, { row: { type: 6 } }],
    ],
  },
  户外运动: {
    露营徒步: [
      [801, '全自动速开帐篷 3-4 人', '三秒搭好，防雨防晒', 'tent', 299, 399, 1530],
      [802, '复古露营灯 可充电', '三档暖光，续航 40 小时', 'flashlight', 89, 119, 2204],
      [803, '防滑徒步鞋 男女同款', '防泼水，缓震大底', 'hiking-boot', 359, 459, 486, { ...options(['38 码', 359], ['40 码', 359], ['42 码', 389]), colours: ['岩石灰', '苔藓绿'] }],
      [804, '超轻碳纤维公路车', '整车 7.9kg，专业门店调校', 'bicycle', 12800, 14999, 5, { row: { buy_button_status: 1, ext_field: { buy_button_settings: { price_text: '到店询价' } } } }],
    ],
    球类健身: [
      [805, '5 号训练足球', '耐磨 PU，送打气筒', 'soccer-ball', 79, 99, 1377],
      [806, '全碳素羽毛球拍 对拍', '已穿线，可刻字定制', 'badminton', 169, 229, 902, { row: { buy_button_status: 1, ext_field: { buy_button_settings: { price_text: '定制报价' } } } }],
      [807, '运动水杯 1L', '弹盖直饮，刻度提醒', 'tumbler-glass', 39.9, 49.9, 3406],
      [808, '私教体验课 会员专享', '仅会员可见价格', 'person-lifting-weights', 199, 299, 33, { row: { type: 3, perm_price: false, perm_buy: false, ext_field: { price_diy: '会员可见' } } }],
    ],
  },
}

/**
 * Flattens shelf, section and line into one list in the order written. The category_id joins three
 * positions counted from 1: goods 301 lies on the third shelf in the first section, so it begins
 * with "31". The third digit is the place of the kind that lists the id; where none does,
 * findIndex gives -1 and the digit becomes 0. A tenth shelf, section or kind would take two digits
 * and blur the levels. The rest is spread last so that it wins over the usual values, as the stock
 * of 0 in goods 208 does over 200. It replaces whole fields and doesn't merge them.
 */
export const products: Product[] = Object.values(shelves).flatMap((sections, place) =>
  Object.entries(sections).flatMap(([name, lines], section) =>
    lines.map(([id, title, sub_title, picture, price, original_price, sales, rest]) => ({
      id: String(id),
      category_id: `${place + 1}${section + 1}${Object.values(kinds[name] ?? {}).findIndex(ids => ids.includes(id)) + 1}`,
      title,
      sub_title,
      picture,
      price,
      original_price,
      sales,
      stock: 200,
      options: [],
      row: {},
      ...rest,
    }))))
