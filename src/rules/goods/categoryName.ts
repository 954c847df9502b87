const characters = (name: string) => Array.from(new Intl.Segmenter().segment(name), ({ segment }) => segment)

/** Breaks a category's name after its fifth character. */
export function getCategoryName(name: string): string {
  const all = characters(name)
  return all.length > 5 ? `${all.slice(0, 5).join('')}\n${all.slice(5).join('')}` : name
}

/** As much of a category's name as fits on one short line: five Chinese characters, or ten Latin ones. */
export function limitLength(name: string): string {
  let room = 10
  return characters(name).filter(character => (room -= /^[\x20-\x7E]$/.test(character) ? 1 : 2) >= 0).join('')
}
