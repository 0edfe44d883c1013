import { expect, test } from 'vitest'
import { doubts, EACH } from './doubts-for-tests'
import { holdsNumberSpokenOf, holdsTimeBeforeText } from './times-and-words'

test.each([
  [`号码〈49〉 噪声〈封了〉 噪声〈 〉 号码〈12〉 ${EACH}`, true],
  [`号码〈49〉 噪声〈 〉 噪声〈封了〉 噪声〈 〉 号码〈12〉 ${EACH}`, false],
  [`噪声〈昨晚开〉 号码〈12〉 噪声〈，〉 号码〈24〉 ${EACH}`, true],
  [`噪声〈老板〉 号码〈12〉 噪声〈，〉 号码〈24〉 ${EACH}`, false],
  [`号码〈12〉 ${EACH}`, false],
])('words may speak of the number beside them: %s', (note, isDoubtful) =>
  expect(doubts(holdsNumberSpokenOf, note)).toEqual([isDoubtful]),
)

test.each([
  [`号码〈20〉 噪声〈:〉 号码〈15〉 噪声〈: 〉 号码〈01〉 ${EACH}`, true],
  [`号码〈20〉 噪声〈:〉 号码〈15〉 噪声〈:〉 号码〈01〉 ${EACH}`, false],
  [`号码〈01〉 噪声〈.〉 号码〈20〉 噪声〈:〉 号码〈15〉 ${EACH}`, false],
  ['生肖〈虎〉 金额〈20〉 噪声〈:〉 噪声〈15〉 噪声〈: 〉 噪声〈好〉', true],
])('a time may stand before the order: %s', (note, isDoubtful) =>
  expect(doubts(holdsTimeBeforeText, note)).toEqual([isDoubtful]),
)
