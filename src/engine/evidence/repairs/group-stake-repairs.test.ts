/*
 * Checks which bare numbers become amounts when bracketed or priced groups stand beside a play.
 * Each case writes its tokens as a note, runs the repairs on the text they spell, and compares
 * only the tokens that changed. The three tables cover one price behind the play, a price in
 * brackets behind each group, and a stake directly behind each bracketed group.
 */
import { expect, test } from 'vitest'
import { setUpScan } from '../scan-setup'
import { textOf, toldWithKnowledge, written } from '../tokens-for-tests'
import { groupStakeRepairs } from './group-stake-repairs'

/** What the repairs change in some tokens, brackets aside. */
function stakes(note: string): string {
  const tokens = written(note)
  const repaired = groupStakeRepairs(tokens, setUpScan(textOf(tokens)))
  // Compares by object identity: a token that no repair replaced is still the same object and
  // drops out, so an empty string means that no number was repriced.
  return toldWithKnowledge(repaired.filter((token) => token.kind !== '噪声' && !tokens.includes(token)))
}

const numbers = (...values: readonly string[]) => values.map((value) => `号码〈${value}〉`).join(' 噪声〈.〉 ')
const bracketed = (...values: readonly string[]) => `噪声〈(〉 ${numbers(...values)} 噪声〈)〉`
const FIRST = bracketed('01', '02', '03')
const SECOND = bracketed('04', '05', '06')

// A single flaw leaves the price a number: other text before the groups, a unit behind the price,
// too few groups, mixed brackets or a second group play. In 04, 05, 5 the count of three is right,
// so the check on the values has to refuse it.
test.each([
  [
    `${FIRST} 噪声〈\n〉 ${SECOND} 玩法〈三中三〉 号码〈10〉`,
    '金额〈10〉{ontology.amount.postfix-sealed-fixed-source}',
  ],
  [`噪声〈好〉 ${FIRST} ${SECOND} 玩法〈三中三〉 号码〈10〉`, ''],
  [`${FIRST} ${SECOND} 玩法〈三中三〉 号码〈10〉 单位〈元〉`, ''],
  [`${FIRST} 玩法〈三中三〉 号码〈10〉`, ''],
  [`${FIRST} ${bracketed('04', '05')} 玩法〈三中三〉 号码〈10〉`, ''],
  [`${FIRST} ${bracketed('04', '05', '5')} 玩法〈三中三〉 号码〈10〉`, ''],
  [`${FIRST} ${SECOND.replace('(', '（')} 玩法〈三中三〉 号码〈10〉`, ''],
  [`${FIRST} ${SECOND} 玩法〈三中三〉 号码〈10〉 噪声〈\n〉 玩法〈二中二〉`, ''],
])('one price behind the play: %s', (note, expected) => expect(stakes(note)).toBe(expected))

const inBrackets = (price: string) => `噪声〈（〉 号码〈${price}〉 噪声〈）〉`
const WRAPPED = '{ontology.amount.repeated-fixed-group-parenthesized}'

test.each([
  [
    `玩法〈三中三〉 ${numbers('01', '02', '03')} ${inBrackets('10')} ${numbers('04', '05', '06')} ${inBrackets('20')}`,
    `金额〈10〉${WRAPPED} 金额〈20〉${WRAPPED}`,
  ],
  [`玩法〈二连肖〉 生肖〈鼠〉 生肖〈牛〉 ${inBrackets('05')}`, `金额 5〈05〉${WRAPPED}`],
  [`玩法〈二连肖〉 生肖〈鼠〉 生肖〈牛〉 ${inBrackets('10')} 生肖〈虎〉 ${inBrackets('20')}`, ''],
  [`玩法〈二连肖〉 生肖〈鼠〉 生肖〈鼠〉 ${inBrackets('10')}`, ''],
  [`玩法〈二连肖〉 号码〈01〉 号码〈02〉 ${inBrackets('10')}`, ''],
  [`生肖〈鼠〉 生肖〈牛〉 ${inBrackets('10')} 玩法〈二连肖〉`, ''],
])('a price in brackets behind each group: %s', (note, expected) => expect(stakes(note)).toBe(expected))

const SEALED = '{ontology.amount.sealed-fixed-source-group-stake}'

// Groups are judged one by one here: the incomplete 04, 05 leaves its 20 alone, yet the 10 behind
// the full group still becomes an amount.
test.each([
  [`玩法〈三中三〉 ${FIRST} 号码〈10〉 ${SECOND} 号码〈05〉`, `金额〈10〉${SEALED} 金额 5〈05〉${SEALED}`],
  [`玩法〈三中三〉 ${FIRST} 号码〈10〉 ${bracketed('04', '05')} 号码〈20〉`, `金额〈10〉${SEALED}`],
  [`玩法〈三中三〉 ${FIRST.replace('噪声〈)〉', '生肖〈鼠〉 噪声〈)〉')} 号码〈10〉`, ''],
  [`玩法〈三中三〉 ${FIRST.replace('(', '（')} 号码〈10〉`, ''],
  [`${FIRST} 号码〈10〉 玩法〈三中三〉`, ''],
])('a stake behind each group: %s', (note, expected) => expect(stakes(note)).toBe(expected))
