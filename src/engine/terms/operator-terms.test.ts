import { expect, test } from 'vitest'
import { textOf, written } from '../evidence/tokens-for-tests'
import { priceTermOn, type TermPass } from './canonical-term'
import { ascendingNumberRanges, invalidNumberRanges, joinedTails, parallelOperators } from './operator-terms'

/** What a pass finds, each with the text that says so; every 各 prices the selections. */
function valuesOf(pass: TermPass, note: string): string {
  const tokens = written(note)
  const text = textOf(tokens)
  const terms = tokens
    .filter(({ kind, raw }) => kind === '介词' && raw.includes('各'))
    .map((marker, place) => ({ termId: `canonical-${place + 1}`, ...priceTermOn([marker], 'per-selection') }))
  return pass(tokens, terms)
    .map(({ canonicalValue, sourceRange }) => `${canonicalValue}〈${text.slice(sourceRange.start, sourceRange.end)}〉`)
    .join(' ')
}

const RANGE = '介词 inclusive-range〈到〉{ontology.selection.number-range}'

test.each([
  [ascendingNumberRanges, `号码〈05〉 ${RANGE} 号码〈10〉`, 'inclusive-ascending-range〈到〉'],
  [ascendingNumberRanges, `号码〈10〉 ${RANGE} 号码〈05〉`, ''],
  [ascendingNumberRanges, `号码〈9〉 ${RANGE} 号码〈10〉`, 'inclusive-ascending-range〈到〉'],
  [ascendingNumberRanges, `${RANGE} 号码〈05〉`, ''],
  [
    invalidNumberRanges,
    '号码〈10〉 介词 invalid-inclusive-range〈到〉{ontology.selection.number-range.invalid} 号码〈05〉',
    'invalid-inclusive-range〈到〉',
  ],
])('%o: %s', (pass, note, values) => expect(valuesOf(pass, note)).toBe(values))

// What is joined shares one price, so the table tells for each message whether the price is shared.
test.each([
  ['号码〈01〉 噪声〈加〉 号码〈02〉 介词〈各〉 金额〈10〉', true],
  ['号码〈01〉 噪声〈加〉 号码〈02〉 金额〈10〉', false],
  ['号码〈01〉 噪声〈加〉 号码〈02〉 介词〈各〉 金额〈10〉 金额〈20〉', false],
  ['号码〈01〉 噪声〈加〉 号码〈02〉 介词〈各〉 噪声〈=〉 金额〈10〉', false],
  ['号码〈01〉 金额〈5〉 噪声〈+〉 号码〈02〉 介词〈各〉 金额〈10〉', false],
  ['生肖〈鼠〉 噪声〈和〉 生肖〈牛〉 介词〈各〉 金额〈10〉', true],
  ['号码〈01〉 噪声〈和〉 生肖〈牛〉 介词〈各〉 金额〈10〉', false],

  // The price may stand before the selections, on the same line.
  ['介词〈各〉 金额〈10〉 噪声〈 〉 号码〈01〉 噪声〈加〉 号码〈02〉', true],
  ['介词〈各〉 金额〈10〉 噪声〈\n〉 号码〈01〉 噪声〈加〉 号码〈02〉', false],

  // The play must take single numbers: the heading right before, else whatever stands in the line or sentence.
  ['玩法〈特码〉 噪声〈：〉 号码〈01〉 噪声〈加〉 号码〈02〉 介词〈各〉 金额〈10〉', true],
  ['玩法〈三中三〉 号码〈01〉 噪声〈加〉 号码〈02〉 介词〈各〉 金额〈10〉', false],
  ['玩法〈三中三〉 噪声〈\n〉 号码〈01〉 噪声〈加〉 号码〈02〉 介词〈各〉 金额〈10〉', false],
  ['玩法〈三中三〉 噪声〈。〉 号码〈01〉 噪声〈加〉 号码〈02〉 介词〈各〉 金额〈10〉', true],
  ['玩法〈三中三〉 金额〈5〉 号码〈01〉 噪声〈加〉 号码〈02〉 介词〈各〉 金额〈10〉', true],
  ['号码〈01〉 噪声〈加〉 号码〈02〉 介词〈各〉 金额〈10〉 玩法〈三中三〉', false],
  ['玩法〈特码〉 号码〈01〉 噪声〈加〉 号码〈02〉 介词〈各〉 金额〈10〉 玩法〈三中三〉', true],

  // Tails are joined where their numbers are meant.
  ['属性〈3尾〉 噪声〈加〉 属性〈5尾〉 介词〈各〉 金额〈10〉', false],
  ['属性〈3尾〉 噪声〈加〉 属性〈5尾〉 介词〈各数〉 金额〈10〉', true],
  ['号码〈01〉 噪声〈加〉 号码 03〈3〉 属性〈5尾〉 介词〈各〉 金额〈10〉', true],
  ['号码〈01〉 噪声〈加〉 属性 3尾〈3〉 属性 5尾〈5〉 噪声〈尾〉 介词〈各数〉 金额〈10〉', true],
  ['号码〈01〉 噪声〈加〉 号码〈12〉 属性 3尾〈3〉 属性 5尾〈5〉 噪声〈尾〉 介词〈各〉 金额〈10〉', false],
])('%s', (note, isShared) => expect(valuesOf(parallelOperators, note) !== '').toBe(isShared))

const TAILS = '属性 3尾〈3〉{structure.compact-multiple-tails} 属性 5尾〈5〉{structure.compact-multiple-tails}'

test.each([
  [`${TAILS} 噪声〈尾〉 介词〈各数〉 金额〈10〉`, 'parallel-union〈尾〉'],
  [`${TAILS} 噪声〈尾〉 介词〈各〉 金额〈10〉`, ''],
  ['属性 3尾〈3〉 属性 5尾〈5〉 噪声〈尾〉 介词〈各数〉 金额〈10〉', ''],
  ['属性 3尾〈3〉 属性 5尾〈5〉 噪声〈尾〉 介词〈数字各〉 金额〈10〉', 'parallel-union〈尾〉'],
  ['属性 3尾〈3〉 属性 5尾〈5〉 噪声〈尾数〉 介词〈各〉 金额〈10〉', 'parallel-union〈尾数〉'],
  ['属性 3尾〈3〉 噪声〈尾数〉 介词〈各〉 金额〈10〉', ''],
])('%s', (note, values) => expect(valuesOf(joinedTails, note)).toBe(values))
