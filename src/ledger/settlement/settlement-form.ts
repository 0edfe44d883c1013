// Not built yet.

import type { SettlementSheet, WaterRow } from '../records/settlement-records'

/** A sheet as a card. */
export interface SettlementForm {
  readonly name: string
  readonly groups: readonly FormGroup[]
  readonly total: number
  readonly water: number
  readonly payouts: readonly {
    readonly betType: string
    readonly stake: number
    readonly odds: number
    readonly amount: number
  }[]
  readonly profit: number
}

export interface FormGroup {
  readonly id: string
  readonly sequence: number
  readonly amount: number
  readonly wins: readonly { readonly betType: string; readonly amount: number }[]
}

export interface FormLine {
  readonly text: string
  /** In pixels, where the line only fits when it is written smaller. */
  readonly fontSize?: number
}

export function project(
  row: SettlementSheet,
  gameplayLabel: (betType: string) => string,
  name?: string,
): SettlementForm {
  return { name: name ?? row.declarantName, groups: [], total: 0, water: 0, payouts: [], profit: 0 }
}

export function winningLines(
  value: string,
  maxWidth: number,
  measure: (text: string) => number,
  baseFontSize: number,
): readonly FormLine[] {
  return [{ text: value }]
}

export function waterBreakdownLines(
  rows: readonly WaterRow[],
  gameplayLabel?: (betType: string) => string,
): readonly string[] {
  return []
}

export function textWithWaterBreakdown(text: string, lines: readonly string[], expanded: boolean): string {
  return text
}
