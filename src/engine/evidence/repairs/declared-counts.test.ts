import { expect, test } from 'vitest'
import { setUpScan } from '../scan-setup'
import { textOf, told, written } from '../tokens-for-tests'
import { declaredCounts } from './declared-counts'

const read = (note: string) => {
  const tokens = written(note)
  return declaredCounts(tokens, setUpScan(textOf(tokens)))
}

test('a total is one token, whatever was found inside it', () => {
  const found = written('合计〈共100元〉 号码〈10〉 金额〈100〉 单位〈元〉 号码〈05〉', '共100元05')
  expect(told(declaredCounts(found, setUpScan('共100元05')))).toBe('合计〈共100元〉 号码〈05〉')
})

const GROUP = '玩法〈三中三〉 号码〈01〉 号码〈02〉 号码〈03〉'

test.each([
  ...[
    `${GROUP} 号码〈10〉 噪声〈吧〉`,
    `${GROUP} 号码〈04〉 号码〈10〉 噪声〈元〉`,
    '玩法〈三中三〉 号码〈01〉 号码〈02〉 号码〈02〉 号码〈10〉 噪声〈元〉',
    `${GROUP} 号码〈10〉 噪声〈元〉 金额〈5〉`,
    '玩法〈特码〉 号码〈01〉 号码〈10〉 噪声〈元〉',
  ].map((note): [string, string] => [note, note]),
])('%s', (note, expected) => expect(told(read(note))).toBe(expected))
