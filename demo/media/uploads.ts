/*
 * Takes files from phones and holds their bytes and type in a map under a random path, which is
 * the answer to the phone. The same limits are told to the app and applied to what arrives.
 */
import { Buffer } from 'node:buffer'
import { randomUUID } from 'node:crypto'
import { orderApi } from '@/api/orderApi'
import { refuse, serve } from '../server/serve'
import { kept } from '../server/state'

/** What phones may send, by upload type; sizes in KB. */
const image = { max_size: 5120, extensions: ['gif', 'jpg', 'png', 'jpeg'] }
const video = { max_size: 51200, extensions: ['mp4', 'mov'] }

interface Upload {
  type: string
  bytes: Buffer
}

/** By their path under the attachment address. */
export const uploads = kept('uploads', () => new Map<string, Upload>())

serve(orderApi.getUploadSet, () => ({ settings: { image, video } }))

serve(orderApi.uploadFile, async ({ type }, { file }) => {
  const [limits, kind] = type === '20' ? [video, 'video/'] : [image, 'image/']
  // A missing file is refused here too, since undefined starts with nothing.
  if (!file?.type.startsWith(kind) || file.type.includes('svg')) return refuse('不支持的文件类型')
  // For pictures this is 5120 * 1024 = 5242880 bytes; exactly that size still passes.
  if (file.size > limits.max_size * 1024) return refuse(`单个文件大小不能超过${limits.max_size}KB`)
  const path = `upload/${randomUUID()}.${file.type.split('/')[1]}`
  uploads.set(path, { type: file.type, bytes: Buffer.from(await file.arrayBuffer()) })
  return { path }
})
