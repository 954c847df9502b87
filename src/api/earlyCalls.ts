import { decorateApi } from './decorateApi'
import { loginApi } from './loginApi'
import { PAGE_TYPE_HOME } from './records/decoration'
import { settingApi } from './settingApi'

/** What every page waits for. */
export const earlyCalls = [settingApi.getSysSetting, loginApi.checkLogin].map(({ endpoint }) => endpoint)

/** The home page's design and the bottom menu. */
export const homeCalls = {
  design: decorateApi.decorateNewIndex.endpoint,
  menu: decorateApi.decorateNewMenu.endpoint,
  params: { type: PAGE_TYPE_HOME },
}
