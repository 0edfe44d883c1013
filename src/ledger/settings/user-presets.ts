import { id } from '../records/clock-and-ids'
import { type Outcome, refuse } from '../records/outcome'
import { type ReplacementPreset, unlessChanged, type WorkspaceState } from '../records/workspace-records'
import { isRetiredReplacementPreset } from '../workspace/install-workspace'
import { normalizeState } from '../workspace/workspace-state'

export { isRetiredReplacementPreset }

/** Takes both texts as they are: whoever calls has trimmed them. */
export function addReplacement(state: WorkspaceState, source: string, target: string): Outcome {
  if (isRetiredReplacementPreset(source, target)) return refuse(state, '“子→鼠”预设已停用，不能添加')
  const normalized = normalizeState(state)
  return withPresets(normalized, [...normalized.replacements, { id: id('replacement'), source, target, enabled: true }])
}

export function updateReplacement(
  state: WorkspaceState,
  presetId: string,
  source: string,
  target: string,
): Outcome<{ replacementId: string }> {
  const normalized = normalizeState(state)
  const { replacements } = normalized
  if (!replacements.some((preset) => preset.id === presetId)) return refuse(normalized, '替换预设不存在')

  // A single blank is a replacement like any other.
  const texts = { source: source.trim(), target: target === ' ' ? target : target.trim() }
  if (!texts.source || !texts.target) return refuse(normalized, '请填写原内容和替换内容')
  if (isRetiredReplacementPreset(source, target)) return refuse(normalized, '“子→鼠”预设已停用，不能保存')

  const edited = replacements.map((preset) => (preset.id === presetId ? { ...preset, ...texts } : preset))
  return { ...withPresets(normalized, edited), replacementId: presetId }
}

export function deleteReplacement(state: WorkspaceState, presetId: string): Outcome {
  const normalized = normalizeState(state)
  const remaining = normalized.replacements.filter((preset) => preset.id !== presetId)
  return withPresets(normalized, remaining)
}

const withPresets = (state: WorkspaceState, replacements: readonly ReplacementPreset[]) => {
  const next = { ...state, replacements: unlessChanged(state.replacements, replacements) }
  return { ok: true, state: unlessChanged(state, next) } as const
}
