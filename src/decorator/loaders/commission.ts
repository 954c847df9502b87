/*
 * Gathers what the widgets of the commission centre show. `distributor` and `blockgroup` return
 * `data` and `params`, which `withInfo` can lay over a widget's own settings. Both build on
 * `readCentre`, `blockgroup` by way of `centreTiles` and just on the commission page, where
 * `commissionTiles` turns figures and settings into tiles.
 */
import type { DecoratedPage } from '../decoratedPage'
import type { BlockgroupTile } from './commissionTiles'
import type { CommissionData } from '@/api/records/commission'
import type { Widget } from '@/api/records/decoration'
import { commissionApi } from '@/api/commissionApi'
import { generalApi } from '@/api/generalApi'
import { ok } from '@/api/http/operation'
import { PAGE_TYPE_COMMISSION } from '@/api/records/decoration'
import { isOn } from '@/common/value'
import { useCommissionSetStore } from '@/store/commissionSet'
import { commissionTiles } from './commissionTiles'

const quiet = { errorToast: false }

/** The distributor's figures and the shop's words for them. Without an answer the page shows its own words and no figures. */
async function readCentre() {
  const store = useCommissionSetStore()
  // Both run side by side, and the setting is read from the store after the two have finished;
  // read earlier, it could still be the old one or none.
  const [answer] = await Promise.all([generalApi.getCommissionData({}, quiet), store.getCommissionSetting()])
  const data: Partial<CommissionData> = ok(answer) ? answer : {}
  return { data, setting: store.commissionSetting ?? {} }
}

/**
 * Taken from what the loader returns, so a field added or renamed there reaches the users of this
 * type at once.
 */
export type DistributorParams = Awaited<ReturnType<typeof distributor>>['params']

/** The distributor, and what was earned today and in all. */
export async function distributor() {
  // An answer that isn't ok leaves `data` empty, so the figures below become undefined instead of
  // failing. Words fall back with `||`, which also replaces empty ones, while `?? 1` treats a
  // missing switch as on. With no words set, `canwithdrawtext` is put together as 可提现佣金.
  const [{ data, setting }, withdrawal] = await Promise.all([readCentre(), commissionApi.getCommissionWithdraw()])
  const { agent_info, commission_price, total } = data
  const withdraw = setting.withdraw || '提现'
  return {
    data: [],
    params: {
      avatar: agent_info?.avatar,
      nickname: agent_info?.nickname,
      levelname: isOn(setting.show_commission_level) ? agent_info?.level_name : '',
      hasLevelPage: isOn(setting.level_desc_s ?? 1),
      /** Who invited this distributor. */
      recommender: isOn(setting.inviter_s ?? 1) ? agent_info?.agent_name : '',
      agent_name: setting.agent_name || '推广员',
      canwithdrawtext: setting.can_withdraw_commission || `可${withdraw}${setting.commission || '佣金'}`,
      withdrawtext: withdraw,
      withdraw_detail: setting.withdraw_detail || '提现明细',
      havemoney: commission_price?.can_withdraw,
      pending: total?.wait_settlement_commission,
      withdrawing_commission: ok(withdrawal) ? withdrawal.data.withdrawing_commission : 0,
      figures: {
        commission: { text: setting.agent_commission || '推广佣金', today: total?.today_withdraw_total, total: total?.commission_total },
        order: { text: setting.commission_order || '推广订单', today: total?.today_commission_order, total: total?.commission_order },
        child: { text: setting.xinzengxiaxian || '新增下线', today: total?.today_child, total: total?.inviter_total },
      },
    },
  }
}

/** The ranking may be closed, though the shop has one. */
async function rankingIsOpen() {
  const answer = await commissionApi.getRank({}, quiet).catch(() => null)
  // A failed request counts as open; it takes an ok answer with `open` off to close the ranking.
  return !answer || !ok(answer) || isOn(answer.open)
}

async function centreTiles() {
  const { data, setting } = await readCentre()
  // The server is asked about the ranking only when the shop has switched it on.
  return commissionTiles(data, setting, isOn(setting.rank_open) && await rankingIsOpen())
}

export type BlockgroupWidget = Widget<{ agreement_title?: string }, object, BlockgroupTile>

/** The tiles of the commission centre; on other pages the shop placed them itself. */
export async function blockgroup({ data }: BlockgroupWidget, { request: { type } }: DecoratedPage) {
  // The tiles don't depend on the agreement, so neither waits for the other. On other pages `data`
  // goes back as it came.
  const [agreement, tiles] = await Promise.all([
    generalApi.getCommissionAgreement({}, quiet),
    type === PAGE_TYPE_COMMISSION ? centreTiles() : data,
  ])
  return { data: tiles, params: { agreement_title: ok(agreement) ? agreement.data.agreement_title : '' } }
}
