import {
  hasKnowledge,
  idsOf,
  isSelectionToken,
  type SemanticEvidence,
  type Tokens,
} from '../../../evidence/evidence-token'
import { countCombinations } from '../../../evidence/roles/banker-drag-groups'
import { semanticSelectionSourceMembers } from '../../../evidence/roles/selection-sources'
import { tokenIndex } from '../../../evidence/token-index'
import { areDistinct, isPositiveAmount } from '../../../evidence/token-questions'
import { spanOf, standsAmong } from '../../../evidence/token-ranges'
import type { SelectionKind } from '../../../gameplay/capability-rules'
import { executableCapability } from '../../../gameplay/gameplay-capabilities'
import { mapped, sole } from '../../../language/lists'
import { oncePer } from '../../../language/once-per'
import type { SourceRange } from '../../../language/source-text'
import { type CanonicalEvidenceTerms, sourceIdsOf, sourcesOf, termsOf } from '../../../terms/canonical-term'
import { type ClauseMessage, type ClauseRecogniser, lyingWithin } from '../../clause-message'
import {
  createBlockingIssue,
  createClauseScope,
  type ScopePricingBinding,
  type SemanticClause,
  type SemanticClauseScope,
} from '../../clause-scope'
import { pricingTerms } from '../../facts/clause-primitives'
import { boundaryTokensBetween, followingUnit, soleSelectionKind } from '../../facts/clause-tokens'
import {
  amountTokens,
  gameplayTokens,
  isInOneRegion,
  lastRegion,
  selectionTokens,
  systemTerms,
} from '../../facts/message-facts'
import { ignoredTotals, type SiblingOrder, siblingOrders } from '../sibling-orders'

/** 三中三复式 01.02.03.04各10: one pool and one price, under one play or several. */
export const confirmedSharedSystemPoolScope: ClauseRecogniser = oncePer((message) => {
  const { tokens, terms } = message
  const gameplays = gameplayTokens(message)
  const amount = sole(amountTokens(message))
  if (!amount || systemTerms(message).length === 0) return undefined
  if (!isPriceBesideTitles(message, amount)) return undefined

  const plays = gameplays.flatMap((gameplay) => systemPlay(gameplay) ?? [])
  if (plays.length === 0 || plays.length < gameplays.length) return undefined
  if (!areDistinct(gameplays)) {
    return hasSelectionsBehindEachTitle(message, amount) ? undefined : systemPoolConflictScope(idsOf(gameplays))
  }

  const pool = selectionTokens(message)
  const pools = countedPools(message, plays)
  const kind = soleSelectionKind(pool)
  if (!kind || !pools.every(areDistinct)) return undefined
  const smallest = Math.min(...mapped(pools, ({ length }) => length))
  if (plays.some(({ kinds, chooseCount }) => !kinds.includes(kind) || smallest < chooseCount)) return undefined
  // 01.02.03 复式二中二10 三中三5: the 10 is no part of the pool, whatever it is read as.
  if (standsAmong(amount, pool) || gameplays.some((play) => standsAmong(play, pool))) return undefined

  const poolRange = spanOf(pool)
  const compounds = unresolvedSystemCompoundTokens(tokens, terms).filter(({ end }) => end <= poolRange.start)
  if (compounds.length > 0) {
    const issue = createBlockingIssue('unknown-business-surface', idsOf(compounds), [])
    return { ...systemPoolConflictScope([]), issues: [issue] }
  }
  if (!isInOneRegion(message) || hasRegionInside(message)) return undefined

  const titles = spanOf(gameplays)
  const isPoolBesideTitles = poolRange.end <= titles.start || poolRange.start >= titles.end
  const isClosed = isPoolBesideTitles && isPositiveAmount(amount)
  return isClosed ? ordersOnPools(message, pools, amount) : undefined
})

/** 03.12.25.38=4组 above 07.16.29=1组: each count closes its pool. Where one is missing or wrong, all is one pool. */
function countedPools(message: ClauseMessage, plays: readonly SystemPlay[]): readonly Tokens[] {
  const selections = selectionTokens(message)
  const counts = tokenIndex(message.tokens)
    .ofKind('期数')
    .filter((token) => hasKnowledge(token, 'ontology.declaration.physical-system-pool-count'))
  const pools = counts.flatMap(({ start, normalized }, place) => {
    const pool = lyingWithin(selections, counts[place - 1]?.end ?? 0, start)
    const isRight = plays.some(({ chooseCount }) => countCombinations(pool.length, chooseCount) === Number(normalized))
    return isRight ? [pool] : []
  })
  return pools.flat().length === selections.length ? pools : [selections]
}

/** Each pool under each of the plays, with the price for each of its combinations. */
function ordersOnPools(
  message: ClauseMessage,
  pools: readonly Tokens[],
  amount: SemanticEvidence,
): SemanticClauseScope {
  const { sourceText, tokens } = message
  const gameplays = gameplayTokens(message)
  const pool = selectionTokens(message)
  const source = tokens.some(isUnknownSurface)
    ? semanticSelectionSourceMembers(sourceText, pool, tokens)
    : { unknown: [], sourceRange: spanOf(pool) }
  const unit = followingUnit(tokens, amount, sourceText.length)
  const shared = [
    ...idsOf(source.unknown),
    ...sourcesOf(systemTerms(message)),
    ...idsOf([...relationTokens(message), amount, unit, lastRegion(message)]),
  ]
  const rangeWith = ({ end }: SemanticEvidence): SourceRange => ({
    start: source.sourceRange.start,
    end: Math.max(end, source.sourceRange.end, (unit ?? amount).end),
  })
  const orders = gameplays.flatMap((gameplay, place) => {
    const previous = gameplays[place - 1]
    return mapped(
      pools,
      (selections): SiblingOrder => ({
        gameplay,
        selections,
        sourceRange: pools.length > 1 ? spanOf(selections) : rangeWith(gameplay),
        evidenceTokenIds: [gameplay.id, ...idsOf(selections), ...shared],
        boundaryTokens: boundaryTokensBetween(tokens, previous ? rangeWith(previous).end : 0, gameplay.start),
        price: { basis: 'per-generated-combination', amount, unit, sourceRole: 'shared-parent-suffix' },
      }),
    )
  })
  const model = siblingOrders('semantic-shared-system', orders, {
    laterStrength: 'medium',
    grouping: 'multi-tier-linked-zodiac',
  })

  const index = tokenIndex(tokens)
  const counts = index.ofKind('期数').filter((token) => hasKnowledge(token, 'ontology.declaration.fixed-group-count'))
  const declared = [...counts, ...index.ofKind('合计')]
  const unknown = createBlockingIssue('unknown-business-surface', idsOf(source.unknown), model.clauses)
  return { ...model, issues: [...(source.unknown.length > 0 ? [unknown] : []), ...ignoredTotals(declared)] }
}

/** Behind all titles, or marked and written before them with nothing but titles to follow: 01.02.03各10 二中二 三中三. */
function isPriceBesideTitles(message: ClauseMessage, amount: SemanticEvidence): boolean {
  const gameplays = gameplayTokens(message)
  const [first] = gameplays
  const last = gameplays.at(-1)
  if (!first || !last || first === last || amount.start >= last.end) return true

  const price = sole(pricingTerms(message.terms, 0, message.sourceText.length))
  const between = lyingWithin(message.tokens, first.end, last.start)
  return (
    price !== undefined &&
    price.sourceRange.end <= amount.start &&
    !between.some((token) => token.kind === '金额' || token.kind === '介词' || isSelectionToken(token))
  )
}

/** Whether a region stands in the middle of the order. */
function hasRegionInside({ tokens }: ClauseMessage): boolean {
  const index = tokenIndex(tokens)
  return index
    .ofKind('彩种')
    .some(({ start, end }) => index.before(start, ...BUSINESS_KINDS) && index.after(end, ...BUSINESS_KINDS))
}

const BUSINESS_KINDS = ['玩法', '金额', '号码', '生肖', '属性', '尾数'] as const

/** Price markers, commands, and noise that says something. */
function relationTokens({ tokens, terms }: ClauseMessage): Tokens {
  const sources = sourceIdsOf(terms)
  return tokens.filter(({ kind, id }) => kind === '介词' || kind === '命令' || (kind === '噪声' && sources.has(id)))
}

/** A pool that is seen and cannot be priced safely: the message stays open. */
export function systemPoolConflictScope(
  evidenceTokenIds: readonly string[],
  clauses: readonly SemanticClause[] = [],
  pricingBindings: readonly ScopePricingBinding[] = [],
): SemanticClauseScope {
  return createClauseScope({
    parentScopeId: 'semantic-family-system-parent-1',
    clauses,
    pricingBindings,
    issues: [createBlockingIssue('amount-scope-conflict', evidenceTokenIds, clauses)],
  })
}

/** 复X01.02.03: a word that nobody knows, glued to a 复 that stands alone. */
function unresolvedSystemCompoundTokens(evidence: Tokens, canonicalTerms: CanonicalEvidenceTerms): Tokens {
  const sources = sourceIdsOf(termsOf(canonicalTerms, 'grouping.system-combination'))
  if (sources.size === 0) return []
  const markers = evidence.filter(({ id, raw }) => sources.has(id) && [...raw].length === 1)
  const markerEnds = new Set(markers.map(({ end }) => end))
  return evidence.filter(
    (token) =>
      markerEnds.has(token.start) &&
      /[\p{L}\p{N}]/u.test(token.raw) &&
      (isUnknownSurface(token) || hasKnowledge(token, 'ontology.command.unresolved-business-modifier')),
  )
}

const isUnknownSurface = ({ coverage }: SemanticEvidence): boolean => coverage?.reason === 'unknown-business-surface'

// What the layouts of pools share.

/** What a play that takes pools asks of one. */
interface SystemPlay {
  readonly chooseCount: number
  readonly kinds: readonly SelectionKind[]
}

export function systemPlay({ normalized }: SemanticEvidence): SystemPlay | undefined {
  const { grouping, selection } = executableCapability(normalized) ?? {}
  const isSystem = grouping?.allowedKinds.includes('system-combination')
  return isSystem && grouping?.chooseCount && selection
    ? { chooseCount: grouping.chooseCount, kinds: selection.acceptedKinds }
    : undefined
}

/** Each title owns what follows it, the last one as far as the price. */
export function hasSelectionsBehindEachTitle(message: ClauseMessage, amount: SemanticEvidence): boolean {
  const titles = gameplayTokens(message)
  return titles.every(
    ({ end }, place) => lyingWithin(selectionTokens(message), end, titles[place + 1]?.start ?? amount.start).length > 0,
  )
}
