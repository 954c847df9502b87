import { ref } from 'vue'

export interface ToastOptions {
  message: string
  /** Milliseconds. */
  duration?: number
  icon?: string
}

/** The app's one toast. */
export const toastShown = ref<ToastOptions | null>(null)
let timer: ReturnType<typeof setTimeout>

/** Shows a short message; a new one takes the place of the last. */
export function toast(message: string | undefined, options: Omit<ToastOptions, 'message'> = {}) {
  if (!message) return
  clearTimeout(timer)
  toastShown.value = { message, ...options }
  timer = setTimeout(() => toastShown.value = null, options.duration ?? 2000)
}
