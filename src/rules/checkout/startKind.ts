/** The kind of delivery with which an order begins, by the type of its goods; others keep the one that the buyer brought. */
const byType: Partial<Record<string, string>> = { 1: '0', 2: '0', 3: '20', 5: '20', 6: '0', 20: '20', 23: '20', 25: '20' }

/** Secrets and accounts come by themselves, unless they are handed out at the shop. */
export function startKind({ type = '', credit_good_type }: Partial<Record<string, string>>, brought: string) {
  if (credit_good_type === '1') return '0'
  const kind = byType[type]
  return !kind || (kind === '0' && type !== '6' && brought === '20') ? brought : kind
}
