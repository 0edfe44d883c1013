import { expect, test } from 'vitest'
import { holdsCountLikeNumber, holdsCountOfGroups, holdsGroupsWithoutPlay, holdsWrongCount } from './counts-and-totals'
import { doubts, EACH } from './doubts-for-tests'

test.each([
  ['里选两个', true],
  ['三个', false],
  ['一个', false], // 一个10 is the price of each
])('01 02 03%s', (count, isDoubtful) => {
  expect(doubts(holdsWrongCount, `号码〈01〉 号码〈02〉 号码〈03〉 噪声〈${count}〉 ${EACH}`)).toEqual([isDoubtful])
})

test.each([
  ['噪声〈三组〉', true],
  ['噪声〈第三组〉', false],
  ['玩法〈三中三〉 噪声〈三组〉', false],
])('%s before numbers', (words, isDoubtful) =>
  expect(doubts(holdsGroupsWithoutPlay, `${words} 号码〈01〉 号码〈02〉 ${EACH}`)).toEqual([isDoubtful]),
)

test.each([
  ['3', '30', true],
  ['03', '30', false],
  ['13', '40', true], // the total is right
  ['13', '30', false],
])('12.24各20，%s个%s: the number, or how many there are?', (number, amount, isDoubtful) => {
  const list = `号码〈12〉 噪声〈.〉 号码〈24〉 ${EACH}`
  const notes = [list, '~噪声〈，〉', `号码〈${number}〉 介词〈个〉 金额〈${amount}〉`]
  expect(doubts(holdsCountLikeNumber, ...notes)).toEqual([false, isDoubtful])
})

test.each([
  ['四', '个号', true],
  ['04', '个号', false],
  ['4', '个', false],
])('%s%s一百 alone', (number, marker, isDoubtful) =>
  expect(doubts(holdsCountLikeNumber, `号码〈${number}〉 介词〈${marker}〉 金额〈100〉`)).toEqual([isDoubtful]),
)

test('虎四个号各10 counts the numbers of the sign', () =>
  expect(doubts(holdsCountLikeNumber, '生肖〈虎〉 介词〈个号〉 金额〈10〉')).toEqual([false]))

const POOL_OF_FIVE = '号码〈11〉 噪声〈 〉 号码〈12〉 噪声〈 〉 号码〈13〉 噪声〈 〉 号码〈14〉 噪声〈 〉 号码〈15〉'

test.each([
  [`玩法〈三中三〉 号码〈01〉 噪声〈.〉 号码〈02〉 噪声〈 〉 号码〈4〉 噪声〈组〉 金额〈20〉`, true],
  [`玩法〈三中三〉 号码〈01〉 噪声〈.〉 号码〈02〉 噪声〈.〉 号码〈14〉 噪声〈组〉 金额〈20〉`, false], // the price of the group
  [`玩法〈三中三〉 号码〈01〉 噪声〈.〉 号码〈02〉 噪声〈 〉 期数〈4〉 噪声〈组〉 金额〈20〉`, false], // known as a count
  [`玩法〈二中二〉 号码〈44〉 噪声〈 〉 号码〈38〉 噪声〈组〉 金额〈20〉`, false], // 44 alone makes no groups
  [`玩法〈二中二〉 ${POOL_OF_FIVE} 噪声〈 〉 号码〈10〉 噪声〈组〉 金额〈20〉`, true],
])('a number may count the groups: %s', (note, isDoubtful) =>
  expect(doubts(holdsCountOfGroups, note)).toEqual([isDoubtful]),
)
