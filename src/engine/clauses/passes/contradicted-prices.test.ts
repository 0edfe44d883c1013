import { expect, test } from 'vitest'
import { inShort } from '../messages-for-tests'
import { type CorrectionPass, prefilterMessage } from '../prefilter/evidence-prefilter'
import { clausesOf } from './clauses-for-tests'
import { rejectCompetingMarkers, rejectInvalidRanges, splitIncompletePricingPrefixes } from './contradicted-prices'

const EACH = '介词〈各〉{ontology.pricing.per-selection}'
const ORDER = `号码〈01〉 ${EACH} 金额〈10〉`

const INVALID_TO = '介词 invalid-inclusive-range〈到〉{ontology.selection.number-range.invalid}'

function corrected(pass: CorrectionPass, ...notes: readonly string[]): string {
  const { message, model } = clausesOf(...notes)
  return inShort(message, pass(prefilterMessage(message), model))
}

test.each([
  [
    [`号码〈10〉 ${INVALID_TO} 号码〈01〉 ${EACH} 金额〈10〉`, ORDER],
    '? 10 01 | 01 = 10 per-selection | ! unknown-business-surface〈到〉',
  ],
  [[ORDER, `~${INVALID_TO}`], '01 = 10 per-selection | ! unknown-business-surface〈到〉'],
])('nobody can mean an invalid range: %s', (notes, expected) => {
  expect(corrected(rejectInvalidRanges, ...notes)).toBe(expected)
})

test.each([
  [[`${ORDER} ${EACH} 金额〈20〉`], '? 01 | ! amount-scope-conflict〈各 10 各 20〉'],
  [[`${ORDER} ${EACH} 金额〈10〉`], '01 = 10 per-selection'],
  [[`${ORDER} 号码〈02〉 ${EACH} 金额〈20〉`], '01 02 = 20 per-selection'],
  [[ORDER, `~噪声〈 〉 噪声〈 〉 ${EACH} 金额〈20〉`], '? 01 | ! amount-scope-conflict〈各 10 各 20〉'],
])('two prices for one order are none: %s', (notes, expected) => {
  expect(corrected(rejectCompetingMarkers, ...notes)).toBe(expected)
})

/** One clause whose price is told by its last marker. */
function split(note: string) {
  const { message, model } = clausesOf(note)
  const { termId } = message.terms.at(-1) ?? {}
  const pricingBindings = model.pricingBindings.map((price) => ({
    ...price,
    ...(termId && { canonicalTermId: termId }),
  }))
  const filtered = prefilterMessage(message)
  return { message, filtered, result: splitIncompletePricingPrefixes(filtered, { ...model, pricingBindings }) }
}

test.each([
  [
    `号码〈01〉 号码〈02〉 ${EACH} 噪声〈。〉 ${ORDER}`,
    '? 01 02 | 01 = 10 per-selection | ! missing-amount〈01 02 各〉',
  ],
  [`号码〈01〉 ${EACH} 噪声〈,〉 ${ORDER}`, '01 01 = 10 per-selection'],
  [`号码〈01〉 金额〈5〉 ${EACH} 噪声〈。〉 ${ORDER}`, '01 01 = 10 per-selection'],
  [`号码〈01〉 ${EACH} 噪声〈。〉 ${ORDER} 噪声〈包赢〉`, '01 01 = 10 per-selection'], // a word that may mean anything
])('selections whose marker has no amount are no part of the next order: %s', (note, expected) => {
  const { message, result } = split(note)
  expect(inShort(message, result)).toBe(expected)
})

test('what was cut off on purpose does not compete', () => {
  const { message, filtered, result } = split(`号码〈01〉 ${EACH} 噪声〈。〉 ${ORDER} ${EACH} 金额〈20〉`)
  expect(result.clauses.map(({ sourceRange: { start, end } }) => message.sourceText.slice(start, end))).toEqual([
    '01各',
    '01各10各20',
  ])
  expect(rejectCompetingMarkers(filtered, result)).toBe(result)
})
