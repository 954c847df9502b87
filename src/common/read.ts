/** Gives what came from outside the one form in which the app uses it. Takes anything, and never throws. */
export interface Reader<Value, Forms = unknown> {
  (value: unknown): Value
  /** For the compiler alone: the forms in which the server sends it. */
  sent?: Forms
}
/** What a reader gives. */
export type Reads<Read extends Reader<unknown>> = ReturnType<Read>

export type Fields = Record<string, Reader<unknown>>
export type ReadFields<Named extends Fields> = { [Name in keyof Named]: Reads<Named[Name]> }

/** The forms in which the server sends it. */
export type Sent<Read extends Reader<unknown>> = Read extends Reader<unknown, infer Forms> ? Forms : never
/** Any field may be missing, or be one of the things that PHP writes for nothing. */
export type SentFields<Named extends Fields> = { [Name in keyof Named]?: Sent<Named[Name]> | null | '' | never[] }

type Text = string | number

export const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null
/** PHP has one empty thing for lists and records. */
const isMissing = (value: unknown) => value === undefined || value === null || value === '' || (isObject(value) && !Object.keys(value).length)

export const text: Reader<string, Text> = value => typeof value === 'string' || typeof value === 'number' ? String(value) : ''
export const number: Reader<number, Text> = value => Number(text(value)) || 0
/** On as 1, "1" or true; off as 0, "0", "", false or nothing. */
export const flag: Reader<boolean, Text | boolean> = value => Boolean(value) && value !== '0' && !isMissing(value)
/** Money stays a text, so that no digit is lost: "12.50", "1.5万". */
export const amount: Reader<string, Text> = value => text(value) || '0.00'
/** What only passes through. */
export const anything: Reader<unknown> = value => structuredClone(value)

/** PHP writes a list with gaps as a record, whose names are numbers. */
const isList = (value: unknown): value is object => isObject(value) && Object.keys(value).every(name => /^\d/.test(name))

export function listOf<Item, Forms>(read: Reader<Item, Forms>): Reader<Item[], Forms[] | Record<string, Forms>> {
  return value => isList(value) ? Object.values(value).flatMap(item => item === null ? [] : [read(item)]) : []
}

/** Values by keys that are no names of fields: ids, numbers of steps. */
export function mapOf<Item, Forms>(read: Reader<Item, Forms>): Reader<Partial<Record<string, Item>>, Record<string, Forms> | Forms[]> {
  return value => isObject(value) ? Object.fromEntries(Object.entries(value).map(([key, item]) => [key, read(item)])) : {}
}

/** A list written as one text: "a.png,b.png", "12,13" or 12. */
export const joined: Reader<string[], Text | Text[]> = value =>
  isObject(value) ? listOf(text)(value) : text(value).split(',').filter(Boolean)

/** Undefined when nothing came; a search without result is false. */
export function maybe<Value, Forms>(read: Reader<Value, Forms>): Reader<Value | undefined, Forms | false> {
  return value => isMissing(value) || value === false ? undefined : read(value)
}

/** The fallback when nothing came. */
export function or<Value, Forms>(read: Reader<Value, Forms>, fallback: Value): Reader<Value, Forms> {
  return value => isMissing(value) ? fallback : read(value)
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text)
  }
  catch {}
}

/** What is usually sent as a JSON text. */
export function json<Value, Forms>(read: Reader<Value, Forms>): Reader<Value, string | Forms> {
  return value => read(typeof value === 'string' ? parse(value) : value)
}

/** A record with these fields, all of them there. Fields that nobody has named stay behind. */
export function record<Named extends Fields>(fields: Named): Reader<ReadFields<Named>, SentFields<Named>> {
  const readers = Object.entries(fields)
  return value => {
    const sent: Record<string, unknown> = isObject(value) ? { ...value } : {}
    return Object.fromEntries(readers.map(([name, read]) => [name, read(sent[name])])) as ReadFields<Named>
  }
}

/** The same in another shape, where the app's differs from the server's. */
export function shaped<Value, Forms, Shape>(read: Reader<Value, Forms>, shape: (value: Value) => Shape): Reader<Shape, Forms> {
  return value => shape(read(value))
}
