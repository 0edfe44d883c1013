/*
 * Opens the form mode in Chromium with five orders of one person and checks the boxes, their
 * columns and the sums below them. One order wins, so stake, water, payout and result can be
 * followed through a single card.
 */
import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'

declare const tested: typeof import('./detail-for-tests')

const test = chromiumTest('src/ui/detail/detail-for-tests.ts')

test('a card has a box for each message, in columns, and the sums', async ({ page }) => {
  await page.evaluate(async () => {
    const won = { selections: ['07'], sourceText: '特码07各10', sourceGroupText: '特码07各10' }
    // Four stakes of 10 and one of 2.5 make the total of 42.5.
    const detail = await tested.openDetailPage([won, {}, {}, {}, { amount: 2.5, totalAmount: 2.5 }])
    detail.port.openOrderDetailSelection(['declarant-甲'])
  })
  await page.click('text=表单兑奖')
  const boxes = page.locator('.form-box')
  expect((await boxes.allInnerTexts()).map((text) => text.split(/\s+/).join(' '))).toEqual([
    ...['1 10 10特码', '2 10', '3 10', '4 10', '5 2.5'],
  ])
  expect(await boxes.first().getAttribute('title')).toBe('第1组，总额10')
  const places = await boxes.evaluateAll((all) => all.map((box) => box.getBoundingClientRect().left))
  // Five different left edges mean five columns, one box in each.
  expect(new Set(places).size).toBe(5)
  // 42.5−2−470 is −429.5, and the pattern accepts it rounded either way.
  expect(await page.locator('.settlement-sheet > p').allInnerTexts()).toEqual([
    ...['总额:42.5', '水钱:2', '特码:10×47=470', expect.stringMatching(/^最终盈亏:42.5-2-470=\s*-4(29|30)$/)],
  ])
  expect(await page.locator('#detailShareActions').isVisible()).toBe(false)
})
