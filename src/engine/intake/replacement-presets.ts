// Not built yet.

/** The version of how texts are replaced; it changes the recognition fingerprint. */
export const TEXT_REPLACEMENT_PRESETS_LOGIC_VERSION = 'text-replacement-presets-v3'

/** What the user wants read in place of what his players write. */
export interface TextReplacementPreset {
  readonly id: string
  readonly source: string
  readonly replacement: string
}

/** One replacement: its place in the pasted text and in the result. */
export interface TextReplacementEdit {
  readonly sourceStart: number
  readonly sourceEnd: number
  readonly targetStart: number
  readonly targetEnd: number
}

export interface TextReplacementNotice {
  readonly presetId: string
  readonly source: string
  readonly replacement: string
  readonly count: number
}

export interface TextReplacementResult {
  readonly text: string
  /** In the order of the text. */
  readonly edits: readonly TextReplacementEdit[]
  /** One for each preset that was used. */
  readonly notices: readonly TextReplacementNotice[]
}

/** Replaces in the messages, never in the heads of their senders. */
export function applyTextReplacementPresets(
  sourceText: string,
  presets: readonly TextReplacementPreset[],
  registeredNicknameKeys: readonly string[] = [],
): TextReplacementResult {
  return { text: sourceText, edits: [], notices: [] }
}

/** The presets among saved rows of any shape, in the order in which they are tried. */
export function normalizeTextReplacementPresets(value: unknown): readonly TextReplacementPreset[] {
  return []
}

export function isValidReplacementText(text: string): boolean {
  return false
}

/** 子 was once read as 鼠; saved rows may still say so. */
export function isRetiredTextReplacementPreset(source: string, replacement: string): boolean {
  return false
}
