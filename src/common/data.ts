export { dequal as deepCompare } from 'dequal/lite'

/**
 * Counts own enumerable keys, so an empty array is empty too.
 */
export const isEmptyObject = (value: object) => Object.keys(value).length === 0
