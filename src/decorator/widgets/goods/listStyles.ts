/** How a list of goods is laid out, and what its cards have room for. */
export interface ListStyle {
  columns: 1 | 2 | 3
  /** About how high a card is, in rpx. */
  height: number
  /** The picture stands at the left. */
  row?: true
  /** The picture is twice as wide as high. */
  wide?: true
  subTitle?: true
  /** Marks, sales and the original price. */
  details?: true
  /** The word "批发价". */
  wholesale?: true
}
type ListStyles = Partial<Record<string, ListStyle>> & { 'block two': ListStyle }

const two: ListStyle = { columns: 2, height: 540, details: true, wholesale: true }

const listStyles: ListStyles = {
  'block one': { columns: 1, height: 550, wide: true, subTitle: true, details: true, wholesale: true },
  'block two': two,
  'block three': { columns: 3, height: 392 },
  'list': { columns: 1, height: 288, row: true, subTitle: true, details: true, wholesale: true },
  'waterfall': two,
}

/** The same in one row that scrolls sideways. */
const scrollingStyles: ListStyles = {
  'block one': { columns: 1, height: 568, wide: true, subTitle: true, details: true, wholesale: true },
  'block two': { columns: 2, height: 522, details: true },
  'block three': { columns: 3, height: 470, wide: true },
  'list': { columns: 1, height: 288, row: true, details: true, wholesale: true },
}

/** What is unknown looks like "block two", which some shops write as "block". */
export function listStyleOf(liststyle = '', scrolls = false): ListStyle {
  const styles = scrolls ? scrollingStyles : listStyles
  return styles[liststyle] ?? styles['block two']
}
