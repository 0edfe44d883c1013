/*
 * Feeds hand-written token notes through the fixed-group price resolver and checks which tokens
 * come back changed. Each table row goes through `changes`, which builds the tokens, runs the
 * resolver and prints only the replaced ones, so an empty expectation means that nothing was
 * replaced.
 */
import { expect, test } from 'vitest'
import type { SemanticEvidence } from '../evidence-token'
import { textOf, told, written } from '../tokens-for-tests'
import { resolveFixedGroupPostfixPricing } from './fixed-group-prices'

const priced = (tokens: readonly SemanticEvidence[]) => resolveFixedGroupPostfixPricing(tokens, textOf(tokens))

/** What reads otherwise than before. */
const changes = (note: string): string => {
  const before = written(note)
  // Compares by identity and place, so the resolver must keep the token count and return untouched
  // tokens as the same objects.
  return told(priced(before).filter((token, place) => token !== before[place]))
}

const THREE = '号码〈01〉 号码〈02〉 号码〈03〉'
/**
 * Two numbers fill no group of three, so 04 becomes the price; with 06 added, 04 05 06 is a whole
 * group and the sign prices nothing.
 */
const NEXT = '号码〈04〉 噪声〈 〉 号码〈05〉'
const EACH_GROUP = '介词〈每组〉 金额〈10〉'

test.each([
  [`玩法〈三中三〉 ${THREE} 噪声〈=〉 号码〈100〉`, '介词 每组〈=〉 金额〈100〉'],
  [`玩法〈三中三〉 ${THREE} 噪声〈=〉 噪声〈 〉 金额 5.5〈5.50〉`, '介词 每组〈=〉 金额 5.5〈5.50〉'],
  [`玩法〈三中三〉 号码〈01〉 号码〈02〉 生肖〈鼠〉 噪声〈=〉 号码〈100〉`, ''],
  [`玩法〈三中三〉 ${THREE} ${THREE} 噪声〈=〉 号码〈100〉`, ''],
  [`玩法〈特码〉 号码〈01〉 噪声〈=〉 号码〈100〉`, ''],
  [`玩法〈二连肖〉 生肖〈鼠〉 生肖〈牛〉 噪声〈放〉 号码〈05〉`, '介词 每组〈放〉 金额 5〈05〉'],
  // Every line and every price begins a new group.
  [
    `玩法〈三中三〉 ${THREE} 噪声〈=〉 号码〈100〉 单位〈元〉 ${THREE} 噪声〈=〉 号码〈200〉`,
    '介词 每组〈=〉 金额〈100〉 介词 每组〈=〉 金额〈200〉',
  ],
  [`玩法〈三中三〉 ${THREE} 噪声〈\n〉 ${THREE} 噪声〈=〉 号码〈100〉`, '介词 每组〈=〉 金额〈100〉'],
  // The number behind the sign may be the next selection.
  [`玩法〈三中三〉 ${THREE} 噪声〈=〉 号码〈04〉 噪声〈/〉 号码〈05〉`, ''],
  [`玩法〈三中三〉 ${THREE} 噪声〈一〉 号码〈05〉`, ''],
  [`玩法〈三中三〉 ${THREE} 噪声〈一〉 号码〈100〉`, '介词 每组〈一〉 金额〈100〉'],
  [`玩法〈三中三〉 ${THREE} 噪声〈一〉 ${NEXT} 号码〈06〉 ${EACH_GROUP}`, ''],
  [`玩法〈三中三〉 ${THREE} 噪声〈一〉 ${NEXT} ${EACH_GROUP}`, '介词 每组〈一〉 金额 4〈04〉'],
  [`玩法〈三中三〉 ${THREE} 噪声〈一〉 ${NEXT} 玩法〈二中二〉 ${EACH_GROUP}`, ''],
])('%s', (note, expected) => expect(changes(note)).toBe(expected))
