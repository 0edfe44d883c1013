import { expect, test } from 'vitest'
import { written } from '../tokens-for-tests'
import { resolveSemanticCapabilityTerminalAmountRelations } from './not-in-amounts'

const numbers = (text: string): string =>
  text
    .split(' ')
    .map((number) => `号码〈${number}〉`)
    .join(' 噪声〈 〉 ')

/** The price of every play that has one. */
const prices = (note: string): string => {
  const tokens = written(note)
  const relations = resolveSemanticCapabilityTerminalAmountRelations(tokens)
  return relations.map(({ amount }) => amount.raw).join(' ')
}

const FIVE = numbers('01 02 03 04 05')
const EACH = '介词〈各〉{pricing.per-selection}'

test.each([
  [`玩法〈三中三〉 ${numbers('01 02 03')} 号码〈100〉`, ''],
  [`${FIVE} 玩法〈五不中〉 噪声〈 〉 号码〈10〉`, '10'],
  [`${FIVE} 玩法〈五不中〉 号码〈10〉 ${FIVE} 玩法〈五不中〉 号码〈20〉`, '10 20'],
  [`玩法〈特码〉 ${FIVE} 玩法〈五不中〉 号码〈10〉`, ''], // they are those of 特码
  [`${FIVE} 玩法〈五不中〉 ${numbers('06 07 08 09 10')} ${EACH} 金额〈20〉`, ''], // 06 begins the next group
])('%s', (note, expected) => expect(prices(note)).toBe(expected))
