import { expect, test } from 'vitest'
import { closedClause, inShort, messageOf, nestedBuilds } from '../../messages-for-tests'
import { locallyIsolatedControlScope } from './local-controls'

const EACH = '介词〈各〉{ontology.pricing.per-selection}'
const bet = (number: string, amount: string): string => `号码〈${number}〉 ${EACH} 金额〈${amount}〉`
const CANCELLED = `撤销〈不要〉 ${bet('01', '10')}`
const ORDER = bet('02', '5')
const RANGE = `号码〈01〉 介词 inclusive-range〈到〉{ontology.selection.number-range} 号码〈10〉 ${EACH} 金额〈10〉`
const MODIFIER = '噪声 unresolved-business-modifier〈改〉{ontology.command.unresolved-business-modifier}'

const REST = '02 = 5 per-selection'
const CANCEL = '! cancellation-requires-manual-confirmation'
const UNKNOWN = '! unknown-business-surface'

test.each([
  [`${CANCELLED} 噪声〈\n〉 ${ORDER}`, `? 01 | ${REST} | ${CANCEL}〈不要 01 各 10〉`],
  [`${ORDER} 噪声〈。〉 ${CANCELLED}`, `${REST} | ? 01 | ${CANCEL}〈不要 01 各 10〉`],
  [`${CANCELLED} 噪声〈\r〉 ${ORDER}`, undefined],
  [`${CANCELLED} 噪声〈，〉 ${ORDER}`, undefined],
  [`玩法〈特码〉 ${CANCELLED} 噪声〈\n〉 ${ORDER}`, undefined],
  [`撤销〈不要〉 号码〈01〉 噪声〈\n〉 ${ORDER}`, undefined],
  [`${CANCELLED} 噪声〈\n〉 号码〈02〉`, undefined],
  [`${CANCELLED} 噪声〈\n〉 ${ORDER} 噪声〈\n〉 撤销〈取消〉`, undefined],

  // The comma behind the price of a range ends what the control governs.
  [
    `彩种〈香港〉 否定〈不要〉 ${RANGE} 噪声〈，〉 ${ORDER}`,
    `? 01 10 | ${REST} | ${UNKNOWN}〈香港 不要 01 到 10 各 10〉`,
  ],
  [`否定〈不要〉 ${RANGE} 噪声〈，〉 号码〈02〉`, undefined],

  // From an attribute behind a price to the end, all is governed.
  [`${ORDER} 单位〈元〉 噪声〈，〉 属性〈红波〉 撤销〈不要〉`, `${REST} | ? 红波 | ${CANCEL}〈红波 不要〉`],
  [`${ORDER} 号码〈03〉 属性〈红波〉 撤销〈不要〉`, undefined],

  // A modifier means the order on its line.
  [`号码〈01〉 ${MODIFIER} 金额〈10〉 噪声〈\n〉 ${ORDER}`, `? 01 | ${REST} | ${UNKNOWN}〈01 改 10〉`],
  [`${bet('01', '10')} ${MODIFIER} 噪声〈\n〉 ${ORDER}`, `? 01 | ${REST} | ${UNKNOWN}〈01 各 10 改〉`],
])('%j', (note, expected) => {
  const message = messageOf(note)
  const model = locallyIsolatedControlScope(message, nestedBuilds(closedClause))
  expect(model && inShort(message, model)).toBe(expected)
})

test('the control governs its line and blocks nothing else', () => {
  const message = messageOf(`${ORDER} 噪声〈\n〉 ${CANCELLED}`)
  const model = locallyIsolatedControlScope(message, nestedBuilds(closedClause))
  const sourceRange = { start: 5, end: message.sourceText.length }
  expect(model).toMatchObject({
    clauses: [{}, { clauseId: 'semantic-controlled-clause-1', parentScopeId: 'nested-parent', sourceRange }],
    issues: [{ clauseIds: ['semantic-controlled-clause-1'] }],
    controlScopes: [{ ownership: 'local-explicit-target', targetClauseIds: ['semantic-controlled-clause-1'] }],
  })
})

test('what stays open in the rest keeps the whole message together', () => {
  const build = nestedBuilds((rest) => {
    const model = closedClause(rest)
    return { ...model, clauses: model.clauses.map((clause) => ({ ...clause, relationsLinked: false })) }
  })
  expect(locallyIsolatedControlScope(messageOf(`${CANCELLED} 噪声〈\n〉 ${ORDER}`), build)).toBeUndefined()
})
