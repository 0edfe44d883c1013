import { expect, test } from 'vitest'
import type { SemanticEvidence } from '../evidence-token'
import { type Scan, setUpScan } from '../scan-setup'
import { textOf, told, written } from '../tokens-for-tests'
import { amountsBehindWords, parallelPlus } from './parallel-plus'

type Repair = (tokens: readonly SemanticEvidence[], scan: Scan) => readonly SemanticEvidence[]

/** What a repair makes of some tokens; the others stay as they are. */
function changes(repair: Repair, note: string): string {
  const tokens = written(note)
  return told(repair(tokens, setUpScan(textOf(tokens))).filter((token) => !tokens.includes(token)))
}

const MIXTURE = '生肖〈鼠〉 噪声〈+〉 号码〈05〉'
const JOINED = '介词 加〈+〉'

test.each([
  [`玩法〈特码〉 ${MIXTURE}`, JOINED],
  [`玩法〈特码〉 ${MIXTURE} 噪声〈＋〉 号码〈07〉`, `${JOINED} 介词 加〈＋〉`],
  [`玩法〈特码〉 ${MIXTURE} 噪声〈+〉`, ''], // the last one joins nothing
  ['玩法〈特码〉 号码〈01〉 噪声〈+〉 号码〈05〉', ''],
  [`玩法〈特码〉 玩法〈三中三〉 ${MIXTURE}`, ''],
  [`玩法〈特肖〉 ${MIXTURE}`, ''],
  [`玩法〈特码〉 噪声〈\n〉 ${MIXTURE}`, JOINED],
  [`${MIXTURE} 噪声〈\n〉 玩法〈特码〉`, JOINED],
  [`玩法〈特码〉 噪声〈\n \n〉 ${MIXTURE}`, ''],
  [`玩法〈特码〉 噪声〈。〉 ${MIXTURE}`, ''],
  [`玩法〈三中三〉 噪声〈\n〉 玩法〈特码〉 ${MIXTURE}`, JOINED], // the play on the line goes first
])('a plus among zodiacs and numbers: %j', (note, expected) => expect(changes(parallelPlus, note)).toBe(expected))

const EACH = '介词〈各〉{pricing.per-selection}'
const QUANTITY = '介词〈一个〉{ontology.pricing.distributive-quantity}'

test.each([
  [`号码〈05〉 ${EACH} 噪声〈嗯〉 噪声〈 〉 号码〈10〉`, '金额〈10〉'],
  [`号码〈05〉 ${EACH} 噪声〈 〉 号码〈10〉`, ''],
  [`号码〈05〉 ${EACH} 噪声〈=〉 号码〈10〉`, ''],
  [`${EACH} 噪声〈嗯〉 号码〈10〉`, ''], // a price for nothing
  [`号码〈05〉 噪声〈\n〉 ${EACH} 噪声〈嗯〉 号码〈10〉`, ''],
  [`号码〈05〉 介词〈加〉{ontology.relation.parallel} 噪声〈嗯〉 号码〈10〉`, ''],
  [`号码〈05〉 ${QUANTITY} 噪声〈嗯〉 号码〈10〉`, '金额〈10〉'],
  [`号码〈05〉 金额〈20〉 单位〈元〉 ${QUANTITY} 噪声〈嗯〉 号码〈10〉`, ''],
  // The amount that has just been found has its quantity behind it.
  [`号码〈05〉 ${EACH} 噪声〈嗯〉 号码〈20〉 ${QUANTITY} 噪声〈嗯〉 号码〈10〉`, '金额〈20〉'],
])('a number behind marker and word: %j', (note, expected) => expect(changes(amountsBehindWords, note)).toBe(expected))
