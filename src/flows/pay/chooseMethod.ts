import type { PayMethod } from './payMethods'
import { shallowReactive } from 'vue'

/** The sheet with the ways to pay; the app's root draws it. */
export const payPicker = shallowReactive({
  open: false,
  methods: [] as PayMethod[],
  /** The shop's own name for paying outside of the app. */
  alias: '',
  /** Without a method the buyer has closed the sheet. */
  choose: (_method?: PayMethod) => {},
})

export function chooseMethod(methods: PayMethod[], alias = ''): Promise<PayMethod | undefined> {
  return new Promise(resolve => {
    function choose(method?: PayMethod) {
      payPicker.open = false
      resolve(method)
    }
    Object.assign(payPicker, { open: true, methods, alias, choose })
  })
}
