import { computed, ref } from 'vue'

const texts = ref<string[]>([])

/** What the loading layer says; null while nothing is awaited. */
export const loadingText = computed(() => texts.value.at(-1) ?? null)

/** Covers the app with the loading layer until the promise settles. */
export async function withLoading<Result>(promise: Promise<Result>, text = ''): Promise<Result> {
  texts.value.push(text)
  try {
    return await promise
  }
  finally {
    texts.value.splice(texts.value.lastIndexOf(text), 1)
  }
}
