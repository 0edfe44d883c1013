/*
 * Checks the two passes on written clauses: one by the text left inside the trimmed range, the
 * other by how many plays each clause holds afterwards.
 */
import { expect, test } from 'vitest'
import { ownPostfixGroupGameplays, trimRangesAtRegionLines } from './clause-normalisation'
import { clausesOf, type WrittenClauses } from './clauses-for-tests'

const EACH = '介词〈各〉'
/**
 * A real line break as a token of its own. Only with it is a region cut off: 新澳01各5老澳 keeps its
 * whole range, and so does a clause without a price.
 */
const BREAK = '噪声〈\n〉'

// A region on its own line stays with the clause, outside its range.
test.each([
  [`彩种〈新澳〉 ${BREAK} 号码〈01〉 ${EACH} 金额〈5〉`, '01各5'],
  [`号码〈01〉 ${EACH} 金额〈5〉 ${BREAK} 彩种〈新澳〉`, '01各5'],
  [`彩种〈新澳〉 号码〈01〉 ${EACH} 金额〈5〉 彩种〈老澳〉`, '新澳01各5老澳'],
  [`彩种〈新澳〉 ${BREAK} 号码〈01〉`, '新澳\n01'],
])('%s', (note, text) => {
  const { message, model } = clausesOf(note)
  const [clause] = trimRangesAtRegionLines(message, model).clauses
  expect(message.sourceText.slice(clause?.sourceRange.start, clause?.sourceRange.end)).toBe(text)
  expect(clause?.evidenceTokenIds).toEqual(model.clauses[0]?.evidenceTokenIds)
})

/**
 * 三中二 accepts these three; a fourth number, a repeated 02 or the number 50 leaves the clause
 * without the play.
 */
const GROUP = '号码〈01〉 号码〈02〉 号码〈03〉'
const EACH_NUMBER = '介词〈各号〉'

/** The plays of each clause. */
function playsAfterPass({ message, model }: WrittenClauses): string {
  // A note led by ~ makes no clause here, so the result is one count, not a list.
  const { clauses } = ownPostfixGroupGameplays(message, model)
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
