import { namedTokens } from '../../clauses/clause-scope'
import { idsOf, type SemanticEvidence } from '../../evidence/evidence-token'
import { tokenIndex } from '../../evidence/token-index'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { LINKED_CHINESE_COUNT } from '../../language/business-knowledge'
import { SEMANTIC_DEFAULT_REGION } from '../../language/draws'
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
export function commandIntent(prepared: PreparedEvidence): SemanticCommandIntent {
  const index = tokenIndex(prepared.ordered)

  const commands = index.ofKind('命令')
  const placeOrderTokens = commands.filter(({ normalized }) => normalized === 'place-order')

  return command('place-order', prepared, placeOrderTokens)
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
  return mapped(scopes, (scope, place) => {
    // A word before the scope counts for it, as far back as the scope before.
    const from = scopes[place - 1]?.sourceEnd ?? 0
    const unregistered = unregisteredRegionTokens.filter(({ start, end }) => start >= from && end <= scope.sourceEnd)
    return regionIntent(place + 1, tokensInScope(ordered), unregistered, scope)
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
  const reasonCodes = otherRegion ? ['region-conflict'] : []
  const state = reasonCodes.length > 0 ? 'ambiguous' : 'resolved'
  const decided = state === 'resolved' ? (region ?? SEMANTIC_DEFAULT_REGION) : undefined
  const scopes = scope ? [scope] : []
  return {
    intentId: `region-${position}`,
    kind: 'region',
    state,
    region: value(state, decided, reasonCodes),
    appliesToScopeIds: mapped(scopes, ({ id }) => id),
    evidence: evidenceRef(regionTokens.concat(unregistered), scopes),
    reasonCodes,
    ...(state === 'resolved' && !region && { roleHypothesis: defaultRegion(tokens) }),
  }
}

const defaultRegion = (tokens: readonly SemanticEvidence[]) =>
  roleHypothesis(
    'region',
    SEMANTIC_DEFAULT_REGION,
    idsOf(tokens.filter(({ kind }) => kind !== '噪声' && kind !== '合计' && kind !== '期数')),
  )

// The play

/** The play as one kind of evidence tells it; nothing where there is no such evidence. */
type GameplayReading = (prepared: PreparedEvidence, shape: ShapeFacts) => SemanticGameplayIntent | undefined

/** All that may tell the play. The first that speaks holds. */
const GAMEPLAY_READINGS: readonly GameplayReading[] = [namedGameplay, packageGameplay, expandedNumbers]

/** Before it is narrowed by what the play can take. Once the solver has decided, there is nothing to choose. */
export function gameplayIntent(prepared: PreparedEvidence, shape: ShapeFacts): SemanticGameplayIntent {
  for (const reading of GAMEPLAY_READINGS) {
    const intent = reading(prepared, shape)
    if (intent) return intent
  }
  return openGameplay('missing-gameplay', [], prepared.wholeEvidence)
}

/** The name may stand here or come from a heading; 包 has a reading of its own. */
function namedGameplay(prepared: PreparedEvidence, shape: ShapeFacts): SemanticGameplayIntent | undefined {
  const { explicitGameplay, explicitGameplayCapability: capability, packageTerm, gameplayTokens, scopes } = prepared
  if (!explicitGameplay || packageTerm) return undefined

  const isInherited = gameplayTokens.length === 0
  const refusal = capability?.support === 'executable' ? [] : (capability?.diagnosticReasonCodes ?? [])
  const reasonCodes = refusal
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
    state: 'resolved',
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
  const state = 'unresolved'
  const reasonCodes = [reason]
  const evidenceTokenIds = evidence.tokenIds
  return {
    intentId: 'gameplay-1',
    kind: 'gameplay',
    state,
    gameplay: value(state, undefined, reasonCodes),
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

/** 三连肖: what is known of linked plays. */
export function linkedKnowledgeIds(gameplay: string | undefined): readonly string[] {
  const count = /^([二三四五])连肖?(?:带主肖)?$/.exec(gameplay ?? '')?.[1] ?? ''
  const digit = LINKED_COUNT_DIGITS.get(count)
  return digit ? [`gameplay.linked-${digit}`, 'structure.linked-fixed-vs-system'] : []
}

const LINKED_COUNT_DIGITS: ReadonlyMap<string, string> = new Map(
  Object.entries(LINKED_CHINESE_COUNT).map(([digit, count]) => [count, digit]),
)
