/*
 * Settles bets written as short strings, such as "特码 49", against one shared draw and checks the
 * win flag, the refusals and the outcomes of 三中二. The helper `evaluate` splits a bet into play and
 * selections and hands it to the matching evaluator, so the case tables need only text. The last
 * test calls its evaluator directly, because the helper's return type exposes nothing but `win`.
 */
import { expect, test } from 'vitest'
import {
  type Draw,
  evaluateLinkedTails,
  evaluateLinkedZodiacs,
  evaluateNotIn,
  evaluatePingMa,
  evaluatePingMaCombination,
  evaluatePingTeZodiacs,
  evaluateSixZodiacSpecial,
  evaluateSpecialZodiacs,
  evaluateTail,
  evaluateTeChuan,
  evaluateTeMa,
  evaluateZhengMaTe,
} from './draw-evaluators'

/** 马 蛇 龙 兔 虎 牛, and as special number 马, green, big and odd. */
const DRAW: Draw = ['01', 2, ' 3', '04', '05', '30', '49']

/** 特码 49: the play and its selections. */
function evaluate(bet: string, draw = DRAW): { readonly win: boolean } {
  // A bare play such as "平码" leaves no selections, and `first` then falls back to an empty string.
  // A name that matches no branch ends at the combination evaluator, which is why 平码组合 is refused
  // with that evaluator's message.
  const [play = '', ...selections] = bet.split(' ')
  const [first = ''] = selections
  if (play === '特码') return evaluateTeMa(first, draw)
  if (play === '平码') return evaluatePingMa(selections, draw)
  if (play === '正码特') return evaluateZhengMaTe(selections, draw)
  if (play === '特串') return evaluateTeChuan(selections, draw)
  if (play === '平特') return evaluatePingTeZodiacs(selections, draw)
  if (play === '特肖') return evaluateSpecialZodiacs(selections, draw)
  if (play === '六肖中特') return evaluateSixZodiacSpecial(selections, draw)
  if (play === '平尾') return evaluateTail(first, draw)
  if (play.includes('连肖')) return evaluateLinkedZodiacs(play, selections, draw)
  if (play.includes('连尾')) return evaluateLinkedTails(play, selections, draw)
  if (play.endsWith('不中')) return evaluateNotIn(play, selections, draw)
  return evaluatePingMaCombination(play, selections, draw)
}

// 平尾 9 wins through the special number 49 alone, since tails look at all seven numbers, while 平码
// 49 loses because the special number is left out there.
test.each([
  ['特码 49', true],
  ['特码 1', false],
  ['平码 5 05', true], // each mention is a bet
  ['平码 49', false],
  ['平码', false],
  ['正码特 49 10', true],
  ['特串 49 1', true],
  ['特串 1 2', false],
  ['特串 49 10', false],
  ['平特 羊 牛', true],
  ['平特 羊', false],
  ['特肖 羊 马', true],
  ['特肖 牛', false],
  ['六肖中特 鼠 牛 虎 兔 龙 马', true],
  ['六肖中特 鼠 牛 虎 兔 龙 蛇', false],
  ['二连肖 马 牛', true],
  ['二连肖带主肖 虎 牛', true], // the main zodiac is a matter of odds
  ['三连肖 马 牛 羊', false],
  ['二中二 1 30', true],
  ['二中二 1 49', false],
  ['三中三 1 2 3', true],
  ['三中二 1 2 10', true],
  ['三中二全中 1 2 10', false],
  ['平尾 0', true],
  ['平尾 9', true],
  ['平尾 7', false],
  ['连尾 0 9', true],
  ['二连尾带零尾 0 7', false],
  ['五不中 10 11 12 13 14', true],
  ['五不中 10 11 12 13 49', false],
])('%s wins: %s', (bet, wins) => expect(evaluate(bet).win).toBe(wins))

// 007 fails because a number may have at most two digits; 7 and 07 both become 07 and so count as
// a repeat.
test.each([
  ['特码 50', '选择号码必须是01–49范围内的不重复号码'],
  ['平码 007', '选择号码必须是01–49范围内的号码'],
  ['正码特 7 07', '选择号码必须是01–49范围内的不重复号码'],
  ['正码特', '正码特至少需要1个号码'],
  ['特串 1 2 3', '该玩法必须选择2个号码'],
  ['平特 白马', '生肖选择项必须是十二生肖中的不重复值'],
  ['二连肖 马 马', '生肖选择项必须是十二生肖中的不重复值'],
  ['特肖', '生肖选择项必须是十二生肖中的不重复值'],
  ['六肖中特 鼠 牛 虎 兔 龙', '六肖中特必须选择6个生肖'],
  ['六连肖 鼠', '该玩法不是已确认的连肖玩法'],
  ['二连肖带主肖 马', '二连肖带主肖必须选择2个生肖'],
  ['二连肖 马 牛 虎', '二连肖必须选择2个生肖'],
  ['三中三 1 2', '三中三必须选择3个号码'],
  ['平码组合 1 2', '该玩法不是已确认的平码组合玩法'],
  ['平尾 12', '尾数必须是0–9范围内的不重复数字'],
  ['连尾 1 1', '尾数必须是0–9范围内的不重复数字'],
  ['二连尾', '至少需要1个尾数；连尾必须选择2个尾数'],
  ['五不中 1 2 3 4', '五不中必须选择5个号码'],
])('%s: %s', (bet, refusal) => expect(() => evaluate(bet)).toThrow(new Error(refusal)))

// Six numbers, eight numbers, 7 repeated as 07, and a last entry that is not one or two plain
// digits.
test.each([
  [['1', '2', '3', '4', '5', '6']],
  [['1', '2', '3', '4', '5', '6', '7', '8']],
  [['1', '2', '3', '4', '5', '7', '07']],
  [['1', '2', '3', '4', '5', '6', '7.0']],
])('%j is no draw', (draw) => {
  // The selection 7 is valid in itself, so the error can come only from the draw.
  expect(() => evaluate('特码 7', draw)).toThrow(new Error('开奖数据必须是7个不重复的01–49号码'))
})

test('三中二 pays two hits and three hits apart', () => {
  const outcome = (numbers: string[]) => evaluatePingMaCombination('三中二', numbers, DRAW).outcome
  expect([outcome(['1', '2', '3']), outcome(['1', '2', '10']), outcome(['1', '10', '11'])]).toEqual([
    '全中',
    '中二',
    '未中奖',
  ])
})
