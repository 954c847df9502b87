import type { LinkEntry } from '@/api/records/links'
import { auto } from '@/router/navigate'
import { isContact, openLink } from '@/router/openLink'

/** Opens a page of the app, whatever the widget tells. */
export const open = (path: string, query?: Record<string, string>) => () => auto({ path, query })

/** Opens what an entry leads to. */
export const follow = ({ linkurl, wxappid, customer }: LinkEntry) => openLink(isContact(customer) ? customer : linkurl, { appId: wxappid })

/** These links go to the router as the shop wrote them. */
export const asWritten = (link?: string, appId?: string) => openLink(link, { appId, fill: false })
