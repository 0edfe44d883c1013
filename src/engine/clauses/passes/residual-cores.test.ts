import { expect, test } from 'vitest'
import type { ClauseMessage } from '../clause-message'
import { namedTokens } from '../clause-scope'
import { clausesOf } from './clauses-for-tests'
import { buildClosingPriceGaps, businessCores, CoreNeighbours, mergedCores, ownedWrappers } from './residual-cores'

const OPEN = '噪声〈(〉{ontology.boundary.group}'
const CLOSE = '噪声〈)〉{ontology.boundary.group}'
const NUMBERS = '号码〈01〉 号码〈02〉'
const PRICE = '介词〈各〉{ontology.pricing.per-selection} 金额〈10〉'

const textOfIds = ({ tokens }: ClauseMessage, ids: ReadonlySet<string>): string =>
  namedTokens(tokens, [...ids])
    .map(({ raw }) => raw)
    .join('')

// Brackets around selections are owned, and the one that closes a price.
test.each([
  [`${NUMBERS} ${OPEN} ${PRICE} ${CLOSE}`, '', ')'],
  [`${OPEN} ${NUMBERS} ${CLOSE} ${PRICE}`, '()', ''],
  [`${OPEN} ${NUMBERS} ${PRICE} ${CLOSE}`, '()', ''],
  [`${NUMBERS} ${PRICE} ${OPEN} 噪声〈某〉 ${CLOSE}`, '', ''],
])('%s', (note, selectionWrappers, priceClosings) => {
  const { message, model } = clausesOf(note)
  const owned = ownedWrappers(message, businessCores(message, model))
  expect(textOfIds(message, owned.selectionWrapperIds)).toBe(selectionWrappers)
  expect(textOfIds(message, owned.priceClosingIds)).toBe(priceClosings)

  const clauses = model.clauses.map((clause) => ({ ...clause, relationsLinked: false }))
  expect(ownedWrappers(message, businessCores(message, { ...model, clauses })).priceClosingIds.size).toBe(0)
})

// Between the last selection and the word that prices it.
test.each([
  [`${NUMBERS} 噪声〈某〉 ${PRICE}`, '某'],
  [`属性〈红波〉 ${PRICE}`, ''],
  [`${PRICE} 噪声〈某〉 ${NUMBERS}`, undefined],
  [`${NUMBERS} 噪声〈某〉 金额〈10〉`, undefined],
])('the gap of %s', (note, text) => {
  const { message, model } = clausesOf(note)
  const [gap] = buildClosingPriceGaps(message, businessCores(message, model))
  expect(gap && message.sourceText.slice(gap.start, gap.end)).toBe(text)
})

test('cores are found by their edges, and those that meet are one stretch', () => {
  const { message, model } = clausesOf(
    `${NUMBERS} ${PRICE}`,
    `${NUMBERS} ${PRICE}`,
    '~噪声〈某〉',
    `${NUMBERS} ${PRICE}`,
  )
  const cores = businessCores(message, model)
  expect(mergedCores(cores)).toEqual([
    { start: 0, end: 14 },
    { start: 15, end: 22 },
  ])

  const neighbours = new CoreNeighbours(cores)
  expect(neighbours.lastEndingBy(14)?.start).toBe(7)
  expect(neighbours.lastEndingBy(6)).toBeUndefined()
  expect(neighbours.firstStartingFrom(8)?.start).toBe(15)
  expect(neighbours.firstStartingFrom(16)).toBeUndefined()
  expect(neighbours.lastStartingBy(8)?.start).toBe(7)
})
