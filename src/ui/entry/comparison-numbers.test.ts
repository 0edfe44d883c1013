/*
 * Checks in a real browser that the numbers drawn beside the text and on the result blocks belong
 * together. Each test opens the entry screen with the real engine and fills in one chat of 40
 * messages. From there it compares the two sides, follows a tap on one number, or changes the text
 * while the numbers are still being drawn. Drawing runs over several frames, so the tests wait or
 * poll instead of reading at once.
 */
import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'

declare const tested: typeof import('./entry-for-tests')

const test = chromiumTest('src/ui/entry/entry-for-tests.ts')

/**
 * Forty messages of three lines make three batches of 16, 16 and 8, so the code that spreads the
 * work over frames is really used.
 */
const CHAT = Array.from({ length: 40 }, (_, index) => `客人${index + 1}：\n新澳特码01各10\n香港特码02各20`).join('\n')

async function open(page: Page): Promise<void> {
  await page.evaluate(() => tested.openReadEntry())
  await page.locator('#source').fill(CHAT)
  // The rail is filled only after the last block has its number, so its number 40 means that both
  // sides are finished.
  await page.waitForSelector('#sourceComparisonRail [data-number="40"]')
}

const numbers = (page: Page, host: string) => page.locator(`${host} .comparison-capsule`).allInnerTexts()

test('every message has its number on both sides, level with its sender', async ({ page }) => {
  await open(page)
  const all = Array.from({ length: 40 }, (_, index) => String(index + 1))
  expect(await numbers(page, '#sourceComparisonRail')).toEqual(all)
  expect(await numbers(page, '#recognized')).toEqual(all)

  const distance = await page.evaluate(() => {
    const text = document.getElementById('source')?.firstChild as Text
    const name = new Range()
    name.setStart(text, text.data.indexOf('客人30'))
    name.setEnd(text, text.data.indexOf('客人30') + 1)
    const capsule = document.querySelector('#sourceComparisonRail [data-number="30"]') as Element
    const [one, other] = [name, capsule].map((part) => part.getBoundingClientRect()) as [DOMRect, DOMRect]
    // Middle against middle, because the letter and the capsule differ in height and their tops
    // would not agree.
    return Math.abs(one.top + one.height / 2 - other.top - other.height / 2)
  })
  expect(distance).toBeLessThan(1)
})

test('a number leads to its message on both sides', async ({ page }) => {
  await open(page)
  await page.locator('#source').focus()
  await page.locator('#sourceComparisonRail [data-number="20"]').hover()
  await page.mouse.down()
  // Asked while the button is still down: the press itself must not take the focus from the
  // editor.
  expect(await page.evaluate(() => document.activeElement?.id)).toBe('source')
  await page.mouse.up()
  expect(await page.locator('.mark-located').innerText()).toBe('客人20：\n新澳特码01各10\n香港特码02各20')
  const block = page.locator('[data-comparison-active=true]')
  await expect.poll(() => block.evaluate((shown) => shown.getBoundingClientRect().top)).toBeLessThan(500)
  expect(await block.innerText()).toContain('客人20')
  await expect.poll(() => page.locator('#sourceComparisonRail [data-active=true]').allInnerTexts()).toEqual(['20'])
})

test('typing takes the numbers away, and none of the old ones come back', async ({ page }) => {
  await page.evaluate(() => tested.openReadEntry())
  await page.locator('#source').fill(CHAT)
  await page.waitForSelector('#recognized .comparison-capsule') // the first of several batches
  const left = await page.locator('#source').evaluate(async (source) => {
    source.dispatchEvent(new CompositionEvent('compositionstart'))
    source.append('0')
    source.dispatchEvent(new Event('input', { bubbles: true }))
    const count = () => document.querySelectorAll('.comparison-capsule').length
    const counts = [count()]
    // Forty numbers take three frames on each side, six together, so eight frames leave a stale
    // batch time to show itself.
    for (let frame = 0; frame < 8; frame += 1) {
      await new Promise(requestAnimationFrame)
      counts.push(count())
    }
    // The highest count, so that a number which appears for a single frame also fails the test.
    return Math.max(...counts)
  })
  expect(left).toBe(0)
})
