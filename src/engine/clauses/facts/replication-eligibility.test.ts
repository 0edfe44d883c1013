/*
 * Checks when regions written at the end of a message may copy the orders in front of them. A
 * helper splits a written note into the region fact and one closed clause of the remaining tokens,
 * lets a test change that clause model, and asks for the verdict. The tables vary the text around
 * the regions, then the model, then a word between two selections.
 */
import { expect, test } from 'vitest'
import { createEvidenceToken, type SemanticEvidence } from '../../evidence/evidence-token'
import { textOf, written } from '../../evidence/tokens-for-tests'
import { resolveSemanticPostfixRegionReplicationFact } from '../../terms/region-replication'
import { clauseMessage } from '../clause-message'
import type { SemanticClause, SemanticClauseScope, SemanticParentGrouping } from '../clause-scope'
import { closedClause } from '../messages-for-tests'
import { isSemanticParallelPostfixReplicationEligible } from './replication-eligibility'

const ORDER = '号码〈01〉 介词〈各〉 金额〈10〉'
const REGIONS =
  '彩种 新澳门六合彩〈新〉{ontology.region.contextual-short} 彩种 老澳门六合彩〈老〉{ontology.region.contextual-short}'

/** Everything but the regions is one closed clause, which a test may change. */
function isCopied(
  note: string,
  change: (model: SemanticClauseScope) => SemanticClauseScope = (model) => model,
  tokens: readonly SemanticEvidence[] = written(note),
): boolean {
  const text = textOf(tokens)
  const fact = resolveSemanticPostfixRegionReplicationFact(text, tokens)
  // A note without regions at its end fails loudly here; otherwise a row that expects false could
  // pass for the wrong reason.
  if (!fact) throw new Error(`No regions at the end of ${text}`)
  // The clause is built without the tokens of the regions, but the check below still gets the
  // whole evidence.
  const order = tokens.filter(({ id }) => !fact.consumedTokenIds.includes(id))
  // The change comes last, so a row spoils one property of a clause that is otherwise closed.
  const model = change(closedClause(clauseMessage(text, order, [])))
  return isSemanticParallelPostfixReplicationEligible(text, tokens, model, fact)
}

test.each([
  [`${ORDER} 噪声〈 〉 ${REGIONS}`, true],
  [`${ORDER} 合计〈共10〉 ${REGIONS}`, true],
  [`${ORDER} 噪声〈数〉{ontology.annotation.trailing-slot-noise.context-closed} ${REGIONS}`, true],
  [`号码〈01〉 ${REGIONS} 介词〈各〉 金额〈10〉`, true],
  [`${ORDER} 噪声〈左右〉 ${REGIONS}`, false],
  [`撤销〈取消〉 ${ORDER} ${REGIONS}`, false],
  [`彩种 香港六合彩〈香港〉 ${ORDER} ${REGIONS}`, false],
  [`${ORDER} ${REGIONS} 噪声〈谢谢〉`, false], // nobody knows what stands behind the regions
  [
    `${ORDER} ${REGIONS} 彩种 新澳门六合彩〈新〉{ontology.region.contextual-short ontology.region.parallel-sequence.duplicate}`,
    false,
  ],
])('%s: %s', (note, copied) => expect(isCopied(note)).toBe(copied))

/**
 * Puts the given members over those of each clause and keeps the rest of the model.
 */
const withClause =
  (members: Partial<SemanticClause>) =>
  (model: SemanticClauseScope): SemanticClauseScope => ({
    ...model,
    clauses: model.clauses.map((clause) => ({ ...clause, ...members })),
  })

/**
 * The child ids need not name real clauses, since the check compares how many there are.
 */
const withGrouping =
  (kind: SemanticParentGrouping['kind'], ...childClauseIds: readonly string[]) =>
  (model: SemanticClauseScope): SemanticClauseScope => ({
    ...model,
    parentGrouping: { kind, childClauseIds },
  })

// Both groupings have one child for one clause, so it is the kind that tells them apart. An empty
// list of clauses passes the check of single clauses, as "every" holds for it, and still the
// regions must not be copied.
test.each([
  ['open relations', withClause({ relationsLinked: false }), false],
  ['no selection', withClause({ selectionTokenIds: [] }), false],
  ['no clause', (model: SemanticClauseScope) => ({ ...model, clauses: [] }), false],
  ['groups with own prices', withGrouping('multi-tier-fixed-groups', 'nested-clause'), true],
  ['pairs of number and amount', withGrouping('number-amount-pairs', 'nested-clause'), false],
])('%s: %s', (_, change, copied) => expect(isCopied(`${ORDER} ${REGIONS}`, change)).toBe(copied))

// What nobody could read keeps the orders from being copied, unless it only connects the selections.
test.each([
  ['，', true],
  ['减', false],
])('号码〈01〉 噪声〈%s〉 号码〈02〉: %s', (word, copied) => {
  // Both words get the same coverage, so the different results come from the words themselves.
  const coverage = { classification: 'diagnostic-pending', reason: 'unknown-business-surface' } as const
  const tokens = written(`号码〈01〉 噪声〈${word}〉 号码〈02〉 介词〈各〉 金额〈10〉 ${REGIONS}`)
  const read = tokens.map((token) => (token.raw === word ? createEvidenceToken({ ...token, coverage }) : token))
  // The tokens are handed over ready made, so the note stays empty and unused; undefined keeps the
  // default change.
  expect(isCopied('', undefined, read)).toBe(copied)
})
