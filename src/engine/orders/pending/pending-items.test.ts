import { expect, test } from 'vitest'
import type { ClassifiedMessage } from '../../recognition/session-records'
import { createManualOrderDrafts } from './manual-order-drafts'
import { blockingItemAnchorIndex, pendingNavigationItems, pendingOf } from './pending-items'
import { messageAt, sessionOf } from './sessions-for-tests'

function pendingIn(text: string, ...classified: readonly ClassifiedMessage[]) {
  const session = sessionOf(text, { classified })
  return pendingOf(createManualOrderDrafts(session), session, text)
}

test('a stretch of text is one item for each sender', () => {
  const text = '05x'
  const items = pendingIn(
    text,
    messageAt(text, text),
    messageAt(text, text),
    messageAt(text, text, { nickname: ' 阿芳 ' }),
  )
  expect(items.map(({ nickname }) => nickname)).toEqual(['老王', '阿芳'])
})

test('a word that keeps two orders open is asked about once, with both of them in sight', () => {
  const text = '平特虎07/平尾2尾'
  const [item, ...others] = pendingIn(
    text,
    messageAt(text, '/', { reviewGroupId: '1', businessSourceRange: { start: 0, end: 6, line: 1 } }),
    messageAt(text, '/', { reviewGroupId: '2', businessSourceRange: { start: 5, end: text.length, line: 1 } }),
  )
  expect(others).toEqual([])
  expect(item).toMatchObject({ sourceText: '/', presentation: { text } })
})

test('one item asks all that is asked about its stretch', () => {
  const text = '05 58各10；06 66各10'
  const asked = ['58', '66'].map((words) => {
    const issueSourceStart = text.indexOf(words)
    const issue = { issueText: words, issueSourceStart, issueSourceEnd: issueSourceStart + words.length }
    return messageAt(text, text, { ...issue, reviewGroupId: words })
  })
  const items = pendingIn(text, ...asked)
  expect(items.map(({ review }) => review.issues.map(({ sourceRange: { start } }) => start))).toEqual([[3, 12]])
})

test('the places of an item are those of the shown text', () => {
  const text = '好的\n老王：特码05x各10'
  const [item] = pendingIn(
    text,
    messageAt(text, '05x', { businessSourceRange: { start: 3, end: text.length, line: 2 } }),
  )
  expect(item).toMatchObject({ start: 8, end: 11, sourceText: '05x', sourceRange: { start: 8, end: 11, line: 2 } })
  expect(item?.presentation).toMatchObject({
    text: '特码05x各10',
    sourceRange: { start: 6, end: 14 },
    issueRange: { start: 8, end: 11 },
  })
})

test('a text that is shown in other words has no place', () => {
  const text = '老王：05各10\n好'
  const business = { businessSourceRange: { start: 0, end: 8, line: 1 } }
  const [item] = pendingIn(text, messageAt(text, '老王', { ...business, issueText: '老王' }))
  expect(item?.presentation).toMatchObject({ text: '老王', sourceRange: null, issueRange: null })
})

const stops = (text: string, ...questions: readonly ClassifiedMessage[]) =>
  pendingNavigationItems(text, pendingIn(text, ...questions))

const ask = (text: string, words: string, reviewReason = `“${words}”无法识别`) =>
  messageAt(text, words, { reviewReason })

test('a question is found again after the text was edited', () => {
  const before = '老王：\n05x\n06y'
  const [, active] = stops(before, ask(before, '05x'), ask(before, '06y'))

  const moved = '小丽：\n07z\n\n老王：\n05x\n06y'
  const movedStops = stops(moved, ask(moved, '07z'), ask(moved, '05x'), ask(moved, '06y'))
  expect(movedStops[blockingItemAnchorIndex(active, movedStops)]?.start).toBe(moved.indexOf('06y'))

  const reworded = '老王：\n05x\n06yy'
  const rewordedStops = stops(reworded, ask(reworded, '05x'), ask(reworded, '06yy'))
  expect(rewordedStops[blockingItemAnchorIndex(active, rewordedStops)]?.start).toBe(reworded.indexOf('06yy'))
})

test('where a question is gone, the next step leads to the one behind it', () => {
  const text = '老王：\n05x\n06y\n07z'
  const [first, second, third] = ['05x', '06y', '07z'].map((words) => messageAt(text, words))
  if (!first || !second || !third) throw new Error('Three questions')
  const [active] = stops(text, second)
  expect(blockingItemAnchorIndex(active, stops(text, first, third))).toBe(0)
  expect(blockingItemAnchorIndex(active, stops(text, third))).toBe(-1)
  expect(blockingItemAnchorIndex(undefined, stops(text, first))).toBe(-1)
})

test('equal questions are counted, and the items of the ledger may say little', () => {
  const item = { start: 4, end: 6, reasonCode: 'voice' }
  const [one, two] = pendingNavigationItems('constructor：\n05', [item, item])
  expect(one).toMatchObject({ start: 4, end: 6, pendingIndex: 0, issueIndex: 0 })
  expect(one?.runtimeKey).not.toBe(two?.runtimeKey)
  expect(one?.sourceIdentity).not.toBe(two?.sourceIdentity)
})
