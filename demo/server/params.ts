/** What the app sent, as texts by name; nested values have names like "form[form_id]" and "goods[0][total]". */
export type Params = Partial<Record<string, string>>

/** What was sent inside `name`: "form[form_id]" is "form_id" of "form". */
export function inside(params: Params, name: string): Params {
  const start = `${name}[`
  const inner = Object.entries(params).filter(([key]) => key.startsWith(start))
  return Object.fromEntries(inner.map(([key, value]) => [key.slice(start.length).replace(']', ''), value]))
}

/** A list of texts, sent as `id[0]=1&id[1]=2` or joined as `id=1,2`. */
export function listOf(params: Params, name: string): string[] {
  return (params[name]?.split(',') ?? Object.values(inside(params, name)).map(String)).filter(Boolean)
}

/** A list of records, sent as `goods[0][id]=1&goods[1][id]=2`. */
export function recordsOf(params: Params, name: string): Params[] {
  const inner = inside(params, name)
  const places = new Set(Object.keys(inner).map(key => key.split('[')[0]!))
  return Array.from(places, place => inside(inner, place))
}
