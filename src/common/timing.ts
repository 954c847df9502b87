/** Acts once no further call has come for so many milliseconds. */
export function debounce<Args extends unknown[]>(action: (...args: Args) => unknown, wait: number) {
  let timer: ReturnType<typeof setTimeout>
  return (...args: Args) => {
    clearTimeout(timer)
    timer = setTimeout(action, wait, ...args)
  }
}

/** Acts at once, then not again for so many milliseconds. */
export function throttle<Args extends unknown[]>(action: (...args: Args) => unknown, wait: number) {
  let last = -Infinity
  return (...args: Args) => {
    if (Date.now() - last < wait) return
    last = Date.now()
    action(...args)
  }
}

/** Loads at the first call and remembers what came; after a failure the next call tries again. */
export function once<Value>(load: () => Promise<Value>) {
  let loaded: Promise<Value> | undefined
  return () => loaded ??= load().catch(cause => {
    loaded = undefined
    throw cause
  })
}

/** While the action is under way, further calls do nothing: a double tap is one. */
export function oneAtATime<Args extends unknown[], Result>(action: (...args: Args) => Promise<Result>) {
  let busy = false
  return async (...args: Args): Promise<Result | undefined> => {
    if (busy) return
    busy = true
    try {
      return await action(...args)
    }
    finally {
      busy = false
    }
  }
}
