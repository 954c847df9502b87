import { get } from './operation'

export const downloadApi = {
  downloadAppUrl: get('/apps/uniapp/download'),
}
