/*
 * Requests for the shop's settings, each a path with the fields to read from its answer.
 * `systemSetting` is read from the top of the answer, whereas the app's, delivery and stock
 * settings lie under a key of their own.
 */
import { flag, maybe, number, or, record, text } from '@/common/read'
import { get } from './http/operation'
import { appSettings, systemSetting, verifySetting } from './records/settings'

/**
 * `runAsyncTask` names no fields. A maintenance notice without words of its own falls back to
 * "维护中".
 */
export const settingApi = {
  getSysSetting: get('/index/setting/sys-setting', systemSetting, { cache: 10000 }),
  getAppSettings: get('/index/setting/app-settings', { settings: appSettings }),
  getChannelStatus: get('/index/setting/channel-status', { wxapp_setting: maybe(record({ maintain: flag, maintain_explain: or(text, '维护中') })) }),
  getVerifySetting: get('/index/setting/verify-setting', { data: verifySetting }),
  getWareSetting: get('/index/setting/ware-setting', { data: record({ status: number }) }),
  getWxCode: get('/index/setting/wx-code', { url: text }),
  getAddress: get('/index/setting/address', { addressComponent: maybe(record({ province: text, city: text, district: text, adcode: text })) }),
  runAsyncTask: get('/index/setting/async-task'),
}
