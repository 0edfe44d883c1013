import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'

declare const tested: typeof import('./statistics-for-tests')

const test = chromiumTest('src/ui/statistics/statistics-for-tests.ts')

test('the largest first, and amounts that tilt when the list gets narrow', async ({ page }) => {
  const list = await page.evaluateHandle(() => {
    const target = document.createElement('div')
    document.querySelector('#stats')?.append(target)
    for (const screen of document.querySelectorAll('.screen')) screen.classList.toggle('active', screen.id === 'stats')
    const bars = [...'鼠牛虎兔龙蛇马羊'].map((label, index) => ({ label, amount: 10_000 * index, won: label === '虎' }))
    tested.renderBarList(target, bars)
    return target
  })
  const shown = () =>
    list.evaluate((target) => [...target.querySelectorAll('b')].map((label) => label.textContent).join(''))
  expect(await shown()).toBe('羊马蛇龙兔虎牛')
  expect(await list.evaluate((target) => target.className)).toBe('bar-list')

  await list.evaluate((target) => {
    target.style.width = '200px'
  })
  await page.waitForSelector('.bar-list.tilted')
  const [inside, height] = await list.evaluate((target) => {
    const { left, right, bottom } = target.getBoundingClientRect()
    const boxes = [...target.querySelectorAll('.bar-amount')].map((label) => label.getBoundingClientRect())
    return [boxes.every((box) => box.left >= left - 1 && box.right <= right + 1 && box.bottom <= bottom), bottom]
  })
  expect(inside).toBe(true)
  expect(height).toBeGreaterThan(0)

  await list.evaluate((target) => tested.renderBarList(target, [{ label: '鼠', amount: 0, won: false }]))
  expect(await shown()).toBe('')
})
