import { expect, test } from 'vitest'
import { clauseBuilders } from './clause-builders'
import { type ClauseMessage, cut, withTokens } from './clause-message'
import { closedClause, inShort, messageOf } from './messages-for-tests'

const message = messageOf('玩法〈特码〉 号码〈01〉 号码〈02〉 介词〈各〉 金额〈10〉')

test('each input is built once, whoever asks and however it was cut', () => {
  const built: ClauseMessage[] = []
  const build = clauseBuilders((asked) => {
    built.push(asked)
    return closedClause(asked)
  })
  const numbers = cut(message, { start: 2, end: 6 })
  expect(inShort(numbers, build.base(numbers))).toBe('01 02')
  expect(build.base(cut(cut(message, { start: 2, end: 9 }), { start: 0, end: 4 }))).toBe(build.base(numbers))
  expect(built).toHaveLength(1)

  build.base(withTokens(numbers, numbers.tokens.slice(1)))
  build.base(message)
  expect(built).toHaveLength(3)
})

test('a build that needs itself ends with nothing', () => {
  const build = clauseBuilders(
    (asked, nested) => nested.internal(asked),
    (asked, nested) => nested.base(cut(asked, { start: 0, end: asked.sourceText.length })),
  )
  expect(build.internal(message).clauses).toEqual([])
})

test('a model in short tells plays, selections and prices', () => {
  expect(inShort(message, closedClause(message))).toBe('特码: 01 02 = 10 per-selection')
})
