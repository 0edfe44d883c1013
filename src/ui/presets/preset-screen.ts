// Not built yet.
import { render } from 'lit-html'
import type { Page, PresetsPort } from '../shell/page-state'
import { closePresetDialogs, type PresetScreen } from './preset-actions'
import { presetRows } from './preset-views'

export function startPresets(page: Page): PresetsPort {
  const screen: PresetScreen = {
    page,
    selected: new Set(),
    show: () => render(presetRows(page.state.replacements, screen.selected), page.section('replacement')),
  }
  return { renderReplacementPresets: screen.show, closePresetDialogs: () => closePresetDialogs(screen) }
}
