import { expect, test } from 'vitest'
import { textOf, written } from '../tokens-for-tests'
import { finalCoverage, type RoleMarks } from './final-coverage'

const NO_MARKS: RoleMarks = {
  compactTailSlotIds: new Set(),
  unmatchedParentheses: new Set(),
  nicknameRanges: [],
  conflictingWrapperIds: new Set(),
}

/** Why the token that says the word is covered as it is. */
const reasonFor = (word: string, note: string, marks: Partial<RoleMarks> = {}): string | undefined => {
  const tokens = written(note)
  const covered = finalCoverage(tokens, textOf(tokens), { ...NO_MARKS, ...marks })
  return covered.find(({ raw }) => raw === word)?.coverage?.reason
}

const RECOGNISED = 'recognized-business-evidence'
const OUT_OF_RANGE = 'number-out-of-range'

test.each([
  ['生肖〈鼠〉 噪声〈 〉 号码〈50〉 单位〈元〉', RECOGNISED],
  ['生肖〈鼠〉 噪声〈 〉 号码〈50〉 噪声〈 今晚,〉', RECOGNISED],
  ['生肖〈鼠〉 噪声〈 〉 号码〈50〉 噪声〈。〉 生肖〈牛〉', RECOGNISED],
  ['生肖〈鼠〉 噪声〈\r\n〉 号码〈50〉', RECOGNISED],
  ['生肖〈鼠〉 噪声〈 〉 号码〈50〉 噪声〈 〉 生肖〈牛〉', OUT_OF_RANGE],
  ['生肖〈鼠〉 噪声〈 〉 号码〈50〉 噪声〈好的〉', OUT_OF_RANGE],
  ['生肖〈鼠〉 噪声〈。〉 号码〈50〉', OUT_OF_RANGE],
  ['生肖〈鼠〉 噪声〈\r\n \r\n〉 号码〈50〉', OUT_OF_RANGE],
  ['生肖〈鼠〉 介词〈各〉 金额〈10〉 噪声〈 〉 号码〈50〉', OUT_OF_RANGE],
  ['号码〈50〉', OUT_OF_RANGE],
])('a number that cannot be drawn: %j', (note, expected) => expect(reasonFor('50', note)).toBe(expected))

test('a name between selection and number parts them, one that holds the selection does not', () => {
  const message = '生肖〈鼠〉 噪声〈\n张三:〉 号码〈50〉'
  expect(reasonFor('50', message, { nicknameRanges: [{ start: 2, end: 4 }] })).toBe(OUT_OF_RANGE)
  expect(reasonFor('50', '生肖〈鼠〉 噪声〈哥:〉 号码〈50〉', { nicknameRanges: [{ start: 0, end: 2 }] })).not.toBe(
    OUT_OF_RANGE,
  )
})

test('a word that takes something off is no name', () => {
  const reason = (ids: string) =>
    reasonFor('减', `噪声〈减〉${ids} 噪声〈：〉`, { nicknameRanges: [{ start: 0, end: 1 }] })
  expect(reason('')).toBe('nickname-owner-prefix')
  expect(reason('{ontology.relation.unresolved-operator}')).toBe('unknown-business-surface')
})

test.each([
  ['号码〈0〉 噪声〈.1.2头〉', RECOGNISED],
  ['号码〈12〉 噪声〈 〉 号码〈0〉 噪声〈 / 5尾数〉', RECOGNISED],
  ['号码〈0〉 噪声〈12头〉', OUT_OF_RANGE],
  ['号码〈0〉 噪声〈.1.2各〉', OUT_OF_RANGE],
])('a zero before digits: %s', (note, expected) => expect(reasonFor('0', note)).toBe(expected))

const COMPACT = '{structure.compact-multiple-tails}'
const THREE = '号码〈01〉 号码〈02〉 号码〈03〉'

test.each([
  ['=', '噪声〈=〉', 'unresolved-business-operator'],
  ['共', '噪声〈共〉 合计〈30〉', 'declared-total-prefix-fragment'],
  ['共', '噪声〈共〉 噪声〈 〉 合计〈30〉', 'unknown-business-surface'],
  ['/', `属性 3尾〈3〉${COMPACT} 噪声〈/〉 属性 5尾〈5〉${COMPACT}`, 'structural-tail-operand-separator'],
  ['/', '属性 3尾〈3〉 噪声〈/〉 属性 5尾〈5〉', 'approved-annotation-surface'],
  ['尾', '尾数〈5〉 噪声〈尾〉 噪声〈,〉 介词〈各〉', 'structural-tail-suffix'],
  ['尾', `介词〈各〉 金额〈10〉 属性 5尾〈5〉${COMPACT} 噪声〈尾〉`, 'structural-tail-suffix'],
  ['尾', `介词〈各〉 属性 5尾〈5〉${COMPACT} 噪声〈尾〉 噪声〈,〉 号码〈01〉 金额〈10〉`, 'unknown-business-surface'],
  ['尾', '号码〈05〉 噪声〈尾〉 介词〈各〉', 'unknown-business-surface'],
  ['头', '属性 4头〈4〉 噪声〈头〉 介词〈各〉', 'structural-head-suffix'],
  ['头', '生肖〈鼠〉 噪声〈头〉 介词〈各〉', 'unknown-business-surface'],
  ['或', '属性〈红波〉 噪声〈或〉 属性〈大数〉', 'structural-relation-operator'],
  ['或', '生肖〈鼠〉 噪声〈或〉 号码〈01〉', 'unknown-business-surface'],
  ['和', '生肖〈鼠〉 噪声〈和〉 生肖〈牛〉', 'structural-relation-operator'],
  ['和', '生肖〈鼠〉 噪声〈和〉 号码〈01〉', 'unknown-business-surface'],
  ['和', '号码〈01〉 噪声〈和〉 号码〈02〉', 'structural-relation-operator'],
  ['跟', '号码〈01〉 噪声〈跟〉 号码〈02〉', 'structural-relation-operator'],
  ['一', '号码〈01〉 噪声〈一〉 号码〈02〉', 'structural-relation-operator'],
  ['一', '生肖〈鼠〉 噪声〈一〉 号码〈02〉', 'unknown-business-surface'],
  ['放', `玩法〈三中三〉 ${THREE} 玩法〈特码〉 号码〈04〉 噪声〈放〉 金额〈10〉`, 'unknown-business-surface'],
  ['放', `玩法〈三中三〉 噪声〈放〉 金额〈10〉 ${THREE}`, 'unknown-business-surface'],
  ['双', '属性〈红〉 噪声〈双〉 介词〈各〉', 'contextual-attribute-fragment'],
  ['双', '噪声〈双〉 介词〈各〉', 'unknown-business-surface'],
  ['斤', '金额〈10〉 噪声〈 〉 噪声〈斤〉', 'separated-known-money-unit'],
  ['斤', '金额〈10〉 噪声〈斤〉', 'unknown-business-surface'],
])('%s in %s: %s', (word, note, expected) => expect(reasonFor(word, note)).toBe(expected))

test('what the passes proved comes before what a token looks like', () => {
  const [id] = written('噪声〈)〉').map((token) => token.id)
  const marked = new Set([id ?? ''])
  const unmatchedParentheses = new Set([0])
  expect(reasonFor(')', '噪声〈)〉', { unmatchedParentheses })).toBe('unmatched-group-boundary')
  expect(
    reasonFor(')', '噪声〈)〉{ontology.boundary.capability-closing-delimiter}', { unmatchedParentheses }),
  ).not.toBe('unmatched-group-boundary')
  const wrapper = '噪声〈)〉{ontology.boundary.selection-surface-wrapper}'
  expect(reasonFor(')', wrapper, { unmatchedParentheses })).toBe('local-selection-surface-wrapper')
  expect(reasonFor(')', wrapper, { conflictingWrapperIds: marked })).toBe('conflicting-selection-wrapper')
  expect(reasonFor('99', '号码〈99〉', { compactTailSlotIds: marked })).toBe('linked-tail-compact-capability-slot')
})
