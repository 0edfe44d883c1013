/*
 * Corrects clauses that are already built, in two independent passes that return new objects and
 * leave the given model as it was. The first narrows the source range of a priced clause when a
 * region is parted from its core by a line break. The second starts from each play, looks back for
 * the amount, the 各号 before it and the numbers before that, and then finds the clause that holds
 * both these numbers and this price. Plays gained this way are collected first and written into
 * the clauses in one go.
 */
import { isSelectionToken, type SemanticEvidence, type SemanticEvidenceKind } from '../../evidence/evidence-token'
import { isSemanticExplicitPerNumberPricingSurface } from '../../evidence/roles/per-number-pricing'
import { tokenIndex } from '../../evidence/token-index'
import { executableCapability } from '../../gameplay/gameplay-capabilities'
import { mapped } from '../../language/lists'
import { ANY_LINE_BREAK, rangeAround } from '../../language/source-text'
import { type ClauseMessage, lyingWithin, type ModelPass } from '../clause-message'
import {
  clausesByToken,
  createClause,
  namedTokens,
  pricesOf,
  type SemanticClause,
  type SemanticClauseScope,
} from '../clause-scope'
import { followingUnit } from '../facts/clause-tokens'
import { amountTokens, positiveAmounts, selectionTokens } from '../facts/message-facts'
import { isWholeNumberGroup } from '../layouts/line-local/business-lines'

/** A region on a line of its own does not widen the clause. */
export const trimRangesAtRegionLines: ModelPass = ({ sourceText, tokens }, model) => {
  const trimmed = (clause: SemanticClause): SemanticClause => {
    const owned = namedTokens(tokens, clause.evidenceTokenIds)
    const regions = owned.filter(({ kind }) => kind === '彩种')
    if (regions.length === 0) return clause

    // Price words such as 各 are not core, so a range cut at a region begins or ends at a
    // selection, play, amount or unit.
    const core = owned.filter((token) => CORE_KINDS.has(token.kind) || isSelectionToken(token))
    // Without a core there is nothing to shrink to, and a clause without a price keeps its range.
    if (core.length === 0 || clause.pricingBindingIds.length === 0) return clause

    const { start, end } = clause.sourceRange
    const { start: first, end: last } = rangeAround(core)
    // In 新澳, line break, 01各5 the region ends at 2 and the core starts at 3. The break lies
    // between them, so the range 0 to 7 becomes 3 to 7. Each side is judged by itself.
    const isAbove = lyingWithin(regions, start, first).some((region) => hasLineBreak(sourceText, region.end, first))
    const isBelow = lyingWithin(regions, last, end).some((region) => hasLineBreak(sourceText, last, region.start))
    if (!isAbove && !isBelow) return clause
    return { ...clause, sourceRange: { start: isAbove ? first : start, end: isBelow ? last : end } }
  }
  return { ...model, clauses: mapped(model.clauses, trimmed) }
}

const CORE_KINDS: ReadonlySet<SemanticEvidenceKind> = new Set(['金额', '单位', '玩法'])

/** 01.02.03各号10三中三: the play behind the price joins its clause. */
export const ownPostfixGroupGameplays: ModelPass = (message, model) => {
  const orders = tokenIndex(message.tokens)
    .ofKind('玩法')
    .flatMap((gameplay) => pricedGroupBefore(message, gameplay) ?? [])
  if (orders.length === 0) return model

  const selecting = clausesByToken(model.clauses, ({ selectionTokenIds }) => selectionTokenIds)
  // Keyed by the clause objects themselves, so the later lookup must go over the same
  // model.clauses and not over copies.
  const gained = new Map<SemanticClause, readonly string[]>()
  for (const order of orders) {
    const { gameplay } = order
    const owner = ownerOf(order, model, selecting)
    // A play the owner already names is not added twice.
    if (owner && !owner.gameplayTokenIds.includes(gameplay.id)) {
      gained.set(owner, [...(gained.get(owner) ?? []), gameplay.id])
    }
  }
  if (gained.size === 0) return model

  // Clauses that gained nothing are rebuilt too, with the same ids, and the order of the clauses
  // stays.
  const clauses = model.clauses.map((clause) => {
    const ids = gained.get(clause) ?? []
    return createClause({
      ...clause,
      evidenceTokenIds: [...clause.evidenceTokenIds, ...ids],
      gameplayTokenIds: [...clause.gameplayTokenIds, ...ids],
    })
  })
  return { ...model, clauses }
}

interface PricedGroup {
  /** The play behind it. */
  readonly gameplay: SemanticEvidence
  /**
   * The numbers between the previous amount and the 各号 marker.
   */
  readonly group: readonly SemanticEvidence[]
  readonly amount: SemanticEvidence
}

/** One group of numbers and its price for each number, right before a play for such groups. */
function pricedGroupBefore(message: ClauseMessage, gameplay: SemanticEvidence): PricedGroup | undefined {
  const { sourceText, tokens } = message
  const amount = tokenIndex(positiveAmounts(message)).before(gameplay.start)
  if (!amount) return undefined

  // A unit belongs to the price, so in 10元三中二 the gap to the play is measured from behind 元.
  const priceEnd = followingUnit(tokens, amount, sourceText.length)?.end ?? amount.end
  const marker = numberMarkerBefore(message, amount)
  // Trimming lets spaces and line breaks pass, but any word in between, such as 吧, parts the play
  // from the price.
  if (!marker || sourceText.slice(priceEnd, gameplay.start).trim() !== '') return undefined

  // Numbers that an earlier amount has already priced stay out: in 05各10 01.02.03各号10三中三 the group
  // is 01, 02, 03. With no earlier amount it reaches back to the start of the message.
  const earlierPrice = tokenIndex(amountTokens(message)).before(marker.start)
  const group = lyingWithin(selectionTokens(message), earlierPrice?.end ?? 0, marker.start)
  return isWholeNumberGroup(executableCapability(gameplay.normalized), group) ? { gameplay, group, amount } : undefined
}

/** 各号, with nothing but white space between it and the amount. */
function numberMarkerBefore(
  { sourceText, tokens }: ClauseMessage,
  amount: SemanticEvidence,
): SemanticEvidence | undefined {
  // The marker must end exactly where the text before the amount ends once its white space is
  // dropped, so 各号 10 is found as well as 各号10.
  const markerEnd = sourceText.slice(0, amount.start).trimEnd().length
  return tokenIndex(tokens)
    .endingAt(markerEnd)
    .findLast(({ kind, raw }) => kind === '介词' && isSemanticExplicitPerNumberPricingSurface(raw))
}

function ownerOf(
  { group, amount }: PricedGroup,
  model: SemanticClauseScope,
  selecting: ReadonlyMap<string, readonly SemanticClause[]>,
): SemanticClause | undefined {
  const [first] = group
  // The owner must select the whole group, so looking up its first number already yields every
  // candidate. The clause may hold more numbers, but one of its prices must come from this very
  // amount token; an equal amount elsewhere does not count.
  return selecting
    .get(first?.id ?? '')
    ?.find(
      (clause) =>
        group.every(({ id }) => clause.selectionTokenIds.includes(id)) &&
        pricesOf(model, clause).some((price) => price.amountSourceTokenId === amount.id),
    )
}

const hasLineBreak = (sourceText: string, start: number, end: number): boolean =>
  ANY_LINE_BREAK.test(sourceText.slice(start, end))
