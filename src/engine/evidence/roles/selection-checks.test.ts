/*
 * Checks when digits are read as tails and for which reasons a group of values is refused. Token
 * lists are written in a short notation and the results are told back in it, so that kind,
 * normalized value and raw text are compared together.
 */
import { expect, test } from 'vitest'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { told, written } from '../tokens-for-tests'
import {
  projectSemanticCapabilityTailSelections,
  projectSemanticCoreTailSuffixSelections,
  validateSemanticCoreSelectionGroup,
} from './selection-checks'

// One 尾 behind digits counts for all of them.
test.each([
  ['号码〈1〉 号码 07〈7〉 属性〈5尾〉', '属性 1尾〈1〉 属性 7尾〈7〉 属性〈5尾〉'],
  ['号码〈12〉 属性〈5尾〉', ''],
  ['号码〈07〉 属性〈5尾〉', '属性 7尾〈07〉 属性〈5尾〉'],
  ['属性〈5尾〉 号码〈1〉', ''],
  ['属性〈5尾〉', ''],
])('%s', (note, expected) => {
  const tokens = written(note)
  const projection = projectSemanticCoreTailSuffixSelections(tokens)
  expect(projection.inferredTailUnion).toBe(expected !== '')
  // An empty expectation stands for no union, and then the tokens must read just as they did
  // before.
  expect(told(projection.tokens)).toBe(expected || told(tokens))
})

test('an operator between the digits makes them two lists', () => {
  const tokens = written('号码〈1〉 号码〈2〉 属性〈5尾〉', '1并2.5尾')
  // The term names no tokens, so it is the range 1 to 2, where 并 stands in the text, that parts
  // the digits.
  const term = { concept: 'selection.parallel-operator', sourceTokenIds: [], sourceRange: { start: 1, end: 2 } }
  expect(projectSemanticCoreTailSuffixSelections(tokens, [term])).toEqual({ inferredTailUnion: false, tokens })
})

test.each([
  ['二连尾', '尾数〈0〉 尾数〈5〉 尾数〈7〉 尾数〈5〉 尾数 3〈3尾〉 生肖〈鼠〉'],
  ['平尾', '噪声〈057〉 尾数〈5〉 尾数 3〈3尾〉 生肖〈鼠〉'],
  ['特码', '噪声〈057〉 号码 05〈5〉 属性〈3尾〉 生肖〈鼠〉'],
])('%s reads digits its own way', (gameplay, expected) => {
  // Only the linked play splits 057. Its 5 and the 5 behind it both stay, because they stand in
  // different places.
  const tokens = written('噪声〈057〉 号码 05〈5〉 属性〈3尾〉 生肖〈鼠〉')
  expect(told(projectSemanticCapabilityTailSelections(tokens, resolveSemanticGameplayCapability(gameplay)))).toBe(
    expected,
  )
})

test('each digit of a run is a token in its own place, and one that is there twice counts once', () => {
  const [run, ...others] = written('噪声〈57〉 金额〈10〉', '买57各10')
  const tails = projectSemanticCapabilityTailSelections(
    [run, run, ...others].flatMap((token) => token ?? []),
    resolveSemanticGameplayCapability('二连尾'),
  )
  // The run goes in twice at 1-3 and comes out as one 5 and one 7, while the price keeps its id
  // and range.
  expect(tails.map(({ id, start, end }) => `${id} ${start}-${end}`)).toEqual([
    'evidence-1-tail-1 1-2',
    'evidence-1-tail-2 2-3',
    'evidence-2 4-6',
  ])
})

// An empty string splits into one blank value, so that row is no empty group. Bad values give
// their refusal once, before the duplicate.
test.each([
  ['number', '01 49', []],
  ['number', '01 49 1', ['duplicate-selection-in-group']],
  ['number', '0 50 50', ['invalid-number-selection', 'duplicate-selection-in-group']],
  ['number', '1.5', ['invalid-number-selection']],
  ['number', '', ['invalid-number-selection']],
  ['tail', '0 9', []],
  ['tail', '10', ['tail-shape-unsupported']],
  ['zodiac', '鼠 牛', []],
  ['zodiac', '鼠 红', ['explicit-zodiac-gameplay-selection-mismatch']],
] as const)('a group of %s: %s', (kind, values, reasons) => {
  expect(validateSemanticCoreSelectionGroup(kind, values.split(' '), 'required')).toEqual(reasons)
})
