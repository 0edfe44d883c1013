import { expect, test, vi } from 'vitest'
import { cpuMs } from '../../../tests/cpu-time'
import { scanOrderEvidence } from '../evidence/scan-order-evidence'
import { told } from '../evidence/tokens-for-tests'
import { canonicalizeEvidenceTerms } from '../terms/canonicalize-terms'
import { clauseBuilders } from './clause-builders'
import { type ClauseMessage, clauseMessage } from './clause-message'
import { buildSemanticClauseScopesInternal } from './internal-builder'
import { completeSequentialUnitPricedScope } from './layouts/sequential/span-clauses'
import { closedClause, inShort, messageOf, nestedBuilds } from './messages-for-tests'

vi.mock('./layouts/sequential/span-clauses', { spy: true })

/** Builds a message, and tells what the cascade is given. */
function built(note: string) {
  const given: ClauseMessage[] = []
  const build = nestedBuilds((message) => {
    given.push(message)
    return closedClause(message)
  })
  const message = messageOf(note)
  return { message, given, model: buildSemanticClauseScopesInternal(message, build) }
}

const ORDER = '号码〈01〉 金额〈10〉'

test('the cascade sees the core of a message', () => {
  const { given } = built(`玩法〈特码〉 噪声〈:〉 玩法〈特码〉 ${ORDER}`)
  expect(given.map(({ tokens }) => told(tokens))).toEqual([`噪声〈:〉 玩法〈特码〉 ${ORDER}`])
})

test('a message with a control goes to the cascade whole', () => {
  const { message, given } = built(`玩法〈特码〉 噪声〈:〉 玩法〈特码〉 ${ORDER} 撤销〈不要〉`)
  expect(given.map(({ tokens }) => tokens)).toEqual([message.tokens])
})

test('numbers priced over several lines need no cascade', () => {
  vi.mocked(completeSequentialUnitPricedScope).mockImplementationOnce(closedClause)
  expect(built(`${ORDER} 噪声〈\n〉 ${ORDER}`).given).toEqual([])
})

test.each([
  ['玩法〈三中三〉 噪声〈(〉 号码〈01〉 号码〈02〉 号码〈03〉 金额〈10〉', '! unknown-business-surface〈(〉'],
  ['玩法〈特码〉 噪声〈(〉 号码〈01〉 金额〈10〉', '特码: 01 = 10 per-selection'],
])('a bracket that never closes only matters to groups: %s', (note, expected) => {
  const { message, model } = built(note)
  expect(inShort(message, model)).toBe(expected)
})

// 01到05到08各10: nobody can mean that range, so its price is loose.
test('the answer of the cascade is corrected', () => {
  const to = '介词 invalid-inclusive-range〈到〉{ontology.selection.number-range.invalid}'
  const { message, model } = built(`号码〈01〉 ${to} 号码〈05〉 ${to} 号码〈08〉 介词〈各〉 金额〈10〉`)
  const range = '! unknown-business-surface〈到 到〉'
  expect(inShort(message, model)).toBe(`? 01 05 08 | ${range} | ! amount-scope-conflict〈10〉`)
})

// Layouts build parts of their message again: were the answers not kept, this would take minutes.
test('a long list under several headings is built in time', () => {
  const lines = Array.from({ length: 200 }, (_, place) => `0${1 + (place % 9)}.1${place % 9}.25各${place + 1}元`)
  const headings = ['特码', '三中三', '平特一肖', '二中二复式']
  const text = headings.flatMap((heading, part) => [heading, ...lines.slice(part * 50, part * 50 + 50)]).join('\n')
  const tokens = scanOrderEvidence(text)
  const message = clauseMessage(text, tokens, canonicalizeEvidenceTerms(tokens))

  const started = cpuMs()
  clauseBuilders().internal(message)
  expect(cpuMs() - started).toBeLessThan(3_000)
})
