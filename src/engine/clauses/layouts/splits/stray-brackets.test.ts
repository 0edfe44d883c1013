import { expect, test } from 'vitest'
import { matchedSemanticGroupRanges } from '../../../evidence/roles/bracket-groups'
import type { ClauseMessage } from '../../clause-message'
import { closedClause, inShort, messageOf, NO_NESTED_BUILDS, nestedBuilds } from '../../messages-for-tests'
import {
  locallyIsolatedBalancedFixedGroupAfterUnmatchedOpeningScope,
  locallyIsolatedClosedPrefixBeforeUnmatchedOpeningScope,
} from './stray-brackets'

const STRAY = '玩法〈三中三〉 噪声〈(〉 号码〈01〉 号码〈02〉'
const EACH = '介词〈各〉{ontology.pricing.per-selection}'
const PRICE = `${EACH} 金额〈10〉`
const LINE_END = '噪声〈\n〉{ontology.boundary.strong}'

const bracketed = (...numbers: readonly string[]): string =>
  `噪声〈(〉 ${numbers.map((number) => `号码〈${number}〉`).join(' ')} 噪声〈)〉`
const GROUP = bracketed('04', '05', '06')

const KEPT = '? 01 02 | 三中三: 04 05 06 = 10 per-source-group | ! unknown-business-surface〈( 01 02 \n〉'

// The one whole group behind a strong boundary stands, with the price that follows it closely.
test.each([
  [`${STRAY} ${LINE_END} ${GROUP} 噪声〈，〉 ${PRICE} 单位〈元〉`, KEPT],
  [`${STRAY} 噪声〈\n〉 ${GROUP} ${PRICE}`, KEPT],
  [`${STRAY} 噪声〈 〉 ${GROUP} ${PRICE}`, undefined],
  [`${STRAY} ${LINE_END} ${bracketed('04', '05')} ${PRICE}`, undefined],
  [`${STRAY} ${LINE_END} ${bracketed('04', '05', '04')} ${PRICE}`, undefined],
  [`${STRAY} ${LINE_END} ${GROUP} 号码〈07〉 ${PRICE}`, undefined],
  [`${STRAY} ${LINE_END} ${GROUP} ${EACH} 金额〈0〉`, undefined],
  [`${STRAY} ${LINE_END} ${GROUP} ${PRICE} ${LINE_END} ${GROUP} ${PRICE}`, undefined],
  [`玩法〈三中三〉 ${LINE_END} ${GROUP} ${PRICE}`, undefined],
])('a whole group: %j', (note, expected) => {
  const message = messageOf(note)
  const topology = matchedSemanticGroupRanges(message.sourceText)
  const model = locallyIsolatedBalancedFixedGroupAfterUnmatchedOpeningScope(message, NO_NESTED_BUILDS, topology)
  expect(model && inShort(message, model)).toBe(expected)
})

const CLOSED = '玩法〈三中三〉 号码〈01〉 号码〈02〉 号码〈03〉 金额〈10〉'
const openClause = (message: ClauseMessage) => {
  const model = closedClause(message)
  return { ...model, clauses: model.clauses.map((clause) => ({ ...clause, relationsLinked: false })) }
}

// What stands on the lines before the bracket is kept when it is closed in itself.
test.each([
  [
    `${CLOSED} ${LINE_END} 噪声〈(〉 号码〈04〉 噪声〈…〉`,
    closedClause,
    '三中三: 01 02 03 = 10 per-selection | ? 04 | ! unknown-business-surface〈(〉',
  ],
  [`${CLOSED} ${LINE_END} 噪声〈(〉 号码〈04〉`, openClause, undefined],
  [`${CLOSED} 噪声〈。〉{ontology.boundary.strong} 噪声〈(〉 号码〈04〉`, closedClause, undefined],
  [`玩法〈三中三〉 号码〈01〉 ${LINE_END} 噪声〈(〉 号码〈04〉 金额〈10〉`, closedClause, undefined],
])('a closed beginning: %j', (note, answer, expected) => {
  const message = messageOf(note)
  const topology = matchedSemanticGroupRanges(message.sourceText)
  const model = locallyIsolatedClosedPrefixBeforeUnmatchedOpeningScope(message, nestedBuilds(answer), topology)
  expect(model && inShort(message, model)).toBe(expected)
  if (model) expect(new Set(model.clauses.map(({ parentScopeId }) => parentScopeId)).size).toBe(1)
})
