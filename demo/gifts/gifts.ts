/*
 * Answers the requests behind pop-ups and notices: welcome and holiday gifts, an unpaid order,
 * credit about to lapse. Who gets something depends on how recently the member joined or on the
 * mobile number, and most of the pop-ups come just once per member. Asking whether it is the first
 * time already uses that time up, so this question stands last in each condition.
 */
import type { MallMember } from '../members/members'
import { creditShopApi } from '@/api/creditShopApi'
import { generalApi } from '@/api/generalApi'
import { memberApi } from '@/api/memberApi'
import { orderApi } from '@/api/orderApi'
import { TICKET } from '@/api/records/reward'
import { products } from '../goods/goods'
import { perMember } from '../members/members'
import { refuse, serve, serveMember } from '../server/serve'
import { hoursFromNow } from '../server/time'
import { coupons, receivedBy } from './coupons'

/**
 * True during the first 24 hours after joining. The two times are compared as they stand, so both
 * must have the same form.
 */
const isNew = ({ create_time }: MallMember) => create_time > hoursFromNow(-24)
// Two of the first members find something on their home page; for the others, and for those of tests, it is quiet.
export const getsPresents = ({ mobile }: MallMember) => mobile === '13800000001'
const forgetsToPay = ({ mobile }: MallMember) => mobile === '13900000000'

/** True the first time that a member asks. */
function once(name: string) {
  const state = perMember(name, () => ({ given: false }))
  return (member: MallMember) => {
    // The old value is read out before the flag is set; the other way round, even the first call
    // would give false.
    const { given } = state(member)
    state(member).given = true
    return !given
  }
}
const firstWelcome = once('welcome gift')
const firstHoliday = once('holiday gift')
const firstCreditNotice = once('credit notice')
const firstInviterNotice = once('inviter notice')

serve(memberApi.checkNewGifts, () => refuse('活动未开始'))
serveMember(memberApi.sendGifts, (_, { member }) => {
  // For a member who isn't new, `||` stops before firstWelcome, and the flag stays untouched.
  if (!isNew(member) || !firstWelcome(member)) return refuse('您已领取过新人礼')
  // The first two by position, so reordering the coupons changes the welcome gift.
  const gifts = coupons.slice(0, 2)
  gifts.forEach(({ id }) => receivedBy(member).set(id, 1))
  // Credit is kept as text and the number of coupons as a number: a credit of '250' becomes '350',
  // and coupon_num grows by 2.
  Object.assign(member, { credit: String(Number(member.credit) + 100), coupon_num: Number(member.coupon_num) + gifts.length })
  return { popup_type: '0', coupon_info: gifts, credit: '100', balance: '0.00' }
})

// Members without presents, and those who ask again, get an empty list rather than a refusal.
serveMember(memberApi.holidayGiftGet, (_, { member }) => ({
  data: getsPresents(member) && firstHoliday(member)
    ? [{
        rules: { pop_type: '1', pop_text: '一年一会，愿您与家人团圆安康', button_text: '收下好礼' },
        contents: [
          { type: TICKET.redPacket, title: '佳节红包', value: '8.88' },
          { type: TICKET.coupon, value: '佳节满减券', coupon_sale_type: '1', discount_price: '30.00', enough: '199.00' },
          { type: String(TICKET.credit), value: '66' },
        ],
      }]
    : [],
}))

serveMember(generalApi.inviterPop, (_, { member }) => ({ data: isNew(member) && firstInviterNotice(member) ? '1' : 0 }))

/** Somebody filled the cart, and forgot to pay. */
const unpaid = perMember('unpaid order', () => ({
  id: '90001',
  activity_type: '0',
  auto_close_time: hoursFromNow(0.5),
  goods_info: ['301', '101'].map((wanted, place) => {
    // Both wanted ids must exist among the products, or taking the fields apart would throw. Goods
    // without options get an empty option title. The total counts down by place: two of 301, one
    // of 101.
    const { title, picture, price, options } = products.find(({ id }) => id === wanted)!
    return { title, thumb: `goods/${picture}.png`, option_title: options[0]?.title ?? '', price_unit: price.toFixed(2), total: String(2 - place) }
  }),
}))
/**
 * The order counts as unpaid until its closing time, half an hour after it was made. From then on
 * getFirstCloseOrder answers with an empty object and getTotal with 0 to pay.
 */
const isUnpaid = (member: MallMember) => forgetsToPay(member) && unpaid(member).auto_close_time > hoursFromNow(0)
serveMember(orderApi.getFirstCloseOrder, (_, { member }) =>
  isUnpaid(member) ? { order: unpaid(member) } : {})
serveMember(orderApi.getTotal, (_, { member }) => ({ data: { pay: isUnpaid(member) ? '1' : 0, send: 0, pick: isNew(member) ? 0 : '2' } }))

serveMember(creditShopApi.getcreditClean, (_, { member }) => ({
  data: {
    tips: forgetsToPay(member) && firstCreditNotice(member) ? '1' : 0,
    settings: { tips_text: `您有 ${member.credit} 积分将于月底清零`, jump_status: '1', jump_url: '/pagesCreditShop/list' },
  },
}))

serveMember(memberApi.changeBirthday, () => ({}))
serveMember(memberApi.changeMemberDay, () => ({}))
