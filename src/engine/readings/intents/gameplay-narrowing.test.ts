/*
 * Runs the narrowing of the play on real tokens but with handmade selection, grouping and pricing
 * intents, so that a test can state directly what is proved. The helper reads the play from the
 * tokens first, narrows it, and returns both versions. Comparing them shows whether the play was
 * inferred, confirmed, left open or handed back untouched.
 */
import { expect, test } from 'vitest'
import { createEvidenceToken, type SemanticEvidence } from '../../evidence/evidence-token'
import { written } from '../../evidence/tokens-for-tests'
import type { SelectionKind } from '../../gameplay/capability-rules'
import type { PricingTarget } from '../../gameplay/pricing-contracts'
import { gameplayIntent } from './command-region-gameplay'
import { constrainGameplayIntentByCapabilities } from './gameplay-narrowing'
import {
  evidenceRef,
  type IntentState,
  type SemanticGameplayIntent,
  type SemanticGroupingIntent,
  type SemanticPricingIntent,
  type SemanticSelectionIntent,
  value,
} from './intent-bundle'
import { prepareEvidence } from './prepared-evidence'
import { shapeFacts } from './shape-facts'

/**
 * What a test varies. Left out, the members mean numbers, priced per selection item, with a
 * resolved basis and no choice by the solver.
 */
interface Proven {
  readonly kind?: SelectionKind
  readonly target?: PricingTarget
  readonly basisState?: IntentState
  readonly selectedGameplay?: string
}

/** The play of a single list with a price for each selection. */
function narrowed(
  tokens: readonly SemanticEvidence[],
  { kind = 'number', target = 'selection-items', basisState = 'resolved', selectedGameplay }: Proven = {},
): { readonly written: SemanticGameplayIntent; readonly intent: SemanticGameplayIntent } {
  const prepared = prepareEvidence(tokens, [])
  const gameplay = gameplayIntent(prepared, shapeFacts(prepared))
  // Shared by the three intents, all resolved. A test that needs something open changes the
  // pricing basis instead.
  const common = { state: 'resolved', evidence: evidenceRef(prepared.selectionTokens, []), reasonCodes: [] } as const
  const selection: SemanticSelectionIntent = {
    ...common,
    intentId: 'selection-1',
    kind: 'selection',
    selectionKind: value('resolved', kind),
    items: [],
    duplicatePolicy: 'preserve',
  }
  const grouping: SemanticGroupingIntent = {
    ...common,
    intentId: 'grouping-1',
    kind: 'grouping',
    groupingKind: value('resolved', 'single-selection-list'),
    groups: [],
  }
  // The evidence must come after the spread, or the price would rest on the selection tokens. Its
  // basis carries a state of its own, apart from that of the intent.
  const pricing: SemanticPricingIntent = {
    ...common,
    evidence: evidenceRef(prepared.amountTokens, []),
    intentId: 'pricing-1',
    kind: 'pricing',
    amount: value('resolved', 10),
    basis: value(basisState, 'per-selection'),
    target,
    scope: { kind: 'intent-bundle', scopeIds: [], clauseIds: [], pricingBindingIds: [] },
    appliesToGroupingIntentIds: [],
  }
  const intent = constrainGameplayIntentByCapabilities(
    gameplay,
    selection,
    grouping,
    pricing,
    tokens,
    true,
    selectedGameplay,
  )
  return { written: gameplay, intent }
}

/**
 * No word for a play stands here, so the play enters the narrowing as unresolved with
 * missing-gameplay.
 */
const NUMBERS = written('号码〈01〉 号码〈02〉 金额〈10〉')

test('several plays that fit are the alternatives of an open play', () => {
  const { intent } = narrowed(NUMBERS)
  // State and reason codes are still those of the written play; the narrowing adds alternatives
  // and what blocks them.
  expect(intent.state).toBe('unresolved')
  expect(intent.reasonCodes).toEqual(['missing-gameplay'])
  expect(intent.gameplay.alternatives?.map((alternative) => alternative.value)).toEqual(['特码', '平码', '正码特'])
  expect(intent.candidateBlockedBy).toEqual(['gameplay-not-uniquely-determined'])
})

test('the only play that fits is inferred, unless something is still unread', () => {
  // This target leaves 特码 as the sole candidate, which is enough to resolve the play. Its evidence
  // is the selection followed by the amount: 01, 02, 10, the same order as the note.
  const { intent } = narrowed(NUMBERS, { target: 'expanded-selection' })
  expect(intent).toMatchObject({ state: 'resolved', evidenceMode: 'structurally-inferred', reasonCodes: [] })
  expect(intent.gameplay).toEqual(value('resolved', '特码'))
  expect(intent.roleHypothesis?.evidenceTokenIds).toEqual(NUMBERS.map(({ id }) => id))

  // Both tokens become pending, though one would do to prevent the inference. 特码 is then offered
  // instead of chosen, and since nothing blocks it, its alternative falls back to
  // missing-gameplay.
  const coverage = { classification: 'diagnostic-pending', reason: 'unknown' } as const
  const unread = written('号码〈01〉 噪声〈？〉').map((token) => createEvidenceToken({ ...token, coverage }))
  const open = narrowed(unread, { target: 'expanded-selection' }).intent
  expect(open.state).toBe('unresolved')
  expect(open.gameplay.alternatives).toMatchObject([{ value: '特码', reasonCode: 'missing-gameplay' }])
})

test('no play fits: no alternative is left', () => {
  // Empty lists are expected here, not absent ones: the search ran and found nothing.
  const { intent } = narrowed(NUMBERS, { kind: 'tail' })
  expect(intent.gameplay.alternatives).toEqual([])
  expect(intent).toMatchObject({ state: 'unresolved', candidateDiagnostics: [], candidateBlockedBy: [] })
})

test('a written play that fits is confirmed, one that does not is left alone', () => {
  const tokens = written('玩法〈特码〉 号码〈01〉 金额〈10〉')
  // The role hypothesis is the one thing a confirmation adds, so it is taken out before the rest
  // is compared with the written play. It names the play's word first, then the selection and the
  // amount.
  const { roleHypothesis, ...rest } = narrowed(tokens).intent
  expect(roleHypothesis?.evidenceTokenIds).toEqual(tokens.map(({ id }) => id))
  expect(rest).toEqual(narrowed(tokens).written)

  const misfit = narrowed(tokens, { kind: 'tail' })
  // The identity check matters: a misfit returns the very object that came in, not an equal copy.
  expect(misfit.intent).toBe(misfit.written)
})

test("the solver's choice overrules the written play, once price and selection are proved", () => {
  // The note says 特肖 but the solver picks 特码. Value and capability change, while the knowledge ids
  // still come from the written word.
  const tokens = written('玩法〈特肖〉{gameplay.special-zodiac} 号码〈01〉 金额〈10〉')
  const { intent } = narrowed(tokens, { selectedGameplay: '特码' })
  expect(intent.gameplay.value).toBe('特码')
  expect(intent.capability?.canonicalGameplay).toBe('特码')
  expect(intent.knowledgeIds).toEqual(['gameplay.special-zodiac'])

  // An ambiguous basis proves no constraints, so the function returns before it looks at the
  // solver's choice.
  const unproved = narrowed(tokens, { selectedGameplay: '特码', basisState: 'ambiguous' })
  expect(unproved.intent).toBe(unproved.written)
})
