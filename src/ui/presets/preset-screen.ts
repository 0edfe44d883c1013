import { render } from 'lit-html'
import { pressAndHold } from '../controls/press-and-hold'
import { stillIn, withToggled } from '../controls/selection'
import { showScreen } from '../shell/navigation'
import { type Page, type PresetsPort, pageElement } from '../shell/page-state'
import {
  addPreset,
  cancelPresetDelete,
  closePresetDialogs,
  confirmPresetDelete,
  openPresetMenu,
  type PresetScreen,
  pickPresets,
  requestActivePresetDelete,
  requestPickedPresetsDelete,
  savePresetEdit,
  validReplacementPresets,
} from './preset-actions'
import { type PresetEvents, presetDeleteDialog, presetEditDialog, presetPage } from './preset-views'

export function startPresets(page: Page): PresetsPort {
  const screen: PresetScreen = {
    page,
    pickedPresets: undefined,
    pendingPresetDeletionIds: [],
    activePresetId: undefined,
    show: () => renderReplacementPresets(screen, on),
    cancelPresetLongPress: () => rows.cancel(),
  }
  const on: PresetEvents = {
    leave: () => {
      pickPresets(screen, undefined)
      closePresetDialogs(screen)
      showScreen(page, 'settings')
    },
    switchMode: () => pickPresets(screen, screen.pickedPresets ? undefined : new Set()),
    add: addPreset(screen),
    pick: (picked) => pickPresets(screen, picked),
    remove: () => requestPickedPresetsDelete(screen),
  }
  screen.show()
  const rows = startRows(screen)
  startDialogs(screen)
  return { renderReplacementPresets: screen.show, closePresetDialogs: () => closePresetDialogs(screen) }
}

function renderReplacementPresets(screen: PresetScreen, on: PresetEvents): void {
  const { page } = screen
  const presets = validReplacementPresets(page.state.replacements)
  screen.pickedPresets &&= stillIn(
    screen.pickedPresets,
    presets.map(({ id }) => id),
  )
  page.section('replacement').classList.toggle('selection-mode', screen.pickedPresets !== undefined)
  render(presetPage(presets, screen.pickedPresets, on), page.section('replacement'))
}

const startRows = (screen: PresetScreen) =>
  pressAndHold(pageElement('presetList'), {
    rows: '[data-preset]',
    mayHold: () => !screen.pickedPresets,
    onTap: ({ dataset: { preset } }) => {
      if (screen.pickedPresets && preset !== undefined) pickPresets(screen, withToggled(screen.pickedPresets, preset))
    },
    onHold: (row) => {
      if (!screen.pickedPresets) openPresetMenu(screen, row) // a right click asks in any mode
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
