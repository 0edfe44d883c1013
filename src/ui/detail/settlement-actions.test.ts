import type { Page } from 'playwright-core'
import { expect, test as nodeTest } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'
import type { SettlementRow } from './detail-state'
import { namedSheet } from './settlement-actions'

declare const tested: typeof import('./detail-for-tests')
declare const detail: import('./detail-for-tests').DetailForTests

const test = chromiumTest('src/ui/detail/detail-for-tests.ts')

type Orders = Parameters<typeof tested.openDetailPage>[0]

const open = (page: Page, orders: Orders): Promise<void> =>
  page.evaluate((orders) => {
    Object.defineProperty(globalThis, 'detail', { value: tested.openDetailPage(orders), configurable: true })
    detail.port.openOrderDetailSelection(['declarant-甲', 'declarant-乙'])
  }, orders)

/** Taps a button of the pane that carries these data, and tells what the user hears of it. */
const tap = (page: Page, data: Record<string, string>, className = ''): Promise<string> =>
  page.evaluate(
    async ([data, className]) => {
      const button = document.createElement('button')
      Object.assign(button, { className })
      Object.assign(button.dataset, data)
      document.getElementById('detailSettlement')?.append(button)
      button.click()
      await new Promise((done) => setTimeout(done))
      button.remove()
      return detail.toasts.splice(0).join()
    },
    [data, className] as const,
  )

const copied = (page: Page): Promise<string[]> => page.evaluate(() => detail.copied.splice(0))

const forYi = { declarantId: 'declarant-乙' }

test('all sheets that are ready are copied, as the ledger is now', async ({ page }) => {
  await open(page, [{}, forYi, { ...forYi, region: '香港六合彩' }])
  expect(await tap(page, {}, 'settlement-copy')).toBe('兑奖明细已复制')
  expect(await copied(page)).toEqual([expect.stringMatching(/^申报人:甲\n.*\n10=10/)])

  await page.evaluate((forYi) => detail.book([{ amount: 30, totalAmount: 30 }, forYi]), forYi)
  await tap(page, {}, 'settlement-copy')
  expect(await copied(page)).toEqual([expect.stringMatching(/^申报人:甲\n.*\n30=30[\s\S]+\n\n申报人:乙\n/)])
})

nodeTest('a sheet is found by its person and odds', () => {
  const sheet = (declarantId: string, pricingProfileId?: string) => ({ declarantId, pricingProfileId }) as SettlementRow
  const sheets = [sheet('甲', 'A'), sheet('甲', 'B'), sheet('乙')]
  const found = [namedSheet(sheets, '甲', 'B'), namedSheet(sheets, '乙', ''), namedSheet(sheets, '乙', 'A')]
  expect(found).toEqual([sheets[1], sheets[2], undefined])
})

test('without a draw there is nothing to copy or share', async ({ page }) => {
  await open(page, [{ region: '香港六合彩' }])
  expect(await tap(page, {}, 'settlement-copy')).toBe('当前兑奖条件尚未满足')
  expect(await tap(page, { formShare: '', formDeclarant: 'declarant-甲' })).toBe('当前兑奖条件尚未满足')
})

test('water and pictures never come from an old ledger', async ({ page }) => {
  const book = () => page.evaluate(() => detail.book([{ amount: 30, totalAmount: 30 }]))
  await open(page, [{}])
  expect(await tap(page, { waterToggle: '', waterKey: 'key' })).toBe('')
  await book()
  expect(await tap(page, { waterToggle: '', waterKey: 'key' })).toBe('兑奖内容已更新，请再点水钱')
  expect(await tap(page, { waterToggle: '', waterKey: 'key' })).toBe('')
  await page.evaluate(() => detail.book([{}]))
  expect(await tap(page, { formShare: '', formDeclarant: 'declarant-甲' })).toBe('兑奖内容已更新，请再点分享')
})

test('an order that became unsound is shown instead of copied', async ({ page }) => {
  await open(page, [{}])
  await page.evaluate(() => detail.book([{ pricingProfileId: 'gone' }]))
  expect(await tap(page, {}, 'settlement-copy')).toBe('')
  expect(await copied(page)).toEqual([])
  expect(await page.locator('#orderIntegrityModal').isVisible()).toBe(true)
})
