/*
 * Builds the entry screen and hands the rest of the page a port to it. The state is made first,
 * then the frame is drawn into its section, and then everything that listens is started on the
 * drawn elements. All parts work on the one `screen` object, which carries the text's revision,
 * the result and the waiting work between them. The port's functions lead back to that same
 * object, so callers outside need not hold it.
 */
import { html, render, type TemplateResult } from 'lit-html'
import type { EntryPort, Page } from '../shell/page-state'
import { chooseBatchPricing, renderBatchPricing } from './batch-pricing'
import { batchSubmission } from './batch-submission'
import {
  clearText,
  pasteByButton,
  pasteFromClipboard,
  scheduleClipboardPaste,
  startClipboardPaste,
} from './clipboard-paste'
import { startComparisonNumbers } from './comparison-numbers'
import { plain } from './editor-text'
import { type EntryScreen, emptyEntry } from './entry-state'
import { choosePicture, startImageToText } from './image-to-text'
import { ledgerClearing } from './ledger-clearing'
import { takeUpKeptText } from './page-reload'
import { stepPending } from './pending-navigation'
import { applyFilter, renderRecognized } from './recognised-pane'
import {
  recognitionCallbacks,
  recognizeNow,
  resetRecognitionRecovery,
  resumeRecognitionRecovery,
  startRecognitionExchange,
} from './recognition-exchange'
import { startScrollFollowing } from './scroll-following'
import { acceptSharedText, drainSharedText } from './shared-text'
import { startSourceWork } from './source-work'

/** All that listens on the entry screen, besides its buttons. */
const LISTENERS: readonly ((screen: EntryScreen) => void)[] = [
  startSourceWork,
  startRecognitionExchange,
  startClipboardPaste,
  startImageToText,
  startComparisonNumbers,
  startScrollFollowing,
  takeUpKeptText,
]

/**
 * To be called once for a page, when the section `entry` is there. Another call would make a
 * second state and start the listeners again beside the first ones.
 */
export function startEntry(page: Page): EntryPort {
  // The three tools name `screen` before it has its value. That works because they run only when
  // called later; calling one inside `emptyEntry` would throw.
  const screen: EntryScreen = emptyEntry(page, {
    show: () => applyFilter(screen),
    renderRecognized: () => renderRecognized(screen),
    takeUpSharedText: () => drainSharedText(screen),
  })
  // Must come before the listeners: the state looks its elements up at each access, and
  // `startComparisonNumbers` for one asks for the rail at once. Drawing also calls
  // `ledgerClearing` and `batchSubmission` a single time and keeps what they return as the click
  // handlers, while the other buttons call their function anew with each click.
  render(frame(screen), page.section('entry'))
  // In the order of the list, one after the other. If one throws, those after it are not started
  // and no port is returned.
  for (const start of LISTENERS) start(screen)

  // `recognitionCallbacks` is called here and now, and the port keeps its result. The other
  // entries are functions that turn to `screen` when they are called.
  return {
    recognition: recognitionCallbacks(screen),
    // Read from the editor at each call, without one closing newline: `a\n` is given as `a`.
    sourceText: () => plain(screen),
    // A function, because the revision moves with the text; a plain number would stay at the 0 it
    // has at the start.
    sourceRevision: () => screen.sourceRevision,
    recognizeNow: (options) => recognizeNow(screen, options),
    resumeRecognitionRecovery: () => resumeRecognitionRecovery(screen),
    resetRecognitionRecovery: () => resetRecognitionRecovery(screen),
    acceptSharedText: (text, id) => acceptSharedText(screen, text, id),
    scheduleClipboardPaste: () => scheduleClipboardPaste(screen),
    pasteFromClipboard: () => pasteFromClipboard(screen),
    renderBatchPricing: () => renderBatchPricing(screen),
  }
}

// Drawn once, so the editor and the hosts of the other files are theirs alone.
const frame = (screen: EntryScreen): TemplateResult => html`
  <header class="header">
    <h1>录单</h1>
    <button class="word" id="clearLedger" @click=${ledgerClearing(screen)}>清空账单</button>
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
    <button class="word" id="previousPending" aria-label="上一条待确认" @click=${() => stepPending(screen, -1)}>上一条</button>
    <span id="pendingCount" role="status"></span>
    <button class="word" id="nextPending" aria-label="下一条待确认" @click=${() => stepPending(screen, 1)}>下一条</button>
  </div>
  <div class="batch-pricing"><select id="batchPricing" @change=${() => chooseBatchPricing(screen)}></select></div>
  <div class="actions">
    <button class="button" id="entryPaste" @click=${() => pasteByButton(screen)}>粘贴</button>
    <button class="button" id="entryClear" @click=${() => clearText(screen)}>清空</button>
    <button class="button" id="entryImage" @click=${() => choosePicture(screen)}>图片识别</button>
    <button class="button next" id="submitMain" @click=${batchSubmission(screen)}>双击提交</button>
  </div>
`
