/*
 * Runs conditions that guard the layouts on short notes, which messageOf turns into messages, and
 * compares each answer with the expected one. In a note the kind of a token stands before its
 * bracketed text.
 */
import { expect, test } from 'vitest'
import * as conditions from './conditions'
import { messageOf } from './messages-for-tests'

/**
 * Carries the knowledge id that hasPriceBoundaryCandidate requires, so its failing rows fail for
 * another reason: a single amount, or a 期数 token.
 */
const BRACKET = '噪声〈(〉{ontology.boundary.group}'

/**
 * A zero amount counts as a second price for the first condition, but not for the second, which
 * takes positive amounts alone.
 */
const { hasPriceBoundaryCandidate, hasSeveralPricesForSingles, hasNoHeadingLine } = conditions
const { hasNumbersPricedOverLines, takesFixedGroups } = conditions

// For each condition a message that it takes, and others that fail by one trait.
test.each<[conditions.MessageCondition, string, boolean]>([
  [hasPriceBoundaryCandidate, `${BRACKET} 号码〈01〉 金额〈10〉 号码〈02〉 金额 0〈零〉`, true],
  [hasPriceBoundaryCandidate, `${BRACKET} 号码〈01〉 金额〈10〉`, false],
  [hasPriceBoundaryCandidate, `${BRACKET} 号码〈01〉 金额〈10〉 号码〈02〉 金额〈20〉 期数〈共4〉`, false],

  [hasSeveralPricesForSingles, '玩法〈平特一肖〉 生肖〈鼠〉 金额〈10〉 生肖〈牛〉 金额〈20〉', true],
  [hasSeveralPricesForSingles, '玩法〈平特一肖〉 生肖〈鼠〉 金额〈10〉 生肖〈牛〉 金额〈0〉', false],
  [hasSeveralPricesForSingles, '玩法〈二连肖〉 生肖〈鼠〉 金额〈10〉 生肖〈牛〉 金额〈20〉', false],

  [hasNoHeadingLine, '玩法〈特码〉 号码〈01〉 噪声〈\n〉 号码〈02〉', true],
  [hasNoHeadingLine, '玩法〈特码〉 噪声〈\n〉 号码〈01〉 金额〈10〉', false],

  [hasNumbersPricedOverLines, '玩法〈特码〉 号码〈01〉 金额〈10〉 噪声〈\n〉 号码〈02〉 金额〈20〉', true],
  [hasNumbersPricedOverLines, '号码〈01〉 金额〈10〉 号码〈02〉 金额〈20〉', false],
  [hasNumbersPricedOverLines, '号码〈01〉 金额〈10〉 噪声〈\n〉 生肖〈鼠〉 金额〈20〉', false],
  [hasNumbersPricedOverLines, '号码〈01〉 金额〈10〉 噪声〈\n〉 玩法〈特码〉 号码〈02〉 金额〈20〉', false],

  [takesFixedGroups, '玩法〈三中三〉', true],
  [takesFixedGroups, '玩法〈特码〉', false],
  [takesFixedGroups, '玩法〈三中三〉 玩法〈三中三〉', false],
])('%o %s: %s', (condition, note, holds) => expect(condition(messageOf(note))).toBe(holds))
