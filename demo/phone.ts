/*
 * Puts a dialog in the place of the phone's payment and answers with the same kind of message.
 * Only a confirmed payment is posted to the mall, and the ok waits for that post.
 */
import { post } from '@/api/http/operation'
import { record, text } from '@/common/read'

const tellMall = post('/demo/pay')

/** Fills the screen, as the app that pays would. */
function ask(provider: string) {
  const app = document.createElement('dialog')
  app.setAttribute('aria-label', '演示支付')
  app.style.cssText = 'inset:0;width:100%;max-width:none;height:100%;max-height:none;border:0;padding:30vh 24px;text-align:center;font-size:18px;background:#fff'
  app.innerHTML = `<form method="dialog">
    <p>${provider === 'alipay' ? '支付宝' : '微信支付'}（演示）</p>
    <button value="paid" style="width:100%;margin:40px 0 16px;padding:12px;border-radius:8px;color:#fff;background:#07c160">确认付款</button>
    <button value="" style="width:100%;padding:12px">返回商家</button>
  </form>`
  document.body.append(app)
  app.showModal()
  // Escape closes the dialog too, without the value "paid", and so counts as cancelled. Each call
  // makes a new dialog, so the old one is removed.
  return new Promise<boolean>(resolve => app.addEventListener('close', () => {
    app.remove()
    resolve(app.returnValue === 'paid')
  }))
}

/** Stands in for the payment that a phone package would bring. */
window.requestPayment = async ({ provider, orderInfo }) => {
  if (!await ask(provider)) return { errMsg: 'requestPayment:fail cancel' }
  await tellMall(record({ order_id: text })(orderInfo))
  return { errMsg: 'requestPayment:ok' }
}
