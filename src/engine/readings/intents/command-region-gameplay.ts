import { namedTokens } from '../../clauses/clause-scope'
import { idsOf, type SemanticEvidence } from '../../evidence/evidence-token'
import { tokenIndex } from '../../evidence/token-index'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { LINKED_CHINESE_COUNT } from '../../language/business-knowledge'
import { DRAWS, SEMANTIC_DEFAULT_REGION } from '../../language/draws'
import { mapped } from '../../language/lists'
import {
  type CommandAction,
  evidenceRef,
  type GameplayEvidenceNeed,
  roleHypothesis,
  type SemanticCommandIntent,
  type SemanticEvidenceRef,
  type SemanticGameplayCandidateDiagnostic,
  type SemanticGameplayIntent,
  type SemanticIntentScope,
  type SemanticRegionIntent,
  tokensInScope,
  uniqueKnowledgeIds,
  value,
} from './intent-bundle'
import { eachOnce, joined } from './lists-and-records'
import type { PreparedEvidence } from './prepared-evidence'
import type { ShapeFacts } from './shape-facts'

// The command

/** An order is placed unless the message cancels, asks or plans. */
export function commandIntent(prepared: PreparedEvidence, shape: ShapeFacts): SemanticCommandIntent {
  const index = tokenIndex(prepared.ordered)
  const cancellationTokens = index.ofKind('撤销')
  if (cancellationTokens.length > 0) {
    return {
      ...command('cancel-order', prepared, cancellationTokens),
      state: 'ambiguous',
      target: value('unresolved', undefined, ['command-target-unresolved']),
      reasonCodes: ['cancellation-requires-manual-confirmation', 'command-target-unresolved'],
    }
  }

  const commands = index.ofKind('命令')
  const queryTokens = commands.filter(({ normalized }) => normalized === 'query')
  const placeOrderTokens = commands.filter(({ normalized }) => normalized === 'place-order')
  if (queryTokens.length > 0) return command('query', prepared, queryTokens)
  return shape.planExpression ? command('plan', prepared) : command('place-order', prepared, placeOrderTokens)
}

/** It rests on its words, or on the whole scope without any. */
const command = (
  action: CommandAction,
  { wholeEvidence, scopes }: PreparedEvidence,
  words?: readonly SemanticEvidence[],
): SemanticCommandIntent => ({
  intentId: 'command-1',
  kind: 'command',
  state: 'resolved',
  action: value('resolved', action),
  target: value('resolved', 'current-scope'),
  evidence: words?.length ? evidenceRef(words, scopes) : wholeEvidence,
  reasonCodes: [],
  mayMutateFormalLedger: false,
  ...(words && { knowledgeIds: knowledgeOfTokens(words) }),
})

const knowledgeOfTokens = (tokens: readonly SemanticEvidence[]): readonly string[] =>
  uniqueKnowledgeIds(joined(tokens, ({ knowledgeIds = [] }) => knowledgeIds))

// The regions

/** One for each scope, or one for the message when there is no scope. */
export function regionIntents({
  scopes,
  ordered,
  unregisteredRegionTokens,
}: PreparedEvidence): readonly SemanticRegionIntent[] {
  if (scopes.length === 0) return [regionIntent(1, ordered, unregisteredRegionTokens)]
  return mapped(scopes, (scope, place) => {
    // A word before the scope counts for it, as far back as the scope before.
    const from = scopes[place - 1]?.sourceEnd ?? 0
    const unregistered = unregisteredRegionTokens.filter(({ start, end }) => start >= from && end <= scope.sourceEnd)
    return regionIntent(place + 1, tokensInScope(ordered, scope), unregistered, scope)
  })
}

function regionIntent(
  position: number,
  tokens: readonly SemanticEvidence[],
  unregistered: readonly SemanticEvidence[],
  scope?: SemanticIntentScope,
): SemanticRegionIntent {
  const regionTokens = tokens.filter(({ kind }) => kind === '彩种')
  const [region, otherRegion] = eachOnce(mapped(regionTokens, ({ normalized }) => normalized))
  const isUnregistered = unregistered.length > 0
  const reasonCodes = otherRegion ? ['region-conflict'] : isUnregistered ? [UNDECIDED_REGION] : []
  const state = reasonCodes.length > 0 ? 'ambiguous' : 'resolved'
  const decided = state === 'resolved' ? (region ?? SEMANTIC_DEFAULT_REGION) : undefined
  const scopes = scope ? [scope] : []
  return {
    intentId: `region-${position}`,
    kind: 'region',
    state,
    region: value(state, decided, reasonCodes, isUnregistered ? everyRegion(unregistered) : undefined),
    appliesToScopeIds: mapped(scopes, ({ id }) => id),
    evidence: evidenceRef(regionTokens.concat(unregistered), scopes),
    reasonCodes,
    ...(state === 'resolved' && !region && { roleHypothesis: defaultRegion(tokens) }),
  }
}

const UNDECIDED_REGION = 'region-not-uniquely-determined'

const everyRegion = (evidence: readonly SemanticEvidence[]) =>
  DRAWS.map((region) => ({
    value: region,
    reasonCode: UNDECIDED_REGION,
    evidenceTokenIds: idsOf(evidence),
  }))

const defaultRegion = (tokens: readonly SemanticEvidence[]) =>
  roleHypothesis(
    'region',
    SEMANTIC_DEFAULT_REGION,
    idsOf(tokens.filter(({ kind }) => kind !== '噪声' && kind !== '合计' && kind !== '期数')),
  )

// The play

export interface PlayDecision {
  /** The solver's play is written over that of the evidence. */
  readonly isPlayDecided?: boolean
}

/** The play as one kind of evidence tells it; nothing where there is no such evidence. */
type GameplayReading = (prepared: PreparedEvidence, shape: ShapeFacts) => SemanticGameplayIntent | undefined

/** All that may tell the play. The first that speaks holds. */
const GAMEPLAY_READINGS: readonly GameplayReading[] = [fiveChooseFour, namedGameplay, packageGameplay, expandedNumbers]

/** Where nothing tells it, the plays to choose from. */
const GAMEPLAY_CHOICES: readonly GameplayReading[] = [zodiacsAlone, numbersAlone, attributeAlone]

/** Before it is narrowed by what the play can take. Once the solver has decided, there is nothing to choose. */
export function gameplayIntent(
  prepared: PreparedEvidence,
  shape: ShapeFacts,
  { isPlayDecided }: PlayDecision = {},
): SemanticGameplayIntent {
  for (const reading of isPlayDecided ? GAMEPLAY_READINGS : GAMEPLAY_READINGS.concat(GAMEPLAY_CHOICES)) {
    const intent = reading(prepared, shape)
    if (intent) return intent
  }
  return openGameplay('missing-gameplay', [], prepared.wholeEvidence)
}

/** 5复4鼠牛虎兔龙: every four of five signs. */
function fiveChooseFour(prepared: PreparedEvidence): SemanticGameplayIntent | undefined {
  const { ordered, wholeEvidence } = prepared
  if (!prepared.fiveChooseFour) return undefined
  return decidedGameplay('四连肖', {
    evidenceMode: 'structurally-inferred',
    knowledgeIds: ['structure.five-choose-four', 'structure.linked-fixed-vs-system'],
    candidateDiagnostics: [considered('四连肖', ['structural-five-choose-four'], ordered)],
    evidence: wholeEvidence,
  })
}

/** The name may stand here or come from a heading; 包 has a reading of its own. */
function namedGameplay(prepared: PreparedEvidence, shape: ShapeFacts): SemanticGameplayIntent | undefined {
  const { explicitGameplay, explicitGameplayCapability: capability, packageTerm, gameplayTokens, scopes } = prepared
  if (!explicitGameplay || packageTerm) return undefined

  const isInherited = gameplayTokens.length === 0
  const refusal = capability?.support === 'executable' ? [] : (capability?.diagnosticReasonCodes ?? [])
  const reasonCodes = prepared.relationFacts.compactPingZodiacConflict ? ['gameplay-not-uniquely-determined'] : refusal
  const need = isInherited ? 'inherited-gameplay-scope' : 'explicit-gameplay-term'
  return decidedGameplay(explicitGameplay, {
    evidenceMode: isInherited ? 'inherited' : 'explicit',
    knowledgeIds: uniqueKnowledgeIds(knowledgeOfTokens(gameplayTokens), linkedKnowledgeIds(explicitGameplay), [
      shape.tail.pingTailRequested ? 'gameplay.ping-tail' : undefined,
      shape.tail.linkedTailRequested ? 'structure.linked-tail-fixed-group' : undefined,
    ]),
    candidateDiagnostics: [
      considered(explicitGameplay, [need], gameplayTokens, {
        contextInheritanceAllowed: true,
        candidateBlockedBy: reasonCodes,
      }),
    ],
    evidence: evidenceRef(gameplayTokens, scopes),
    reasonCodes,
  })
}

function packageGameplay({ packageTerm, ordered, scopes }: PreparedEvidence): SemanticGameplayIntent | undefined {
  if (!packageTerm) return undefined
  const gameplay = packageTerm.canonicalValue
  const tokens = namedTokens(ordered, packageTerm.sourceTokenIds)
  return decidedGameplay(gameplay, {
    evidenceMode: 'canonicalized',
    knowledgeIds: ['gameplay.package-property'],
    candidateDiagnostics: [considered(gameplay, ['package-prefix', 'package-attribute'], tokens)],
    evidence: evidenceRef(tokens, scopes),
  })
}

/** 红波各数10: whatever stands for numbers is played as plain numbers. */
function expandedNumbers(prepared: PreparedEvidence, shape: ShapeFacts): SemanticGameplayIntent | undefined {
  const { attributeFacts, relationFacts, terms, attributeTokens, scopes } = prepared
  const isExpanded =
    attributeFacts.attributeResolution ||
    attributeFacts.resolvedAttributeExpression ||
    attributeFacts.tailUnionResolution ||
    attributeFacts.resolvedHeadUnion ||
    attributeFacts.zodiacAttributeIntersectionResolution ||
    shape.zodiac.zodiacResolution?.ok ||
    relationFacts.parallelResolution ||
    relationFacts.genericParallelResolution ||
    relationFacts.mixedNumberZodiacResolution?.ok ||
    relationFacts.numberParallelUnion ||
    prepared.rangeResolution
  if (!isExpanded) return undefined
  return decidedGameplay('号码', {
    evidenceMode: 'canonicalized',
    knowledgeIds: terms.knowledgeIds,
    candidateDiagnostics: [],
    evidence: evidenceRef(attributeTokens, scopes),
  })
}

function zodiacsAlone(
  { selectionEvidence }: PreparedEvidence,
  { zodiacOnly }: ShapeFacts,
): SemanticGameplayIntent | undefined {
  if (!zodiacOnly) return undefined
  const candidates = [unnamed('生肖'), unnamed('平特一肖'), unnamed('特肖'), unnamed('连肖', 'linked-choose-count')]
  return openGameplay('gameplay-not-uniquely-determined', candidates, selectionEvidence)
}

function numbersAlone(
  { selectionEvidence }: PreparedEvidence,
  { numberOnly }: ShapeFacts,
): SemanticGameplayIntent | undefined {
  if (!numberOnly) return undefined
  const candidates = [unnamed('号码'), unnamed('特码'), unnamed('平码')]
  return openGameplay('missing-gameplay', candidates, selectionEvidence)
}

/** 红波: its numbers, the package or a play of its own. */
function attributeAlone(
  { selectionTokens, selectionEvidence, attributeFacts }: PreparedEvidence,
  { attributeOnly }: ShapeFacts,
): SemanticGameplayIntent | undefined {
  if (!attributeOnly || selectionTokens.length > 1) return undefined
  const isUnknown = attributeFacts.attributeDiagnosticResolution?.ok === false
  const candidates: readonly PossibleGameplay[] = [
    {
      gameplay: '号码',
      requiredEvidence: ['per-selection-pricing-marker', 'attribute-authority'],
      missingEvidence: ['per-selection-pricing-marker', ...(isUnknown ? (['attribute-authority'] as const) : [])],
      contextInheritanceAllowed: true,
    },
    {
      gameplay: '包属性',
      requiredEvidence: ['package-prefix', 'package-attribute'],
      missingEvidence: ['package-prefix'],
      contextInheritanceAllowed: false,
    },
    unnamed('属性玩法'),
  ]
  return openGameplay('missing-gameplay', candidates, selectionEvidence)
}

/** The play is known; with reason codes it is refused all the same. */
function decidedGameplay(
  gameplay: string,
  {
    evidenceMode,
    knowledgeIds,
    candidateDiagnostics,
    evidence,
    reasonCodes = [],
  }: Required<Pick<SemanticGameplayIntent, 'evidenceMode' | 'knowledgeIds' | 'candidateDiagnostics' | 'evidence'>> &
    Partial<Pick<SemanticGameplayIntent, 'reasonCodes'>>,
): SemanticGameplayIntent {
  const capability = resolveSemanticGameplayCapability(gameplay)
  return {
    intentId: 'gameplay-1',
    kind: 'gameplay',
    state: reasonCodes.length > 0 ? 'unsupported' : 'resolved',
    gameplay: value('resolved', gameplay),
    evidenceMode,
    knowledgeIds,
    candidateDiagnostics,
    candidateBlockedBy: reasonCodes,
    evidence,
    reasonCodes,
    ...(capability && { capability }),
  }
}

type PossibleGameplay = Omit<SemanticGameplayCandidateDiagnostic, 'evidenceTokenIds' | 'candidateBlockedBy'>

/** The play is not known; the candidates are what the evidence may be. */
function openGameplay(
  reason: 'missing-gameplay' | 'gameplay-not-uniquely-determined',
  candidates: readonly PossibleGameplay[],
  evidence: SemanticEvidenceRef,
): SemanticGameplayIntent {
  const state = reason === 'missing-gameplay' ? 'unresolved' : 'ambiguous'
  const reasonCodes = [reason]
  const evidenceTokenIds = evidence.tokenIds
  const alternatives = mapped(candidates, ({ gameplay }) => ({ value: gameplay, reasonCode: reason, evidenceTokenIds }))
  return {
    intentId: 'gameplay-1',
    kind: 'gameplay',
    state,
    gameplay: value(state, undefined, reasonCodes, candidates.length > 0 ? alternatives : undefined),
    evidenceMode: 'unresolved-from-content',
    candidateDiagnostics: mapped(
      candidates,
      ({ gameplay, requiredEvidence, missingEvidence, contextInheritanceAllowed }) => ({
        gameplay,
        requiredEvidence,
        missingEvidence,
        evidenceTokenIds,
        contextInheritanceAllowed,
        candidateBlockedBy: reasonCodes,
      }),
    ),
    candidateBlockedBy: reasonCodes,
    evidence,
    reasonCodes,
  }
}

const considered = (
  gameplay: string,
  requiredEvidence: readonly GameplayEvidenceNeed[],
  tokens: readonly SemanticEvidence[],
  { contextInheritanceAllowed = false, candidateBlockedBy = [] }: Partial<SemanticGameplayCandidateDiagnostic> = {},
): SemanticGameplayCandidateDiagnostic => ({
  gameplay,
  requiredEvidence,
  missingEvidence: [],
  evidenceTokenIds: idsOf(tokens),
  contextInheritanceAllowed,
  candidateBlockedBy,
})

/** A play that lacks all that would tell it. */
function unnamed(gameplay: string, ...more: readonly GameplayEvidenceNeed[]): PossibleGameplay {
  const needs = ['explicit-gameplay-term', ...more] as const
  return { gameplay, requiredEvidence: needs, missingEvidence: needs, contextInheritanceAllowed: true }
}

/** 三连肖: what is known of linked plays. */
export function linkedKnowledgeIds(gameplay: string | undefined): readonly string[] {
  const count = /^([二三四五])连肖?(?:带主肖)?$/.exec(gameplay ?? '')?.[1] ?? ''
  const digit = LINKED_COUNT_DIGITS.get(count)
  return digit ? [`gameplay.linked-${digit}`, 'structure.linked-fixed-vs-system'] : []
}

const LINKED_COUNT_DIGITS: ReadonlyMap<string, string> = new Map(
  Object.entries(LINKED_CHINESE_COUNT).map(([digit, count]) => [count, digit]),
)
