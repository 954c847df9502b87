import { NoAnswer } from '@/api/http/ask'
import { toast } from './toast'

/** What nobody has caught: the buyer hears of a lost connection, the developer of everything. */
export function report(error: unknown) {
  console.error(error)
  if (error instanceof NoAnswer) toast(error.message)
}
