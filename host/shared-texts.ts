// Not built yet.

export interface SharedText {
  readonly id: string
  readonly text: string
}

/** An inbox, emptied on receipt. */
export interface SharedTexts {
  /** In order of arrival. */
  waiting(): readonly SharedText[]
  acknowledge(id: string): void
}

export function openSharedTexts(folder: string): SharedTexts {
  return { waiting: () => [], acknowledge: () => {} }
}
