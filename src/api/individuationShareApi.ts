/*
 * Offers one GET call that describes no fields of its answer.
 */
import { get } from './http/operation'

export const individuationShareApi = {
  getShare: get('/apps/individuationShare/share/index'),
}
