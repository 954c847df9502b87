/*
 * Loads the articles of a widget as cards. Picked ones are asked for by the ids in the widget's
 * data, others as one sorted page, narrowed to groups where the widget says so; both go through
 * the same request and articleCard.
 */
import type { Article } from '@/api/records/article'
import type { Length, Widget } from '@/api/records/decoration'
import { generalApi } from '@/api/generalApi'
import { media } from '@/api/http/media'
import { same } from '@/common/value'
import { rowsFrom } from '../../rowsFrom'

interface Choice {
  /** 1 for articles that invite to activities. */
  articletype?: Length
  /** 0 picked ones, 1 those of some groups, 2 all. */
  articlelisttype?: Length
  articlenum?: Length
  /** Sorts them. */
  articlefield?: string
  group_id?: { id: string }[]
}

export type ArticleCard = ReturnType<typeof articleCard>

function articleCard({ cover, ...article }: Article) {
  // Each cover path becomes a media address under thumbs, and cover itself is left out of the
  // card.
  return { ...article, thumbs: cover.map(path => media(path)) }
}

const idsOf = (list: { id?: string }[]) => list.map(({ id }) => id)

export async function article({ params, data }: Widget<Choice, object, { id?: string }>) {
  const { articletype, articlelisttype, articlenum, articlefield, group_id = [] } = params
  // A missing articlelisttype counts as 0, so the ids go out without page, size or sorting.
  const chosen = same(articlelisttype ?? 0, 0)
    ? { id: idsOf(data) }
    : { page: 1, pagesize: articlenum || 50, field: articlefield || 'thumps_up_number', ...(same(articlelisttype, 1) && { group_id: idsOf(group_id) }) }
  const answer = await generalApi.getArticleList({ status: 1, type: articletype || 0, ...chosen }, { cache: 10000, errorToast: false })
  return rowsFrom(answer, articleCard)
}
