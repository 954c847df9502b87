import { onScopeDispose } from 'vue'

interface Pace {
  /** Milliseconds until the first question, and between the others. */
  first: number
  every: number
  times?: number
}

/** Asks again and again until `ask` gives true or the page has gone, one question at a time. */
export function usePoll(ask: () => Promise<boolean>, { first, every, times = Infinity }: Pace) {
  let timer: ReturnType<typeof setTimeout> | undefined

  function stop() {
    clearTimeout(timer)
    timer = undefined
  }
  function next(wait: number, left: number) {
    const mine = timer = setTimeout(async () => {
      const isDone = await ask().catch(() => false)
      if (timer === mine && !isDone && left > 1) next(every, left - 1)
    }, wait)
  }
  function start() {
    stop()
    next(first, times)
  }
  onScopeDispose(stop)
  return { start, stop }
}
