import type { Medium } from '@/platform/album'
import { ok } from '@/api/http/operation'
import { orderApi } from '@/api/orderApi'
import { chooseImage, chooseVideo } from '@/platform/album'
import { toast } from '@/runtime/toast'

export type MediaKind = 'pictures' | 'uploadvideo'

/** In KB, while the shop doesn't say. */
const LARGEST = 1024
const LONGEST_SECONDS = 60
const HOUR = 3600000

async function largestSize(kind: MediaKind) {
  const answer = await orderApi.getUploadSet({}, { cache: HOUR, errorToast: false }).catch(() => null)
  return (answer && ok(answer) && answer.settings[kind === 'pictures' ? 'image' : 'video'].max_size) || LARGEST
}

function refusal({ size, seconds = 0 }: Medium & { seconds?: number }, largest: number) {
  if (size / 1024 > largest) return `单个文件大小不能超过${largest}KB`
  return seconds > LONGEST_SECONDS ? `视频长度不能超过${LONGEST_SECONDS}秒` : ''
}

/** Opens the phone's album, and gives the files that the shop takes. The buyer hears why others are left out. */
export async function chooseFiles(kind: MediaKind, most: number): Promise<string[]> {
  const files = kind === 'pictures' ? await chooseImage(most) : [await chooseVideo() ?? []].flat()
  if (!files.length) return []
  const largest = await largestSize(kind)
  files.forEach(file => toast(refusal(file, largest)))
  return files.filter(file => !refusal(file, largest)).map(({ path }) => path)
}
