/*
 * Checks how the second of several priced lines finds its place in the message: ids, offsets,
 * evidence, range, inherited play and open issues. The tests cut a text into lines, build the
 * first two in order and look at what clausesOfLine gives for the second. The answer passed to
 * secondLine stands in for the reading of the single line, so a test can take away the play, the
 * clauses or the prices, or add issues, and watch what the line makes of them.
 */
import { expect, test } from 'vitest'
import type { ClauseMessage } from '../../clause-message'
import { createBlockingIssue, createClauseScope, type SemanticClauseScope } from '../../clause-scope'
import { closedClause, inShort, messageOf, nestedBuilds } from '../../messages-for-tests'
import { orderOf } from '../../segmentation/orders-for-tests'
import { clausesOfLine } from './priced-line-clauses'
import { independentLineBlocks } from './priced-line-cuts'
import { type BuiltLine, buildLine } from './priced-line-models'
import { signalsOf } from './priced-line-signals'

/** The second line of a message, behind three clauses and two prices. */
function secondLine(
  message: ClauseMessage,
  answer: (message: ClauseMessage) => SemanticClauseScope = closedClause,
): SemanticClauseScope {
  const layout = independentLineBlocks(message)
  const scene = { layout, signals: signalsOf(layout), build: nestedBuilds(answer) }
  let previous: BuiltLine | undefined
  for (const line of layout.businessLines) {
    const built = buildLine(scene, line, previous)
    // The first round only fills previous. The counts are fixed here, not summed from the first
    // line, so the new ids must go on from them: clause 3 + 1 = 4 and price 2 + 1 = 3.
    if (previous) return clausesOfLine(built, { layout, previous, number: 2, clauseCount: 3, bindingCount: 2 })
    previous = built
  }
  throw new Error('There is no second line')
}

const rawsOf = ({ tokens }: ClauseMessage, ids: readonly string[] = []): string =>
  ids.map((id) => tokens.find((token) => token.id === id)?.raw).join('')

/** Without a play: numbers in a list, whatever stands before them. */
function withoutPlay(message: ClauseMessage): SemanticClauseScope {
  const model = closedClause(message)
  return createClauseScope({ ...model, clauses: model.clauses.map((clause) => ({ ...clause, gameplayTokenIds: [] })) })
}

test('a line goes on counting, and is parted from the one before', () => {
  const message = orderOf('01各10\n02各20')
  // 01各10 covers 0 to 5 and the break 5 to 6, so the line starts at 6 and its five characters end
  // at 11.
  expect(secondLine(message)).toMatchObject({
    parentScopeId: 'semantic-independent-line-parent-1',
    clauses: [
      {
        clauseId: 'semantic-independent-line-clause-4',
        parentScopeId: 'semantic-independent-line-parent-1',
        sourceRange: { start: 6, end: 11 },
        pricingBindingIds: ['semantic-independent-line-pricing-3'],
        boundaryEvidence: { kind: 'independent-strong-boundary', sourceRange: { start: 5, end: 6 } },
        boundaryStrength: 'strong',
      },
    ],
    pricingBindings: [
      {
        bindingId: 'semantic-independent-line-pricing-3',
        targetClauseId: 'semantic-independent-line-clause-4',
      },
    ],
    issues: [],
  })
})

// What the clause owns. Alone it owns all of its line; the nested clause reaches as far as the line.
test.each([
  ['特码\n01各10\n02各20元', '02各20元特码'],
  ['特码\n01各10\n(02)各20元', '(02)各20元特码'],
  ['(特码)\n01各10\n02各20元', '02各20元特码()'],
  ['特码甲\n01各10\n02各20元', '02各20元特码'],
  ['01各10\n老澳02各20香港', '02各20香港'], // the region behind the price wins
  ['01各10\n老澳02各20', '老澳02各20'],
])('%j', (text, evidence) => {
  const message = orderOf(text)
  // The string follows the order in which evidence is gathered. For (特码) the inherited play is
  // added before the heading, so 特码 comes ahead of both brackets and is not repeated. 甲 falls away
  // as unread noise.
  expect(rawsOf(message, secondLine(message).clauses[0]?.evidenceTokenIds)).toBe(evidence)
})

// Where the clause begins and ends.
test.each([
  ['01各10\n特码 02各20元', '特码 02各20元'],
  ['01各10\n老澳特码 02各20元', '特码 02各20元'],
  ['01各10\n三中三02.03.04每组20元', '02.03.04每组20元'],
  ['01各10\n老澳02各20元', '02各20元'],
  ['01各10\n买特码02各20元', '买特码02各20元'],
])('%j', (text, written) => {
  const message = orderOf(text)
  const { start, end } = secondLine(message).clauses[0]?.sourceRange ?? {}
  // 特码 takes single numbers, so it stays in the range when only blanks part it from 02; 三中三 takes
  // groups, so its clause starts at the first number. 买 is no heading, and therefore nothing is
  // cut off in front of it.
  expect(message.sourceText.slice(start, end)).toBe(written)
})

test('a price of its own belongs to the clause, with the unit that touches it', () => {
  const endingAtSelections = (message: ClauseMessage): SemanticClauseScope => {
    const model = closedClause(message)
    // The line starts at 6, so this range becomes 6 to 10 and stops right before the price.
    return createClauseScope({
      ...model,
      clauses: model.clauses.map((clause) => ({ ...clause, sourceRange: { start: 0, end: 4 } })),
    })
  }
  const endIn = (text: string): number | undefined =>
    secondLine(orderOf(text), endingAtSelections).clauses[0]?.sourceRange.end
  expect(endIn('01各10\n特码02各20元')).toBe('01各10\n特码02各20元'.length)
  expect(endIn('01各10\n特码02各20 元')).toBe('01各10\n特码02各20'.length)
  // Nothing makes the price the clause's own here, so the end stays at 10, even though that falls
  // inside 02.
  expect(endIn('01各10\n五不中02各20元')).toBe('01各10\n五不中0'.length)
  // The unit behind the blank is the price's all the same.
  expect(secondLine(orderOf('01各10\n特码02各20 元')).pricingBindings[0]?.unitSourceTokenId).toBeDefined()
})

// The only play that could be meant, if it takes what is selected.
test.each([
  ['特码\n01各10\n02各20', '特码'],
  ['特肖\n鼠各10\n01各20', ''],
  ['01各10\n特码02各20', '特码'],
  ['01各10\n特码02三中三各20', ''],
  ['二连肖鼠牛各10\n虎兔各20', '二连肖'],
  ['二连肖鼠牛各10\n虎兔鼠各20', ''],
  ['三中三01.02.03各10\n04.05.06各20', ''],
  ['特码\n二连肖鼠牛各10\n虎兔各20', ''],
])('%j', (text, gameplay) => {
  const message = orderOf(text)
  const [clause] = secondLine(message, withoutPlay).clauses
  // 特肖 does not take the number 01, and 二连肖 does not take three signs. Two candidates cancel each
  // other, be it 特码 and 三中三 on one line or a heading 特码 and an earlier 二连肖. 三中三 is not handed on
  // from line to line at all.
  expect(rawsOf(message, clause?.gameplayTokenIds)).toBe(gameplay)
  expect(clause?.contextBindingSource).toBe(gameplay ? 'inherited-parent' : 'explicit-local')
})

test('a price for each number of a sign does not go on with linked signs', () => {
  const message = messageOf(
    '玩法〈二连肖〉 生肖〈鼠〉 生肖〈牛〉 金额〈10〉 噪声〈\n〉 生肖〈虎〉 生肖〈兔〉 介词〈各号〉{pricing.per-selection} 金额〈20〉',
  )
  // With a plain 各 the same signs 虎兔 do inherit 二连肖, as the table above shows; the word 各号 alone
  // makes the difference.
  expect(secondLine(message, withoutPlay).clauses[0]?.gameplayTokenIds).toEqual([])
})

// What a line keeps open.
const nothingIn = (message: ClauseMessage): SemanticClauseScope =>
  createClauseScope({ ...closedClause(message), clauses: [], pricingBindings: [] })

/**
 * Three ways for an issue to arrive: the first names no clause and must be given the line's own,
 * the second names one that is not in the model and must lose it, and the third is no core fact
 * and must vanish.
 */
const conflictIn = (message: ClauseMessage): SemanticClauseScope =>
  createClauseScope({
    ...closedClause(message),
    issues: [
      createBlockingIssue('amount-scope-conflict', [], []),
      createBlockingIssue('missing-amount', [], ['nested-clause', 'somewhere else']),
      { ...createBlockingIssue('declared-total-ignored', [], []), coreRelationFact: false },
    ],
  })

test.each([
  ['01各10\n02', nothingIn, '? 02 | ! missing-amount〈02〉'],
  ['01各10\n特码02各20', nothingIn, '? 特码: 02 | ! unknown-business-surface〈特码 02 20〉'],
  ['01各10\n02各20', conflictIn, '02 = 20 per-selection | ! amount-scope-conflict〈〉 | ! missing-amount〈〉'],
  ['01各10\n50各20', closedClause, '? 50 | ! unknown-business-surface〈50 20〉'],
  ['01各10\n02.03每组20', closedClause, '? 02 03 | ! unknown-business-surface〈02 03 20〉'],
])('%j', (text, answer, expected) => {
  const message = orderOf(text)
  const model = secondLine(message, answer)
  expect(inShort(message, model)).toBe(expected)
  const [clauseId] = model.childScopeIds
  expect(clauseId).toBe('semantic-independent-line-clause-4')
  for (const { clauseIds } of model.issues) expect(clauseIds).toEqual([clauseId])
})

test('only a number that cannot be drawn loses its price', () => {
  expect(secondLine(orderOf('01各10\n50各20')).pricingBindings).toEqual([])
  // The clause lets go of its price in both cases, but the binding itself stays in the model when
  // only the group pricing is refused.
  expect(secondLine(orderOf('01各10\n02.03每组20')).pricingBindings).toHaveLength(1)
})
