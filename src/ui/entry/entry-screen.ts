import { html, render } from 'lit-html'
import type { EntryPort, Page } from '../shell/page-state'
import { renderBatchPricing, startBatchPricing } from './batch-pricing'
import { startBatchSubmission } from './batch-submission'
import { pasteFromClipboard, scheduleClipboardPaste, startClipboardPaste } from './clipboard-paste'
import { startComparisonNumbers } from './comparison-numbers'
import { plain } from './editor-text'
import { type EntryScreen, emptyEntry } from './entry-state'
import { startImageToText } from './image-to-text'
import { startLedgerClearing } from './ledger-clearing'
import { reloadPage, takeUpKeptText } from './page-reload'
import { startPendingNavigation } from './pending-navigation'
import { applyFilter, renderRecognized } from './recognised-pane'
import {
  recognitionCallbacks,
  recognizeNow,
  resetRecognitionRecovery,
  resumeRecognitionRecovery,
  startRecognitionExchange,
} from './recognition-exchange'
import { startScrollFollowing } from './scroll-following'
import { acceptSharedText } from './shared-text'
import { startSourceWork } from './source-work'

/** All that listens on the entry screen. */
const LISTENERS: readonly ((screen: EntryScreen) => void)[] = [
  startSourceWork,
  startRecognitionExchange,
  startClipboardPaste,
  startImageToText,
  startPendingNavigation,
  startComparisonNumbers,
  startScrollFollowing,
  startBatchPricing,
  startBatchSubmission,
  startLedgerClearing,
  takeUpKeptText,
]

export function startEntry(page: Page): EntryPort {
  render(FRAME, page.section('entry'))
  const screen: EntryScreen = emptyEntry(page, {
    show: () => applyFilter(screen),
    renderRecognized: () => renderRecognized(screen),
  })
  for (const start of LISTENERS) start(screen)

  return {
    recognition: recognitionCallbacks(screen),
    sourceText: () => plain(screen),
    sourceRevision: () => screen.sourceRevision,
    recognizeNow: (options) => recognizeNow(screen, options),
    resumeRecognitionRecovery: () => resumeRecognitionRecovery(screen),
    resetRecognitionRecovery: () => resetRecognitionRecovery(screen),
    acceptSharedText: (text, id) => acceptSharedText(screen, text, id),
    scheduleClipboardPaste: () => scheduleClipboardPaste(screen),
    pasteFromClipboard: () => pasteFromClipboard(screen),
    renderBatchPricing: () => renderBatchPricing(screen),
    reloadPage: () => reloadPage(screen),
  }
}

// Nothing in it is bound, so the editor and the hosts of the other files are theirs alone.
const FRAME = html`
  <header class="header">
    <h1>录单</h1>
    <button class="word" id="clearLedger">清空账单</button>
  </header>
  <p class="entry-total" id="entryTotal" role="status"></p>
  <div class="entry-halves">
    <div class="entry-source" id="sourcePaper">
      <div id="sourceComparisonRail"></div>
      <div
        id="source" contenteditable="plaintext-only" role="textbox"
        aria-multiline="true" aria-label="原单输入区" spellcheck="false"
      ></div>
    </div>
    <div class="entry-result" id="recognizedPaper">
      <div id="recognized"></div>
    </div>
  </div>
  <div class="pending-bar">
    <button class="word" id="previousPending" aria-label="上一条待确认">上一条</button>
    <span id="pendingCount" role="status"></span>
    <button class="word" id="nextPending" aria-label="下一条待确认">下一条</button>
  </div>
  <div class="batch-pricing"><select id="batchPricing"></select></div>
  <div class="actions">
    <button class="button" id="entryPaste">粘贴</button>
    <button class="button" id="entryClear">清空</button>
    <button class="button" id="entryImage">图片识别</button>
    <button class="button next" id="submitMain">双击提交</button>
  </div>
`
