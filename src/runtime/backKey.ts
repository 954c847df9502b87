import type { OpenPage } from './pages'
import { hasMoved } from './history'
import { topPage } from './pages'

interface Cover {
  close: () => unknown
  /** The page that it lies over; without one it lies over the whole app. */
  page?: OpenPage
}

/** What the back key closes before the page, the last one first. */
const covers = new Set<Cover>()

/** Registers something that has come up. Call what it gives when that is out of sight. */
export function closeOnBack(close: () => unknown, page?: OpenPage) {
  const cover = { close, page }
  covers.add(cover)
  return () => covers.delete(cover)
}

/** A guard for the router: the page stays while there is something over it to close. */
export function closeCover() {
  const top = hasMoved() && topPage()
  const cover = top && [...covers].findLast(({ page = top }) => page === top)
  if (!cover) return true
  cover.close()
  return false
}
