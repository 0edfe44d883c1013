/*
 * Reads a message in which each 拖 has its own price and all rows share one play. Rows are cut from
 * price to price instead of by lines, so pricedRows walks the marks in order and carries the end
 * of one row over as the start of the next. areWholeMessage then checks what no single row can
 * see: stray selections, the place of the play and the region. When both agree, each row becomes
 * an order with its own price.
 */
import { idsOf, type SemanticEvidence } from '../../../evidence/evidence-token'
import { tokenIndex } from '../../../evidence/token-index'
import type { SourceRange } from '../../../language/source-text'
import type { CanonicalEvidenceTerm } from '../../../terms/canonical-term'
import { type ClauseMessage, type ClauseRecogniser, lyingWithin } from '../../clause-message'
import { pricingTerms, sole } from '../../facts/clause-primitives'
import { boundaryTokensBetween, followingUnit, sourceRange } from '../../facts/clause-tokens'
import { positiveAmounts, selectionTokens } from '../../facts/message-facts'
import { ignoredTotals, lastRegion, type SiblingOrder } from '../pools/shared-system-pool'
import {
  type BankerDragPlay,
  bankerDragPlay,
  dragMarks,
  isInOneRegion,
  orderRows,
  structuralNoise,
} from './banker-drag-rows'

/** 二中二 鼠拖牛虎各10 龙拖蛇马各20: each 拖 has its own price, however the rows are parted. Rows of mere numbers are read elsewhere. */
export const locallyPricedMultiSourceBankerDragScope: ClauseRecogniser = (message) => {
  const { tokens } = message
  const play = bankerDragPlay(message)
  const rows = play ? pricedRows(message, play) : []
  // An empty list means either that no play was found or that a row was broken; both decline the
  // message.
  if (!play || rows.length === 0 || !areWholeMessage(message, play, rows)) return undefined

  const { gameplay } = play
  const orders = rows.map(({ selections, mark, price, amount, unit }, place): SiblingOrder => {
    const range = sourceRange(selections, 0, 0)
    // Noise is sought up to the amount, not just to the last selection, so a sign between drags
    // and price counts: in 龙拖蛇马：各10 the colon belongs to the row.
    const noise = structuralNoise(tokens, mark.sourceTokenIds, {
      start: selections[0]?.end ?? range.start,
      end: amount.start,
    })
    // The gap is measured from the last selection above and so spans that row's price. In 虎各5元，龙
    // it holds 各5元，, of which the comma alone becomes the boundary.
    const previousEnd = rows[place - 1]?.selections.at(-1)?.end ?? gameplay.end
    return {
      gameplay,
      selections,
      sourceRange: range,
      evidenceTokenIds: [
        ...idsOf([gameplay, ...selections]),
        ...mark.sourceTokenIds,
        ...idsOf(noise),
        ...price.sourceTokenIds,
        ...idsOf([amount, unit, lastRegion(message)]),
      ],
      ...(noise.length > 0 && { residualRelationCandidateTokenIds: idsOf(noise) }),
      boundaryTokens: boundaryTokensBetween(tokens, previousEnd, range.start),
      price: {
        term: price,
        basis: 'per-generated-combination',
        amount,
        unit,
        sourceRole: 'canonical-pricing-marker',
      },
    }
  })
  const model = orderRows('semantic-local-banker-drag', orders, {
    kind: 'multi-source-banker-drag',
    sourceRange: sourceRange(selectionTokens(message), 0, 0),
  })
  // The play is named once. The first clause keeps the binding it was given, and later ones are
  // marked as taking the play from the parent.
  const clauses = model.clauses.map((clause, place) =>
    place === 0 ? clause : { ...clause, contextBindingSource: 'inherited-parent' as const },
  )
  return { ...model, clauses, issues: ignoredTotals(tokenIndex(tokens).ofKind('合计')) }
}

/** One 拖 with all that belongs to it. */
interface PricedRow extends SourceRange {
  /** Bankers, then drags. */
  readonly selections: readonly SemanticEvidence[]
  readonly mark: CanonicalEvidenceTerm
  readonly price: CanonicalEvidenceTerm
  readonly amount: SemanticEvidence
  readonly unit: SemanticEvidence | undefined
}

/** A row for each 拖; nothing when one of them is not whole. */
function pricedRows(message: ClauseMessage, { gameplay, chooseCount }: BankerDragPlay): readonly PricedRow[] {
  // Goes through the marks from left to right. One bad row empties the whole result, so a caller
  // never gets a part of the rows.
  const { sourceText, tokens, terms } = message
  const marks = dragMarks(message)
  const rows: PricedRow[] = []
  // A play ahead of the first 拖 is skipped, so 三中二鼠拖牛虎 starts at 3. With the play further back, as
  // in 鼠拖牛三中二虎, the first row starts at 0.
  let start = gameplay.end <= (marks[0]?.sourceRange.start ?? 0) ? gameplay.end : 0
  for (const [place, mark] of marks.entries()) {
    const nextStart = marks[place + 1]?.sourceRange.start ?? sourceText.length
    // The price must stand between this 拖 and the next one. 各5各6 gives two terms there and 鼠拖牛虎，
    // gives none; both end the reading.
    const price = sole(pricingTerms(terms, mark.sourceRange.end, nextStart))
    // Amounts come from the positive ones, so 各0 leaves nothing to find and the row fails.
    const amount = price && sole(lyingWithin(positiveAmounts(message), price.sourceRange.end, nextStart))
    if (!amount) return []

    const unit = followingUnit(tokens, amount, sourceText.length)
    const { end } = unit ?? amount
    const selections = lyingWithin(selectionTokens(message), start, end)
    // Bankers are sought from the end of the price before, which keeps the drags of the row above
    // out of them.
    const bankers = lyingWithin(selections, start, mark.sourceRange.start)
    const drags = lyingWithin(selections, mark.sourceRange.end, price.sourceRange.start)
    // The sum finds selections that stand behind the price term but before its end. In 鼠拖牛虎各羊5元
    // there are four selections, but one banker and two drags make three.
    const isWhole = bankers.length > 0 && drags.length > 0 && bankers.length + drags.length === selections.length
    // The bankers must leave at least one place in a combination for a drag. For 二中二, 鼠羊拖牛虎
    // already fills both places.
    if (!isWhole || bankers.length >= chooseCount) return []

    // This range takes in the price and its unit and is wider than the clause's. In
    // 三中二鼠拖牛虎各5元，龙拖蛇马各10 the first row is 3 to 10, and the second starts at 10.
    rows.push({ start, end, selections, mark, price, amount, unit })
    start = end
  }
  return rows
}

/** Whether the rows hold all selections, not only numbers, under a play and a region that all share. */
function areWholeMessage(message: ClauseMessage, { gameplay }: BankerDragPlay, rows: readonly PricedRow[]): boolean {
  const selections = selectionTokens(message)
  const [first] = selections
  const last = selections.at(-1)
  const [firstRow] = rows
  if (!first || !last || !firstRow || selections.every(({ kind }) => kind === '号码')) return false

  // A play inside the first row still covers all rows. One that begins after the first price, as
  // in 鼠拖牛虎各5，三中二龙拖蛇马各10, would leave the first row without a title.
  const isTitled =
    gameplay.end <= first.start ||
    gameplay.start >= last.end ||
    (gameplay.start >= firstRow.start && gameplay.end <= firstRow.end)
  // A region between the rows is refused even when it repeats the one above, since it could govern
  // just the rows behind it.
  const hasRegionInside = tokenIndex(message.tokens)
    .ofKind('彩种')
    .some(({ start, end }) => start > first.end && end < last.start)
  // Selections behind the last price are in no row. A trailing 羊 makes seven selections against
  // six and declines the message.
  const isEverySelected = rows.flatMap((row) => row.selections).length === selections.length
  return isTitled && isEverySelected && isInOneRegion(message) && !hasRegionInside
}
