/*
 * Builds pop-ups for a buyer who has paid, each as a function that returns an async generator.
 * Running it waits for the shop's data, then either returns without yielding anything or yields
 * one picture modal.
 */
import type { PayMarket } from '@/api/records/paidOrder'
import type { Popup } from '@/composables/usePopupQueue'
import { media, staticImg } from '@/api/http/media'
import { overlay } from '@/composables/usePopupQueue'
import { push } from '@/router/navigate'
import { openLink } from '@/router/openLink'
import { getConsumeDrawData } from './afterPayment'

/**
 * The import starts only when a generator gets as far as its yield, so an order without a picture
 * doesn't load the modal from here.
 */
const pictureModal = (props: { label: string, picture: string, onOpen: () => unknown }) => overlay(import('@/components/reward/PictureModal.vue'), props)

/** The picture that the shop wants its buyers to see. */
export function marketPicture(asked: Promise<PayMarket | undefined>): Popup {
  return async function* () {
    const market = await asked
    if (market?.scene !== '3' || !market.scene_pop || !market.scene_pop_img) return
    yield pictureModal({ label: '活动', picture: media(market.scene_pop_img), onOpen: () => openLink(market.scene_link) })
  }
}

/** The way into a lottery that the order has opened. */
export function lotteryEntrance(order_id: string): Popup {
  return async function* () {
    const lottery = await getConsumeDrawData(order_id)
    if (!lottery?.draw_id) return
    const { draw_id, guide_type, guide_pic } = lottery
    // Only guide_type "2" takes the picture from the answer; any other value gets the static
    // image.
    yield pictureModal({
      label: '抽奖',
      picture: guide_type === '2' ? media(guide_pic) : staticImg('draw/modal.png'),
      onOpen: () => push({ path: '/pagesConsumeDraw/index/index', query: { id: draw_id } }),
    })
  }
}
