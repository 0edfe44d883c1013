/*
 * Checks when lines that each carry their own price become separate clauses of one scope, and when
 * the recogniser declines and gives undefined. Texts run through it with one of two nested
 * builders: one leaves each line as the shared closed builder made it, the other marks its clauses
 * as unlinked, which puts the rules for the first line to the test. The closing tests cover a
 * price that belongs to no line and the grouping of a single line.
 */
import { expect, test } from 'vitest'
import type { ClauseBuilders, ClauseMessage } from '../../clause-message'
import { createClauseScope } from '../../clause-scope'
import { closedClause, inShort, messageOf, nestedBuilds } from '../../messages-for-tests'
import { orderOf } from '../../segmentation/orders-for-tests'
import { independentExplicitPricedLineBlocksScope } from './priced-lines'

const NESTED = nestedBuilds(closedClause)
const readAs = (message: ClauseMessage, build: ClauseBuilders = NESTED): string | undefined => {
  const model = independentExplicitPricedLineBlocksScope(message, build)
  return model && inShort(message, model)
}

test.each([
  ['01各10\n02各20', '01 = 10 per-selection | 02 = 20 per-selection'],
  ['特码01各10，02各20共30', '特码: 01 = 10 per-selection | 02 = 20 per-selection | declared-total-ignored〈共30〉'],
  ['01各10', undefined],
  ['特码\n01各10', undefined],
  ['01各10\n特码5元', undefined], // nothing is selected
  ['甲各10\n乙各20', ' = 10 per-selection |  = 20 per-selection'],
  ['01各10\n甲各20', '01 = 10 per-selection |  = 20 per-selection'],
  ['01\n02', undefined], // no sign that these are orders
  ['三中三每组10 01.02.03\n04.05.06', undefined], // the price is for both lines
])('%j', (text, expected) => expect(readAs(orderOf(text))).toBe(expected))

// Only a line that closes may stand first, unless the layout shows by itself that it is an order of its own.
const open = nestedBuilds((message) => {
  const model = closedClause(message)
  // The clauses stay the same except for relationsLinked, so a result that differs from the one
  // with NESTED comes from the openness of the lines alone. 01各10 above 02各20 is accepted there
  // and refused here.
  return createClauseScope({
    ...model,
    clauses: model.clauses.map((clause) => ({ ...clause, relationsLinked: false })),
  })
})

test.each([
  ['01各10\n02各20', false],
  ['01各10老澳\n02各20', false], // 老澳 is part of the first line
  ['香港01各10老澳\n02各20', true],
  ['甲各10\n乙各20', true],
  ['01\n特码02各10', true],
  ['二连肖鼠牛各10\n01各20', true],
  ['特码\n01各10\n02鼠', true],
  ['01各10 20元\n02各30', true],
])('%j may begin with an open line: %s', (text, expected) => {
  // Only acceptance is compared, since the clauses themselves were checked with the closed builder
  // above.
  expect(readAs(orderOf(text), open) !== undefined).toBe(expected)
})

const EACH = '介词〈各〉{pricing.per-selection} 金额〈10〉'

test.each([
  [`号码〈01〉 ${EACH} 噪声〈(〉{ontology.pricing.parenthesized-price.unresolved} 噪声〈\n〉 号码〈02〉 ${EACH}`, true],
  [`噪声〈5头〉{ontology.attribute.number-head.invalid} ${EACH} 噪声〈\n〉 号码〈02〉 ${EACH}`, true],
  [`号码〈01〉 ${EACH} 噪声〈\n〉 号码〈02〉 ${EACH}`, false],
])('%j may begin with an open line: %s', (note, expected) => {
  expect(readAs(messageOf(note), open) !== undefined).toBe(expected)
})

test('a loose price behind a closed line spoils no order', () => {
  // The 20 becomes a clause without a selection between the two orders, so 02 keeps its own 30.
  expect(readAs(orderOf('特码01各10\n20元特码02各30'))).toBe(
    '特码: 01 = 10 per-selection |  = 20 per-selection | 特码: 02 = 30 per-selection',
  )
})

test('the grouping of a line is kept where no other line has one', () => {
  const grouped = nestedBuilds((message) => {
    const model = closedClause(message)
    const grouping = {
      groupingId: 'nested',
      kind: 'multi-tier-fixed-groups',
      childClauseIds: model.childScopeIds,
    } as const
    const hasGroups = message.sourceText.startsWith('三中三')
    return hasGroups
      ? createClauseScope({ ...model, parentGrouping: { ...grouping, sourceRange: { start: 0, end: 3 } } })
      : model
  })
  const groupingIn = (text: string) => independentExplicitPricedLineBlocksScope(orderOf(text), grouped)?.parentGrouping
  // The nested range 0 to 3 counts from the start of its line. 01各10 and the line break take six
  // characters, so it becomes 6 to 9 in the whole message, and the ids take the number of the
  // line.
  expect(groupingIn('01各10\n三中三02.03.04各20')).toEqual({
    groupingId: 'semantic-independent-line-2-nested',
    kind: 'multi-tier-fixed-groups',
    childClauseIds: ['semantic-independent-line-clause-2'],
    sourceRange: { start: 6, end: 9 },
  })
  // Two lines with a grouping each leave the parent with none, as it can hold only one.
  expect(groupingIn('三中三02.03.04各20\n三中三02.03.04各20')).toBeUndefined()
})
