import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import type { SemanticEvidence } from '../evidence-token'
import { nothingFound } from '../findings'
import { scanWith } from '../scan-for-tests'
import type { Scan } from '../scan-setup'
import { told } from '../tokens-for-tests'
import { directZodiacAmounts } from './direct-zodiac-amounts'
import { singleZodiacAmounts } from './single-zodiac-amounts'

/** What is found beside the plays of a message, which earlier steps have read. */
function found(text: string): readonly SemanticEvidence[] {
  const tokens = scanWith(text, (scan: Scan) => {
    for (const { gameplay, ...range } of scan.gameplayMatches) scan.board.push('玩法', range, gameplay)
    directZodiacAmounts(scan, nothingFound({ gameplayTokensForDirectZodiacAmount: [...scan.board.tokens] }))
  })
  return tokens.filter(({ kind }) => kind !== '玩法')
}

test.each([
  ['特肖 鼠一20', '噪声 selection-amount-connector〈一〉 金额〈20〉'],
  ['特肖 鼠，一 20元共20', '噪声 selection-amount-connector〈一〉 金额〈20〉 单位〈元〉'],
  ['特肖 鼠一一', ''],

  ['特肖 鼠，20', '金额〈20〉'],
  ['特肖 鼠-20', '金额〈20〉'],
  ['特肖 鼠--20', ''],
  ['特肖 鼠(20)', ''],
  ['特肖 鼠20 香', '金额〈20〉'],
  ['特肖 鼠20x', ''],

  ['特肖 20元鼠', '金额〈20〉 单位〈元〉'],
  ['特肖 20(鼠', ''],

  ['鼠20，特肖牛', '金额〈20〉'], // the play behind counts where none stands before
  ['三中三 鼠20，特肖', ''],
  ['鼠20', ''],
])('%j', (text, tokens) => expect(told(found(text))).toBe(tokens))

test.each([
  ['特肖 鼠，20', 'left-content-right-amount'],
  ['特肖 20鼠', 'left-amount-right-content'],
])('%j: %s', (text, relationDirection) =>
  expect(found(text)[0]?.roleCandidates).toEqual([
    { role: 'amount-value', canonicalValue: '20', confidence: 'structural', relationDirection },
  ]),
)

test('an amount that is known already keeps what proved it and learns its side', () => {
  const tokens = scanWith('特肖 鼠20', (scan) => {
    scan.board.push('玩法', { start: 0, end: 2 }, '特肖')
    directZodiacAmounts(scan, nothingFound(singleZodiacAmounts(scan)))
  })
  expect(tokens).toHaveLength(2)
  expect(tokens[1]).toMatchObject({
    knowledgeIds: ['ontology.amount.single-zodiac-local-bare'],
    roleCandidates: [{ relationDirection: 'left-content-right-amount' }],
  })
})

test.each(['鼠20,', '鼠,', '20鼠', '1', ' ', '-'])('thousands of %j take no time', (piece) => {
  const started = cpuMs()
  found(`特肖鼠${piece.repeat(10_000 / piece.length)}x特肖10`)
  expect(cpuMs() - started).toBeLessThan(1000)
})
