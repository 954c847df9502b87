/*
 * Puts a member and the gift card plugin into the stores, calls `getFinance` and compares its
 * entries as one line of labels and values. The labels for balance, credits and gift cards come
 * from the setting store's initial state, since no row sets them.
 */
import { createPinia, setActivePinia } from 'pinia'
import { beforeEach, expect, it } from 'vitest'
import { useLoginStore } from '@/store/login'
import { useSettingStore } from '@/store/setting'
import { getFinance } from './getFinance'

// Each row gets new stores, so nothing carries over from the row before; `getFinance` runs outside
// a component and needs an active pinia.
beforeEach(() => setActivePinia(createPinia()))

it.each<[string, ReturnType<typeof useLoginStore>['userInfo'], (string | number)[] | undefined, boolean, string]>([
  ['balance and credits, when the shop chose nothing', { balance: '12.50', credit: '80' }, undefined, true, '余额 12.50, 积分 80'],
  ['zeros for a guest', {}, ['0', '1', '2'], true, '余额 0, 积分 0, 优惠券 0'],
  ['the order of the keys, not of the choice', { balance: '0.00', gift_card_count: 2 }, ['3', '0'], true, '余额 0, 礼品卡 2'],
  ['no gift cards in a shop without them', { gift_card_count: 2 }, [3, 0], false, '余额 0'],
  ['all credits, where there are several kinds', { credit: '80', credit_total: '120' }, [1], true, '积分 120'],
  ['credits, when the total is not counted', { credit: '80', credit_total: '0' }, [1], true, '积分 80'],
])('shows %s', (_, userInfo, chosen, giftCard, shown) => {
  useLoginStore().userInfo = userInfo
  useSettingStore().pluginsPerms = { giftCard }
  expect(getFinance(chosen).map(({ label, value }) => `${label} ${value}`).join(', ')).toBe(shown)
})
