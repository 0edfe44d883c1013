/*
 * Shrinks the Chromium viewport as a keyboard would, and checks the height given to the style
 * sheet and the class that marks an open keyboard.
 */
import { expect } from 'vitest'
import { chromiumTest } from './controls/chromium-for-tests'

declare const tested: typeof import('./keyboard-insets')

const test = chromiumTest('src/ui/keyboard-insets.ts')

test('a keyboard is what takes more than 120 px from a field', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 700 })
  await page.evaluate(() => {
    // The editor counts as a field because it is editable; the button takes the focus without
    // being one.
    const editor = Object.assign(document.createElement('div'), { id: 'source', contentEditable: 'plaintext-only' })
    document.getElementById('entry')?.append(editor, document.createElement('button'))
    tested.startKeyboardInsets()
  })
  const seen = () =>
    page.evaluate(async () => {
      // Measuring waits for an animation frame, so the values are read only after two more have
      // begun.
      await new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn)))
      const height = document.documentElement.style.getPropertyValue('--visual-height')
      return [height, document.body.classList.contains('keyboard-open')]
    })
  const resize = async (height: number) => {
    await page.setViewportSize({ width: 390, height })
    return seen()
  }

  expect(await seen()).toEqual(['700px', false])
  await page.focus('#source')
  // 700 - 580 is exactly 120 and not yet a keyboard; at 579 the missing 121 px are.
  expect(await resize(580)).toEqual(['580px', false])
  expect(await resize(579)).toEqual(['579px', true])

  // The window stays small without a field: then this is its height, and a keyboard takes room from that.
  await page.focus('#entry > button')
  expect(await seen()).toEqual(['579px', false])
  await page.focus('#source')
  // Counted from the new height of 579: 459 leaves 120 missing, 458 leaves 121.
  expect(await resize(459)).toEqual(['459px', false])
  expect(await resize(458)).toEqual(['458px', true])
})
