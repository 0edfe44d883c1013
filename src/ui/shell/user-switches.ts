import type { KeyValueStorage } from '../../platform/bridge/host-storage'

/** The user's switches: where each is stored, and how it stands until the user moves it. */
const SWITCHES = {
  autoPasteEnabled: { key: 'orvelle-android-preview-autopaste-v1', byDefault: true },
  drawAutoRefreshEnabled: { key: 'orvelle-android-draw-auto-refresh-v1', byDefault: false },
  drawAutoCollapseEnabled: { key: 'orvelle-android-draw-auto-collapse', byDefault: true },
  drawCollapsed: { key: 'orvelle-android-preview-draw-collapsed-v1', byDefault: false },
} as const

export type UserSwitch = keyof typeof SWITCHES

export type SettingKey = (typeof SWITCHES)[UserSwitch]['key']

export const settingKey = (name: UserSwitch): SettingKey => SWITCHES[name].key

export function storedSwitches(storage: KeyValueStorage): Record<UserSwitch, boolean> {
  const stands = (name: UserSwitch): boolean => {
    const { key, byDefault } = SWITCHES[name]
    return storage.getItem(key) === String(!byDefault) ? !byDefault : byDefault
  }
  return {
    autoPasteEnabled: stands('autoPasteEnabled'),
    drawAutoRefreshEnabled: stands('drawAutoRefreshEnabled'),
    drawAutoCollapseEnabled: stands('drawAutoCollapseEnabled'),
    drawCollapsed: stands('drawCollapsed'),
  }
}
