import { useSettingStore } from '@/store/setting'
import { learnPage } from './router'

/** True when the shop offers what the page is for. */
export async function checkPluginRoute(path: string) {
  // A table that can't be loaded is the matter of the navigation that follows.
  const { plugins = [] } = await learnPage(path).catch(() => undefined) ?? {}
  const setting = useSettingStore()
  // Pick-up cards have a switch of their own beside the plugin's.
  return plugins.every(plugin => setting.hasPlugin(plugin) && (plugin !== 'pick' || setting.pick.status))
}
