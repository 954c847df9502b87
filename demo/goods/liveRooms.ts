import { goodApi } from '@/api/goodApi'
import { serve } from '../server/serve'

/** One goods is being sold live. */
serve(goodApi.getGoodsLiver, ({ goods_id }) => goods_id === '601' ? { room_id: 501, broadcast_room_id: '9001' } : { room_id: '', broadcast_room_id: '' })
