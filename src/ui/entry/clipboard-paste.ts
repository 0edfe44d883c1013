import { withoutUnseenCharacters } from '../../engine/language/unseen-characters'
import { plain } from './editor-text'
import type { EntryScreen } from './entry-state'
import { CLEAR_FIRST, recognizeWithoutDelay, replaceSource, scheduleSourceWork } from './source-work'

declare global {
  interface Document {
    /** Only some browsers have it. */
    readonly featurePolicy?: { allowsFeature(name: string): boolean }
  }
}

/** One attempt by itself. */
export async function pasteFromClipboard(screen: EntryScreen): Promise<void> {
  const { pasting, page } = screen
  if (pasting.isReading || !mayPaste(screen)) return

  const { epoch } = pasting
  pasting.isReading = true
  const text = await clipboardText(screen)
  pasting.isReading = false
  if (pasting.epoch !== epoch || !mayPaste(screen)) return
  // What was there before may be booked, and a sheet of ours would read as new orders.
  if (!text?.trim() || text === plain(screen) || page.device.hasCopied(text)) return

  page.device.noteCopied(text)
  replaceText(screen, text)
  pasting.text = text
  page.showToast('已粘贴剪贴板内容')
}

/** On a phone never over a text, and never behind the user's back. */
function mayPaste(screen: EntryScreen): boolean {
  const { device, switches } = screen.page
  if (!switches.autoPasteEnabled) return false
  return device.isNative ? device.visible && !plain(screen).trim() : clipboardReadAllowed()
}

const clipboardReadAllowed = (): boolean => document.featurePolicy?.allowsFeature('clipboard-read') ?? true

/** Nothing where the clipboard can't be read. */
async function clipboardText({ page }: EntryScreen): Promise<string | undefined> {
  try {
    return withoutUnseenCharacters(await page.device.clipboard.readText())
  } catch {
    return undefined
  }
}

function replaceText(screen: EntryScreen, text: string): void {
  replaceSource(screen, text)
  scheduleSourceWork(screen, text)
}

/** Two attempts, 250 and 900 ms from now. */
export function scheduleClipboardPaste(screen: EntryScreen): void {
  const { pasting } = screen
  const { isNative, visible } = screen.page.device
  pasting.attempts.forEach(clearTimeout)
  const delays = isNative && !visible ? [] : [250, 900]
  pasting.attempts = delays.map((delayMs) => setTimeout(() => pasteFromClipboard(screen), delayMs))
}

/** The user may come back with a chat that he has copied. */
export function startClipboardPaste(screen: EntryScreen): void {
  addEventListener('focus', () => scheduleClipboardPaste(screen))
}

/** 粘贴 */
export async function pasteByButton(screen: EntryScreen): Promise<void> {
  const { device, showToast } = screen.page
  if (screen.submitting) {
    showToast('正在提交') // leftovers may come back, and are not to be mixed with the next chat
    return
  }
  const text = await clipboardText(screen)
  if (text === undefined) showToast('读取失败，请长按输入区粘贴')
  if (!text?.trim()) return
  if (plain(screen).trim()) {
    showToast(CLEAR_FIRST)
    return
  }
  device.noteCopied(text)
  screen.pasting.epoch += 1
  replaceText(screen, text)
}

/** 清空 */
export function clearText(screen: EntryScreen): void {
  screen.pasting.epoch += 1
  screen.page.device.noteEdited(plain(screen))
  replaceText(screen, '')
  recognizeWithoutDelay(screen) // the old total must not stand beside an empty editor
}
