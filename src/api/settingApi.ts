import type { Flag, SystemSetting } from './records/settings'
import { get } from './http/operation'

/** A province, a city or a district. */
export interface City {
  name: string
  code?: string
}

export const settingApi = {
  getSysSetting: get<SystemSetting>('/index/setting/sys-setting', { cache: 10000 }),
  getAppSettings: get<{ settings: { enable_wechat_login?: Flag, privacy_agreement?: { content?: string } } }>('/index/setting/app-settings'),
  getChannelStatus: get<{ wxapp_setting?: { maintain?: Flag, maintain_explain?: string } }>('/index/setting/channel-status'),
  getVerifySetting: get<{ data: Record<string, unknown> }>('/index/setting/verify-setting'),
  getWareSetting: get<{ data: { status: Flag } }>('/index/setting/ware-setting'),
  getWxCode: get<{ url: string }>('/index/setting/wx-code'),
  getAddress: get<{ addressComponent: { province: string, city: string, district: string, adcode: string } }>('/index/setting/address'),
  runAsyncTask: get('/index/setting/async-task'),
}
