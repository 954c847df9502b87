/** How many of some rows are ticked. */
export type Share = 'none' | 'some' | 'all'

export function shareOf<Row>(rows: Row[], isTicked: (row: Row) => boolean): Share {
  if (!rows.some(isTicked)) return 'none'
  return rows.every(isTicked) ? 'all' : 'some'
}
