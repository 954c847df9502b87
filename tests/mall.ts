import type { Page, Route } from '@playwright/test'
import type { MallMember } from '../demo/members/members'
import type { Answer } from '../demo/server/serve'
import type { ShopChange } from '../demo/shop/shop'
import type { Operation } from '@/api/http/operation'
import type { Fields } from '@/common/read'
import { test as base } from '@playwright/test'
import { goodApi } from '@/api/goodApi'
import { memberApi } from '@/api/memberApi'
import { change } from '../demo/shop/change'

const API = '/wap/1/api'

type Changed<Named extends Fields> = Answer<Named> | ((answer: Answer<Named>, params: URLSearchParams) => Answer<Named> | void)

/** The demo mall as one test wants it. Tests that run at the same time don't notice. */
class Mall {
  private wishes: ShopChange = {}
  private session = ''

  constructor(private page: Page) {}

  private on({ endpoint: { method, api } }: Operation, handle: (route: Route) => unknown) {
    return this.page.context().route(({ pathname }) => pathname === API + api, route =>
      (route.request().method() === 'GET') === (method === 'get') ? handle(route) : route.fallback())
  }

  /** An answer in place of the mall's, or a function that changes what the mall answered. */
  answer<Named extends Fields>(operation: Operation<Named>, changed: Changed<Named>) {
    return this.on(operation, async route => {
      if (typeof changed !== 'function') return route.fulfill({ json: changed })
      const response = await route.fetch()
      const answer = await response.json()
      const params = new URLSearchParams(route.request().postData() ?? new URL(route.request().url()).search)
      await route.fulfill({ response, json: changed(answer, params) ?? answer })
    })
  }

  refuse(operation: Operation, error: number, message: string) {
    return this.answer(operation, { error, message })
  }

  delay(operation: Operation, milliseconds: number) {
    return this.on(operation, route => setTimeout(() => route.fallback().catch(() => {}), milliseconds))
  }

  /** No answer comes at all. */
  silence(operation: Operation) {
    return this.on(operation, route => route.abort())
  }

  /** Something answers that is not the mall. */
  garble(operation: Operation) {
    return this.on(operation, route => route.fulfill({ contentType: 'text/html', body: '<h1>502 Bad Gateway</h1>' }))
  }

  /** Another kind of mall, other settings, or other goods: `{ kind: 'chain', goods: { 101: { stock: 0 } } }`. */
  shop(wishes: ShopChange) {
    this.wishes = change(this.wishes, wishes)
    return this.page.context().setExtraHTTPHeaders({ 'demo-shop': encodeURIComponent(JSON.stringify(this.wishes)) })
  }

  settings(settings: ShopChange['settings']) {
    return this.shop({ settings })
  }

  /** The page starts as a member of its own, whose password is 123456. */
  async login(fields: { [Field in keyof MallMember]?: string | number } = {}): Promise<MallMember> {
    const answer = await this.page.request.post(`${API}/demo/member`, { form: fields })
    const { session_id, member } = await answer.json()
    this.session = session_id
    await this.page.addInitScript(id => localStorage.getItem('session-id') ?? localStorage.setItem('session-id', id), session_id)
    return member
  }

  /** Goods that lie in the member's cart already, in the forms of `goodApi.changeCartNum`. */
  async cart(...goods: { goods_id: number, option_id?: number, total?: number, sub_shop_id?: number }[]) {
    for (const { sub_shop_id = '', ...one } of goods) {
      const headers = { 'session-id': this.session, 'sub-shop-id': String(sub_shop_id), 'demo-shop': encodeURIComponent(JSON.stringify(this.wishes)) }
      await this.page.request.post(API + goodApi.changeCartNum.endpoint.api, { headers, form: { mode: 1, total: 1, ...one } })
    }
  }

  /** Coupons that the member has received already. */
  async coupons(...ids: number[]) {
    for (const id of ids) await this.page.request.get(API + memberApi.getCoupon.endpoint.api, { headers: { 'session-id': this.session }, params: { id } })
  }

  /** What the buyer reads in the picture code and in the last SMS. */
  async codes(): Promise<{ picture: string, sms: string }> {
    const session = await this.page.evaluate(() => localStorage.getItem('session-id'))
    const answer = await this.page.request.get(`${API}/demo/codes`, { headers: { 'session-id': session ?? '' } })
    return answer.json()
  }
}

export const test = base.extend<{ mall: Mall }>({
  mall: async ({ page }, use) => {
    await use(new Mall(page))
    await page.context().unrouteAll({ behavior: 'ignoreErrors' })
  },
})
export { expect } from '@playwright/test'
