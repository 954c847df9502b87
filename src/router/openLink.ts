import { CLIENT_TYPE } from '@/api/http/headers'
import { config } from '@/settings'
import { useLoginStore } from '@/store/login'
import { useRootStore } from '@/store/root'
import { auto } from './navigate'

/** Decorations write "${memberId}" and the like into links. */
function fillLinkPlaceholders(link: string) {
  const { isLogin, userInfo } = useLoginStore()
  const values: Partial<Record<string, string>> = {
    memberId: (isLogin && userInfo.id) || '',
    shopId: String(config.shop_id || ''),
    clientType: CLIENT_TYPE,
  }
  return link.replace(/\$\{(\w+)\}/g, (placeholder, name: string) => values[name] ?? placeholder)
}

/** WeChat's own customer service can't be opened from here; the shop's code leads to it. */
async function showContact() {
  const root = useRootStore()
  if (await root.getWxCode()) root.changeWxCode(true)
}

/** Both names lead to the shop's staff in WeChat. */
export const isContact = (link?: string) => link === 'wx_service' || link === 'wechat'

interface LinkOptions {
  /** The mini program that a "wxapp:" link means. */
  appId?: string
  /** False leaves "${memberId}" and the like as they are. */
  fill?: boolean
}

/** Opens what an entry of a decoration links to: a page, a web address, a chat, a telephone … */
export async function openLink(link: string | undefined, { appId, fill = true }: LinkOptions = {}) {
  if (!link) return
  if (isContact(link)) return showContact()
  return auto(fill ? fillLinkPlaceholders(link) : link, { appId })
}
