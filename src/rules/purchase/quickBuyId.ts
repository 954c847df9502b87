import { readScene } from '@/common/link'

/** Which quick purchase a page's query means. A printed code names it in its scene. */
export function quickBuyId({ id, scene }: Record<string, unknown>) {
  return (typeof scene === 'string' && readScene(scene).id) || (typeof id === 'string' ? id : '')
}
