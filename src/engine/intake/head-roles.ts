// Not built yet.
import type { RegisteredSenderHead } from './registered-heads'
import type { TimestampedSenderHead } from './timestamped-heads'

/** What each line that looks like a head is. Lines are named by their place, counted from 0. */
export interface SenderHeadRoles {
  /** Bare numbers that name a draw: part of the message. */
  readonly periods: ReadonlySet<number>
  /** Bare numbers that may be a sender or a draw. */
  readonly ownershipReviews: ReadonlySet<number>
  /** Titles of a region under their sender. */
  readonly ownedRegionHeads: ReadonlySet<number>
  /** Heads that may be a sender or a heading, with the sender before them, if any. */
  readonly ambiguousBusinessHeads: ReadonlyMap<number, string | undefined>
  readonly acceptedRegisteredHeads: ReadonlySet<number>
  /** Lines that look like heads and belong to the message. */
  readonly ownedContextualBusinessHeads: ReadonlySet<number>
  /** Disputed heads whose review takes in all lines under them. */
  readonly contextualOwnershipReviews: ReadonlySet<number>
  /** Second heads under one without a message; their review bears its name. */
  readonly provisionalOwnerHeads: ReadonlySet<number>
  /** Numbers that may prove to be senders because they come again; in the order in which they were found. */
  readonly numericMessageCandidates: ReadonlySet<number>
}

/** What the pass knows of the text besides its lines. */
export interface KnownHeads {
  readonly qqHeaders: ReadonlyMap<number, TimestampedSenderHead>
  readonly repeatedNumericHeads?: ReadonlySet<number>
  readonly protectedPeriodHeads?: ReadonlySet<number>
  readonly registeredHeads?: ReadonlyMap<number, RegisteredSenderHead>
  readonly unprovenTimestampHeads?: ReadonlySet<number>
}

/** One walk over the lines that remembers who speaks and whether he has said anything yet. */
export function bareNumericHeadRoles(lines: readonly string[], known: KnownHeads): SenderHeadRoles {
  const pass: RolePass = { lines, known, businessContent: [], roles: emptyRoles() }
  let index = 0
  while (index < lines.length) index = nextLine(pass, index)
  return pass.roles
}

function nextLine(pass: RolePass, index: number): number {
  for (const rule of ROLE_RULES) {
    const next = rule(pass, index)
    if (next !== undefined) return next
  }
  return index + 1
}

/** What the walk knows at a line. */
interface RolePass {
  readonly lines: readonly string[]
  readonly known: KnownHeads
  owner?: string
  businessContent: readonly string[]
  readonly roles: SenderHeadRoles
}

/** Answers the line with which the walk goes on, or nothing when the next rule is to judge this one. */
type RoleRule = (pass: RolePass, index: number) => number | undefined

/** The first rule that fits a line decides on it. */
const ROLE_RULES: readonly RoleRule[] = [
  unprovenTimestampedHead,
  ambiguousRegisteredHead,
  acceptedRegisteredHead,
  noticeHeading,
  numericColonChain,
  qualifiedRegionHeading,
  contextualBusinessColonHeading,
  inlineHead,
  timestampedHead,
  standaloneNicknameHead,
  businessContent,
]

function unprovenTimestampedHead(pass: RolePass, index: number): number | undefined {
  return undefined
}

function ambiguousRegisteredHead(pass: RolePass, index: number): number | undefined {
  return undefined
}

function acceptedRegisteredHead(pass: RolePass, index: number): number | undefined {
  return undefined
}

function noticeHeading(pass: RolePass, index: number): number | undefined {
  return undefined
}

function numericColonChain(pass: RolePass, index: number): number | undefined {
  return undefined
}

function qualifiedRegionHeading(pass: RolePass, index: number): number | undefined {
  return undefined
}

function contextualBusinessColonHeading(pass: RolePass, index: number): number | undefined {
  return undefined
}

function inlineHead(pass: RolePass, index: number): number | undefined {
  return undefined
}

function timestampedHead(pass: RolePass, index: number): number | undefined {
  return undefined
}

function standaloneNicknameHead(pass: RolePass, index: number): number | undefined {
  return undefined
}

function businessContent(pass: RolePass, index: number): number | undefined {
  return undefined
}

/** Numbers that head at least two messages with content: that makes them senders. */
export function repeatedNumericMessageHeads(
  lines: readonly string[],
  qqHeaders: ReadonlyMap<number, TimestampedSenderHead>,
  roles: SenderHeadRoles,
): ReadonlySet<number> {
  return new Set()
}

const emptyRoles = (): SenderHeadRoles => ({
  periods: new Set(),
  ownershipReviews: new Set(),
  ownedRegionHeads: new Set(),
  ambiguousBusinessHeads: new Map(),
  acceptedRegisteredHeads: new Set(),
  ownedContextualBusinessHeads: new Set(),
  contextualOwnershipReviews: new Set(),
  provisionalOwnerHeads: new Set(),
  numericMessageCandidates: new Set(),
})
