/*
 * Turns what the server delivers as data into rows of title and text, or into one text to paste.
 * The first goods of the order decide the kind, and the status decides whether there is anything
 * to show yet. An empty list means no rows.
 */
import type { InfoRow } from './infoRows'
import type { OrderDetail, SoldAccount } from '@/api/records/orderDetail'

/** Goods that come as data: a text, accounts, or credit elsewhere. */
const [TEXT, ACCOUNTS, TOP_UP] = [1, 2, 6]
const TO_ACCOUNT = 1

/** What the server itself has delivered, once it has. */
export function deliveredRows({ status, orderGoods: [first], extra_package: { quova_info }, network_recharge_cards }: OrderDetail): InfoRow[] {
  // A text needs status 30, the automatic delivery mark and some content; if one is missing, there
  // is no row.
  if (first?.type === TEXT) return status === 30 && first.auto_deliver && first.auto_deliver_content ? [{ title: '发货信息', text: first.auto_deliver_content, copied: true }] : []
  if (first?.type !== TOP_UP || !quova_info) return []
  // Stands before the status test below, because the account to top up is shown at any status,
  // unpaid included.
  if (quova_info.quova_goods_type === TO_ACCOUNT) return [{ title: '充值账号', text: quova_info.charge_account }]
  // At 0 and 20 the cards are held back. Otherwise a card gives its password row, and type 1 puts
  // a number row before it.
  return [0, 20].includes(status)
    ? []
    : network_recharge_cards.flatMap(({ type, ...card }) => [
        ...(type === 1 ? [{ title: card.card_no_alias, text: card.card_no, copied: true }] : []),
        { title: card.card_password_alias, text: card.card_password, copied: true },
      ])
}

export const hasAccounts = ({ status, orderGoods: [first] }: OrderDetail) => status === 30 && first?.type === ACCOUNTS

/** A whole account, to be pasted elsewhere. */
export function accountText({ fields, place, note }: SoldAccount) {
  const line = ({ title, text }: InfoRow) => `${title}：${text}`
  // Fields and place end in a line break, the note doesn't. A missing place or note leaves no
  // blank line behind.
  return [...fields, ...(place ? [place] : [])].map(part => `${line(part)}\n`).join('') + (note ? line(note) : '')
}
