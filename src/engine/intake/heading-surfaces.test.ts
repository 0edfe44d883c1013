import { expect, test } from 'vitest'
import { HEADING_VOCABULARY, surfaceFinder } from './heading-surfaces'

const {
  businessSemanticHeaders,
  composableRegionSurfaces,
  composableGameplaySurfaces,
  composableSelectionSurfaces,
  composableBoundarySurfaces,
  envelopeBusinessAtoms,
} = HEADING_VOCABULARY

test('headings are regions, plays, attributes and signs, but no word that only counts them', () => {
  const headings = ['澳', '新澳门', '连', '特码', '平特一肖', '包红波', '红波', '大', '鼠']
  const others = ['门', '个', '数', '尾', '数字', '各', '元', '买', '，']
  expect(headings.filter((word) => !businessSemanticHeaders.has(word))).toEqual([])
  expect(others.filter((word) => businessSemanticHeaders.has(word))).toEqual([])
})

test('the lists hold what their parts of an order are written with', () => {
  expect(HEADING_VOCABULARY.envelopeNumberLabelSurfaces).toEqual(['号', '號'])
  expect(HEADING_VOCABULARY.systemModeHeaderSurfaces).toEqual(['复式号', '复式', '复试', '复'])
  expect([...HEADING_VOCABULARY.contextualBusinessColonSurfaces].join(' ')).toBe(
    '特 奥 噢门 奥门 AT A T a t at 新奖 澳门 澳 港 香 巷 新 老 旧',
  )
  expect(HEADING_VOCABULARY.envelopeMoneyUnitSurfaces).toContain('元')
  expect(composableSelectionSurfaces).toHaveLength(12)
  expect(composableGameplaySurfaces).toContain('特')
  // A wide comma is a comma, and a line break alone is nothing.
  expect(composableBoundarySurfaces).toContain(',')
  expect(composableBoundarySurfaces.filter((surface) => surface === '，' || surface.trim() === '')).toEqual([])
})

test('a play is known by its other names before a colon', () => {
  // 平 names a play only together with what follows.
  expect(HEADING_VOCABULARY.ambiguousGameplayHeadSurfaces.has('平')).toBe(true)
  expect(composableGameplaySurfaces).not.toContain('平')
})

test('the longest word comes first, and a word with several parts in an order has its leading part first', () => {
  const lengths = envelopeBusinessAtoms.map(({ surface }) => surface.length)
  expect(lengths).toEqual([...lengths].sort((a, b) => b - a))

  const rolesOf = (word: string) =>
    envelopeBusinessAtoms.filter(({ surface }) => surface === word).map(({ role }) => role)
  expect(rolesOf('组')).toEqual(['gameplay', 'selection'])
  expect(rolesOf('各肖')).toEqual(['pricing'])
  expect(rolesOf('不')).toEqual(['annotation', 'command'])
})

test('门 is a title only under a sender', () => expect(composableRegionSurfaces).not.toContain('门'))

test('words are found where they stand, in the order of their list', () => {
  const find = surfaceFinder(['三中三', '三中', '中三', '三'])
  expect(find('平三中三', 1)).toEqual(['三中三', '三中', '三'])
  expect(find('平三中三', 0)).toEqual([])
  expect(find('平三中三', 4)).toEqual([])
})
