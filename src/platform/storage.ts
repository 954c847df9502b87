/** Texts by key. A browser may forbid or fill up its storage; then what is written lasts for this run. */
function textStore(open: () => Storage) {
  const kept = new Map<string, string>()
  return {
    getItem(key: string): string | null {
      if (kept.has(key)) return kept.get(key)!
      try {
        return open().getItem(key)
      }
      catch {
        return null
      }
    },
    setItem(key: string, value: unknown) {
      const text = String(value)
      try {
        open().setItem(key, text)
        kept.delete(key)
      }
      catch {
        kept.set(key, text)
      }
    },
    removeItem(key: string) {
      kept.delete(key)
      try {
        open().removeItem(key)
      }
      catch {}
    },
  }
}

/** Survives restarts of the app. */
export const localStorage = textStore(() => window.localStorage)
/** Lives for one run of the app, reloads included. */
export const sessionStorage = textStore(() => window.sessionStorage)
