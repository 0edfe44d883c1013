import type { JSHandle, Page } from 'playwright-core'
import { expect } from 'vitest'
import type { LedgerOrder } from '../../ledger/records/order-records'
import { chromiumTest } from '../controls/chromium-for-tests'
import type { DeclarantsForTests } from './declarants-for-tests'

declare const tested: typeof import('./declarants-for-tests')

const test = chromiumTest('src/ui/declarants/declarants-for-tests.ts')

/** Two orders of 甲, the second with other odds. */
const ORDERS: readonly Partial<LedgerOrder>[] = [{}, { pricingProfileId: 'regular' }]
const SETTINGS = { multiPricingEnabled: true, allowedPricingProfileIds: ['default-pricing-profile', 'regular'] }

const open = (page: Page, orders = ORDERS): Promise<JSHandle<DeclarantsForTests>> =>
  page.evaluateHandle(([orders, settings]) => tested.openDeclarants(orders, settings), [orders, SETTINGS] as const)

const outcome = (opened: JSHandle<DeclarantsForTests>) =>
  opened.evaluate(({ page, stored, told }) => ({
    people: stored()
      .declarants.map(({ name }) => name)
      .join(),
    orders: stored()
      .ledger.orders.map(({ id }) => id)
      .join(),
    toast: told.join(),
    isOpen: page.section('declarantDeleteModal').classList.contains('show'),
  }))

const copy = (page: Page) => page.textContent('#declarantDeleteCopy')

async function confirm(page: Page): Promise<void> {
  await page.click('#confirmDeclarantDelete')
  await expect.poll(() => page.getAttribute('#confirmDeclarantDelete', 'aria-busy')).toBe('false')
}

test('people go with their orders, and their settings close', async ({ page }) => {
  const opened = await open(page)
  await opened.evaluate(({ port, person }) => {
    port.openManagedPolicy(person('甲'))
    port.prepareDeclarantDeletion({ people: ['declarant-甲', 'declarant-乙'] })
  })
  expect(await copy(page)).toBe('确认删除申报人“甲”、“乙”及其2笔订单？')
  expect(await page.textContent('#confirmDeclarantDelete')).toBe('删除申报人')
  await confirm(page)
  expect(await outcome(opened)).toEqual({
    ...{ people: '', orders: '', isOpen: false },
    toast: '已删除 2 位申报人及其 2 笔订单',
  })
  expect(await page.isVisible('#declarantSettings')).toBe(false)
})

test('from the orders list only orders go', async ({ page }) => {
  const opened = await open(page)
  await opened.evaluate(({ port, person }) => port.requestDeclarantDelete(person('乙')))
  expect(await outcome(opened)).toMatchObject({ toast: '本轮无可删除订单', isOpen: false })

  await opened.evaluate(({ port, person, told }) => {
    told.length = 0
    port.requestDeclarantDelete(person('甲'))
  })
  expect(await copy(page)).toBe('确认删除本轮2笔订单？')
  await confirm(page)
  expect(await outcome(opened)).toEqual({ people: '甲,乙', orders: '', toast: '已删除2笔订单', isOpen: false })
})

test('who still has an order that is not active stays', async ({ page }) => {
  const opened = await open(page, [{ status: 'cancelled' as 'active' }])
  await opened.evaluate(({ port, person }) => port.requestDeclarantDelete(person('甲'), { managed: true }))
  expect(await outcome(opened)).toMatchObject({
    ...{ people: '甲,乙', isOpen: false },
    toast: '所选申报人仍有关联的非活动订单，不能删除申报人；未删除任何订单',
  })
})

test('an order that has changed since is not deleted', async ({ page }) => {
  const opened = await open(page)
  await opened.evaluate(({ port, person, page }) => {
    port.requestDeclarantDelete(person('甲'))
    const { ledger } = page.state
    const orders = ledger.orders.map((order) => ({ ...order, sourceText: '改过' }))
    page.adoptDomain({ ...page.state, ledger: { ...ledger, orders } })
  })
  await confirm(page)
  expect(await outcome(opened)).toMatchObject({
    orders: '0,1',
    toast: '删除预览已失效，请重新确认删除范围',
    isOpen: true,
  })
})

test.for<[what: string, theirs: 'draws' | 'orders', after: object]>([
  ['something else: the deletion is repeated', 'draws', { orders: '', toast: '已删除2笔订单', isOpen: false }],
  [
    'one of the orders: the card asks anew',
    'orders',
    { orders: '0', toast: '数据已变化，本次未覆盖保存', isOpen: true },
  ],
])('someone else has changed %s', async ([, theirs, after], { page }) => {
  const opened = await open(page)
  await opened.evaluate(({ port, person, overwrite, stored }, theirs) => {
    port.requestDeclarantDelete(person('甲'))
    const { ledger, riskLimits } = stored()
    overwrite(
      theirs === 'orders'
        ? { ledger: { ...ledger, orders: ledger.orders.slice(0, 1) } }
        : { riskLimits: { ...riskLimits, 香港六合彩: 500 } },
    )
  }, theirs)
  await confirm(page)
  expect(await outcome(opened)).toMatchObject(after)
  if (theirs === 'draws') return

  expect(await copy(page)).toBe('确认删除本轮1笔订单？')
  await confirm(page)
  expect(await outcome(opened)).toMatchObject({ orders: '', isOpen: false })
})

test('a late second tap on the button opens nobody beneath', async ({ page }) => {
  const opened = await open(page)
  await opened.evaluate(({ page, port, person }) => {
    for (const screen of document.querySelectorAll('.screen')) {
      screen.classList.toggle('active', screen.id === 'orders')
    }
    const list = document.getElementById('declarantList')
    if (list) list.style.height = '700px'
    list?.addEventListener('pointerdown', () => page.showToast('按下'))
    port.requestDeclarantDelete(person('甲'))
  })
  const { x, y } = (await page.locator('#confirmDeclarantDelete').boundingBox()) ?? { x: 0, y: 0 }
  await confirm(page)
  await page.mouse.click(x + 9, y + 9)
  await page.mouse.click(x + 9, y - 200)
  expect(await outcome(opened)).toMatchObject({ toast: '已删除2笔订单,按下' })
})

test('the orders at one of several odds', async ({ page }) => {
  const opened = await open(page)
  await opened.evaluate(({ port }) =>
    port.prepareDeclarantDeletion({ ordersOf: ['declarant-甲'], scope: { orderIds: ['1'] } }, '熟客赔率'),
  )
  expect(await copy(page)).toBe('确认删除“熟客赔率”的1笔订单？')
  await confirm(page)
  expect(await outcome(opened)).toMatchObject({ orders: '0', toast: '已删除1笔订单' })
})
