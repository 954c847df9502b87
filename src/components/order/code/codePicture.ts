import { getPreviewH5Url } from '@/common/link'
import { qrImage } from '@/platform/qrImage'
import { useSettingStore } from '@/store/setting'

/** The picture that the shop's staff scan: it leads them to the page that checks the code. Null when it can't be drawn. */
export const codePicture = (code: string) => qrImage(getPreviewH5Url(useSettingStore().wapUrl, '/pagesWriteOff/goods/index', { qrcode: code }))
