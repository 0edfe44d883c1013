/*
 * Checks the feedback record and its classifier against short messages. The record tests go
 * through `recordOf`, which runs the real message pipeline unless a case hands in pipeline results
 * of its own. Two tests alter such results by hand, to get a failed projection or an extra issue
 * beside an otherwise ordinary reading. The last table skips the pipeline and feeds counts, codes
 * and diagnostics straight to the classifier, so that its order of precedence shows. No state is
 * shared between cases beyond constants.
 */
import { expect, test } from 'vitest'
import { runSemanticFormalMessagePipeline } from '../../readings/message-pipeline'
import { projectionFailure } from '../../readings/projection/business-structure'
import {
  classifyRecognitionFeedback,
  createRecognitionFeedbackRecord,
  type ExpectedBusinessStructure,
  type RecognitionFeedbackCase,
  type RecognitionFeedbackOptions,
} from './feedback-record'

/**
 * Fixed id and time make two records of the same text fully equal, which the comparison of whole
 * records below depends on. `options` is spread last, so a case overrides just the fields it is
 * about.
 */
const recordOf = (text: string, options: Partial<RecognitionFeedbackOptions> = {}) =>
  createRecognitionFeedbackRecord(text, { feedbackId: 'case-1', createdAt: '2031-01-31T08:15:30.000Z', ...options })

/**
 * The slash is outside the characters an id may have, so this is refused wherever the codes are
 * looked at.
 */
const codes = { observed: true, reasonCodes: ['a/b'] }

// Several rows carry two malformed values, and the message expected is that of the value checked
// first: feedback id, related ids, time, then diagnostics. In the last row the empty review
// reference is reported, not the bad code beside it. An id of 129 characters is one too long, and
// `a\n` shows that a trailing line break does not slip past the end of the pattern.
test.each<[message: string, options: Partial<RecognitionFeedbackOptions>]>([
  ['feedbackId:invalid-safe-id', { feedbackId: 'a'.repeat(129) }],
  ['feedbackId:invalid-safe-id', { feedbackId: '-a' }],
  ['feedbackId:invalid-safe-id', { feedbackId: 'a\n', relatedFeedbackIds: ['/'] }],
  ['relatedFeedbackId:invalid-safe-id', { relatedFeedbackIds: ['a', '张三'], createdAt: 'yesterday' }],
  ['createdAt:invalid-iso-time', { createdAt: 'yesterday', diagnostics: { nonBusiness: codes } }],
  ['diagnosticReasonCode:invalid-safe-id', { diagnostics: { nonBusiness: codes } }],
  [
    'manualConfirmationReviewReferenceId:invalid-safe-id',
    { diagnostics: { manualConfirmation: { ...codes, reviewReferenceId: '' } } },
  ],
])('refuses with %s', (message, options) => expect(() => recordOf('特码01各10', options)).toThrow(message))

test('ids are kept once, and codes of what was not observed are not looked at', () => {
  // 128 characters is the longest id accepted. The second `b` is dropped and the first keeps its
  // place. The gap was not observed, so its malformed code raises nothing, and the diagnostics
  // stay as an empty object since the caller did give some.
  const { feedbackId, relatedFeedbackIds, diagnostics } = recordOf('01.02', {
    feedbackId: 'a'.repeat(128),
    relatedFeedbackIds: ['b', 'a', 'b'],
    diagnostics: { layerGap: { observed: false, layer: 'scope', reasonCodes: ['a/b'] } },
  })
  expect([feedbackId.length, relatedFeedbackIds, diagnostics]).toEqual([128, ['b', 'a'], {}])
})

test('a message that closed is told by its shape', () => {
  // The length of 12 is ten characters of message plus the carriage return and line feed. The
  // final line feed opens a second, empty line, hence a line count of 2. The stake of 10 goes to
  // each of two numbers, which gives the total of 20.
  const record = recordOf('特码01.02各10\r\n')
  expect(record).toMatchObject({
    sourceShapeSnapshot: {
      sourceLength: 12,
      lineCount: 2,
      canonicalTerms: [{ concept: 'pricing.per-selection', value: 'per-selection' }],
      scope: { clauseCount: 1, issueCodes: [], clauses: [{ relationsLinked: true, selectionEvidenceCount: 2 }] },
      intent: { aggregateState: 'complete', clauses: [{ state: 'closed', pricingState: 'resolved' }] },
      projection: { succeeded: true, structures: [{ itemKinds: ['selection-list'], combinationCounts: [2] }] },
    },
    currentFormalSummary: {
      pendingCount: 0,
      orders: [{ gameplay: '号码', selections: ['01', '02'], amount: 10, totalAmount: 20, combinationCount: 2 }],
    },
    shadowSummary: { classification: 'C-equivalent', reasons: [], formalOrderCount: 1 },
    category: 'capability-missing',
    diagnostics: { classificationFallback: { reasonCode: 'equivalent-without-expected-difference' } },
  })
  // Without an expectation the key itself is left out, not set to undefined.
  expect(record).not.toHaveProperty('expectedBusinessStructure')
})

test('a message that stayed open tells why, without a word of it', () => {
  const record = recordOf('老王家的01.02', { semanticPipelines: [] })
  // An empty list of pipelines counts as none given, so the text is read afresh in both calls.
  expect(record).toEqual(recordOf('老王家的01.02'))
  expect(record).toMatchObject({
    currentFormalSummary: { orderCount: 0, pendingCount: 1 },
    shadowSummary: { classification: 'A-scoped-intent-unable-to-express' },
    category: 'intent-incomplete',
  })
  expect(record.shadowSummary.reasons).toContain('missing-amount')
  expect(record).not.toHaveProperty('diagnostics')
  expect(JSON.stringify(record)).not.toMatch(/老王|家的/)
})

test('messages are told as one, and one failure is enough', () => {
  const closed = runSemanticFormalMessagePipeline('特码01.02各10')
  const open = runSemanticFormalMessagePipeline('05')
  // The second message keeps its own evidence and issues, and only its projections are replaced by
  // a failure.
  const failed = { ...open, projections: [projectionFailure('pricing-incomplete')] }
  // The order of the first message stays counted although the whole no longer succeeds.
  const { sourceShapeSnapshot, shadowSummary } = recordOf('特码01.02各10\n05', { semanticPipelines: [closed, failed] })
  expect(sourceShapeSnapshot).toMatchObject({
    scope: { clauseCount: 2, issueCodes: ['missing-amount'] },
    intent: { aggregateState: 'partial', allClausesClosed: false },
    projection: { succeeded: false, businessItemCount: 1, failureReasons: ['pricing-incomplete'] },
  })
  // Codes from projections come before those of scope and clauses, and a code found in several
  // places is listed once.
  expect(shadowSummary.reasons).toEqual(['pricing-incomplete', 'missing-amount'])
})

const pair = (...selections: readonly string[]): ExpectedBusinessStructure['items'][number] => ({
  gameplay: '二连肖',
  selections,
  groupingKind: 'fixed-groups',
  amount: 10,
  totalAmount: 10,
})

// Items are compared place by place, so swapped groups fail as surely as a missing one. The
// grouping may be named by the item's own kind, `fixed-group`, as well as by the plural. A
// `combinationSize` can be met only by an item of kind `system-combination`.
test.each<[expectation: string, isMet: boolean, items: ExpectedBusinessStructure['items']]>([
  ['both groups', true, [pair('鼠', '牛'), pair('虎', '兔')]],
  ['kind of the item', true, [{ ...pair('鼠', '牛'), groupingKind: 'fixed-group' }, pair('虎', '兔')]],
  ['one group', false, [pair('鼠', '牛')]],
  ['another order', false, [pair('虎', '兔'), pair('鼠', '牛')]],
  ['another stake', false, [pair('鼠', '牛'), { ...pair('虎', '兔'), amount: 20 }]],
  ['a combination', false, [pair('鼠', '牛'), { ...pair('虎', '兔'), combinationSize: 2 }]],
])('expected: %s', (_, isMet, items) => {
  const { category, diagnostics } = recordOf('二连肖鼠牛、虎兔各10', { expectedBusinessStructure: { items } })
  expect(category).toBe(isMet ? 'capability-missing' : 'business-structure-mismatch')
  // No diagnostics are passed in, so what appears here is the fallback note, added when the
  // reading succeeds and meets the expectation.
  expect(diagnostics !== undefined).toBe(isMet)
})

test('a price that the words tell is no gap, though the clauses may lack it', () => {
  const withIssue = (text: string) => {
    const pipeline = runSemanticFormalMessagePipeline(text)
    const issue = { code: 'missing-amount', coreRelationFact: true, evidenceTokenIds: [], clauseIds: [] } as const
    // The issue is added after the pipeline has run, so bundles and projections remain those of
    // the plain text.
    const scope = { ...pipeline.scope, issues: [...pipeline.scope.issues, issue] }
    return recordOf(text, { semanticPipelines: [{ ...pipeline, scope }] })
  }
  const told = withIssue('特码01.02各10')
  expect(told.sourceShapeSnapshot.scope.issueCodes).toEqual(['missing-amount'])
  expect(told.sourceFingerprint).toEqual(recordOf('特码01.02各10').sourceFingerprint)
  // Here no price word is followed by a number, so the same added issue does count and changes the
  // fingerprint.
  expect(withIssue('特码01').sourceFingerprint.intentGap).not.toBe(recordOf('特码01').sourceFingerprint.intentGap)
})

test('cases are equal by what they say, not by how it is written', () => {
  const { deduplication, rawShape } = recordOf('特码01.02各10').sourceFingerprint
  const respaced = recordOf('特码 01.02各10').sourceFingerprint
  expect(respaced.deduplication).toBe(deduplication)
  expect(respaced.rawShape).not.toBe(rawShape)
  expect(recordOf('特码01.02各20').sourceFingerprint.deduplication).not.toBe(deduplication)
  expect(recordOf('特码01.03各10').sourceFingerprint.deduplication).not.toBe(deduplication)
})

const A = 'A-scoped-intent-unable-to-express'
const B = 'B-scoped-complete-projection-missing'
const F = 'F-manual-confirmation-required'
const gap = (layer: string) => ({ layerGap: { observed: true, layer, reasonCodes: [] } }) as const
const confirmed = {
  manualConfirmation: {
    observed: true,
    reviewReferenceId: 'review-1',
    reasonCodes: ['gameplay-ambiguous'],
  },
} as const

// Rows often set two things at once to show which one wins: an amount conflict beats a layer gap,
// a layer gap beats classification B, and A beats a mismatch. A layer that is not known falls
// through to the later rules.
test.each<[category: string, input: Partial<RecognitionFeedbackCase>]>([
  ['non-business-content', { diagnostics: { nonBusiness: { observed: true, reasonCodes: [] } } }],
  ['amount-boundary-error', { shadowReasons: ['x-pricing-basis-conflict-y'], diagnostics: gap('scope') }],
  ['scope-binding-error', { diagnostics: gap('scope') }],
  ['capability-missing', { diagnostics: gap('canonical') }],
  ['intent-incomplete', { shadowClassification: B, diagnostics: gap('intent') }],
  ['capability-missing', { shadowClassification: B, diagnostics: gap('elsewhere') }],
  ['capability-missing', { shadowClassification: A, evidenceCount: 0 }],
  ['capability-missing', { shadowClassification: A, canonicalCount: 0, scopeClauseCount: 0 }],
  ['scope-binding-error', { shadowClassification: A, scopeClauseCount: 0 }],
  ['intent-incomplete', { shadowClassification: A, hasExpectedBusinessMismatch: true }],
  ['business-structure-mismatch', { shadowClassification: F, hasExpectedBusinessMismatch: true }],
  ['manual-confirmation-correct', { shadowClassification: F, diagnostics: confirmed }],
  ['scope-binding-error', { shadowClassification: F, shadowReasons: ['pricing-incomplete'] }],
  ['intent-incomplete', { shadowClassification: F, shadowReasons: ['gameplay-ambiguous'] }],
  ['capability-missing', { shadowReasons: ['pricing-incomplete'] }],
])('%s: %j', (category, input) => {
  // Taken alone, this matches no row of the category table and ends in the fallback, so each
  // result comes from what `input` adds.
  const plain: RecognitionFeedbackCase = {
    shadowClassification: 'C-equivalent',
    evidenceCount: 1,
    canonicalCount: 1,
    scopeClauseCount: 1,
    shadowReasons: [],
    hasExpectedBusinessMismatch: false,
  }
  expect(classifyRecognitionFeedback({ ...plain, ...input })).toBe(category)
})
