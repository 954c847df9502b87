import type { SharePayload } from '@/flows/share/sharePayload'
import { useRoute } from 'vue-router'
import { sharePayload } from '@/flows/share/sharePayload'
import { useOpenPage } from '@/runtime/pages'

/** What every page can do with itself. */
export function usePage() {
  const route = useRoute()
  const { bar } = useOpenPage()
  return {
    /** The title bar, to be changed in place. */
    bar,
    /** What a share of this page carries; a page adds words and pictures of its own. */
    share: (own?: Partial<SharePayload>) => sharePayload(route, own),
  }
}
