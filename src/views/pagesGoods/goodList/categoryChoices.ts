import type { Category } from '@/rules/goods/categoryTree'

interface Choices {
  title: string
  items: { id: string, title: string }[]
}

/** One block of the drawer. */
interface Block {
  heading?: string
  rows: Choices[]
}

const choicesOf = (title: string, categories: Category[] = []): Choices => ({ title, items: categories.map(({ id, name }) => ({ id, title: name })) })
const below = (categories: Category[] = []) => categories.filter(({ children }) => children?.length).map(({ name, children }) => choicesOf(name, children))

/** The categories that goods can be filtered by: those on the lowest of the shop's levels, "0" to "2", under the names of those above. */
export function categoryChoices(tree: Category[], level: string): Block[] {
  if (level === '1') return [{ rows: below(tree) }]
  if (level === '2') return tree.filter(({ children }) => children?.length).map(({ name, children }) => ({ heading: `· ${name} ·`, rows: below(children) }))
  return [{ rows: [choicesOf('全部分类', tree)] }]
}
