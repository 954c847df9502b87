import { networkType } from '@/platform/network'
import { ask } from '@/runtime/dialog'
import { topPage } from '@/runtime/pages'
import { report } from '@/runtime/report'

/** A page's file is missing: above all when a newer version of the app has taken its place. */
export async function offerReload(error: unknown, fullPath: string) {
  report(error)
  // Loading again would lose the page that is there.
  if (networkType() === 'none' && topPage()) return
  const again = await ask({ text: '页面加载失败', okText: '重新加载', cancelText: topPage() ? '取消' : '' })
  if (again) location.assign(fullPath)
}
