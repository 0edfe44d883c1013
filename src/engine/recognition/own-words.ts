import { countWhile } from '../language/lists'
import { oncePer } from '../language/once-per'
import type { PastedRange } from '../language/source-text'
import type { SemanticFrameRole, SemanticRoleFrameEntry } from '../readings/message-understanding'
import type { SemanticFailureDiagnostic } from './recognition-records'

/** Which words around a clause belong to it: its price, and its play where nothing else goes by that. */

/** The range, widened over the words beside it as long as they are its own. The frames are in text order. */
export function withOwnWords(
  { start, end }: PastedRange,
  frames: readonly SemanticRoleFrameEntry[],
  isOwn: (frame: SemanticRoleFrameEntry) => boolean,
): PastedRange {
  const words = wordsOfTrade(frames)
  const countBefore = (list: typeof frames, offset: number) =>
    countWhile(list, ({ sourceRange }) => sourceRange.start < offset)
  const reach = (place: number, step: 1 | -1): PastedRange | undefined => {
    let last: PastedRange | undefined
    // 各10：05 begins with its price; the 各 of 04各；平特鸡50 has lost its amount and is that of 04.
    let mayBeMarked = step > 0 || frames[countBefore(frames, start)]?.role === 'amount'
    for (let frame = words[place]; frame; frame = words[place]) {
      mayBeMarked ||= frame.role === 'amount'
      if (isOwn(frame) && (frame.role !== 'pricing-basis' || mayBeMarked)) last = frame.sourceRange
      else if (!SEPARATING_ROLES.has(frame.role)) break
      place += step
    }
    return last
  }
  const before = reach(countBefore(words, start) - 1, -1)
  const behind = reach(countBefore(words, end), 1)
  return { start: Math.min(start, before?.start ?? start), end: Math.max(end, behind?.end ?? end) }
}

/** Nobody owns the commas and the talk between the words: a long message would be walked through for each clause. */
const wordsOfTrade = oncePer((frames: readonly SemanticRoleFrameEntry[]) =>
  frames.filter((frame) => frame.evidenceKind !== '噪声' || tellsPrice(frame) || isTitlePrefix(frame)),
)

// 各 in 各10 goes with its amount, in 二中二 05 17 搞20 the verb is a command, too, and in 平特鸡 香港老澳各50 the draws stand before it.
const SEPARATING_ROLES: ReadonlySet<SemanticFrameRole> = new Set([
  'boundary',
  'region',
  'modifier',
  'grouping',
  'metadata',
  'pricing-basis',
  'command',
])

/** The 平特 of 平特二连肖, which is no play there, belongs to what follows it. */
export const isTitlePrefix = ({ normalizedValue }: SemanticRoleFrameEntry): boolean =>
  normalizedValue === 'ping-linked-prefix' || normalizedValue === 'linked-zodiac-heading-prefix'

export const PRICE_ROLES: ReadonlySet<SemanticFrameRole> = new Set(['pricing-basis', 'amount', 'unit'])

/** 各10元, 共20, =50 */
export const tellsPrice = ({ role, evidenceKind, normalizedValue }: SemanticRoleFrameEntry): boolean =>
  PRICE_ROLES.has(role) || evidenceKind === '合计' || normalizedValue === '='

/** The words by which an open clause goes, also where they stand apart from it: what is played, and how it is grouped. */
export function contextTokenIds(diagnostic: SemanticFailureDiagnostic): ReadonlySet<string> {
  const isAboutDraw = hasDrawConflict(diagnostic)
  const context = diagnostic.understoodRoles.filter(
    ({ role }) => role === 'gameplay' || role === 'grouping' || (role === 'pricing' && isAboutDraw),
  )
  return new Set(
    [...context, ...diagnostic.candidateInterpretations].flatMap(({ evidenceTokenIds }) => evidenceTokenIds),
  )
}

export const hasDrawConflict = ({ reasonCodes }: SemanticFailureDiagnostic): boolean =>
  reasonCodes.includes('region-conflict')
