const values = ((globalThis as { demoMall?: Map<string, unknown> }).demoMall ??= new Map())

/** Keeps a value for as long as the mall runs, also when the module that asks for it is loaded anew. */
export function kept<Value>(name: string, start: () => Value): Value {
  if (!values.has(name)) values.set(name, start())
  return values.get(name) as Value
}

/** The mall's log: what a buyer's phone would show, and operations that nobody serves yet. */
export const log = (text: string) => console.warn(`[mall] ${text}`)
