/*
 * Runs the placement tests of clause-attachments on small written messages. Each table pairs a
 * word with notes and the expected answer. The notes become a message and a model, the word's
 * token and the last clause are picked out, and a single predicate is asked whether the two belong
 * together. Refusals outnumber acceptances, and many differ from an accepted case in one detail.
 */
import { expect, test } from 'vitest'
import type { SemanticEvidence } from '../../evidence/evidence-token'
import type { ScopePricingBinding, SemanticClause } from '../clause-scope'
import { prefilterMessage } from '../prefilter/evidence-prefilter'
import {
  hasSelectionPriceGapRelation,
  isInvalidHeadSiblingOfClosedValidPool,
  isNonCoreLeadingAnnotation,
  isNonCoreTrailingAnnotation,
  isResolvedSelectionTopology,
  isTrailingShortControl,
  type PlacingScene,
} from './clause-attachments'
import { clausesOf } from './clauses-for-tests'

/**
 * The common shape of the predicates, which lets one helper run them all; a predicate that needs
 * other arguments is wrapped to fit.
 */
type Test = (token: SemanticEvidence, clause: SemanticClause, scene: PlacingScene) => boolean

/** Whether the token that says the word may belong to the last clause. */
function belongs(
  holds: Test,
  word: string,
  notes: readonly string[],
  basis: ScopePricingBinding['basis'] = 'per-selection',
): boolean {
  const { message, model } = clausesOf(...notes)
  // Each price gets the basis the case asks for, whatever the notes alone would give.
  const pricingBindings = model.pricingBindings.map((price) => ({ ...price, basis }))
  // The first token with this text is taken, while the clause is the last one: with 老王 between two
  // orders, the order behind it is asked about.
  const token = message.tokens.find(({ raw }) => raw === word)
  const clause = model.clauses.at(-1)
  if (!token || !clause) throw new Error('No such token or clause')
  return holds(token, clause, { ...prefilterMessage(message), model: { ...model, pricingBindings } })
}

const EACH = '介词〈各〉{ontology.pricing.per-selection}'
const PRICE = `${EACH} 金额〈10〉`
const ORDER = `号码〈01〉 ${PRICE}`
const PLAYED = `玩法〈特码〉 ${ORDER}`

// 。 moves the start of the searched window past 05, so 05 no longer counts against 老王. Before a
// lone 生肖 a word is refused only if it touches the order and is a single Latin letter or opens
// with a play, as 平特呀 does.
test.each([
  ['老王', ['~噪声〈老王〉', PLAYED], true],
  ['老王', [ORDER, '~噪声〈老王〉', PLAYED], true],
  ['老王', ['~号码〈05〉 噪声〈老王〉', PLAYED], false], // 05 may be what the word is about
  ['老王', ['~号码〈05〉 噪声〈。〉 噪声〈老王〉', PLAYED], true],
  ['新玩法', ['~噪声〈新玩法〉', PLAYED], false],
  ['老王', ['~噪声〈老王〉', ORDER], false], // may be a play
  ['老王', ['~噪声〈老王〉 噪声〈,〉', ORDER], true],
  ['老王', ['~噪声〈老王〉', `生肖〈鼠〉 ${PRICE}`], true],
  ['平特呀', ['~噪声〈平特呀〉', `生肖〈鼠〉 ${PRICE}`], false],
  ['T', ['~噪声〈T〉', `生肖〈鼠〉 ${PRICE}`], false],
  ['老王', ['~噪声〈老王〉', '玩法〈特码〉 号码〈01〉'], false],
])('%s in front of an order: %j', (word, notes, expected) => {
  expect(belongs(isNonCoreLeadingAnnotation, word, notes)).toBe(expected)
})

// Both are refused because the order begins at 三中三, the earliest of its play, price and numbers,
// so 老王 ends behind that start.
test.each([
  ['玩法〈三中三〉 介词〈每组〉 金额〈10〉 噪声〈 〉 噪声〈老王〉 号码〈01〉 号码〈02〉 号码〈03〉', false],
  ['玩法〈三中三〉 介词〈每组〉 金额〈10〉 噪声〈 〉 噪声〈老王〉 噪声〈 〉 号码〈01〉 号码〈02〉', false],
])('between the price of a group and the group: %s', (note, expected) => {
  expect(belongs(isNonCoreLeadingAnnotation, '老王', [note], 'per-source-group')).toBe(expected)
})

// Only units, draws, totals, separators and the like may stand between the price and the word, so
// 05 blocks 谢谢. 买澳门 is refused for the 澳门 in it.
test.each([
  ['谢谢', [ORDER, '~噪声〈谢谢〉'], true],
  ['谢谢', [ORDER, '~单位〈元〉 噪声〈,〉 噪声〈谢谢〉'], true],
  ['谢谢', [ORDER, '~号码〈05〉 噪声〈谢谢〉'], false],
  ['谢谢', ['号码〈01〉', '~噪声〈谢谢〉'], false],
  ['谢谢', [`噪声〈谢谢〉 ${ORDER}`], false],
  ['买澳门', [ORDER, '~噪声〈买澳门〉'], false],
  ['头', [ORDER, '~噪声〈头〉'], false], // with a 0 before it an attribute
  ['5%%', [ORDER, '~噪声〈5%%〉'], false],
])('%s behind an order: %j', (word, notes, expected) => {
  expect(belongs(isNonCoreTrailingAnnotation, word, notes)).toBe(expected)
})

// The text on both sides of the token must be blank up to the selection and the price word, so a
// comma before 】 is enough to refuse it.
test.each([
  ['】', `号码〈01〉 噪声〈 〉 噪声〈】〉 ${PRICE}`, true],
  ['号】', `号码〈01〉 噪声〈号】〉 ${PRICE}`, true],
  ['】', `号码〈01〉 噪声〈,〉 噪声〈】〉 ${PRICE}`, false],
  ['】', `噪声〈】〉 ${ORDER}`, false],
  ['5', `号码〈01〉 噪声〈5〉 ${PRICE}`, false],
])('%s between selections and price: %s', (word, note, expected) => {
  expect(belongs(hasSelectionPriceGapRelation, word, [note])).toBe(expected)
})

// Each selection must be one of 0头 to 4头, so 红波 spoils the pool. The token may not begin before
// the first valid head, and the clause needs a price.
test.each([
  [`属性〈1头〉 噪声〈5头〉 属性〈3头〉 ${PRICE}`, true],
  [`属性〈1头〉 噪声〈5头〉 属性〈红波〉 ${PRICE}`, false],
  [`噪声〈5头〉 属性〈3头〉 ${PRICE}`, false],
  ['属性〈1头〉 噪声〈5头〉 属性〈3头〉', false],
])('a head that does not exist, in a pool of heads: %s', (note, expected) => {
  const coverage = {
    classification: 'diagnostic-pending',
    reason: 'number-head-out-of-range',
    reasonCode: 'invalid-number-token',
  } as const
  const knowledgeIds = ['ontology.attribute.number-head.invalid'] as const
  // The knowledge id and reasonCode are set by hand, since the predicate goes by these and not by
  // the text 5头.
  const holds: Test = (token, clause, scene) =>
    isInvalidHeadSiblingOfClosedValidPool({ ...token, knowledgeIds, coverage }, clause, scene)
  expect(belongs(holds, '5头', [note])).toBe(expected)
})

const CANCEL = '噪声〈撤〉{ontology.command.trailing-cancel-short}'

// 撤 needs its knowledge id and a place behind the price with nothing but units and separators
// between, which 02 is not.
test.each([
  [[ORDER, `~单位〈元〉 噪声〈,〉 ${CANCEL}`], true],
  [[ORDER, `~号码〈02〉 ${CANCEL}`], false],
  [[`${CANCEL} ${ORDER}`], false],
  [[ORDER, '~噪声〈撤〉'], false],
])('撤 behind a priced order may cancel it: %j', (notes, expected) => {
  expect(belongs(isTrailingShortControl, '撤', notes)).toBe(expected)
})

// Both visible neighbours must be selections of priced clauses. Between two orders the left
// neighbour is the amount 10, so 、 is refused there; + is refused as an operator.
test.each([
  ['、', [`号码〈01〉 噪声〈、〉 号码〈02〉 ${PRICE}`], true],
  ['/', [`号码〈01〉 噪声〈/〉 号码〈02〉 ${PRICE}`], true],
  ['+', [`号码〈01〉 噪声〈+〉 号码〈02〉 ${PRICE}`], false],
  ['、', ['号码〈01〉 噪声〈、〉 号码〈02〉'], false],
  ['、', [ORDER, '~噪声〈、〉', ORDER], false],
])('%s between priced selections: %j', (word, notes, expected) => {
  expect(belongs((token, _, scene) => isResolvedSelectionTopology(token, scene), word, notes)).toBe(expected)
})
