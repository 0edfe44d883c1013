import { expect, test } from 'vitest'
import type { SemanticEvidence } from '../evidence/evidence-token'
import { textOf, written } from '../evidence/tokens-for-tests'
import {
  resolveSemanticPostfixRegionReplicationFact,
  resolveSemanticRegionHandoffs,
  semanticParallelRegionHeadingTokenIds,
} from './region-replication'

const NEW = '彩种 新澳门六合彩〈新〉{ontology.region.contextual-short}'
const OLD = '彩种 老澳门六合彩〈老〉{ontology.region.contextual-short}'
const HONG_KONG = '彩种 香港六合彩〈港〉{ontology.region.contextual-short}'
const ORDER = '号码〈01〉 介词〈各〉 金额〈10〉'
const LINE_BREAK = '噪声〈\n〉'

const rawsOf = (tokens: readonly SemanticEvidence[], ids: Iterable<string>): string =>
  [...ids].map((id) => tokens.find((token) => token.id === id)?.raw).join('')

// Several regions open their line and the order that follows.
test.each([
  [`${NEW} ${OLD} ${HONG_KONG} ${LINE_BREAK} ${ORDER}`, '新老港'],
  [`${ORDER} ${LINE_BREAK} ${OLD} 噪声〈、〉 ${NEW} ${ORDER}`, '老新'],
  [`${ORDER} ${OLD} ${NEW} ${ORDER}`, ''],
  [`${ORDER} 噪声〈，〉 ${OLD} ${NEW} ${ORDER}`, '老新'], // else both would be lost
  [`${ORDER} 噪声〈 〉 ${OLD} 噪声〈 〉 ${NEW} ${ORDER}`, ''],
  [`${ORDER} ${HONG_KONG} 噪声〈，〉 ${NEW} ${OLD} ${ORDER}`, '新老'], // 港 is for the order before
  [`${ORDER} ${HONG_KONG} ${NEW} ${OLD} ${ORDER}`, ''],
  [`${OLD} ${OLD} ${ORDER}`, ''],
  [`${OLD} ${NEW} 噪声〈不要〉 ${ORDER}`, ''],
  [`${OLD} ${LINE_BREAK} ${NEW} ${ORDER}`, ''],
  [`${ORDER} ${LINE_BREAK} ${OLD} ${NEW}`, ''],
])('heading of %s', (note, heading) => {
  const tokens = written(note)
  expect(rawsOf(tokens, semanticParallelRegionHeadingTokenIds(tokens))).toBe(heading)
})

// One region closes a priced order, the next opens another.
test.each([
  [`${ORDER} ${NEW} 噪声〈，〉 ${OLD} ${ORDER}`, '新 老'],
  [`${ORDER} 单位〈元〉 ${NEW} ${LINE_BREAK} ${OLD} ${ORDER}`, '新 老'],
  [`${ORDER} ${NEW} ${OLD} ${ORDER}`, ''],
  [`${ORDER} ${NEW} 噪声〈，〉 ${NEW} ${ORDER}`, ''],
  [`${ORDER} ${NEW} 噪声〈，〉 ${OLD}`, ''],
  [`号码〈01〉 ${NEW} 噪声〈，〉 ${OLD} ${ORDER}`, ''],
  [`${ORDER} ${LINE_BREAK} ${NEW} 噪声〈、〉 ${OLD} ${ORDER}`, ''],
])('hand-off in %s', (note, handoffs) => {
  const found = resolveSemanticRegionHandoffs(written(note))
  expect(found.map(({ suffix, prefix }) => `${suffix.raw} ${prefix.raw}`).join()).toBe(handoffs)
})

/** The text of the declaration [the tokens that it owns], with what else is known of it. */
function replicationOf(note: string): string {
  const tokens = written(note)
  const text = textOf(tokens)
  const fact = resolveSemanticPostfixRegionReplicationFact(text, tokens)
  if (!fact) return ''
  return [
    `${text.slice(fact.sourceRange.start, fact.sourceRange.end)} [${rawsOf(tokens, fact.consumedTokenIds)}]`,
    ...(fact.sharedSuffixPricingTokenIds ? [`price ${rawsOf(tokens, fact.sharedSuffixPricingTokenIds)}`] : []),
    ...(fact.unresolvedTrailingSurface ? ['unresolved'] : []),
  ].join(' ')
}

const TWICE = '{ontology.region.contextual-short ontology.region.parallel-sequence.duplicate}'

test.each([
  [`${ORDER} 噪声〈 〉 ${NEW} ${OLD}`, '新老 [新老]'],
  [`${ORDER} ${OLD} 噪声〈、〉 ${HONG_KONG} 噪声〈、〉 ${NEW}`, '老、港、新 [老港新]'],
  [`${ORDER} 彩种 香港六合彩〈香港〉 ${OLD} 合计〈共20〉`, '香港老 [香港老]'],
  // What may be said about the regions.
  [`${ORDER} ${NEW} ${OLD} 噪声〈 〉 介词〈各〉 金额〈1〉 噪声〈份〉`, '新老 各1份 [新老 各1份]'],
  [`${ORDER} ${NEW} ${OLD} 噪声〈同数〉 噪声〈，谢谢〉`, '新老同数 [新老同数]'],
  [`${ORDER} ${NEW} ${OLD} 噪声〈同买〉`, '新老同买 [新老同买]'],
  [`${ORDER} ${NEW} ${OLD} 噪声〈买〉{ontology.command.place}`, '新老买 [新老买]'],
  [`${ORDER} ${NEW} ${OLD} 噪声〈 〉 噪声〈谢谢〉`, '新老 [新老]'],
  [`${ORDER} ${NEW} ${OLD} 噪声〈谢谢〉`, '新老谢谢 [新老谢谢] unresolved'],
  // One price for all, behind the regions.
  [`号码〈01〉 ${NEW} ${OLD} 介词〈各〉 金额〈10〉 单位〈元〉`, '新老 [新老] price 各10元'],
  [`号码〈01〉 ${NEW} ${OLD} 介词〈各〉 金额〈10〉 金额〈20〉`, ''],
  [`号码〈01〉 ${NEW} ${OLD} 金额〈10〉 介词〈各〉`, ''],
  // A region told twice is no list to copy for, and yet reported.
  [`${ORDER} 彩种 新澳门六合彩〈新〉${TWICE} 彩种 新澳门六合彩〈新〉${TWICE}`, '新新 [新新]'],
  // The regions belong to what follows.
  [`${OLD} ${NEW} ${ORDER}`, ''],
  [`${ORDER} ${OLD} ${NEW} 号码〈02〉 介词〈各〉 金额〈20〉`, ''],
  [`${ORDER} ${OLD}`, ''],
])('copies in %s', (note, replication) => expect(replicationOf(note)).toBe(replication))

const SHORT = '噪声〈港〉{ontology.region.contextual-short}'
const EACH = '介词〈各〉{ontology.pricing.per-selection}'

test.each([
  `${ORDER} 噪声〈。〉 ${SHORT} 彩种 新澳门六合彩〈新澳门〉 ${EACH} 金额〈2〉 噪声〈份〉`,
  `${ORDER} ${SHORT} 彩种 新澳门六合彩〈新澳门〉 ${EACH} 金额〈1〉 噪声〈份〉`,
  `玩法〈特码〉 ${ORDER} 噪声〈。〉 ${SHORT} 彩种 新澳门六合彩〈新澳门〉 ${EACH} 金额〈1〉 噪声〈份〉`,
  // Words that nobody understands must not vanish in the declaration.
  `${ORDER} 噪声〈。〉 ${SHORT} 噪声〈减半〉 彩种 新澳门六合彩〈新澳门〉 ${EACH} 金额〈1〉 噪声〈份〉`,
])('no copies in %s', (note) => expect(replicationOf(note)).toBe(''))
