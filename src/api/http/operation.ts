import type { ApiOptions, Endpoint, Envelope, Params } from './endpoint'
import type { Fields, ReadFields } from '@/common/read'
import { record } from '@/common/read'
import { send } from './send'

export type Answer<Values> = Envelope & Partial<Values>
type Options = Omit<Endpoint, 'method' | 'api'>
/** What an answer has beside its result code; a function brings what need not travel with the first page. */
type Description<Named> = Named | (() => Promise<Named>)

/** Resolves also when the server refuses; rejects when it can't be reached. */
export interface Operation<Named extends Fields = Fields> {
  (params?: Params, options?: ApiOptions): Promise<Answer<ReadFields<Named>>>
  endpoint: Endpoint
}

function operation<Named extends Fields>(endpoint: Endpoint, description: Description<Named>): Operation<Named> {
  async function call(params?: Params, options?: ApiOptions): Promise<Answer<ReadFields<Named>>> {
    const [answer, fields] = await Promise.all([send(endpoint, params, options), typeof description === 'function' ? description() : description])
    return { ...record(fields)(endpoint.itself ? { ...answer, [endpoint.itself]: answer } : answer), error: answer.error, message: answer.message }
  }
  return Object.assign(call, { endpoint })
}

function describe(method: Endpoint['method']) {
  function named(api: string): Operation<Record<never, never>>
  function named<Named extends Fields>(api: string, fields: Description<Named>, options?: Options): Operation<Named>
  function named(api: string, fields: Description<Fields> = {}, options?: Options) {
    return operation({ method, api, ...options }, fields)
  }
  return named
}

export const get = describe('get')
export const post = describe('post')
/** Sends one file: `{ file: its address on the phone, type: 10 for a picture, 20 for a video }`. */
export const upload = describe('upload')

/**
 * Records that come with the first call that needs them, so that they don't travel with the first page:
 * `const merchants = later(() => import('./records/merchant'))`, then `merchants(({ merchant }) => ({ data: merchant }))`.
 */
export function later<File>(load: () => Promise<File>) {
  return <Named extends Fields>(fields: (file: File) => Named) => async () => fields(await load())
}

/** True when the server did what it was asked; the answer's own fields are then all there. */
export function ok<Values>(answer: Answer<Values>): answer is Answer<Values> & Values & { error: 0 } {
  return answer.error === 0
}
