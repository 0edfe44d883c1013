/*
 * Turns a message that tells its play, then its price, then its groups into sibling orders, one
 * for each line with selections. The recogniser first checks the order of play, amount and
 * selections, then has groupOnLine judge the lines, and lastly asks the capability whether it
 * takes each group. It gives all groups or nothing: one line that fails makes the whole result
 * undefined. The orders share the amount and its evidence, while the pricing basis depends on the
 * size of each line.
 */
import { idsOf, type Tokens } from '../../../evidence/evidence-token'
import { tokenIndex } from '../../../evidence/token-index'
import { isPositiveAmount } from '../../../evidence/token-questions'
import { executableCapability, validateSemanticCapabilitySelectionCount } from '../../../gameplay/gameplay-capabilities'
import { sole } from '../../../language/lists'
import type { SourceRange } from '../../../language/source-text'
import { LEGAL_NUMBER } from '../../../numbers/draw-numbers'
import { sourcesOf, termsOf } from '../../../terms/canonical-term'
import { type ClauseMessage, type ClauseRecogniser, lyingWithin } from '../../clause-message'
import { followingUnit, soleSelectionKind } from '../../facts/clause-tokens'
import { amountTokens, linesOf, onlyGameplay, selectionTokens, systemTerms } from '../../facts/message-facts'
import { type SiblingOrder, siblingOrders } from '../sibling-orders'

/** 三中三每组10, then a group on each line: (01.02.03) or 01+02+03. A line with more numbers is a pool if it says 复式. */
export const prefixPricedGroupedLinesScope: ClauseRecogniser = (message) => {
  const { sourceText, tokens, terms } = message
  const gameplay = onlyGameplay(message)
  const amount = sole(amountTokens(message))
  const capability = executableCapability(gameplay?.normalized)
  const groupSize = capability?.grouping.fixedGroupSize
  if (!gameplay || !amount || !capability || !groupSize) return undefined

  const selections = selectionTokens(message)
  // The comparisons are strict, so something must stand between play and amount and between amount
  // and numbers. In 三中三每组10 the play ends at offset 3 and the amount starts at 5.
  const isPriceFirst = amount.start > gameplay.end && selections.every(({ start }) => start > amount.end)
  if (!isPriceFirst || !isPositiveAmount(amount) || !soleSelectionKind(selections)) return undefined

  const lines = linesOf(message).filter(({ start, end }) => lyingWithin(selections, start, end).length > 0)
  const groups = lines.flatMap((line) => groupOnLine(message, line, groupSize) ?? [])
  // Lines that are no group were dropped above, so the count shows whether numbers were lost. With
  // two groups of three and a stray 07, 6 is less than 7 and the message is refused.
  if (groups.length < 2 || groups.flatMap((group) => group.selections).length < selections.length) return undefined

  // The kind is chosen for each line, so a play that takes fixed groups but no pools still refuses
  // a message in which one line is a pool.
  const areTaken = groups.every((group) => {
    const kind = isPool(group, groupSize) ? 'system-combination' : 'fixed-groups'
    const check = validateSemanticCapabilitySelectionCount(capability, group.selections.length, kind)
    return capability.grouping.allowedKinds.includes(kind) && check.ok
  })
  if (!areTaken) return undefined

  const unit = followingUnit(tokens, amount, sourceText.length)
  // Every order cites the same price evidence, including a region that stands before the play.
  const price = [
    ...sourcesOf(termsOf(terms, 'pricing.per-source-group', 'pricing.per-generated-combination')),
    ...idsOf([amount, unit, tokenIndex(tokens).before(gameplay.start, '彩种')]),
  ]
  // The same amount can have two meanings in one message: under 三中三, a line of three is priced per
  // group and a line of four with 复 per generated combination.
  const orders = groups.map(
    (group): SiblingOrder => ({
      gameplay,
      selections: group.selections,
      sourceRange: group.line,
      evidenceTokenIds: [...idsOf([gameplay, ...group.selections]), ...group.systemIds, ...price],
      price: {
        basis: isPool(group, groupSize) ? 'per-generated-combination' : 'per-source-group',
        amount,
        unit,
        sourceRole: 'shared-parent-suffix',
      },
    }),
  )
  return siblingOrders('semantic-prefix-priced-group', orders, {
    laterStrength: 'medium',
    grouping: 'multi-tier-linked-zodiac',
  })
}

interface GroupOnLine {
  readonly line: SourceRange
  readonly selections: Tokens
  /** What says 复式 on the line. */
  readonly systemIds: readonly string[]
}

/**
 * A line of exactly the group size is no pool, even if it says 复.
 */
const isPool = ({ selections }: GroupOnLine, groupSize: number): boolean => selections.length > groupSize

/** Nothing for a line that is no group, which leaves its selections over. */
function groupOnLine(message: ClauseMessage, line: SourceRange, groupSize: number): GroupOnLine | undefined {
  const { start, end } = line
  const text = message.sourceText.slice(start, end)
  const selections = lyingWithin(selectionTokens(message), start, end)
  const group = { line, selections, systemIds: sourcesOf(lyingWithin(systemTerms(message), start, end)) }

  // Round brackets are enough for any size. Without them the whole line must be numbers joined by
  // plus signs, exactly as many as the group size, so a pool needs brackets and 01.02.03 alone
  // proves nothing.
  const isWritten = /[()（）]/.test(text) || (selections.length === groupSize && JOINED_NUMBERS.test(text))
  // For a group size of three, three numbers pass, four pass only with 复 on the same line, and two
  // never pass.
  const isWhole = selections.length === groupSize || (isPool(group, groupSize) && group.systemIds.length > 0)
  return isWritten && isWhole ? group : undefined
}

/** 01+02+03 */
const JOINED_NUMBERS = new RegExp(`^\\s*${LEGAL_NUMBER}(?:\\s*[+＋]\\s*${LEGAL_NUMBER})+\\s*$`)
