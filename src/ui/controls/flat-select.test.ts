/*
 * Drives the flat select in a Chromium page and reads the outcome from the DOM: the text and state
 * of the trigger, the box of the popover, the focus and the value of the native select. addSelect
 * puts a native select into a screen or dialog of the app and has it dressed; tests that need the
 * list then open it by mouse or keyboard. Functions given to evaluate run inside the page, so
 * outer values are handed to them as arguments, and the page title carries back what listeners
 * noticed.
 */
import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { chromiumTest } from './chromium-for-tests'

/**
 * Declared for the type checker alone; it is used only in functions that run inside the page.
 */
declare const tested: typeof import('./flat-select')

const test = chromiumTest('src/ui/controls/flat-select.ts')

/** A select of 44 px at this height of the app, which is 700 px high; 全部玩法 is its empty choice. */
async function addSelect(page: Page, top: number, plays = ['特码', '平特'], inside = 'orders'): Promise<void> {
  await page.evaluate(
    ({ top, plays, inside }) => {
      const place = document.createElement('div')
      place.style.cssText = `position: absolute; top: ${top}px; left: 300px; width: 120px`
      const select = place.appendChild(document.createElement('select'))
      select.id = 'play'
      select.setAttribute('data-empty-label', '玩法')
      select.append(new Option('全部玩法', ''), ...plays.map((play) => new Option(play, play)))
      document.getElementById(inside)?.append(place)
      document.getElementById(inside)?.classList.add('active', 'show')
      // Comes after the append, because the module looks for selects below #app.
      tested.syncFlatSelects()
    },
    { top, plays, inside },
  )
}

const trigger = '.flat-select-trigger'
const popover = '.flat-choice-popover'

test('a filter shows what it filters, and its list changes it', async ({ page }) => {
  await addSelect(page, 100)
  const shown = () =>
    page
      .locator(trigger)
      .evaluate((button) => [button.textContent, button.getAttribute('title'), button.ariaLabel, button.ariaExpanded])
  // With an empty value the trigger shows the data-empty-label, while its title keeps the text of
  // the empty option. The select has no aria-label, so the general name is used.
  expect(await shown()).toEqual(['玩法', '全部玩法', '选择选项', 'false'])

  await page.evaluate(() => {
    // Sits on the select itself, so it runs before the module's listener on the document. It
    // removes 平特 as a screen might rebuild its options, and notes whether the popover was already
    // gone when change was heard.
    document.getElementById('play')?.addEventListener('change', ({ target }) => {
      if (target instanceof HTMLSelectElement) target.options[2]?.remove()
      document.title = document.querySelector('.flat-choice-popover') ? '开着' : '已关'
    })
  })
  await page.click(trigger)
  expect((await shown())[3]).toBe('true')
  await page.getByRole('option', { name: '特码' }).click()
  expect(await page.title()).toBe('已关')
  expect(await page.locator('#play').inputValue()).toBe('特码')
  expect(await shown()).toEqual(['特码', '特码', '选择选项', 'false'])
})

test('only selects that are seen and stand in no settings card are dressed, each once', async ({ page }) => {
  await page.evaluate(() => {
    const [plain, hidden, carded] = [0, 1, 2].map(() => document.createElement('select'))
    const card = Object.assign(document.createElement('div'), { className: 'policy-card' })
    if (!plain || !hidden || !carded) return
    hidden.hidden = true
    // A disabled select is dressed all the same and hands its state to the trigger.
    plain.disabled = true
    card.append(carded)
    document.getElementById('entry')?.append(plain, hidden, card)
    tested.syncFlatSelects()
    // The second call has to find the binding made by the first; wrapping again would give two
    // triggers.
    tested.syncFlatSelects()
  })
  expect(await page.locator(trigger).count()).toBe(1)
  expect(await page.locator(trigger).isDisabled()).toBe(true)
  // With neither an option nor an empty label, only the general placeholder is left to show.
  expect(await page.locator(trigger).textContent()).toBe('请选择')
})

// Twenty plays are more than any list shows. The heading covers the trigger, and 8 px stay free at the edges.
const MANY = Array.from({ length: 20 }, (_, index) => `玩法${index}`)
// A trigger at 528 ends at 572 and leaves 700 - 572 - 8 = 120 px, just enough to open downwards.
// One pixel lower leaves 119, so the list goes up: 240 px and the 44 px heading end at 573 and
// start at 289. In the last row both sides have 12 px, so it stays downwards, with the least
// height of 40.
test.for<[top: number, height: number, place: { top: number; list: number; up: boolean }]>([
  [100, 700, { top: 100, list: 240, up: false }],
  [528, 700, { top: 528, list: 120, up: false }],
  [529, 700, { top: 289, list: 240, up: true }],
  [30, 130, { top: 30, list: 48, up: false }],
  [50, 130, { top: 8, list: 42, up: true }],
  [20, 84, { top: 8, list: 40, up: false }],
])('a select at %i px in an app of %i px', async ([top, height, place], { page }) => {
  await page.evaluate((height) => {
    const app = document.getElementById('app')
    if (app) app.style.height = `${height}px`
  }, height)
  await addSelect(page, top, MANY)
  await page.click(trigger)
  const found = await page.locator(popover).evaluate((popover) => ({
    top: popover.getBoundingClientRect().top,
    list: popover.querySelector('.flat-choice-options')?.clientHeight,
    up: popover.classList.contains('opens-up'),
  }))
  expect(found).toEqual(place)
  // Placed at the trigger's left edge of 300, a popover 120 px wide would end at 420; it is moved
  // left to keep the gap at the edge of the app.
  expect(await page.locator(popover).evaluate((popover) => popover.getBoundingClientRect().right)).toBe(382)
})

test('the keyboard walks round the choices and leaves the list alone', async ({ page }) => {
  await addSelect(page, 100, ['特码', '平特', '特肖'])
  await page.evaluate(() => {
    // No sync is called here, since opening the list reads the options afresh.
    document.querySelector<HTMLSelectElement>('#play')?.options[2]?.setAttribute('disabled', '')
    document.title = ''
    // Listens above the popover, so an Escape that is not stopped there would end up in the title.
    document.addEventListener('keydown', ({ key }) => {
      document.title += key === 'Escape' ? key : ''
    })
  })
  const focused = () => page.evaluate(() => document.activeElement?.textContent.trim())
  await page.focus(trigger)
  await page.keyboard.press('Enter')
  const walked: unknown[] = []
  for (const key of ['ArrowDown', 'ArrowDown', 'ArrowDown', 'ArrowDown', 'ArrowUp']) {
    await page.keyboard.press(key)
    walked.push(await focused())
  }
  // Opening puts the focus on the heading, which is no choice, so the first ArrowDown lands on
  // 全部玩法. The disabled 平特 is passed over, and both ends lead round to the other.
  expect(walked).toEqual(['全部玩法', '特码', '特肖', '全部玩法', '特肖'])

  await page.keyboard.press('Escape')
  expect(await page.locator(popover).count()).toBe(0)
  // The focus was inside the popover, so closing returns it to the trigger.
  expect(await focused()).toBe('玩法')
  expect(await page.title()).toBe('')
})

test.for<[turn: string, open: number, (page: Page) => Promise<unknown>]>([
  ['a press elsewhere', 0, (page) => page.mouse.click(20, 600)],
  ['a press on the heading', 0, (page) => page.mouse.click(340, 120)],
  ['its screen scrolls', 0, (page) => page.locator('#orders').evaluate((screen) => screen.scrollBy(0, 2))],
  ['its screen scrolls by a hair', 1, (page) => page.locator('#orders').evaluate((screen) => screen.scrollBy(0, 1))],
  ['its own list scrolls', 1, (page) => page.locator('.flat-choice-options').evaluate((list) => list.scrollBy(0, 50))],
])('%s: %i list is open', async ([, open, turn], { page }) => {
  await addSelect(page, 100, MANY)
  await page.evaluate(() => {
    const long = document.createElement('div')
    // Gives the screen something to scroll; flex: none keeps it from being squeezed to fit.
    long.style.cssText = 'flex: none; height: 2000px'
    const screen = document.getElementById('orders')
    // Makes the screen the containing block of the absolutely placed select, so that the trigger
    // moves along when the screen scrolls.
    if (screen) screen.style.position = 'relative'
    screen?.append(long)
  })
  await page.click(trigger)
  await turn(page)
  // Scroll events are sent when a frame is drawn, so the count waits for two frames.
  await page.evaluate(() => new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn))))
  expect(await page.locator(popover).count()).toBe(open)
})

test('an open list follows the options', async ({ page }) => {
  await addSelect(page, 100)
  await page.click(trigger)
  await page.evaluate(() => {
    // Removes 特码 while the list is open, which moves 平特 from index 2 to 1. A list that was not
    // drawn again would set index 2, which is past the end, and leave the select without a value.
    document.querySelector<HTMLSelectElement>('#play')?.options[1]?.remove()
    tested.syncFlatSelects()
  })
  await page.getByRole('option', { name: '平特' }).click()
  expect(await page.locator('#play').inputValue()).toBe('平特')
})

test('the list of a dialog lies above the dialog', async ({ page }) => {
  await addSelect(page, 300, MANY, 'orderEditModal')
  await page.click(trigger)
  // The click goes through only if the option is on top at that point, so this fails when the
  // dialog covers the list.
  await page.getByRole('option', { name: '玩法0' }).click()
  expect(await page.locator(trigger).textContent()).toBe('玩法0')
})

test('the groups of plays open at the chosen one', async ({ page }) => {
  await addSelect(page, 100, MANY)
  await page.evaluate(() => {
    const select = document.querySelector<HTMLSelectElement>('#play')
    // The changed id turns on the centring. The binding hangs on the element and not on its id, so
    // the trigger still works. Index 10 is 玩法9, as the empty choice comes first.
    if (select) Object.assign(select, { id: 'batchPricingGroup', selectedIndex: 10 })
  })
  await page.click(trigger)
  const offCentre = await page.locator('[aria-selected=true]').evaluate((option) => {
    const [row, list] = [option, option.parentElement].map((element) => element?.getBoundingClientRect())
    // NaN fails the comparison below, so a missing row or list cannot pass as centred.
    return row && list ? row.top + row.height / 2 - list.top - list.height / 2 : Number.NaN
  })
  expect(Math.abs(offCentre)).toBeLessThanOrEqual(1)
})
