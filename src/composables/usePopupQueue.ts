import type { Component } from 'vue'
import { shallowRef, watch } from 'vue'

export interface Overlay {
  /** Takes `visible`, and says so when it wants to close. */
  component: Component
  props: object
}

/** Asks whether there is something to show and yields it; goes on once that has closed. */
export type Popup = () => Turn
export type Turn = AsyncGenerator<Overlay, void, void>

/** Its component loads now that there is something to show. */
export async function overlay(file: Promise<{ default: Component }>, props: object = {}): Promise<Overlay> {
  return { component: (await file).default, props }
}

/** How long a pop-up takes to leave, and the next one waits. */
const PAUSE = 300

/** Shows pop-ups one after the other: always the first of the list that is due, then others in the order of their call. */
export function usePopupQueue(popups: Popup[] = [], mayShow: (popup: Popup) => boolean = () => true) {
  const shown = shallowRef<Overlay & { visible: boolean, close: () => void } | null>(null)
  const due = new Set<Popup>()
  const first = () => popups.find(popup => due.has(popup)) ?? due.values().next().value
  let busy = false

  const show = (overlay: Overlay) => new Promise<void>(resolve => {
    const close = () => {
      shown.value = { ...overlay, visible: false, close: () => {} }
      setTimeout(resolve, PAUSE)
    }
    shown.value = { ...overlay, visible: true, close }
  })

  async function goOn() {
    if (busy) return
    busy = true
    let next = first()
    while (next && mayShow(next)) {
      due.delete(next)
      try {
        for await (const overlay of next()) await show(overlay)
      }
      catch (cause) {
        // The others show all the same.
        console.error(cause)
      }
      next = first()
    }
    busy = false
  }
  watch(() => popups.map(mayShow).join(), goOn)

  return {
    shown,
    /** These may have something new. */
    call(called: Popup[]) {
      called.forEach(popup => due.add(popup))
      void goOn()
    },
  }
}
