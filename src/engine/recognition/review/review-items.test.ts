/*
 * Checks how findings become the items a user sees: merging, choice of words, surrounding business
 * text and linked orders. The collector is mocked, so each test first tells `findIssues` what to
 * return and then runs real recognition results or hand-made clauses through `pendingClassified`.
 * `itemsOf` adds the normalising step and shares one text, its orders and its line resolver among
 * the tests. The last test compares this path with the one that renders from a stored context.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import type { SemanticClauseOutcome, SemanticRecognitionPipeline } from '../recognition-records'
import { recognised } from '../results-for-tests'
import { mapSemanticFormalOrdersWithTrace } from '../session/order-mapping'
import { createSemanticSourceLineResolver } from '../source-positions'
import { atomicReviewIssues } from './issue-collection'
import type { AtomicReviewIssue, ReviewIssueCode } from './review-frames'
import {
  createSemanticPendingDiagnosticContextIndex,
  normalizePendingClassified,
  pendingClassified,
  renderSemanticPendingDiagnosticMessage,
} from './review-items'

// What the checks find is said by each test.
vi.mock('./issue-collection', () => ({ atomicReviewIssues: vi.fn() }))
const findIssues = vi.mocked(atomicReviewIssues)
// Clears both the answers and the recorded calls; the software fault test counts on seeing its own
// calls only.
beforeEach(() => {
  findIssues.mockReset()
})

/**
 * The sign = stands here twice, at 4 and at 16, and `indexOf` finds the first, so a finding on =
 * lies right before 05.
 */
const text = '三中三 =05.06各10，07=08'

const issueAt = (words: string, reasonCode: ReviewIssueCode, prompt = '请确认'): AtomicReviewIssue => {
  const sourceStart = text.indexOf(words)
  return { sourceStart, sourceEnd: sourceStart + words.length, reasonCode, kind: '无法识别', prompt }
}

/** A clause at these words of one message that stays open. */
function failedAt(words: string, changed: Partial<SemanticClauseOutcome> = {}): SemanticClauseOutcome {
  // The words must occur in `text`, or the start becomes -1. The message begins at 0, so places in
  // the message and in the text are the same.
  const start = text.indexOf(words)
  return {
    clauseId: `clause-${words}`,
    sourceMessageId: 'message',
    sourceMessageGroupId: 'group',
    sourceMessageRange: { start: 0, end: text.length },
    sourceRange: { start, end: start + words.length },
    region: '待确认',
    nickname: '甲',
    projection: { ok: false, reasonCodes: [] },
    ...changed,
  }
}

/**
 * Fits `text` only; tests with a chat of their own build their own resolver.
 */
const lineNumber = createSemanticSourceLineResolver(text)

/** An order of the same message, behind all that is asked about. */
const orders = mapSemanticFormalOrdersWithTrace(recognised('01各5')).orders.map((order) => ({
  ...order,
  sourceLine: 1,
  sourceText: '01各5',
  groupId: 'group',
  sourceStart: text.length,
  sourceEnd: text.length + 4,
}))

/**
 * Hands the given clauses in place of the recognised ones; `changed` can replace further parts of
 * the pipeline.
 */
function itemsOf(clauses: readonly SemanticClauseOutcome[], changed: Partial<SemanticRecognitionPipeline> = {}) {
  const result = recognised(text, { clauses, ...changed })
  return normalizePendingClassified(result, pendingClassified(result, text, orders, lineNumber), text, lineNumber)
}

test('copies of a clause ask once, clauses at other places for themselves', () => {
  // All three clauses get the same finding, so only their own places can keep them apart. The
  // copies cover 4 to 13 and 5 to 13: they differ in start and id, yet count as one.
  findIssues.mockReturnValue([issueAt('各10', 'missing-amount')])
  const copies = [failedAt('=05.06各10', { clauseId: 'one' }), failedAt('05.06各10', { clauseId: 'two' })]
  const [item, ...others] = itemsOf([...copies, failedAt('07=08', { clauseId: 'three' })])

  const business = (words: string) => ({ start: text.indexOf(words), end: text.indexOf(words) + words.length, line: 1 })
  // The first copy gives the id and the wider range. The orders are linked although they begin
  // behind the clause, at the end of the text; they carry the same group id.
  expect(item).toMatchObject({
    reviewGroupId: 'one',
    businessSourceRange: business('=05.06各10'),
    linkedOrderIds: orders.map(({ id }) => id),
  })
  expect(others.map(({ reviewGroupId }) => reviewGroupId)).toEqual(['three'])
})

test('a question about the draw shows the draws beside the order', () => {
  const chat = '01各10老澳，香港\n02各5'
  // Each finding covers exactly its clause, so any draw shown outside the clause was added
  // afterwards.
  findIssues.mockImplementation(({ sourceRange: { start, end } }) => [
    { sourceStart: start, sourceEnd: end, reasonCode: 'region-conflict', kind: '无法识别' },
  ])
  const items = pendingClassified(recognised(chat), chat, [], createSemanticSourceLineResolver(chat))
  const shown = items.map(({ businessSourceRange: { start, end } }) => chat.slice(start, end))
  // The draws between the two orders stand beside both, so they appear in both items, even across
  // the line break.
  expect(shown).toEqual(['01各10老澳，香港', '老澳，香港\n02各5'])
})

test('numbers in words are asked about whole', () => {
  const chat = '四十九、十八、零五'
  // The finding covers 零 alone, at 7 to 8; the item must widen it to 零五, while the business range
  // takes in the whole list.
  findIssues.mockReturnValue([{ sourceStart: 7, sourceEnd: 8, reasonCode: 'missing-amount', kind: '无法识别' }])
  const [item] = pendingClassified(recognised(chat), chat, [], createSemanticSourceLineResolver(chat))
  expect(item).toMatchObject({ issueText: '零五', businessSourceRange: { start: 0, end: chat.length } })
})

test.each([
  [
    'the longer of two overlapping questions that say the same',
    [issueAt('05', 'missing-amount'), issueAt('05.06', 'missing-amount')],
    ['05.06'],
  ],
  [
    'both when they say different things',
    [issueAt('05', 'missing-amount', '几号'), issueAt('05.06', 'missing-amount')],
    ['05.06', '05'],
  ],
  [
    'no sign beside a number that is in question itself',
    [issueAt('=', 'semantic-ambiguity'), issueAt('05', 'invalid-number-token')],
    ['05'],
  ],
  [
    'a sign that stands elsewhere',
    [issueAt('=', 'semantic-ambiguity'), issueAt('06', 'invalid-number-token')],
    ['06', '='],
  ],
] as const)('what is asked: %s', (_, issues, asked) => {
  // The expected lists fix the order too, which is not text order: 06 comes before the = that
  // stands ahead of it.
  findIssues.mockReturnValue(issues)
  expect(itemsOf([failedAt('=05.06各10')]).map(({ issueText }) => issueText)).toEqual(asked)
})

test('the business of a question reaches back to its play', () => {
  const { clauses } = recognised(text).pipeline
  const diagnostic = clauses.find(({ failureDiagnostic }) => failureDiagnostic)?.failureDiagnostic
  if (!diagnostic) throw new Error('a failed clause expected')
  // A real diagnostic supplies the other fields; only the owned range is replaced. It runs from 0
  // to 14, past the comma, whereas the clause itself starts at 5.
  const failureDiagnostic = { ...diagnostic, ownedSourceRange: { start: 0, end: text.indexOf('，') + 1 } }

  findIssues.mockReturnValue([issueAt('10', 'non-positive-amount')])
  const items = itemsOf([failedAt('05.06各10', { failureDiagnostic })])
  const businessTexts = items.map(({ businessSourceRange: { start, end } }) => text.slice(start, end))
  expect(businessTexts).toEqual(['三中三 =05.06各10，'])
})

test('only a single failed clause is put down to a fault of the software', () => {
  // Only the arguments passed to the collector matter here, so it finds nothing.
  findIssues.mockReturnValue([])
  const conflict = { contradictoryMessages: [{ sourceStart: 0, sourceEnd: 1 }] }
  itemsOf([failedAt('05')], conflict)
  itemsOf([failedAt('05'), failedAt('07')], conflict)
  // One call per clause: the first run gives true, the second gives false for both of its clauses,
  // since the conflict cannot be pinned on either.
  expect(findIssues.mock.calls.map(([, , , , isSoftwareFault]) => isSoftwareFault)).toEqual([true, false, false])
})

test('a message that is told again from its context gives the same items', () => {
  // The clause id and the surface of every token are written into the finding, so the comparison
  // below also fails if the stored context loses or reorders frames.
  findIssues.mockImplementation((clause, _, frames, surfaceOfToken) => [
    {
      ...issueAt('05', 'missing-amount'),
      detailReasonCodes: [clause.clauseId, ...Array.from(frames.keys(), (id) => `${surfaceOfToken(id)}`)],
    },
  ])
  const result = recognised(text)
  const failed = result.pipeline.clauses.filter(({ projection }) => !projection.ok)
  const contexts = createSemanticPendingDiagnosticContextIndex(result)
  const items = Array.from(contexts.values(), (context) =>
    renderSemanticPendingDiagnosticMessage(context, context.pipeline.clauses, text, []),
  ).flat()

  // Without a failed clause both sides could be empty and the comparison would prove nothing.
  expect(failed.length).toBeGreaterThan(0)
  expect(items).toEqual(
    normalizePendingClassified(result, pendingClassified(result, text, [], lineNumber), text, lineNumber),
  )
})
