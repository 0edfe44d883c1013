/*
 * Adds, edits and deletes the user's text replacements. Each function works out a new list and
 * hands it to withPresets, which puts it into the state; refusals return before that.
 */
import { id } from '../records/clock-and-ids'
import { type Outcome, refuse } from '../records/outcome'
import { type Books, type ReplacementPreset, unlessChanged } from '../records/workspace-records'
import { isRetiredReplacementPreset } from '../workspace/install-workspace'
import { operation } from '../workspace/workspace-state'

export { isRetiredReplacementPreset }

/** Takes both texts as they are: whoever calls has trimmed them. */
export const addReplacement = operation((state, source: string, target: string): Outcome => {
  if (isRetiredReplacementPreset(source, target)) return refuse(state, '“子→鼠”预设已停用，不能添加')
  return withPresets(state, [...state.replacements, { id: id('replacement'), source, target, enabled: true }])
})

type Updated = Outcome<{ replacementId: string }>

export const updateReplacement = operation((state, presetId: string, source: string, target: string): Updated => {
  const { replacements } = state
  // An edit of an unknown id is refused, whereas deleteReplacement lets it pass as no change.
  if (!replacements.some((preset) => preset.id === presetId)) return refuse(state, '替换预设不存在')

  // A single blank is a replacement like any other.
  const texts = { source: source.trim(), target: target === ' ' ? target : target.trim() }
  // Trimming has emptied blank texts by now. A target of one blank was kept and is truthy, so it
  // passes; two blanks were trimmed to nothing and are refused.
  if (!texts.source || !texts.target) return refuse(state, '请填写原内容和替换内容')
  if (isRetiredReplacementPreset(source, target)) return refuse(state, '“子→鼠”预设已停用，不能保存')

  // The texts are spread last and replace only source and target, so id, enabled and the place in
  // the list stay.
  const edited = replacements.map((preset) => (preset.id === presetId ? { ...preset, ...texts } : preset))
  return { ...withPresets(state, edited), replacementId: presetId }
})

export const deleteReplacement = operation(
  (state, presetId: string): Outcome =>
    withPresets(
      state,
      state.replacements.filter((preset) => preset.id !== presetId),
    ),
)

const withPresets = (state: Books, replacements: readonly ReplacementPreset[]) => {
  // map and filter make a new array even when nothing differs, so the list is compared first and
  // the state after it. Without the inner step the new array would make each state look changed.
  const next = { ...state, replacements: unlessChanged(state.replacements, replacements) }
  return { ok: true, state: unlessChanged(state, next) } as const
}
