import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import type { SourceRange } from '../../language/source-text'
import { scanWith } from '../scan-for-tests'
import type { Scan } from '../scan-setup'
import { told, written } from '../tokens-for-tests'
import { numberRanges } from './number-ranges'

const read = (text: string, known = '') =>
  scanWith(text, (scan) => {
    putOnBoard(scan, known)
    numberRanges(scan)
  })

function putOnBoard({ board, sourceText }: Scan, note: string): void {
  for (const token of written(note, sourceText)) board.append(token)
}

const INVALID = '介词 invalid-inclusive-range'

test.each([
  ['1到10各5', '号码 01〈1〉 号码〈10〉 介词 inclusive-range〈到〉'],
  ['05 至 05', '号码〈05〉 号码〈05〉 介词 inclusive-range〈至〉'],
  [
    '1到3 5到8各5',
    '号码 01〈1〉 号码 03〈3〉 介词 inclusive-range〈到〉 号码 05〈5〉 号码 08〈8〉 介词 inclusive-range〈到〉',
  ],

  ['20到10各5', `${INVALID}〈到〉`],
  ['01各10到20', `${INVALID}〈到〉`], // a price, and not ten more numbers
  ['1到50', `${INVALID}〈到〉`],
  ['到10各5', `${INVALID}〈到〉`],
  ['到10', ''],
  ['50到', ''],
  ['第5到', `${INVALID}〈到〉`],
  ['收到，各5', ''],
  ['1到10各5 收到', `${INVALID}〈到〉`],
  ['1到10复式各5', `${INVALID}〈到〉`],
  ['3到8期', `${INVALID}〈到〉`],
  ['5\n到3\n各5', ''], // three lines, and no price on that of 到
])('%j', (text, tokens) => expect(told(read(text))).toBe(tokens))

test.each([
  ['特码1到10各5', '玩法〈特码〉', 'inclusive-range'],
  ['三中三1到10各5', '玩法〈三中三〉', 'invalid-inclusive-range'],
  ['特码1到10特码各5', '玩法〈特码〉 玩法〈特码〉', 'inclusive-range'],
  ['特码1到10特平1', '玩法〈特码〉 玩法〈特平〉', 'invalid-inclusive-range'],
  ['1到10平特\n肖各5', '玩法 平特一肖〈平特\n肖〉', 'invalid-inclusive-range'], // the price line belongs to the order
  ['1到10各5 共50', '合计〈共50〉', 'inclusive-range'],
  [
    '1到10各5',
    '介词 各〈到〉{structure.number-amount-pair} 金额〈10〉{structure.number-amount-pair}',
    'inclusive-range',
  ],
])('%j with %s: %s', (text, known, meaning) =>
  expect(read(text, known).find(({ raw }) => raw === '到')?.normalized).toBe(meaning),
)

test('no pair is read across a proven range', () => {
  const spans: SourceRange[] = []
  scanWith('特码\n1到10各5\n20到10', (scan) => spans.push(...(numberRanges(scan).provenSelectionRangeSpans ?? [])))
  expect(spans).toEqual([{ start: 3, end: 7 }])
})

test.each(['到', '1到', '1到2 ', '1到2\n', '到1', ' ', '1 ', '各5\n'])('thousands of %j take no time', (piece) => {
  const started = cpuMs()
  read(`1到2${piece.repeat(10_000 / piece.length)}到各5x`)
  expect(cpuMs() - started).toBeLessThan(1000)
})
