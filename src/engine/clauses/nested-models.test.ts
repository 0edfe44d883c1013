/*
 * Checks how a model built for a stretch of text is carried into the scope of its caller, and when
 * such a model counts as closed. One message is cut behind its greeting, and the canned answer for
 * that line is widened into a fixture with two clauses, a shared price and references that lead
 * nowhere. The tests share these constants and derive variants by spreading, so a change to the
 * fixture touches all of them.
 */
import { expect, test } from 'vitest'
import { cut } from './clause-message'
import type { SemanticClauseScope } from './clause-scope'
import { boundaryFromTokens } from './facts/clause-tokens'
import { closedClause, messageOf } from './messages-for-tests'
import { adoptNestedModel, isClosedModel, type NestedModelFrame } from './nested-models'

const message = messageOf('噪声〈你好\n〉 玩法〈特码〉 号码〈01〉 介词〈各〉 金额〈10〉')
/**
 * The greeting and its line break take three characters, so the line begins at 3, the same number
 * that the frame gives as its offset.
 */
const line = cut(message, { start: 3, end: message.sourceText.length })
const closed = closedClause(line)
const [clause] = closed.clauses
const [price] = closed.pricingBindings
const [greeting] = message.tokens
if (!clause || !price || !greeting) throw new Error('The line has a clause with a price')

/**
 * The ids unknown-price and unknown-clause match nothing in this model on purpose: they show that
 * renaming leaves unfamiliar ids alone.
 */
const nested: SemanticClauseScope = {
  ...closed,
  clauses: [clause, { ...clause, clauseId: 'other', pricingBindingIds: ['nested-price', 'unknown-price'] }],
  pricingBindings: [
    {
      ...price,
      kind: 'shared-parent',
      targetClauseId: closed.parentScopeId,
      targetChildClauseIds: ['nested-clause', 'other'],
    },
  ],
  issues: [
    {
      code: 'missing-amount',
      evidenceTokenIds: [greeting.id],
      clauseIds: ['other', 'unknown-clause'],
      coreRelationFact: false,
    },
  ],
  parentGrouping: {
    kind: 'number-amount-pairs',
    childClauseIds: ['nested-clause', 'other'],
  },
}
const frame: NestedModelFrame = {
  offset: 3,
  parentScopeId: 'lines',
  // Counting from 5 proves that the index reaches the caller: places 0 and 1 become line-5 and
  // line-6.
  clauseId: (_, index) => `line-${index + 5}`,
  bindingId: (id) => `line-2-${id}`,
}

test('a nested model comes back under the ids and offsets of its caller', () => {
  const adopted = adoptNestedModel(nested, frame)
  expect(adopted.childScopeIds).toEqual(['line-5', 'line-6'])
  expect(adopted.clauses[1]).toEqual({
    ...clause,
    clauseId: 'line-6',
    parentScopeId: 'lines',
    sourceRange: { start: 3, end: message.sourceText.length },
    pricingBindingIds: ['line-2-nested-price', 'unknown-price'],
  })
  // The target nested-parent is the id of a scope and not of a clause, so it passes through
  // unchanged, while the two child ids are renamed.
  expect(adopted.pricingBindings).toEqual([
    {
      ...price,
      kind: 'shared-parent',
      bindingId: 'line-2-nested-price',
      targetClauseId: closed.parentScopeId,
      targetChildClauseIds: ['line-5', 'line-6'],
    },
  ])
  expect(adopted.issues[0]?.clauseIds).toEqual(['line-6', 'unknown-clause'])
  expect(adopted).not.toHaveProperty('parentGrouping')
})

test('a caller may part the first clause', () => {
  const strongBoundary = boundaryFromTokens('independent-strong-boundary', [greeting])
  const adopted = adoptNestedModel(nested, { ...frame, strongBoundary })
  // Only the clause at index 0 touches the text before the stretch, so the second keeps its weak
  // boundary.
  expect(adopted.clauses.map(({ boundaryStrength }) => boundaryStrength)).toEqual(['strong', 'weak'])
  expect(adopted.clauses[0]?.boundaryEvidence).toEqual(strongBoundary)
})

test('a model is closed when it leaves no selection, no price and no blocking issue open', () => {
  expect(isClosedModel(line, closed)).toBe(true)
  // An issue that does not block leaves the model closed, and the dangling price id is not looked
  // at.
  expect(isClosedModel(line, nested)).toBe(true)

  const blocked = nested.issues.map((issue) => ({ ...issue, coreRelationFact: true }))
  // Each variant breaks one condition: no clause at all, open relations, 01 held by nobody, 10
  // without a binding, or an issue that blocks.
  for (const open of [
    { ...closed, clauses: [] },
    { ...closed, clauses: [{ ...clause, relationsLinked: false }] },
    { ...closed, clauses: [{ ...clause, selectionTokenIds: [] }] },
    { ...closed, pricingBindings: [] },
    { ...closed, issues: blocked },
  ]) {
    expect(isClosedModel(line, open)).toBe(false)
  }
})
