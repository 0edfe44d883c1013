/*
 * Checks how the context of a message spreads issues, cancellations, headings, terms and regions
 * over its clauses. Each test builds the context from short notes and reads the result back.
 * Clause and token ids count from 1 in the order of the notes, which is how the expectations can
 * name them.
 */
import { expect, test } from 'vitest'
import { contextOf, rawsOf } from './contexts-for-tests'
import { orderedTokens } from './message-context'

/**
 * The kind stands first and the raw text in 〈〉; the braces hold the concept that comes back below
 * as a canonical term.
 */
const ORDER = '号码〈01〉 介词〈各〉{pricing.per-selection} 金额〈10〉'

test('what names no clause, or rules the whole message, concerns every clause', () => {
  const message = contextOf([`${ORDER} 撤销〈取消〉`, ORDER], {
    issues: [
      { code: 'missing-amount', evidenceTokenIds: [], clauseIds: [], coreRelationFact: true },
      { code: 'missing-selection', evidenceTokenIds: [], clauseIds: ['clause-2'], coreRelationFact: true },
    ],
    controlScopes: [
      {
        ownership: 'message-wide-or-unresolved',
        evidenceTokenIds: ['evidence-4'],
        targetClauseIds: ['clause-1'],
      },
    ],
  })
  const codes = (clauseId: string) => message.scopeIssuesByClauseId.get(clauseId)?.map(({ code }) => code)

  expect(codes('clause-1')).toEqual(['missing-amount'])
  expect(codes('clause-2')).toEqual(['missing-amount', 'missing-selection'])
  // The scope targets clause-1 alone, but its message-wide ownership outweighs that, so the token
  // reaches clause-2 as well.
  expect(rawsOf(message, message.controlTokenIdsByClauseId.get('clause-2') ?? [])).toBe('〈取消〉')
})

test('a clause has the tokens of an inherited heading, and the terms that reach into it', () => {
  const notes = ['玩法〈特码〉 噪声〈\n〉', ORDER]
  const { scope } = contextOf(notes)
  // Both clauses name 特码 as gameplay; clause-2 must still list it before its own 01, as the
  // message does.
  const clauses = scope.clauses.map((clause) => ({ ...clause, gameplayTokenIds: ['evidence-1'] }))
  const message = contextOf(notes, { clauses })

  const tokens = message.tokensByClauseId.get('clause-2') ?? []
  expect(tokens.map(({ raw }) => raw)).toEqual(['特码', '01', '各', '10'])
  expect(message.canonicalTermsByClauseId.get('clause-2')?.map(({ concept }) => concept)).toEqual([
    'pricing.per-selection',
  ])
})

test('tokens of ids stand in the order of the message, each once', () => {
  const message = contextOf([ORDER])
  // The places 2, 0, -1 and 2 sort to -1, 0, 2, 2; the unknown id and the repeat then drop out.
  const tokens = orderedTokens(message, ['evidence-3', 'evidence-1', 'nobody', 'evidence-3'])
  expect(tokens.map(({ raw }) => raw)).toEqual(['01', '10'])
})

test('regions before the business are known, and how many clauses have any business', () => {
  // 香港 fills characters 0 and 1, so business starts at 2. The clause of mere noise is not counted.
  const message = contextOf([`彩种 香港六合彩〈香港〉 ${ORDER}`, '噪声〈哈哈〉', ORDER])
  expect(message).toMatchObject({
    messageRegionValues: ['香港六合彩'],
    observedBusinessClauseCount: 2,
    firstMessageBusinessStart: 2,
  })
})
