/*
 * Pins down which lines of an order close by themselves, and with which selections, price and
 * region. The first table runs plain order text through orderOf; the second builds messages from
 * notes that spell out kind, text and knowledge of the tokens. Both pass the message through
 * scopedLines before closeLines and compare one string per line.
 */
import { expect, test } from 'vitest'
import type { ClauseMessage } from '../../clause-message'
import { messageOf } from '../../messages-for-tests'
import { orderOf } from '../../segmentation/orders-for-tests'
import { closeLines } from './line-closing'
import { scopedLines } from './scoped-lines'

/** Selections, price and region of every line that closes; the text of the others. */
const closuresOf = (message: ClauseMessage): readonly string[] =>
  closeLines(message, scopedLines(message)).map(({ line, closed }) => {
    if (!closed) return `open ${message.sourceText.slice(line.range.start, line.range.end)}`
    const { selections, pricing, unit, region } = closed
    // Unit and region drop out of the string when absent, so 老澳03各5 reads 03 = 5 per-selection 老澳.
    const parts = [...selections.map(({ raw }) => raw), '=', pricing.amount.raw, unit?.raw, pricing.basis, region?.raw]
    return parts.filter((part) => part !== undefined).join(' ')
  })

// Lines stay open here for different reasons, among them two plays, two amounts, 拖, a unit in
// front, signs that are separate orders, and groups that nothing parts.
test.each([
  ['香港\n01.02各10元\n老澳03各5', ['01 02 = 10 元 per-selection 香港', '03 = 5 per-selection 老澳']],
  ['三中三复01.02.03.04各5', ['01 02 03 04 = 5 per-generated-combination']],
  ['01.二十', ['01 = 二十 per-selection']],
  ['特码01.二十元', ['01 = 二十 元 per-selection']],
  ['特码01特肖鼠10元', ['open 特码01特肖鼠10元']],
  ['01各10 02各20', ['open 01各10 02各20']],
  ['三中三01拖02拖03各10', ['open 三中三01拖02拖03各10']],
  ['元01各10', ['open 元01各10']],
  ['特肖鼠牛各10', ['open 特肖鼠牛各10']], // each sign is an order
  ['特肖鼠各10', ['鼠 = 10 per-selection']],
  ['三中三01.02.03，04.05.06每组10', ['01 02 03 04 05 06 = 10 per-source-group']],
  ['三中三01.02.03.04.05.06每组10', ['open 三中三01.02.03.04.05.06每组10']], // nothing parts the groups
  ['二连肖鼠牛/虎兔10元', ['open 二连肖鼠牛/虎兔10元']], // children of one price
  ['三中三01.02\n三中三04.05.06每组10元', ['open 三中三01.02', '04 05 06 = 10 元 per-source-group']],
  ['三中三01.02.03\n三中二04.05.06每组10元', ['open 三中三01.02.03', '04 05 06 = 10 元 per-source-group']],
])('%j', (text, closures) => expect(closuresOf(orderOf(text))).toEqual(closures))

const EACH = '介词〈各〉{pricing.per-selection}'
const FIRST = `号码〈01〉 号码〈02〉 ${EACH} 金额〈10〉 单位〈元〉`
/**
 * This line names no play, so 特码 in its result shows that it was inherited from the line above.
 */
const NEXT = `噪声〈\n〉 号码〈03〉 ${EACH} 金额〈5〉`

// A play behind the price is the heading of the next lines, unless the numbers are its group.
test.each([
  [
    `${FIRST} 噪声〈，〉{ontology.boundary.weak} 玩法〈特码〉 ${NEXT}`,
    ['01 02 = 10 per-selection', '特码 03 = 5 per-selection'],
  ],
  [`${FIRST} 玩法〈特码〉 ${NEXT}`, ['特码 01 02 = 10 元 per-selection', '特码 03 = 5 per-selection']],
])('%j', (note, closures) => {
  const message = messageOf(note)
  const plays = closeLines(message, scopedLines(message)).map(({ closed }) => closed?.gameplay?.raw)
  // A missing play is filtered out, so the first line of the first case starts with its numbers.
  expect(closuresOf(message).map((closure, place) => [plays[place], closure].filter(Boolean).join(' '))).toEqual(
    closures,
  )
})
