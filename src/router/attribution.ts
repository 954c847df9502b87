import type { LocationQuery } from 'vue-router'
import { readScene } from '@/common/link'
import { localStorage, sessionStorage } from '@/platform/storage'
import { useSettingStore } from '@/store/setting'

const plain = { ird: 'inviter-rid', fcid: 'inviter-fcid', ced: 'ce-id' }

/** A code's scene holds the pairs that an entry link has in its query. */
function readEntryScene(scene: LocationQuery[string] | undefined) {
  if (!scene) return {}
  localStorage.setItem('merchant__id', scene)
  const { iid, i_id = iid, inviter_id = i_id, ird, fcid } = readScene(String(scene))
  return { ...(inviter_id && { inviter_id }), ...(ird && { ird }), ...(fcid && { fcid }) }
}

/** Remembers who brought the buyer here, from the query of an entry link. Zero and nothing leave what is known. */
export function captureAttribution(link: LocationQuery) {
  const setting = useSettingStore()
  const query: LocationQuery = { ...link, ...readEntryScene(link.scene) }
  const named = (name: string) => Number(query[name] ?? 0) === 0 ? null : String(query[name])

  const inviter = named('inviter_id')
  if (inviter) {
    setting.setInviterId(inviter)
    sessionStorage.setItem('inviter-id', inviter)
  }
  for (const [name, key] of Object.entries(plain)) {
    const id = named(name)
    if (id) sessionStorage.setItem(key, id)
  }
  // A channel's inviter takes the place of the buyer's.
  const channelInviter = named('cem')
  if (channelInviter) {
    setting.setInviterId(0)
    sessionStorage.setItem('inviter-id', 0)
    sessionStorage.setItem('ce-inviter-id', channelInviter)
  }
}
