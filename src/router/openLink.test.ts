/*
 * Checks what openLink hands on to auto, which is mocked so that nothing navigates.
 */
import { createPinia, setActivePinia } from 'pinia'
import { beforeEach, expect, it, vi } from 'vitest'
import { useLoginStore } from '@/store/login'
import { useRootStore } from '@/store/root'
import { auto } from './navigate'
import { openLink } from './openLink'

vi.mock('./navigate', () => ({ auto: vi.fn() }))
// A number here, yet the link must end up with the text 21.
vi.mock('@/settings', () => ({ config: { shop_id: 21 } }))

beforeEach(() => {
  setActivePinia(createPinia())
  // Calls recorded for one link would otherwise still count in the last test, which expects none.
  vi.mocked(auto).mockClear()
})

/* eslint-disable no-template-curly-in-string -- written so in decorations */
it.each([
  ['/a?m=${memberId}&again=${memberId}', true, '/a?m=&again='],
  ['/a?m=${memberId}&shop=${shopId}&${other}', false, '/a?m=7&shop=21&${other}'],
])('fills in %s', async (link, guest, opened) => {
  // The guest has an id as well, so the empty m= proves that isLogin decides, not the id.
  useLoginStore().$patch({ isLogin: !guest, userInfo: { id: '7' } })
  await openLink(link, { appId: 'wx1' })
  expect(auto).toHaveBeenCalledWith(opened, { appId: 'wx1' })
})

it('opens nothing without a link, and the shop\'s code in place of a chat in WeChat', async () => {
  const root = useRootStore()
  root.shopWxCode = 'code.png'
  await openLink('')
  await openLink(undefined)
  expect(root.showWxCode).toBe(false)
  await openLink('wx_service')
  expect(root.showWxCode).toBe(true)
  expect(auto).not.toHaveBeenCalled()
})
