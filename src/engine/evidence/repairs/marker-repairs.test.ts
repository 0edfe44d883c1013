import { expect, test } from 'vitest'
import type { SemanticEvidence } from '../evidence-token'
import { type Scan, setUpScan } from '../scan-setup'
import { textOf, toldWithKnowledge, written } from '../tokens-for-tests'
import { linkedShorts, markerRepairs } from './marker-repairs'

type Repair = (tokens: readonly SemanticEvidence[], scan: Scan) => readonly SemanticEvidence[]

const early: Repair = (tokens, scan) => markerRepairs(tokens, scan, { zodiacAttributeAliasRanges: [] })

/** The tokens that a repair has changed; the others stay as they are. */
function changed(repair: Repair, note: string): readonly SemanticEvidence[] {
  const tokens = written(note)
  return repair(tokens, setUpScan(textOf(tokens))).filter((token) => !tokens.includes(token))
}

const changes = (repair: Repair, note: string): string => toldWithKnowledge(changed(repair, note))

const PRICE = '金额〈10〉'

const HAO = '{ontology.relation.number-hao-amount}'
const PLACE = '命令 place-order〈买〉'

test.each([
  ['噪声〈肖〉 玩法〈特肖〉 生肖〈鼠〉', ''],
  [
    `号码 05〈5〉${HAO} 介词 各〈号〉${HAO} 金额〈7〉${HAO} 噪声〈以上〉 介词〈各〉 ${PRICE}`,
    '噪声 number-label〈号〉{ontology.selection.number-label ontology.boundary.missing-list-delimiter} ' +
      '号码 07〈7〉{ontology.selection.number ontology.boundary.missing-list-delimiter}',
  ],
  [`号码 05〈5〉${HAO} 介词 各〈号〉${HAO} 金额〈7〉${HAO} 噪声〈以上〉 噪声〈好〉`, ''],
  [`介词〈各〉{pricing.per-selection} ${PLACE} 号码〈0〉`, ''],
  [`介词〈各组〉{pricing.per-source-group} ${PLACE} 号码〈05〉`, ''],
])('words and numbers beside a marker: %s', (note, expected) => expect(changes(early, note)).toBe(expected))

test('a zodiac word that nobody has registered keeps the order open', () => {
  const note = '属性〈大〉 噪声〈肖〉 金额〈5〉'
  expect(changed(early, note)).toMatchObject([
    { kind: '噪声', raw: '大肖', end: 2, coverage: { classification: 'diagnostic-pending' } },
  ])
  const zodiacAttributeAliasRanges = [{ start: 0, end: 2 }]
  expect(changes((tokens, scan) => markerRepairs(tokens, scan, { zodiacAttributeAliasRanges }), note)).toBe('')
})

const LINKED = '介词〈一组〉 噪声〈连〉{ontology.gameplay.linked-short}'
const bracketed = (...groups: readonly string[]) =>
  groups.map((group) => `噪声〈【〉 ${[...group].map((zodiac) => `生肖〈${zodiac}〉`).join(' ')} 噪声〈】〉`).join(' ')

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
