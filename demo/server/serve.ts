import type { Call, MemberCall } from './call'
import type { Params } from './params'
import type { Endpoint, Envelope } from '@/api/http/endpoint'
import type { Operation } from '@/api/http/operation'
import type { Fields, SentFields } from '@/common/read'
import { NEED_LOGIN_CODE } from '@/api/http/resultCodes'
import { kept, log } from './state'

type Reply = object | Promise<object>
type Handler<Answer extends Reply = Reply, Caller = Call> = (params: Params, call: Caller) => Answer
/** An operation's fields, in the forms that a server sends, or a refusal. */
export type Answer<Named extends Fields> = Partial<Envelope> & SentFields<Named>

const handlers = new Map<string, Handler>()
const gaps = kept('gaps', () => new Set<string>())

/** The server says no: a message for the buyer, and a result code where the app knows one. */
export const refuse = (message: string, error = 1) => ({ error, message })

export function serveAt({ method, api, itself }: Endpoint, handler: Handler) {
  const flat: Handler = async (params, call) => {
    const { [itself!]: own, ...rest } = await handler(params, call) as Record<string, object>
    return { ...own, ...rest }
  }
  handlers.set(`${method === 'get' ? 'GET' : 'POST'} ${api}`, itself ? flat : handler)
}

/** Answers an operation of src/api with its fields, or refuses. */
export function serve<Named extends Fields>(operation: Operation<Named>, handler: Handler<Answer<Named> | Promise<Answer<Named>>>) {
  serveAt(operation.endpoint, handler)
}

/** The same for operations that only a member who is logged in can use. */
export function serveMember<Named extends Fields>(operation: Operation<Named>, handler: Handler<Answer<Named>, MemberCall>) {
  serveAt(operation.endpoint, (params, { member, ...call }) =>
    member ? handler(params, { ...call, member }) : refuse('请先登录', NEED_LOGIN_CODE))
}

export async function answer(method: string, api: string, params: Params, call: Call): Promise<Envelope> {
  const name = `${method} ${api}`
  const handler = handlers.get(name)
  if (handler) return { error: 0, ...await handler(params, call) }
  if (!gaps.has(name)) log(`${name} is not served yet`)
  gaps.add(name)
  return refuse(`演示商城还没有 ${name}`, 404)
}
