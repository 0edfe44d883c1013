import { expect, test } from 'vitest'
import { createEvidenceToken } from '../../../evidence/evidence-token'
import type { ClauseMessage } from '../../clause-message'
import { orderOf } from '../../segmentation/orders-for-tests'
import { entryGate, scopedLines } from './scoped-lines'

/** The message of a plain order in which nobody knows what x is. */
function withDoubt(text: string): ClauseMessage {
  const message = orderOf(text)
  const coverage = { classification: 'diagnostic-pending', reason: 'unknown-business-surface' } as const
  const tokens = message.tokens.map((token) =>
    token.raw === 'x' ? createEvidenceToken({ ...token, coverage }) : token,
  )
  return { ...message, tokens }
}

// Which messages may be written line by line.
test.each([
  ['01.02各10\n03各20', true],
  ['01.02各10', false],
  ['红波大数\n01各10\n02各20', false], // each attribute may be an order
  ['特肖鼠牛各10\n01各10\n02各20', false],
  ['01拖02\n03各10\n04各10', false],
  ['三中三01拖02拖03各10\n04各10', true],
  ['01.02\n03各10', true],
  ['01.02\n鼠各10', false],
  ['(01.02)\n03各10', true], // brackets without a price
  ['01.02各10\n03 x 04', true],
  ['特码01.02各10\n03 x 04', false],
  ['各10：01.02', true],
  ['老澳各10\n01.02', true],
  ['老澳各10\n鼠牛', false],
  ['各10\n01.02', true],
  ['各10\n01.02\n各20', false], // for one of them both prices would hold
  ['香港01各10\n老澳02', true],
  ['香港01各10\n02', false],
  ['二连肖鼠牛10元\n虎兔', true],
  ['二连肖鼠牛10元\n\n虎兔', false],
  ['三中三01.02.03每组10\n04.05', false],
])('%j: %s', (text, expected) => expect(entryGate(withDoubt(text)) !== undefined).toBe(expected))

// Which lines one price holds for.
test.each([
  ['特码\n01各10\n02各5', ['01各10', '02各5']],
  ['01.02各\n10元\n03各5', ['01.02各\n10元', '03各5']],
  ['老澳各10\n01.02\n03\n鼠', ['老澳各10\n01.02\n03', '鼠']],
  ['各10\n01.02\n03\n特码04各5', ['各10\n01.02\n03', '特码04各5']],
  ['各10：01.02\n03\n各5', ['各10：01.02\n03', '各5']],
  ['01\n鼠牛\n虎兔二连肖10元', ['01\n鼠牛\n虎兔二连肖10元']],
  ['鼠\n虎兔二连肖10元', ['鼠', '虎兔二连肖10元']],
  ['01.02\n03\n04各10', ['01.02\n03\n04各10']],
  ['特码01.02\n03\n各10元', ['特码01.02\n03\n各10元']],
  ['01.02\n特码03\n04各10', ['01.02', '特码03\n04各10']],
  ['01.02\n x03各10', ['01.02', ' x03各10']], // the doubtful word may end the list above
  ['01.02\n鼠一个号10元', ['01.02', '鼠一个号10元']], // a sign alone is another order
  ['01.02\n鼠牛一个号10元', ['01.02\n鼠牛一个号10元']],
  ['01.02\n\n鼠牛一个号10元', ['01.02', '鼠牛一个号10元']],
  ['10元\n01各5\n10元', ['01各5', '10元']], // a loose price says something behind an order only
])('%j', (text, expected) => {
  const lines = scopedLines(withDoubt(text)).map(({ range }) => text.slice(range.start, range.end))
  expect(lines).toEqual(expected)
})
