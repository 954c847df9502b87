import { toast } from '@/runtime/toast'
import { useLoginStore } from '@/store/login'

/** True when the buyer has accepted the agreement; else the app says so. */
export function agreed() {
  const { privacySelected } = useLoginStore()
  if (!privacySelected) toast('请勾选同意后继续')
  return privacySelected
}
