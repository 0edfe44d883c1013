/*
 * Writes clauses in a bracketed token notation and checks the selection, group and pricing
 * relation that writtenIntents reads from them. The helper derives the canonical terms from the
 * very tokens it passes along, so both arguments describe one clause.
 */
import { expect, test } from 'vitest'
import { written } from '../../evidence/tokens-for-tests'
import { canonicalizeEvidenceTerms } from '../../terms/canonicalize-terms'
import { type WrittenIntents, writtenIntents } from './build-intent-bundle'

function intentsOf(note: string): WrittenIntents {
  const tokens = written(note)
  return writtenIntents(tokens, canonicalizeEvidenceTerms(tokens))
}

test('a clause without tokens lacks a selection', () => {
  expect(writtenIntents([], []).selection.reasonCodes).toEqual(['missing-selection'])
})

test('特码01.02各10 asks for two numbers under 特码', () => {
  const note =
    '玩法〈特码〉 号码〈01〉 号码〈02〉 介词〈各〉{pricing.per-selection ontology.pricing.per-selection} 金额〈10〉'
  // Only the named fields are compared, but arrays must match in length, so a third item or a
  // second group would fail.
  expect(intentsOf(note)).toMatchObject({
    isRegionWritten: false,
    selection: { selectionKind: 'number', items: [{ normalizedValue: '01' }, { normalizedValue: '02' }] },
    grouping: { groups: [{ groupId: 'intent-group-1' }] },
  })
})

test('各数 is a price for each number', () => {
  const note = '属性〈红波〉 介词〈各数〉{pricing.per-selection ontology.pricing.per-selection} 金额〈10〉'
  expect(intentsOf(note).pricing.relationKind).toBe('controlled-per-number')
  expect(intentsOf('号码〈01〉 金额〈10〉').pricing.relationKind).toBeUndefined()
})
