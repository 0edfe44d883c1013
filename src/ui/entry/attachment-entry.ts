import { html, type TemplateResult } from 'lit-html'
import { live } from 'lit-html/directives/live.js'
import type { DraftPendingItem } from '../../ledger/records/workspace-records'
import { pageElement } from '../shell/page-state'
import { plain } from './editor-text'
import type { EntryScreen } from './entry-state'
import { forgetLocatedRange, markSource } from './source-editor'
import { locateSourceRange } from './source-location'
import { scheduleSourceWork } from './source-work'

/** What a picture said, typed in; until then the button that asks for it. */
export function attachmentEditorMarkup(screen: EntryScreen, item: DraftPendingItem): TemplateResult {
  const edit = currentEdit(screen)
  if (edit?.start !== item.start || edit.end !== item.end) {
    return html`<button class="button" @click=${() => openEditor(screen, item)}>补录内容</button>`
  }
  return html`
    <div class="attachment-editor">
      <textarea
        class="field" id="attachmentText" rows="3" aria-label="补录订单文字" placeholder="输入图片订单内容"
        .value=${live(edit.text)} @input=${() => takeTyped(screen)}
      ></textarea>
      <button class="button" @click=${() => closeEditor(screen)}>取消</button>
      <button
        class="button next" id="attachmentConfirm"
        ?disabled=${live(!edit.text.trim())} @click=${() => saveTyped(screen)}
      >确定</button>
    </div>`
}

/** It stays in sight with its picture while the text above or below changes. */
function currentEdit(screen: EntryScreen): EntryScreen['attachmentEdit'] {
  const { attachmentEdit: edit } = screen
  if (!edit) return undefined
  const { start, end, snapshot } = edit
  const text = plain(screen)
  if (text === snapshot) return edit

  const hasChangedBelow = text.startsWith(snapshot.slice(0, end))
  if (!hasChangedBelow && !text.endsWith(snapshot.slice(start))) return undefined
  const shift = hasChangedBelow ? 0 : text.length - snapshot.length
  screen.attachmentEdit = { ...edit, start: start + shift, end: end + shift, snapshot: text, isOutdated: true }
  return screen.attachmentEdit
}

/** Whoever goes on would lose what he has typed for a picture. It is shown to him instead. */
export function holdsTypedText({ attachmentEdit: edit, page }: EntryScreen): boolean {
  const field = document.getElementById('attachmentText')
  if (!field || !edit?.text.trim()) return false
  page.showToast('补录内容尚未确定，请先点确定或取消')
  field.focus()
  return true
}

function openEditor(screen: EntryScreen, { start, end }: DraftPendingItem): void {
  if (screen.submitting || holdsTypedText(screen)) return
  screen.attachmentEdit = { start, end, snapshot: plain(screen), text: '' }
  locateSourceRange(screen, start, end, 'pending')
  screen.renderRecognized()
  document.getElementById('attachmentText')?.focus()
}

/** Nothing is drawn anew for a letter: the numbers beside the messages would go and come. */
function takeTyped({ attachmentEdit: edit }: EntryScreen): void {
  if (!edit) return
  edit.text = (pageElement('attachmentText') as HTMLTextAreaElement).value
  pageElement('attachmentConfirm').toggleAttribute('disabled', !edit.text.trim())
}

function closeEditor(screen: EntryScreen): void {
  screen.attachmentEdit = undefined
  screen.renderRecognized()
}

function saveTyped(screen: EntryScreen): void {
  const { page } = screen
  const edit = currentEdit(screen)
  closeEditor(screen)
  if (!edit || edit.isOutdated) {
    page.showToast('原文已更改，请重新补录') // the picture may be somebody else's by now
    return
  }
  const { snapshot, start, end } = edit
  const text = apart(apart(snapshot.slice(0, start), edit.text.trim()), snapshot.slice(end))
  forgetLocatedRange(screen)
  markSource(screen, text)
  scheduleSourceWork(screen, text)
  page.showToast('补录完成，正在识别')
}

/** Typed in for the picture of [图片]12各10, 01各5 must not become 01各512. */
function apart(text: string, next: string): string {
  const isOneNumber = [text.slice(-1), next.slice(0, 1)].every((sign) => NUMERAL.test(sign))
  return isOneNumber ? `${text}\n${next}` : text + next
}

const NUMERAL = /[\p{N}零一二两三四五六七八九十百千万]/u
