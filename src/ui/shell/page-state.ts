import type { Deletion } from '../../ledger/booked-orders/declarant-removal'
import type { DeclarantRow, MessageGroup, MessageOrderRow } from '../../ledger/declarants/declarant-rows'
import type { DrawRow } from '../../ledger/draws/current-draws'
import type { IntegrityReport, OrderScope } from '../../ledger/records/integrity-records'
import type { DraftFields, WorkspaceState } from '../../ledger/records/workspace-records'
import type { WorkspaceView } from '../../ledger/views/workspace-view'
import type { Device } from '../../platform/bridge/device'
import type { DiagnosticCollector } from '../../platform/diagnostic-feedback'
import type { WorkspaceStore } from '../../platform/store/workspace-store'
import type { IntakeContext } from '../../platform/worker/intake-context'
import type {
  ControllerOptions,
  RecognitionController,
  RequestAnswer,
} from '../../platform/worker/recognition-controller'
import type { SettingKey, UserSwitch } from './user-switches'

export type PrimaryScreen = 'entry' | 'orders' | 'stats' | 'settings'

export type ScreenName = PrimaryScreen | 'replacement' | 'draw-impact' | 'declarant-list' | 'pricing-list' | 'pricing'

/** What lies above the screens, from the bottom up. Back hides the last dialog that is shown. */
const LAYERS = [
  ...(['declarantDetail', 'declarantSettings'] as const),
  ...(['clearLedgerModal', 'presetEditModal', 'presetDeleteModal', 'declarantDeleteModal', 'drawEditModal'] as const),
  ...(['pricingExportModal', 'pricingImportModal', 'pricingDeleteModal', 'declarantRenameModal'] as const),
  ...(['orderEditModal', 'orderDeleteModal', 'detailShareModal', 'formImageModal', 'riskImageModal'] as const),
  ...(['orderIntegrityModal', 'orderGroupActions'] as const),
] as const

export type LayerName = (typeof LAYERS)[number]

export type DetailTab = 'settlement' | 'orders'

/** An order as the lists show it. */
export interface OrderRow extends MessageOrderRow {
  readonly group: MessageGroup
  /** All rows of a message, where one row stands for it. */
  readonly originalEntries?: readonly OrderRow[]
}

/** A person as the lists show it. */
export interface ListedDeclarant extends Omit<DeclarantRow, 'pricing' | 'items'> {
  readonly pricing: readonly (readonly [id: string, name: string])[]
  readonly items: readonly OrderRow[]
}

/** The search field and the filters of the orders screen; an empty text filters nothing. */
export interface OrderSearch {
  readonly query: string
  readonly region: string
  readonly declarantId: string
  readonly gameplay: string
}

/** All that the screens share. The boot makes it and hands it to every start. */
export interface Page {
  readonly device: Device
  readonly feedback: DiagnosticCollector
  readonly store: WorkspaceStore
  readonly intake: IntakeContext
  readonly recognition: RecognitionController
  /** The very object that `intake` holds. Never copy it: whoever prepares or saves compares by identity. */
  readonly state: WorkspaceState
  adoptDomain(next: WorkspaceState): WorkspaceState
  adoptDraft(patch: Partial<DraftFields>): WorkspaceState
  readonly switches: Record<UserSwitch, boolean>
  readonly primaryScreens: readonly PrimaryScreen[]
  /** All people, as the latest view has them. */
  declarants: readonly ListedDeclarant[]
  /** Whose detail or settings are open. */
  selectedDeclarant: ListedDeclarant | null
  readonly memory: ShellMemory
  /** The place that a screen, overlay or dialog draws itself in. Nobody else touches it. */
  section(name: ScreenName | LayerName): HTMLElement
  showToast(message: unknown): void
  readonly ports: ScreenPorts
}

/** What the files of this folder remember from one call to the next; nobody else reads it. */
interface ShellMemory {
  view: ShownView | undefined
  /** What the screens show. */
  drawn: WorkspaceState | undefined
  orderIntegrity: IntegrityReport | undefined
  /** The issues for which the dialog last opened by itself. */
  lastIntegrityNotice: string
  readonly savedLocalValues: Map<SettingKey, string>
  readonly failedSaveKeys: Set<string>
  readonly localSaveTails: Map<SettingKey, Promise<unknown>>
}

export const emptyShellMemory = (): ShellMemory => ({
  view: undefined,
  drawn: undefined,
  orderIntegrity: undefined,
  lastIntegrityNotice: '',
  savedLocalValues: new Map(),
  failedSaveKeys: new Set(),
  localSaveTails: new Map(),
})

/** A view with what it was made for. */
export interface ShownView extends WorkspaceView {
  readonly state: WorkspaceState
  readonly version: number
  readonly listSignature?: string
  readonly detailSignature?: string
}

/** An element that the page or the frame of a screen is sure to have. */
export function pageElement(id: string): HTMLElement {
  const element = document.getElementById(id)
  if (!element) throw new Error(`The page has no #${id}`)
  return element
}

/** How screens call one another. Each start answers with the port of its screen. */
export interface ScreenPorts {
  readonly entry: EntryPort
  readonly presets: PresetsPort
  readonly detail: DetailPort
  readonly orders: OrdersPort
  readonly declarants: DeclarantsPort
  readonly draws: DrawsPort
  readonly statistics: StatisticsPort
  readonly settings: SettingsPort
}

/** Blank text is not sent. */
export type RecognitionAnswer = RequestAnswer | { readonly mode: 'empty' }

export interface EntryPort {
  /** What the boot hands on to the controller. */
  readonly recognition: Pick<ControllerOptions, 'onResult' | 'onError' | 'onBusyChange' | 'onWorkerUnavailable'>
  sourceText(): string
  sourceRevision(): number
  recognizeNow(options?: { readonly onlyChanged?: boolean }): RecognitionAnswer
  resumeRecognitionRecovery(): void
  /** Before the page is left: no retry may start any more. */
  resetRecognitionRecovery(): void
  acceptSharedText(text: string, id?: string): void
  scheduleClipboardPaste(): void
  pasteFromClipboard(): Promise<void>
  renderBatchPricing(): void
}

export interface PresetsPort {
  renderReplacementPresets(): void
  closePresetDialogs(): void
}

export interface OpenDetail {
  readonly ids: readonly string[]
  readonly tab: DetailTab
  /** Of the workspace that it shows. */
  readonly version: number
  /** Only some orders were asked for, not all that the search of the orders screen finds. */
  readonly hasScopeOfItsOwn: boolean
}

export interface DetailPort {
  openDetail(): OpenDetail | null
  openOrderDetailSelection(
    ids: readonly string[],
    tab?: DetailTab,
    preserveScope?: boolean,
    explicitScope?: OrderScope,
    view?: WorkspaceView,
  ): void
  /** True when the menu was open. */
  closeOrderGroupActions(): boolean
  /** The bottom navigation leads away: what the detail still has in hand is void. */
  leave(): void
  /** True when it was open. */
  closeDetail(): boolean
}

export interface OrdersPort {
  renderDeclarants(): void
  setDeclarantEditMode(on: boolean): void
  search(): OrderSearch
}

export interface DeclarantsPort {
  openDeclarantSettings(): void
  /** Draws them anew, if they are open. */
  renderDeclarantSettings(): void
  /** True when they were open. */
  closeDeclarantSettings(): boolean
  openManagedPolicy(person: ListedDeclarant): void
  requestDeclarantDelete(person: ListedDeclarant, options?: { readonly managed?: boolean }): void
  prepareDeclarantDeletion(removal: Deletion, scopeLabel?: string): void
}

export interface DrawsPort {
  renderDrawsFromDomain(rows?: readonly DrawRow[]): void
  scheduleDrawBoardAutoCollapse(): void
  setAutoRefresh(on: boolean): void
  syncVisibility(): void
  abortRefresh(): void
}

export interface StatisticsPort {
  renderStats(): void
  forgetAfterClear(): void
}

export interface SettingsPort {
  renderManagedDeclarants(): void
  renderPricingProfileList(): void
  /** The open one, and the list of all. */
  renderPricingProfile(): void
  openDrawImpactEditor(): void
  /** True when it was open. */
  closeZodiacEditor(): boolean
  setManagementSelectionMode(kind: ManagedKind, on: boolean): void
}

export type ManagedKind = 'declarant' | 'pricing'
