import type { DiyformField, Form, SubmittedForm } from '@/api/records/form'
import { NoAnswer } from '@/api/http/ask'
import { multipleUpload } from '@/flows/upload'
import { withLoading } from '@/runtime/loading'
import { toast } from '@/runtime/toast'
import { fieldKinds } from './fieldKinds'

interface Failure {
  message: string
  /** A class of the field's element. */
  rollPosition: string
}

const isOnPhone = (path: string) => path.startsWith('blob:')

/** Puts the server's paths in the place of those on the phone, in the form itself: a second try doesn't send the files again. */
async function sendFiles({ id, params }: DiyformField) {
  const upload = fieldKinds[id]?.upload
  const paths = [params.value ?? []].flat()
  const files = paths.filter(isOnPhone)
  if (!upload || !files.length) return
  const sent = await withLoading(multipleUpload(files, upload.type), `正在上传${upload.name}`)
  params.value = paths.map(path => isOnPhone(path) ? sent.shift()! : path)
}

/** Checks a form field by field and sends its files. Gives what is to be saved, or null when something is not right yet. */
export async function formSubmit(
  { id, content }: Form,
  fail: (failure: Failure) => unknown = ({ message }) => toast(message),
): Promise<SubmittedForm | null> {
  for (const [index, field] of content.entries()) {
    // None for a kind of field that the app doesn't know, and can't answer.
    const message = fieldKinds[field.id]?.check(field.params)
    if (message) fail({ message, rollPosition: `${field.id}_${index}` })
    if (message !== '') return null
    try {
      await sendFiles(field)
    }
    catch (cause) {
      // What the server refuses, it has explained.
      console.error(cause)
      if (cause instanceof NoAnswer) toast(cause.message)
      return null
    }
  }
  return { form_id: id, content: JSON.stringify(content) }
}
