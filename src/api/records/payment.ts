import { flag, mapOf, record, shaped, text } from '@/common/read'

/** The names of the ways to pay that are open, in the order in which they show. */
export const payList = shaped(mapOf(record({ enable: flag })), ways => Object.keys(ways).filter(name => ways[name]?.enable))

/** The same for orders, which can be paid outside of the app too, under a name of the shop's own. */
export const orderPayList = shaped(mapOf(record({ enable: flag, alias: text })), ways => ({
  methods: Object.keys(ways).filter(name => ways[name]?.enable),
  alias: ways.offline?.alias ?? '',
}))
