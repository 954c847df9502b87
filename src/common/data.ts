import { klona } from 'klona'

export { dequal as deepCompare } from 'dequal/lite'
/** Copies reactive data too, which `structuredClone` refuses. */
export { klona as deepCopy }

const isRecord = (value: unknown): value is object => value instanceof Object && !Array.isArray(value)

export const isEmptyObject = (value: object) => Object.keys(value).length === 0

/** A new record with the fields of both. The source's win; records in them merge in the same way, lists don't. */
export function deepMerge<Target extends object, Source extends object>(target: Target, source?: Source): Target & Source {
  const fields = Object.entries(source ?? {}).map(([name, value]: [string, unknown]) => {
    const earlier: unknown = Reflect.get(target, name)
    return [name, isRecord(earlier) && isRecord(value) ? deepMerge(earlier, value) : klona(value)]
  })
  return { ...klona(target), ...Object.fromEntries(fields) }
}
