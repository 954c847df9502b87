/*
 * Runs a bare goods answer and its options through the record readers, then spreads the terms
 * last, so they win over fields of the same name.
 */
import type { Sale, Terms } from './sale'
import type { SentFields } from '@/common/read'
import { detailInfo, optionsInfo } from '@/api/records/goodsDetail'
import { record } from '@/common/read'

type Answer = SentFields<typeof detailInfo>

/** A goods as the server tells of it. */
export function saleOf(answer: Answer, terms: Terms = {}, options: SentFields<typeof optionsInfo> = {}): Sale {
  return { detail: record(detailInfo)(answer), options: record(optionsInfo)(options), ...terms }
}
