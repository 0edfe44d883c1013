import { describe, expect, test } from 'vitest'
import { normalizedText } from '../scan-text'
import { cutFrom, told, written } from '../tokens-for-tests'
import { singleAttributeHasSelectionRole, specialNumberAmountRelationEvidence } from './special-number-relations'

describe('a number for 特码', () => {
  test.each([
    ['05特10', '', '号码〈05〉 玩法 特码〈特〉 金额〈10〉'],
    ['5 特号20斤，', '', '号码 05〈5〉 玩法 特码〈特号〉 金额〈20〉 单位〈斤〉'],
    ['05特五十', '', '号码〈05〉 玩法 特码〈特〉 金额 50〈五十〉'],
    ['05特10、06', '', '号码〈05〉 玩法 特码〈特〉 金额〈10〉'],
    ['05特10。06', '', '号码〈05〉 玩法 特码〈特〉 金额〈10〉'],
    ['05特\n10', '', '号码〈05〉 玩法 特码〈特〉 金额〈10〉'],
    ['05特\n12 24各10', '', ''], // 12 begins the list below
    ['05特码10\n06各5', '', '号码〈05〉 玩法〈特码〉 金额〈10〉'],
    ['05特码10 06各5', '', ''], // 10 may belong to the list
    ['50特10', '', ''],
    ['00特10', '', ''],
    ['105特10', '', ''],
    ['01各20特18', '', ''], // 20 is a price
    ['鼠20\n特18', '', ''],
    ['05特10a', '', ''],
    ['05特0', '', ''],
    ['05特肖10', '', ''],
    ['05特07', '', ''], // nobody stakes 07
    ['166期 01 02 03 04 05 06特27', '', ''], // a draw result
    ['01 02 03 04 05 06 08特27', '', '号码〈08〉 玩法 特码〈特〉 金额〈27〉'],
    ['01 02 03 04 05 06特50', '', '号码〈06〉 玩法 特码〈特〉 金额〈50〉'],
    ['05特10', '号码〈05〉', ''],
  ])('%s', (message, note, expected) => {
    const found = specialNumberAmountRelationEvidence(message, normalizedText(message), written(note, message))
    expect(told(cutFrom(message, found))).toBe(expected)
  })
})

describe('an attribute of one character', () => {
  test.each([
    ['金', '金各10', '', true],
    ['金', '各10金', '', true],
    ['金', '金额10', '', false],
    ['金', '买金10', '', false],
    ['金', '金子各10', '', false],
    ['金', '01各10金', '号码〈01〉', false], // the price belongs to the number
    ['大', '大各10', '', false], // size and parity count together only
    ['大', '大单各10', '属性〈单〉', true],
    ['单', '大 的单各10', '属性〈大〉', true],
    ['单', '大，单各10', '属性〈大〉', false],
  ])('%s in %s', (attribute, message, note, expected) => {
    const start = message.indexOf(attribute)
    expect(singleAttributeHasSelectionRole(message, start, start + 1, written(note, message))).toBe(expected)
  })
})
