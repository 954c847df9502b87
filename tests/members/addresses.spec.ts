/*
 * Covers a member's addresses, first in the address book and then while placing an order. The
 * first test follows one address from pasted text to deletion; the second picks, adds and uses one
 * for an order, then writes a sender and reads from the order requests which name was sent.
 */
import { orderApi } from '@/api/orderApi'
import { expect, test } from '../mall'
import { follow } from '../navigation'

test('an address is written from a pasted text, kept once, changed and deleted', async ({ page, mall }) => {
  await mall.login({ order_num: 0 })
  await page.goto('/pagesMember/address/list')
  await expect(page.getByText('你还没有收货地址哦，添加一个吧')).toBeVisible()
  await page.getByRole('button', { name: '新建收货地址' }).tap()

  const paste = async (text: string) => {
    await page.getByRole('textbox', { name: '智能填写' }).fill(text)
    await page.getByRole('button', { name: '提交' }).tap()
  }
  // The text doesn't say which district: the buyer does.
  await paste('林小满 13800000001 文三路 398 号')
  const picker = page.getByRole('dialog', { name: /选择/ })
  await picker.getByRole('button', { name: '杭州市' }).tap()
  await picker.getByRole('button', { name: '西湖区' }).tap()
  // This text has neither phone nor region: both must stay from the first paste and the picker,
  // while name and street are replaced.
  await paste('林建国，北大街 18 号')
  await expect(page.getByRole('button', { name: '所在地区' })).toContainText('浙江省杭州市西湖区')
  // Two quick clicks must save one address, as the count below shows.
  await page.getByRole('button', { name: '保存' }).dblclick()

  const address = page.getByRole('listitem')
  await expect(address).toHaveCount(1)
  // The phone shows its first three and last four digits: 13800000001 becomes 138****0001.
  await expect(address).toContainText('林建国138****0001浙江省杭州市西湖区北大街 18 号')

  await address.getByRole('button', { name: '编辑' }).tap()
  await page.getByRole('button', { name: '所在地区' }).tap()
  await picker.getByRole('tab', { name: '国外' }).tap()
  await picker.getByRole('button', { name: '国外' }).tap()
  await expect(page.getByText('智能填写')).toBeHidden()
  await page.getByRole('button', { name: '保存' }).tap()
  await expect(address).toContainText('国外北大街 18 号')

  await address.getByRole('button', { name: '编辑' }).tap()
  await page.getByRole('button', { name: '删除地址' }).tap()
  await page.getByRole('button', { name: '确定' }).tap()
  await expect(page.getByText('你还没有收货地址哦，添加一个吧')).toBeVisible()
})

test('an order goes where the buyer chose last, in the name of the sender who was just written', async ({ page, mall }) => {
  await mall.login()
  const asked: string[] = []
  // `void` makes the function return undefined, and `mall.answer` then passes the mall's own
  // answer on; the names are only noted.
  await mall.answer(orderApi.confirmOrder, (_, params) => void asked.push(params.get('drop_ship_info[seller_name]') ?? ''))
  await page.goto('/pagesOrder/create?goods_id=102&total=1')

  await page.getByText('文三路').tap()
  await page.getByText('北大街').tap()
  // Matches by region, so it finds the button before and after the address moves from Zhejiang to
  // Shanghai.
  const address = page.getByRole('button', { name: /浙江省|上海市/ })
  await expect(address).toContainText('北大街')

  await address.tap()
  await page.getByRole('button', { name: '新建收货地址' }).tap()
  await page.getByRole('textbox', { name: '智能填写' }).fill('王芳 13700000077 上海市黄浦区南京东路 100 号')
  await page.getByRole('button', { name: '提交' }).tap()
  await page.getByRole('button', { name: '保存地址并使用' }).tap()
  await expect(address).toContainText('王芳')

  await follow(page, 'push', '/pagesDropShip/sellerList')
  await page.getByRole('button', { name: '新增发件人' }).tap()
  await page.getByRole('textbox', { name: '发件人' }).fill('满满茶铺')
  await page.getByRole('textbox', { name: '联系电话' }).fill('13800000001')
  await page.getByRole('button', { name: '保存' }).dblclick()
  await expect(address).toBeVisible()
  // Polls, as the order may be confirmed again only after the page is back; the last name noted
  // counts.
  await expect.poll(() => asked.at(-1)).toBe('满满茶铺')
})
