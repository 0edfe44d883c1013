// Not built yet.

import type { RangeMap } from '../engine-access/presentation-patterns'
import type { ReplacementPreset } from '../records/workspace-records'
import type { AttachmentEnvelope } from './attachment-labels'

/** A text made from another, and the way back to it. */
export interface MappedText {
  readonly text: string
  readonly mapRange: RangeMap
}

export function maskedAttachmentSource(source: string, envelopes: readonly AttachmentEnvelope[]): MappedText {
  return { text: source, mapRange: (start, end) => ({ start, end }) }
}

/** The text that the engine reads: short labels for attachments, then the user's presets. */
export function transformedSource(
  source: string,
  replacements: readonly ReplacementPreset[],
  envelopes: readonly AttachmentEnvelope[],
): MappedText {
  return maskedAttachmentSource(source, envelopes)
}
