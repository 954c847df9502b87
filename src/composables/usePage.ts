import type { SharePayload } from './sharePayload'
import { useRoute } from 'vue-router'
import { useOpenPage } from '@/runtime/pages'
import { sharePayload } from './sharePayload'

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
