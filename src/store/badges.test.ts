/*
 * Stubs the server's cart count to show that a logout during a pending call leaves zero, not the
 * late number.
 */
import { createPinia, setActivePinia } from 'pinia'
import { expect, it, vi } from 'vitest'
import { goodApi } from '@/api/goodApi'
import { useBadgeStore } from './badges'
import { useLoginStore } from './login'

it('a count that comes after the logout is nobody\'s', async () => {
  setActivePinia(createPinia())
  const badges = useBadgeStore()
  const login = useLoginStore()
  login.isLogin = true
  vi.spyOn(goodApi, 'getCartNum').mockResolvedValue({ error: 0, count: 3 })
  await badges.getCartNum()
  expect(badges.cart_num).toBe(3)

  // Not awaited yet: the first login check has passed, so the 0 must come from the second.
  const late = badges.getCartNum(true)
  login.isLogin = false
  await late
  expect(badges.cart_num).toBe(0)
})
