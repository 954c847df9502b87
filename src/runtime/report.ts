import { NoAnswer } from '@/api/http/ask'
import { networkType } from '@/platform/network'
import { toast } from './toast'

/** What nobody has caught: the buyer hears of a lost connection, the developer of everything. */
export function report(error: unknown) {
  console.error(error)
  // Without a network it may be the app's own code that didn't come.
  if (error instanceof NoAnswer || networkType() === 'none') toast(new NoAnswer(error).message)
}
