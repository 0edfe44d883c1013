import { expect, test } from 'vitest'
import { settingKey, storedSwitches } from './user-switches'

test('only the very text of the other state moves a switch', () => {
  const stored = new Map<string, string>([
    [settingKey('autoPasteEnabled'), 'false'],
    [settingKey('drawAutoRefreshEnabled'), 'TRUE'],
    [settingKey('drawCollapsed'), 'true'],
  ])
  const storage = { getItem: (key: string) => stored.get(key) ?? null, setItem: () => {}, removeItem: () => {} }
  expect(storedSwitches(storage)).toEqual({
    autoPasteEnabled: false,
    drawAutoRefreshEnabled: false,
    drawAutoCollapseEnabled: true,
    drawCollapsed: true,
  })
})
