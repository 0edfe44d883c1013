import { expect, test } from 'vitest'
import { orderForTests } from '../engine-access/engine-for-tests'
import type { DraftPendingItem } from '../records/workspace-records'
import { questionForTests } from './leftovers-for-tests'
import { pendingSlots } from './pending-slots'

interface Question {
  readonly asked: string
  readonly shown: string
  readonly nickname?: string
}

/** The parts as `sender: context|text`. Accepted orders are given by their words. */
function slots(document: string, accepted: readonly string[], questions: readonly (Question | DraftPendingItem)[]) {
  const message = { start: 0, end: document.length }
  const orders = accepted.map((sourceText) =>
    orderForTests({ sourceText, start: document.indexOf(sourceText), sourceGroupRange: message }),
  )
  const pending = questions.map((question) => {
    if (!('asked' in question)) return question
    const { asked, shown, nickname = '甲' } = question
    const start = document.indexOf(shown)
    return questionForTests(nickname, asked, document.indexOf(asked, start), { start, end: start + shown.length })
  })
  const found = pendingSlots(document, pending, orders)
  if (!found.ok) return found.reason
  return found.slots.map(
    ({ start, end, nickname, contextText }) => `${nickname}: ${contextText}|${document.slice(start, end)}`,
  )
}

const MESSAGE = '特码\n01各10，02各；03各5'

test.each<[text: string, accepted: string[], questions: Question[], parts: string[] | string]>([
  // Accepted orders and the signs between are cut away; what is written above them is needed on.
  [MESSAGE, ['01各10', '03各5'], [{ asked: '02各', shown: MESSAGE }], ['甲: 特码\n|02各']],
  [MESSAGE, [], [{ asked: '02各', shown: MESSAGE }], [`甲: |${MESSAGE}`]],
  // Two questions about the same words are one part, and so is a list whose numbers are asked about one by one.
  [
    '01 02',
    [],
    [
      { asked: '01', shown: '01 02' },
      { asked: '02', shown: '02' },
    ],
    ['甲: |01 02'],
  ],
  [
    '01 02。03',
    [],
    [
      { asked: '01', shown: '01' },
      { asked: '02', shown: '02' },
      { asked: '03', shown: '03' },
    ],
    ['甲: |01 02', '甲: |03'],
  ],
  // What is shown around a later question may begin earlier; nothing of it may get lost.
  [
    '01 02 03',
    [],
    [
      { asked: '02', shown: '02' },
      { asked: '03', shown: '01 02 03' },
    ],
    ['甲: |01 02 03'],
  ],
  [
    '01 02',
    [],
    [
      { asked: '01', shown: '01 02' },
      { asked: '02', shown: '02', nickname: '乙' },
    ],
    '待确认来源重叠',
  ],
  ['01 02', [], [{ asked: '01', shown: '02' }], '待确认问题位置无效'],
])('〈%s〉 without %j', (text, accepted, questions, parts) => expect(slots(text, accepted, questions)).toEqual(parts))

test('a picture takes its whole line, but no order that was accepted on it', () => {
  const picture = { id: 'picture', nickname: '甲', sourceText: '[图片]', reason: '?', reasonCode: '?' }
  expect(slots('你好\n看 [图片] 吧\n01各5', ['01各5'], [{ ...picture, start: 5, end: 9 }])).toEqual([
    '甲: |看 [图片] 吧',
  ])
  expect(slots('01各5 [图片] 吧', ['01各5'], [{ ...picture, start: 5, end: 9 }])).toEqual(['甲: |[图片] 吧'])
  expect(slots('[图片]', [], [{ ...picture, start: 0, end: 9 }])).toBe('待确认来源位置无效')
})
