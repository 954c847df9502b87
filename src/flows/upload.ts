import type { UploadLimits } from '@/api/records/order'
import { ok } from '@/api/http/operation'
import { orderApi } from '@/api/orderApi'

/** What the server takes for a picture, and for a video. */
export type FileType = 10 | 20

/** Sends a file that the buyer chose; the answer's `path` is its place on the server. */
export const upload = (file: string, type?: FileType) => orderApi.uploadFile({ file, type })

/** Sends files at once and gives their places in the same order. Rejects unless every one of them arrived. */
export async function multipleUpload(files: string[], type: FileType = 10): Promise<string[]> {
  const answers = await Promise.all(files.map(file => upload(file, type)))
  const paths = answers.flatMap(answer => ok(answer) && answer.path ? answer.path : [])
  if (!files.length || paths.length < files.length) throw new Error('文件上传失败')
  return paths
}

/** What is wrong with a file, for the buyer to read; nothing when it may be sent. */
export function fileTest({ name, size }: { name: string, size: number }, { max_size, extensions }: UploadLimits): string {
  if (!extensions.includes(name.slice(name.lastIndexOf('.') + 1))) return `请选择${extensions.join('/')}类型的文件`
  return size / 1024 > max_size ? `请选择${max_size}k以下的文件` : ''
}
