import { defineStore } from 'pinia'
import { chainShopApi } from '@/api/chainShopApi'
import { shopStorage } from '@/api/http/media'
import { ok } from '@/api/http/operation'
import { APP_PERM_CODE } from '@/api/http/resultCodes'
import { giftSetting, systemSetting, verifySetting } from '@/api/records/settings'
import { settingApi } from '@/api/settingApi'
import { record } from '@/common/read'
import { nextPaint } from '@/platform/nextPaint'
import { config } from '@/settings'

/** The settings answer says so when the shop is closed to the app. */
const CLOSED_TO_THE_APP = [APP_PERM_CODE, 121013]

const MALL_OF_MERCHANTS = 20

/** The shop as its back office set it up. */
export const useSettingStore = defineStore('setting', {
  state: () => ({
    systemSetting: record(systemSetting)({}),
    /** The optional features that the shop has switched on. */
    pluginsPerms: {} as Partial<Record<string, boolean>>,
    /** No page opens then but the one that says so. The server's result codes can close the mall too. */
    closeStatus: false,
    is_chain_shop: false,
    channelStatus: {} as { wxapp_setting?: { maintain: boolean, maintain_explain: string } },
    /** `verify_perm` is on when the shop verifies what was bought. */
    verifySetting: { ...verifySetting({}), verify_perm: false },
    giftSetting: giftSetting({}),
    dropSettings: { wap_template: 0, status: 0 },
    wareSetting: 0,
    diypage_index_update_time: '0',
  }),

  getters: {
    is_merchant: ({ systemSetting }) => systemSetting.shop_type === MALL_OF_MERCHANTS,
    wapUrl: ({ systemSetting }) => systemSetting.shop_domain,
    shop_gray: ({ systemSetting }) => systemSetting.shop_gray,
    theme_color: ({ systemSetting }) => systemSetting.theme_color,
    layerGroup: ({ systemSetting }) => systemSetting.suspension_button_setting,
    hotKeywords: ({ systemSetting }) => systemSetting.sysset.hot_keywords.map(({ name }) => name),
    articleSettings: ({ systemSetting }) => systemSetting.article,
    fundTransfer: ({ systemSetting }) => systemSetting.fund_transfer,
    ecInfo: ({ systemSetting }) => systemSetting.ec,
    pick: ({ systemSetting }) => systemSetting.pick,
    register_form: ({ systemSetting }) => systemSetting.registry_settings.register_form,
    register_group: ({ systemSetting }) => systemSetting.registry_settings.register_group,
    mustRegister(): boolean {
      return this.register_form.status || this.register_group.status
    },
    /** Distributors lead groups, which have pages of their own. */
    hasCommissionGroups: ({ pluginsPerms, systemSetting }) => Boolean(pluginsPerms.commissionGroups) && systemSetting.commission_groups.status,
    /** The shop pays commission in credits beside money. */
    showCommissionIntegral(): boolean {
      return !this.is_merchant && this.systemSetting.commission.is_open_integral
    },
    /** It did so at some time, and has records of it. */
    hasOpenCommissionIntegral(): boolean {
      return !this.is_merchant && this.systemSetting.commission.is_history_open_integral
    },
    /** The stock background of the login page that the shop chose. */
    login_bg_path({ systemSetting: { login_auth_setting: { type, style } } }) {
      return type === '0' ? `${config.wap_dist_url}login/style${style}.png` : ''
    },
    /** Nobody looks around in the shop without a login. */
    forcesLogin: ({ systemSetting: { registry_settings } }) => registry_settings.coerce_auth && Boolean(registry_settings.coerce_auth_channel.uniapp),
  },

  actions: {
    hasPlugin(name: string) {
      return Boolean(this.pluginsPerms[name])
    },
    /** True when the shop's settings are there; a shop that is closed to the app has no plugin on. */
    async getSysSetting() {
      const answer = await settingApi.getSysSetting({}, { errorToast: false })
      if (!ok(answer)) {
        if (CLOSED_TO_THE_APP.includes(answer.error)) Object.assign(this, { closeStatus: true, pluginsPerms: {} })
        return false
      }
      const { error, message, ...settings } = answer
      // Replaced, not merged: a switch that is gone is off.
      Object.assign(this, { systemSetting: settings, pluginsPerms: settings.plugins, closeStatus: !settings.basic.mall_status, is_chain_shop: settings.is_chain_shop })
      const { storage, shop_attachment_url } = settings
      Object.assign(shopStorage, { attachmentUrl: storage.isOwn ? shop_attachment_url : '', attachmentSuffix: storage.suffix })
      if (Number(settings.diypage_index_update_time)) this.diypage_index_update_time = settings.diypage_index_update_time
      void nextPaint().then(() => Promise.allSettled([this.getGiftCardSetting(), this.getDropSetting(), this.getWareSetting()]))
      return true
    },
    async getChannelStatus() {
      const answer = await settingApi.getChannelStatus({}, { cache: 1, errorToast: false })
      if (ok(answer)) this.channelStatus = answer
      return answer
    },
    /** False when the shop doesn't verify what was bought. */
    async getVerifySetting() {
      const answer = await settingApi.getVerifySetting({}, { cache: 10000, errorToast: false })
      if (ok(answer)) this.verifySetting = { ...answer.data, verify_perm: true }
      else if (answer.error === APP_PERM_CODE) this.verifySetting.verify_perm = false
      return answer.error !== APP_PERM_CODE
    },
    async getChainShopOpen() {
      const answer = await chainShopApi.getChainShopOpen()
      if (ok(answer)) this.is_chain_shop = answer.data
      return answer
    },
    async getGiftCardSetting() {
      if (!('giftCard' in this.pluginsPerms)) return
      const { generalApi } = await import('@/api/generalApi')
      const answer = await generalApi.giftCardSetting({}, { errorToast: false })
      if (ok(answer)) this.giftSetting = answer.data
    },
    async getDropSetting() {
      const { generalApi } = await import('@/api/generalApi')
      const answer = this.hasPlugin('dropShip') && await generalApi.getDropSet({}, { errorToast: false })
      const { wap_template, status } = answer && ok(answer) ? answer : { wap_template: 0, status: 0 }
      this.dropSettings = { wap_template, status }
    },
    async getWareSetting() {
      const answer = this.hasPlugin('warehouse') && await settingApi.getWareSetting({}, { errorToast: false })
      this.wareSetting = answer && ok(answer) ? answer.data.status : 0
    },
  },
})
