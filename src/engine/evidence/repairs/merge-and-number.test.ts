/*
 * Checks the merging of double readings, the cutting of bracket runs and the final numbering.
 * Full-width brackets get a plain normalized form while the raw text keeps its own, and a token
 * that holds a word besides its brackets, such as (好), stays whole.
 */
import { expect, test } from 'vitest'
import { setUpScan } from '../scan-setup'
import { told, toldWithKnowledge, written } from '../tokens-for-tests'
import { mergeAndNumber } from './merge-and-number'

test.each([
  // Two recognisers have read the same number, one of them with its label.
  [
    '5号',
    '号码 05〈5〉{ontology.selection.number} 号码 05〈5号〉{structure.number-amount-pair}',
    '号码 05〈5号〉{ontology.selection.number structure.number-amount-pair}',
  ],
  ['01）、（02', '号码〈01〉 噪声〈）、（〉 号码〈02〉', '号码〈01〉 噪声〈）〉 噪声〈、〉 噪声〈（〉 号码〈02〉'],
  ['］［', '噪声〈］［〉', '噪声 ]〈］〉 噪声 [〈［〉'],
  ['(好)', '噪声〈(好)〉', '噪声〈(好)〉'],
])('%s', (message, note, expected) =>
  expect(toldWithKnowledge(mergeAndNumber(written(note, message), setUpScan(message)))).toBe(expected),
)

test('tokens come in the order of finding and leave in that of the text', () => {
  // Reversing the list imitates recognisers that found the last token first; the ids must still
  // count up along the text.
  const found = written('号码〈01〉 噪声〈 〉 介词〈各〉 金额〈5〉').toReversed()
  const tokens = mergeAndNumber(found, setUpScan('01 各5'))
  expect(told(tokens)).toBe('号码〈01〉 噪声〈 〉 介词〈各〉 金额〈5〉')
  expect(tokens.map(({ id }) => id)).toEqual(['evidence-1', 'evidence-2', 'evidence-3', 'evidence-4'])
})
