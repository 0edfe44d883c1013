/*
 * Checks when a label such as 号数 or 号 counts as a price marker. The first table expects 号数 either
 * to stay a marker or to become noise with an unresolved id; the second expects 号 to become 各 and
 * the number behind it an amount.
 */
import { expect, test } from 'vitest'
import { setUpScan } from '../scan-setup'
import { textOf, told, toldWithKnowledge, written } from '../tokens-for-tests'
import { labelledPrices } from './labelled-prices'

const repaired = (note: string) => {
  const tokens = written(note)
  return labelledPrices(tokens, setUpScan(textOf(tokens)))
}

const TWO_NUMBERS = '号码〈01〉 噪声〈 〉 号码〈05〉'

test.each([
  [`${TWO_NUMBERS} 介词〈号数〉 金额〈10〉`, true],
  [`介词〈号数〉 金额〈10〉 噪声〈 〉 ${TWO_NUMBERS}`, true],
  [`${TWO_NUMBERS} 介词〈号数〉 金额〈10〉 噪声〈\n〉 号码〈05〉 介词〈各〉 金额〈20〉`, true],
  ['号码〈01〉 噪声〈 〉 号码〈01〉 介词〈号数〉 金额〈10〉', false],
  ['号码〈50〉 介词〈号数〉 金额〈10〉', false],
  [`${TWO_NUMBERS} 介词〈号数〉 金额〈10〉 噪声〈 〉 金额〈20〉`, false],
  ['号码〈01〉 介词〈号数〉 金额〈10〉 噪声〈 〉 号码〈05〉', false],
])('%j: 号数 prices each number: %j', (note, isMarker) =>
  expect(toldWithKnowledge(repaired(note))).toBe(
    isMarker ? note : note.replace('介词〈号数〉', '噪声〈号数〉{ontology.pricing.per-selection.haoshu-unresolved}'),
  ),
)

// An undefined expectation falls back to the note through the default parameter, so those cases
// assert that nothing changes. In a chain, only the last 号 becomes the marker.
test.each([
  ['号码〈12〉 噪声〈号〉 号码〈50〉', '号码〈12〉 介词 各〈号〉 金额〈50〉'],
  ['号码 05〈5〉 噪声〈。号〉 号码 05〈05〉', '号码 05〈5〉 噪声〈。号〉 金额 5〈05〉'],
  ['号码〈12〉 噪声〈号〉 号码〈50〉 噪声〈号〉', undefined],
  [
    '号码〈12〉 噪声〈号〉 号码〈26〉 噪声〈号〉 号码 08〈8〉',
    '号码〈12〉 噪声〈号〉 号码〈26〉 介词 各〈号〉 金额〈8〉',
  ],
  ['号码〈12〉 噪声〈号〉 号码〈05〉 介词〈各〉 金额〈10〉', undefined],
  ['号码〈12〉 噪声〈号 〉 号码〈50〉', undefined],
])('%j', (note, tokens = note) => expect(told(repaired(note))).toBe(tokens))
