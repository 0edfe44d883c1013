/*
 * Checks what all readings of a clause share: its regions, the flags that block it, unknown words
 * and the size of its pool. The first tests build a context from tokens written by hand and run
 * clauseEvidence and then clauseFacts on each clause, since the second works on the record of the
 * first. The last table sends plain text through the whole pipeline, because which orders stay
 * open over a region depends on their neighbours.
 */
import { expect, test } from 'vitest'
import { namedTokens } from '../../clauses/clause-scope'
import { runSemanticFormalMessagePipeline } from '../message-pipeline'
import { clauseEvidence } from './clause-evidence'
import { type ClauseFacts, clauseFacts } from './clause-facts'
import { contextOf } from './contexts-for-tests'
import type { MessageContext } from './message-context'

const EACH = '介词〈各〉{pricing.per-selection} 金额〈10〉'
const ORDER = `号码〈01〉 ${EACH}`
const HONG_KONG = '彩种 香港六合彩〈香港〉'
const OLD_MACAU = '彩种 老澳门六合彩〈老澳〉'

const factsOf = (message: MessageContext): readonly ClauseFacts[] =>
  message.scope.clauses.map((clause) => clauseFacts(clauseEvidence(clause, message), message))

/**
 * Regions of one reading are joined by a plus, readings by a comma and clauses by ' | '. A clause
 * without any reading gives an empty string.
 */
const regionsOf = (message: MessageContext): string =>
  factsOf(message)
    .map(({ regions }) => regions.map((reading) => reading.join('+')).join())
    .join(' | ')

test('a region of an earlier heading holds where the order names none', () => {
  const inheritedRegions = ['香港六合彩']
  const unnamed = contextOf([ORDER])
  const named = contextOf([`${OLD_MACAU} ${ORDER}`])

  // With no region in the message and no heading, the default holds.
  expect(regionsOf(unnamed)).toBe('新澳门六合彩')
  expect(regionsOf({ ...unnamed, inheritedRegions })).toBe('香港六合彩')
  expect(regionsOf({ ...named, inheritedRegions })).toBe('老澳门六合彩')
})

// Whatever strikes out every reading of the clause.
type Blocker = keyof {
  /**
   * Maps every field that is not a boolean to never, which drops its key. A row of the table can
   * thus name only a real flag.
   */
  [Name in keyof ClauseFacts as ClauseFacts[Name] extends boolean ? Name : never]: true
}

const RIVAL = '金额〈20〉{ontology.amount.competing-unpriced-followup}'
const CUE = '噪声〈组〉{ontology.gameplay.group-banker-drag}'

// For a rival amount the gap decides: a comma or space before 20 counts, a line break or no gap at
// all does not. A sum of 20 at the end of the line is no rival to 10 either.
test.each<[Blocker, notes: readonly string[], holds: boolean]>([
  ['competingLocalPrice', [ORDER, `~噪声〈， 〉 ${RIVAL}`], true],
  ['competingLocalPrice', [ORDER, `~噪声〈\n〉 ${RIVAL}`], false],
  ['competingLocalPrice', [ORDER, `~${RIVAL}`], false],
  ['competingLocalPrice', [ORDER, `~噪声〈 〉 ${RIVAL.replace('金额', '合计')}`], false],
  ['groupingGapAffectsClause', [`${ORDER} ${CUE}`], true],
  ['groupingGapAffectsClause', [ORDER, `~${CUE}`], true],
  ['groupingGapAffectsClause', [`${ORDER} 噪声〈组〉`], false],
  ['messageRegionConflict', [`${HONG_KONG} ${ORDER} ${OLD_MACAU}`], true],
  ['messageRegionConflict', [`${HONG_KONG} ${ORDER}`, `${OLD_MACAU} ${ORDER}`], false],
])('%s in %j: %s', (blocker, notes, holds) => expect(factsOf(contextOf(notes))[0]?.[blocker]).toBe(holds))

test('a cancel stops the order that it stands in', () => {
  // The second order is the same without the cancel, which shows that the blocker does not spread
  // over the message.
  const [cancelled, other] = factsOf(contextOf([`${ORDER} 撤销〈取消〉`, ORDER]))
  expect(cancelled?.hardCommandBlockers).toEqual(['cancellation-requires-manual-confirmation'])
  expect(other?.hardCommandBlockers).toEqual([])
})

test('a word that nobody can explain keeps its order open, one that means nothing does not', () => {
  // Either word is put in as pending, so the different outcome comes from the word itself.
  const isOpenBeside = (word: string): boolean | undefined =>
    factsOf(contextOf([`${ORDER} 噪声〈${word}〉`], { pending: [word] }))[0]?.hasUnresolvedUnknown
  expect(isOpenBeside('买')).toBe(true)
  expect(isOpenBeside('哈哈')).toBe(false)
})

/**
 * Thirteen signs with 鼠 at both ends, so that a pool can be larger than the number of different
 * signs.
 */
const zodiacs = (count: number): string =>
  Array.from('鼠牛虎兔龙蛇马羊猴鸡狗猪鼠', (sign) => `生肖〈${sign}〉`)
    .slice(0, count)
    .join(' ')

// A declared size must match the number of signs and stay within twelve, while five-choose-four
// asks for exactly five.
test.each<[string, number, isWrong: boolean]>([
  ['ontology.grouping.declared-system-pool-size:4', 4, false],
  ['ontology.grouping.declared-system-pool-size:4', 5, true],
  ['ontology.grouping.declared-system-pool-size:13', 13, true], // there are twelve signs
  ['structure.five-choose-four', 5, false],
  ['structure.five-choose-four', 4, true],
])('%s with %i signs', (knowledgeId, count, isWrong) => {
  const [clause] = factsOf(contextOf([`玩法〈四连肖〉{${knowledgeId}} ${zodiacs(count)} ${EACH}`]))
  expect(clause?.fiveChooseFourPoolReasons).toEqual(isWrong ? ['system-selection-pool-insufficient'] : [])
})

// The selections of the orders that stay open.
test.each([
  ['01各10新老，香港02各5', '01'],
  ['01各10香港和老澳\n02各5', ''],
  ['01各10，02各5香港、老澳\n03各5', '01'],
  ['香港01各10\n02各5\n老澳', '02'],
  ['01各10香港，老澳02各5', ''],
  ['01各10，02各5 香港 老澳', ''],
])('%j', (text, open) => {
  // In 01各10新老，香港02各5 no order takes the two draws behind the first price, so 01 stays open, while
  // 02 has 香港 before it and closes.
  const { evidence, scope, constraintPlan } = runSemanticFormalMessagePipeline(text)
  // Solutions stand at the same index as their clauses. A clause without a solution counts as
  // open.
  const ids = scope.clauses.flatMap(({ selectionTokenIds }, place) =>
    constraintPlan.solutions[place]?.state === 'closed' ? [] : selectionTokenIds,
  )
  expect(
    namedTokens(evidence, ids)
      .map(({ raw }) => raw)
      .join(' '),
  ).toBe(open)
})
