import type { OrderPresentation, PendingNavigationItem } from '../../engine/orders/wire-records'
import type { RecognisedOrder } from '../../ledger/records/order-records'
import type { DraftPendingItem, RecognitionView } from '../../ledger/records/workspace-records'
import type { IntakeRequest, RequestAnswer } from '../../platform/worker/recognition-controller'
import { type Page, pageElement } from '../shell/page-state'

/** A stretch of the editor's plain text, in UTF-16 units. */
export interface TextRange {
  readonly start: number
  readonly end: number
}

/** A question is selected so that one can type; all else is only marked. */
export type LocationLabel = 'pending' | 'order' | 'nickname'

export interface LocatedRange extends TextRange {
  readonly label: LocationLabel
}

/** The last result, or the failure that stands in its place. */
interface RawRecognition extends RecognitionView {
  readonly recognitionFailure?: { readonly reason: string; readonly canRetry: boolean }
}

/** The part of the result that is shown. */
export interface DisplayedRecognition {
  readonly orders: readonly RecognisedOrder[]
  readonly pending: readonly DraftPendingItem[]
  readonly presentation: OrderPresentation
}

/** The block of one sender in the result, to be numbered on both sides. */
export interface ComparisonCandidate {
  readonly position: number
  readonly nickname: string
  readonly nicknameStart: number
  readonly sourceStart: number
  readonly sourceEnd: number
}

export type ComparisonGroup = ComparisonCandidate & { readonly number: number }

export type SentText = Pick<IntakeRequest, 'revision' | 'text'>

/** The tries to get the text of one revision recognised after all. */
export interface Recovery {
  readonly revision: number
  attempts: number
  timer?: Timer
  /** All tries are used up, until the user comes back to the page. */
  isSuspended: boolean
}

export interface SharedText {
  readonly startedAt: number
  /** Without stickers and the like. */
  readonly text: string
  /** Of the delivery: the host repeats it until it has a receipt. */
  readonly id: string | undefined
}

type Timer = ReturnType<typeof setTimeout>

/** All that the entry screen remembers. */
export interface EntryScreen {
  readonly page: Page
  readonly source: HTMLElement
  readonly sourcePaper: HTMLElement
  readonly sourceComparisonRail: HTMLElement
  readonly recognized: HTMLElement
  readonly recognizedPaper: HTMLElement

  /** Moves with every change of the text. Whatever was asked for an earlier one comes too late. */
  sourceRevision: number
  /** When the input began that the text stands for; only to measure by. */
  sourceWorkStartedAt: number | undefined
  composing: boolean
  /** The recognition that waits for a pause in the typing. */
  waiting: Timer | undefined
  /** What was sent last, and what the controller said to it. */
  sent: (SentText & { readonly answer: RequestAnswer }) | undefined
  recovery: Recovery | undefined
  /** Goes with the submission, so that one text is booked once. */
  intakeBatchId: string
  /** Texts that were sent to be saved, with their batches. A save may arrive after the page was told that it failed. */
  readonly unsavedBatches: Map<string, string>
  submitting: boolean

  /** The epoch moves with 粘贴 and 清空, which overtake an attempt that is still reading. `text` came in by itself last. */
  readonly pasting: { epoch: number; isReading: boolean; attempts: readonly Timer[]; text?: string }
  /** The picture that the app is reading, and the text that it was chosen for. */
  askedPicture: { readonly ticket: string; readonly revision: number } | undefined
  /** Of shared texts only the newest waits. The one that came in last has its receipt once the editor is empty again. */
  readonly sharing: { next?: SharedText | undefined; receivedId?: string | undefined; retry?: Timer }

  rawState: RawRecognition
  viewState: DisplayedRecognition
  recognizedSourceRevision: number

  locatedRange: LocatedRange | undefined
  /** The scrolling that a location causes is not followed by the other side. */
  locatedScrollTop: number | undefined
  pendingAnchor: PendingNavigationItem | undefined
  pendingCursor: number
  /** The way from question to question, as it was found last. */
  pendingWay: PendingWay | undefined
  /** A step that was asked for before the text was read. */
  waitingStep: -1 | 1 | undefined

  /** Who scrolls both sides at once holds them apart meanwhile. */
  scrollHolder: object | undefined
  comparisonGroups: readonly ComparisonGroup[]
  activeComparisonNumber: number | undefined
  comparisonPresentationToken: number
  comparisonRailToken: number

  /** Declarant to odds profile, for the next submission. */
  readonly batchPricingChoices: Map<string, string>
  /** Whose choice is shown. */
  pricedDeclarantId: string | undefined
  /** What is being typed for a picture, and where that stands in the snapshot of the text. Outdated once that changes. */
  attachmentEdit: (TextRange & { readonly snapshot: string; text: string; readonly isOutdated?: true }) | undefined

  /** Works out what of the result is shown, and draws it: `applyFilter`. */
  show(): void
  /** Draws the result as it stands: `renderRecognized`. */
  renderRecognized(): void
  /** The editor is empty, so a text that waits may come in: `drainSharedText`. */
  takeUpSharedText(): void
}

export interface PendingWay {
  readonly pending: readonly DraftPendingItem[]
  readonly revision: number
  readonly targets: readonly PendingNavigationItem[]
  /** The target that a question leads to; -1 when it is not on the way. */
  stepOf(pendingIndex: number, issueIndex: number): number
}

const NO_PRESENTATION: OrderPresentation = { version: 'order-presentation.v2', groups: [] }

export const NOTHING_RECOGNISED: RawRecognition = { orders: [], pending: [], presentation: NO_PRESENTATION }

/** The screen as it starts, with an empty text. Its elements are there once its frame is drawn. */
export function emptyEntry(
  page: Page,
  tools: Pick<EntryScreen, 'show' | 'renderRecognized' | 'takeUpSharedText'>,
): EntryScreen {
  return {
    page,
    get source() {
      return pageElement('source')
    },
    get sourcePaper() {
      return pageElement('sourcePaper')
    },
    get sourceComparisonRail() {
      return pageElement('sourceComparisonRail')
    },
    get recognized() {
      return pageElement('recognized')
    },
    get recognizedPaper() {
      return pageElement('recognizedPaper')
    },
    sourceRevision: 0,
    sourceWorkStartedAt: undefined,
    composing: false,
    waiting: undefined,
    sent: undefined,
    recovery: undefined,
    intakeBatchId: crypto.randomUUID(),
    unsavedBatches: new Map(),
    submitting: false,
    pasting: { epoch: 0, isReading: false, attempts: [] },
    askedPicture: undefined,
    sharing: {},
    rawState: NOTHING_RECOGNISED,
    viewState: NOTHING_RECOGNISED,
    recognizedSourceRevision: -1,
    locatedRange: undefined,
    locatedScrollTop: undefined,
    pendingAnchor: undefined,
    pendingCursor: -1,
    pendingWay: undefined,
    waitingStep: undefined,
    scrollHolder: undefined,
    comparisonGroups: [],
    activeComparisonNumber: undefined,
    comparisonPresentationToken: 0,
    comparisonRailToken: 0,
    batchPricingChoices: new Map(),
    pricedDeclarantId: undefined,
    attachmentEdit: undefined,
    ...tools,
  }
}
