/*
 * Checks the layout in which priced family runs may stand above a shared 复式 pool and the plays
 * that draw on it. Messages are built from token notation, joined line by line, and the model is
 * compared in short form. An expected undefined means that the layout does not apply, while a text
 * with "!" is a conflict reported on named tokens.
 */
import { expect, test } from 'vitest'
import { inShort, messageOf, NO_NESTED_BUILDS } from '../../messages-for-tests'
import { confirmedFamilyRunsAndSharedSystemPoolScope } from './family-system-pool'

/**
 * Line feeds between the blocks matter, because the recogniser tells the marker of the pool from
 * the 复式 of a play by what shares its line.
 */
const LINE = '噪声〈\n〉'
const SYSTEM = '噪声〈复式〉{grouping.system-combination}'
/**
 * Four numbers are the smallest pool that 三中三 accepts here, since three would make a single
 * combination.
 */
const POOL = `${SYSTEM} 号码〈01〉 噪声〈.〉 号码〈02〉 噪声〈.〉 号码〈03〉 噪声〈.〉 号码〈04〉`
const COUNT = '期数〈共4组〉{ontology.declaration.fixed-group-count}'

/** 鼠牛10 under 连肖: its play has no text. */
const run = (gameplay: string, zodiacs: string): string =>
  `玩法 ${gameplay}〈〉{ontology.gameplay.linked-zodiac-family-run} ` +
  `${[...zodiacs].map((zodiac) => `生肖〈${zodiac}〉`).join(' ')} 金额〈10〉`
/**
 * The title is 噪声 and not 玩法, so it does not count as a play that nobody owns.
 */
const TITLE = '噪声〈连肖〉{ontology.gameplay.linked-zodiac-family-title}'
const RUNS = [TITLE, run('二连肖', '鼠牛'), run('三连肖', '虎兔龙')]
const RUNS_TOLD = ': 鼠 牛 = 10 per-source-group | : 虎 兔 龙 = 10 per-source-group'

/**
 * Choosing three of four numbers gives 4 combinations, which agrees with 共4组.
 */
const SYSTEM_LINE = `玩法〈三中三〉 ${SYSTEM} ${COUNT} 金额〈5〉 单位〈元〉`
const SYSTEM_TOLD = '三中三: 01 02 03 04 = 5 per-generated-combination'

const modelOf = (...lines: readonly string[]) => {
  const message = messageOf(lines.join(` ${LINE} `))
  const model = confirmedFamilyRunsAndSharedSystemPoolScope(message, NO_NESTED_BUILDS)
  return { message, model, told: model && inShort(message, model) }
}

// Faults in the pool or in a system line give a conflict; a bad run, a foreign play or a second
// region gives undefined. In the last row the first play stays in the model beside the conflict of
// the second.
test.each<[string, readonly string[], string | undefined]>([
  ['both blocks', [...RUNS, POOL, SYSTEM_LINE], `${RUNS_TOLD} | ${SYSTEM_TOLD}`],
  ['the pool alone', [POOL, SYSTEM_LINE, SYSTEM_LINE], `${SYSTEM_TOLD} | ${SYSTEM_TOLD}`],
  ['no pool', [...RUNS], undefined],
  ['a run that is no play', [TITLE, run('二连肖', '鼠牛虎'), POOL, SYSTEM_LINE], undefined],
  ['a run with two prices', [TITLE, `${run('二连肖', '鼠牛')} 金额〈5〉`, POOL, SYSTEM_LINE], undefined],
  ['another play above', ['玩法〈特码〉 号码〈01〉 金额〈5〉', POOL, SYSTEM_LINE], undefined],
  ['two regions', ['彩种〈老澳〉', POOL, '彩种〈香港〉', SYSTEM_LINE], undefined],
  ['a number twice', [`${POOL} 噪声〈.〉 号码〈04〉`, SYSTEM_LINE], '! amount-scope-conflict〈复式 01 02 03 04 04〉'],
  [
    'a number that is none',
    [`${POOL} 噪声〈.〉 号码〈50〉`, SYSTEM_LINE],
    '! amount-scope-conflict〈复式 01 02 03 04 50〉',
  ],
  ['a zodiac in the pool', [`${POOL} 生肖〈鼠〉`, SYSTEM_LINE], '! amount-scope-conflict〈复式 01 02 03 04〉'],
  [
    'a pool of one bet',
    [POOL.replace(' 噪声〈.〉 号码〈04〉', ''), SYSTEM_LINE],
    '! amount-scope-conflict〈三中三 01 02 03〉',
  ],
  [
    'a play without a count',
    [POOL, SYSTEM_LINE, SYSTEM_LINE.replace(COUNT, '')],
    `${SYSTEM_TOLD} | ! amount-scope-conflict〈三中三 5 01 02 03 04〉`,
  ],
])('%s', (_, lines, expected) => expect(modelOf(...lines).told).toBe(expected))

// The amount 0 spoils only the last line, so the two runs and the first system play remain, and
// the issue lists exactly their clause ids.
test('each order is parted from the one before it, and a conflict names those that stand', () => {
  const { model } = modelOf(...RUNS, POOL, SYSTEM_LINE, SYSTEM_LINE.replace('〈5〉', '〈0〉'))
  expect(model).toMatchObject({
    childScopeIds: [
      'semantic-family-system-linked-clause-1',
      'semantic-family-system-linked-clause-2',
      'semantic-family-system-pool-clause-1',
    ],
    clauses: [
      { boundaryEvidence: { kind: 'parent-start' }, boundaryStrength: 'weak', contextBindingSource: 'explicit-local' },
      { boundaryEvidence: { kind: 'shared-child-boundary' }, boundaryStrength: 'strong' },
      { boundaryEvidence: { kind: 'shared-child-boundary' }, contextBindingSource: 'inherited-parent' },
    ],
    issues: [{ clauseIds: model?.childScopeIds }],
  })
})
