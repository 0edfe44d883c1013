/*
 * Walks through the open questions of a long chat in a browser, by the buttons of the bar and by
 * taps in the result. The selection in the page shows where a step led, and the bar which steps
 * are left.
 */
import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'

declare const tested: typeof import('./entry-for-tests')

const test = chromiumTest('src/ui/entry/entry-for-tests.ts')

/**
 * Thirty lines between the first sender and the others make the text long, so that a later place
 * has to be scrolled into view.
 */
const TALK = '晚上好，今天的先发这些\n'.repeat(30)
/**
 * Three numbers lie beyond 49 and become the questions, in this order: 52, 61 and 72.
 */
const CHAT = `海哥：\n新澳特码05、52、33各20\n${TALK}阿强：\n新澳特码61各10\n梁生：\n新澳特码07、72各30\n小敏：\n新澳特码01各10`

async function open(page: Page): Promise<void> {
  await page.evaluate(() => tested.openReadEntry())
  await page.locator('#source').fill(CHAT)
  await page.waitForSelector('.pending-row')
}

const selected = (page: Page) => page.evaluate(() => String(getSelection()))

/**
 * A disabled part is given as true, any other by its text, so one list tells both.
 */
const bar = (page: Page) =>
  page
    .locator('.pending-bar > *')
    .evaluateAll((parts) => parts.map((part) => part.matches(':disabled') || part.textContent))

const isInView = (page: Page, selector: string) =>
  page.locator(selector).evaluate((shown) => {
    const [{ top, bottom }, paper] = [shown, shown.closest('#sourcePaper, #recognizedPaper')].map((part) =>
      (part as Element).getBoundingClientRect(),
    ) as [DOMRect, DOMRect]
    return top >= paper.top && bottom <= paper.bottom
  })

test('from question to question, also after one was answered', async ({ page }) => {
  await open(page)
  expect(await bar(page)).toEqual([true, '待确认 3 笔', '下一条'])
  await page.click('text=下一条')
  expect([await selected(page), await bar(page)]).toEqual(['52', [true, '待确认 3 笔', '下一条']])
  await page.click('text=下一条')
  expect([await selected(page), await bar(page)]).toEqual(['61', ['上一条', '待确认 3 笔', '下一条']])

  await page.keyboard.type('16、17')
  // The typing replaced the selected 61, so 52 and 72 remain. The step has to wait for the new
  // reading and then lead to 72, the last one.
  await page.click('text=下一条') // before the answer is read
  await expect.poll(() => bar(page)).toEqual(['上一条', '待确认 2 笔', true])
  expect(await selected(page)).toBe('72')
  await page.click('text=上一条')
  expect(await selected(page)).toBe('52')
})

test('a tap leads to the text: a question can be typed over, an order is only marked', async ({ page }) => {
  await open(page)
  await page
    .locator('.pending-row')
    .last()
    .click({ position: { x: 160, y: 4 } })
  expect(await selected(page)).toBe('72')
  expect(await bar(page)).toEqual(['上一条', '待确认 3 笔', true])

  await page.click('.order-row .place')
  expect(await page.locator('.mark-located').innerText()).toContain('01各10')
  // No selection and no focused element: an order is marked without opening the editor for typing.
  expect([await selected(page), await page.evaluate(() => document.activeElement?.id)]).toEqual(['', ''])
  await expect.poll(() => isInView(page, '.mark-located')).toBe(true)
})
