/*
 * Checks how a place in the source is shown, with a bare scrolling paper and a made-up screen
 * instead of the whole entry. open builds both, and locate calls locateSourceRange, waits for the
 * frame in which the scrolling happens, and reports selection, mark, focus, centring and toasts.
 * The tests compare questions, which get the focus, with other labels, which are marked, and then
 * cover answers that belong beside a place and ranges outside the text.
 */
import type { JSHandle, Page } from 'playwright-core'
import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'
import type { EntryScreen, LocationLabel } from './entry-state'

declare const tested: typeof import('./source-location')

const test = chromiumTest('src/ui/entry/source-location.ts')

/**
 * Sixty lines on either side leave room to scroll, so the place can really reach the middle of a
 * paper 300 px high. The 52 occurs once, at 60 * 8 + 2 = 482.
 */
const TEXT = `${'特码01各10\n'.repeat(60)}特码52各10\n${'特码02各10\n'.repeat(60)}`
const AT = TEXT.indexOf('52')

type Screen = Pick<EntryScreen, 'source' | 'sourcePaper' | 'locatedRange' | 'locatedScrollTop' | 'viewState'> & {
  toasts: string[]
}

const open = (page: Page): Promise<JSHandle<Screen>> =>
  page.evaluateHandle((text) => {
    const sourcePaper = document.createElement('div')
    sourcePaper.style.cssText = 'height: 300px; overflow: auto; white-space: pre-wrap'
    const source = Object.assign(document.createElement('div'), {
      contentEditable: 'plaintext-only',
      textContent: text,
    })
    sourcePaper.append(source)
    document.getElementById('app')?.prepend(sourcePaper)
    const toasts: string[] = []
    const page = { showToast: (toast: string) => toasts.push(toast) }
    // With nothing pending, no issue code is found and the question itself is what gets selected.
    const viewState = { orders: [], pending: [], presentation: { groups: [] } }
    return {
      page,
      toasts,
      source,
      sourcePaper,
      locatedRange: undefined,
      locatedScrollTop: undefined,
      viewState,
    } as never
  }, TEXT)

const locate = (screen: JSHandle<Screen>, start: number, end: number, label: LocationLabel) =>
  screen.evaluate(
    async (screen, [start, end, label]) => {
      tested.locateSourceRange(screen as unknown as EntryScreen, start, end, label)
      // The callback that centres the place was asked for first, so it has run once this frame
      // comes.
      await new Promise(requestAnimationFrame)
      const { source, sourcePaper, locatedScrollTop, toasts } = screen
      // A marked place is measured by its mark, a selected one by the selection.
      const place = source.querySelector('.mark-located') ?? getSelection()?.getRangeAt(0)
      const middle = (part?: Element | Range) => {
        const { top = 0, height = 0 } = part?.getBoundingClientRect() ?? {}
        // Middles are compared, not tops, with 2 px allowed for rounding. The stored
        // locatedScrollTop must match as well, for by it the scroll listener knows a jump that the
        // other side should not follow.
        return top + height / 2
      }
      return {
        selected: String(getSelection()),
        marked: source.querySelector('.mark-located')?.textContent,
        hasFocus: document.activeElement === source,
        isCentred: Math.abs(middle(place) - middle(sourcePaper)) < 2 && locatedScrollTop === sourcePaper.scrollTop,
        toasts,
      }
    },
    [start, end, label] as const,
  )

test('a question is selected to type over, all else is marked; both stand in the middle', async ({ page }) => {
  const screen = await open(page)
  const shown = { isCentred: true, toasts: [] }
  // 52各10 are the 5 characters from AT. A mark leaves the editor without focus, so the keyboard
  // stays down.
  const marked = { ...shown, selected: '', marked: '52各10', hasFocus: false }
  expect(await locate(screen, AT, AT + 5, 'order')).toEqual(marked)
  expect(await locate(screen, AT, AT + 2, 'pending')).toEqual({ ...shown, selected: '52', hasFocus: true })
  expect(await locate(screen, AT, AT + 5, 'nickname')).toEqual(marked)
})

// The item covers 52各10 and the question its 52. A missing amount puts the caret behind the item,
// a wrong group size behind the question, a missing region or sender before the item. Any other
// code selects the 52 itself, so there is no mark and the + replaces it.
test.for([
  ['missing-amount', '特码52各10+\n', '52'],
  ['invalid-group-size', '特码52+各10\n', '52'],
  ['region-ambiguity', '特码+52各10\n', '52'],
  ['missing-sender', '特码+52各10\n', '52'],
  ['unknown-content', '特码+各10\n', undefined],
])('%s: what is missing is typed beside the marked place, not over it', async ([code, typed, marked], { page }) => {
  const screen = await open(page)
  await screen.evaluate(
    ({ viewState }, [start, code]) => {
      // The range of the issue must equal the question exactly, or codeOf finds no code and the 52
      // would be typed over.
      const review = { issues: [{ code, sourceRange: { start, end: start + 2 } }] }
      Object.assign(viewState, { pending: [{ start, end: start + 5, review }] })
    },
    [AT, code] as const,
  )
  expect(await locate(screen, AT, AT + 2, 'pending')).toMatchObject({ hasFocus: true, isCentred: true, marked })
  await page.keyboard.type('+')
  expect(await screen.evaluate(({ source }) => source.textContent)).toContain(typed)
})

test('a place that the text no longer has', async ({ page }) => {
  const screen = await open(page)
  await locate(screen, AT, AT + 2, 'pending')
  // Both offsets are cut to the length of the text, which leaves an empty range. It is refused
  // before anything is redrawn, so the earlier selection stays.
  const { selected, toasts } = await locate(screen, TEXT.length + 1, TEXT.length + 9, 'order')
  expect([selected, toasts]).toEqual(['52', ['未找到对应原文']])
})
