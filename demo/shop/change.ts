/** A part of a record, and of the records inside it. */
export type Change<Value> = Value extends unknown[] ? Value : Value extends object ? { [Key in keyof Value]?: Change<Value[Key]> } : Value

const isRecord = (value: unknown): value is Record<string, unknown> => value instanceof Object && !Array.isArray(value)

/** Lays the changes over a value: records field by field, everything else as a whole. */
export function change<Value>(value: Value, changes: Change<Value> | undefined): Value {
  if (!isRecord(value) || !isRecord(changes)) return (changes ?? value) as Value
  const changed = Object.entries(changes).map(([key, inner]) => [key, change(value[key], inner)])
  return { ...value, ...Object.fromEntries(changed) }
}
