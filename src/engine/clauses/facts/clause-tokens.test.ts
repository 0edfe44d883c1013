import { expect, test } from 'vitest'
import { told, written } from '../../evidence/tokens-for-tests'
import type { CanonicalEvidenceTerm } from '../../terms/canonical-term'
import {
  canSplitIndependentAttributeSelections,
  clauseEvidence,
  followingUnit,
  hasClosedLocalSelectionBlockAfterExplicitRegionSwitch,
  hasSemanticParagraphBarrier,
  indexGameplayPrefixModes,
  semanticRecursiveClauseIdentity,
} from './clause-tokens'

test('declared totals belong to no clause', () => {
  const [number, marker, amount, total] = written('号码〈01〉 介词〈各〉 金额〈100〉 合计〈共100〉')
  if (!number || !marker || !amount || !total) throw new Error('The note has four tokens')
  expect(clauseEvidence([number, marker, amount, total], 2, 10)).toEqual([marker, amount])
})

test.each([
  ['金额〈10〉 单位〈元〉', 3, '单位〈元〉'],
  ['金额〈10〉 单位〈元〉', 2, ''],
  ['金额〈10〉 噪声〈 〉 单位〈元〉', 4, ''],
])('the unit touches its amount: %s up to %i', (note, end, unit) => {
  const tokens = written(note)
  const found = tokens[0] && followingUnit(tokens, tokens[0], end)
  expect(told(found ? [found] : [])).toBe(unit)
})

test.each([
  ['01\r\n', false],
  ['\r\n\r\n', true],
  ['\r\r', false],
  ['\n 01 \u2028', true],
])('%j parts paragraphs: %s', (text, parts) => expect(hasSemanticParagraphBarrier(text)).toBe(parts))

// Later stages read this id.
test('a clause beside a nested model is called by its place', () =>
  expect(semanticRecursiveClauseIdentity('parent-1', { end: 4, start: 2 }, 'unbound-gameplay')).toBe(
    'semantic-unbound-gameplay-clause:{"parentPath":"parent-1","sourceRange":{"start":2,"end":4},"purpose":"unbound-gameplay"}',
  ))

test('复式 belongs to the next play', () => {
  const tokens = written(
    '介词〈复式〉{grouping.system-combination} 玩法〈三中三〉 号码〈01〉 介词〈复〉{grouping.system-combination} ' +
      '玩法〈二中二〉 玩法〈特码〉 介词〈复试〉{grouping.system-combination}',
  )
  const modes = indexGameplayPrefixModes(tokens)
  const plays = tokens.filter(({ kind }) => kind === '玩法')
  expect(plays.map(({ id }) => told(modes.get(id) ?? []))).toEqual(['介词〈复式〉', '介词〈复〉', ''])
})

test.each([
  ['金额〈10〉', '介词〈复式〉'], // 复式01各10三中三
  ['金额〈10〉 号码〈02〉', ''], // 复式01各10 02三中三: the order of 复式 has ended
])('复式 with its own price before %s and a play', (behind, modes) => {
  const tokens = written(`介词〈复式〉{grouping.system-combination} 号码〈01〉 ${behind} 玩法〈三中三〉`)
  expect(told([...indexGameplayPrefixModes(tokens).values()].flat())).toBe(modes)
})

test.each([
  '玩法〈三中三〉 噪声〈复式〉{grouping.system-combination} 号码〈01〉 金额〈10〉 玩法〈二中二〉',
  '玩法〈三中三〉 号码〈01〉 噪声〈复式〉{grouping.system-combination} 金额〈10〉 玩法〈二中二〉',
  '号码〈01〉 玩法〈三中三〉 噪声〈复式〉{grouping.system-combination} 金额〈10〉 玩法〈二中二〉',
])('复式 between a title and its price is not for the next title: %s', (order) => {
  expect([...indexGameplayPrefixModes(written(order)).values()].flat()).toEqual([])
})

// Attributes that may each be an order of its own.
test.each([
  ['红波，绿波', '属性〈红波〉 属性〈绿波〉', true],
  ['红波 绿波 蓝波', '属性〈红波〉 属性〈绿波〉 属性〈蓝波〉', true],
  ['金、木、水', '属性〈金〉 属性〈木〉 属性〈水〉', true],
  ['红波，大数，蓝波', '属性〈红波〉 属性〈大数〉 属性〈蓝波〉', false],
  ['大数 小数', '属性〈大数〉 属性〈小数〉', false], // colours are listed with blanks, sizes are not
  ['大数、小数', '属性〈大数〉 属性〈小数〉', true],
  ['红波，大数', '属性〈红波〉 属性〈大数〉', false], // red and big
  ['红波，家禽', '属性〈红波〉 属性〈家禽〉', true],
  ['红波家禽', '属性〈红波〉 属性〈家禽〉', false], // their red numbers, or two lists?
  ['1头，2头', '属性〈1头〉 属性〈2头〉', false],
  ['红波，01', '属性〈红波〉 号码〈01〉', false],
  ['红绿波', '属性 红波〈红〉{ontology.attribute.compact-wave-list} 属性 绿波〈绿波〉', false],
])('%s: %s', (text, note, splits) => {
  const selections = written(note, text)
  expect(canSplitIndependentAttributeSelections(text, selections, [], 0, text.length)).toBe(splits)
})

test('attributes that an operator joins are one selection', () => {
  const selections = written('属性〈红波〉 属性〈绿波〉')
  const splitsWith = (...sourceTokenIds: string[]): boolean => {
    const operator: CanonicalEvidenceTerm = {
      termId: 'operator',
      concept: 'selection.attribute-operator',
      canonicalValue: 'intersection',
      sourceTokenIds,
      knowledgeIds: [],
      sourceRange: { start: 2, end: 2 },
    }
    return canSplitIndependentAttributeSelections('红波绿波', selections, [operator], 0, 4)
  }
  const [red = '', green = ''] = selections.map(({ id }) => id)
  expect(splitsWith(red)).toBe(true)
  expect(splitsWith(red, green)).toBe(false)
  expect(splitsWith('sign')).toBe(false)
})

// A new region opens a list with its own price.
test.each([
  ['彩种〈老澳〉 号码〈02〉 介词〈各〉{ontology.pricing.per-selection} 金额〈5〉', true],
  ['彩种〈香港〉 号码〈02〉 介词〈各〉{ontology.pricing.per-selection} 金额〈5〉', false],
  ['彩种〈老澳〉 玩法〈特码〉 号码〈02〉 介词〈各〉{ontology.pricing.per-selection} 金额〈5〉', false],
  ['彩种〈老澳〉 号码〈02〉 介词〈各〉{ontology.pricing.per-selection} 金额〈5〉 金额〈6〉', false],
  ['彩种〈老澳〉 号码〈02〉 介词〈各〉{ontology.pricing.per-selection} 金额〈0〉', false],
  ['彩种〈老澳〉 号码〈02〉 介词〈各〉{pricing.per-selection} 金额〈5〉', false],
  ['彩种〈老澳〉 号码〈02〉 彩种〈新澳〉 介词〈各〉{ontology.pricing.per-selection} 金额〈5〉', false],
])('香港特码01 10%s: %s', (note, closed) => {
  const tokens = written(`彩种〈香港〉 玩法〈特码〉 号码〈01〉 金额〈10〉 ${note}`)
  const text = tokens.map(({ raw }) => raw).join('')
  expect(hasClosedLocalSelectionBlockAfterExplicitRegionSwitch(text, tokens)).toBe(closed)
  // Without a priced part before it, the region only heads the message.
  expect(hasClosedLocalSelectionBlockAfterExplicitRegionSwitch(text, tokens.slice(4))).toBe(false)
})
