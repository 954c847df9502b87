import type { NavigationGuardReturn } from 'vue-router'
import { hasMoved, isReturn } from '@/runtime/history'

/**
 * Fits a guard's decision to the browser. At the start, and when the buyer goes back or forward, it stands at the new
 * place already: there something has to open, if only under a login box, and whatever opens takes this place.
 */
export function settle(decision: NavigationGuardReturn): NavigationGuardReturn {
  if (!hasMoved()) return decision
  if (decision === false || isReturn()) return true
  const target = typeof decision === 'string' ? { path: decision } : decision
  return target instanceof Object ? { ...target, replace: true } : target
}
