import { expect, test } from 'vitest'
import { setUpScan } from './scan-setup'
import {
  mergeAndNumber,
  mergeEquivalentSourceEvidence,
  numberedThrough,
  without,
  withPiecesOf,
  withRepairs,
  withRepairsOf,
} from './token-list'
import { told, toldWithKnowledge, written } from './tokens-for-tests'

test.each([
  [
    '01',
    '号码〈01〉{ontology.selection.number} 号码〈01〉{structure.number-amount-pair} 金额 1〈01〉',
    '号码〈01〉{ontology.selection.number structure.number-amount-pair} 金额 1〈01〉',
  ],
  [
    '平特一肖鼠',
    '玩法 平特一肖〈平特〉 玩法〈平特一肖〉{gameplay.ping-te-zodiac}',
    '玩法〈平特一肖〉{gameplay.ping-te-zodiac}',
  ],
  ['红红波波', '属性 红波〈红红波〉 属性 红波〈红波波〉', '属性 红波〈红红波〉 属性 红波〈红波波〉'], // they only overlap
])('%s: %s', (message, tokens, merged) =>
  expect(toldWithKnowledge(mergeEquivalentSourceEvidence(written(tokens, message)))).toBe(merged),
)

test('the wider text wins, the first id stays', () => {
  const [narrow, wide] = written('玩法 平特一肖〈平特〉 玩法〈平特一肖〉', '平特一肖')
  const merged = mergeEquivalentSourceEvidence([narrow, wide].flatMap((token) => token ?? []))
  expect(merged).toEqual([{ ...wide, id: narrow?.id }])
})

test('a pass that changes nothing hands on the very list, and one that does leaves it alone', () => {
  const tokens = written('生肖〈鼠〉 介词〈各〉 金额〈10〉')
  const unchanged = [
    withRepairs(tokens, (token) => token),
    withRepairsOf('生肖', tokens, () => undefined),
    withPiecesOf('号码', tokens, () => []),
    without(tokens, ({ kind }) => kind === '噪声'),
    numberedThrough(tokens),
  ]
  for (const list of unchanged) expect(list).toBe(tokens)

  const renumbered = numberedThrough(withPiecesOf('介词', tokens, () => []))
  expect(renumbered.map(({ id, raw }) => `${id} ${raw}`)).toEqual(['evidence-1 鼠', 'evidence-2 10'])
  expect(tokens.map(({ id }) => id)).toEqual(['evidence-1', 'evidence-2', 'evidence-3'])
})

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
  const found = written('号码〈01〉 噪声〈 〉 介词〈各〉 金额〈5〉').toReversed()
  const tokens = mergeAndNumber(found, setUpScan('01 各5'))
  expect(told(tokens)).toBe('号码〈01〉 噪声〈 〉 介词〈各〉 金额〈5〉')
  expect(tokens.map(({ id }) => id)).toEqual(['evidence-1', 'evidence-2', 'evidence-3', 'evidence-4'])
})
