/*
 * Checks when two or three regions written next to one another count as one shared choice, either
 * as a heading before the orders or as a suffix behind them. Each message is a string of token
 * notes that messageOf turns into tokens for the functions under test. The suffix cases also need
 * clauses, so scopeOf wraps the message in a single clause whose fields each case overrides.
 */
import { expect, test } from 'vitest'
import type { ClauseMessage } from '../../clauses/clause-message'
import type { PublishedClauseScope, SemanticClause } from '../../clauses/clause-scope'
import { closedClause, messageOf } from '../../clauses/messages-for-tests'
import {
  isGovernedSemanticParallelRegionPrefix,
  semanticGovernedParallelRegionHeadingCandidate,
  semanticGovernedParallelRegionSuffixCandidate,
  semanticOwnedPostfixRegionTokenIds,
} from './parallel-regions'

const OLD = '彩种 老澳门六合彩〈老〉{ontology.region.contextual-short}'
const NEW = '彩种 新澳门六合彩〈新〉{ontology.region.contextual-short}'
const HONG_KONG = '彩种 香港六合彩〈香港〉{ontology.region.hong-kong}'
/**
 * Its knowledge id is not one that may stand beside other regions, so next to 香港 only one of two
 * distinct regions is governed and the check fails.
 */
const MISREAD = '彩种 新澳门六合彩〈噢门〉{ontology.region.new-macau-door-ocr}'
const MACAU = '彩种 新澳门六合彩〈澳门〉{ontology.region.contextual-short}'
const BREAK = '噪声〈\n〉'
const ORDER = '号码〈01〉 介词〈各〉{pricing.per-selection ontology.pricing.per-selection} 金额〈10〉'

test.each([
  [true, `${OLD} ${NEW}`],
  [true, `${HONG_KONG} ${OLD} ${NEW}`],
  [false, `${NEW}`],
  [false, `${MISREAD} ${HONG_KONG}`],
  // 新澳门 in two pieces is one name; 新 twice is a region too many.
  [true, `${NEW} ${MACAU} ${HONG_KONG}`],
  [false, `${NEW} 噪声〈 〉 ${MACAU} ${HONG_KONG}`],
  [false, `${NEW} ${HONG_KONG} ${NEW}`],
])('side by side %s: %s', (isGoverned, note) =>
  expect(isGovernedSemanticParallelRegionPrefix(messageOf(note).tokens.filter(({ kind }) => kind === '彩种'))).toBe(
    isGoverned,
  ),
)

test.each([
  [['老澳门六合彩', '新澳门六合彩'], `${OLD} ${NEW} ${ORDER}`],
  [undefined, `${NEW} ${ORDER}`],
  // A full name on a line of its own takes the place of the heading.
  [undefined, `${OLD} ${NEW} ${BREAK} ${HONG_KONG} ${ORDER}`],
])('heading %s: %s', (regions, note) => {
  // Breaks are passed as role-free, so in the third case the break token cannot reject the
  // heading; the full name on the later line does.
  const breakIds = new Set(messageOf(note).tokens.flatMap(({ id, raw }) => (raw === '\n' ? [id] : [])))
  expect(semanticGovernedParallelRegionHeadingCandidate(messageOf(note).tokens, breakIds)?.regions).toEqual(regions)
})

test('only words without a meaning may stand around the heading', () => {
  const { tokens } = messageOf(`${OLD} ${NEW} 噪声〈老板〉 ${ORDER}`)
  const chat = tokens.find(({ raw }) => raw === '老板')?.id ?? ''
  // An empty set still counts as given, so the leftovers are not worked out from the evidence and
  // 老板 blocks the heading.
  expect(semanticGovernedParallelRegionHeadingCandidate(tokens, new Set())).toBeUndefined()
  expect(semanticGovernedParallelRegionHeadingCandidate(tokens, new Set([chat]))).toMatchObject({ source: 'explicit' })
})

test('regions behind the orders are for all of them when every clause may take them', () => {
  const message = messageOf(`${ORDER} 噪声〈 〉 ${OLD} ${NEW}`)
  const regionIds = idsOf(message, '彩种')
  const near = { residualRelationCandidateTokenIds: regionIds }
  const suffix = (clause: Partial<SemanticClause>) =>
    semanticGovernedParallelRegionSuffixCandidate(message.tokens, scopeOf(message, clause))
  expect(suffix(near)?.regions).toEqual(['老澳门六合彩', '新澳门六合彩'])
  // One region outside the candidates is enough to refuse the suffix for the whole message.
  expect(suffix({ residualRelationCandidateTokenIds: regionIds.slice(1) })).toBeUndefined()
  expect(suffix({ ...near, pricingBindingIds: [] })).toBeUndefined()

  const owned = (clause: Partial<SemanticClause>) => [
    ...semanticOwnedPostfixRegionTokenIds(message.tokens, scopeOf(message, clause)),
  ]
  expect(owned(near)).toEqual(regionIds)
  // Ownership needs linked relations as well as exactly one price; the suffix candidate above does
  // not look at relationsLinked.
  expect(owned({ ...near, relationsLinked: false })).toEqual([])
})

const idsOf = (message: ClauseMessage, kind: string): readonly string[] =>
  message.tokens.filter((token) => token.kind === kind).map(({ id }) => id)

/** The whole message as one closed clause. */
function scopeOf(message: ClauseMessage, clause: Partial<SemanticClause>): PublishedClauseScope {
  // The case's fields are spread last, so they win over both the closed clause and the
  // relationsLinked default.
  const model = closedClause(message)
  return {
    ...model,
    clauses: model.clauses.map((whole) => ({ ...whole, relationsLinked: true, ...clause })),
    issues: [],
    residualRelationProofs: [],
    peripheralResidualCandidates: [],
    controlScopes: [],
  }
}
