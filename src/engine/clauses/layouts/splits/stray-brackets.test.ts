/*
 * Hand-written token notes go through the split around an unclosed bracket, while each row
 * supplies the answer the builder gives. The rows vary the text and that answer, so they test
 * which side is kept and when nothing may be kept.
 */
import { expect, test } from 'vitest'
import { matchedSemanticGroupRanges } from '../../../evidence/roles/bracket-groups'
import type { ClauseMessage } from '../../clause-message'
import { closedClause, inShort, messageOf, nestedBuilds } from '../../messages-for-tests'
import { closedBesideStrayBracket } from './stray-brackets'

const LINE_END = '噪声〈\n〉{ontology.boundary.strong}'

const CLOSED = '玩法〈三中三〉 号码〈01〉 号码〈02〉 号码〈03〉 金额〈10〉'
/**
 * The same clauses with their relations unlinked: a side that holds a price but is not closed must
 * give undefined.
 */
const openClause = (message: ClauseMessage) => {
  const model = closedClause(message)
  return { ...model, clauses: model.clauses.map((clause) => ({ ...clause, relationsLinked: false })) }
}

// What stands on the lines beside the bracket is kept when it is closed in itself.
test.each([
  [
    `${CLOSED} ${LINE_END} 噪声〈(〉 号码〈04〉 噪声〈…〉`,
    closedClause,
    '三中三: 01 02 03 = 10 per-selection | ? 04 | ! unknown-business-surface〈(〉',
  ],
  [`${CLOSED} ${LINE_END} 噪声〈(〉 号码〈04〉`, openClause, undefined],
  [`${CLOSED} 噪声〈。〉{ontology.boundary.strong} 噪声〈(〉 号码〈04〉`, closedClause, undefined],
  [`玩法〈三中三〉 号码〈01〉 ${LINE_END} 噪声〈(〉 号码〈04〉 金额〈10〉`, closedClause, undefined],
])('%j', (note, answer, expected) => {
  const message = messageOf(note)
  const topology = matchedSemanticGroupRanges(message.sourceText)
  const model = closedBesideStrayBracket(message, nestedBuilds(answer), topology)
  expect(model && inShort(message, model)).toBe(expected)
  // The clause for the bracket's side has to join the parent of the adopted clauses.
  if (model) expect(new Set(model.clauses.map(({ parentScopeId }) => parentScopeId)).size).toBe(1)
})
