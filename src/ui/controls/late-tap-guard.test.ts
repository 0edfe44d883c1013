/*
 * Clicks real rows in Chromium with a stopped clock, so that the 600 ms can be met to the
 * millisecond. The rows write what reaches them into the page title; a swallowed event leaves no
 * trace there.
 */
import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { chromiumTest, stopClock } from './chromium-for-tests'

declare const tested: typeof import('./late-tap-guard')
/**
 * Lives in the page as a global, so that a later evaluate can call it.
 */
declare let endGuard: () => void

const test = chromiumTest('src/ui/controls/late-tap-guard.ts')

/** A list of two rows, 50 high. The button stood over the first; what the list hears stands in the title. */
async function openList(page: Page): Promise<void> {
  await stopClock(page)
  await page.evaluate(() => {
    document.title = ''
    const list = document.createElement('div')
    list.style.cssText = 'position: fixed; inset: 0 0 auto'
    for (const name of ['甲', '乙']) {
      const row = Object.assign(document.createElement('button'), { textContent: name })
      row.style.cssText = 'display: block; width: 300px; height: 50px'
      list.append(row)
    }
    for (const type of ['pointerdown', 'click']) {
      list.addEventListener(type, ({ target }) => {
        document.title += `${type === 'click' ? '点' : '按'}${(target as HTMLElement).textContent}`
      })
    }
    document.body.append(list)
    // The first row plays the vanished button, so the guarded spot is exactly its box, from 0 to
    // 50 px.
    const button = list.firstElementChild as HTMLElement
    Object.assign(globalThis, { endGuard: tested.guardLateTaps(list, button) })
  })
}

test('only the spot of the button is deaf, until 600 ms after the end', async ({ page }) => {
  await openList(page)
  // Before the end is called there is no limit, so even after 5 seconds the spot is deaf.
  await page.clock.runFor(5000)
  await page.mouse.click(100, 20)
  await page.mouse.click(100, 70)
  expect(await page.title()).toBe('按乙点乙')

  await page.evaluate(() => endGuard())
  await page.clock.runFor(599)
  await page.mouse.click(100, 20)
  expect(await page.title()).toBe('按乙点乙')
  // At exactly 600 ms the time is over, and both press and click get through.
  await page.clock.runFor(1)
  await page.mouse.click(100, 20)
  expect(await page.title()).toBe('按乙点乙按甲点甲')
})

test('a finger that came too late opens nothing, however long it rests', async ({ page }) => {
  await openList(page)
  await page.evaluate(() => endGuard())
  await page.mouse.move(100, 20)
  await page.mouse.down()
  // The click comes after the time is over, yet it is swallowed because its press was late.
  await page.clock.runFor(1000)
  await page.mouse.up()
  expect(await page.title()).toBe('')
})
