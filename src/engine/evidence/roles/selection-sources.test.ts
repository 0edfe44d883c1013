/*
 * Pins down which unknown words count as part of a selection, how far the source range then
 * stretches, and how text is rebuilt from token offsets. Notes become tokens, their unknown words
 * are marked, and the expected range is cut from the same text the tokens cover.
 */
import { expect, test } from 'vitest'
import { createEvidenceToken, isSelectionToken } from '../evidence-token'
import { textOf, written } from '../tokens-for-tests'
import { semanticSelectionSourceMembers, sourceFromSemanticEvidence } from './selection-sources'

/**
 * Punctuation and line breaks hold no letter and stay unmarked. The Latin x is marked too, so its
 * row fails on the Chinese-only check and not for want of coverage.
 */
const withUnknownWords = (note: string) =>
  written(note).map((token) =>
    /[\p{L}]/u.test(token.raw) && token.kind === '噪声'
      ? createEvidenceToken({
          ...token,
          coverage: { classification: 'diagnostic-pending', reason: 'unknown-business-surface' },
        })
      : token,
  )

// What one selection holds besides its own numbers, and how far it reaches with the words that nobody knows.
test.each([
  ['号码〈01〉 噪声〈.〉 噪声〈虫〉 噪声〈.〉 号码〈02〉', '虫', '01.虫.02'],
  ['噪声〈虫〉 号码〈01〉 噪声〈.〉 号码〈02〉', '虫', '虫01.02'],
  ['噪声〈飞虫〉 号码〈01〉 噪声〈.〉 号码〈02〉', '', '01.02'], // a longer word needs a stop or slash
  ['噪声〈飞虫〉 噪声〈.〉 号码〈01〉', '飞虫', '飞虫.01'],
  ['噪声〈虫〉 玩法〈复式〉 号码〈01〉 介词〈各〉 金额〈10〉 噪声〈虫〉', '', '01'],
  ['噪声〈x〉 号码〈01〉', '', '01'],
  ['噪声〈虫〉 噪声〈\n〉 号码〈01〉', '', '01'],
])('%j', (note, unknown, range) => {
  const tokens = withUnknownWords(note)
  const source = semanticSelectionSourceMembers(textOf(tokens), tokens.filter(isSelectionToken), tokens)
  expect(source.unknown.map(({ raw }) => raw).join(' ')).toBe(unknown)
  // Offsets count from the start of the whole message.
  expect(textOf(tokens).slice(source.sourceRange.start, source.sourceRange.end)).toBe(range)
})

test('tokens give back their text, the later one where two overlap', () => {
  const [number, price, inside] = written('号码〈01〉 金额〈各50〉 金额〈5〉', '01 各50')
  if (!number || !price || !inside) throw new Error('Three tokens are written')
  expect(sourceFromSemanticEvidence([number, price])).toBe('01 各50')
  expect(sourceFromSemanticEvidence([price, number])).toBe('01 各50')
  // The price covers offsets 3 to 6, so the 6 replaces the 5 at offset 4, and the uncovered 01
  // leaves three blanks.
  expect(sourceFromSemanticEvidence([price, { ...inside, raw: '6' }])).toBe('   各60')
  expect(sourceFromSemanticEvidence([])).toBe('')
})
