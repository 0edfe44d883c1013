/*
 * Checks what the copy buttons hand over: the texts with their toasts, and the picture of the risk
 * table. Texts and messages are read from recorded lists. The picture is compared with the live
 * table by its size and by single pixels, and hiding the table brings about the failure message.
 */
import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'

declare const tested: typeof import('./statistics-for-tests')

const test = chromiumTest('src/ui/statistics/statistics-for-tests.ts')

test('texts to copy', async ({ page }) => {
  const hedging = await page.evaluateHandle(() =>
    tested.openStatistics([{ selections: ['07'], amount: 96, totalAmount: 96 }], { riskLimits: { 新澳门六合彩: 100 } }),
  )
  // splice empties both lists as it reads them, so each expectation sees only what came after the
  // previous one. Copied texts stand before toasts.
  const told = () => hedging.evaluate((on) => [...on.copied.splice(0), ...on.told.splice(0)])
  await page.getByRole('button', { name: '复制号码与金额' }).click()
  // All 49 numbers are listed, those without a stake as 0.
  await expect.poll(told).toEqual([expect.stringMatching(/^07=96 01=0 02=0 .* 49=0$/), '已复制49条号码金额'])
  await page.getByRole('button', { name: '复制内容' }).click()
  await expect.poll(told).toEqual(['新澳，07=94', '待抛号码已复制'])
  await page.getByRole('tab', { name: '平特/平尾' }).click()
  await page.getByRole('button', { name: '复制全部' }).click()
  // No 平特 or 平尾 order was booked, so there is a toast and no copied text.
  await expect.poll(told).toEqual(['暂无待抛内容'])
})

test('the picture holds the whole table, however far it is scrolled', async ({ page }) => {
  const hedging = await page.evaluateHandle(() => tested.openStatistics([{ selections: ['07'], amount: 96 }]))
  // The click brings the last row into view and marks it as chosen, so the picture is taken from a
  // scrolled table.
  await page.locator('[data-risk-number="49"]').click()
  await page.getByRole('button', { name: '复制盈亏列表图片' }).click()
  const image = page.locator('#riskImage')
  await image.waitFor()
  const { size, layout, stripe } = await image.evaluate(async (shown: HTMLImageElement) => {
    // Size and pixels can be relied on only once the image is decoded.
    await shown.decode()
    const table = document.querySelector<HTMLElement>('#specialRiskTable')
    const canvas = document.createElement('canvas')
    canvas.width = shown.naturalWidth
    canvas.height = shown.naturalHeight
    const pen = canvas.getContext('2d')
    pen?.drawImage(shown, 0, 0)
    // Column 2 lies inside the mark of the chosen row, which is 3 CSS pixels wide and so 6 in the
    // picture. Heights count from the bottom: 40 has to hit the last row and 130 one that is not
    // chosen.
    const at = (fromBottom: number) => [...(pen?.getImageData(2, canvas.height - fromBottom, 1, 1).data ?? [])]
    return {
      size: [canvas.width, canvas.height],
      layout: [(table?.offsetWidth ?? 0) * 2, (table?.offsetHeight ?? 0) * 2],
      stripe: [at(40), at(130)],
    }
  })
  // The picture has two pixels for each CSS pixel, hence the doubled layout size.
  expect(size).toEqual(layout)
  expect(stripe).toEqual([
    [83, 56, 153, 255], // the last row is the chosen one
    [255, 255, 255, 255],
  ])
  await page.locator('#closeRiskImage').click()
  expect(await image.count()).toBe(0)

  // A table that is not displayed has no width, which the drawing code refuses.
  await page.evaluate(() => document.querySelector('#specialRiskTable')?.setAttribute('style', 'display: none'))
  await page.getByRole('button', { name: '复制盈亏列表图片' }).click()
  await expect.poll(() => hedging.evaluate(({ told }) => told)).toEqual(['图片复制失败：当前列表不可复制'])
})
