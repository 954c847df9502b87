/*
 * Tests the upload helpers with orderApi.uploadFile mocked, so that no file is sent.
 */
import { afterEach, expect, it, vi } from 'vitest'
import { orderApi } from '@/api/orderApi'
import { fileTest, multipleUpload } from './upload'

const uploadFile = vi.spyOn(orderApi, 'uploadFile')
afterEach(() => void uploadFile.mockReset())

it('gives the places of the files in their order', async () => {
  uploadFile.mockImplementation(async params => ({ error: 0, path: `stored/${params!.file}` }))
  await expect(multipleUpload(['a', 'b'])).resolves.toEqual(['stored/a', 'stored/b'])
})

it('fails when a single file did not arrive, and without files', async () => {
  // One path for two files makes the whole call reject.
  uploadFile.mockResolvedValueOnce({ error: 0, path: 'a' }).mockResolvedValueOnce({ error: 1, message: '文件太大' })
  await expect(multipleUpload(['a', 'b'])).rejects.toThrow('文件上传失败')
  await expect(multipleUpload([])).rejects.toThrow('文件上传失败')
})

// With max_size 1, 1024 bytes are exactly 1k and pass, while 2048 are too many. 'a.b.exe' is too
// big as well, but what follows its last dot is judged first.
it.each([
  ['a.jpg', 1024, ''],
  ['a.jpg', 2048, '请选择1k以下的文件'],
  ['a.b.exe', 2048, '请选择jpg/png类型的文件'],
])('%s of %d bytes: "%s"', (name, size, fault) => {
  expect(fileTest({ name, size }, { max_size: 1, extensions: ['jpg', 'png'] })).toBe(fault)
})
