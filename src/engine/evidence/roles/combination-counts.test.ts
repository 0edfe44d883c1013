import { expect, test } from 'vitest'
import { told, written } from '../tokens-for-tests'
import { resolveGeneratedCombinationCountRoles } from './combination-counts'

const SYSTEM = '玩法〈三中三〉 噪声〈复式〉{grouping.system-combination}'
const EACH_GROUP = '介词〈各组〉{pricing.per-source-group}'
const COUNTED = '期数 4〈04〉 噪声 generated-combination-count-suffix〈组〉'

/** All from the count on. */
const declared = (note: string): string => {
  const tokens = resolveGeneratedCombinationCountRoles(written(note))
  return told(tokens.slice(tokens.findIndex(({ raw }) => raw === '04' || raw === '=')))
}

// On the line of its system, 4组 before the price is the number of combinations.
test.each([
  [`${SYSTEM} 号码〈04〉 噪声〈组〉 噪声〈 〉 ${EACH_GROUP}`, true],
  [`噪声〈复式〉{grouping.system-combination} 玩法〈三中三〉 号码〈04〉 噪声〈组〉 ${EACH_GROUP}`, true],
  [`${SYSTEM} 号码〈01〉 玩法〈二中二〉 号码〈04〉 噪声〈组〉 ${EACH_GROUP}`, false], // the system was of the play before
  [`${SYSTEM} 噪声〈\n〉 号码〈04〉 噪声〈组〉 ${EACH_GROUP}`, false],
  [`${SYSTEM} 号码〈04〉 噪声〈 〉 噪声〈组〉 ${EACH_GROUP}`, false],
  [`${SYSTEM} 号码〈04〉 噪声〈组〉 噪声〈\n〉 ${EACH_GROUP}`, false],
  [`${SYSTEM} 号码〈04〉 噪声〈组〉 介词〈各〉`, false],
  [`${SYSTEM} 金额〈04〉 噪声〈组〉 ${EACH_GROUP}`, false],
  [`玩法〈特码〉 噪声〈复式〉{grouping.system-combination} 号码〈04〉 噪声〈组〉 ${EACH_GROUP}`, false],
  [`${SYSTEM} 噪声〈=〉 金额〈04〉 噪声〈组〉 介词〈各〉`, false],
])('%j', (note, isCount) => expect(declared(note).startsWith(COUNTED)).toBe(isCount))

// An equals sign reaches back to the line of the system, and the next play gets its first number back.
test.each([['金额〈10〉', '金额〈5〉']])('=04组各 … %s', (price, number) => {
  const next = `玩法〈特码〉 金额〈5〉 号码〈06〉 ${price}`
  const told = declared(`${SYSTEM} 噪声〈\n〉 噪声〈=〉 噪声〈 〉 金额〈04〉 噪声〈组〉 介词〈各〉 ${next}`)
  expect(told).toContain(
    `噪声 generated-combination-count-boundary〈=〉 噪声〈 〉 ${COUNTED} 介词 各组〈各〉 玩法〈特码〉 ${number} 号码〈06〉`,
  )
})
