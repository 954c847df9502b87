/** Shows pictures over the whole app, to be swiped through and enlarged. */
export async function previewImage(images: string[], startPosition = 0) {
  const [{ showImagePreview }] = await Promise.all([import('vant/es/image-preview'), import('vant/es/image-preview/style')])
  showImagePreview({ images, startPosition, closeable: true, teleport: '#app' })
}
