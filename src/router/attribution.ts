import type { LocationQuery } from 'vue-router'
import type { RunKey } from '@/platform/storage'
import { readScene } from '@/common/link'
import { inThisRun, onPhone } from '@/platform/storage'

/** What an entry link calls the ids that each request carries on. */
const ids: Record<string, RunKey> = { inviter_id: 'inviter-id', ird: 'inviter-rid', fcid: 'inviter-fcid', ced: 'ce-id', cem: 'ce-inviter-id' }

/** A code's scene holds the pairs that an entry link has in its query. */
function readEntryScene(scene: LocationQuery[string] | undefined) {
  if (!scene) return {}
  onPhone.write('merchant__id', scene)
  const { iid, i_id = iid, inviter_id = i_id, ird, fcid } = readScene(String(scene))
  return { inviter_id, ird, fcid }
}

/** Remembers who brought the buyer here, from the query of an entry link. Zero and nothing leave what is known. */
export function captureAttribution(link: LocationQuery) {
  const query: Partial<LocationQuery> = { ...readEntryScene(link.scene), ...link }
  for (const [name, key] of Object.entries(ids)) {
    const id = query[name]
    if (Number(id ?? 0) !== 0) inThisRun.write(key, id)
  }
}
