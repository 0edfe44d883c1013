/*
 * Submits batches by double tap in a real browser page and checks what is left in the editor, what
 * the host has stored, and what the user was told. The clock is stopped, so frames, delays and
 * storage answers move on only when a test runs it forward. To force a rare order of events, tests
 * exchange a function of the running page or host, such as the worker's submit or the storage
 * request, and then tap as usual.
 */
import type { JSHandle, Page } from 'playwright-core'
import { expect } from 'vitest'
import type { PendingItem } from '../../engine/orders/wire-records'
import { type AnswersForTests, orderForTests } from '../../ledger/engine-access/engine-for-tests'
import { chromiumTest, stopClock } from '../controls/chromium-for-tests'
import type { EntryForTests } from './entry-for-tests'

/**
 * Exists only inside the page, so it can be used in callbacks given to evaluate and not in the
 * test's own code.
 */
declare const tested: typeof import('./entry-for-tests')

const test = chromiumTest('src/ui/entry/entry-for-tests.ts')

const TEXT = '特码01各10'

const HALF_CLEAR = '甲:\n特码01各10\n特码52各10'
/**
 * The offsets count from the start of HALF_CLEAR: the heading with its line break takes 0 to 2,
 * the first order 3 to 9, its line break 10, and the unclear order 11 up to but not including 18.
 * They have to move along if that text changes.
 */
const QUESTION = {
  ...{ id: 'question', groupId: 'message-0', groupOrderIndex: 2, nickname: '甲', start: 11, end: 18 },
  ...{ sourceText: '特码52各10', reason: '52不在01至49内', reasonCode: 'invalid-number' },
} as unknown as PendingItem

const EDITED = `${TEXT}\n特码02各20`

const ANSWERS: AnswersForTests = {
  [EDITED]: { orders: [orderForTests()] },
  [TEXT]: { orders: [orderForTests()] },
  [HALF_CLEAR]: { orders: [orderForTests({ start: 3 })], pending: [QUESTION] },
}

/** The screen with the text in it, read. */
async function open(page: Page, text = TEXT): Promise<JSHandle<EntryForTests>> {
  await stopClock(page)
  const entry = await page.evaluateHandle((answers) => tested.openEntry(answers), ANSWERS)
  await page.locator('#source').fill(text)
  await page.clock.runFor(200)
  return entry
}

/**
 * A click from script does not wait for the button to become enabled, as a locator would. Its
 * detail is 0, so the submission treats it like a press from the keyboard.
 */
const tap = (page: Page) => page.evaluate(() => document.getElementById('submitMain')?.click())

/**
 * No time passes between the two on the stopped clock, so they count as a double tap.
 */
async function tapTwice(page: Page): Promise<void> {
  await tap(page)
  await tap(page)
}

/**
 * Counts the orders in the host's copy of the workspace, so an order that is only on the page does
 * not count as booked.
 */
const outcome = (entry: JSHandle<EntryForTests>) =>
  entry.evaluate(({ port, stored, told, failures }) => ({
    text: port.sourceText(),
    booked: stored().ledger.orders.length,
    toast: told.at(-1),
    failures,
  }))

// The limit itself still counts as a double tap, and one millisecond more makes the second tap a
// first one again. In the last case 500 ms would be soon enough, but the typed space raises the
// source revision, and both taps must have seen the same one.
test.for([
  [1200, '', '已提交1条原单'],
  [1201, '', '请再点一次确认提交'],
  [500, ' ', '请再点一次确认提交'],
] as const)('two taps %i ms apart, with "%s" typed between them: %s', async ([apartMs, typed, toast], { page }) => {
  const entry = await open(page)
  await tap(page)
  // Done in the timing cases too, which shows that moving the caret alone does not undo the first
  // tap.
  await page.locator('#source').press('End')
  if (typed) await page.keyboard.type(typed)
  await page.clock.runFor(apartMs)
  await tap(page)
  await page.clock.runFor(100)
  expect((await outcome(entry)).toast).toBe(toast)
})

test('while it runs nothing can be typed or tapped; then the editor is free for the next batch', async ({ page }) => {
  const entry = await open(page)
  await tapTwice(page)
  const controls = () =>
    page.evaluate(() => [
      document.getElementById('submitMain')?.textContent,
      document.getElementById('submitMain')?.hasAttribute('disabled'),
      document.getElementById('source')?.isContentEditable,
    ])
  // The submission is still waiting for its first frame here, so this is the state that the second
  // tap sets at once.
  expect(await controls()).toEqual(['正在提交', true, false])
  await page.clock.runFor(100)
  expect(await controls()).toEqual(['双击提交', false, true])
  expect(await outcome(entry)).toEqual({ text: '', booked: 1, toast: '已提交1条原单', failures: [] })

  // The same text again, well within 1200 ms of the booking. The taps are not swallowed as
  // leftover tapping because filling the editor raises the revision, and the order is not taken
  // for a repeat because the batch has a new id.
  await page.locator('#source').fill(TEXT)
  await tapTwice(page)
  await page.clock.runFor(100)
  expect((await outcome(entry)).booked).toBe(2)
})

test('what is not clear stays in the editor, tied to its message', async ({ page }) => {
  const entry = await open(page, HALF_CLEAR)
  await tapTwice(page)
  await page.clock.runFor(100)
  // The booked line is gone, but the heading stays, so that the leftover line still has its
  // sender.
  expect(await outcome(entry)).toEqual({ text: '甲:\n特码52各10', booked: 1, toast: '已提交1条原单', failures: [] })
  expect(await entry.evaluate(({ page }) => page.state.draftContinuation?.retained)).toBe('甲:\n特码52各10')
})

test('a text that is cleared while the worker prepares it is not booked', async ({ page }) => {
  const entry = await open(page)
  await entry.evaluate(({ page }) => {
    const { submit } = page.recognition
    const clearing: typeof submit = async (...request) => {
      // The clear comes after the worker has answered and before the answer is checked. The text
      // then differs from that of the command, and nothing goes on to be saved.
      const answer = await submit(...request)
      document.getElementById('entryClear')?.click()
      return answer
    }
    // The submission looks up page.recognition when it prepares, so an exchange made before the
    // taps takes effect.
    Object.assign(page, { recognition: { ...page.recognition, submit: clearing } })
  })
  await tapTwice(page)
  await page.clock.runFor(100)
  // The toast is still that of the first tap, because a stale preparation is reported as a failure
  // without telling the user anything.
  expect(await outcome(entry)).toEqual({
    ...{ text: '', booked: 0, toast: '请再点一次确认提交' },
    failures: ['submit stale-preparation'],
  })
})

test.for([
  [TEXT, ''],
  [HALF_CLEAR, '甲:\n特码52各10'],
])('while "%s" is saved, nothing is pasted over or among what may come back', async ([saved, left], { page }) => {
  const entry = await open(page, saved)
  await entry.evaluate(({ host, clipboard }) => {
    // The host takes 1000 ms, so the buttons pressed at 500 ms fall into the middle of the save,
    // and the 2000 ms after that let it finish.
    host.delayMs = 1000
    clipboard.text = '特码02各20'
  })
  await tapTwice(page)
  await page.clock.runFor(500)
  await page.locator('#entryClear').click()
  await page.locator('#entryPaste').click()
  await page.clock.runFor(2000)
  // The paste button says that a submission is running, and the toast of the booking then replaces
  // that message.
  expect(await outcome(entry)).toEqual({ text: left, booked: 1, toast: '已提交1条原单', failures: [] })
  expect(await entry.evaluate(({ page }) => page.state.draftContinuation?.retained ?? '')).toBe(left)
})

test('the next chat does not come behind leftovers, pasted or read from a picture', async ({ page }) => {
  const entry = await open(page, HALF_CLEAR)
  await tapTwice(page)
  await page.clock.runFor(100)
  await page.locator('#source').press('Control+End')
  const paste = (text: string) =>
    page.locator('#source').evaluate((source, text) => {
      const clipboardData = new DataTransfer()
      clipboardData.setData('text/plain', text)
      // A paste event made by script inserts nothing by itself, so whatever appears in the editor
      // was put there by the page's own handler.
      source.dispatchEvent(new ClipboardEvent('paste', { clipboardData, bubbles: true, cancelable: true }))
    }, text)
  // Three ways in which another chat can begin: a name with a colon, a name with a time, and blank
  // lines with no name at all. Joined to the leftovers, such a text could be read as part of 甲's
  // message.
  for (const chat of ['乙:\n特码02各20', '乙 20:12\n特码02各20', '\n\n特码02各20']) {
    await paste(chat)
    const toast = '请先清空原文，避免覆盖未提交内容'
    expect(await outcome(entry)).toMatchObject({ text: '甲:\n特码52各10', toast })
  }
  await page.evaluate(() => {
    // Answers at once, with the draft it was given and another sender's chat behind it.
    const choose = (draft: string, ticket: string) =>
      globalThis.__vorlikVisionApply?.(ticket, `${draft}\n\n乙:\n特码02各20`)
    globalThis.VorlikVision = { enabled: () => true, choose, settings: () => {} }
  })
  await page.locator('#entryImage').click()
  expect((await outcome(entry)).text).toBe('甲:\n特码52各10')

  // A piece that goes on in the same line belongs to the same message, so it is let in.
  await paste('，02各20')
  expect((await outcome(entry)).text).toBe('甲:\n特码52各10，02各20')
})

const TAKEN_UP = '数据已变化，已载入最新数据，请再试一次'

test('when someone else has written, the next try is booked beside it', async ({ page }) => {
  const entry = await open(page)
  // Goes straight into the host's storage, so the page saves from a baseline that is no longer
  // current and gets a conflict.
  await entry.evaluate(({ overwrite }) => overwrite({ riskLimits: { 新澳门六合彩: 100 } }))
  await tapTwice(page)
  await page.clock.runFor(100)
  expect(await outcome(entry)).toEqual({ text: TEXT, booked: 0, toast: TAKEN_UP, failures: ['submit conflict'] })

  await tapTwice(page)
  await page.clock.runFor(100)
  expect(await outcome(entry)).toMatchObject({ text: '', booked: 1, toast: '已提交1条原单' })
  // The booking must keep the other writer's change and not put the page's older state over it.
  expect(await entry.evaluate(({ stored }) => stored().riskLimits)).toEqual({ 新澳门六合彩: 100 })
})

const NOT_WRITTEN = '本机存储不可写，本次未保存，请检查存储空间或权限后重试'
const BOOKED = '已提交，无需重复操作'
const CHANGED = '这段原文的订单已经入账，之后又有改动；请核对原单，清空后只录入新增内容'

// What the user does between the failure and the next try.
test.for<[what: string, text: string, change: (page: Page) => Promise<unknown>, left: string, toasts: string[]]>([
  ['nothing', TEXT, async () => {}, '', [BOOKED]],
  ['clears and pastes it again', TEXT, (page) => fillAnew(page, TEXT), '', [BOOKED]],
  ['edits it', TEXT, (page) => page.locator('#source').fill(EDITED), EDITED, [CHANGED]],
])(
  'a save that arrives after its failure was told is not booked a second time: the user does %s',
  async ([_what, text, change, left, toasts], { page }) => {
    const entry = await open(page, text)
    await entry.evaluate(({ host }) => {
      const { requestStorage } = host
      const failing: typeof requestStorage = (id, request) => {
        // The real function is put back first, so only this one request fails and the next try
        // reaches the host normally.
        Object.assign(host, { requestStorage })
        host.page.receiveStorage?.({ id, ok: false, code: 'storage-full', reason: '空间不足' })
        // The write takes place 50 ms after the page was told that it failed. From then on the
        // host has the order and the page does not know it.
        setTimeout(() => host.invoke(request), 50)
      }
      Object.assign(host, { requestStorage: failing })
    })
    await tapTwice(page)
    await page.clock.runFor(200)
    expect(await outcome(entry)).toMatchObject({ text, toast: NOT_WRITTEN, booked: 1 })

    await change(page)
    await page.clock.runFor(200)
    for (const toast of toasts) {
      // One double tap is enough for the unchanged text: the save meets a conflict, the newer
      // state shows the batch as booked, and the submission runs again by itself and finds nothing
      // to insert. The edited text is refused instead, since its batch is booked with other
      // content.
      await tapTwice(page)
      await page.clock.runFor(200)
      expect(await outcome(entry)).toMatchObject({ toast, booked: 1 })
    }
    expect((await outcome(entry)).text).toBe(left)
  },
)

/**
 * The pause lets the page deal with the empty editor before the same text returns, so this is a
 * real clearing and not one single change.
 */
async function fillAnew(page: Page, text: string): Promise<void> {
  await page.locator('#source').fill('')
  await page.clock.runFor(200)
  await page.locator('#source').fill(text)
}

test('when the worker fails, the text stays and the user hears of it', async ({ page }) => {
  const entry = await open(page)
  // With the worker gone the submission is rejected, which takes another path than an answer that
  // refuses.
  await entry.evaluate(({ page }) => page.recognition.destroy())
  await tapTwice(page)
  await page.clock.runFor(100)
  expect(await outcome(entry)).toMatchObject({ text: TEXT, failures: ['submit worker-failed'] })
  expect(await page.locator('#recognized').textContent()).toContain('提交未完成，原文已保留；请核对订单后再操作。')
})

test('a refused text is read even when its submission came before the result', async ({ page }) => {
  const entry = await open(page)
  await entry.evaluate(({ page, port }) => {
    const { submit } = page.recognition
    const overtaking: typeof submit = (...request) => {
      // Starts a reading just before the submission that ends it. After the refusal the page has
      // to ask for a reading again, or this text would never get a result.
      port.recognizeNow()
      return submit(...request)
    }
    Object.assign(page, { recognition: { ...page.recognition, submit: overtaking } })
    const source = document.getElementById('source')
    // The text is changed by script in one go, with no time run afterwards, so its delayed reading
    // has not begun when the taps come.
    source?.blur()
    source?.replaceChildren('特码')
    source?.dispatchEvent(new Event('input'))
  })
  await tapTwice(page)
  await page.clock.runFor(300)
  expect(await outcome(entry)).toMatchObject({ text: '特码', toast: '没有可提交的已识别订单' })
  // The draft shows that the text was read after the refusal, which the toast alone would not
  // prove.
  expect(await entry.evaluate(({ page }) => page.state.draft)).toBe('特码')
})
