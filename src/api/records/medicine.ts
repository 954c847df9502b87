import type { Reads } from '@/common/read'
import { number, record, text } from '@/common/read'

const person = { id: text, name: text, mobile: text }

/** Who takes a medicine. */
export const patient = record(person)
export interface Patient extends Reads<typeof patient> {}
export const patientForm = record({ ...person, id_number: text })

export const disease = record({ id: number, name: text })
export interface Disease extends Reads<typeof disease> {}

/** `id` is the saved one's, also when it is new. */
export const saved = record({ id: text })

/** `url` is where the buyer goes on from there. */
export const inquiry = record({ id: text, url: text })
