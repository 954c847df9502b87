/** The bank account to which buyers can send the money themselves. */
export const account = {
  account_name: '杭州拾味集电子商务有限公司',
  bank: '杭州银行文三支行',
  bank_no: '3301 0401 6000 9988 77',
  bank_desc: '请注明订单编号',
  off_type: '1',
  pay_code: 'qr/pay.png',
  pay_desc: '转账后请上传付款凭证，我们会在两小时内确认到账。',
  pay_proof_img: 'qr/proof.png',
  pay_proof_status: '1',
  pay_type: 50,
  title: '对公转账',
  type: 5,
}
