import { expect, test } from 'vitest'
import { told, written } from '../evidence/tokens-for-tests'
import type { CanonicalEvidenceTerm } from '../terms/canonical-term'
import { clauseMessage, cut, lyingWithin, withTokens } from './clause-message'

const text = '三中三\n01.02各10 鼠'
const tokens = written(
  '玩法〈三中三〉 噪声〈\n〉 号码〈01〉 噪声〈.〉 号码〈02〉 介词〈各〉 金额〈10〉 噪声〈 〉 生肖〈鼠〉',
  text,
)
const [title, , , , , marker, amount] = tokens
if (!title || !marker || !amount) throw new Error('The note has nine tokens')

const each: CanonicalEvidenceTerm = {
  termId: 'canonical-1',
  concept: 'pricing.per-selection',
  canonicalValue: 'per-selection',
  sourceTokenIds: [marker.id],
  knowledgeIds: [],
  sourceRange: { start: marker.start, end: marker.end },
}
const message = clauseMessage(text, tokens, [each])

test('a stretch counts from its own start, and a lent heading stands first in it', () => {
  const line = cut(message, { start: 4, end: 12 }, { lent: [title] })
  expect(line.sourceText).toBe('01.02各10')
  expect(told(line.tokens)).toBe('玩法〈三中三〉 号码〈01〉 噪声〈.〉 号码〈02〉 介词〈各〉 金额〈10〉')
  expect(line.tokens[0]).toEqual({ ...title, start: 0, end: 0, line: 2 })
  expect(line.terms).toEqual([{ ...each, sourceRange: { start: 5, end: 6 } }])
  for (const { raw, start, end } of line.tokens.slice(1)) expect(line.sourceText.slice(start, end)).toBe(raw)
})

test('a stretch of a stretch has the tokens of the stretch cut at once', () => {
  const cutTwice = cut(cut(message, { start: 4, end: 14 }), { start: 3, end: 8 })
  const cutOnce = cut(message, { start: 7, end: 12 })
  expect(cutTwice.tokens).toHaveLength(3)
  for (const [place, token] of cutTwice.tokens.entries()) expect(token).toBe(cutOnce.tokens[place])
  expect(cutTwice.terms[0]).toBe(cutOnce.terms[0])
})

test('terms go with the tokens that they rest on', () => {
  expect(withTokens(message, [title, marker]).terms).toEqual([each])
  expect(withTokens(message, [title, amount]).terms).toEqual([])
})

test('a window takes what lies on its edges and nothing that crosses them, however the list is sorted', () => {
  const [number, mark, each, amount, total] = written('号码〈01〉 噪声〈，〉 介词 各〈〉 金额〈100〉 合计〈共100〉')
  if (!number || !mark || !each || !amount || !total) throw new Error('The note has five tokens')
  const sorted = [number, mark, each, amount, total]
  expect(lyingWithin(sorted, 2, 6)).toEqual([mark, each, amount])
  expect(lyingWithin(sorted, 3, 3)).toEqual([each])
  expect(lyingWithin(sorted, 3, 5)).toEqual([each])
  expect(lyingWithin(sorted, 6, 3)).toEqual([])
  expect(lyingWithin([total, amount, number], 0, 6)).toEqual([amount, number])
})
