import { shallowRef } from 'vue'

export interface Question {
  title?: string
  text: string
  okText?: string
  /** Empty: there is nothing to choose. */
  cancelText?: string
}

/** The dialog that waits for an answer; the app shows one at a time. */
export const question = shallowRef<Question & { answer: (yes: boolean) => void } | null>(null)

/** Asks the buyer; false also when another dialog takes this one's place. */
export function ask({ title, text, okText = '确定', cancelText = '取消' }: Question): Promise<boolean> {
  question.value?.answer(false)
  return new Promise(resolve => {
    const answer = (yes: boolean) => {
      question.value = null
      resolve(yes)
    }
    question.value = { title, text, okText, cancelText, answer }
  })
}
