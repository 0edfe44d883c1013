// Not built yet.

/** [图片：IMG_20.jpg]: a label that a chat put in the place of an attachment. */
export interface AttachmentEnvelope {
  readonly start: number
  readonly end: number
  readonly sourceText: string
  /** What stands for it while the text is read: [图片]. */
  readonly target: string
  /** Set for a label that was cut off or never closed. */
  readonly malformed?: true
}

export function attachmentEnvelopes(source: string): readonly AttachmentEnvelope[] {
  return []
}
