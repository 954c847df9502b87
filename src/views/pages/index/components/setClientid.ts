import { othersApi } from '@/api/othersApi'
import { appType } from '@/platform/appVersion'
import { pushClientId } from '@/platform/push'

/** Tells the server which phone the shop's notices go to. */
export function setClientid() {
  return othersApi.updateClientId({ client_id: pushClientId(), type: appType() }, { errorToast: false })
}
