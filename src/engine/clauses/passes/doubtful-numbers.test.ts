import { expect, test } from 'vitest'
import type { ClauseMessage } from '../clause-message'
import type { SemanticClause } from '../clause-scope'
import { clausesOf } from './clauses-for-tests'
import { holdsAnnouncedPrice, holdsLeadingPrice, holdsNumberInPrice, holdsNumberSpokenOf } from './doubtful-numbers'

const EACH = '介词〈各〉 金额〈20〉'
const PAIR = '介词〈号〉 金额〈30〉'

/** Which clauses are doubtful, in their order. */
const doubts = (
  isDoubtful: (message: ClauseMessage, clause: SemanticClause) => boolean,
  ...notes: readonly string[]
): readonly boolean[] => {
  const { message, model } = clausesOf(...notes)
  return model.clauses.map((clause) => isDoubtful(message, clause))
}

test.each([
  ['50.24', [true, true]],
  ['50.5', [false, false]],
])('a price of %s before 号30', (amount, expected) => {
  expect(
    doubts(holdsNumberInPrice, `号码〈12〉 介词〈号〉 金额〈${amount}〉`, '~噪声〈号〉', `号码〈30〉 ${PAIR}`),
  ).toEqual(expected)
})

test.each([
  [`介词〈各〉 号码〈10〉 噪声〈 〉 号码〈01〉 ${EACH}`, true],
  [`介词〈各〉 号码〈10〉 噪声〈,〉 号码〈01〉 ${EACH}`, false],
  [`介词〈各〉 号码〈12〉 噪声〈 〉 号码〈01〉 ${EACH}`, false],
  [`号码〈10〉 噪声〈 〉 号码〈01〉 ${EACH}`, false],
])('a price may lead the list: %s', (note, isDoubtful) => expect(doubts(holdsLeadingPrice, note)).toEqual([isDoubtful]))

test.each([
  [`号码〈49〉 噪声〈封了〉 噪声〈 〉 号码〈12〉 ${EACH}`, true],
  [`号码〈49〉 噪声〈 〉 噪声〈封了〉 噪声〈 〉 号码〈12〉 ${EACH}`, false],
  [`号码〈12〉 ${EACH}`, false],
])('words may speak of the number before them: %s', (note, isDoubtful) =>
  expect(doubts(holdsNumberSpokenOf, note)).toEqual([isDoubtful]),
)

test.each([
  [[`号码〈01〉 ${EACH}`, '~噪声〈：〉', '号码〈04〉'], true],
  [[`号码〈01〉 ${EACH}`, '~噪声〈：〉', `号码〈04〉 ${EACH}`], false],
  [[`号码〈01〉 ${EACH}`, '~噪声〈：\n〉', '号码〈04〉'], false],
])('a price may announce what follows: %j', (notes, isDoubtful) =>
  expect(doubts(holdsAnnouncedPrice, ...notes)[0]).toBe(isDoubtful),
)
