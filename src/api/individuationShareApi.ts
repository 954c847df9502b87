import { get } from './operation'

export const individuationShareApi = {
  getShare: get('/apps/individuationShare/share/index'),
}
