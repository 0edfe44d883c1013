// Not built yet.
import { DECORATION, type SourceRange } from '../../language/source-text'
import type { PackageAmount } from '../finders/local-price-ranges'
import type { TailShape } from '../finders/tail-relations'
import type { Scan } from '../scan-setup'

/** 复二三肖: one heading for several ranks. */
export interface TypedSystemHeading extends SourceRange {
  /** The ranks behind 复, with what separates them. */
  readonly ranks: SourceRange
}

/** What later steps need to know of the whole message. */
export interface SharedContext {
  readonly typedSystemHeadings: readonly TypedSystemHeading[]
  readonly tailShapes: readonly TailShape[]
  readonly tailSelectionRanges: readonly SourceRange[]
  readonly packageAmount?: PackageAmount
  /** 家禽 and its kin, unless a play on number combinations is written there. */
  readonly zodiacAttributeAliasRanges: readonly SourceRange[]
}

/** Values that later steps read. */
export function sharedContext(scan: Scan): SharedContext {
  return { typedSystemHeadings: [], tailShapes: [], tailSelectionRanges: [], zodiacAttributeAliasRanges: [] }
}

/** A piece of a pattern: 二三四, or single ranks with something between them, as in 2,3. */
export const sharedLinkedSystemOrdinalRunPattern = `(?:[二三四五]{2,4}|[二三四五2345](?:${DECORATION}+[二三四五2345])+)`

/** Whether the text between two ranks holds a sign that parts orders or means more than "and". */
export const blockedLinkedSystemOrdinalSeparator = (separator: string): boolean =>
  /[=＝+＋*＊|｜()（）{}｛｝<>＜＞:：;；!！?？#＃[\]【】×✕✖÷《》「」『』]/u.test(separator)
