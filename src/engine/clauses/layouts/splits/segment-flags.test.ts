/*
 * Runs annotated notes through the generic segmentation, hands the result to precedingSegment and
 * compares the names of the flags that come out true. In the first table each note is a closed
 * segment with more to follow, and its message and local are the same object. The second table
 * swaps in a hand-built clause scope, so that a conflict issue stands beside a priced group.
 */
import { expect, test } from 'vitest'
import { resolveSemanticGameplayCapability } from '../../../gameplay/gameplay-capabilities'
import { createBlockingIssue, createClauseScope } from '../../clause-scope'
import { sourceRange } from '../../facts/clause-tokens'
import { gameplayTokens } from '../../facts/message-facts'
import { messageOf } from '../../messages-for-tests'
import { genericClauseSegmentation } from '../../segmentation/generic-segmentation'
import { type JudgedSegment, precedingSegment } from './segment-flags'

/** A segment as the generic reading leaves it, closed and not the last. */
function judged(note: string): JudgedSegment {
  const message = messageOf(note)
  const model = genericClauseSegmentation(message)
  const capability = resolveSemanticGameplayCapability(gameplayTokens(message).at(-1)?.normalized)
  return { message, local: message, model, capability, isLast: false, isClosed: true }
}

/**
 * Joining the names of the true flags lets one string check all three: an empty one means that
 * none is set, and an unexpected flag fails the case.
 */
const left = (segment: JudgedSegment): string =>
  Object.entries(precedingSegment(segment))
    .flatMap(([name, isLeft]) => (isLeft ? [name] : []))
    .join(' ')

const numbers = (...values: readonly string[]): string => values.map((value) => `号码〈${value}〉`).join(' ')
const THREE = `玩法〈三中三〉 ${numbers('01', '02', '03')}`
const EACH_GROUP = '介词〈每组〉{ontology.pricing.per-source-group pricing.per-source-group} 金额〈10〉'
const EACH_NUMBER = '介词〈每个号〉{ontology.pricing.per-selection pricing.per-selection} 金额〈10〉'

// The repeated 02 keeps the count at three but fails the distinctness check. The fourth number is
// accepted in the second case because 复 turns the list into a pool.
test.each([
  [`${THREE} ${EACH_GROUP}`, 'precedingFixedNumberBlockClosed'],
  [
    `${THREE} 噪声〈复〉{grouping.system-combination} ${numbers('04')} ${EACH_GROUP}`,
    'precedingFixedNumberBlockClosed',
  ],
  [`玩法〈三中三〉 ${numbers('01', '02', '02')} ${EACH_GROUP}`, ''],
  [
    `玩法〈二中二〉 ${numbers('01')} 噪声〈拖〉{selection-role.drag} ${numbers('02', '03')} ${EACH_GROUP}`,
    'precedingNumberDragBlockClosed',
  ],
  [`玩法〈二连肖〉 生肖〈鼠〉 生肖〈牛〉 ${EACH_GROUP}`, ''],
  [`玩法〈特码〉 ${numbers('01')} ${EACH_NUMBER}`, ''],
])('%s', (note, expected) => expect(left(judged(note))).toBe(expected))

/** A priced group, and behind it an amount that belongs to no clause. */
function groupBeforeLooseAmount(behind: string): JudgedSegment {
  const { model } = judged(`${THREE} ${EACH_GROUP}`)
  const message = messageOf(`${THREE} ${EACH_GROUP} ${behind}`)
  // Only the last token is taken, so `behind` has to end with the amount.
  const amount = message.tokens.slice(-1)
  const evidenceTokenIds = amount.map(({ id }) => id)
  // The copy drops play, selections and prices, which leaves the amount as its only evidence.
  const loose = model.clauses.map((clause) => ({
    ...clause,
    clauseId: 'loose',
    sourceRange: sourceRange(amount, 0, 0),
    evidenceTokenIds,
    gameplayTokenIds: [],
    selectionTokenIds: [],
    pricingBindingIds: [],
    relationsLinked: false,
  }))
  const issues = [createBlockingIssue('amount-scope-conflict', evidenceTokenIds, ['loose'])]
  const open = createClauseScope({ ...model, clauses: [...model.clauses, ...loose], issues })
  // An open segment can set neither of the two block flags, so only the amount conflict can show
  // here.
  return { ...judged(`${THREE} ${EACH_GROUP}`), message, local: message, model: open, isClosed: false }
}

// Both rows carry the same issue and differ only in the knowledge on 20, so the issue alone does
// not set the flag.
test.each([
  ['噪声〈 〉 金额〈20〉{ontology.amount.competing-unpriced-followup}', 'precedingFixedNumberAmountConflict'],
  ['噪声〈 〉 金额〈20〉', ''],
])('a priced group, then %s', (behind, expected) => expect(left(groupBeforeLooseAmount(behind))).toBe(expected))
