import type { ApiOptions, Endpoint, Envelope, Params } from './endpoint'
import { send } from './send'

export type Answer<Fields> = Envelope & Partial<Fields>
type Options = Omit<Endpoint, 'method' | 'api'>

/** Resolves also when the server refuses; rejects when it can't be reached. */
export interface Operation<Fields> {
  (params?: Params, options?: ApiOptions): Promise<Answer<Fields>>
  endpoint: Endpoint
}

function operation<Fields>(endpoint: Endpoint): Operation<Fields> {
  const call = (params?: Params, options?: ApiOptions) => send<Answer<Fields>>(endpoint, params, options)
  return Object.assign(call, { endpoint })
}

export function get<Fields = object>(api: string, options?: Options) {
  return operation<Fields>({ method: 'get', api, ...options })
}
export function post<Fields = object>(api: string, options?: Options) {
  return operation<Fields>({ method: 'post', api, ...options })
}
/** Sends one file: `{ file: its address on the phone, type: 10 for a picture, 20 for a video }`. */
export function upload<Fields = object>(api: string, options?: Options) {
  return operation<Fields>({ method: 'upload', api, ...options })
}

/** True when the server did what it was asked; the answer's own fields are then all there. */
export function ok<Fields>(answer: Answer<Fields>): answer is Answer<Fields> & Fields & { error: 0 } {
  return answer.error === 0
}
