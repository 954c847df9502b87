import type { Ref } from 'vue'
import type { Choice, CompletePurchase } from './purchase'
import type { ChosenSlot } from '@/rules/purchase/appointmentSlots'
import type { OpenPage } from '@/runtime/pages'
import { shallowReactive } from 'vue'
import { pages } from '@/runtime/pages'

/** A sheet in which a buyer chooses. */
export interface Opening {
  purchase: CompletePurchase
  /** Where the buyer wanted it. It stays there beneath other pages, and goes with it. */
  page: OpenPage
  /** Of an appointment; the buyer chooses them on a page above the sheet. */
  slots: Ref<ChosenSlot[]>
  tell: (choice: Choice) => void
}

/** The open sheets; the app's root draws them. */
export const openings = shallowReactive(new Set<Opening>())

/** The sheet above which a page has opened. */
export const openingBeneath = (page: OpenPage) => [...openings].find(opening => opening.page === pages[pages.indexOf(page) - 1])
