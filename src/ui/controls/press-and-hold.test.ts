/*
 * Checks how presses on a row are told apart as tap, hold or neither, first with real mouse and
 * keyboard input and then with made-up touch events. The clock is stopped and moved by hand, so
 * the limit of 500 ms is tested from both sides. The title collects what was heard, in order, so a
 * double call shows up as well.
 */
import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { chromiumTest, stopClock } from './chromium-for-tests'

declare const tested: typeof import('./press-and-hold')

const test = chromiumTest('src/ui/controls/press-and-hold.ts')

/** Two rows, each 100 px high; the title of the page tells what they heard. */
async function listOfTwo(page: Page, mayHold = true): Promise<void> {
  await stopClock(page)
  await page.evaluate((mayHold) => {
    const list = document.createElement('div')
    list.style.cssText = 'position: fixed; inset: 0; overflow: auto'
    for (const name of ['甲', '乙']) {
      const row = document.createElement('button')
      row.className = 'row'
      row.style.cssText = 'display: block; height: 100px'
      row.textContent = name
      list.append(row)
    }
    document.body.append(list)
    document.title = ''
    tested.pressAndHold(list, {
      rows: '.row',
      mayHold: () => mayHold,
      onTap: (row) => {
        document.title += `点${row.textContent}`
      },
      onHold: (row) => {
        document.title += `按${row.textContent}`
      },
    })
  }, mayHold)
}

/**
 * A number lets that many milliseconds pass; y moves the mouse to that height.
 */
type Step = number | 'down' | 'up' | 'right click' | 'Enter' | { readonly y: number }

// The mouse starts at height 50: going to 58 still counts as trembling, 59 ends the press, and
// coming back to 50 does not revive it. 499 ms are a tap and 500 a hold.
test.for<[title: string, steps: Step[], heard: string, selecting?: 'selecting']>([
  ['a tap', ['down', 499, 'up'], '点甲'],
  ['a hold is no tap', ['down', 500, 'up'], '按甲'],
  ['a press that moves is neither', ['down', { y: 59 }, { y: 50 }, 500, 'up'], ''],
  ['a finger trembles', ['down', { y: 58 }, 500, 'up'], '按甲'],
  ['a press that ended holds no more', ['down', 'up', 500], '点甲'],
  ['after a hold the next tap counts', ['down', 500, 'up', { y: 150 }, 'down', 'up'], '按甲点乙'],
  ['a right click asks at once', ['right click', 500], '按甲'],
  ['while rows are selected, a held press is a tap', ['down', 600, 'up'], '点甲', 'selecting'],
  ['while rows are selected, a right click still asks', ['right click'], '按甲', 'selecting'],
  ['the keyboard taps, also after a hold', ['down', 500, 'up', 'Enter'], '按甲点甲'],
])('%s', async ([, steps, heard, selecting], { page }) => {
  // Selecting rows is played by mayHold answering false.
  await listOfTwo(page, !selecting)
  await page.mouse.move(50, 50)
  for (const step of steps) {
    if (step === 'down') await page.mouse.down()
    else if (step === 'up') await page.mouse.up()
    else if (step === 'right click') await page.mouse.click(50, 50, { button: 'right' })
    else if (step === 'Enter') await page.keyboard.press(step)
    else if (typeof step === 'number') await page.clock.runFor(step)
    else await page.mouse.move(50, step.y)
  }
  expect(await page.title()).toBe(heard)
})

// A phone tells of a held finger twice: by the timer and by the event that opens menus, in either order.
test.for([
  [['down', 'menu', 600], '按甲'],
  [['down', 500, 'menu'], '按甲'],
  [['down', 'move', 'menu'], ''],
  [['menu'], ''], // the press itself was swallowed
] as const)('a finger: %s', async ([steps, heard], { page }) => {
  await listOfTwo(page)
  for (const step of steps) {
    if (typeof step === 'number') await page.clock.runFor(step)
    else
      await page.evaluate((step) => {
        const type = { down: 'pointerdown', move: 'pointermove', menu: 'contextmenu' }[step]
        const place = { clientX: 50, clientY: step === 'move' ? 80 : 50 }
        // Events sent by script bring no click after them, so only a hold can be heard here. The
        // touch type matters: a menu without a press is ignored for a finger, while the mouse's
        // right click asks at once.
        const event = new PointerEvent(type, { bubbles: true, pointerType: 'touch', ...place })
        document.querySelector('.row')?.dispatchEvent(event)
      }, step)
  }
  // 按甲 once and not twice shows that the timer and the menu event count as one hold.
  expect(await page.title()).toBe(heard)
})
