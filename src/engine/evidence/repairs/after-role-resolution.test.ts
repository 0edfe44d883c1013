/*
 * Tests the repairs on tokens written as notes: the kind, an optional normalized value, the raw
 * text in 〈〉 and knowledge ids in {}. The text to scan is put together from the same tokens, so
 * their places fit it. Each table takes one repair and sets a case where it acts beside close
 * neighbours where it must not.
 */
import { expect, test } from 'vitest'
import { setUpScan } from '../scan-setup'
import { textOf, told, written } from '../tokens-for-tests'
import { afterRoleResolution } from './after-role-resolution'

const read = (note: string): string => {
  const tokens = written(note)
  return told(afterRoleResolution(tokens, setUpScan(textOf(tokens))))
}
/**
 * The expected side has no ids in braces, so they are cut from the note before it serves as its
 * own expectation.
 */
const unchanged = (note: string): [string, string] => [note, note.replace(/\{.*?\}/gu, '')]

const each = (raw: string) => `介词〈${raw}〉{pricing.per-selection}`
const PRICE = `${each('各')} 金额〈5〉`
const SYSTEM = '噪声〈复式〉{grouping.system-combination}'
const NUMBERS = '号码〈01〉 噪声〈.〉 号码〈02〉 噪声〈.〉 号码〈03〉'

// The label stays a play when the 复式 is missing, when two plays could govern the list, or when an
// amount stands before the label.
test.each([
  [`玩法〈二中二〉 ${SYSTEM} 生肖〈鼠〉 玩法〈号码〉 ${NUMBERS} ${PRICE}`, '噪声〈号码〉'],
  [`玩法〈二中二〉 生肖〈鼠〉 玩法〈号码〉 ${NUMBERS} ${PRICE}`, '玩法〈号码〉'],
  [`玩法〈二中二〉 玩法〈三中三〉 ${SYSTEM} 生肖〈鼠〉 玩法〈号码〉 ${NUMBERS} ${PRICE}`, '玩法〈号码〉'],
  [`玩法〈二中二〉 ${SYSTEM} 生肖〈鼠〉 ${PRICE} 玩法〈号码〉 ${NUMBERS} ${PRICE}`, '玩法〈号码〉'],
])('the label of a number list: %s', (note, label) => expect(read(note)).toContain(label))

// The unchanged cases each break one condition: ， is no strong end, 50 is above 49, no price
// follows, or two amounts stand in a row.
test.each<readonly [note: string, expected: string]>([
  [
    `号码〈01〉 ${each('各')} 噪声〈。〉 金额 5〈05〉 ${PRICE}`,
    '号码〈01〉 介词〈各〉 噪声〈。〉 号码〈05〉 介词〈各〉 金额〈5〉',
  ],
  ...[
    `号码〈01〉 ${each('各')} 噪声〈，〉 金额 5〈05〉 ${PRICE}`,
    `号码〈01〉 ${each('各')} 噪声〈。〉 金额〈50〉 ${PRICE}`,
    `号码〈01〉 ${each('各')} 噪声〈。〉 金额 5〈05〉`,
    `号码〈01〉 ${each('各')} 噪声〈。〉 金额 5〈05〉 ${PRICE} 噪声〈 〉 金额〈6〉`,
  ].map(unchanged),
])('a number behind an order without a price: %s', (note, expected) => expect(read(note)).toBe(expected))

const THREE = '生肖〈鼠〉 生肖〈牛〉 生肖〈虎〉'

// In the third case 兔 belongs to an order that has its price, so three signs are counted and not
// four. In the last, three signs do not fit 六.
test.each([
  [
    `${THREE} 噪声〈三〉 玩法 特肖〈肖〉 ${each('各号')} 金额〈5〉`,
    `${THREE} 噪声 zodiac-selection-label〈三〉 噪声 zodiac-selection-label〈肖〉 介词〈各号〉 金额〈5〉`,
  ],
  [
    `${THREE} ${THREE} 玩法〈六肖中特〉 ${each('各数')} 金额〈5〉`,
    `${THREE} ${THREE} 噪声 zodiac-selection-label〈六肖中特〉 介词〈各数〉 金额〈5〉`,
  ],
  [
    `生肖〈兔〉 ${PRICE} 噪声〈，〉 ${THREE} 玩法 三连肖〈三肖〉 ${each('各数')} 金额〈5〉`,
    `生肖〈兔〉 介词〈各〉 金额〈5〉 噪声〈，〉 ${THREE} 噪声 zodiac-selection-label〈三肖〉 介词〈各数〉 金额〈5〉`,
  ],
  unchanged(`${THREE} 玩法〈六肖中特〉 ${each('各数')} 金额〈5〉`),
])('a count of signs: %s', (note, expected) => expect(read(note)).toBe(expected))

test.each([
  [`噪声〈大的〉 噪声〈 〉 ${each('各号')} 金额〈5〉`, '属性 大数〈大的〉'],
  [`属性〈红波〉 噪声〈单〉{ontology.attribute.short} ${PRICE}`, '属性 单数〈单〉'],
  [`噪声〈单〉{ontology.attribute.short} ${PRICE}`, '噪声〈单〉'],
  [`噪声〈大的〉 ${each('各号')}`, '噪声〈大的〉'],
])('a short attribute: %s', (note, attribute) => expect(read(note)).toContain(attribute))
