import type { TextReplacementResult } from '../../engine/orders/wire-records'
import { connectedEngine } from '../engine-access/engine'
import type { RangeMap } from '../engine-access/presentation-patterns'
import type { ReplacementPreset } from '../records/workspace-records'
import type { AttachmentEnvelope } from './attachment-labels'

/** A text made from another, and the way back to it. */
interface MappedText {
  readonly text: string
  readonly mapRange: RangeMap
}

/** The text that the engine reads: short labels for attachments, then the user's presets. */
export function transformedSource(
  source: string,
  replacements: readonly ReplacementPreset[],
  envelopes: readonly AttachmentEnvelope[],
): MappedText {
  const masked = maskedAttachmentSource(source, envelopes)
  const replaced = connectedEngine()?.replaceUserPresets(masked.text, replacements)
  if (!replaced) throw new Error('共享文字替换规则不可用，请同步当前离线Semantic制品')

  const { text, edits } = replaced
  const toMasked = wayBack(masked.text, text, edits)
  return {
    text,
    mapRange: (start, end) => {
      const range = toMasked(start, end)
      return masked.mapRange(range.start, range.end)
    },
  }
}

/** Names of files never reach the reader of orders, and every line ends in a way that it knows. */
function maskedAttachmentSource(source: string, envelopes: readonly AttachmentEnvelope[]): MappedText {
  let text = ''
  let copiedTo = 0
  const edits = envelopes.map(({ start, end, target }) => {
    text += source.slice(copiedTo, start)
    copiedTo = end
    const targetStart = text.length
    text += target
    return { sourceStart: start, sourceEnd: end, targetStart, targetEnd: text.length }
  })
  text = (text + source.slice(copiedTo)).replace(/[\u2028\u2029]/g, '\n')
  return { text, mapRange: wayBack(source, text, edits) }
}

/** What was replaced is only found again as a whole: a stretch that ends in it ends behind all of it. */
function wayBack(source: string, text: string, edits: TextReplacementResult['edits']): RangeMap {
  const starts = new Uint32Array(text.length)
  const ends = new Uint32Array(text.length)
  const [sourceEnd, targetEnd] = [source.length, text.length]
  const textEnd = { sourceStart: sourceEnd, sourceEnd, targetStart: targetEnd, targetEnd }

  let place = 0
  let copiedFrom = 0
  for (const edit of [...edits, textEnd]) {
    for (; place < edit.targetStart; place++) {
      starts[place] = copiedFrom++
      ends[place] = copiedFrom
    }
    starts.fill(edit.sourceStart, place, edit.targetEnd)
    ends.fill(edit.sourceEnd, place, edit.targetEnd)
    place = edit.targetEnd
    copiedFrom = edit.sourceEnd
  }
  return (start, end) => ({
    start: starts[start] ?? source.length,
    end: end > 0 ? (ends[end - 1] ?? source.length) : 0,
  })
}
