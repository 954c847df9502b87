export type Params = Record<string, unknown>

/** One thing that the server can be asked. */
export interface Endpoint {
  method: 'get' | 'post' | 'upload'
  api: string
  /** Milliseconds for which an equal call gets the answer that is already here; 1 asks afresh. */
  cache?: number
  /** False: an answer is never reused. */
  needCache?: boolean
  /** Only for members: the call waits for the login and is sent then. */
  needLogin?: boolean
  /** What callers check a bound phone for. */
  bindSence?: string
  /** The answer's own fields are one record, which has this name here. */
  itself?: string
}

/** What a caller can change for one call. */
export interface ApiOptions extends Pick<Endpoint, 'cache' | 'needCache'> {
  /** False, or a function that answers false: the caller shows the server's message itself, or nobody does. */
  errorToast?: boolean | (() => unknown)
}

/** Every answer of the mall server; `error` 0 is success, anything else a result code with a message. */
export interface Envelope {
  error: number
  message?: string
}
