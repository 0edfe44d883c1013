import { expect, test } from 'vitest'
import { scanWith } from '../scan-for-tests'
import type { Scan } from '../scan-setup'
import { told } from '../tokens-for-tests'
import { declaredGroupCounts } from './declared-group-counts'

test.each([
  ['复式三中三\n01.02.03.04 = 4组\n好', '期数 4〈= 4组〉'],
  ['三中三复式：01.02.03.04=4组\n各10', '期数 4〈=4组〉'],
  ['三中三\n01.02.03.04=4组', ''],
  ['三中三\n01.02.03.04=4组\n复式', ''],
  ['复式三中三\n鼠牛=4组', ''],

  ['共03组10', '期数 3〈共03〉'],

  ['5组(01.02)(03.04)', '期数 5〈5组〉'],
  ['十二组，每组10', '期数 12〈十二组〉'],
  ['=5组(01.02)', ''],
  ['三中三 3组各10', '期数 3〈3组〉'],
  ['三中三 01.02.03组各10', ''], // 组各 prices the group that 03 completes
  ['三中三 01.02组各10', '期数 2〈02组〉'],
  ['二中二 2组 12.13/14.15各10', '噪声 validated-selection-count〈2组〉'],
  ['二连肖 2组：鼠牛 虎兔各10', '噪声 validated-selection-count〈2组〉'],
  ['二中二 3组 12.13/14.15各10', '噪声〈3组〉'], // one group is missing
  ['二中二三组：12.13/14.15各10', '噪声〈三组〉'],
  ['二中二 3组 12.13/14.15 10元', '噪声〈3组〉'],
  ['复式三中三 01.02.03.04.05组各10', ''],
  ['三中三复式01.02.03.41组各10', ''], // 41 groups nobody can make of three numbers
  ['三中三复式01.02.03.41组 各10', ''], // with a blank, too
  ['复式三中三 01.02.03.04.05 10组各10', '期数 10〈10组〉'],
  ['三中三复式01.02.03.044组各10', '噪声〈044组〉'],
  ['二中二 01.02/03.04 3组各10', '噪声〈3组〉'],
  ['二中二 01.02/03.04 共3组各10', '噪声〈3组〉'],
  ['二中二 01.02/03.04 共2组各10', '期数 2〈2组〉'],
  ['二中二 2组(01.02)(03.04)各10', '噪声 validated-selection-count〈2组〉'],
  ['二中二 3组(01.02)(03.04)各10', '噪声〈3组〉'],
  ['二中二 01.02/03.04 2组各10', '期数 2〈2组〉'],
  ['三中三 01.02.03.04.05组各10', '期数 5〈05组〉'],
])('%j', (text, tokens) => expect(told(scanWith(text, declaredGroupCounts))).toBe(tokens))

test.each([
  ['号码', '期数 3〈共3〉'],
  ['金额', '金额〈3〉'],
] as const)('a count takes the place of a number, not of an amount: %s', (kind, tokens) => {
  const counts = (scan: Scan) => {
    scan.board.push(kind, { start: 1, end: 2 }, '3')
    declaredGroupCounts(scan)
  }
  expect(told(scanWith('共3组10', counts))).toBe(tokens)
})
