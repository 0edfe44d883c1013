import type { Region } from '../../ledger/records/draw-regions'
import type { OrderScope } from '../../ledger/records/integrity-records'
import type { HedgeChange, RiskPage, RiskPagePreview, ThresholdPlay } from '../../ledger/records/risk-records'
import type { HedgeRounding } from '../../ledger/records/workspace-records'
import type { Page } from '../shell/page-state'

/** What the special page calls; each name stands for a control. */
export type SpecialPageEvents = Readonly<
  Record<
    | ('limitTyped' | 'limitChanged' | 'limitConfirmed' | 'ratioTyped' | 'ratioConfirmed')
    | ('freeHedgeConfirmed' | 'specialRestored' | 'allSpecialRestored'),
    (event: Event) => unknown
  >
>

export type PlayPageEvents = Readonly<
  Record<
    'thresholdChanged' | 'playChosen' | 'manualHedgeConfirmed' | 'playsRestored' | 'allPlaysRestored',
    (event: Event) => unknown
  > &
    Record<'thresholdTyped' | 'thresholdConfirmed', (play: ThresholdPlay) => (event: Event) => unknown>
>

export type RoundingEvents = Readonly<Record<'roundTenPressed' | 'roundHundredPressed', (event: Event) => unknown>>

export type RiskCopyEvents = Readonly<
  Record<'tableCopied' | 'tableImageWanted' | 'suggestionCopied' | 'thresholdHedgesCopied', (event: Event) => unknown>
>

export type StatisticsEvents = SpecialPageEvents & PlayPageEvents & RoundingEvents & RiskCopyEvents

/** What was typed, by region and input. */
export interface RiskInputMemory {
  readonly riskInputVersions: Map<string, number>
  readonly riskInputDrafts: Map<string, string>
  /** What a confirmed input still stands for, though it is empty. */
  readonly clearedRiskInputs: Map<string, string>
  /** Applies what was typed last, in the next frame. */
  pendingSpecialInput?: (() => void) | undefined
  specialInputFrame?: number | undefined
  /** Waits for the store. */
  deferredRiskInput?: (() => void) | undefined
  riskInputQueued: boolean
}

/** Region, tab, suggestions: what the files of the statistics share, for as long as the page lives. */
export interface StatisticsScreen {
  readonly page: Page
  readonly on: StatisticsEvents
  selectedRiskRegion: Region
  activeRiskTab: RiskPage
  selectedRiskNumber: string | null
  /** Null suggests by the loss limit; not a number while the field holds something else. */
  specialRatioPoints: number | null
  pingPendingDrafts: readonly HedgeChange[]
  /** Of the latest tap, which may not be saved yet. */
  requestedRiskRoundingUnit: HedgeRounding
  readonly typed: RiskInputMemory
  /** The next frame, when it will draw the page. */
  frame: number | undefined
  /** Asks for the page anew and draws it: `renderStats`. */
  show(): void
  /** The same at the next frame, however often it is asked for. */
  showSoon(): void
  /** Draws what the worker has worked out already. */
  showPreview(preview: RiskPagePreview): void
}

/** It leaves no order out, but old hedges that no order can be held against. */
export const RISK_SCOPE: OrderScope = Object.freeze({})
