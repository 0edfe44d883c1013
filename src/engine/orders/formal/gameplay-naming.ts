import { type GameplayCatalogEntry, getGameplayCatalogEntry } from '../../gameplay/gameplay-catalog'
import { canonicalPlayName, displayPlayName, pricingRuleKeyForPlay } from '../../gameplay/play-names'
import type { GameplayNameParts } from '../wire-records'

/** Names for people. The play that an order is stored under stays what prices and settlement go by. */

/** 平特带主肖 is 平特 in the odds category 带主肖. Nothing where the catalog knows no such play. */
export function gameplayNameParts(betType: string): GameplayNameParts | null {
  const canonicalPlay = canonicalPlayName(betType)
  const { base, categoryTag } = categoryOf(canonicalPlay)
  const entry = registeredEntry(base)
  if (!entry || !registeredEntry(canonicalPlay)) return null

  return {
    canonicalPlay,
    title: entry.displayName ?? displayPlayName(base),
    categoryTag,
    pricingRuleKey: pricingRuleKeyForPlay(canonicalPlay),
  }
}

/** 二连肖带主肖 is shown as 二连肖 · 带主肖. */
export function gameplayNameLabel(betType: string): string {
  const parts = gameplayNameParts(betType)
  if (!parts) return displayPlayName(betType)
  return parts.categoryTag ? `${parts.title} · ${parts.categoryTag}` : parts.title
}

/** The title over the rows of an order. */
export function gameplayOrderDetailTitle(betType: string): string {
  return normalizeSpecialNumberOrderTitle(gameplayNameParts(betType)?.title ?? displayPlayName(betType))
}

/** Plays with the same identity are one choice in a filter. */
export function gameplayFilterIdentity(betType: string): string {
  const play = canonicalPlayName(betType)
  return normalizeSpecialNumberOrderTitle(displayPlayName(registeredEntry(play)?.name ?? play))
}

/** 新澳/特码: the play behind the last stroke, by its title. */
export function gameplayDisplayPrefix(prefix: string, betType: string): string {
  const stroke = prefix.lastIndexOf('/')
  return stroke < 0 ? prefix : prefix.slice(0, stroke + 1) + gameplayOrderDetailTitle(betType)
}

/** 特码单数 and 3头 are sold as 特码. */
export function normalizeSpecialNumberOrderTitle(title: string): string {
  return /^(?:特码(?:[单双大小]数|合[单双])|\d[头尾])$/.test(title) ? '特码' : title
}

/** A play that can be chosen, by its name, an alias or the row of the odds table that pays it. */
function registeredEntry(play: string): GameplayCatalogEntry | undefined {
  const names = [play, pricingRuleKeyForPlay(play), ...(play === '号码' ? ['特码'] : [])]
  return names.map(getGameplayCatalogEntry).find((entry) => entry && !entry.isIgnored)
}

function categoryOf(play: string): { base: string } & Pick<GameplayNameParts, 'categoryTag'> {
  const ending = ['带主肖', '带零尾', '零尾'].find((category) => play.endsWith(category))
  if (!ending) return { base: play, categoryTag: null }
  return { base: play.slice(0, -ending.length), categoryTag: ending === '带主肖' ? '带主肖' : '零尾' }
}
