/** Where the categories of a page stand. */
export interface Layout {
  /** The top level, in a row above the goods. */
  strip?: 'pictures' | 'names'
  /** The next level, in a column beside the goods. */
  side?: 'pictures' | 'names'
  /** The level after those: all of them with their goods, or one of them to choose. */
  below: 'sections' | 'labels'
  /** Shows the chosen category's advert above its goods. */
  advert?: boolean
}

const first: Layout = { side: 'pictures', below: 'sections', advert: true }

/** By the number that the shop chose. */
const layouts: Partial<Record<string, Layout>> = {
  1: first,
  2: { strip: 'pictures', below: 'sections' },
  3: { side: 'names', below: 'sections', advert: true },
  4: { strip: 'names', side: 'names', below: 'labels', advert: true },
  5: { strip: 'pictures', side: 'names', below: 'sections' },
  6: { strip: 'pictures', side: 'names', below: 'labels', advert: true },
}

export const layoutOf = (page_type: string) => layouts[page_type] ?? first
