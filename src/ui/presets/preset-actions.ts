import type { Outcome } from '../../ledger/records/outcome'
import type { ReplacementPreset } from '../../ledger/records/workspace-records'
import { addReplacement, deleteReplacement, updateReplacement } from '../../ledger/settings/user-presets'
import { openBooks } from '../../ledger/workspace/workspace-state'
import { closeContextMenu, openContextMenu } from '../controls/anchored-menu'
import type { Picked } from '../controls/selection'
import { type Page, pageElement } from '../shell/page-state'
import { commit } from '../shell/saving'
import { mutationHandler } from '../shell/write-actions'

/** What the screen remembers. */
export interface PresetScreen {
  readonly page: Page
  /** Nothing while a held row opens its menu. */
  pickedPresets: Picked | undefined
  /** Whose menu, edit dialog or deletion is open. */
  activePresetId: string | undefined
  /** What the open question would delete. */
  pendingPresetDeletionIds: readonly string[]
  show(): void
  /** A finger that rests on a row opens no menu any more. */
  cancelPresetLongPress(): void
}

/** Those that can replace anything. */
export const validReplacementPresets = (presets: readonly ReplacementPreset[]): readonly ReplacementPreset[] =>
  presets.filter(({ source, target }) => source.trim() && replacementTarget(target))

/** A single blank is a replacement like any other; more of them are none. */
const replacementTarget = (text: string): string => (text === ' ' ? text : text.trim())

const findPreset = ({ page }: PresetScreen, presetId: string | undefined): ReplacementPreset | undefined =>
  validReplacementPresets(page.state.replacements).find(({ id }) => id === presetId)

const activeReplacementPreset = (screen: PresetScreen): ReplacementPreset | undefined =>
  findPreset(screen, screen.activePresetId)

export function pickPresets(screen: PresetScreen, picked: Picked | undefined): void {
  screen.pickedPresets = picked
  screen.show()
}

export function openPresetMenu(screen: PresetScreen, row: HTMLElement): void {
  const { preset: id } = row.dataset
  const preset = findPreset(screen, id)
  if (!preset) return
  screen.activePresetId = preset.id
  openContextMenu(row, [
    { label: '修改', action: () => openPresetEditor(screen, preset.id) },
    { label: '删除', danger: true, action: () => requestActivePresetDelete(screen) },
  ])
}

const field = (id: 'presetSource' | 'presetTarget' | 'presetEditSource' | 'presetEditTarget'): HTMLInputElement =>
  pageElement(id) as HTMLInputElement

function openPresetEditor(screen: PresetScreen, id: string): void {
  const preset = findPreset(screen, id)
  if (!preset) return
  screen.activePresetId = id
  field('presetEditSource').value = preset.source
  field('presetEditTarget').value = preset.target
  screen.page.section('presetDeleteModal').classList.remove('show')
  screen.page.section('presetEditModal').classList.add('show')
  requestAnimationFrame(() => field('presetEditSource').focus())
}

export function requestActivePresetDelete(screen: PresetScreen): void {
  const preset = activeReplacementPreset(screen)
  if (preset) askDeletion(screen, [preset.id], `确认删除“${preset.source} → ${preset.target}”？`)
}

export function requestPickedPresetsDelete(screen: PresetScreen): void {
  const ids = [...(screen.pickedPresets ?? [])]
  if (!ids.length) return
  screen.activePresetId = undefined // a menu that was left may have set it, and cancelling would open its preset
  askDeletion(screen, ids, `确认删除${ids.length}项替换预设？`)
}

function askDeletion(screen: PresetScreen, ids: readonly string[], question: string): void {
  screen.pendingPresetDeletionIds = ids
  pageElement('presetDeleteCopy').textContent = question
  screen.page.section('presetEditModal').classList.remove('show')
  screen.page.section('presetDeleteModal').classList.add('show')
}

/** Back to the preset that was to be deleted, if it was a single one. */
export function cancelPresetDelete(screen: PresetScreen): void {
  const { activePresetId } = screen
  closePresetDialogs(screen)
  if (activePresetId !== undefined) openPresetEditor(screen, activePresetId)
}

export function closePresetDialogs(screen: PresetScreen): void {
  screen.pendingPresetDeletionIds = []
  closeContextMenu()
  screen.cancelPresetLongPress()
  screen.page.section('presetEditModal').classList.remove('show')
  screen.page.section('presetDeleteModal').classList.remove('show')
  screen.activePresetId = undefined
}

/** While a change was saved, the user may have gone on to another preset. */
function closeDialogsOf(screen: PresetScreen, presetId: string | undefined): void {
  if (screen.activePresetId === presetId) closePresetDialogs(screen)
}

export const addPreset = (screen: PresetScreen) =>
  mutationHandler(screen.page, {
    capture: () => ({ typedSource: field('presetSource').value, typedTarget: field('presetTarget').value }),
    run: async ({ typedSource, typedTarget }) => {
      const { page } = screen
      const source = typedSource.trim()
      const target = replacementTarget(typedTarget)
      if (!source || !target) {
        page.showToast('请填写原内容和替换内容')
        return
      }
      if (!(await commit(page, addReplacement(page.state, source, target)))) return
      if (field('presetSource').value === typedSource) field('presetSource').value = ''
      if (field('presetTarget').value === typedTarget) field('presetTarget').value = ''
      page.showToast('替换预设已添加')
    },
  })

export const savePresetEdit = (screen: PresetScreen) =>
  mutationHandler(screen.page, {
    capture: () => ({
      id: screen.activePresetId,
      source: field('presetEditSource').value.trim(),
      target: replacementTarget(field('presetEditTarget').value),
    }),
    run: async ({ id, source, target }) => {
      const { page } = screen
      const preset = findPreset(screen, id)
      if (!preset) {
        closeDialogsOf(screen, id)
        return
      }
      if (!(await commit(page, updateReplacement(page.state, preset.id, source, target)))) return
      closeDialogsOf(screen, id)
      page.showToast('替换预设已保存')
    },
  })

export const confirmPresetDelete = (screen: PresetScreen) =>
  mutationHandler(screen.page, {
    capture: () => ({ ids: screen.pendingPresetDeletionIds, activeId: screen.activePresetId }),
    run: async ({ ids, activeId }) => {
      const { page } = screen
      if (!ids.length) return
      const deleted = ids.reduce<Outcome>(
        (outcome, id) => (outcome.ok ? deleteReplacement(outcome.state, id) : outcome),
        openBooks(page.state),
      )
      if (!(await commit(page, deleted))) return
      pickPresets(screen, screen.pickedPresets && new Set())
      closeDialogsOf(screen, activeId)
      page.showToast(`已删除 ${ids.length} 项替换预设`)
    },
  })
