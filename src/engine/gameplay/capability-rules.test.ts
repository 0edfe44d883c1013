/*
 * Pins what `buildCapability` makes of a play's name by flattening each capability into one line
 * and comparing it with a written summary. The line holds the family, the accepted kinds, the
 * count, the groupings and the default price basis, so a change to one of these for a listed name
 * shows as a difference in text. The last test covers the two ways in which an entry ends up not
 * executable.
 */
import { expect, test } from 'vitest'
import { buildCapability } from './capability-rules'

// What a play takes, how many, how they are grouped, and its price where none is told.
test.each([
  ['平特一肖', 'direct-zodiac: zodiac, one-or-more, single-selection-list, per-selection'],
  ['特肖带主肖', 'direct-zodiac: zodiac, as 特肖 with main-zodiac, single-selection-list, per-selection'],
  ['三连肖', 'linked-zodiac: zodiac, 3 per group, fixed-groups system-combination of 3, per-source-group'],
  [
    '三连肖带主肖',
    'linked-zodiac: zodiac, as 三连肖 with main-zodiac, fixed-groups system-combination of 3, per-source-group',
  ],
  ['六肖中特', 'six-zodiac-fixed: zodiac, 6, fixed-groups, per-source-group'],
  [
    '二中二',
    'number-combination: number zodiac, 2 per group, fixed-groups system-combination banker-drag of 2, per-source-group',
  ],
  ['特串', 'number-combination: number, 2 per group, fixed-groups of 2, per-source-group'],
  [
    '特码',
    'number-single: number zodiac number-attribute parallel-source, 1 per group, single-selection-list, per-selection',
  ],
  ['正码特', 'number-list: number, one-or-more, single-selection-list, per-selection'],
  ['包红波', 'package-attribute: package-attribute number-attribute, 1, single-selection-list, per-order'],
  ['平尾零尾', 'ping-tail: tail, as 平尾 with zero-tail, single-selection-list, per-order'],
  ['十二不中', 'not-in: number, 12, fixed-groups, per-source-group'],
  ['连尾', 'linked-tail: tail, 2, fixed-groups system-combination of 2, per-source-group'],
  [
    '四连尾带零尾',
    'linked-tail: tail, as 四连尾 with zero-tail, fixed-groups system-combination of 4, per-source-group',
  ],
])('%s is %s', (name, summary) => {
  const { support, family, selection, grouping, pricing, requiredSelection } = buildCapability({ name })
  const { cardinality } = selection
  // 三连肖 counts within each group and reads `3 per group`, while 六肖中特 reads a plain `6`. A play
  // that follows its base has no count to show, so its base and `requiredSelection` stand there
  // instead.
  const count =
    cardinality.mode === 'exact'
      ? `${cardinality.count}${cardinality.appliesPerGroup ? ' per group' : ''}`
      : cardinality.mode === 'same-as-base'
        ? `as ${cardinality.baseGameplay} with ${requiredSelection}`
        : cardinality.mode
  // 六肖中特 and 十二不中 set `fixedGroupSize` but no `chooseCount`, so their summaries end at the
  // grouping without a size.
  const groups = grouping.allowedKinds.join(' ') + (grouping.chooseCount ? ` of ${grouping.chooseCount}` : '')
  expect(`${family}: ${selection.acceptedKinds.join(' ')}, ${count}, ${groups}, ${pricing.defaultBasis}`).toBe(summary)
  expect(support).toBe('executable')
})

test('an ignored play stays ignored whatever its name, an unknown one is told as such', () => {
  // 特码 has a rule of its own, so this fails if the rules are ever asked before the ignored flag.
  expect(buildCapability({ name: '特码', isIgnored: true })).toMatchObject({
    support: 'ignored',
    family: 'ignored',
    diagnosticReasonCodes: ['gameplay-catalog-ignored'],
  })
  expect(buildCapability({ name: '七星' })).toMatchObject({
    support: 'diagnostic-only',
    family: 'unmapped',
    diagnosticReasonCodes: ['gameplay-capability-unmapped'],
  })
})
