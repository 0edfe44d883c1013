/*
 * Checks when a play written behind a priced group is taken into the clause of that group. It must
 * not be if the group has a fourth number, a repeated one or a 50, if 各号 is missing, if a word
 * stands between, or if the play is not for groups.
 */
import { expect, test } from 'vitest'
import { clausesOf, type WrittenClauses } from './clauses-for-tests'
import { ownPostfixGroupGameplays } from './postfix-gameplays'

const BREAK = '噪声〈\n〉'

const GROUP = '号码〈01〉 号码〈02〉 号码〈03〉'
const EACH_NUMBER = '介词〈各号〉'

/** The plays of each clause. */
function playsAfterPass({ message, model }: WrittenClauses): string {
  const { clauses } = ownPostfixGroupGameplays(message, model)
  // No order here names a play, so a 1 can only come from the pass.
  return clauses.map(({ gameplayTokenIds }) => gameplayTokenIds.length).join()
}

// A play for groups that follows the price of one group.
test.each([
  [`${GROUP} ${EACH_NUMBER} 金额〈10〉`, '~玩法〈三中二〉', '1'],
  [`${GROUP} ${EACH_NUMBER} 金额〈10〉 单位〈元〉`, `~${BREAK} 玩法〈三中二〉`, '1'],
  [`${GROUP} 号码〈04〉 ${EACH_NUMBER} 金额〈10〉`, '~玩法〈三中二〉', '0'],
  [`号码〈01〉 号码〈02〉 号码〈02〉 ${EACH_NUMBER} 金额〈10〉`, '~玩法〈三中二〉', '0'],
  [`号码〈01〉 号码〈02〉 号码〈50〉 ${EACH_NUMBER} 金额〈10〉`, '~玩法〈三中二〉', '0'],
  [`${GROUP} 金额〈10〉`, '~玩法〈三中二〉', '0'],
  [`${GROUP} ${EACH_NUMBER} 金额〈10〉`, '~噪声〈吧〉 玩法〈三中二〉', '0'],
  [`${GROUP} ${EACH_NUMBER} 金额〈10〉`, '~玩法〈特码〉', '0'],
])('%s and then %s', (order, play, plays) => expect(playsAfterPass(clausesOf(order, play))).toBe(plays))
