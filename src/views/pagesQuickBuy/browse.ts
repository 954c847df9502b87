import type { Layout } from './layouts'
import type { Category } from '@/rules/goods/categoryTree'
import { categoryPath } from '@/rules/goods/categoryTree'

/** The place of the chosen category on each of the three levels. */
export type Choice = [top: number, second: number, third: number]

export function choiceAt(chosen: Choice, level: number, place: number) {
  return chosen.map((earlier, other) => other < level ? earlier : other === level ? place : 0) as Choice
}

/** What a layout shows of the tree. */
export function browse(tree: Category[], chosen: Choice, { strip, side, below }: Layout) {
  const menus = Number(Boolean(strip)) + Number(Boolean(side))
  const path = categoryPath(tree, chosen, menus)
  const inside = path[menus - 1]?.children ?? []
  const hasSections = below === 'sections' && inside.length > 0
  return {
    /** The chosen categories from the top down. */
    path,
    side: strip ? path[0]?.children ?? [] : tree,
    labels: below === 'labels' ? inside : [],
    /** Those whose goods are shown; several stand under their names. */
    shown: hasSections ? inside : path.slice(-1),
    hasSections,
    /** On how many levels the buyer chooses. */
    levels: below === 'labels' ? menus + 1 : menus,
  }
}

/** The choice after this one: the next category beside the deepest chosen one, or beside the one above it. */
export function nextChoice(tree: Category[], chosen: Choice, levels: number) {
  const path = categoryPath(tree, chosen, levels - 1)
  const beside = (level: number) => path[level - 1]?.children ?? tree
  const level = path.findLastIndex((_, level) => beside(level).length > chosen[level]! + 1)
  return level < 0 ? undefined : choiceAt(chosen, level, chosen[level]! + 1)
}
