/*
 * Runs the passes for written prices over short notes in a bracket notation and checks which basis
 * each finds, and on which text. A note becomes tokens, the pass gets them with an empty list of
 * earlier terms, and pricesOf writes the outcome as one string to compare. Two tests alter tokens
 * after that step, to give them a coverage or a role, and one of these hands the terms of one pass
 * to another.
 */
import { expect, test } from 'vitest'
import { createEvidenceToken } from '../evidence/evidence-token'
import { textOf, written } from '../evidence/tokens-for-tests'
import type { TermPass } from './canonical-term'
import {
  inferredPricingBases,
  postfixQuantityMarkers,
  singleItemMarkers,
  symbolMarkers,
  writtenPricingSurfaces,
  zodiacNumberMarkers,
} from './written-price-terms'

/** The bases that a pass finds, each with the text that says so. */
function pricesOf(pass: TermPass, tokens: ReturnType<typeof written>): string {
  // Source ranges are offsets into the joined text, so the slice shows exactly what a term claims
  // as its source.
  const text = textOf(tokens)
  return pass(tokens, [])
    .map(({ canonicalValue, sourceRange }) => `${canonicalValue}〈${text.slice(sourceRange.start, sourceRange.end)}〉`)
    .join(' ')
}

// A quantity behind the amount prices the selections before it, if it is their only price.
test.each([
  ['号码〈01〉 噪声〈 〉 金额〈10〉 单位〈元〉 介词〈一个〉{pricing.per-selection}', 'per-selection〈一个〉'],
  ['号码〈01〉 噪声〈 〉 金额〈0〉 介词〈一个〉{pricing.per-selection}', ''],
  ['号码〈01〉 噪声〈 〉 金额〈10〉 介词〈一个〉{pricing.per-selection} 噪声〈 〉 金额〈20〉', ''],
  [
    '号码〈01〉 噪声〈 〉 金额〈10〉 介词〈一个〉{pricing.per-selection} 号码〈02〉 噪声〈 〉 金额〈20〉',
    'per-selection〈一个〉',
  ],
  ['玩法〈三中三〉 号码〈01〉 噪声〈 〉 金额〈10〉 介词〈一个〉{pricing.per-selection}', ''],
  ['号码〈01〉 介词〈各〉 金额〈10〉 介词〈一个〉{pricing.per-selection}', ''],
])('%s', (note, prices) => expect(pricesOf(postfixQuantityMarkers, written(note))).toBe(prices))

// 每组 wins over a 各 behind it, while 一组 gives way to one. In the fourth note the second 各 follows a
// price already told and has neither an amount nor an unpriced selection of its own.
test.each([
  ['号码〈01〉 号码〈02〉 介词〈各〉 金额〈10〉', 'per-selection〈各〉'],
  ['号码〈01〉 介词〈每组〉 噪声〈 〉 介词〈各〉 金额〈10〉', 'per-source-group〈每组〉'],
  ['号码〈01〉 介词〈一组〉 噪声〈 〉 介词〈各〉 金额〈10〉', 'per-selection〈各〉'],
  ['号码〈01〉 介词〈各〉 金额〈10〉 介词〈各〉', 'per-selection〈各〉'], // nothing is left for the second 各
  ['号码〈01〉 介词〈各〉 金额〈10〉 号码〈02〉 介词〈各〉 金额〈20〉', 'per-selection〈各〉 per-selection〈各〉'],
  ['号码〈01〉 介词〈号数〉{ontology.pricing.per-selection.haoshu-unresolved} 金额〈10〉', ''],
])('%s', (note, prices) => expect(pricesOf(writtenPricingSurfaces, written(note))).toBe(prices))

test('01 02各，10元一组: the group behind the amount turns the price into its own', () => {
  // The comma must count as an approved separator, or the look from 各 to the amount would stop at
  // it.
  const tokens = written(
    '号码〈01〉 号码〈02〉 介词〈各〉 噪声〈，〉 金额〈10〉 单位〈元〉{ontology.amount.money-unit} 介词〈一组〉{pricing.per-source-group}',
  ).map((token) =>
    token.kind === '噪声'
      ? createEvidenceToken({ ...token, coverage: { classification: 'approved-annotation', reason: 'separator' } })
      : token,
  )
  expect(pricesOf(writtenPricingSurfaces, tokens)).toBe('per-source-group〈各〉')
  // The term rests on 各, the third token, and 一组, the seventh, though its range covers 各 alone.
  expect(writtenPricingSurfaces(tokens, [])[0]?.sourceTokenIds).toEqual(['evidence-3', 'evidence-7'])
})

test('a marker that the layout made a group price is not read as 各 again', () => {
  const tokens = written('号码〈01〉 介词〈各〉 金额〈10〉').map((token) =>
    token.kind === '介词'
      ? createEvidenceToken({
          ...token,
          roleHypothesis: { role: 'pricing-basis', canonicalValue: 'per-source-group' },
        })
      : token,
  )
  const terms = inferredPricingBases(tokens, []).map((found) => ({ termId: 'canonical-1', ...found }))
  expect(terms.map(({ canonicalValue }) => canonicalValue)).toEqual(['per-source-group'])
  expect(writtenPricingSurfaces(tokens, terms)).toEqual([])
})

// Each empty result has something in the way: an amount already told after the zodiac, a second
// number before the amount, or a zodiac between number and sign.
test.each([
  [zodiacNumberMarkers, '生肖〈鼠〉 介词〈数〉 金额〈10〉', 'per-selection〈数〉'],
  [zodiacNumberMarkers, '生肖〈鼠〉 金额〈5〉 介词〈数〉 金额〈10〉', ''],
  [singleItemMarkers, '号码〈01〉 介词 各〈一个〉 金额〈10〉', 'per-selection〈一个〉'],
  [singleItemMarkers, '号码〈01〉 介词 各〈一个〉 号码〈02〉 金额〈10〉', ''],
  [symbolMarkers, '号码〈01〉 介词 各〈→〉 金额〈10〉', 'per-selection〈→〉'],
  [symbolMarkers, '号码〈01〉 介词 各〈. 号〉 金额〈10〉', 'per-selection〈. 号〉'],
  [symbolMarkers, '号码〈01〉 生肖〈鼠〉 介词 各〈→〉 金额〈10〉', ''],
])('%o: %s', (pass, note, prices) => expect(pricesOf(pass, written(note))).toBe(prices))
