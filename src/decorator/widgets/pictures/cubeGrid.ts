/** The columns and rows of a grid that a picture covers, counted from 1. */
const span = (left: number, top: number, right = left, bottom = top) => ({ left, top, right, bottom })
type Span = ReturnType<typeof span>

/** Side by side; more of them begin another row. */
const inRows = (columns: number) => (entries: unknown[]) => entries.map((_, index) => span(index % columns + 1, Math.floor(index / columns) + 1))
const rows: Partial<Record<string, ReturnType<typeof inRows>>> = { cell_two: inRows(2), cell_three: inRows(3) }

const patterns: Partial<Record<string, Span[]>> = {
  top1_bottom2: [span(1, 1, 2, 1), span(1, 2), span(2, 2)],
  left1_right2: [span(1, 1, 1, 2), span(2, 1), span(2, 2)],
  left1_right3: [span(1, 1, 2, 2), span(3, 1, 4, 1), span(3, 2), span(4, 2)],
}

export interface PlacedPicture {
  imgurl?: string
  /** In a layout of the shop's own: "column,row" of the first and of the last cell. */
  startP?: string
  endP?: string
}

function ownSpan({ startP, endP }: PlacedPicture): Span {
  const [left = 1, top = 1, right, bottom] = `${startP},${endP}`.split(',').map(Number)
  return span(left, top, right, bottom)
}

/** Lays the pictures on a CSS grid. Columns and rows that a layout of the shop's own leaves empty at its edges are cut off. */
export function cubeGrid<Entry extends PlacedPicture>(cubestyle: string, entries: Entry[]) {
  const isOwn = cubestyle === 'custom'
  const drawn = isOwn ? entries.filter(({ imgurl, startP, endP }) => imgurl && startP && endP) : entries
  const spans = isOwn ? drawn.map(ownSpan) : rows[cubestyle]?.(drawn) ?? patterns[cubestyle] ?? []
  const first = { column: Math.min(...spans.map(({ left }) => left)), row: Math.min(...spans.map(({ top }) => top)) }
  return {
    columns: Math.max(...spans.map(({ right }) => right)) - first.column + 1,
    rows: Math.max(...spans.map(({ bottom }) => bottom)) - first.row + 1,
    cells: drawn.slice(0, spans.length).map((entry, index) => {
      const { left, top, right, bottom } = spans[index]!
      return { entry, area: `${top - first.row + 1} / ${left - first.column + 1} / ${bottom - first.row + 2} / ${right - first.column + 2}` }
    }),
  }
}
