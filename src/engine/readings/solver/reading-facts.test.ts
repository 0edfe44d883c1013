/*
 * Checks which values a clause selects, which numbers it really plays and how they fall into
 * groups, depending on the play and the kind of grouping. Notes are built into a message context,
 * and the facts of its first clause are then derived step by step, each step using the one before.
 */
import { expect, test } from 'vitest'
import type { GroupingKind } from '../../gameplay/pricing-contracts'
import { clauseEvidence } from './clause-evidence'
import { clauseFacts } from './clause-facts'
import { contextOf } from './contexts-for-tests'
import type { MessageContext } from './message-context'
import { type GameplayFacts, type GroupingFacts, gameplayFacts, groupingFacts } from './reading-facts'

function factsOf(
  gameplay: string,
  groupingKind: GroupingKind,
  message: MessageContext,
): Omit<GameplayFacts, 'groupingKind'> & GroupingFacts {
  // The default runs only when there is no clause, so a note that yields none fails here with a
  // clear message.
  const [clause = expect.fail('no clause')] = message.scope.clauses
  const facts = clauseFacts(clauseEvidence(clause, message), message)
  const play = gameplayFacts(gameplay, facts, message)
  // The grouping facts are spread last and would win over a play fact of the same name.
  return { ...play, ...groupingFacts(groupingKind, play, facts, message) }
}

const EACH = '介词〈各〉{pricing.per-selection} 金额〈10〉'
const EACH_NUMBER = '介词〈每个号〉{pricing.per-selection} 金额〈10〉'
const EACH_GROUP = '介词〈各组〉{pricing.per-source-group} 金额〈10〉'
const DRAG = '噪声〈拖〉{selection-role.drag}'
const SYSTEM = '噪声〈复式〉{grouping.system-combination}'
const OPENING = '噪声〈（〉{ontology.boundary.group}'
const CLOSING = '噪声〈）〉{ontology.boundary.group}'
const FIRST_GROUP = '号码〈01〉 噪声〈.〉 号码〈02〉 噪声〈.〉 号码〈03〉'
const SECOND_GROUP = '号码〈04〉 噪声〈.〉 号码〈05〉 噪声〈.〉 号码〈06〉'

// The play decides how the same digits are read: 123 is three tails under 三连尾 but one value under
// 三中三. Under 号码, a bare 1 beside 3尾 becomes 1尾.
test.each([
  ['三连尾', `号码〈123〉 ${EACH_GROUP}`, '1 2 3'],
  ['三中三', `号码〈123〉 ${EACH_GROUP}`, '123'],
  ['号码', `号码〈1〉 噪声〈.〉 属性〈3尾〉 ${EACH}`, '1尾 3尾'],
])('under %s, %s selects "%s"', (gameplay, note, values) => {
  expect(factsOf(gameplay, 'single-selection-list', contextOf([note])).selectionValues.join(' ')).toBe(values)
})

// The numbers that are played where they are not those that are written.
test.each([
  ['三中三', `${SYSTEM} 生肖〈鼠〉 噪声〈数〉{ontology.selection.number-label} ${EACH}`, '07 19 31 43'],
  ['三中三', `${SYSTEM} 生肖〈鼠〉 ${EACH}`, undefined],
  ['三中三', `号码〈01〉 ${DRAG} 号码〈02〉 ${DRAG} 号码〈03〉 ${EACH}`, '01 02 03'],
  ['号码', `号码〈01〉 生肖〈鼠〉 ${EACH_NUMBER}`, '01 07 19 31 43'],
  ['号码', `号码〈01〉 ${EACH}`, undefined],
])('under %s, %s plays %s', (gameplay, note, values) => {
  // 鼠 becomes its four numbers when a number label follows or the price is for each number; a
  // written 01 beside it is kept. With neither, the result is undefined.
  const { authoritativeSelection } = factsOf(gameplay, 'system-combination', contextOf([note]))
  expect(authoritativeSelection?.values.join(' ')).toBe(values)
})

test('pools leave no other grouping than theirs', () => {
  const message = contextOf([`玩法〈三中三〉 号码〈01〉 ${DRAG} 号码〈02〉 ${DRAG} 号码〈03〉 ${EACH}`])
  expect(factsOf('三中三', 'system-combination', message).groupingKinds).toEqual(['system-combination'])
})

/**
 * Writes the size of each group and then the reasons. Without any groups only the reasons remain,
 * as in the case of two zodiac signs.
 */
const groupsOf = (message: MessageContext): string => {
  const { fixedSourceGroups = [], fixedGroupReasons } = factsOf('三中三', 'fixed-groups', message)
  return [...fixedSourceGroups.map(({ selectionTokenIds }) => selectionTokenIds.length), ...fixedGroupReasons].join(' ')
}

// A comma, a line break or brackets around both groups part them cleanly. A dot also stands within
// the groups, so it still gives 3 and 3 but leaves the boundary unresolved. With brackets around
// the first group alone, only that group of 3 is held, with a size mismatch.
test.each([
  [`${FIRST_GROUP} 噪声〈，〉 ${SECOND_GROUP} ${EACH_GROUP}`, '3 3'],
  [`${FIRST_GROUP} 噪声〈.〉 ${SECOND_GROUP} ${EACH_GROUP}`, '3 3 group-boundary-unresolved'],
  [`${FIRST_GROUP} 噪声〈\r〉 ${SECOND_GROUP} ${EACH_GROUP}`, '3 3'],
  [`${OPENING} ${FIRST_GROUP} ${CLOSING} ${OPENING} ${SECOND_GROUP} ${CLOSING} ${EACH_GROUP}`, '3 3'],
  [`${OPENING} ${FIRST_GROUP} ${CLOSING} ${SECOND_GROUP} ${EACH_GROUP}`, '3 fixed-group-size-mismatch'],
  [`生肖〈鼠〉 生肖〈牛〉 ${EACH_GROUP}`, 'selection-insufficient'],
])('%j holds groups of: %s', (note, groups) => expect(groupsOf(contextOf([note]))).toBe(groups))
