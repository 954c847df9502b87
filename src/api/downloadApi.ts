/*
 * Builds the single get operation for the app's download.
 */
import { get } from './http/operation'

export const downloadApi = {
  downloadAppUrl: get('/apps/uniapp/download'),
}
