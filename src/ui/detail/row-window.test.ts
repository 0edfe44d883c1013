/*
 * Scrolls and tabs through windowed rows in a real browser and checks which rows are mounted and
 * which is seen first. `open` fills the page and leaves the windows on its global object as
 * `windows`; `rows` waits some frames before it looks, because the windows follow a scroll only
 * later. Rows are 70 px high but assumed to be 50, so the positions must be put right as rows are
 * measured.
 */
import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'
import type { RowWindow } from './row-window'

declare const tested: typeof import('./orders-pane-for-tests')
declare let windows: readonly RowWindow[]

const test = chromiumTest('src/ui/detail/orders-pane-for-tests.ts')

const open = (page: Page, counts: number[], virtual = true): Promise<void> =>
  page.evaluate(
    ([counts, virtual]) => {
      // The windows stay in the page, since live objects with methods can't be handed back to the
      // test.
      Object.assign(globalThis, { windows: tested.openWindows(counts, virtual) })
    },
    [counts, virtual] as const,
  )

/** After the frames in which the windows follow. */
const settled = (page: Page): Promise<void> =>
  page.evaluate(async () => {
    for (let frame = 0; frame < 6; frame += 1) await new Promise(requestAnimationFrame)
  })

/** Which rows are mounted, and which is the first that is seen. */
async function rows(page: Page) {
  await settled(page)
  return page.evaluate(() => {
    const mounted = [...document.querySelectorAll<HTMLElement>('[data-order-id]')]
    const seen = mounted.find((row) => {
      const content = document.getElementById('detailContent')
      // The 1 px of slack keeps a row that merely touches the upper edge from counting as seen.
      return content && row.getBoundingClientRect().bottom > content.getBoundingClientRect().top + 1
    })
    return { count: mounted.length, last: mounted.at(-1)?.textContent, seen: seen?.textContent }
  })
}

const scrollBy = (page: Page, distance: number): Promise<void> =>
  page.evaluate((distance) => document.getElementById('detailContent')?.scrollBy(0, distance), distance)

test('only rows near the view are mounted, and they follow it', async ({ page }) => {
  await open(page, [1000])
  const first = await rows(page)
  expect(first).toMatchObject({ seen: '0-0' })
  // About six rows of 70 px fill the 400 px; the bound leaves room for some beyond the view.
  expect(first.count).toBeLessThan(20)

  await scrollBy(page, 20_000)
  const later = await rows(page)
  // `slice(2)` cuts off the `0-` of the key. At 70 px a row, 20,000 px is about 285 rows.
  expect(Number(later.seen?.slice(2))).toBeGreaterThan(250)
  expect(later.count).toBeLessThan(20)

  // Without windowing all 100 rows are mounted at once.
  await open(page, [100], false)
  expect(await rows(page)).toEqual({ count: 100, last: '0-99', seen: '0-0' })
})

test('a row stays where it was sought, though the rows above it were never measured', async ({ page }) => {
  await open(page, [1000])
  // The row's text is returned because an element can't leave the page.
  expect(await page.evaluate(() => windows[0]?.scrollTo(500, true)?.textContent)).toBe('0-500')
  expect(await rows(page)).toMatchObject({ seen: '0-500' })
  // Seven steps of 100 px are 700 px, just ten rows of 70, so 0-490 must come first. A jump while
  // the rows above are measured would show up here.
  for (let step = 0; step < 7; step += 1) {
    await scrollBy(page, -100)
    await settled(page)
  }
  expect(await rows(page)).toMatchObject({ seen: '0-490' })

  // Indexes outside the rows give nothing and, as the last check shows, leave the view where it
  // was.
  const missing = await page.evaluate(() => [-1, 1000].map((index) => windows[0]?.scrollTo(index)))
  expect(missing).toEqual([undefined, undefined])
  // `has` answers with the index of the row, or -1 for a key of another window.
  expect(await page.evaluate(() => ['0-999', '1-0'].map((id) => windows[0]?.has(id)))).toEqual([999, -1])
  expect(await rows(page)).toMatchObject({ seen: '0-490' })
})

test('windows below one another mount rows as they come near', async ({ page }) => {
  // The empty window in the middle must not stop the third from being reached.
  await open(page, [100, 0, 100])
  expect((await rows(page)).last).toMatch(/^0-/)
  await scrollBy(page, 100_000)
  await settled(page)
  // The first jump ends where the content ended then; rows measured at 70 px in place of 50 can
  // push the end further down, so it takes a second.
  await scrollBy(page, 100_000)
  const later = await rows(page)
  expect(later).toMatchObject({ last: '2-99' })
  expect(later.count).toBeLessThan(20) // those that the view has left are out
})

test('by keyboard one walks on to rows that are not mounted yet, and back', async ({ page }) => {
  await open(page, [1000])
  const focused = () => page.evaluate(() => document.activeElement?.textContent)
  // Starts on the last mounted row, so the Tab has to reach one that was not mounted when the
  // focus was set.
  await page.locator('[data-order-id]').last().focus()
  const last = Number((await focused())?.slice(2))
  await page.keyboard.press('Tab')
  expect(await focused()).toBe(`0-${last + 1}`)
  await settled(page)
  await page.locator('[data-order-id]').first().focus()
  const first = Number((await focused())?.slice(2))
  await page.keyboard.press('Shift+Tab')
  expect(await focused()).toBe(`0-${first - 1}`)
  // The scroll moves the range of mounted rows, and the focus must stay on its row all the same.
  await scrollBy(page, 100)
  await settled(page)
  expect(await focused()).toBe(`0-${first - 1}`)
})

test('a window in a hidden pane waits until it is shown, and a closed one stays empty', async ({ page }) => {
  const hide = (hidden: boolean) =>
    page.evaluate((hidden) => document.getElementById('declarantDetail')?.toggleAttribute('hidden', hidden), hidden)
  // Hidden before the windows are opened, so they begin with no height to fill.
  await hide(true)
  await open(page, [1000])
  expect(await rows(page)).toMatchObject({ count: 0 })
  await hide(false)
  expect(await rows(page)).toMatchObject({ seen: '0-0' })

  // After `close`, neither a refresh nor a scroll to a row may mount anything again.
  await page.evaluate(() => {
    windows[0]?.close()
    windows[0]?.refresh()
    windows[0]?.scrollTo(3)
  })
  expect(await rows(page)).toMatchObject({ count: 0 })
})
