/*
 * Checks which messages the line-by-line recogniser takes, what orders it makes of them and which
 * stretch of text each order gets. The first table compares models in the short notation of
 * inShort, where an expected undefined means that the recogniser declined the message. The range
 * tests turn on the nested build they pass in, since a line's order may take its range from
 * reading that line alone.
 */
import { expect, test } from 'vitest'
import type { ClauseBuilders } from '../../clause-message'
import { createClauseScope, type SemanticClauseScope } from '../../clause-scope'
import { closedClause, inShort, NO_NESTED_BUILDS, nestedBuilds } from '../../messages-for-tests'
import { orderOf } from '../../segmentation/orders-for-tests'
import { completeLineLocalBusinessScope } from './line-local-orders'

/**
 * Stands for other layouts that find no order. Without a clause, standaloneRange has nothing to
 * compare, so ranges come from orderRange.
 */
const nothing = (): SemanticClauseScope =>
  createClauseScope({ parentScopeId: 'nested-parent', clauses: [], pricingBindings: [], issues: [] })

test.each([
  ['特码\n01.02各10\n03各20', '特码: 01 02 = 10 per-selection | 特码: 03 = 20 per-selection'],
  ['01.02\n03各10', '01 02 03 = 10 per-selection'],
  ['各10：01.02', '01 02 = 10 per-selection'],
  ['01.02各10', undefined],
  ['老澳各10\n01\n02', '01 02 = 10 per-selection'],
  [
    '三中三01.02.03，04.05.06每组10\n07.08.09每组5',
    '三中三: 01 02 03 = 10 per-source-group | 三中三: 04 05 06 = 10 per-source-group | 三中三: 07 08 09 = 5 per-source-group',
  ],
  ['鼠\n01各10', undefined],
  ['鼠\n01各10\n02各10', '? 鼠 | 01 = 10 per-selection | 02 = 10 per-selection | ! unknown-business-surface〈鼠〉'],
  ['老澳鼠\n香港01各10', '? 鼠 | 01 = 10 per-selection | ! unknown-business-surface〈老澳 鼠〉'],
  ['01各10\n(02//5) 03//5', undefined], // pairs of numbers and prices are read by others
])('%j', (text, expected) => {
  const message = orderOf(text)
  const model = completeLineLocalBusinessScope(message, nestedBuilds(nothing))
  expect(model && inShort(message, model)).toBe(expected)
})

test('each line is parted from the one above it', () => {
  const message = orderOf('特码\n01各10\n02各20')
  const model = completeLineLocalBusinessScope(message, nestedBuilds(nothing))
  // The break after 01各10 stands at 8: 特码 fills 0 to 2, a break 2 to 3, the first order 3 to 8.
  // The line of 特码 gets no number, so the clause numbers start at the first order.
  const lineEnd = message.tokens.find(({ start }) => start === 8)
  const boundary = { kind: 'independent-strong-boundary', tokenIds: [lineEnd?.id] }
  expect(model).toMatchObject({
    parentScopeId: 'semantic-line-local-parent-1',
    clauses: [
      {
        clauseId: 'semantic-line-local-clause-1',
        pricingBindingIds: ['semantic-line-local-pricing-1'],
        boundaryEvidence: { kind: 'parent-start', tokenIds: [] },
        boundaryStrength: 'weak',
      },
      { clauseId: 'semantic-line-local-clause-2', boundaryEvidence: boundary, boundaryStrength: 'strong' },
    ],
  })
})

const rangesIn = (text: string, build: ClauseBuilders): readonly string[] | undefined =>
  completeLineLocalBusinessScope(orderOf(text), build)?.clauses.map(({ sourceRange: { start, end } }) =>
    text.slice(start, end),
  )

// From the first to the last part of each order.
test.each([
  ['好 01.02各10元香港 好\n 02各5', ['01.02各10元香港', '02各5']],
  ['三中三01.02.03每组10元\n二连肖鼠牛10元', ['01.02.03', '鼠牛']], // of a group under its play, only the selections
  ['01.02.03三中三每组10元\n01各5', ['01.02.03', '01各5']],
])('%j', (text, ranges) => expect(rangesIn(text, nestedBuilds(nothing))).toEqual(ranges))

test('where the line says the same alone, the order lies where it lies there', () => {
  expect(rangesIn('三中三01.02.03每组10元\n01各5', nestedBuilds(closedClause))).toEqual([
    '三中三01.02.03每组10元',
    '01各5',
  ])
  // The nested reading covers the whole line, so 好 stays in the range here; orderRange would begin
  // at 特码.
  expect(rangesIn('好特码01各10\n好特码02各5', nestedBuilds(closedClause))).toEqual(['好特码01各10', '好特码02各5'])
})

test('a message of one line is not built again', () => {
  // The unit text behind the price asks for a reading alone, but that line is the whole message,
  // so orderRange answers and 一个号 stays outside.
  expect(rangesIn('10元01 02 03一个号', NO_NESTED_BUILDS)).toEqual(['10元01 02 03'])
})
