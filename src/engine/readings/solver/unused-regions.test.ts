import { expect, test } from 'vitest'
import { namedTokens } from '../../clauses/clause-scope'
import { runSemanticFormalMessagePipeline } from '../message-pipeline'

// The selections of the orders that stay open.
test.each([
  ['01各10新老，香港02各5', '01'],
  ['01各10香港和老澳\n02各5', '01'],
  ['01各10，02各5香港、老澳\n03各5', '01'],
  ['香港01各10\n02各5\n老澳', '02'],
  ['01各10香港，老澳02各5', ''],
  ['01各10，02各5 香港 老澳', ''],
])('%j', (text, open) => {
  const { evidence, scope, constraintPlan } = runSemanticFormalMessagePipeline(text)
  const ids = scope.clauses.flatMap(({ selectionTokenIds }, place) =>
    constraintPlan.solutions[place]?.state === 'closed' ? [] : selectionTokenIds,
  )
  expect(
    namedTokens(evidence, ids)
      .map(({ raw }) => raw)
      .join(' '),
  ).toBe(open)
})
