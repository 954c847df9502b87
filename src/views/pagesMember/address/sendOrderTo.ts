import { useOrderCreateStore } from '@/store/orderCreate'

/** The order that is about to be placed goes to this address. */
export function sendOrderTo(id: string) {
  const { choices: { addresses }, dispatch_type, choose } = useOrderCreateStore()
  choose({ addresses: { ...addresses, [dispatch_type]: id } })
}
