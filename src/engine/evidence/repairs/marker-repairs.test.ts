/*
 * Runs each repair on tokens written out as a note and shows just what it changed. The scan is
 * built from the text of those same tokens, so a note must spell out every character, and an empty
 * string as expectation means that the repair declined.
 */
import { expect, test } from 'vitest'
import type { SemanticEvidence } from '../evidence-token'
import { type Scan, setUpScan } from '../scan-setup'
import { textOf, toldWithKnowledge, written } from '../tokens-for-tests'
import { linkedShorts, numbersBeforeAbove } from './marker-repairs'

type Repair = (tokens: readonly SemanticEvidence[], scan: Scan) => readonly SemanticEvidence[]

/** The tokens that a repair has changed; the others stay as they are. */
function changed(repair: Repair, note: string): readonly SemanticEvidence[] {
  // Tokens are compared by identity, so a repair has to hand back the very objects it leaves
  // alone; an equal copy would show up as a change.
  const tokens = written(note)
  return repair(tokens, setUpScan(textOf(tokens))).filter((token) => !tokens.includes(token))
}

const changes = (repair: Repair, note: string): string => toldWithKnowledge(changed(repair, note))

const PRICE = '金额〈10〉'

const HAO = '{ontology.relation.number-hao-amount}'

// In 5号7以上各10 the 5 stays as it is although it bears the same knowledge as the 7. With 好 in place
// of the price nothing may change.
test.each([
  [
    `号码 05〈5〉${HAO} 介词 各〈号〉${HAO} 金额〈7〉${HAO} 噪声〈以上〉 介词〈各〉 ${PRICE}`,
    '噪声 number-label〈号〉{ontology.selection.number-label ontology.boundary.missing-list-delimiter} ' +
      '号码 07〈7〉{ontology.selection.number ontology.boundary.missing-list-delimiter}',
  ],
  [`号码 05〈5〉${HAO} 介词 各〈号〉${HAO} 金额〈7〉${HAO} 噪声〈以上〉 噪声〈好〉`, ''],
])('numbers before 以上: %s', (note, expected) => expect(changes(numbersBeforeAbove, note)).toBe(expected))

const LINKED = '介词〈一组〉 噪声〈连〉{ontology.gameplay.linked-short}'
const bracketed = (...groups: readonly string[]) =>
  groups.map((group) => `噪声〈【〉 ${[...group].map((zodiac) => `生肖〈${zodiac}〉`).join(' ')} 噪声〈】〉`).join(' ')

// Refused are a single group, groups of 2 and 3 signs, a sign that stands twice and a price of 0.
test.each([
  [
    `${bracketed('鼠牛', '虎兔')} ${PRICE} ${LINKED}`,
    '玩法 二连肖〈连〉{ontology.gameplay.linked gameplay.linked-2 ontology.gameplay.bracketed-group-cardinality}',
  ],
  [`${bracketed('鼠牛')} ${PRICE} ${LINKED}`, ''],
  [`${bracketed('鼠牛', '虎兔龙')} ${PRICE} ${LINKED}`, ''],
  [`${bracketed('鼠牛', '虎虎')} ${PRICE} ${LINKED}`, ''],
  [`${bracketed('鼠牛', '虎兔')} 金额〈0〉 ${LINKED}`, ''],
])('连 behind the price of its groups: %s', (note, expected) => expect(changes(linkedShorts, note)).toBe(expected))
