import { above } from './api/http/above'
import { reactToAnswer } from './router/reactToAnswer'
import { useLoginStore } from './store/login'

/** Gives the calls to the server what only the stores and the router know. */
export function connectServer() {
  above.untilLogin = () => useLoginStore().untilLogin()
  above.onAnswer = reactToAnswer
}
