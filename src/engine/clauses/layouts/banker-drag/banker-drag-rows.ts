/*
 * Reads several lines that each drag numbers, under one play and one price, as sibling orders. The
 * recogniser first settles play, price and amount, then tries each line as a row, and builds
 * orders when the rows together account for the whole message. A line that fails is dropped
 * quietly and is noticed through the counts of marks and selections, so those counts must stay.
 * Undefined means that the layout does not fit, and no part of the message is then returned.
 */
import { idsOf, type SemanticEvidence, type Tokens } from '../../../evidence/evidence-token'
import { hasSemanticExplicitPerNumberPricingRelation } from '../../../evidence/roles/per-number-pricing'
import { projectSemanticCapabilityTailSelections } from '../../../evidence/roles/selection-checks'
import { tokenIndex } from '../../../evidence/token-index'
import { isPositiveAmount } from '../../../evidence/token-questions'
import { spanOf } from '../../../evidence/token-ranges'
import type { GameplayCapability } from '../../../gameplay/capability-rules'
import { executableCapability } from '../../../gameplay/gameplay-capabilities'
import { sole } from '../../../language/lists'
import { oncePer } from '../../../language/once-per'
import { ONLY_SPACE_OR_SIGN, type SourceRange } from '../../../language/source-text'
import {
  type CanonicalEvidenceTerm,
  type CanonicalEvidenceTerms,
  sourcesOf,
  termsOf,
} from '../../../terms/canonical-term'
import {
  resolveSemanticPoolCombinationFacts,
  type SemanticPoolCombinationFacts,
} from '../../../terms/pool-combinations'
import { type ClauseMessage, type ClauseRecogniser, lyingWithin } from '../../clause-message'
import type { SemanticClauseScope } from '../../clause-scope'
import { pricingTerms } from '../../facts/clause-primitives'
import { boundaryTokensBetween } from '../../facts/clause-tokens'
import {
  amountTokens,
  isInOneRegion,
  linesOf,
  onlyGameplay,
  selectionTokens,
  systemTerms,
} from '../../facts/message-facts'
import { ignoredTotals, type SiblingOrder, sharedPrice, siblingOrders } from '../sibling-orders'
import { withPools } from './banker-drag-pairs'

/** 三中三 01.02拖03拖04.05, more rows like it, and one price for all. */
export const multiSourceBankerDragScope: ClauseRecogniser = oncePer((message) => {
  const { sourceText, tokens, terms } = message
  const play = bankerDragPlay(message)
  const amount = sole(amountTokens(message))
  // The search covers the whole text, so a second price anywhere leaves no sole one and the
  // message is declined.
  const price = sole(pricingTerms(terms, 0, sourceText.length))
  if (!play || !amount || !price || !isPositiveAmount(amount)) return undefined

  const needsPools = play.capability.grouping.dragRequiresOrderedPools
  // Ordered pools are priced by combination. A price for each number, as in 每个号5, would contradict
  // the basis that ordersOfRows sets.
  if (needsPools && hasSemanticExplicitPerNumberPricingRelation(tokens)) return undefined

  // Lines with only a play or a price give no row here, which is no failure yet.
  const rows = linesOf(message).flatMap((line) => rowOnLine(message, play, line) ?? [])
  const selections = selectionTokens(message)
  // Nothing may be lost between the lines. With 01拖02.03, 07 and 04拖05.06 the rows hold both 拖 but
  // six of seven selections, so the message is declined. Comparing the marks catches a dragged
  // line that rowOnLine refused.
  const areWhole =
    rows.length > 1 &&
    rows.flatMap(({ marks }) => marks).length === dragMarks(message).length &&
    rows.flatMap(selectionsOf).length === selections.length
  const selected = spanOf(selections)
  // The play and the price are tested apart, so the play may lead and the price may follow. The
  // price term and its amount are tested together and must share a side. Either one between two
  // rows could belong to a part of them, and is refused.
  const isShared = areBeside([play.gameplay], selected) && areBeside([price.sourceRange, amount], selected)
  return areWhole && isShared && isInOneRegion(message)
    ? ordersOfRows(message, rows, { gameplay: play.gameplay, price, amount })
    : undefined
})

/** Whether all of them stand on the same side of the selections. */
const areBeside = (parts: readonly SourceRange[], selected: SourceRange): boolean =>
  parts.every(({ end }) => end <= selected.start) || parts.every(({ start }) => start >= selected.end)

interface SharedOrder {
  readonly gameplay: SemanticEvidence
  readonly price: CanonicalEvidenceTerm
  readonly amount: SemanticEvidence
}

/**
 * Builds one order per row. Play and price are the same tokens in each of them, while selections,
 * marks and noise are the row's own.
 */
function ordersOfRows(
  message: ClauseMessage,
  rows: readonly Row[],
  { gameplay, price: term, amount }: SharedOrder,
): SemanticClauseScope {
  const { tokens } = message
  const { price, priceIds } = sharedPrice(
    message,
    { term, basis: 'per-generated-combination', amount, sourceRole: 'shared-parent-suffix' },
    [term],
  )
  // A price behind the rows stretches the range: a row from 4 to 12 with 元 ending at 25 becomes 4
  // to 25. A price ahead of the rows ends earlier, and Math.max then keeps the row's own end.
  const withPrice = ({ start, end }: SourceRange): SourceRange => ({
    start,
    end: Math.max(end, (price.unit ?? amount).end),
  })
  const orders = rows.map((row, place): SiblingOrder => {
    const selections = selectionsOf(row)
    const range = spanOf(selections)
    // The gap before a row begins at the last drag of the row above, or at the play for the first
    // row. If that drag ends at 12 and the row starts at 13, the line break between them is the
    // boundary.
    const previousEnd = rows[place - 1]?.drags.at(-1)?.end ?? gameplay.end
    const markIds = sourcesOf(row.marks)
    // The window runs from the end of the first selection to the start of the last, so marks
    // outside the row are not taken as its noise. In 01拖02.03 this leaves the full stop, as 拖 is
    // already held by markIds.
    const noise = structuralNoise(tokens, markIds, {
      start: selections[0]?.end ?? range.start,
      end: selections.at(-1)?.start ?? range.end,
    })
    // The order of the evidence is play, selections, marks, noise, price, and not that of the
    // text; the tests compare it. The residual field is left out altogether when a row has no
    // noise.
    return {
      gameplay,
      selections,
      sourceRange: withPrice(range),
      evidenceTokenIds: [...idsOf([gameplay, ...selections]), ...markIds, ...idsOf(noise), ...priceIds],
      ...(noise.length > 0 && { residualRelationCandidateTokenIds: idsOf(noise) }),
      boundaryTokens: boundaryTokensBetween(tokens, previousEnd, range.start),
      price,
    }
  })
  const model = siblingOrders('semantic-multi-source-banker-drag', orders, {
    firstStrength: 'medium',
    laterStrength: 'strong',
    grouping: 'multi-source-banker-drag',
  })
  // One entry for each row, in the order of the clauses. An entry is undefined where the play
  // needs no ordered pools.
  const pools = rows.map((row) => row.pools)
  // A declared total such as 共20 does not stop the reading; it is reported as an issue beside the
  // orders.
  return { ...withPools(model, gameplay, pools), issues: ignoredTotals(tokenIndex(tokens).ofKind('合计')) }
}

/** The only play of a message that drags at least twice. */
interface BankerDragPlay {
  readonly gameplay: SemanticEvidence
  readonly capability: GameplayCapability
  readonly chooseCount: number
}

/**
 * Declines when the message has system terms, no sole play or fewer than two 拖. A single dragged
 * row is therefore not read here.
 */
function bankerDragPlay(message: ClauseMessage): BankerDragPlay | undefined {
  const gameplay = onlyGameplay(message)
  if (systemTerms(message).length > 0 || !gameplay || dragMarks(message).length < 2) {
    return undefined
  }
  const capability = executableCapability(gameplay.normalized)
  // The empty object lets an unknown play fall through to undefined below. A missing or zero
  // chooseCount ends there too, so callers can count on a positive use of it.
  const { allowedKinds, chooseCount } = capability?.grouping ?? {}
  return capability && chooseCount && allowedKinds?.includes('banker-drag')
    ? { gameplay, capability, chooseCount }
    : undefined
}

/** 拖, each time that it stands in the message. */
const dragMarks = oncePer(
  ({ terms }: ClauseMessage): CanonicalEvidenceTerms => termsOf(terms, 'grouping.drag-boundary'),
)

/** Bankers before the first 拖 of a line, and all that is dragged behind it. */
interface Row {
  readonly bankers: Tokens
  readonly drags: Tokens
  readonly marks: CanonicalEvidenceTerms
  /**
   * Set by rowOnLine when the play requires ordered pools, and absent otherwise.
   */
  readonly pools?: SemanticPoolCombinationFacts
}

const selectionsOf = ({ bankers, drags }: Row): Tokens => [...bankers, ...drags]

/**
 * Reads one line by its own marks and selections. Undefined covers both a line without 拖 and a
 * dragged line that is not whole; the caller tells them apart by counting.
 */
function rowOnLine(message: ClauseMessage, play: BankerDragPlay, { start, end }: SourceRange): Row | undefined {
  const { capability, chooseCount } = play
  const marks = lyingWithin(dragMarks(message), start, end)
  const [mark] = marks
  const needsPools = capability.grouping.dragRequiresOrderedPools
  // With ordered pools, each 拖 parts two of them, so a chooseCount of 3 needs two marks:
  // 01.02拖03拖04 passes and 05拖06.07 does not. Other plays take exactly one mark.
  if (!mark || marks.length !== (needsPools ? chooseCount - 1 : 1)) return undefined

  const selections = lyingWithin(selectionTokens(message), start, end)
  // The first mark alone divides the row. In 01.02拖03拖04 the bankers are 01 and 02, and the drags
  // are 03 and 04, although a second 拖 stands between them.
  const row: Row = {
    bankers: lyingWithin(selections, start, mark.sourceRange.start),
    drags: lyingWithin(selections, mark.sourceRange.end, end),
    marks,
  }
  if (row.bankers.length === 0 || row.drags.length === 0) return undefined
  if (!needsPools) return row

  // The resolver gets just the tokens, selections and terms of this line, so that pools of
  // neighbouring rows cannot mix.
  const pools = resolveSemanticPoolCombinationFacts(
    lyingWithin(message.tokens, start, end),
    projectSemanticCapabilityTailSelections(selections, capability),
    lyingWithin(message.terms, start, end),
    capability,
  )
  // A single reason code is enough to drop the row. Its marks are then missing from the count in
  // the recogniser, which declines the whole message instead of returning the remaining rows.
  return pools && pools.reasonCodes.length === 0 ? { ...row, pools } : undefined
}

/** Marks between the selections of a row that say nothing by themselves. */
const structuralNoise = (tokens: Tokens, markIds: readonly string[], { start, end }: SourceRange): Tokens =>
  boundaryTokensBetween(tokens, start, end).filter(
    ({ id, raw, knowledgeIds = [] }) =>
      !markIds.includes(id) && knowledgeIds.length === 0 && ONLY_SPACE_OR_SIGN.test(raw),
  )
