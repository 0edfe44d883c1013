import { currentTimeMs } from '../../ledger/records/clock-and-ids'
import { pageElement } from '../shell/page-state'
import { plain } from './editor-text'
import type { EntryScreen } from './entry-state'
import { markSource } from './source-editor'

declare global {
  /** Put into the page by the app, where it can read pictures. */
  var VorlikVision: { enabled(): boolean; choose(draft: string, ticket: string): void; settings(): void } | undefined
  /** Called by the app with the text of a picture. */
  var __vorlikVisionApply: ((ticket: string, text: string) => void) | undefined
}

/** 图片识别: a picture read by the shell. */
export function startImageToText(screen: EntryScreen): void {
  const { page, source } = screen
  const button = pageElement('entryImage')
  let asked: { readonly ticket: string; readonly draft: string; readonly edits: number } | undefined
  let edits = 0
  const countEdit = (): void => {
    edits += 1
  }
  source.addEventListener('input', countEdit)
  pageElement('entryClear').addEventListener('click', countEdit)

  button.addEventListener('click', () => {
    if (!globalThis.VorlikVision) {
      alert('请在安卓应用内使用图片识别')
      return
    }
    asked = { ticket: String(currentTimeMs()), draft: plain(screen), edits }
    globalThis.VorlikVision.choose(asked.draft, asked.ticket)
  })

  globalThis.__vorlikVisionApply = (ticket, text) => {
    if (asked?.ticket !== ticket) return
    const isUntouched = asked.draft === plain(screen) && asked.edits === edits && !screen.submitting
    asked = undefined
    if (!isUntouched || !page.section('entry').classList.contains('active')) {
      alert('录单内容或页面已变化，请重新选择图片')
      return
    }
    screen.locatedRange = undefined
    markSource(screen, text)
    source.dispatchEvent(new Event('input', { bubbles: true }))
  }

  const showButton = (): void => {
    button.hidden = globalThis.VorlikVision?.enabled() === false
  }
  showButton()
  setInterval(showButton, 1000)
}
