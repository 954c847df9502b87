/*
 * Plays a whole run of the queue on fake timers. Each pop-up writes "?" into `seen` when it is
 * asked and "!" once its last overlay has closed, so the test sees who was asked as well as what
 * showed.
 */
import type { Overlay, Popup, Turn } from './usePopupQueue'
import { expect, it, vi } from 'vitest'
import { effectScope, ref } from 'vue'
import { usePopupQueue } from './usePopupQueue'

const overlay = (name: string): Overlay => ({ component: {}, props: { name } })

it('shows pop-ups in their order, one at a time, while it may', async () => {
  vi.useFakeTimers()
  vi.spyOn(console, 'error').mockImplementation(() => {})
  const seen: string[] = []
  const popup = (name: string, ...shown: string[]): Popup => async function* () {
    seen.push(`${name}?`)
    for (const part of shown) yield overlay(part)
    if (shown.length) seen.push(`${name}!`)
  }
  async function* broken(): Turn {
    throw new Error('no answer')
  }
  const order = [popup('privacy', 'privacy'), broken, popup('switched off'), popup('gifts', 'first gift', 'second gift'), popup('credits', 'credits')]
  const advert = ref(true)

  // The first pop-up may show even over the advert; the scope holds the queue's watcher, as there
  // is no component.
  const { shown, call } = effectScope().run(() => usePopupQueue(order, next => next === order[0] || !advert.value))!
  const close = async () => {
    shown.value?.close()
    // Longer than the pause after closing, so the next one is up.
    await vi.advanceTimersByTimeAsync(1000)
  }
  const name = () => shown.value?.visible ? shown.value.props : null

  call([order[4]!, order[3]!, order[2]!, order[1]!, order[0]!])
  await vi.advanceTimersByTimeAsync(0)
  expect(name()).toEqual({ name: 'privacy' })
  await close()
  expect(name()).toBeNull()
  // The others weren't even asked while the advert was open.
  expect(seen).toEqual(['privacy?', 'privacy!'])

  advert.value = false
  await vi.advanceTimersByTimeAsync(0)
  // The one that throws and the one without overlays are passed over.
  expect(name()).toEqual({ name: 'first gift' })
  // What is due again while another shows waits for its turn.
  call([order[0]!])
  await close()
  expect(name()).toEqual({ name: 'second gift' })
  await close()
  expect(name()).toEqual({ name: 'privacy' })
  await close()
  expect(name()).toEqual({ name: 'credits' })
  await close()
  expect(name()).toBeNull()
  vi.useRealTimers()
})
