/*
 * Drives the board in Chromium with a real mouse and a clock moved by hand. Distances and times
 * are chosen just below and just above the limits in the gesture code, so changing a limit there
 * breaks a case here. What a gesture did is read from the indicator, the number of regions asked,
 * the folded bar and the editor.
 */
import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { chromiumTest, stopClock } from '../controls/chromium-for-tests'
import { drawForTests } from './board-for-tests'

declare const tested: typeof import('./board-for-tests')

const test = chromiumTest('src/ui/draws/board-for-tests.ts')
const EVENING = new Date('2026-10-17T13:40:00Z')

async function open(page: Page, draws = [drawForTests('新澳门六合彩')]) {
  await stopClock(page, EVENING)
  return page.evaluateHandle((draws) => tested.openBoard(draws), draws)
}

/** Moves the pressed pointer and tells what the indicator says before it is released. */
async function pull(page: Page, distance: number): Promise<string> {
  // Pressed 20 px below the upper edge of the board, wherever the page has put it.
  const box = await page.locator('.draw-board').boundingBox()
  const [x, y] = [200, (box?.y ?? 0) + 20]
  await page.mouse.move(x, y)
  await page.mouse.down()
  await page.mouse.move(x, y + distance, { steps: 5 })
  // An indicator that is hidden matches nothing, so a swipe up yields the empty string.
  const told = await page.locator('.draw-pull:not([hidden])').allTextContents()
  await page.mouse.up()
  await page.clock.runFor(100)
  return told.join()
}

test('a pull refreshes, a swipe up folds, and a pull on the folded board only opens it', async ({ page }) => {
  const board = await open(page)
  const asked = () => board.evaluate(({ requests }) => requests.asked.length)
  const isFolded = () => page.locator('.draw-collapsed-bar').isVisible()

  // 53 is one pixel short of a refresh; 54 is enough and asks for all three regions. Upwards the
  // same holds for 35 and 36.
  expect([await pull(page, 53), await asked()]).toEqual(['下拉刷新', 0])
  expect([await pull(page, 54), await asked(), await isFolded()]).toEqual(['松开刷新', 3, false])
  expect([await pull(page, -35), await isFolded()]).toEqual(['', false])
  expect([await pull(page, -36), await isFolded()]).toEqual(['', true])
  expect(await board.evaluate(({ told }) => told.at(-1))).toBe('开奖栏已折叠')
  expect([await pull(page, 20), await isFolded()]).toEqual(['下拉展开', true])
  // The pull began on a folded board, so it only unfolds and the count of asked regions stays at
  // 3.
  expect([await pull(page, 60), await asked(), await isFolded()]).toEqual(['松开展开', 3, false])
})

test('a held row opens the editor, a moved one does not, nor does a tap on a row with a draw', async ({ page }) => {
  await open(page)
  const row = page.locator('.draw-row:visible')
  const isOpen = () => page.locator('#drawEditModal').isVisible()
  await row.click()
  expect(await isOpen()).toBe(false)

  // Moving breaks off the hold: even 600 ms, more than the 550 it takes, open nothing.
  await row.hover()
  await page.mouse.down()
  await page.mouse.move(200, 100)
  await page.clock.runFor(600)
  expect(await isOpen()).toBe(false)
  await page.mouse.up()

  await row.hover()
  await page.mouse.down()
  // 540 ms are too short, and 20 more pass the limit of 550.
  await page.clock.runFor(540)
  expect(await isOpen()).toBe(false)
  await page.clock.runFor(20)
  expect(await isOpen()).toBe(true)
  await page.mouse.up()
})

test('an empty row opens the editor at a tap or a key', async ({ page }) => {
  await open(page, [])
  // Without any draw the board comes up folded, and its rows can be reached only after the bar is
  // clicked.
  await page.locator('.draw-collapsed-bar').click()
  const row = page.locator('.draw-row[data-region="香港六合彩"]')
  for (const act of [() => row.click(), () => row.press('Enter'), () => row.press(' ')]) {
    await act()
    expect(await page.locator('#drawEditModal h2').textContent()).toBe('编辑香港开奖号码')
    // Also shows that the space that opened the editor was not typed into its first field.
    expect(await page.getByLabel('平码1').inputValue()).toBe('')
    await page.locator('#cancelDrawEdit').click()
  }
})
