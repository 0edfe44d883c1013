import { expect, test } from 'vitest'
import { scanWith } from '../scan-for-tests'
import { told, toldWithKnowledge, written } from '../tokens-for-tests'
import { coverageFill } from './coverage-fill'

const read = (text: string, known = '') =>
  scanWith(text, (scan) => {
    for (const token of written(known, text)) scan.board.append(token)
    coverageFill(scan)
  })

test.each([
  ['好的，谢谢', '', '噪声 ,〈，〉 噪声〈好的〉 噪声〈谢谢〉'],
  ['好的！谢谢', '', '噪声〈好的〉 噪声〈！〉 噪声〈谢谢〉'],
  ['01, 02、', '号码〈01〉 号码〈02〉', '号码〈01〉 号码〈02〉 噪声〈, 〉 噪声〈、〉'],
  ['01, 好', '噪声〈01,〉{ontology.boundary.group}', '噪声〈01,〉 噪声〈 好〉'], // a run that is read in part stays whole

  ['（共5码）', '', '噪声 selection-count:5:码〈（共5码）〉'],
  ['01合计 三个号', '号码〈01〉 金额 3〈三〉', '号码〈01〉 金额 3〈三〉 噪声 selection-count:3:个〈合计 三个号〉'],
  ['01共2个各5', '号码〈01〉', '号码〈01〉 噪声〈各5〉 噪声 selection-count:2:个〈共2个〉'],
  ['鼠共4个各5', '生肖〈鼠〉', '生肖〈鼠〉 噪声〈各5〉 噪声 selection-count:4:个〈共4个〉'],
  ['01共1个号5', '号码〈01〉', '号码〈01〉 噪声〈号5〉 噪声 selection-count:1:个〈共1个〉'], // 个号 prices the number
  ['共5组', '合计〈共5〉', '合计〈共5〉 噪声〈组〉'],
])('%s with %j', (text, known, tokens) => expect(told(read(text, known))).toBe(tokens))

// 改赔率 asks for something. A count behind it must not hide it.
test('a count takes no text with it', () => {
  expect(told(read('改赔率（共5码）的'))).toBe('噪声〈改赔率〉 噪声〈的〉 噪声 selection-count:5:码〈（共5码）〉')
  expect(
    toldWithKnowledge(read('改赔率共5码', '噪声〈改赔率共〉{ontology.command.unresolved-business-modifier}')),
  ).toBe(
    '噪声〈改赔率〉{ontology.command.unresolved-business-modifier} ' +
      '噪声 selection-count:5:码〈共5码〉{ontology.declaration.selection-count}',
  )
})

test('a piece tells the line on which it begins', () => {
  const lines = read('好！\n，好', '噪声〈，〉{ontology.boundary.weak}').map(({ raw, line }) => [raw, line])
  expect(lines).toEqual([
    ['，', 2],
    ['好', 1],
    ['！\n', 1],
    ['好', 2],
  ])
})

test('every character has a token', () => {
  const text = '老板 好！01.02（共2码），各10元🇲🇴\r\n谢谢~~'
  const covered = new Set(
    read(text, '号码〈02〉 金额〈10〉').flatMap(({ start, end }) =>
      Array.from({ length: end - start }, (_, i) => start + i),
    ),
  )
  expect(covered.size).toBe(text.length)
})
