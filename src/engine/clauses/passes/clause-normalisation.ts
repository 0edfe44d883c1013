import { isSelectionToken, type SemanticEvidence, type SemanticEvidenceKind } from '../../evidence/evidence-token'
import { isSemanticExplicitPerNumberPricingSurface } from '../../evidence/roles/per-number-pricing'
import { semanticSelectionSourceMembers } from '../../evidence/roles/selection-sources'
import { tokenIndex } from '../../evidence/token-index'
import type { GameplayCapability } from '../../gameplay/capability-rules'
import { validateSemanticBoundPriceAmounts } from '../../gameplay/exact-amounts'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { LINE_BREAK_CHARACTER } from '../../language/source-text'
import { type ClauseMessage, lyingWithin, type ModelPass } from '../clause-message'
import {
  createBlockingIssue,
  createClause,
  namedTokens,
  pricesOf,
  type SemanticClause,
  type SemanticClauseScope,
} from '../clause-scope'
import { isDrawNumber } from '../facts/clause-primitives'
import { followingUnit, tokensWithin } from '../facts/clause-tokens'
import { amountTokens, positiveAmounts, selectionTokens } from '../facts/message-facts'
import { idsOf } from '../segmentation/segment-clauses'

/** 三中三复式 01.02 and an unknown word: it blocks the clause. */
export const reportUnknownSystemMembers: ModelPass = (message, model) => {
  const issues = model.clauses.flatMap((clause) => {
    const unknown = unknownSystemMembers(message, clause)
    return unknown.length > 0
      ? [createBlockingIssue('unknown-business-surface', idsOf(unknown), [clause.clauseId])]
      : []
  })
  return issues.length > 0 ? { ...model, issues: [...model.issues, ...issues] } : model
}

function unknownSystemMembers(message: ClauseMessage, clause: SemanticClause): readonly SemanticEvidence[] {
  const { sourceText, tokens, terms } = message
  const play = numberCombinationOf(message, clause)
  if (!play || clause.pricingBindingIds.length === 0 || clause.selectionTokenIds.length === 0) return []

  const ruled = lyingWithin(terms, play.gameplay.start, clause.sourceRange.end)
  if (!ruled.some(({ concept }) => concept === 'grouping.system-combination')) return []
  return semanticSelectionSourceMembers(sourceText, namedTokens(tokens, clause.selectionTokenIds), tokens).unknown
}

/** A region on a line of its own does not widen the clause. */
export const trimRangesAtRegionLines: ModelPass = ({ sourceText, tokens }, model) => {
  const trimmed = (clause: SemanticClause): SemanticClause => {
    const owned = namedTokens(tokens, clause.evidenceTokenIds)
    const core = owned.filter((token) => CORE_KINDS.has(token.kind) || isSelectionToken(token))
    if (core.length === 0 || clause.pricingBindingIds.length === 0) return clause

    const { start, end } = clause.sourceRange
    const first = core.reduce((earliest, token) => Math.min(earliest, token.start), Number.POSITIVE_INFINITY)
    const last = core.reduce((latest, token) => Math.max(latest, token.end), 0)
    const regions = owned.filter(({ kind }) => kind === '彩种')
    const isAbove = tokensWithin(regions, start, first).some((region) => hasLineBreak(sourceText, region.end, first))
    const isBelow = tokensWithin(regions, last, end).some((region) => hasLineBreak(sourceText, last, region.start))
    if (!isAbove && !isBelow) return clause
    return { ...clause, sourceRange: { start: isAbove ? first : start, end: isBelow ? last : end } }
  }
  return { ...model, clauses: model.clauses.map(trimmed) }
}

const CORE_KINDS: ReadonlySet<SemanticEvidenceKind> = new Set(['金额', '单位', '玩法'])

/** 平码 in the heading rules the number clauses below. */
export const inheritPlainNumberHeading: ModelPass = ({ tokens }, model) => {
  const withHeading = (clause: SemanticClause): SemanticClause => {
    const { gameplayTokenIds, pricingBindingIds, selectionTokenIds, evidenceTokenIds } = clause
    if (gameplayTokenIds.length > 0 || pricingBindingIds.length === 0 || selectionTokenIds.length === 0) return clause

    const heading = tokenIndex(tokens).before(clause.sourceRange.start, '玩法')
    const selections = namedTokens(tokens, selectionTokenIds)
    if (heading?.normalized !== '平码' || selections.some(({ kind }) => kind !== '号码')) return clause

    const firstStart = selections.reduce((first, { start }) => Math.min(first, start), Number.POSITIVE_INFINITY)
    const region = tokenIndex(tokens).before(firstStart, '彩种')
    // A region that touches the heading is part of it.
    if (region && region.start > heading.end) return clause

    return createClause({
      ...clause,
      gameplayTokenIds: [heading.id],
      evidenceTokenIds: [heading.id, ...evidenceTokenIds],
      contextBindingSource: 'inherited-parent',
    })
  }
  return { ...model, clauses: model.clauses.map(withHeading) }
}

/** 01.02.03各10三中三: the play behind the price joins its clause. */
export const ownPostfixGroupGameplays: ModelPass = (message, model) => {
  const gained = new Map<SemanticClause, readonly string[]>()
  for (const gameplay of tokenIndex(message.tokens).ofKind('玩法')) {
    const owner = ownerOfPostfixGameplay(message, model, gameplay)
    if (owner) gained.set(owner, [...(gained.get(owner) ?? []), gameplay.id])
  }
  if (gained.size === 0) return model

  const clauses = model.clauses.map((clause) => {
    const ids = gained.get(clause)
    return ids
      ? createClause({
          ...clause,
          evidenceTokenIds: [...clause.evidenceTokenIds, ...ids],
          gameplayTokenIds: [...clause.gameplayTokenIds, ...ids],
        })
      : clause
  })
  return { ...model, clauses }
}

function ownerOfPostfixGameplay(
  message: ClauseMessage,
  model: SemanticClauseScope,
  gameplay: SemanticEvidence,
): SemanticClause | undefined {
  const { sourceText, tokens } = message
  const groupSize = fixedNumberGroupSize(gameplay)
  const amount = tokenIndex(positiveAmounts(message)).before(gameplay.start)
  if (!groupSize || !amount) return undefined

  const priceEnd = followingUnit(tokens, amount, sourceText.length)?.end ?? amount.end
  if (!isBlank(sourceText, priceEnd, gameplay.start)) return undefined
  const mayHeadNext = hasLineBreak(sourceText, amount.end, gameplay.start)
  if (mayHeadNext && model.clauses.some((clause) => isClosedGroup(message, model, clause, { gameplay, groupSize }))) {
    return undefined
  }

  const marker = tokenIndex(tokens)
    .ofKind('介词')
    .findLast(
      ({ raw, end }) =>
        end <= amount.start && isSemanticExplicitPerNumberPricingSurface(raw) && isBlank(sourceText, end, amount.start),
    )
  if (!marker) return undefined
  const earlierPrice = tokenIndex(amountTokens(message)).before(marker.start)
  const group = tokensWithin(selectionTokens(message), earlierPrice?.end ?? 0, marker.start)
  if (!isNumberGroup(group, groupSize)) return undefined

  const owner = model.clauses.find(
    (clause) =>
      group.every(({ id }) => clause.selectionTokenIds.includes(id)) &&
      pricesOf(model, clause).some((price) => price.amountSourceTokenId === amount.id),
  )
  return owner?.gameplayTokenIds.includes(gameplay.id) ? undefined : owner
}

interface GroupGameplay {
  readonly gameplay: SemanticEvidence
  readonly groupSize: number
}

/** 三中三 01.02.03每组10: the play heads a clause with one whole group and its price. */
function isClosedGroup(
  { tokens }: ClauseMessage,
  model: SemanticClauseScope,
  clause: SemanticClause,
  { gameplay, groupSize }: GroupGameplay,
): boolean {
  const { clauseId, relationsLinked, gameplayTokenIds, selectionTokenIds } = clause
  if (!relationsLinked || !gameplayTokenIds.includes(gameplay.id)) return false
  if (model.issues.some(({ clauseIds }) => clauseIds.includes(clauseId))) return false

  const group = namedTokens(tokens, selectionTokenIds)
  const isBehindGameplay = group.every(
    ({ start, coverage }) => start >= gameplay.end && coverage?.classification !== 'diagnostic-pending',
  )
  const lastEnd = group.reduce((latest, { end }) => Math.max(latest, end), 0)
  const isPriced = pricesOf(model, clause).some(({ basis, amount, amountSourceTokenId }) => {
    const amountStart = tokenIndex(tokens).withId(amountSourceTokenId)?.start ?? 0
    return (
      basis === 'per-source-group' && amountStart >= lastEnd && validateSemanticBoundPriceAmounts([amount]).length === 0
    )
  })
  return isNumberGroup(group, groupSize) && isBehindGameplay && isPriced
}

/** As many different numbers as one group takes. */
const isNumberGroup = (tokens: readonly SemanticEvidence[], size: number): boolean =>
  tokens.length === size &&
  tokens.every((token) => token.kind === '号码' && isDrawNumber(token)) &&
  new Set(tokens.map(({ normalized }) => normalized)).size === size

/** How many numbers one group takes, where the play is for groups first of all. */
function fixedNumberGroupSize({ normalized }: SemanticEvidence): number | undefined {
  const capability = resolveSemanticGameplayCapability(normalized)
  const isForGroups = capability?.family === 'number-combination' && capability.grouping.defaultKind === 'fixed-groups'
  return isForGroups ? capability.grouping.fixedGroupSize : undefined
}

/** The first play of the clause that combines numbers, with what it takes. */
export function numberCombinationOf(
  { tokens }: ClauseMessage,
  { gameplayTokenIds }: SemanticClause,
): { readonly gameplay: SemanticEvidence; readonly capability: GameplayCapability } | undefined {
  for (const gameplay of namedTokens(tokens, gameplayTokenIds)) {
    const capability = resolveSemanticGameplayCapability(gameplay.normalized)
    if (capability?.family === 'number-combination') return { gameplay, capability }
  }
  return undefined
}

const hasLineBreak = (sourceText: string, start: number, end: number): boolean =>
  LINE_BREAK.test(sourceText.slice(start, end))

const LINE_BREAK = new RegExp(LINE_BREAK_CHARACTER)

const isBlank = (sourceText: string, start: number, end: number): boolean => sourceText.slice(start, end).trim() === ''
