// Not built yet.
import type { GameplayNameParts } from '../wire-records'

/** 二连肖带主肖 is shown as 二连肖 · 带主肖. */

export function gameplayNameParts(betType: string): GameplayNameParts | null {
  return null
}

export function gameplayNameLabel(betType: string): string {
  return betType
}

export function gameplayOrderDetailTitle(betType: string): string {
  return betType
}

/** Plays with the same identity are one choice in a filter. */
export function gameplayFilterIdentity(betType: string): string {
  return betType
}

/** 新澳/特码: the play behind the last stroke, by its title. */
export function gameplayDisplayPrefix(prefix: string, betType: string): string {
  return prefix
}

/** 特码单数 and 3头 are sold as 特码. */
export function normalizeSpecialNumberOrderTitle(title: string): string {
  return title
}
