import { flag, mapOf, record, shaped } from '@/common/read'

/** The names of the ways to pay that are open, in the order in which they show. */
export const payList = shaped(mapOf(record({ enable: flag })), ways => Object.keys(ways).filter(name => ways[name]?.enable))
