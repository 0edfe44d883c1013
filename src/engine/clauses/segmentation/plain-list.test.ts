/*
 * Checks that the two shortcuts for plain orders give the same model as the full set of clause
 * builders, and that they decline anything beyond their form. Each comparison takes the model of
 * the short way first, then forces the shortcut to decline and builds the same message again.
 * Strict equality makes ids, boundaries and even undefined properties part of the agreement.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { scanOrderEvidence } from '../../evidence/scan-order-evidence'
import { canonicalizeEvidenceTerms } from '../../terms/canonicalize-terms'
import { clauseBuilders } from '../clause-builders'
import { type ClauseMessage, clauseMessage } from '../clause-message'
import { resolveCapabilityAtomicGraphScope } from '../layouts/blocks/atomic-order'
import { NO_NESTED_BUILDS } from '../messages-for-tests'
import { isPlainOrderOfPlay, plainNumberList } from './plain-list'

vi.mock('./plain-list', { spy: true })

// The comparisons leave a shortcut forced to decline; without this reset the next row would start
// with it switched off.
beforeEach(() => void vi.resetAllMocks())

function messageFrom(text: string): ClauseMessage {
  const tokens = scanOrderEvidence(text)
  return clauseMessage(text, tokens, canonicalizeEvidenceTerms(tokens))
}

test.each(['01各10', '1.02.3各5', '07，18、29 30各100', '1=10', '01/5'])(
  '%s is read as all layouts together read it',
  (text) => {
    const message = messageFrom(text)
    const model = plainNumberList(message, NO_NESTED_BUILDS)
    expect(model?.clauses).toHaveLength(1)

    vi.mocked(plainNumberList).mockReturnValue(undefined)
    expect(clauseBuilders().internal(message)).toStrictEqual(model)
  },
)

// 01.52各10 and 01.02各0 fit the text pattern and are turned down by the checks on their tokens; the
// other rows already fail the pattern.
test.each([
  '01.52各10', // 52 is never drawn
  '01.02各0',
  '01\n02各10',
  '01/20 05各10',
  '特码01各10',
  '01各10元',
  '01.02',
])('%j is more than a plain list, or less', (text) => {
  expect(plainNumberList(messageFrom(text), NO_NESTED_BUILDS)).toBeUndefined()
})

test.each(['特码01.02各10', '三中三 01 02 03各5', '平特鸡50'])('%s is read as all layouts together read it', (text) => {
  const message = messageFrom(text)
  expect(isPlainOrderOfPlay(message)).toBe(true)
  const model = resolveCapabilityAtomicGraphScope(message, NO_NESTED_BUILDS)
  expect(model?.clauses).toHaveLength(1)

  vi.mocked(isPlainOrderOfPlay).mockReturnValue(false)
  expect(clauseBuilders().internal(message)).toStrictEqual(model)
})

test.each([
  '三中二01.02.03、04.05.06各10', // two groups
  '特码01各10元',
  '平特鸡狗50',
  '特码01各10 02各20',
  '01各10特码',
])('%j is more than a plain order of a play', (text) => {
  expect(isPlainOrderOfPlay(messageFrom(text))).toBe(false)
})
