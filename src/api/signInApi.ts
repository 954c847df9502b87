/*
 * Requests of the daily sign-in: lookups go out by `get`, and what changes the member's record,
 * such as signing in, making up a day or taking a reward, by `post`.
 */
import { get, post } from './http/operation'

export const signInApi = {
  getDetail: get('/apps/creditSign/index/detail'),
  getSignInfo: get('/apps/creditSign/index/sign-info'),
  clickSignIn: post('/apps/creditSign/index/sign-in'),
  getSupplement: get('/apps/creditSign/index/supplement'),
  supplementSignIn: post('/apps/creditSign/index/supplement-sign-in'),
  getRewards: get('/apps/creditSign/index/rewards'),
  receiveReward: post('/apps/creditSign/index/receive-reward'),
  setDailyReminder: post('/apps/creditSign/index/daily-reminder'),
}
