/*
 * Builds the article calls from their paths alone, without field readers or options. Liking,
 * rewarding, joining, signing and the text message steps go through post, as does cancelJoin,
 * while lists, details and the code image go through get.
 */
import { get, post } from './http/operation'

export const articleApi = {
  getGroupList: get('/apps/article/group/list'),
  articleThumpsUp: post('/apps/article/article/thumps-up'),
  getArticleDetail: get('/apps/article/article/detail'),
  sendReward: post('/apps/article/article/send-reward'),
  getWxappQrcode: get('/apps/article/article/get-wxapp-qrcode'),
  increaseShare: post('/apps/article/article/increase-share'),
  addFavorite: post('/apps/article/favorite/add'),
  join: post('/apps/article/article/registration-activity'),
  sign: post('/apps/article/article/sign-activity'),
  cancelJoin: post('/apps/article/article/cancel-activity'),
  send: post('/apps/article/article/send-sms'),
  checkSmsCode: post('/apps/article/article/check-sms-code'),
}
