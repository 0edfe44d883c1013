import { hasKnowledge, type SemanticEvidence, type Tokens } from '../../../evidence/evidence-token'
import { tokenIndex } from '../../../evidence/token-index'
import { isSystemMark } from '../../../evidence/token-questions'
import { spanOf } from '../../../evidence/token-ranges'
import { type ClauseMessage, lyingWithin } from '../../clause-message'
import type { SemanticClauseScope } from '../../clause-scope'
import { resolveFixedGroupSeparatorTopology } from '../../facts/fixed-group-runs'
import { gameplayTokens } from '../../facts/message-facts'
import { linkedZodiacCount } from '../../facts/selection-rules'
import { type SiblingFrame, type SiblingOrder, siblingOrders } from '../sibling-orders'

/** Signs that are written together: 鼠牛 虎 is one run, 鼠牛  虎兔 may be two. */
export type ZodiacRun = Tokens

/** A title with the runs that it owns. */
export interface TitledRuns extends LinkedTitle {
  readonly writtenRuns: readonly ZodiacRun[]
  /** The same, where the separators of a long run prove its groups, with these in its place. */
  readonly runs: readonly ZodiacRun[]
}

/** 二连肖 鼠牛 虎兔: which title owns which runs; nothing when a run or a title is left alone. */
export function titledZodiacRuns(
  message: ClauseMessage,
  titles: readonly LinkedTitle[],
): readonly TitledRuns[] | undefined {
  const { sourceText, tokens } = message
  const runsOf = new Map(titles.map(({ gameplay }): [SemanticEvidence, ZodiacRun[]] => [gameplay, []]))
  for (const run of zodiacRuns(message)) {
    const owner = ownerOf(message, run)
    if (!owner) return undefined
    runsOf.get(owner)?.push(run)
  }

  const modes = tokens.filter(isSystemMark)
  const outerModes = [...modes.slice(0, 1), ...modes.slice(-1)]
  const titled = titles.map((title): TitledRuns => {
    const { gameplay, groupSize } = title
    const isCut = outerModes.every((mode) => isModeOfEarlierTitle(message, mode, gameplay))
    const writtenRuns = runsOf.get(gameplay) ?? []
    const groupsOf = (run: ZodiacRun): readonly ZodiacRun[] =>
      resolveFixedGroupSeparatorTopology(sourceText, run, groupSize, tokens)?.groups ?? [run]
    return { writtenRuns, runs: isCut ? writtenRuns.flatMap(groupsOf) : writtenRuns, ...title }
  })
  return titled.every(({ runs }) => runs.length > 0) ? titled : undefined
}

/** 三连肖复式鼠牛虎兔各5 二连肖鼠牛/虎兔各5: 复式 is for the first title alone. */
const isModeOfEarlierTitle = (message: ClauseMessage, mode: SemanticEvidence, title: SemanticEvidence): boolean =>
  isPricedBetween(message, mode, title) && (gameplayTokens(message)[0]?.start ?? 0) <= mode.start

function zodiacRuns(message: ClauseMessage): readonly ZodiacRun[] {
  const runs: SemanticEvidence[][] = []
  for (const zodiac of tokenIndex(message.tokens).ofKind('生肖')) {
    const run = runs.at(-1)
    const previous = run?.at(-1)
    if (run && previous && !isParted(message, previous, zodiac, run.length)) run.push(zodiac)
    else runs.push([zodiac])
  }
  return runs
}

function isParted(
  { sourceText, tokens }: ClauseMessage,
  previous: SemanticEvidence,
  next: SemanticEvidence,
  runLength: number,
): boolean {
  const gap = sourceText.slice(previous.end, next.start)
  const between = lyingWithin(tokens, previous.end, next.start)
  if (between.some(({ kind }) => PARTING_KINDS.has(kind))) return true
  // 鼠拖 above 牛虎: the banker goes with the signs below it.
  if (between.some((token) => hasKnowledge(token, 'selection-role.drag'))) return false
  if (previous.line !== next.line || LINE_FEED_OR_BRACKET.test(gap)) return true

  // A wide gap parts groups, but not the signs of a group that is not full yet.
  const title = tokenIndex(tokens).before(previous.end, '玩法')
  return WIDE_GAP.test(gap) && (!title || runLength >= (linkedZodiacCount(title.normalized) ?? 0))
}

const LINE_FEED_OR_BRACKET = /[\n()（）[\]【】{}]/
const WIDE_GAP = /[ \t]{2}/
const PARTING_KINDS: ReadonlySet<string> = new Set(['玩法', '金额', '单位'])

/** 鼠牛二连肖: the title behind the run on its line, when nothing is priced in between; else the title before it. */
function ownerOf(message: ClauseMessage, run: ZodiacRun): SemanticEvidence | undefined {
  const { tokens } = message
  const { start, end } = spanOf(run)
  const behind = tokenIndex(tokens).after(end, '玩法')
  const isPostfix =
    behind !== undefined &&
    behind.line === run.at(-1)?.line &&
    !isPrefixHeadingForFollowingRun(message, behind) &&
    !lyingWithin(tokens, end, behind.start).some(({ kind }) => kind === '金额' || kind === '号码')
  return isPostfix ? behind : tokenIndex(tokens).before(start, '玩法')
}

/** 二连肖: 鼠牛 */
function isPrefixHeadingForFollowingRun({ sourceText, tokens }: ClauseMessage, title: SemanticEvidence): boolean {
  const zodiac = tokenIndex(tokens).after(title.end, '生肖')
  const gap = zodiac ? sourceText.slice(title.end, zodiac.start) : ''
  return /[:：]/.test(gap) && /^[\s:：]+$/.test(gap)
}

// What the linked layouts share.

/** A title, and how many selections each of its groups has. */
export interface LinkedTitle {
  readonly gameplay: SemanticEvidence
  readonly groupSize: number
  /** Where the next title begins, or the message ends. */
  readonly reach: number
}

/** The titles of a message that names only linked plays of one family; none for any other message. */
export function linkedTitles(
  message: ClauseMessage,
  groupSizeOf: (gameplay: string) => number | undefined,
): readonly LinkedTitle[] {
  const gameplays = gameplayTokens(message)
  const titles = gameplays.flatMap((gameplay, place) => {
    const groupSize = groupSizeOf(gameplay.normalized)
    const reach = gameplays[place + 1]?.start ?? message.sourceText.length
    return groupSize ? [{ gameplay, groupSize, reach }] : []
  })
  return titles.length === gameplays.length ? titles : []
}

/** What stands before a price is done with when a title follows. */
export const isPricedBetween = (
  { tokens }: ClauseMessage,
  { end }: SemanticEvidence,
  title: SemanticEvidence,
): boolean => (tokenIndex(tokens).before(title.start, '金额')?.start ?? 0) >= end

/** An order on a group. Unless it says more, it is as long as its selections. */
export type GroupOrder = Omit<SiblingOrder, 'sourceRange' | 'boundaryTokens'> &
  Partial<Pick<SiblingOrder, 'sourceRange'>>

/** Orders on groups that follow one another as one business. */
export function groupOrders(
  family: string,
  { tokens }: ClauseMessage,
  groups: readonly GroupOrder[],
  frame: Pick<SiblingFrame, 'firstStrength' | 'opening'> = {},
): SemanticClauseScope {
  const orders = groups.map((group): SiblingOrder => ({ sourceRange: spanOf(group.selections), ...group }))
  return siblingOrders(family, orders, {
    laterStrength: 'strong',
    tokens,
    grouping: 'multi-tier-linked-zodiac',
    ...frame,
  })
}
