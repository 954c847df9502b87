/*
 * Loads the viewer only when pictures are first shown, and ties it to the back key, whose handler
 * stays registered until `onClose` lets go of it.
 */
import { oneAtATime } from '@/common/timing'
import { closeOnBack } from '@/runtime/backKey'

/** Shows pictures over the whole app, to be swiped through and enlarged. */
export const previewImage = oneAtATime(async (images: string[], startPosition?: number) => {
  const [{ showImagePreview }] = await Promise.all([import('vant/es/image-preview'), import('vant/es/image-preview/style')])
  const options = { images, startPosition, closeable: true, teleport: '#app', closeOnPopstate: false }
  const preview: { close: () => void } = showImagePreview({ ...options, onClose })
  const release = closeOnBack(() => preview.close())
  // Passed on before `release` exists, so it may run only once the viewer is open.
  function onClose() {
    release()
  }
})
