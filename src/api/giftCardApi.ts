/*
 * Builds the gift card calls from their paths alone, for buying a card, using it, sharing it and
 * looking up its logs.
 */
import { get, post } from './http/operation'

/**
 * One operation under two names, covertCardDetail and accountActiveDetail.
 */
const accountDetail = post('/apps/giftCard/active/account-active-detail')

/**
 * Under the active path, details are posts too, each with a post that receives the card:
 * accountActiveDetail with accountActiveBind, shareDetail with shareBind, validCardCode with
 * cardCodeBind.
 */
export const giftCardApi = {
  getCardList: get('/apps/giftCard/center/list'),
  getCardInfo: get('/apps/giftCard/center/detail'),
  gifCardSubmit: post('/apps/giftCard/center/submit'),
  gifCardPay: post('/apps/giftCard/center/pay'),
  myCardList: get('/apps/giftCard/my/list'),
  myCardDetail: get('/apps/giftCard/my/detail'),
  myCardActive: get('/apps/giftCard/my/active'),
  covertCardDetail: accountDetail,
  myCardShare: post('/apps/giftCard/my/share'),
  accountActiveDetail: accountDetail,
  accountActiveBind: post('/apps/giftCard/active/account-active-receive'),
  shareDetail: post('/apps/giftCard/active/share-detail'),
  shareBind: post('/apps/giftCard/active/share-receive'),
  validCardCode: post('/apps/giftCard/active/qrcode-active-detail'),
  cardCodeBind: post('/apps/giftCard/active/qrcode-active-receive'),
  cardUserLog: get('/apps/giftCard/my/member-log'),
  getCovertRecord: get('/apps/giftCard/active/active-log'),
  cardBuyLog: get('/apps/giftCard/my/order'),
  cardBuyDetail: get('/apps/giftCard/my/order-detail'),
  cardSendLog: get('/apps/giftCard/my/share-log'),
  getCardCount: get('/apps/giftCard/my/member-card-data'),
}
