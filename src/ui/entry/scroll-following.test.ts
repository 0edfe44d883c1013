/*
 * Checks that the two papers of the entry screen follow each other. The table runs mapGroupScroll
 * alone on fixed points. The browser test opens a read entry, fills in a chat of twenty messages,
 * then scrolls first the source and then the recognized side. Each time it measures where the
 * fifth message stands on both, so the sides must first be drawn and the focus delay be over.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'
import { mapGroupScroll } from './scroll-following'

declare const tested: typeof import('./entry-for-tests')

const browserTest = chromiumTest('src/ui/entry/entry-for-tests.ts')

test.each([
  [50, 10],
  [100, 20],
  [150, 110],
  [999, 200],
  [-5, 0],
])('%d on one side is %d on the other', (value, expected) => {
  // Between two points the share of the way is kept: 150 lies halfway from 100 to 200, so it gives
  // 20 + 0.5 * 180 = 110. 999 and -5 are held to the ends.
  const points = [[0, 0], [100, 20], [200, 200]] as const // biome-ignore format: a table
  expect(mapGroupScroll(value, points)).toBe(expected)
})

/**
 * Zero to three further lines a message make the messages differ in height.
 */
const CHAT = Array.from(
  { length: 20 },
  (_, index) => `客人${index + 1}：\n新澳特码01各10${'\n晚上好'.repeat(index % 4)}`,
).join('\n')

/** Scrolls a side, and tells where the fifth message stands on both, once all is quiet. */
const scrollTo = (page: Page, id: string, top: number) =>
  page.evaluate(
    async ([id, top]) => {
      const paper = document.getElementById(id) as HTMLElement
      paper.scrollTop = top
      // The scroll event comes with a frame, and the side that follows fires its own a frame
      // later. Waiting for several lets that echo show up in the figures too.
      for (let frame = 0; frame < 6; frame += 1) await new Promise(requestAnimationFrame)
      const distance = (selector: string, paper: string) =>
        (document.querySelector(selector)?.getBoundingClientRect().top ?? 0) -
        (document.getElementById(paper)?.getBoundingClientRect().top ?? 0)
      return {
        own: paper.scrollTop,
        source: distance('#sourceComparisonRail [data-number="5"]', 'sourcePaper'),
        recognized: distance('[data-comparison-number="5"]', 'recognizedPaper'),
      }
    },
    [id, top] as const,
  )

browserTest('the same message comes to the top on both sides, and who scrolled stays where he is', async ({ page }) => {
  await page.evaluate(() => tested.openReadEntry())
  await page.locator('#source').fill(CHAT)
  await page.waitForSelector('#sourceComparisonRail [data-number="20"]')
  await page.locator('#source').blur()
  // Filling focuses the source, and for 700 ms after a focus syncScroll moves nothing.
  await page.waitForTimeout(700) // the keyboard settles

  const { source } = await scrollTo(page, 'sourcePaper', 0)
  // With the paper at 0, the distance of the message is the scrollTop that brings it to the top.
  const down = await scrollTo(page, 'sourcePaper', Math.round(source))
  expect(Math.abs(down.recognized)).toBeLessThan(2)
  // Were the echo taken for a scroll by the user, the side scrolled first would be moved off its
  // place.
  expect(down.own).toBe(Math.round(source))

  const { recognized } = await scrollTo(page, 'recognizedPaper', 0)
  const back = await scrollTo(page, 'recognizedPaper', Math.round(recognized))
  expect(Math.abs(back.source)).toBeLessThan(2)
  expect(back.own).toBe(Math.round(recognized))
})
