/*
 * Checks how stored draw settings are validated and completed, and how they then decide which
 * drawn numbers count for an order. A play is first traced to the setting that governs it, and the
 * declarant may have the settings switched off altogether.
 */
import { expect, test } from 'vitest'
import { bookedOrderForTests } from '../engine-access/engine-for-tests'
import type { WorkspaceState } from '../records/workspace-records'
import { defaultDrawImpactSettings, drawImpactScope, parseDrawImpactSettings } from './draw-impact'
import { findPlay } from './plays'

const version = 'draw-impact-v1'

test('settings of an older table are completed, and once complete they stay the same record', () => {
  const settings = parseDrawImpactSettings({ version, scopes: { 平特: 'regular' } })

  expect(settings).toEqual({ version, scopes: { ...defaultDrawImpactSettings().scopes, 平特: 'regular' } })
  // The very same object comes back, because completed settings are remembered by identity and not
  // checked again.
  expect(parseDrawImpactSettings(settings)).toBe(settings)
  expect(parseDrawImpactSettings(undefined)).toEqual(defaultDrawImpactSettings())
})

test.each([
  ['null', '版本'],
  ['[]', '版本'],
  ['{"version":"draw-impact-v2","scopes":{}}', '版本'],
  ['{"version":"draw-impact-v1","scopes":[]}', '版本'],
  ['{"version":"draw-impact-v1","scopes":{"平特":"ALL"}}', '玩法范围'],
  ['{"version":"draw-impact-v1","scopes":{"特码":"all"}}', '玩法范围'],
  ['{"version":"draw-impact-v1","scopes":{"__proto__":"all"}}', '玩法范围'],
])('%s is refused for its %s', (stored, what) => {
  // `JSON.parse` makes `__proto__` an ordinary own member, so that row does reach the check of the
  // plays and is refused there. In an object literal it would set the prototype instead.
  expect(() => parseDrawImpactSettings(JSON.parse(stored))).toThrow(
    `开奖号码影响${what === '版本' ? '设置' : ''}${what}无效`,
  )
})

test('every variant of a play goes by its setting', () => {
  const governed = [
    '平特一肖带主肖',
    '平尾零尾',
    '三中二全中',
    '连尾',
    '五连尾带零尾',
    '四连肖带主肖',
    '十二不中',
    '特码',
  ]
  // 特码 has no setting, so the lookup gives undefined.
  expect(governed.map((play) => findPlay(play)?.setting)).toEqual([
    '平特',
    '平尾',
    '三中二',
    '二连尾',
    '五连尾',
    '四连肖',
    '十二不中',
    undefined,
  ])
})

test('the settings count for everybody but those who have them switched off', () => {
  // Only the members that `drawImpactScope` reads are filled in, hence the cast.
  const workspace = {
    declarants: [{ id: '甲' }, { id: '乙', drawImpactEnabled: false }],
    drawImpactSettings: { version, scopes: { 二连肖: 'regular' } },
  } as unknown as WorkspaceState
  const scopeOf = (declarantId: string, play?: string) =>
    drawImpactScope(workspace, bookedOrderForTests({ declarantId, gameplay: '平特二连肖' }), play)

  // A declarant who is not in the list counts as one with the settings on; only an explicit false
  // switches them off.
  expect([scopeOf('甲'), scopeOf('乙'), scopeOf('不在了')]).toEqual(['regular', undefined, 'regular'])
  // 三连肖 is not among the stored scopes, so its default 'all' applies.
  expect([scopeOf('甲', '三连肖带主肖'), scopeOf('甲', '特码')]).toEqual(['all', undefined])
})
