const order = new Intl.Collator('zh-CN-u-co-pinyin')

const letters = 'ABCDEFGHJKLMNOPQRSTWXYZ'
/** The first character that a dictionary lists under each of them. */
const firsts = Array.from('阿八嚓哒妸发旮哈讥咔垃妈拏噢妑七呥仨它穵夕丫帀')

/** Characters that sound different in the names of places. */
const exceptions: Partial<Record<string, string>> = {
  重: 'C',
  长: 'C',
  厦: 'X',
  泌: 'B',
  涡: 'G',
  筠: 'J',
  番: 'P',
  埔: 'P',
  覃: 'Q',
  单: 'S',
  宕: 'T',
  浚: 'X',
  铅: 'Y',
  蔚: 'Y',
  曾: 'Z',
  枞: 'Z',
}

function letterOf(name: string) {
  return exceptions[name.charAt(0)] ?? letters.charAt(firsts.findLastIndex(first => order.compare(first, name) <= 0))
}

/** Places under the letters with which they begin when they are spoken. */
export function byLetter<Place extends { name: string }>(places: Place[]): [letter: string, places: Place[]][] {
  const sorted = places.toSorted((one, other) => order.compare(one.name, other.name))
  const groups = Array.from(letters, (letter): [string, Place[]] => [letter, sorted.filter(({ name }) => letterOf(name) === letter)])
  return groups.filter(([, places]) => places.length)
}
