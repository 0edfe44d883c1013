/*
 * Turns a message and what the engine made of it into a feedback record, which describes shapes,
 * codes and orders and sorts the case into a category. The caller's ids, time, expectation and
 * diagnostics are checked first, then the pipeline results of one or more messages are merged into
 * a single set of stages and a single projection. From these come the shape snapshot, the shadow
 * classification with its reasons, the comparison with the expectation and the fingerprints. The
 * category is decided last, because it draws on all but the fingerprints. Nothing here changes the
 * pipeline results it is given.
 */
import type { SemanticEvidence, SemanticEvidenceKind } from '../../evidence/evidence-token'
import { eachOnce } from '../../language/lists'
import { engineStartValues } from '../../numbers/start-values'
import {
  runSemanticFormalMessagePipeline,
  type SemanticFormalMessagePipelineResult,
} from '../../readings/message-pipeline'
import type {
  NormalizedBusinessItem,
  NormalizedScopedBusinessStructure,
} from '../../readings/projection/business-structure'
import { bundleReasonCodes, type ScopedSemanticIntent } from '../../readings/scoped/scoped-intent'
import type { CanonicalEvidenceTerms } from '../../terms/canonical-term'
import { buildRecognitionFeedbackFingerprints } from './feedback-fingerprints'

/** A failed recognition as a case for those who work on the rules. */

export const RECOGNITION_FEEDBACK_SCHEMA_VERSION = 'recognition-feedback-v2'

/**
 * Chosen by `shadowClassification` from the merged result: C when the projection succeeded, F when
 * a clause is ambiguous, B when all clauses closed yet the projection did not succeed, and A for
 * the rest.
 */
type RecognitionShadowClassification =
  | 'C-equivalent'
  | 'F-manual-confirmation-required'
  | 'B-scoped-complete-projection-missing'
  | 'A-scoped-intent-unable-to-express'

type RecognitionFeedbackCategory =
  | 'non-business-content'
  | 'amount-boundary-error'
  | 'scope-binding-error'
  | 'capability-missing'
  | 'intent-incomplete'
  | 'business-structure-mismatch'
  | 'manual-confirmation-correct'

/**
 * What the caller says the message should have become. Items are matched to the found ones by
 * place, so their order matters, and so does the order of selections within each.
 */
export interface ExpectedBusinessStructure {
  readonly items: readonly {
    readonly gameplay: string
    readonly selections: readonly string[]
    /**
     * May name the grouping of the structure, the kind of the item, or the plural of that kind.
     */
    readonly groupingKind: string
    readonly amount: number
    readonly totalAmount: number
    /**
     * Left out, it is not compared. Given, it can be met only by a `system-combination` with the
     * same `chooseCount`.
     */
    readonly combinationSize?: number
    readonly combinationCount?: number
  }[]
}

export interface RecognitionFeedbackOptions {
  readonly feedbackId: string
  readonly relatedFeedbackIds?: readonly string[]
  /**
   * Falls back to the engine's clock when left out.
   */
  readonly createdAt?: string
  readonly expectedBusinessStructure?: ExpectedBusinessStructure
  readonly diagnostics?: {
    /**
     * The layers `scope`, `evidence`, `canonical` and `intent` lead to a category of their own.
     * Any other name matches no row, and the case is judged by the remaining rules.
     */
    readonly layerGap?: { readonly observed: boolean; readonly layer: string; readonly reasonCodes: readonly string[] }
    readonly nonBusiness?: { readonly observed: boolean; readonly reasonCodes: readonly string[] }
    readonly manualConfirmation?: {
      readonly observed: boolean
      readonly reviewReferenceId: string
      readonly reasonCodes: readonly string[]
    }
  }
  /**
   * Results already at hand, one for each message. When they are given, `sourceText` is not read
   * again and serves only for length, line count and fingerprints, so both must belong together.
   */
  readonly semanticPipelines?: readonly SemanticFormalMessagePipelineResult[]
}

/** A failure kept for those who work on the rules. */
export type RecognitionFeedbackRecord = ReturnType<typeof createRecognitionFeedbackRecord>

/** Raises an error when an id or the time is malformed: ids are the only free text that a record holds. */
export function createRecognitionFeedbackRecord(sourceText: string, options: RecognitionFeedbackOptions) {
  // All checks come before the pipeline runs, so malformed input fails without that work. Their
  // order decides which error is raised when several values are bad.
  const feedbackId = safeId(options.feedbackId, 'feedbackId')
  const relatedFeedbackIds = eachOnce(options.relatedFeedbackIds ?? []).map((id) => safeId(id, 'relatedFeedbackId'))
  const createdAt = isoTime(options.createdAt ?? engineStartValues.now().toISOString())
  // A value that cannot be converted to a number becomes NaN, which equals nothing, so such an
  // expectation ends as a mismatch and not as an error.
  const expected = options.expectedBusinessStructure && cleanedExpectation(options.expectedBusinessStructure)
  const givenDiagnostics = options.diagnostics && cleanedDiagnostics(options.diagnostics)

  // An empty list is treated like a missing one. The merging below therefore has at least one
  // pipeline to work on.
  const pipelines = options.semanticPipelines?.length
    ? options.semanticPipelines
    : [runSemanticFormalMessagePipeline(sourceText)]
  const stages = mergedStages(pipelines)
  const projection = mergedProjection(pipelines)

  const snapshot = shapeSnapshot(sourceText, stages, projection)
  const orders = projection.items.map(orderSummary)
  const classification = shadowClassification(stages, projection)
  // A success reports no reasons, even where scope issues remain. Those still show in the
  // snapshot.
  const reasons = projection.succeeded ? [] : shadowReasons(stages, projection)
  // Without an expectation there is no mismatch, whatever the engine found.
  const isMismatch = expected !== undefined && !isAsExpected(expected, projection)
  // The fallback note is for the record alone. The classifier below is given `givenDiagnostics`,
  // so the note cannot influence the category.
  const diagnostics =
    classification === 'C-equivalent' && !isMismatch
      ? { ...givenDiagnostics, classificationFallback: EQUIVALENT_WITHOUT_DIFFERENCE }
      : givenDiagnostics

  // `orders` holds what did project, even when another projection failed, and `pendingCount` is 1
  // for the record as a whole, not per clause. The classifier gets more reasons than the shadow
  // summary shows: issue and clause codes are added, so a success with an `amount-scope-conflict`
  // issue is still filed as `amount-boundary-error`.
  return {
    schemaVersion: RECOGNITION_FEEDBACK_SCHEMA_VERSION,
    feedbackId,
    createdAt,
    updatedAt: createdAt,
    sourceFingerprint: fingerprints(sourceText, stages, projection, snapshot, orders, expected),
    sourceShapeSnapshot: snapshot,
    currentFormalSummary: {
      orderCount: orders.length,
      confirmedOrderCount: orders.length,
      pendingCount: projection.succeeded ? 0 : 1,
      orders,
    },
    shadowSummary: {
      classification,
      reasons,
      scopedClauseCount: stages.clauses.length,
      allClausesClosed: stages.allClausesClosed,
      projectedBusinessItemCount: orders.length,
      formalOrderCount: orders.length,
      mayAffectRecognitionResult: false,
    },
    ...(expected && { expectedBusinessStructure: expected }),
    category: classifyRecognitionFeedback({
      shadowClassification: classification,
      evidenceCount: stages.evidence.length,
      canonicalCount: stages.canonical.length,
      scopeClauseCount: stages.clauses.length,
      shadowReasons: [
        ...reasons,
        ...snapshot.scope.issueCodes,
        ...snapshot.intent.clauses.flatMap(({ reasonCodes }) => reasonCodes),
      ],
      hasExpectedBusinessMismatch: isMismatch,
      diagnostics: givenDiagnostics,
    }),
    status: 'new',
    ...(diagnostics && { diagnostics }),
    review: { required: true, automaticGovernanceApproval: false, history: [] },
    relatedFeedbackIds,
    containsSourceText: false,
    persisted: false,
    mayModifyRecognitionRules: false,
  }
}

const EQUIVALENT_WITHOUT_DIFFERENCE = { readOnly: true, reasonCode: 'equivalent-without-expected-difference' } as const

// What the caller says

function safeId(id: string, field: string): string {
  // One letter or digit, then up to 127 further characters, so an id has 1 to 128. The error names
  // the field and leaves the refused value out.
  if (!/^[A-Za-z0-9][A-Za-z0-9._:-]{0,127}$/.test(id)) throw new Error(`${field}:invalid-safe-id`)
  return id
}

function isoTime(time: string): string {
  // `Date.parse` gives NaN for a string it cannot read, such as `yesterday`. A readable one is
  // returned in the caller's own spelling.
  if (Number.isNaN(Date.parse(time))) throw new Error('createdAt:invalid-iso-time')
  return time
}

/** The expectation comes from outside, perhaps from a form: its values are converted, and nothing else of it is kept. */
const cleanedExpectation = ({ items }: ExpectedBusinessStructure): ExpectedBusinessStructure => ({
  items: items.map(
    ({ gameplay, selections, groupingKind, amount, totalAmount, combinationSize, combinationCount }) => ({
      gameplay: String(gameplay),
      selections: selections.map(String),
      groupingKind: String(groupingKind),
      amount: Number(amount),
      totalAmount: Number(totalAmount),
      ...(combinationSize !== undefined && { combinationSize: Number(combinationSize) }),
      ...(combinationCount !== undefined && { combinationCount: Number(combinationCount) }),
    }),
  ),
})

/** Only what was observed. */
function cleanedDiagnostics({
  layerGap,
  nonBusiness,
  manualConfirmation,
}: NonNullable<RecognitionFeedbackOptions['diagnostics']>) {
  // Codes of all three parts share one field name in the error, so the message does not tell which
  // part was at fault.
  const safeCodes = (codes: readonly string[]) => codes.map((code) => safeId(code, 'diagnosticReasonCode'))
  // Spreading `false` or undefined adds no key, so a part that was not observed vanishes, along
  // with any check of its codes. The classifier looks at whether a part is present, not at its
  // `observed` flag, and relies on this. If nothing was observed, the result is an empty object.
  return {
    ...(layerGap?.observed && {
      layerGap: { observed: true, layer: layerGap.layer, reasonCodes: safeCodes(layerGap.reasonCodes) },
    }),
    ...(nonBusiness?.observed && {
      nonBusiness: { observed: true, readOnly: true, reasonCodes: safeCodes(nonBusiness.reasonCodes) },
    }),
    ...(manualConfirmation?.observed && {
      manualConfirmation: {
        observed: true,
        readOnly: true,
        expectedOutcome: 'manual-confirmation-required',
        reviewReferenceId: safeId(manualConfirmation.reviewReferenceId, 'manualConfirmationReviewReferenceId'),
        reasonCodes: safeCodes(manualConfirmation.reasonCodes),
      },
    }),
  }
}

// What the engine says: the stages of all messages as those of one. Offsets and token ids stay local to their message.

interface MergedStages
  extends Pick<SemanticFormalMessagePipelineResult, 'evidence' | 'canonical'>,
    Pick<SemanticFormalMessagePipelineResult['scope'], 'clauses' | 'pricingBindings' | 'issues' | 'sharedParent'>,
    Pick<ScopedSemanticIntent, 'scopedBundles' | 'allClausesClosed' | 'state'> {}

/**
 * Needs at least one pipeline: for an empty list `every` would be true and the stages would pass
 * for closed.
 */
function mergedStages(pipelines: readonly SemanticFormalMessagePipelineResult[]): MergedStages {
  const [first, ...others] = pipelines
  // Set only when there is exactly one pipeline. Its shared parent and state are then taken as
  // they are. With several messages there is no single parent to speak of, so the key is left out,
  // and the state has to be worked out from all.
  const onlyPipeline = others.length === 0 ? first : undefined
  const sharedParent = onlyPipeline?.scope.sharedParent
  return {
    evidence: pipelines.flatMap(({ evidence }) => evidence),
    canonical: pipelines.flatMap(({ canonical }) => canonical),
    clauses: pipelines.flatMap(({ scope }) => scope.clauses),
    pricingBindings: pipelines.flatMap(({ scope }) => scope.pricingBindings),
    issues: pipelines.flatMap(({ scope }) => scope.issues),
    ...(sharedParent && { sharedParent }),
    scopedBundles: pipelines.flatMap(({ scoped }) => scoped.scopedBundles),
    allClausesClosed: pipelines.every(({ scoped }) => scoped.allClausesClosed),
    state: onlyPipeline?.scoped.state ?? mergedState(pipelines.map(({ scoped }) => scoped.state)),
  }
}

function mergedState(states: readonly ScopedSemanticIntent['state'][]): ScopedSemanticIntent['state'] {
  // One message that is not complete keeps the whole from being complete. Ambiguity outweighs
  // partiality: `complete`, `partial` and `ambiguous` together give `ambiguous`, while `complete`
  // and `partial` give `partial`.
  if (states.every((state) => state === 'complete')) return 'complete'
  return states.includes('ambiguous') ? 'ambiguous' : 'partial'
}

interface MergedProjection {
  readonly succeeded: boolean
  readonly structures: readonly NormalizedScopedBusinessStructure[]
  /** Those of all structures. */
  readonly items: readonly NormalizedBusinessItem[]
  /**
   * Each code once, in the order first met.
   */
  readonly failureReasons: readonly string[]
}

function mergedProjection(pipelines: readonly SemanticFormalMessagePipelineResult[]): MergedProjection {
  const results = pipelines.flatMap(({ projections }) => projections)
  // Structures that worked are kept beside failures, so one message's orders survive another's
  // failure.
  const structures = results.flatMap((result) => (result.ok ? [result.structure] : []))
  const failureReasons = eachOnce(results.flatMap((result) => (result.ok ? [] : result.reasonCodes)))
  // No result at all is not a success, hence the test on length.
  return {
    succeeded: results.length > 0 && failureReasons.length === 0,
    structures,
    items: structures.flatMap(({ businessItems }) => businessItems),
    failureReasons,
  }
}

function shadowClassification(stages: MergedStages, { succeeded }: MergedProjection): RecognitionShadowClassification {
  // Success is asked first, so an ambiguous clause no longer matters once the projection went
  // through. Ambiguity in turn comes before closedness, since an ambiguous clause is a question
  // for the user and not a gap in the projection.
  if (succeeded) return 'C-equivalent'
  if (stages.scopedBundles.some(({ state }) => state === 'ambiguous')) return 'F-manual-confirmation-required'
  return stages.allClausesClosed ? 'B-scoped-complete-projection-missing' : 'A-scoped-intent-unable-to-express'
}

const shadowReasons = (
  { issues, scopedBundles }: MergedStages,
  { failureReasons }: MergedProjection,
): readonly string[] =>
  eachOnce([
    ...failureReasons,
    ...issues.map(({ code }) => code),
    ...scopedBundles.flatMap(({ bundle }) => bundleReasonCodes(bundle)),
  ])

type OrderSummary = ReturnType<typeof orderSummary>

/**
 * The selections are copied, so the record does not share the array with the pipeline result.
 */
const orderSummary = ({ gameplay, selections, amount, totalAmount, combinationCount }: NormalizedBusinessItem) => ({
  gameplay,
  selections: [...selections],
  amount,
  totalAmount,
  combinationCount,
  status: 'semantic-primary',
})

type RecognitionShapeSnapshot = ReturnType<typeof shapeSnapshot>

/** The shape of every stage, without a word of the text. */
function shapeSnapshot(
  sourceText: string,
  stages: MergedStages,
  { succeeded, structures, items, failureReasons }: MergedProjection,
) {
  // `lineCount` is the number of line feeds plus one: an empty text has one line, and a final line
  // feed adds another. Evidence is reduced to its kinds, and terms to their canonical values
  // instead of the words found.
  return {
    sourceLength: sourceText.length,
    lineCount: sourceText.split('\n').length,
    evidenceKindSequence: stages.evidence.map(({ kind }) => kind),
    canonicalTerms: stages.canonical.map(({ concept, canonicalValue }) => ({ concept, value: canonicalValue })),
    scope: scopeShape(stages),
    intent: intentShape(stages),
    projection: {
      succeeded,
      structureCount: structures.length,
      businessItemCount: items.length,
      failureReasons,
      structures: structures.map(({ groupingKind, childBusinessCount, totalAmount, businessItems }) => ({
        groupingKind,
        childBusinessCount,
        totalAmount,
        itemKinds: businessItems.map(({ kind }) => kind),
        combinationCounts: businessItems.map(({ combinationCount }) => combinationCount),
      })),
    },
  }
}

/**
 * Token and binding ids mean something only within their own message, so they are given here as
 * counts. `sharedParentState` is absent, not undefined, where there is no shared parent.
 */
const scopeShape = ({ clauses, pricingBindings, issues, sharedParent }: MergedStages) => ({
  clauseCount: clauses.length,
  pricingBindingCount: pricingBindings.length,
  issueCodes: issues.map(({ code }) => code),
  ...(sharedParent && { sharedParentState: sharedParent.state }),
  clauses: clauses.map((clause) => ({
    relationsLinked: clause.relationsLinked,
    selectionEvidenceCount: clause.selectionTokenIds.length,
    pricingBindingCount: clause.pricingBindingIds.length,
    boundaryKind: clause.boundaryEvidence.kind,
    boundaryStrength: clause.boundaryStrength,
    contextBindingSource: clause.contextBindingSource,
  })),
})

/**
 * The clause codes listed here are used twice more: the classifier reads them as reasons, and
 * `intentGap` filters them for the fingerprints.
 */
const intentShape = ({ state: aggregateState, allClausesClosed, scopedBundles }: MergedStages) => ({
  aggregateState,
  allClausesClosed,
  clauses: scopedBundles.map(({ state, bundle }) => ({
    state,
    // The solver closes nothing but orders, and only with a play and a grouping.
    commandState: 'resolved',
    gameplayState: 'resolved',
    selectionState: bundle.selection.state,
    groupingState: 'resolved',
    pricingState: bundle.pricing.state,
    reasonCodes: bundleReasonCodes(bundle),
  })),
})

/** Orders are written as the items are, so an expectation that fits these fits those. */
function isAsExpected({ items: expectedItems }: ExpectedBusinessStructure, { structures }: MergedProjection): boolean {
  // Each item carries the three spellings under which its grouping may be expected. The third is
  // undefined for a kind without a plural entry, and then matches no string.
  const found = structures.flatMap(({ groupingKind, businessItems }) =>
    businessItems.map((item) => ({ item, groupingKinds: [groupingKind, item.kind, PLURAL_KINDS.get(item.kind)] })),
  )
  // With equal lengths, comparing by place covers both lists in full. Two empty lists agree, so an
  // expectation of no items is met when nothing was projected.
  if (expectedItems.length !== found.length) return false

  return found.every(({ item, groupingKinds }, place) => {
    const expected = expectedItems[place]
    if (!expected) return false
    const { combinationSize, combinationCount } = expected
    // Selections must agree in order as well: `01, 02` does not meet `02, 01`. The two combination
    // fields count only when the expectation states them.
    return (
      groupingKinds.includes(expected.groupingKind) &&
      expected.gameplay === item.gameplay &&
      expected.selections.length === item.selections.length &&
      expected.selections.every((selection, index) => selection === item.selections[index]) &&
      expected.amount === item.amount &&
      expected.totalAmount === item.totalAmount &&
      (combinationSize === undefined || (item.kind === 'system-combination' && item.chooseCount === combinationSize)) &&
      (combinationCount === undefined || combinationCount === item.combinationCount)
    )
  })
}

/**
 * Lets an expectation say `fixed-groups` for an item whose kind is `fixed-group`.
 */
const PLURAL_KINDS: ReadonlyMap<string, string> = new Map([['fixed-group', 'fixed-groups']])

// By what equal cases are found again

function fingerprints(
  sourceText: string,
  stages: MergedStages,
  { structures }: MergedProjection,
  snapshot: RecognitionShapeSnapshot,
  formal: readonly OrderSummary[],
  expected: ExpectedBusinessStructure | undefined,
) {
  const prices = canonicalPrices(stages)
  // Used both for a fingerprint of its own and as part of the deduplication shape.
  const intentGapShape = intentGap(snapshot, prices)
  // Fields are picked by name, so a further field on an item does not alter the fingerprints
  // unless it is added here.
  const projection = structures.map(({ gameplay, groupingKind, businessItems }) => ({
    gameplay,
    groupingKind,
    items: businessItems.map((item) => ({
      kind: item.kind,
      gameplay: item.gameplay,
      selections: item.selections,
      amount: item.amount,
      totalAmount: item.totalAmount,
      combinationCount: item.combinationCount,
    })),
  }))
  // The deduplication shape leaves out the source text and the evidence sequence, so `特码 01.02各10`
  // and `特码01.02各10` count as the same case though their raw shapes differ. The expectation is
  // part of it: the same message with another expectation is another case.
  return buildRecognitionFeedbackFingerprints({
    sourceText,
    evidenceShape: snapshot.evidenceKindSequence,
    canonicalShape: snapshot.canonicalTerms,
    intentGapShape,
    businessDifferenceShape: { projection, formal, expected },
    deduplicationShape: {
      canonicalBusinessShape: canonicalBusiness(stages, snapshot, prices),
      intentGapShape,
      expected,
    },
  })
}

/**
 * A price word with the number that belongs to it, read from evidence and terms without regard to
 * whether a clause took it up.
 */
interface CanonicalPrice {
  readonly basis: string
  /** The first plain number behind the price word. */
  readonly amountToken?: SemanticEvidence
}

function canonicalPrices({
  canonical,
  evidence,
}: {
  readonly canonical: CanonicalEvidenceTerms
  readonly evidence: readonly SemanticEvidence[]
}): readonly CanonicalPrice[] {
  // A stake may be tagged as an amount or as a number, so both kinds are candidates. The pattern
  // takes `10` and `2.5` but nothing with a unit or sign, so `Number(raw)` later never gives NaN.
  const numbers = evidence.filter(
    ({ kind, raw }) => (kind === '金额' || kind === '号码') && /^[0-9]+(?:\.[0-9]+)?$/.test(raw),
  )
  return canonical
    .filter(({ concept }) => concept === 'pricing.per-selection' || concept === 'pricing.per-source-group')
    .map(({ canonicalValue: basis, sourceRange }) => {
      // Equality counts: in `各10` the number starts at the very offset where the price word ends.
      // `find` returns the first match in list order, not the nearest by offset, so the order of
      // `evidence` matters.
      const amountToken = numbers.find(({ start }) => start >= sourceRange.end)
      return { basis, ...(amountToken && { amountToken }) }
    })
}

/** What the message says, whatever became of it. */
function canonicalBusiness(
  { evidence }: MergedStages,
  { canonicalTerms }: RecognitionShapeSnapshot,
  prices: readonly CanonicalPrice[],
) {
  // A stake tagged as a number would otherwise pass for a selection: in `特码01.02各10` the
  // selections are to be `01` and `02`, with `10` left to the pricing.
  const amountTokenIds = new Set(prices.map(({ amountToken }) => amountToken?.id))
  const valuesOf = (wanted: SemanticEvidenceKind) =>
    evidence.filter(({ kind }) => kind === wanted).map(({ normalized }) => normalized)
  // Normalized values are used for what was selected, and the amount is compared as a number, so
  // `10` and `10.0` give the same shape. A price word without a number keeps its basis with an
  // undefined amount.
  return {
    canonicalTerms,
    gameplays: valuesOf('玩法'),
    regions: valuesOf('彩种'),
    selections: evidence
      .filter(({ id, kind }) => SELECTED_KINDS.has(kind) && !amountTokenIds.has(id))
      .map(({ kind, normalized }) => ({ kind, value: normalized })),
    pricing: prices.map(({ basis, amountToken }) => ({ basis, amount: amountToken && Number(amountToken.raw) })),
  }
}

const SELECTED_KINDS: ReadonlySet<SemanticEvidenceKind> = new Set(['生肖', '号码', '属性'])

/** What is missing. A price that the words do tell is not, even where no clause could be given it. */
function intentGap({ scope, intent }: RecognitionShapeSnapshot, prices: readonly CanonicalPrice[]) {
  // One price word with a number is enough. It then covers every clause and the scope issues
  // alike.
  const isPriceTold = prices.some(({ amountToken }) => amountToken)
  const gaps = (codes: readonly string[]) => (isPriceTold ? codes.filter((code) => !PRICE_GAPS.has(code)) : codes)
  // `pricingState` and `reasonCodes` have to follow the spread to replace the clause's own values.
  // The snapshot itself is untouched, so a `missing-amount` issue can stand there and yet be
  // absent from this shape. Codes other than the price gaps remain.
  return {
    state: intent.aggregateState,
    allClausesClosed: intent.allClausesClosed,
    clauses: intent.clauses.map((clause) => ({
      ...clause,
      pricingState: isPriceTold ? 'canonical-covered' : clause.pricingState,
      reasonCodes: gaps(clause.reasonCodes),
    })),
    scopeIssues: gaps(scope.issueCodes),
  }
}

const PRICE_GAPS: ReadonlySet<string> = new Set(['missing-amount', 'pricing-basis-unresolved'])

// Which rules the case is about

export interface RecognitionFeedbackCase {
  readonly shadowClassification: RecognitionShadowClassification
  readonly evidenceCount: number
  readonly canonicalCount: number
  readonly scopeClauseCount: number
  /**
   * Wider than the reasons of the shadow summary when it comes from a record, since issue and
   * clause codes are included even after a success.
   */
  readonly shadowReasons: readonly string[]
  readonly hasExpectedBusinessMismatch: boolean
  /**
   * A part that is present counts as observed, so a caller who builds the input by hand has to
   * leave out what was not.
   */
  readonly diagnostics?: RecognitionFeedbackOptions['diagnostics'] | undefined
}

export function classifyRecognitionFeedback(input: RecognitionFeedbackCase): RecognitionFeedbackCategory {
  // Whatever passes the table is classification C or F without a mismatch, and for F without a
  // confirmed review. Every A, B and mismatch is caught by some row.
  const category = CATEGORIES.find(([, applies]) => applies(input))?.[0]
  return category ?? classifyUnconfirmedReviewGap(input.shadowClassification, reviewReasons(input))
}

/** What nobody has confirmed to be a case for the user is a gap in the rules. */
function classifyUnconfirmedReviewGap(
  shadowClassification: RecognitionShadowClassification,
  reasons: readonly string[],
): RecognitionFeedbackCategory {
  if (shadowClassification !== 'F-manual-confirmation-required') return 'capability-missing'
  // `pricing-incomplete` contains `pricing` and gives `scope-binding-error`, while
  // `gameplay-ambiguous` contains none of the words and gives `intent-incomplete`.
  return mentions(reasons, SCOPE_WORDS) ? 'scope-binding-error' : 'intent-incomplete'
}

const SCOPE_WORDS = ['scope', 'binding', 'boundary', 'pricing', 'shared-parent']

/** The first row that applies decides. */
const CATEGORIES: readonly (readonly [
  category: RecognitionFeedbackCategory,
  applies: (input: RecognitionFeedbackCase) => boolean,
])[] = [
  ['non-business-content', ({ diagnostics }) => diagnostics?.nonBusiness !== undefined],
  ['amount-boundary-error', ({ shadowReasons }) => mentions(shadowReasons, AMOUNT_CONFLICTS)],
  ['scope-binding-error', gapIn('scope')],
  ['capability-missing', gapIn('evidence', 'canonical')],
  ['intent-incomplete', gapIn('intent')],
  ['capability-missing', (input) => input.shadowClassification === 'B-scoped-complete-projection-missing'],
  ['capability-missing', (input) => isUntold(input) && input.evidenceCount === 0],
  ['capability-missing', (input) => isUntold(input) && input.canonicalCount === 0 && input.scopeClauseCount === 0],
  ['scope-binding-error', (input) => isUntold(input) && input.scopeClauseCount === 0],
  ['intent-incomplete', isUntold],
  ['business-structure-mismatch', (input) => input.hasExpectedBusinessMismatch],
  ['manual-confirmation-correct', isConfirmedReview],
]

/**
 * Whole codes and not single words: `pricing-basis-unresolved` is no conflict and does not match.
 * Their row stands above the layer gaps, so a conflict decides even when a gap in `scope` was
 * observed.
 */
const AMOUNT_CONFLICTS = [
  'amount-scope-conflict',
  'pricing-basis-conflict',
  'shared-parent-amount-conflict',
  'declared-total-not-bindable',
]

/**
 * Has to stay a function declaration, since the table above calls it while the module loads. An
 * arrow function in a `const` down here would not be initialised by then.
 */
function gapIn(...layers: readonly string[]): (input: RecognitionFeedbackCase) => boolean {
  return ({ diagnostics }) => diagnostics?.layerGap !== undefined && layers.includes(diagnostics.layerGap.layer)
}

/**
 * Four rows of the table build on this, from the narrowest to the bare test. The last takes every
 * remaining A, so a mismatch is never what decides such a case.
 */
function isUntold({ shadowClassification }: RecognitionFeedbackCase): boolean {
  return shadowClassification === 'A-scoped-intent-unable-to-express'
}

/** Somebody has looked at the message and found that it has to be asked about. */
function isConfirmedReview(input: RecognitionFeedbackCase): boolean {
  // All three are needed: the engine's own doubt, a reference to the review, and a reason that
  // speaks of doubt. An empty reference counts as none. Without one of them the case goes on to
  // `classifyUnconfirmedReviewGap`.
  return (
    input.shadowClassification === 'F-manual-confirmation-required' &&
    Boolean(input.diagnostics?.manualConfirmation?.reviewReferenceId) &&
    mentions(reviewReasons(input), DOUBT_WORDS)
  )
}

const DOUBT_WORDS = ['missing', 'conflict', 'ambiguous', 'unresolved', 'incomplete', 'not-bindable', 'insufficient']

/**
 * The reviewer's codes count here for the confirmation and the fallback. The row for amount
 * conflicts reads `shadowReasons` alone, so a reviewer's code cannot trigger it.
 */
const reviewReasons = ({ shadowReasons, diagnostics }: RecognitionFeedbackCase): readonly string[] => [
  ...shadowReasons,
  ...(diagnostics?.manualConfirmation?.reasonCodes ?? []),
]

/**
 * Matches anywhere inside a code, so `missing` finds `missing-amount`. A new code that happens to
 * contain one of the listed words is therefore sorted by it. An empty list of reasons mentions
 * nothing.
 */
const mentions = (reasons: readonly string[], words: readonly string[]): boolean =>
  reasons.some((reason) => words.some((word) => reason.includes(word)))
