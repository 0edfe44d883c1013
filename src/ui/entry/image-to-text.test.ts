import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { chromiumTest, stopClock } from '../controls/chromium-for-tests'

declare const tested: typeof import('./entry-for-tests')

/** What the app does with the picture. */
declare const app: { isEnabled: boolean; asked: string[]; tickets: string[] }

const test = chromiumTest('src/ui/entry/entry-for-tests.ts')

/** The screen in an app that reads pictures; the title of the page tells what was said. */
async function open(page: Page): Promise<void> {
  await stopClock(page)
  await page.evaluate(() => {
    document.title = ''
    globalThis.alert = (text) => {
      document.title = String(text)
    }
    Object.assign(globalThis, { app: { isEnabled: true, asked: [], tickets: [] } })
    globalThis.VorlikVision = {
      enabled: () => app.isEnabled,
      // Nothing is answered here. The ticket is kept, so that a test can reply late, twice, or to
      // an older request.
      choose(draft, ticket) {
        app.asked.push(draft)
        app.tickets.push(ticket)
      },
      settings: () => {},
    }
    tested.openEntry()
  })
  await page.locator('#source').focus()
  await page.keyboard.type('特码')
}

async function choosePicture(page: Page): Promise<void> {
  await page.locator('#entryImage').click()
  // With the clock stopped, a timer set by the click would wait for ever; one millisecond lets a
  // short one run.
  await page.clock.runFor(1)
}

/** The app answers a request with a text. */
const answer = (page: Page, request = 0) =>
  page.evaluate((request) => {
    globalThis.__vorlikVisionApply?.(app.tickets[request] ?? '', '平特鼠各20')
    // Draft and message in one string: `特码` alone means that nothing was said, and a refusal shows
    // as the draft followed by the message.
    return `${document.getElementById('source')?.textContent}${document.title}`
  }, request)

const REFUSED = '特码录单内容或页面已变化，请重新选择图片'

test('the text of a picture takes the place of the draft, once', async ({ page }) => {
  await open(page)
  await choosePicture(page)
  await choosePicture(page)
  expect(await page.evaluate(() => app.asked)).toEqual(['特码', '特码'])
  // The second request has replaced the first, so the first answer changes nothing and says
  // nothing.
  expect(await answer(page, 0)).toBe('特码')
  expect(await answer(page, 1)).toBe('平特鼠各20')
  await page.locator('#source').fill('特码')
  // The ticket was used up by the answer before, so the same text does not come in again over a
  // new draft.
  expect(await answer(page, 1)).toBe('特码')
})

test('it does not come over a text that was touched, nor behind another screen', async ({ page }) => {
  await open(page)
  await choosePicture(page)
  await page.locator('#source').press('End')
  await page.keyboard.type('0')
  // The draft reads `特码` again, yet the answer is refused: what counts is that the text was
  // touched, not whether it differs.
  await page.keyboard.press('Backspace')
  expect(await answer(page)).toBe(REFUSED)

  await choosePicture(page)
  // `openEntry` gave the section this class; without it the entry screen is no longer the one in
  // front.
  await page.evaluate(() => document.getElementById('entry')?.classList.remove('active'))
  expect(await answer(page, 1)).toBe(REFUSED)
})

test('the button goes with the service, and outside the app it says where it works', async ({ page }) => {
  await open(page)
  const button = page.locator('#entryImage')
  const turn = async (isEnabled: boolean) => {
    await page.evaluate((isEnabled) => {
      app.isEnabled = isEnabled
    }, isEnabled)
    // The button does not change at the moment the service does, so the clock moves on by a second
    // before it is looked at.
    await page.clock.runFor(1000)
    return button.isVisible()
  }
  expect([await turn(false), await turn(true)]).toEqual([false, true])

  // Without the app's object the button stays and can be clicked, but it only tells where reading
  // pictures works.
  await page.evaluate(() => {
    globalThis.VorlikVision = undefined
  })
  await button.click()
  expect(await page.title()).toBe('请在安卓应用内使用图片识别')
})
