import type { Flag } from '@/api/records/settings'
import type { City } from '@/api/settingApi'
import { defineStore } from 'pinia'
import { chainShopApi } from '@/api/chainShopApi'
import { generalApi } from '@/api/generalApi'
import { ok } from '@/api/http/operation'
import { APP_PERM_CODE } from '@/api/http/resultCodes'
import { settingApi } from '@/api/settingApi'
import { isOn, readJson, same } from '@/common/value'
import { onPhone } from '@/platform/storage'
import { themeColors } from '@/rules/theme/themeColors'
import { config } from '@/settings'
import { readSettings } from './readSettings'

export interface Position {
  lat: number | string
  lng: number | string
}

/** The settings answer says so when the shop is closed to the app. */
const CLOSED_TO_THE_APP = [APP_PERM_CODE, 121013]

const giftPicture = (name: string) => `${config.wap_dist_url}activity/gift_card/${name}.png`

/** The shop as its back office set it up, and what pages note about it. */
export const useSettingStore = defineStore('setting', {
  state: () => ({
    ...readSettings({}),
    appSettings: {} as { enable_wechat_login?: Flag, privacy_agreement?: { content?: string } },
    channelStatus: {} as { wxapp_setting?: { maintain?: Flag, maintain_explain?: string } },
    verifySetting: {} as Record<string, unknown>,
    giftSetting: {
      active_center_banner: giftPicture('covert-banner1'),
      card_center_banner: giftPicture('gift_bg1'),
      active_center_title: '激活中心',
      card_center_title: '礼品卡中心',
      card_title: '礼品卡',
    },
    dropSettings: { wap_template: 0, status: 0 },
    wareSetting: 0,
    locationPosition: { lat: onPhone.read('lat') ?? '', lng: onPhone.read('lng') ?? '' } as Position,
    showCity: readJson<City[]>(onPhone.read('showCity'), []),
    diypage_index_update_time: '0',
    isForceToaudit: false,
    signModelShow: false,
  }),

  getters: {
    getThemeColor: ({ theme_color }) => themeColors[theme_color] ?? themeColors.default!,
    appSettingGetter: ({ appSettings, systemSetting }) => ({ ...appSettings, service_agreement: { ...systemSetting.basic } }),
    /** The stock background of the login page that the shop chose. */
    login_bg_path({ systemSetting: { login_auth_setting: { type, style } = {} } }) {
      return same(type, 0) ? `${config.wap_dist_url}login/style${style}.png` : ''
    },
    /** Distributors lead groups, which have pages of their own. */
    hasCommissionGroups: ({ pluginsPerms, commissionGroups }) => isOn(pluginsPerms.commissionGroups) && same(commissionGroups.status, 1),
    /** Nobody looks around in the shop without a login. */
    forcesLogin: ({ systemSetting: { registry_settings } }) =>
      same(registry_settings?.coerce_auth, 1) && same(registry_settings?.coerce_auth_channel?.uniapp, 1),
    mustRegister: ({ register_form, register_group }) => register_form.status || register_group.status,
  },

  actions: {
    hasPlugin(name: string) {
      return isOn(this.pluginsPerms[name])
    },
    /** True when the shop's settings are there; a shop that is closed to the app has no plugin on. */
    async getSysSetting() {
      const answer = await settingApi.getSysSetting({}, { errorToast: false })
      if (!ok(answer)) {
        if (CLOSED_TO_THE_APP.includes(answer.error)) Object.assign(this, { closeStatus: true, pluginsPerms: {} })
        return false
      }
      // Replaced, not merged: a switch that is gone is off.
      Object.assign(this, readSettings(answer))
      const { diypage_index_update_time: updated } = answer
      if (updated && updated !== '0') this.diypage_index_update_time = updated
      if (!this.is_chain_shop) onPhone.remove('sub_shop_id')
      void Promise.allSettled([this.getGiftCardSetting(), this.getDropSetting(), this.getWareSetting()])
      return true
    },
    async getAppSettings() {
      const answer = await settingApi.getAppSettings()
      if (ok(answer)) this.appSettings = answer.settings
      return answer
    },
    async getChannelStatus() {
      const answer = await settingApi.getChannelStatus({}, { cache: 1, errorToast: false })
      if (ok(answer)) this.channelStatus = answer
      return answer
    },
    /** False for a buyer who is no verifier. */
    async getVerifySetting() {
      const answer = await settingApi.getVerifySetting({}, { cache: 10000, errorToast: false })
      if (ok(answer)) this.verifySetting = answer.data
      return answer.error !== APP_PERM_CODE
    },
    async getChainShopOpen() {
      const answer = await chainShopApi.getChainShopOpen()
      if (ok(answer)) this.is_chain_shop = isOn(answer.data)
      return answer
    },
    async getGiftCardSetting() {
      if (!('giftCard' in this.pluginsPerms)) return
      const answer = await generalApi.giftCardSetting({}, { errorToast: false })
      if (!ok(answer)) return
      const { active_center_banner, card_center_banner, ...texts } = answer.data
      Object.assign(this.giftSetting, texts, active_center_banner && { active_center_banner }, card_center_banner && { card_center_banner })
    },
    async getDropSetting() {
      const answer = this.hasPlugin('dropShip') && await generalApi.getDropSet({}, { errorToast: false })
      const { wap_template, status } = answer && ok(answer) ? answer : { wap_template: 0, status: 0 }
      this.dropSettings = { wap_template: Number(wap_template), status: Number(status) }
    },
    async getWareSetting() {
      const answer = this.hasPlugin('warehouse') && await settingApi.getWareSetting({}, { errorToast: false })
      this.wareSetting = answer && ok(answer) ? Number(answer.data.status) : 0
    },
    setLocationPosition(position: Position) {
      this.locationPosition = position
      onPhone.write('lat', position.lat)
      onPhone.write('lng', position.lng)
    },
    setShowCity(city: City[]) {
      this.showCity = city
      onPhone.write('showCity', JSON.stringify(city))
    },
  },
})
