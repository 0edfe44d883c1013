/*
 * Tests when regions behind an amount move from the range of a clause to its residual candidates.
 * The cases vary the marks on the regions, the separators and what follows them; a blank before
 * the regions in the expected text shows that they were attached.
 */
import { expect, test } from 'vitest'
import { createBlockingIssue, namedTokens } from '../clause-scope'
import { clausesOf } from './clauses-for-tests'
import { attachLocalParallelRegionSuffixes } from './region-suffixes'

/**
 * Both regions carry the parallel mark, which is enough on the amount's line whatever separator
 * follows them.
 */
const NEW_AND_OLD =
  '彩种 新澳门六合彩〈新〉{ontology.region.parallel-old-new} 彩种 老澳门六合彩〈老〉{ontology.region.parallel-old-new}'
const NAMES = '彩种 香港六合彩〈香港〉 噪声〈、〉 彩种 老澳门六合彩〈老澳〉'
const FIRST = '号码〈01〉 介词〈各〉 金额〈10〉'
const SECOND = '号码〈02〉 介词〈各〉 金额〈5〉'
/**
 * A break given as a note of its own takes a clause number but shows up as no clause, which is why
 * SECOND is clause-4 in the last test.
 */
const BREAK = '~噪声〈\n〉'

// Each clause as its text, with the regions that it was given behind it.
test.each([
  [[`${FIRST} ${NEW_AND_OLD}`, BREAK, SECOND], '01各10 新老 | 02各5'],
  [[`${FIRST} ${NEW_AND_OLD}`, BREAK, `${SECOND} ${NEW_AND_OLD}`], '01各10 新老 | 02各5 新老'],
  [[FIRST, BREAK, `${SECOND} ${NEW_AND_OLD}`], '01各10 | 02各5新老'], // the end of the message may mean all of it
  [[`${FIRST} ${NEW_AND_OLD}`], '01各10新老'],
  [[`${FIRST} 彩种 老澳门六合彩〈老〉{ontology.region.parallel-old-new}`, BREAK, SECOND], '01各10老 | 02各5'],
  [[`${FIRST} ${NEW_AND_OLD.replace('{ontology.region.parallel-old-new}', '')}`, BREAK, SECOND], '01各10新老 | 02各5'],
  [[`${FIRST} 噪声〈\n〉 ${NEW_AND_OLD}`, BREAK, SECOND], '01各10\n新老 | 02各5'],
  [[`${FIRST} ${NAMES}`, BREAK, `彩种 新澳门六合彩〈新澳〉 ${SECOND}`], '01各10 香港老澳 | 新澳02各5'],
  [[`${FIRST} ${NAMES}`, SECOND], '01各10香港、老澳 | 02各5'], // the last name may open the next order
  [[`${FIRST} ${NAMES} 噪声〈，〉`, `${SECOND} 彩种 新澳门六合彩〈新澳〉`], '01各10 香港老澳 | 02各5新澳'],
  [[`${FIRST} 噪声〈，〉 ${NAMES} 噪声〈，〉`, SECOND], '01各10，香港、老澳， | 02各5'], // they may head what follows
  [[FIRST, NEW_AND_OLD, BREAK, SECOND], '01各10 新老 | 02各5'], // nothing is left of the clause of the regions
])('%s', (notes, clauses) => {
  const { message, model } = clausesOf(...notes)
  const attached = attachLocalParallelRegionSuffixes(message, model)
  // An attached region is cut from the range and listed behind it, so 01各10新老 without a blank
  // means that nothing was moved.
  const texts = attached.clauses.map(({ sourceRange, residualRelationCandidateTokenIds = [] }) => {
    const regions = namedTokens(message.tokens, residualRelationCandidateTokenIds).map(({ raw }) => raw)
    return [message.sourceText.slice(sourceRange.start, sourceRange.end), regions.join('')].join(' ').trim()
  })
  expect(texts.join(' | ')).toBe(clauses)
})

test('a price of two clauses leaves its regions alone', () => {
  const { message, model } = clausesOf(`${FIRST} ${NEW_AND_OLD}`, BREAK, SECOND)
  // Both clauses now point to one binding, so the amount has two owners and its run is skipped.
  // The pass then returns the very same object.
  const clauses = model.clauses.map((clause) => ({ ...clause, pricingBindingIds: ['price-1'] }))
  const shared = { ...model, clauses }
  expect(attachLocalParallelRegionSuffixes(message, shared)).toBe(shared)
})

test('issues go with the clause that is gone, unless they name another', () => {
  const { message, model } = clausesOf(FIRST, NEW_AND_OLD, BREAK, SECOND)
  const issues = [['clause-2'], ['clause-2', 'clause-4'], []].map((clauseIds) =>
    createBlockingIssue(
      'missing-selection',
      [],
      clauseIds.map((clauseId) => ({ clauseId })),
    ),
  )
  // Only the first issue goes, since clause-2 is all it names. The second also names clause-4, and
  // the third names no clause at all.
  expect(attachLocalParallelRegionSuffixes(message, { ...model, issues }).issues).toEqual(issues.slice(1))
})
