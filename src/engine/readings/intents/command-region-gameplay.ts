import { namedTokens } from '../../clauses/clause-scope'
import { idsOf, type SemanticEvidence } from '../../evidence/evidence-token'
import { tokenIndex } from '../../evidence/token-index'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { SEMANTIC_DEFAULT_REGION } from '../../language/draws'
import { joined } from '../../language/lists'
import {
  evidenceRef,
  type SemanticCommandIntent,
  type SemanticGameplayIntent,
  type SemanticRegionIntent,
  value,
} from './intent-bundle'
import type { PreparedEvidence } from './prepared-evidence'
import type { ShapeFacts } from './shape-facts'

/** It rests on its words, or on the whole clause without any. */
export function commandIntent({ ordered, wholeEvidence }: PreparedEvidence): SemanticCommandIntent {
  const words = tokenIndex(ordered)
    .ofKind('命令')
    .filter(({ normalized }) => normalized === 'place-order')
  return {
    kind: 'command',
    state: 'resolved',
    action: value('resolved', 'place-order'),
    evidence: words.length > 0 ? evidenceRef(words) : wholeEvidence,
    reasonCodes: [],
  }
}

/** What looks like a region counts for it up to the end of the clause. */
export function regionIntent(
  { ordered, unregisteredRegionTokens }: PreparedEvidence,
  clauseEnd: number,
): SemanticRegionIntent {
  const regionTokens = tokenIndex(ordered).ofKind('彩种')
  const [region, otherRegion] = new Set(regionTokens.map(({ normalized }) => normalized))
  const state = otherRegion ? 'ambiguous' : 'resolved'
  return {
    kind: 'region',
    state,
    region: value(state, otherRegion ? undefined : (region ?? SEMANTIC_DEFAULT_REGION)),
    evidence: evidenceRef([...regionTokens, ...unregisteredRegionTokens.filter(({ end }) => end <= clauseEnd)]),
    reasonCodes: otherRegion ? ['region-conflict'] : [],
  }
}

// The play

/** The play as one kind of evidence tells it; nothing where there is no such evidence. */
type GameplayReading = (prepared: PreparedEvidence, shape: ShapeFacts) => WrittenGameplay | undefined

type WrittenGameplay = Omit<SemanticGameplayIntent, 'kind' | 'knowledgeIds'>

/** All that may tell the play. The first that speaks holds. */
const GAMEPLAY_READINGS: readonly GameplayReading[] = [namedGameplay, packageGameplay, expandedNumbers]

/** Before it is narrowed by what the play can take. Once the solver has decided, there is nothing to choose. */
export function gameplayIntent(prepared: PreparedEvidence, shape: ShapeFacts): SemanticGameplayIntent {
  const known = { kind: 'gameplay', knowledgeIds: knowledgeOf(prepared) } as const
  for (const reading of GAMEPLAY_READINGS) {
    const gameplay = reading(prepared, shape)
    if (gameplay) return { ...known, ...gameplay }
  }
  return {
    ...known,
    state: 'unresolved',
    gameplay: value('unresolved'),
    candidateDiagnostics: [],
    evidence: prepared.wholeEvidence,
    reasonCodes: ['missing-gameplay'],
  }
}

const knowledgeOf = ({ gameplayTokens, terms }: PreparedEvidence): readonly string[] => [
  ...joined(gameplayTokens, ({ knowledgeIds = [] }) => knowledgeIds),
  ...joined(terms.canonicalTerms, ({ knowledgeIds }) => knowledgeIds),
]

/** The name may stand here or come from a heading; 包 has a reading of its own. */
function namedGameplay({
  explicitGameplay,
  explicitGameplayCapability: capability,
  packageTerm,
  gameplayTokens,
}: PreparedEvidence): WrittenGameplay | undefined {
  if (!explicitGameplay || packageTerm) return undefined
  const refusals = capability?.support === 'executable' ? [] : (capability?.diagnosticReasonCodes ?? [])
  return consideredGameplay(explicitGameplay, gameplayTokens, refusals)
}

function packageGameplay({ packageTerm, ordered }: PreparedEvidence): WrittenGameplay | undefined {
  return packageTerm && consideredGameplay(packageTerm.canonicalValue, namedTokens(ordered, packageTerm.sourceTokenIds))
}

/** 红波各数10: whatever stands for numbers is played as plain numbers. */
function expandedNumbers(prepared: PreparedEvidence, shape: ShapeFacts): WrittenGameplay | undefined {
  const { attributeFacts, relationFacts, attributeTokens } = prepared
  const isExpanded =
    attributeFacts.attributeResolution ||
    attributeFacts.resolvedAttributeExpression ||
    attributeFacts.tailUnionResolution ||
    attributeFacts.resolvedHeadUnion ||
    attributeFacts.zodiacAttributeIntersectionResolution ||
    shape.zodiac.zodiacResolution?.ok ||
    relationFacts.genericParallelResolution ||
    relationFacts.mixedNumberZodiacResolution?.ok ||
    relationFacts.numberParallelUnion ||
    prepared.rangeResolution
  return isExpanded ? { ...consideredGameplay('号码', attributeTokens), candidateDiagnostics: [] } : undefined
}

/** The play is known; with reason codes it is refused all the same. */
function consideredGameplay(
  gameplay: string,
  tokens: readonly SemanticEvidence[],
  reasonCodes: readonly string[] = [],
): WrittenGameplay {
  const capability = resolveSemanticGameplayCapability(gameplay)
  return {
    state: 'resolved',
    gameplay: value('resolved', gameplay),
    candidateDiagnostics: [{ gameplay, evidenceTokenIds: idsOf(tokens), candidateBlockedBy: reasonCodes }],
    evidence: evidenceRef(tokens),
    reasonCodes,
    ...(capability && { capability }),
  }
}
