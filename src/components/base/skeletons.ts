interface Row {
  /** How many stand side by side; one when not given. */
  times?: number
  /** In rpx; as wide as there is room when not given. */
  wide?: number
  high: number
  round?: true
  /** Lines of text: beneath the block, or beside it. */
  lines?: number
  beside?: true
}

const repeat = (times: number, row: Row) => Array.from({ length: times }, () => row)

/** The shapes of the pages that a buyer waits for. */
export const skeletons = {
  text: [{ wide: 320, high: 40 }, ...repeat(3, { high: 28, lines: 4 })],
  decorated: [
    { high: 64 },
    { high: 284 },
    ...repeat(2, { times: 5, wide: 96, high: 96, round: true, lines: 1 }),
    { wide: 240, high: 36 },
    ...repeat(2, { times: 2, high: 340, lines: 2 }),
  ],
  goodsList: [{ high: 64 }, ...repeat(6, { wide: 200, high: 200, lines: 4, beside: true })],
  goodsCards: repeat(3, { times: 2, high: 336, lines: 3 }),
  member: [{ wide: 120, high: 120, round: true, lines: 2, beside: true }, { times: 5, wide: 64, high: 64, lines: 1 }, ...repeat(6, { high: 80 })],
  commission: [{ wide: 120, high: 120, round: true, lines: 2, beside: true }, ...repeat(2, { times: 4, wide: 96, high: 96, lines: 1 }), ...repeat(5, { high: 80 })],
  goods: [{ high: 64 }, { high: 702, lines: 3 }, ...repeat(2, { high: 72 }), { times: 4, high: 80 }],
} satisfies Record<string, Row[]>
