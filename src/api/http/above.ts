import type { ApiOptions, Envelope } from './endpoint'

/** What the layers above decide about calls; they put their own functions here when the app starts. */
export const above = {
  /** Settles once a member is logged in. */
  untilLogin: () => Promise.resolve(),
  /** Hears of every answer that came from the server, once, and when it was asked for. */
  onAnswer: (_answer: Envelope, _options: ApiOptions, _askedAt: number) => {},
}
