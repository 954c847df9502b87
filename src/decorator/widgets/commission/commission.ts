import type { DecoratedPage } from '../../decoratedPage'
import type { Widget } from '@/api/records/decoration'
import { commissionApi } from '@/api/commissionApi'
import { generalApi } from '@/api/generalApi'
import { ok } from '@/api/http/operation'
import { commissionData, commissionSetting } from '@/api/records/commission'
import { PAGE_TYPE_COMMISSION } from '@/api/records/decoration'
import { number, record, text } from '@/common/read'
import { useCommissionSetStore } from '@/store/commissionSet'
import { commissionTiles } from './commissionTiles'

const quiet = { errorToast: false }

/** The distributor's figures and the shop's words for them. Without an answer the page shows its own words and no figures. */
async function readCentre() {
  const store = useCommissionSetStore()
  const [answer] = await Promise.all([generalApi.getCommissionData({}, quiet), store.getCommissionSetting()])
  return {
    data: ok(answer) ? answer : record(commissionData)({}),
    setting: store.commissionSetting ?? record(commissionSetting)({}),
  }
}

export type DistributorParams = Awaited<ReturnType<typeof distributor>>['params']

/** The distributor, and what was earned today and in all. */
export async function distributor() {
  const [{ data, setting }, withdrawal] = await Promise.all([readCentre(), commissionApi.getCommissionWithdraw()])
  const { agent_info, commission_price, total } = data
  return {
    data: [],
    params: {
      avatar: agent_info.avatar,
      nickname: agent_info.nickname,
      levelname: setting.show_commission_level ? agent_info.level_name : '',
      hasLevelPage: setting.level_desc_s,
      /** Who invited this distributor. */
      recommender: setting.inviter_s ? agent_info.agent_name : '',
      agent_name: setting.agent_name,
      canwithdrawtext: setting.can_withdraw_commission || `可${setting.withdraw}${setting.commission}`,
      withdrawtext: setting.withdraw,
      withdraw_detail: setting.withdraw_detail,
      havemoney: commission_price.can_withdraw,
      pending: total.wait_settlement_commission,
      withdrawing_commission: ok(withdrawal) ? withdrawal.data.withdrawing_commission : '0.00',
      figures: {
        commission: { text: setting.agent_commission, today: total.today_withdraw_total, total: total.commission_total },
        order: { text: setting.commission_order, today: total.today_commission_order, total: total.commission_order },
        child: { text: setting.xinzengxiaxian, today: total.today_child, total: total.inviter_total },
      },
    },
  }
}

/** The ranking may be closed, though the shop has one. */
async function rankingIsOpen() {
  const answer = await commissionApi.getRank({}, quiet).catch(() => null)
  return !answer || !ok(answer) || answer.open
}

async function centreTiles() {
  const { data, setting } = await readCentre()
  return commissionTiles(data, setting, setting.rank_open && await rankingIsOpen())
}

/** A tile that the shop placed itself. */
const placedTile = record({ type: number, iconclass: text, text, linkurl: text, tiptext: text, tipnum: text })

/** The tiles of the commission centre; on other pages the shop placed them itself. */
export async function blockgroup({ data }: Widget, { request: { type } }: DecoratedPage) {
  const [agreement, tiles] = await Promise.all([
    generalApi.getCommissionAgreement({}, quiet),
    type === PAGE_TYPE_COMMISSION ? centreTiles() : data.map(placedTile),
  ])
  return { data: tiles, params: { agreement_title: ok(agreement) ? agreement.data.agreement_title : '' } }
}
