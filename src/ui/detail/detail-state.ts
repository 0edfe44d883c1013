import type { DeclarantRow } from '../../ledger/declarants/declarant-rows'
import type { IntegrityIssue, OrderScope } from '../../ledger/records/integrity-records'
import type { SettlementOutcome, SettlementSheet, SettlementSummary } from '../../ledger/records/settlement-records'
import type { DetailTab, LayerName, ListedDeclarant, OrderRow, Page } from '../shell/page-state'
import type { RowWindow } from './row-window'

export type OrderDetailMode = 'default' | 'original'

export type SettlementDisplay = 'regular' | 'form'

/** A sheet as the pane shows it: of one odds profile, where the person uses several. */
export interface SettlementRow extends SettlementSheet {
  readonly pricingProfileId?: string
}

/** What both panes show. It is worked out once for each opening; no pane counts money itself. */
export interface DetailProjection {
  /** Of the workspace that it was made from. */
  readonly version: number
  readonly single: boolean
  readonly outcomes: ReadonlyMap<string, SettlementOutcome>
  readonly result: SettlementSummary
  readonly settlementRows: readonly SettlementRow[]
  /** People who cannot be settled, and why. */
  readonly settlementBlocked: readonly { readonly name: string; readonly text: string }[]
  readonly invalidOrderCount: number
  readonly settlementIssues: readonly IntegrityIssue[]
  readonly settlementGates: string
  /** Keys of the sheets whose water is told line by line. */
  readonly waterExpanded: Set<string>
  readonly detailOrderRows?: readonly DeclarantRow[]
  readonly rendered: Set<DetailTab>
  readonly scrolls: Record<DetailTab, number>
  readonly orderModeScrolls: Record<OrderDetailMode, number>
}

export type MessageNumbers = ReadonlyMap<string, number>

/** What the orders pane remembers from one call to the next. */
interface OrdersPane {
  /** The number of an order's message, by the order's id. */
  detailSequenceByOrder: MessageNumbers
  detailWindows: readonly RowWindow[]
  /** Of all rows, mounted or not, so that none of them widens the column later. */
  detailPrefixLabels: ReadonlySet<string>
  /** The font that the column was measured in. */
  detailPrefixMeasureKey: string
  /** How high each row was when it was last seen. */
  readonly rowHeights: Readonly<Record<OrderDetailMode, Map<string, number>>>
  resizes: ResizeObserver | undefined
}

/** What the buttons of the settlement pane do. */
export interface SettlementEvents {
  displayChosen(display: SettlementDisplay): void
  waterPressed(key: string): void
  formShared(event: Event): void
  /** A sheet, or all that are ready. */
  copied(row?: SettlementRow): void
  integrityReviewed(): void
}

/** Who is open, and what is drawn. */
export interface DetailScreen {
  readonly page: Page
  /** Moves whenever the user leaves what is open; a command that began before then leaves the detail alone. */
  detailEpoch: number
  activeDetailIds: readonly string[]
  activeDetailScope: OrderScope
  activeDetailExplicitScope: boolean
  activeDetailTab: DetailTab
  activeOrderDetailMode: OrderDetailMode
  activeSettlementDisplay: SettlementDisplay
  /** The scope without the people whose orders need a look. */
  activeSettlementScope: OrderScope | undefined
  /** The people with the rows of the orders pane. */
  activeDetailPeople: readonly ListedDeclarant[]
  /** The row whose menu, editor or dialog is open. */
  activeDetailOrder: OrderRow | undefined
  /** Nothing while the detail is closed. */
  detailProjection: DetailProjection | undefined
  readonly ordersPane: OrdersPane
  /** Draws the pane of the open tab, unless that is done. */
  show(): void
  /** The same people and scope from the workspace as it is now. */
  reopen(tab?: DetailTab): void
  readonly on: SettlementEvents
}

/** The detail as it starts, closed. */
export function closedDetail(page: Page): Omit<DetailScreen, 'show' | 'reopen' | 'on'> {
  return {
    page,
    detailEpoch: 0,
    activeDetailIds: [],
    activeDetailScope: {},
    activeDetailExplicitScope: false,
    activeDetailTab: 'settlement',
    activeOrderDetailMode: 'default',
    activeSettlementDisplay: 'regular',
    activeSettlementScope: undefined,
    activeDetailPeople: [],
    activeDetailOrder: undefined,
    detailProjection: undefined,
    ordersPane: {
      detailSequenceByOrder: new Map(),
      detailWindows: [],
      detailPrefixLabels: new Set(),
      detailPrefixMeasureKey: '',
      rowHeights: { default: new Map(), original: new Map() },
      resizes: undefined,
    },
  }
}

/** True when the business has changed since the detail was worked out. */
export function isDetailStale({ page, detailProjection }: DetailScreen): boolean {
  return detailProjection !== undefined && detailProjection.version !== page.intake.capture().version
}

/** How much larger than usual the page is written. */
export function fontScale(): number {
  return Number(getComputedStyle(document.documentElement).getPropertyValue('--font-scale')) || 1
}

/** A dialog about the row that was held, and what it would do. */
export interface OrderDialog<Plan> {
  readonly screen: DetailScreen
  readonly layer: LayerName
  plan: Plan | undefined
}

export function closeOrderDialog(dialog: OrderDialog<unknown>): void {
  const { screen, layer } = dialog
  screen.page.section(layer).classList.remove('show')
  screen.activeDetailOrder = undefined
  dialog.plan = undefined
}
