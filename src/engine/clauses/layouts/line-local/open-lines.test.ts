/*
 * Checks what becomes of a line that did not close: an open question, the adopted answer of a
 * nested build, or prices read in place. lastLine runs the real splitting and closing over a whole
 * message and hands only its last line to openLineModel. The nested builds and the sequential
 * layout are replaced, so each test decides which of the other readings has an answer.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import type { ClauseBuilders, ClauseMessage } from '../../clause-message'
import { createClauseScope, type SemanticClauseScope, type SemanticScopeIssue } from '../../clause-scope'
import { closedClause, inShort, NO_NESTED_BUILDS, nestedBuilds } from '../../messages-for-tests'
import { orderOf } from '../../segmentation/orders-for-tests'
import { completeSequentialUnitPricedScope } from '../sequential/span-clauses'
import { closeLines } from './line-closing'
import { LINE_LOCAL_PARENT_ID, openLineModel } from './open-lines'
import { scopedLines } from './scoped-lines'

// The module stays loaded with its exports turned into spies, which lets single tests replace the
// sequential layout.
vi.mock('../sequential/span-clauses', { spy: true })

// By default the reading in place finds nothing, and an implementation set by one test does not
// reach the next. The void matters: the chain returns the mock, which is a function, and vitest
// would call a returned function as cleanup.
beforeEach(() => void vi.mocked(completeSequentialUnitPricedScope).mockReset().mockReturnValue(undefined))

/** What becomes of the last line of the message. */
function lastLine(message: ClauseMessage, build: ClauseBuilders): SemanticClauseScope {
  // The lines above are closed too, because the last line may inherit its play from them.
  const outcomes = closeLines(message, scopedLines(message))
  const outcome = outcomes.at(-1)
  // A closed last line never reaches openLineModel, so such a message would test nothing here.
  if (!outcome || outcome.closed) throw new Error('The last line should stay open')
  const boundaryTokens = message.tokens.filter(({ raw }) => raw === '\n').slice(-1)
  const model = openLineModel({ ...outcome, number: outcomes.length, boundaryTokens }, message, build)
  return createClauseScope({ parentScopeId: LINE_LOCAL_PARENT_ID, ...model })
}

/**
 * An answer without clauses is not adopted, which leaves the line to the open question.
 */
const nothing = (): SemanticClauseScope =>
  createClauseScope({ parentScopeId: 'nested-parent', clauses: [], pricingBindings: [], issues: [] })

test.each([
  ['02.03', '? 02 03 | ! unknown-business-surface〈02 03〉'],
  ['02', '? 02 | ! missing-amount〈02〉'],
  ['(鼠', '? 鼠 | ! unknown-business-surface〈( 鼠〉'],
])('nobody else knows %s', (line, expected) => {
  const message = orderOf(`01各10\n${line}`)
  // A single 02 is a bare list that only lacks its amount. The dot in 02.03 already makes the
  // surface unknown, and the lone bracket before 鼠 is kept as evidence.
  expect(inShort(message, lastLine(message, nestedBuilds(nothing)))).toBe(expected)
})

test('under an inherited play that takes groups, the line is not read alone', () => {
  // 二连肖 comes from the line above, so the line has an owner and nestedOrders gives up before it
  // builds. The play shows in the clause, while the issue names only 虎.
  const message = orderOf('二连肖鼠牛10元\n虎')
  const model = lastLine(message, NO_NESTED_BUILDS)
  expect(inShort(message, model)).toBe('? 二连肖: 虎 | ! unknown-business-surface〈虎〉')
  expect(model.clauses[0]?.contextBindingSource).toBe('inherited-parent')
})

test('the answer of a nested build comes back to its line', () => {
  // The second line starts at 6, behind the break at 5. The nested range 0 to 6 therefore comes
  // back as 6 to 12, and its ids gain the number of the line.
  const message = orderOf('01各10\n特肖鼠牛各5')
  const { clauses, pricingBindings } = lastLine(message, nestedBuilds(closedClause))
  expect(clauses).toMatchObject([
    {
      clauseId: 'semantic-line-local-2-nested-clause',
      sourceRange: { start: 6, end: 12 },
      pricingBindingIds: ['semantic-line-local-2-nested-price'],
      boundaryEvidence: {
        kind: 'independent-strong-boundary',
        tokenIds: [message.tokens.find(({ start }) => start === 5)?.id],
      },
      boundaryStrength: 'strong',
    },
  ])
  expect(pricingBindings).toMatchObject([{ targetClauseId: 'semantic-line-local-2-nested-clause' }])
})

/**
 * The first group with its price is 15 characters long: 3 for the play, 8 for the numbers, 2 for
 * 每组 and 2 for 10. The second begins right there.
 */
const GROUPS = '三中三01.02.03每组10三中三04.05'

/** The line as a group with its price and one without. */
function twoGroups(message: ClauseMessage, issue: Partial<SemanticScopeIssue>): SemanticClauseScope {
  // Only tokens that lie wholly in the range count, so each group gets its own play and numbers.
  const idsFrom = (start: number, end: number, kind: string): readonly string[] =>
    message.tokens
      .filter((token) => token.start >= start && token.end <= end && token.kind === kind)
      .map(({ id }) => id)
  const { clauses, pricingBindings } = closedClause(message)
  const groups = [
    { start: 0, end: 15 },
    { start: 15, end: message.sourceText.length },
  ].flatMap((sourceRange, place) =>
    clauses.map((clause) => ({
      ...clause,
      clauseId: `group-${place}`,
      sourceRange,
      gameplayTokenIds: idsFrom(sourceRange.start, sourceRange.end, '玩法'),
      selectionTokenIds: idsFrom(sourceRange.start, sourceRange.end, '号码'),
      relationsLinked: place === 0,
    })),
  )
  // By default the question names group-1, the group that is not linked. The cases below change
  // whom it names or its code.
  const open = { code: 'missing-amount', evidenceTokenIds: [], clauseIds: ['group-1'], coreRelationFact: true } as const
  return createClauseScope({
    parentScopeId: 'nested-parent',
    clauses: groups,
    pricingBindings,
    issues: [{ ...open, ...issue }],
  })
}

// An answer with questions counts where they leave nothing of the line out.
test.each<[Partial<SemanticScopeIssue>, boolean]>([
  [{}, true],
  [{ clauseIds: [] }, false],
  [{ clauseIds: ['group-0'] }, false],
  [{ clauseIds: [], code: 'amount-scope-conflict' }, true],
])('a group without a price, %j: %s', (issue, isTaken) => {
  const message = orderOf(`01各10\n${GROUPS}`)
  const { clauses } = lastLine(
    message,
    nestedBuilds((line) => twoGroups(line, issue)),
  )
  // Two clauses mean that the answer was adopted, one that the open question replaced it. A
  // missing amount has to name the unlinked group: naming nobody or group-0 leaves group-1
  // unexplained. A price conflict may name nobody, as it only needs all selections placed.
  expect(clauses).toHaveLength(isTaken ? 2 : 1)
})

test('prices one after another are read in place', () => {
  const message = orderOf('01各10\n特肖鼠5元特肖牛20元')
  // Returns one clause for each animal, at the place where it stands in the line it was given.
  vi.mocked(completeSequentialUnitPricedScope).mockImplementation((line) => {
    const [first, second] = line.tokens.filter(({ kind }) => kind === '生肖')
    const { clauses, pricingBindings, ...model } = closedClause(line)
    const both = [first, second].flatMap((selection) =>
      clauses.map((clause) => ({
        ...clause,
        clauseId: `span-${selection?.raw}`,
        selectionTokenIds: selection ? [selection.id] : [],
        sourceRange: { start: selection?.start ?? 0, end: selection?.end ?? 0 },
      })),
    )
    const amounts = line.tokens.filter(({ kind }) => kind === '金额')
    // Each amount gets a binding, so neither 5 nor 20 is left without a price.
    const prices = pricingBindings.flatMap((price) => amounts.map(({ id }) => ({ ...price, amountSourceTokenId: id })))
    return { ...model, clauses: both, pricingBindings: prices }
  })
  const { clauses } = lastLine(message, nestedBuilds(nothing))
  // The starts 8 and 13 are already places in the whole message. They come back unmoved, unlike
  // the ranges of a line that was cut out.
  expect(clauses.map(({ clauseId, sourceRange }) => [clauseId, sourceRange.start])).toEqual([
    ['semantic-line-local-2-span-鼠', 8],
    ['semantic-line-local-2-span-牛', 13],
  ])
})
