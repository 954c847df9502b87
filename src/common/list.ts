/** Cuts a list into lists of this size; the last may be shorter. Without a size it stays in one piece. */
export function arrGroup<Item>(list: Item[], size: number): Item[][] {
  if (!(size > 0)) return [list]
  return Array.from({ length: Math.ceil(list.length / size) }, (_, group) => list.slice(group * size, (group + 1) * size))
}

/** Runs the work for each item, never on more than so many at once. Gives the results in the order of the items. */
export async function limit<Item, Result>(most: number, items: Item[], work: (item: Item) => Promise<Result>): Promise<Result[]> {
  const results: Result[] = []
  const waiting = items.entries()
  const takeTurns = async () => {
    for (const [index, item] of waiting) results[index] = await work(item)
  }
  await Promise.all(Array.from({ length: most }, takeTurns))
  return results
}
