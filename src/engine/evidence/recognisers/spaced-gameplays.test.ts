import { expect, test } from 'vitest'
import type { SemanticEvidenceKind } from '../evidence-token'
import { scanWith } from '../scan-for-tests'
import { type Scan, setUpScan } from '../scan-setup'
import { told } from '../tokens-for-tests'
import { spacedGameplays } from './spaced-gameplays'
import { totalsAndPeriods } from './totals-and-periods'

test.each([
  ['三 中 三 01.02.03各10', '玩法 三中三〈三 中 三〉'],
  ['三中三 01.02.03各10', ''],
  ['三 中 三 复式', '玩法 三中三〈三 中 三 复式〉 噪声〈复式〉'],
  ['平码\n三中三', '玩法 三中三〈平码\n三中三〉'],
  ['05各10平码\n三中三', ''], // two plays
  ['10二 中 二', ''],
  ['鼠二 中 二', ''],
  ['各 二 中 二', ''],
])('%s', (text, tokens) => expect(told(scanWith(text, spacedGameplays))).toBe(tokens))

test.each<[SemanticEvidenceKind, string]>([
  ['玩法', '玩法 三中三〈三 中 三〉'],
  ['金额', '金额 earlier〈三 中〉'],
])('an earlier piece gives way only if it is a play: %s', (kind, tokens) => {
  const earlier = (scan: Scan) => {
    scan.board.push(kind, { start: 0, end: 3 }, 'earlier')
    spacedGameplays(scan)
  }
  expect(told(scanWith('三 中 三', earlier))).toBe(tokens)
})

test('the marker behind 的生肖 is 各, and not yet an annotation', () => {
  const scan = setUpScan('鼠的生肖 各10')
  totalsAndPeriods(scan)
  const { annotationRanges } = spacedGameplays(scan)
  expect(told(scan.board.tokens)).toBe('噪声 zodiac-selection-label〈的生肖〉 介词〈各〉')
  expect(annotationRanges).toEqual([{ start: 1, end: 4 }])
})
