import { render } from 'lit-html'
import { pressAndHold } from '../controls/press-and-hold'
import { type Page, type PresetsPort, pageElement } from '../shell/page-state'
import {
  addPreset,
  cancelPresetDelete,
  closePresetDialogs,
  confirmPresetDelete,
  openPresetMenu,
  type PresetScreen,
  requestActivePresetDelete,
  requestSelectedPresetsDelete,
  savePresetEdit,
  setPresetSelectionMode,
  syncPresetSelection,
  toggleAllPresets,
  togglePreset,
  validReplacementPresets,
} from './preset-actions'
import { type PresetEvents, presetDeleteDialog, presetEditDialog, presetPage } from './preset-views'

export function startPresets(page: Page): PresetsPort {
  const screen: PresetScreen = {
    ...{ page, presetSelectionMode: false, selectedPresetIds: new Set(), pendingPresetDeletionIds: [] },
    activePresetId: undefined,
    show: () => renderReplacementPresets(screen, on),
    cancelPresetLongPress: () => rows.cancel(),
  }
  const on: PresetEvents = {
    leave: () => setPresetSelectionMode(screen, false), // the navigation hears the same press and does the rest
    switchMode: () => setPresetSelectionMode(screen, !screen.presetSelectionMode),
    add: addPreset(screen),
    selectAll: () => toggleAllPresets(screen),
    deleteSelected: () => requestSelectedPresetsDelete(screen),
  }
  screen.show()
  const rows = startRows(screen)
  startDialogs(screen)
  return { renderReplacementPresets: screen.show, closePresetDialogs: () => closePresetDialogs(screen) }
}

function renderReplacementPresets(screen: PresetScreen, on: PresetEvents): void {
  const { page } = screen
  syncPresetSelection(screen)
  const presets = validReplacementPresets(page.state.replacements)
  const { selectedPresetIds: selected, presetSelectionMode: isSelecting } = screen
  render(presetPage({ presets, selected, isSelecting }, on), page.section('replacement'))
}

const startRows = (screen: PresetScreen) =>
  pressAndHold(pageElement('presetList'), {
    rows: '[data-preset]',
    mayHold: () => !screen.presetSelectionMode,
    onTap: ({ dataset: { preset } }) => {
      if (screen.presetSelectionMode && preset !== undefined) togglePreset(screen, preset)
    },
    onHold: (row) => {
      if (!screen.presetSelectionMode) openPresetMenu(screen, row) // a right click asks in any mode
    },
  })

function startDialogs(screen: PresetScreen): void {
  const close = () => closePresetDialogs(screen)
  const editDialog = screen.page.section('presetEditModal')
  const deleteDialog = screen.page.section('presetDeleteModal')
  const remove = () => requestActivePresetDelete(screen)
  render(presetEditDialog({ cancel: close, remove, save: savePresetEdit(screen) }), editDialog)
  editDialog.classList.add('has-field')
  const cancel = () => cancelPresetDelete(screen)
  render(presetDeleteDialog({ cancel, confirm: confirmPresetDelete(screen) }), deleteDialog)

  for (const dialog of [editDialog, deleteDialog]) {
    dialog.addEventListener('click', ({ target }) => {
      if (target === dialog) close()
    })
  }
}
