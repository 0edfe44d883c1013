import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import { nothingFound } from '../findings'
import { scanWith } from '../scan-for-tests'
import { told, written } from '../tokens-for-tests'
import { plainNumbers } from './plain-numbers'

/** What is found in a message of which some tokens are known. Every known amount has claimed its place. */
function read(text: string, known: string): string {
  const tokens = scanWith(text, ({ board, ...scan }) => {
    for (const token of written(known, text)) {
      if (token.kind === '金额') board.claimAmount(token)
      board.append(token)
    }
    plainNumbers({ ...scan, board }, nothingFound())
  })
  return told(tokens)
}

test.each([
  ['10 元，', '金额〈10〉', '金额〈10〉 单位〈元〉'],
  ['10元各', '金额〈10〉', '金额〈10〉'],
  ['7.007，123 2024', '', '号码 07〈7〉 号码 07〈007〉 号码〈123〉'],
  ['012', '', '号码〈012〉'], // 12, or 01 and 2
  ['7，12', '玩法〈12〉', '玩法〈12〉 号码 07〈7〉'],
])('%s', (text, known, tokens) => expect(read(text, known)).toBe(tokens))

test.each([
  ['兔子和猴子', '', '生肖 兔〈兔子〉 生肖 猴〈猴子〉'],
  ['免的', '', ''],
  ['鼠免各10', '金额〈10〉', '生肖 兔〈免〉'],
  ['三连肖鼠牛免10', '玩法〈三连肖〉 金额〈10〉', '生肖 兔〈免〉'],
  ['三连肖鼠免10', '玩法〈三连肖〉 金额〈10〉', ''],
  ['三连肖鼠牛免100', '玩法〈三连肖〉', '号码〈100〉 生肖 兔〈免〉'],
  ['特肖免10', '玩法〈特肖〉 金额〈10〉', '生肖 兔〈免〉'],
  ['特肖免费10', '玩法〈特肖〉 金额〈10〉', ''],
  ['平免10', '噪声〈平〉{structure.compact-ping-zodiac} 金额〈10〉', '生肖 兔〈免〉'],
  ['免特肖买10一个', '命令 place-order〈买〉 金额〈10〉', '玩法〈特肖〉 生肖 兔〈免〉'],
  ['免特肖10一个', '金额〈10〉', ''],
])('%s with %s', (text, known, tokens) =>
  expect(read(text, known)).toBe([known.replace(/\{.*?\}/, ''), tokens].filter(Boolean).join(' ')),
)

test.each(['免', '免、', '01 ', '1', ' ', ','])('thousands of %j take no time', (piece) => {
  const started = cpuMs()
  read(`特肖${piece.repeat(10_000 / piece.length)}各10`, '玩法〈特肖〉')
  expect(cpuMs() - started).toBeLessThan(1000)
})
