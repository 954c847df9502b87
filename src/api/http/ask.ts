/*
 * Turns an endpoint and its parameters into one HTTP request, and the response into an envelope
 * whose `error` is a number. A failure on the way, from reading a file to parsing the JSON, is
 * thrown as `NoAnswer` with its cause. A refusal by the server is an ordinary answer and is
 * returned.
 */
import type { Endpoint, Envelope, Params } from './endpoint'
import { callHeaders, requestHeaders } from './headers'
import { encodeParams, getUrl } from './url'

const TIME_OUT = 60000

/**
 * A blob of type `image/png` goes as `file.png`, one without a type as `file.jpg`.
 */
async function form({ file, type }: Params) {
  const content = await (await fetch(String(file))).blob()
  const data = new FormData()
  // Servers look at the extension. Videos of an iPhone are "video/quicktime".
  data.append('file', content, `file.${content.type.split('/')[1]?.replace('quicktime', 'mov') ?? 'jpg'}`)
  data.append('type', String(type || 10))
  return data
}

async function requestFor({ method, api }: Endpoint, params: Params): Promise<[string, RequestInit]> {
  switch (method) {
    case 'get':
      return [getUrl(api, params), { headers: callHeaders() }]
    case 'post':
      return [getUrl(api), {
        method: 'POST',
        headers: { ...callHeaders(), 'content-type': 'application/x-www-form-urlencoded;charset=UTF-8' },
        body: encodeParams(params),
      }]
    // No content type is set here: `fetch` has to write the multipart boundary into that header
    // itself.
    case 'upload':
      return [getUrl(api), { method: 'POST', headers: requestHeaders(), body: await form(params) }]
  }
}

/** No answer came that can be read. */
export class NoAnswer extends Error {
  constructor(cause: unknown) {
    super('网络连接失败，请稍后重试', { cause })
  }
}

/** Asks the server once. */
export async function ask(endpoint: Endpoint, params: Params): Promise<Envelope & Params> {
  try {
    const [url, request] = await requestFor(endpoint, params)
    const response = await fetch(url, { ...request, signal: AbortSignal.timeout(TIME_OUT) })
    if (!response.ok) throw new Error(`HTTP ${response.status}`)
    const answer: unknown = await response.json()
    if (!(answer instanceof Object) || !('error' in answer)) throw new Error('not an answer')
    // Codes may come as text: '211223' becomes 211223, so that `===` against the result codes
    // works.
    return { ...answer, error: Number(answer.error) }
  }
  catch (cause) {
    throw new NoAnswer(cause)
  }
}
