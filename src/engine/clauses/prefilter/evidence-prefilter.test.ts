/*
 * Compares the whole message with the core that the prefilter leaves for the layouts. Most tables
 * name the tokens that are missing from the core, while single tests look at terms, coverage and a
 * replaced region fact. The last table passes the filtered message on to the bracket check.
 */
import { expect, test, vi } from 'vitest'
import { told } from '../../evidence/tokens-for-tests'
import { resolveSemanticPostfixRegionReplicationFact } from '../../terms/region-replication'
import { messageOf } from '../messages-for-tests'
import { explicitGroupTopology, prefilterMessage } from './evidence-prefilter'

// With spy the real functions keep running, yet a single test can still replace the result of one
// call.
vi.mock('../../terms/region-replication', { spy: true })

/**
 * The knowledge in braces is what makes 各 a pricing term; without it the marker would be a mere
 * word to the prefilter.
 */
const EACH = '介词〈各〉{ontology.pricing.per-selection}'
const ORDER = `号码〈01〉 ${EACH} 金额〈10〉`
/**
 * With selections beside it, this mark makes a pool, which lets a title be dropped together with
 * all that stands before its repetition.
 */
const SYSTEM = '噪声〈复式〉{grouping.system-combination}'

/** What the layouts do not see. */
function withheld(note: string): string {
  const { message, core } = prefilterMessage(messageOf(note))
  // Tokens are compared as objects, not by id. That works because both lists come from the same
  // result, where the core keeps the token objects of the message.
  const seen = new Set(core.tokens)
  return told(message.tokens.filter((token) => !seen.has(token)))
}

// A title that is said twice counts once: before its order the second, behind it the first.
test.each([
  [`玩法〈特码〉 噪声〈:〉 玩法〈特码〉 ${ORDER}`, '玩法〈特码〉'],
  [`玩法〈特码〉 噪声〈 〉 玩法〈特码〉 ${ORDER}`, ''],
  [`玩法〈特码〉 噪声〈:\n〉 玩法〈特码〉 ${ORDER}`, ''],
  [`玩法〈特码〉 噪声〈:〉 玩法〈平码〉 ${ORDER}`, ''],
  [`号码〈02〉 玩法〈特码〉 噪声〈:〉 玩法〈特码〉 ${ORDER}`, ''],
  [`彩种〈新澳〉 玩法〈特码〉 彩种〈新澳〉 玩法〈特码〉 ${ORDER}`, '玩法〈特码〉'],
  [`彩种〈新澳〉 玩法〈特码〉 彩种〈老澳〉 玩法〈特码〉 ${ORDER}`, ''],
  [`玩法〈三中三〉 噪声〈，〉 ${SYSTEM} 号码〈01〉 号码〈02〉 玩法〈三中三〉 ${EACH} 金额〈10〉`, '玩法〈三中三〉'],
  [`玩法〈三中三〉 噪声〈，〉 ${SYSTEM} 号码〈01〉 号码〈02〉 玩法〈三中三〉 ${ORDER}`, ''],
  [`玩法〈三中三〉 号码〈01〉 号码〈02〉 玩法〈三中三〉 ${EACH} 金额〈10〉`, ''],

  [`玩法〈特码〉 ${ORDER} 噪声〈，〉 玩法〈特码〉`, '玩法〈特码〉'],
  [`玩法〈特码〉 ${ORDER} 噪声〈\n〉 玩法〈特码〉`, ''],
  [`玩法〈特码〉 ${ORDER} 噪声〈。〉 玩法〈特码〉`, ''],
  [`玩法〈特码〉 ${ORDER} 单位〈元〉 玩法〈特码〉`, ''],
  [`玩法〈特码〉 ${ORDER} 噪声〈，〉 玩法〈特码〉 号码〈02〉`, ''],
  [`${ORDER} 玩法〈特码〉 号码〈02〉 ${EACH} 金额〈5〉 玩法〈特码〉`, ''],
])('titles: %s', (note, expected) => expect(withheld(note)).toBe(expected))

// A last number that cannot be drawn declares what the order costs.
test.each([
  ['玩法〈特码〉 号码〈01〉 金额〈100〉 单位〈元〉 噪声〈\n〉 号码〈200〉 噪声〈。〉', '号码〈200〉'],
  ['玩法〈特码〉 号码〈01〉 金额〈100〉 噪声〈\n〉 号码〈49〉', ''],
  ['玩法〈特码〉 号码〈01〉 金额〈10〉 噪声〈\n〉 号码〈200〉', ''],
  ['玩法〈特码〉 号码〈01〉 金额〈100〉 噪声〈 〉 号码〈200〉', ''],
  ['玩法〈特码〉 号码〈01〉 金额〈100〉 噪声〈\n〉 号码〈200〉 生肖〈鼠〉', ''],
  ['号码〈01〉 金额〈100〉 噪声〈\n〉 号码〈200〉', ''],
])('declarations: %s', (note, expected) => {
  // In the first row 200 ends the order, and the amount 100 before it is above 49 and on an
  // earlier line, so 200 goes. With an amount of 10 there is no such price, and 200 stays a
  // selection.
  expect(withheld(note)).toBe(expected)
  // Missing tokens alone do not tell which rule took them, so the set of declarations is checked
  // as well.
  expect(prefilterMessage(messageOf(note)).bareDeclarationTokenIds.size).toBe(expected ? 1 : 0)
})

// A unit that opens a line belongs to the marked price at the end of the line before.
test.each([
  [`${ORDER} 噪声〈 \r\n〉 单位〈元〉 号码〈02〉`, '单位〈元〉'],
  [`${ORDER} 噪声〈\n\n〉 单位〈元〉 号码〈02〉`, ''],
  [`${ORDER} 噪声〈 〉 单位〈元〉 号码〈02〉`, ''],
  [`${ORDER} 噪声〈\n〉 单位〈元〉 噪声〈\n〉 号码〈02〉`, ''],
  ['号码〈01〉 金额〈10〉 噪声〈\n〉 单位〈元〉 号码〈02〉', ''],
])('units: %j', (note, expected) => expect(withheld(note)).toBe(expected))

test('a price that is said twice leaves with its marker, its word and its amount', () => {
  const message = messageOf(
    `号码〈01〉 号码〈02〉 ${EACH} 金额〈10〉 介词〈每个〉{ontology.pricing.per-selection} 金额〈10〉`,
  )
  const { core } = prefilterMessage(message)
  // The first price stays. The repetition loses 每个 and its 10, both tokens, so that the layouts
  // meet one price only.
  expect(told(core.tokens)).toBe('号码〈01〉 号码〈02〉 介词〈各〉 金额〈10〉')
  // Only the term of 每个 is gone; the term of 各 still prices the order.
  expect(core.terms).toHaveLength(message.terms.length - 1)
})

test('a marker that only parts two selections prices nothing', () => {
  const { core, message } = prefilterMessage(messageOf(`号码〈01〉 ${EACH} 噪声〈，〉 号码〈02〉 ${EACH} 金额〈10〉`))
  // Behind the first 各, past the comma, comes 02, and that stands before the last marker. So the
  // first term is dropped and the second keeps the price.
  expect(core.terms).toEqual(message.terms.slice(1))
  // Only the term goes: the first 各 is still there as a token.
  expect(core.tokens).toHaveLength(message.tokens.length)
})

test('regions that copy the whole message are not seen by the layouts', () => {
  // In 01各10新老 the two regions fill places 5 to 7 and are the fourth and fifth tokens, so range
  // and ids agree with the note below.
  const fact = {
    relation: 'parallel-region-suffix',
    sourceRange: { start: 5, end: 7 },
    consumedTokenIds: ['evidence-4', 'evidence-5'],
    regionTokens: [],
    regions: [],
  } as const
  // Holds for one call, which prefilterMessage uses up; later tests get the real function again.
  vi.mocked(resolveSemanticPostfixRegionReplicationFact).mockReturnValueOnce(fact)
  expect(withheld(`${ORDER} 彩种〈新〉 彩种〈老〉`)).toBe('彩种〈新〉 彩种〈老〉')
})

test('a connector that a price proves is an annotation for everybody', () => {
  const note = `号码〈01〉 噪声〈=〉{ontology.pricing.explicit-connector-candidate} ${EACH} 金额〈10〉`
  const { core, message } = prefilterMessage(messageOf(note))
  // The = is the second token. It is read from the returned message, because the prefilter makes a
  // changed copy of the token.
  expect(message.tokens[1]?.coverage?.classification).toBe('approved-annotation')
  // Nothing is withheld, and the core holds the annotated connector too.
  expect(core.tokens).toEqual(message.tokens)
})

const TRIPLE = '玩法〈三中三〉 号码〈01〉 号码〈02〉 号码〈03〉 金额〈10〉'
const WRAPPER = '{ontology.boundary.selection-surface-wrapper}'

// Brackets outside the order are decoration, but one that opens in front of it may hold it.
test.each([
  [TRIPLE, 'none'],
  [`${TRIPLE} 噪声〈(〉`, 'none'],
  [`噪声〈)〉 ${TRIPLE}`, 'none'],
  [`噪声〈(〉 ${TRIPLE}`, 'open'],
  [`玩法〈三中三〉 噪声〈(〉 号码〈01〉 金额〈10〉`, 'open'],
  [`玩法〈三中三〉 噪声〈(〉${WRAPPER} 号码〈01〉 金额〈10〉`, 'none'],
  [`玩法〈三中三〉 噪声〈(〉${WRAPPER} 号码〈01〉 噪声〈)〉${WRAPPER} 金额〈10〉`, 'none'],
  [`玩法〈三中三〉 噪声〈(〉 号码〈01〉 噪声〈)〉 金额〈10〉 噪声〈(〉`, 'pairs'],
])('%s: %s', (note, expected) => {
  const { hasDelimiter, unmatchedOpening } = explicitGroupTopology(prefilterMessage(messageOf(note)))
  // The delimiter is asked first, so a note whose brackets were all masked reads as none.
  expect(hasDelimiter ? (unmatchedOpening ? 'open' : 'pairs') : 'none').toBe(expected)
})
