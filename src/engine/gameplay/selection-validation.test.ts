/*
 * Runs plays with written selections through the check and compares the messages, joined in the
 * order in which they are told. An empty text stands for no errors.
 */
import { expect, test } from 'vitest'
import { validateGameplaySelections } from './selection-validation'

// 7 and 07 are one number, since both are padded to two digits before they are compared. 007 fails
// because one leading zero is the most allowed, and ０７ because only ASCII digits match.
test.each([
  // play, selections, the same as they are checked, errors
  ['二中二', '12 7', '07 12', ''],
  ['二中二', '7 07', '07 07', '号码不得重复'],
  ['5不中', '01 02 03 04', '01 02 03 04', '五不中必须选择5个号码'],
  ['特码', '50', '50', '号码必须在01–49范围内'],
  ['特码', '0', '00', '号码必须在01–49范围内'],
  ['特码', '007', '007', '号码必须在01–49范围内'],
  ['特码', '０７', '０７', '号码必须在01–49范围内'],
  ['特串', '01', '01', '该玩法必须选择2个号码'],
  ['平码', '', '', '该玩法至少需要1个号码'],
  ['平码', '49 10 1', '01 10 49', ''],
  ['平尾', '3 0 9', '3 0 9', ''],
  ['连尾', '', '', '至少需要1个尾数；连尾必须选择2个尾数'],
  ['三连尾', '1 1 10', '1 1 10', '尾数必须是0–9；尾数不得重复'],
  ['六肖中特', '鼠 牛 虎 兔 龙 蛇', '鼠 牛 虎 兔 龙 蛇', ''],
  ['六肖中特', '鼠 鼠 龍', '鼠 鼠 龍', '六肖中特必须选择6个生肖；六肖中特生肖不得重复；六肖中特选择项必须是生肖'],
  ['包红波', '随便', '', ''], // the play itself says what is bet on
  ['二连肖', '鼠 牛', '鼠 牛', '该玩法的选择结构仍待确认'],
  ['平尾零尾', '0', '0', '该玩法的选择结构仍待确认'],
  ['特碰', '01 02', '01 02', '该玩法已按用户要求忽略'],
  ['平特', '鼠', '鼠', '玩法不在当前词典中'],
])('%s "%s"', (play, selections, normalized, errors) => {
  // Splitting an empty text gives one empty string; the filter turns that into an empty list.
  const result = validateGameplaySelections(play, selections.split(' ').filter(Boolean))
  expect(result.normalizedSelections.join(' ')).toBe(normalized)
  expect(result.errors.join('；')).toBe(errors)
  expect(result.valid).toBe(errors === '')
})
