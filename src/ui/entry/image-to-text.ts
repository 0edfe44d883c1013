import { updateDraftContinuation } from '../../ledger/drafts/continuation-edits'
import { currentTimeMs } from '../../ledger/records/clock-and-ids'
import { pageElement } from '../shell/page-state'
import { plain } from './editor-text'
import type { EntryScreen } from './entry-state'
import { markSource } from './source-editor'
import { pasteRefusal } from './source-work'

declare global {
  /** Put into the page by the app, where it can read pictures. */
  var VorlikVision: { enabled(): boolean; choose(draft: string, ticket: string): void; settings(): void } | undefined
  /** Called by the app with the text of a picture. */
  var __vorlikVisionApply: ((ticket: string, text: string) => void) | undefined
}

/** 图片识别 has the app read a picture. */
export function choosePicture(screen: EntryScreen): void {
  if (!globalThis.VorlikVision) {
    alert('请在安卓应用内使用图片识别')
    return
  }
  const ticket = String(currentTimeMs())
  screen.askedPicture = { ticket, revision: screen.sourceRevision }
  globalThis.VorlikVision.choose(plain(screen), ticket)
}

/** Takes the text of a picture, and shows the button where pictures can be read. */
export function startImageToText(screen: EntryScreen): void {
  const { page, source } = screen
  globalThis.__vorlikVisionApply = (ticket, text) => {
    const { askedPicture: asked } = screen
    if (asked?.ticket !== ticket) return
    screen.askedPicture = undefined
    const isUntouched = asked.revision === screen.sourceRevision && !screen.submitting
    if (!isUntouched || !page.section('entry').classList.contains('active')) {
      alert('录单内容或页面已变化，请重新选择图片')
      return
    }
    const edited = updateDraftContinuation(page.state, text)
    if (!edited.ok) {
      page.showToast(pasteRefusal(edited.reason)) // behind leftovers neither could be booked
      return
    }
    screen.locatedRange = undefined
    markSource(screen, text)
    source.dispatchEvent(new Event('input', { bubbles: true }))
  }

  const showButton = (): void => {
    pageElement('entryImage').hidden = globalThis.VorlikVision?.enabled() === false
  }
  showButton()
  setInterval(showButton, 1000)
}
