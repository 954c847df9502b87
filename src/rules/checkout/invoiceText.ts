import type { Invoice } from './orderChoices'

/** An invoice in one line: "电子、企业、" and its title. */
export function invoiceText(invoice?: Invoice) {
  if (!invoice) return ''
  const { invoice_is_electronic, invoice_is_company, invoice_title } = invoice
  return `${invoice_is_electronic === '1' ? '纸质' : '电子'}、${invoice_is_company === '1' ? '个人' : '企业'}、${invoice_title}`
}
