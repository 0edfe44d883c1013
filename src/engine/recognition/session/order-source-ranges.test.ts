/*
 * Pins down which piece of a message each order from formalOrders holds, and the ids that follow
 * from it. Results come from recognised, either just as it reads the text or with its clauses
 * replaced through the second argument. asOneClause stretches the clause of each region over the
 * whole text, so that orders share one range and only their selections can tell them apart.
 * ordersOf needs the very text the ranges were measured in, since pieces and lines are both looked
 * up there.
 */
import { expect, test } from 'vitest'
import type { CompletedPrimaryRecognition, SemanticClauseOutcome } from '../recognition-records'
import { recognised } from '../results-for-tests'
import { createSemanticSourceLineResolver } from '../source-positions'
import { formalOrders } from './order-source-ranges'

const ordersOf = (result: CompletedPrimaryRecognition, text: string) =>
  formalOrders(result, text, createSemanticSourceLineResolver(text))

/** The message as one clause for each region, whose orders all know the selections of the whole clause. */
function asOneClause(text: string): CompletedPrimaryRecognition {
  const { clauses } = recognised(text).pipeline
  // The Set keeps regions in the order they are first met, so the clauses joined here follow that
  // order too.
  const joined = [...new Set(clauses.map(({ region }) => region))].flatMap(
    (region): readonly SemanticClauseOutcome[] => {
      const ofRegion = clauses.filter((clause) => clause.region === region)
      const structures = ofRegion.flatMap(({ projection }) => (projection.ok ? projection.structure : []))
      const items = structures.flatMap(({ businessItems }) => businessItems)
      // Each item keeps its own selections; only sourceValues is replaced by this pooled list.
      const sourceValues = items.flatMap(({ selections }) => selections)
      const businessItems = items.map((item) => ({
        ...item,
        ...(item.sourceSelectionSemantics && {
          sourceSelectionSemantics: { ...item.sourceSelectionSemantics, sourceValues },
        }),
      }))
      // The first clause and structure lend all other fields. A region whose projections all
      // failed has no structure and is dropped.
      const [clause] = ofRegion
      const [structure] = structures
      if (!clause || !structure) return []
      const sourceRange = { start: 0, end: text.length }
      return [{ ...clause, sourceRange, projection: { ok: true, structure: { ...structure, businessItems } } }]
    },
  )
  return recognised(text, { clauses: joined })
}

test.each([
  ['groups', '三中三（01.02.03）（04.05.06）各10', ['01.02.03', '04.05.06']],
  ['groups of zodiacs', '二连肖（马牛）（虎兔）每组10', ['马牛', '虎兔']],
  ['a group for two regions', '香港新澳三中三01.02.03每组10', ['01.02.03', '01.02.03']],
  ['one order is its whole clause', ' 特码01.02各10元 ', ['特码01.02各10元']],
  // What the user types for the picture would else change a booked order, which is refused.
  ['no picture between it and its play', '特码\n[图片]\n01各10', ['01各10']],
])('what each order says of its clause: %s', (_, text, texts) => {
  expect(ordersOf(asOneClause(text), text).orders.map(({ sourceText }) => sourceText)).toEqual(texts)
})

// Clauses keep their own ranges here. ownRangesOfClauses walks them from last to first, so the
// play that 虎兔龙20 goes by is known to be needed before 鼠牛10 could take it.
test.each([
  ['平特鸡100元', ['平特鸡100元']],
  ['二连肖鼠牛10 虎兔20', ['二连肖鼠牛10', '虎兔20']],
  ['平特二连肖鼠牛，平特二连肖虎兔各10', ['平特二连肖鼠牛', '平特二连肖虎兔各10']],
  // What is open beside an order keeps its words: its play, and a marker that has lost its amount.
  ['04各；二连肖鼠牛10 虎兔20', ['二连肖鼠牛10', '虎兔20']],
  ['二连肖鼠牛10 虎兔龙20', ['鼠牛10']],
])('play and price of %s belong to its orders', (text, texts) => {
  expect(ordersOf(recognised(text), text).orders.map(({ sourceText }) => sourceText)).toEqual(texts)
})

test('of two equal groups each has its own place, and so have their copies for another region', () => {
  const text = '香港新澳三中三01.02.03，01.02.03每组10'
  const { orders } = ordersOf(asOneClause(text), text)
  // The second order finds 7-15 taken in its own region and moves on to 16-24. The third, of the
  // other region, shares 7-15 again, which leaves 16-24 for the fourth.
  expect(orders.map(({ id }) => id)).toEqual([
    'semantic-order-1-7-15',
    'semantic-order-2-16-24',
    'semantic-order-3-7-15',
    'semantic-order-4-16-24',
  ])
})

test('chat around an order is no part of it', () => {
  const text = '你好 特码01各10\n谢谢\n'
  const { clauses, messageEnvelopes } = recognised('特码01各10').pipeline
  const [clause] = clauses
  const [message] = messageEnvelopes
  if (!clause || !message) throw new Error('one order expected')
  // indexOf finds the first occurrence, so the words must stand only once in the text.
  const chat = (words: string) => ({
    sourceMessageId: '',
    nickname: message.nickname,
    sourceRange: { start: text.indexOf(words), end: text.indexOf(words) + words.length },
    reasonCode: 'ordinary-chat' as const,
  })
  // The frames were measured in the shorter text, so understood is emptied. The chat then cuts
  // 0-14 down to 2-11, and trimming leaves 3-10.
  const result = recognised(text, {
    clauses: [{ ...clause, sourceRange: { start: 0, end: text.length } }],
    nonBusiness: [chat('你好'), chat('谢谢')],
    understood: [],
  })
  expect(ordersOf(result, text).orders.map(({ sourceText }) => sourceText)).toEqual(['特码01各10'])
})
