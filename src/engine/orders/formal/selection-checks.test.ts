/*
 * Holds the checks of selections to the exact sentences that a user reads. Each row gives a check,
 * a bet written as the play and its selections with blanks between, and the refusal; an empty
 * refusal means that the check must pass.
 */
import { expect, test } from 'vitest'
import {
  groupOf,
  requireDistinctNumbers,
  requireDistinctTails,
  requireDistinctZodiacs,
  requireNumbers,
} from './selection-checks'

// Nothing is said of selections that the play takes.
test.each([
  [requireNumbers, '平码 5 05', ''], // each mention is a bet
  [requireNumbers, '平码 5 007', '选择号码必须是01–49范围内的号码'],
  [requireDistinctNumbers, '特码 49', ''],
  [requireDistinctNumbers, '特码 49 50', '选择号码必须是01–49范围内的不重复号码'],
  [requireDistinctNumbers, '正码特 7 07', '选择号码必须是01–49范围内的不重复号码'],
  [groupOf(requireDistinctNumbers, '号码', '该玩法'), '特串 49 1', ''],
  [groupOf(requireDistinctNumbers, '号码', '该玩法'), '特串 1 2 3', '该玩法必须选择2个号码'],
  [groupOf(requireDistinctNumbers, '号码'), '三中三 1 2', '三中三必须选择3个号码'],
  [groupOf(requireDistinctNumbers, '号码'), '五不中 1 2 3 4', '五不中必须选择5个号码'],
  [requireDistinctZodiacs, '平特 羊 牛', ''],
  [requireDistinctZodiacs, '平特 羊 白马', '生肖选择项必须是十二生肖中的不重复值'],
  [groupOf(requireDistinctZodiacs, '生肖'), '六肖中特 鼠 牛 虎 兔 龙', '六肖中特必须选择6个生肖'],
  [groupOf(requireDistinctZodiacs, '生肖'), '二连肖带主肖 虎 牛', ''],
  [groupOf(requireDistinctZodiacs, '生肖'), '二连肖 马 马', '生肖选择项必须是十二生肖中的不重复值'],
  [groupOf(requireDistinctZodiacs, '生肖'), '二连肖带主肖 马', '二连肖带主肖必须选择2个生肖'],
  [requireDistinctTails, '平尾 1 12', '尾数必须是0–9范围内的不重复数字'],
  [groupOf(requireDistinctTails, '尾数'), '连尾 1 1', '尾数必须是0–9范围内的不重复数字'],
  [groupOf(requireDistinctTails, '尾数'), '连尾 1 2 3', '连尾必须选择2个尾数'],
])('%o %s: %s', (check, bet, refusal) => {
  // 平尾 1 12 becomes the play 平尾 with the selections 1 and 12.
  const [play = '', ...selections] = bet.split(' ')
  const checked = () => check(play, selections)
  // An Error object makes the whole message count; a plain string would also match a longer
  // message that merely contains it.
  if (refusal) expect(checked).toThrow(new Error(refusal))
  else expect(checked).not.toThrow()
})
