/*
 * Holds what single goods have beyond the ordinary, in a table keyed by the goods id as a string.
 * An entry is partial: it may give fields under data.goods, activities beside data, or both, and
 * an id without an entry yields undefined. The small helpers build the shapes that come back in
 * many entries, and they nest: form makes goods fields, goods puts such fields in their place, and
 * promoted makes the items of an activity. Numbers stand now as numbers, now as strings, even for
 * the same field, as with the wholesale_number_limit of 108 and 409, so whoever reads an entry
 * must take both.
 */
import type { Change } from '../shop/change'
import type { detailGoods, detailInfo } from '@/api/records/goodsDetail'
import type { Sent, SentFields } from '@/common/read'
import { field } from '../decoration/forms'

/**
 * Follows the detailInfo record in the form in which it is sent, not in the form it has once read.
 * It spans the whole record, which is why goods fields sit two levels down while activity is at
 * the top.
 */
type Special = Change<SentFields<typeof detailInfo>>

/**
 * The result has data as its only key, so an entry can spread it and set activity next to it, as
 * 102, 408 and 503 do. The spread is shallow: a second data in the same entry would replace the
 * first instead of joining it.
 */
const goods = (fields: Change<Sent<typeof detailGoods>>): Special => ({ data: { goods: fields } })
/**
 * Gives goods fields, not a whole entry, so it has to go through goods, either alone as in 207 or
 * spread among other fields as in 806. The content is a JSON string, with the fields in the order
 * of the arguments.
 */
const form = (id: string, ...fields: ReturnType<typeof field>[]) => ({ form_status: 1, form_data: { id, content: JSON.stringify(fields) } })
/**
 * One price fills both price fields, in the form it was given: promoted(505, 'chopsticks', 29.9)
 * has the number 29.9 twice and the thumb goods/chopsticks.png, while a price of '79.00' stays a
 * string.
 */
const promoted = (id: number, picture: string, activity_price: number | string) => ({ goods_id: id, thumb: `goods/${picture}.png`, min_price: activity_price, activity_price })

/** What only one goods has, by its id. */
export const special: Partial<Record<string, Special>> = {
  101: {
    data: {
      goods: {
        video: 'video/tea.mp4',
        video_thumb: 'goods/leaf-fluttering-in-wind.png',
        material: { description_type: 1, description: '今年的明前龙井到了，头采嫩芽，豆香清甜。', material_type: '0', default_config: 0, thumb_all: '["goods/teacup-without-handle.png","goods/teapot.png"]' },
      },
    },
    activity: { shoppingReward: { reward: { coupon_title: [{ coupon_name: '满 99 减 10 元券' }], credit: '20', balance: 0, red_package: { money: '1.88' } } } },
  },
  102: { ...goods({ member_level_discount_type: '2' }), activity: { member_price: { min_price: '118.00', max_price: '118.00' }, member_card: { is_member_card: 1, is_member_card_price: '1', member_card_price: '112.00', option_name: '拾味黑卡', abbreviation: '黑卡' } } },
  103: goods({ ext_field: { buy_limit: '1', max_buy: '5', single_min_buy: 2, single_max_buy: '3' } }),
  108: goods({ goods_unit: '箱', wholesale_number_limit: '4', wholesale_one_lot: 2, wholesale_mix: 1, wholesale_mix_number: '10', wholesale_mix_price: '600.00', wholesale_mix_goods_type: '1' }),
  201: goods({ credit: { give_credit_status: 0 }, deduction_credit_type: '2', deduction_credit: '5.00', deduction_balance_type: 1 }),
  202: goods({ dispatch_type: 2, dispatch_price: '5.50' }),
  203: goods({ dispatch_type: '1' }),
  206: { activity: { commission: { max: '4.20' }, integral_commission: { max: '8' } } },
  207: goods(form('301', field('singlelinetext', '蛋糕牌文字', { required: true, tip: '不超过 12 个字' }), field('radios', '蜡烛', { value: '要' }, ['要', '不要']))),
  305: goods({ dispatch_express: '0', dispatch_verify: '0' }),
  403: goods({ dispatch_type: '3', dispatch_verify: 0 }),
  405: goods({
    goods_unit: '提',
    wholesale_number_limit: 5,
    wholesale_one_lot: '0',
    wholesale_step_data: [{ number: 5, value: '45.90' }, { number: '20', value: 42 }, { number: 100, value: '38.50' }],
    ext_field: { wholesale_settings: { step_status: '1' } },
  }),
  408: {
    ...goods({ min_price: '129.00', max_price: 159, appointment: { multiple_type: '1', interval_time_type: 1, interval_time_detail: '120', interval_time_company: 1 } }),
    activity: { member_price: { min_price: '119.00', max_price: 149 }, time_list: Object.fromEntries(Array.from('0123456', place => [`408${place}`, { min_price: place < '4' ? '119.00' : 149 }])) },
  },
  409: goods({ goods_unit: '包', wholesale_number_limit: 10, wholesale_one_lot: '10', ext_field: { wholesale_settings: { step_status: 1 } } }),
  502: { activity: { free_dispatch: { full_free_dispatch: '99', single_full_unit_num: 2, single_full_quota_price: '' }, credit: 1, balance: '1' } },
  503: { ...goods({ member_level_discount_type: 2 }), activity: { member_price: { min_price: 149, max_price: '149.00' }, member_day_discount: '1' } },
  505: { activity: { packagePrice: { id: 1, rules: { goods_price: '99', goods_num: 3 }, package_price_goods: [promoted(505, 'chopsticks', 29.9), promoted(504, 'fork-and-knife-with-plate', '79.00'), promoted(507, 'salt', '15.90'), promoted(501, 'shallow-pan-of-food', 368)] } } },
  506: { activity: { commission: { max: 8.8 }, integral_commission: { max: 10 }, fullExchange: { id: '1', rules: { limit_price: '168' }, goods: [promoted(507, 'salt', '1.00'), promoted(203, 'popcorn', 6.9), promoted(407, 'sponge', '4.90'), promoted(601, 'lipstick', 39.9), promoted(603, 'nail-polish', '19.90'), promoted(704, 'kite', 15)] } } },
  507: { activity: { full_deduct: [{ enough: '99.00', deduct: 10 }, { enough: 199, deduct: '30.00' }] } },
  804: {
    data: {
      goods: {
        ext_field: {
          buy_button_settings: {
            name: '预约试骑',
            click_style: '1',
            click_type: 0,
            click_pop_button_text: '我知道了',
            click_pop_content: '长按下面的二维码，添加门店顾问，约一个方便的时间来试骑。',
            click_pop_image: 'qr/bicycle.png',
          },
        },
      },
    },
  },
  806: goods({
    ...form('302', field('singlelinetext', '刻字内容', { required: true, tip: '不超过 8 个字' }), field('telephone', '联系电话', { required: true })),
    ext_field: { buy_button_settings: { name: '提交定制需求', click_style: '1' } },
  }),
}
