import {
  isSelectionToken,
  type SemanticEvidence,
  type SemanticEvidenceKind,
  type Tokens,
} from '../../evidence/evidence-token'
import { tokenIndex } from '../../evidence/token-index'
import { isPositiveAmount, isUnresolvedNoise } from '../../evidence/token-questions'
import { sole } from '../../language/lists'
import { oncePer, oncePerText } from '../../language/once-per'
import { ANY_LINE_BREAK, EVERY_LINE_BREAK, LINE_BREAK_BUT_LONE_CR, type SourceRange } from '../../language/source-text'
import { type CanonicalEvidenceTerms, termsOf } from '../../terms/canonical-term'
import { distinctRegions } from '../../terms/region-replication'
import type { ClauseMessage } from '../clause-message'
import { stretchesBetween, tokensKnownAs } from './clause-tokens'

// Each of these is worked out once for a message; lists keep its order.

export const selectionTokens = tokensWhere(isSelectionToken)

export const gameplayTokens = tokensOfKind('玩法')

/** The play of the message, when it names exactly one. */
export const onlyGameplay = (message: ClauseMessage): SemanticEvidence | undefined => sole(gameplayTokens(message))

/** Amounts of any value. */
export const amountTokens = tokensOfKind('金额')

/** Amounts above nothing. */
export const positiveAmounts = tokensWhere(isPositiveAmount)

export const tokensWithoutNoise = tokensWhere(({ kind }) => kind !== '噪声')

/** What an order is made of: all but noise, units and declared totals. */
export const orderTokens = tokensWhere(({ kind }) => kind !== '噪声' && kind !== '单位' && kind !== '合计')

/** Text that nobody could read. Most messages have none. */
export const unresolvedNoise = tokensWhere(isUnresolvedNoise)

/** A cancel, a negation or a query. */
export const isControl = ({ kind, normalized }: SemanticEvidence): boolean =>
  kind === '撤销' || kind === '否定' || (kind === '命令' && normalized === 'query')

const blockingControls = tokensWhere(isControl)

/** The same, then modifiers that nobody could read. */
export const controlTokens = oncePer((message: ClauseMessage): Tokens => {
  const unresolved = tokensKnownAs(message.tokens, 'ontology.command.unresolved-business-modifier')
  return [...new Set([...blockingControls(message), ...unresolved])]
})

function tokensOfKind(kind: SemanticEvidenceKind): (message: ClauseMessage) => Tokens {
  return ({ tokens }) => tokenIndex(tokens).ofKind(kind)
}

function tokensWhere(holds: (token: SemanticEvidence) => boolean): (message: ClauseMessage) => Tokens {
  return oncePer(({ tokens }) => tokens.filter(holds))
}

/** 复式 */
export const systemTerms = oncePer(
  ({ terms }: ClauseMessage): CanonicalEvidenceTerms => termsOf(terms, 'grouping.system-combination'),
)

export const lastRegion = ({ tokens }: ClauseMessage): SemanticEvidence | undefined =>
  tokenIndex(tokens).ofKind('彩种').at(-1)

export const isInOneRegion = ({ tokens }: ClauseMessage): boolean =>
  distinctRegions(tokenIndex(tokens).ofKind('彩种')).length <= 1

/** The lines of a message without their breaks; a CR alone ends none. */
export const linesOf = oncePer(({ sourceText }: ClauseMessage) => stretchesBetween(sourceText, LINE_END))

const LINE_END = new RegExp(LINE_BREAK_BUT_LONE_CR, 'gu')

/** The lines of a message; a play word that a line break runs through keeps its lines together. */
export const gameplayAtomicPhysicalLineRanges = oncePer(
  ({ sourceText, tokens }: ClauseMessage): readonly SourceRange[] => {
    const broken = tokens.filter(({ kind, raw }) => kind === '玩法' && ANY_LINE_BREAK.test(raw))
    const lines = physicalLines(sourceText)
    if (broken.length === 0) return lines

    const whole: SourceRange[] = []
    let start = 0
    for (const [place, { end }] of lines.entries()) {
      const next = lines[place + 1]?.start ?? end
      if (next > end && broken.some((gameplay) => gameplay.start < end && gameplay.end > next)) continue

      whole.push({ start, end })
      start = next
    }
    return whole
  },
)

// Each open line is read as a message with the whole text.
const physicalLines = oncePerText((text) => stretchesBetween(text, EVERY_LINE_BREAK))
