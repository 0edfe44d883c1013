// Not built yet.
import type { EntryScreen } from './entry-state'

declare global {
  /** Put into the page by the app, where it can read pictures. */
  var VorlikVision: { enabled(): boolean; choose(draft: string, ticket: string): void; settings(): void } | undefined
  /** Called by the app with the text of a picture. */
  var __vorlikVisionApply: ((ticket: string, text: string) => void) | undefined
}

/** 图片识别: a picture read by the shell. */
export function startImageToText(screen: EntryScreen): void {}
