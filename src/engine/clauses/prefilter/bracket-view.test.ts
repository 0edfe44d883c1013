/*
 * Sends each note through the prefilter and then asks which brackets still count. The facts are
 * reduced to one word: none without a delimiter, open with an unmatched opening, and pairs
 * otherwise.
 */
import { expect, test } from 'vitest'
import { messageOf } from '../messages-for-tests'
import { explicitGroupTopology } from './bracket-view'
import { prefilterMessage } from './evidence-prefilter'

const ORDER = '玩法〈三中三〉 号码〈01〉 号码〈02〉 号码〈03〉 金额〈10〉'
/**
 * Written behind a bracket, this gives the token the knowledge that makes it a wrapper, which is
 * masked even inside the order.
 */
const WRAPPER = '{ontology.boundary.selection-surface-wrapper}'

// Brackets outside the order are decoration, but one that opens in front of it may hold it.
test.each([
  [ORDER, 'none'],
  [`${ORDER} 噪声〈(〉`, 'none'],
  [`噪声〈)〉 ${ORDER}`, 'none'],
  [`噪声〈(〉 ${ORDER}`, 'open'],
  [`玩法〈三中三〉 噪声〈(〉 号码〈01〉 金额〈10〉`, 'open'],
  [`玩法〈三中三〉 噪声〈(〉${WRAPPER} 号码〈01〉 金额〈10〉`, 'none'],
  [`玩法〈三中三〉 噪声〈(〉${WRAPPER} 号码〈01〉 噪声〈)〉${WRAPPER} 金额〈10〉`, 'none'],
  [`玩法〈三中三〉 噪声〈(〉 号码〈01〉 噪声〈)〉 金额〈10〉 噪声〈(〉`, 'pairs'],
])('%s: %s', (note, expected) => {
  const { hasDelimiter, unmatchedOpening } = explicitGroupTopology(prefilterMessage(messageOf(note)))
  expect(hasDelimiter ? (unmatchedOpening ? 'open' : 'pairs') : 'none').toBe(expected)
})
