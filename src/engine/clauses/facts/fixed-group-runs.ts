import type { SemanticEvidence, Tokens } from '../../evidence/evidence-token'
import {
  matchedSemanticGroupRanges,
  type SemanticGroupRangeFacts,
  semanticSelectionContainerRanges,
} from '../../evidence/roles/bracket-groups'
import { tokenIndex } from '../../evidence/token-index'
import { areDistinct, isDrawNumber, isNoise, relationSelectionKind } from '../../evidence/token-questions'
import { inStretches, mapped } from '../../language/lists'
import { oncePer } from '../../language/once-per'
import { ANY_BRACKET } from '../../language/source-text'
import { lyingWithin } from '../clause-message'
import {
  type FixedGroupSeparatorProfile,
  type FixedGroupSeparatorSignature,
  fixedGroupSeparatorProfile,
} from './separator-profiles'

/** 01.02.03/04.05.06: a run of selections proved to be groups of one size. */
export interface FixedGroupSeparatorTopology {
  readonly groups: readonly Tokens[]
  /** What parts the selections inside each group; empty for a single group. */
  readonly innerSignatures: readonly FixedGroupSeparatorSignature[]
  readonly outerSeparators: readonly FixedGroupSeparatorProfile[]
}

/** The groups of a run, where the message itself parts them. A run whose separators are all alike stays one pool. */
export function resolveFixedGroupSeparatorTopology(
  sourceText: string,
  selections: Tokens,
  groupSize: number,
  contextTokens: Tokens,
  validateGroupValues = true,
): FixedGroupSeparatorTopology | undefined {
  const groupCount = selections.length / groupSize
  if (!Number.isInteger(groupCount) || groupCount < 1) return undefined

  const groups = inStretches(selections, groupSize)
  if (validateGroupValues && !areValidGroups(groups)) return undefined
  if (groupCount === 1) return { groups, innerSignatures: [], outerSeparators: [] }

  const run = { sourceText, selections, groupSize, groups, contextTokens }
  return groupsInBrackets(run) ?? groupsBetweenSeparators(run)
}

/** The tokens that part the groups; one may stand twice. */
export function semanticFixedSelectionSeparatorTokenIds(
  ...written: Parameters<typeof resolveFixedGroupSeparatorTopology>
): readonly string[] {
  const topology = resolveFixedGroupSeparatorTopology(...written)
  if (!topology) return []

  const [sourceText, selections, groupSize, contextTokens] = written
  const run = { sourceText, selections, groupSize, groups: topology.groups, contextTokens }
  const gaps = gapsOf(run)
  const open = gaps.filter(({ raw }) => !ANY_BRACKET.test(raw))
  const isSeparated = ({ raw, tokens, head }: Gap): boolean =>
    fixedGroupSeparatorProfile(raw, tokens, relationSelectionKind(head), false, run.groups.length > 1) !== undefined
  const separators = [
    ...containerTokens(run),
    ...open.filter((gap) => !gap.endsGroup && isSeparated(gap)).flatMap(noiseOf),
    ...open.filter(({ endsGroup }) => endsGroup).flatMap(noiseOf),
    ...closingSlash(run, gaps),
  ]
  return mapped(separators, ({ id }) => id)
}

/** A run of selections, cut by the size that the play asks for. */
interface Run {
  readonly sourceText: string
  readonly selections: Tokens
  readonly groupSize: number
  readonly groups: readonly Tokens[]
  readonly contextTokens: Tokens
}

/** What lies between two selections. */
interface Gap {
  readonly raw: string
  /** The first selection of the group before it. */
  readonly head: SemanticEvidence
  readonly tokens: Tokens
  readonly endsGroup: boolean
  /** 尾 or 肖 stands behind the selection before it. */
  readonly isLabelled: boolean
}

function gapsOf({ sourceText, selections, groupSize, contextTokens }: Run): readonly Gap[] {
  return selections.slice(1).flatMap((next, place) => {
    const previous = selections[place]
    const head = selections[place - (place % groupSize)]
    if (!previous || !head) return []
    const raw = sourceText.slice(previous.end, next.start)
    const tokens = lyingWithin(contextTokens, previous.end, next.start)
    const isLabelled = /[尾肖]/u.test(sourceText.slice(previous.start, next.start))
    return [{ raw, head, tokens, endsGroup: (place + 1) % groupSize === 0, isLabelled }]
  })
}

const noiseOf = ({ tokens }: Gap): Tokens => tokens.filter(isNoise)

/** No selection stands twice in its group, and numbers can be drawn. */
function areValidGroups(groups: readonly Tokens[]): boolean {
  const isNumberRun = groups[0]?.[0]?.kind === '号码'
  return groups.every((group) => areDistinct(group) && (!isNumberRun || group.every(isDrawNumber)))
}

/** (01 02 03)(04 05 06): whatever stands inside the brackets. */
function groupsInBrackets(run: Run): FixedGroupSeparatorTopology | undefined {
  const { sourceText, selections, groups, groupSize, contextTokens } = run
  const { balanced, nested, ranges } = bracketsAround(contextTokens, sourceText)
  if (!balanced || nested || ranges.length < groups.length) return undefined

  // Both brackets stand outside what they hold. No pair lies in another, so whole groups follow one another.
  const held = ranges
    .map(({ start, end }) => lyingWithin(selections, start + 1, end - 1).length)
    .filter((count) => count > 0)
  if (held.length !== groups.length || held.some((count) => count !== groupSize)) return undefined

  return {
    groups,
    innerSignatures: groups.map(() => 'paired-container'),
    outerSeparators: gapsOf(run)
      .filter(({ endsGroup }) => endsGroup)
      .map(({ raw }) => ({ raw, signature: 'paired-container', outerStrength: 'strong' })),
  }
}

/** The tokens of a message are asked for again and again, always with its text. */
const bracketsAround = oncePer(
  (_contextTokens: Tokens, sourceText: string): SemanticGroupRangeFacts => matchedSemanticGroupRanges(sourceText),
)

/** 01 02 03，04 05 06: what parts the groups is stronger than what parts their selections, or at least another mark. */
function groupsBetweenSeparators(run: Run): FixedGroupSeparatorTopology | undefined {
  const { groups, groupSize, selections } = run
  const [first] = selections
  const selectionKind = first && relationSelectionKind(first)
  const isAngled = isWrappedInAngles(run)
  const gaps = gapsOf(run)
  // 1.4尾7.9尾: one label for each group.
  const isClosedByLabels = groupSize > 1 && gaps.every(({ endsGroup, isLabelled }) => endsGroup === isLabelled)
  const profiles = gaps.flatMap(({ raw, tokens, endsGroup }): FixedGroupSeparatorProfile | readonly [] => {
    if (isAngled && endsGroup && ANGLE_BEFORE_GROUP.test(raw)) {
      return { raw, signature: 'repeated-angle-wrapper', outerStrength: 'strong' }
    }
    const profile = fixedGroupSeparatorProfile(raw, tokens, selectionKind, endsGroup, true)
    return profile && isClosedByLabels && endsGroup ? { ...profile, outerStrength: 'strong' } : (profile ?? [])
  })
  if (profiles.length < gaps.length) return undefined

  const innerSignatures = groups.flatMap((_, place) => {
    const start = place * groupSize
    return innerSignature(profiles.slice(start, start + groupSize - 1), selectionKind === 'zodiac') ?? []
  })
  if (innerSignatures.length < groups.length) return undefined

  const outerSeparators = profiles.filter((_, place) => gaps[place]?.endsGroup)
  // In 16-09 20，36 the 20 may be the price of 16-09.
  const isWrittenAlike = new Set(innerSignatures).size === 1
  const isProved = ({ signature, outerStrength }: FixedGroupSeparatorProfile): boolean =>
    outerStrength === 'strong' || (outerStrength === 'weak' && isWrittenAlike && signature !== innerSignatures[0])
  return outerSeparators.every(isProved) ? { groups, innerSignatures, outerSeparators } : undefined
}

/** The one separator of a group. Zodiacs may be written with and without blanks: 鼠牛 虎. */
function innerSignature(
  profiles: readonly FixedGroupSeparatorProfile[],
  isZodiacRun: boolean,
): FixedGroupSeparatorSignature | undefined {
  const signatures = new Set(profiles.map(({ signature }) => signature))
  if (signatures.has('line-break') || signatures.has('bracket-boundary')) return undefined
  if (signatures.size === 1) return profiles[0]?.signature
  const isLooseRun = signatures.size === 2 && signatures.has('adjacent-run') && signatures.has('space')
  return isZodiacRun && isLooseRun ? 'adjacent-run' : undefined
}

/** >01 02 03/>04 05 06> */
function isWrappedInAngles({ sourceText, selections, contextTokens }: Run): boolean {
  const [first] = selections
  if (!first || !ANGLE_FIRST.test(sourceText.slice(selections.at(-1)?.end))) return false

  const before = contextTokens.findLast((token) => token.end <= first.start && !isNoise(token))
  return ONLY_ANGLE.test(sourceText.slice(before?.end ?? 0, first.start))
}

/** The brackets that hold one group each, and the blanks around them. */
function containerTokens({ sourceText, selections, groupSize, contextTokens }: Run): Tokens {
  const containers = semanticSelectionContainerRanges(sourceText, selections, groupSize)
  if (containers.length === 0) return []

  const edges = new Set(containers.flatMap(({ start, end }) => [start, end - 1]))
  const isEdgeOrBlank = ({ raw, start }: SemanticEvidence): boolean =>
    raw.split('').every((character, place) => character.trim() === '' || edges.has(start + place))
  return contextTokens.filter((token) => isNoise(token) && isEdgeOrBlank(token))
}

/** /01/02/03/ /04/05/06/: the slash behind the last number belongs to the pattern. */
function closingSlash({ sourceText, selections, groups, contextTokens }: Run, gaps: readonly Gap[]): Tokens {
  const [first] = selections
  const last = selections.at(-1)
  const isFramed =
    groups.length > 1 &&
    first !== undefined &&
    ONLY_SLASHES.test(sourceText.charAt(first.start - 1)) &&
    gaps.every(({ raw, endsGroup }) => (endsGroup ? SLASH_BLANK_SLASH : ONLY_SLASHES).test(raw))
  if (!isFramed || !last) return []

  const closing = tokenIndex(contextTokens)
    .startingAt(last.end)
    .find((token) => isNoise(token) && ONE_SLASH.test(token.raw))
  return closing ? [closing] : []
}

const ANGLE_FIRST = /^\s*[>＞]/
const ONLY_ANGLE = /^\s*[>＞]\s*$/
const ANGLE_BEFORE_GROUP = /^[\s/／]*[>＞]\s*$/
const ONLY_SLASHES = /^[/／]+$/
const SLASH_BLANK_SLASH = /^[/／]\s+[/／]$/
const ONE_SLASH = /^[/／]\s*$/
