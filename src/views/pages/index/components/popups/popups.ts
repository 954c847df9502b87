/*
 * Decides what may come over the home page: async generators that ask for what they need and yield
 * an overlay when there is something to show. One that returns without a yield shows nothing. Code
 * behind a `yield` runs only when the consumer asks for the next step, so some generators keep
 * their last mark or call for that moment. The arrays at the end group the generators and fix
 * their order, while flags in the root and version stores and on the phone carry over what was
 * already shown.
 */
import type { Gift, WaitingGift } from '@/api/records/reward'
import type { Turn } from '@/composables/usePopupQueue'
import { creditShopApi } from '@/api/creditShopApi'
import { generalApi } from '@/api/generalApi'
import { ok } from '@/api/http/operation'
import { memberApi } from '@/api/memberApi'
import { orderApi } from '@/api/orderApi'
import { settingApi } from '@/api/settingApi'
import { dateUtils } from '@/common/date'
import { overlay } from '@/composables/usePopupQueue'
import { inThisRun, onPhone } from '@/platform/storage'
import { operationSystem } from '@/platform/system'
import { giftOf } from '@/rules/reward/giftOf'
import { useLoginStore } from '@/store/login'
import { useRootStore } from '@/store/root'
import { useSettingStore } from '@/store/setting'
import { useVersionStore } from '@/store/version'

const gift = (type: string, actData: Gift) => overlay(import('@/components/reward/ActivityModal.vue'), { type, actData })

/**
 * Read at each call, so a login or a change of plugins counts from the next turn on.
 */
const forMembers = (plugin: string) => useLoginStore().isLogin && useSettingStore().hasPlugin(plugin)

async function* privacy(): Turn {
  if (operationSystem() !== 'ios' || onPhone.read('show_privacy')) return
  const answer = await settingApi.getAppSettings()
  // Nobody agrees to a text that didn't come.
  if (!ok(answer)) return
  yield overlay(import('./PrivacyPrompt.vue'), { content: answer.settings.privacy_agreement.content })
  // Written behind the `yield`: if the turn is dropped while the prompt is open, the prompt comes
  // again next time.
  onPhone.write('show_privacy', 1)
}

async function* appUpdate(): Turn {
  const version = useVersionStore()
  if (!version.isFirstShowUpdate) return
  // An empty version means that no check has brought an answer yet. When the check fails,
  // `isShowUpdate` keeps its value.
  if (!version.updateInfo.version) await version.checkUpdate()
  if (!version.isShowUpdate) return
  yield overlay(import('./UpdatePrompt.vue'), { updateInfo: version.updateInfo })
  version.isFirstShowUpdate = false
}

async function* unpaidOrder(): Turn {
  const root = useRootStore()
  const reminds = useLoginStore().isLogin && useSettingStore().systemSetting.strengthen_state
  if (!reminds || root.showUnPaidOrderFlag) return
  const { order } = await orderApi.getFirstCloseOrder()
  if (!order?.auto_close_time || dateUtils.parse(order.auto_close_time).getTime() <= Date.now()) return
  // Set before the overlay is yielded, so a second turn that starts meanwhile doesn't show the
  // order again. An order that is already past its closing time leaves the flag alone.
  root.showUnPaidOrderFlag = true
  yield overlay(import('./UnPayOrder.vue'), { orderData: order })
}

/** A guest sees what a new member gets; a new member gets it. */
async function* newGifts(): Turn {
  const root = useRootStore()
  const { isLogin } = useLoginStore()
  // Only a guest stops here once the flag is set. For a member the request goes out regardless,
  // since `sendGifts` is what hands the gifts over; the flag then just keeps the overlay away.
  if (!useSettingStore().hasPlugin('newGifts') || (root.showNewGiftsFlag && !isLogin)) return
  const answer = await memberApi[isLogin ? 'sendGifts' : 'checkNewGifts']({}, { errorToast: false })
  const welcome = ok(answer) && giftOf('newGifts', answer, useSettingStore().systemSetting)
  if (!welcome || !welcome.contents.length || root.showNewGiftsFlag) return
  root.showNewGiftsFlag = true
  yield gift('newGifts', welcome)
}

async function* inviterReward(): Turn {
  const id = inThisRun.read('inviter-rid')
  if (!id || !forMembers('inviterReward')) return
  const { data: rewarded } = await generalApi.inviterPop({ id })
  if (rewarded) yield overlay(import('./InviterReward.vue'))
}

async function* holidayGifts(): Turn {
  if (!forMembers('holidayGift')) return
  const answer = await memberApi.holidayGiftGet()
  // One overlay for each gift, one after the other; a failed answer counts as an empty list.
  for (const holidayGift of ok(answer) ? answer.data : []) yield gift('holidayGift', holidayGift)
}

/** The mall brings these until it hears that the buyer has seen them. */
async function* waitingGift(type: string, { data }: { data?: WaitingGift }, tellSeen: typeof memberApi.changeBirthday): Turn {
  if (!data) return
  yield gift(type, data)
  // Reached only after the consumer resumes the turn, so a gift whose overlay was dropped isn't
  // reported as seen.
  await tellSeen({ id: data.receive_id })
}

async function* birthdayGift(): Turn {
  if (forMembers('birthdayGift')) yield* waitingGift('birthdayGift', await memberApi.BirthdayData(), memberApi.changeBirthday)
}

async function* memberDay(): Turn {
  if (forMembers('memberDay')) yield* waitingGift('memberDay', await memberApi.memberDayData(), memberApi.changeMemberDay)
}

async function* creditClean(): Turn {
  if (!forMembers('creditClean')) return
  const { data } = await creditShopApi.getcreditClean()
  if (data?.tips) yield overlay(import('./CreditClean.vue'), { cleanData: data.settings })
}

// What may come over the home page by itself, in this order.
export const prompts = [privacy, appUpdate]
/** Asked for once a login. */
export const greetings = [unpaidOrder, newGifts]
/** Asked for each time the page shows. */
export const news = [inviterReward, holidayGifts, birthdayGift, memberDay, creditClean]
