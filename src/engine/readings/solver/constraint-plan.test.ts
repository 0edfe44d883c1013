import { expect, test } from 'vitest'
import { immutableDecisionValue } from './constraint-plan'

test('a decision keeps its facts when the record that they came from changes', () => {
  const facts = { gameplay: '特码', selection: { sourceValues: ['01', '02'] }, chooseCount: undefined }
  const decided = immutableDecisionValue(facts)
  facts.selection.sourceValues.push('03')

  expect(decided.selection.sourceValues).toEqual(['01', '02'])
  expect(() => decided.selection.sourceValues.push('04')).toThrow(TypeError)
  expect(Object.isFrozen(facts.selection)).toBe(false)
})
