import { expect, test } from 'vitest'
import { written } from '../../evidence/tokens-for-tests'
import { writtenIntents } from './build-intent-bundle'

const EACH_NUMBER = '介词〈各数〉{pricing.per-selection ontology.pricing.per-selection}'
const SYSTEM = '噪声〈复式〉{grouping.system-combination}'

// Unit, groups that are priced, and what the price is told for.
test.each([
  ['号码〈01〉 金额〈10〉', '元'],
  ['号码〈01〉 金额〈10〉 单位〈块〉', '块'],
  ['玩法〈三中三〉 号码〈01〉 号码〈02〉 号码〈03〉 金额〈10〉', '元 1'],
  [`玩法〈三中三〉 ${SYSTEM} 号码〈01〉 号码〈02〉 号码〈03〉 号码〈04〉 金额〈10〉`, '元 1'],
  [`属性〈红波〉 ${EACH_NUMBER} 金额〈10〉`, '元 controlled-per-number'],
])('%s: %s', (note, told) => {
  const { unit, appliesToGroupIds, relationKind } = writtenIntents(written(note), []).pricing
  expect([unit, appliesToGroupIds?.length, relationKind].filter(Boolean).join(' ')).toBe(told)
})
