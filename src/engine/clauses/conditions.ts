import { hasKnowledgeOf, type SemanticEvidence, type Tokens } from '../evidence/evidence-token'
import { isSemanticSelectionPriceBoundaryCandidate } from '../evidence/roles/role-free-residuals'
import type { GameplayCapability } from '../gameplay/capability-rules'
import { resolveSemanticGameplayCapability } from '../gameplay/gameplay-capabilities'
import { leftOut } from '../language/groups'
import { mapped } from '../language/lists'
import { ANY_LINE_BREAK, type SourceRange } from '../language/source-text'
import { type ClauseMessage, type ClauseRecogniser, lyingWithin, type OpenMessage } from './clause-message'
import type { SemanticClauseScope } from './clause-scope'
import { holdsKnowledge } from './facts/clause-tokens'
import {
  amountTokens,
  controlTokens,
  gameplayAtomicPhysicalLineRanges,
  gameplayTokens,
  onlyGameplay,
  positiveAmounts,
  selectionTokens,
} from './facts/message-facts'

/** What a row asks of a message before its layout is tried. */
export type MessageCondition = (message: ClauseMessage) => boolean

/** The layout, tried only where the condition holds. */
export function when(condition: MessageCondition, recogniser: ClauseRecogniser): ClauseRecogniser {
  return (message, build) => (condition(message) ? recogniser(message, build) : undefined)
}

/**
 * The same for many messages: each layout is tried with all that are still open before the next is tried with any. What
 * no layout answers is built by the others.
 */
export function firstModels(
  recognisers: readonly ClauseRecogniser[],
  messages: readonly OpenMessage[],
  others: (open: readonly OpenMessage[]) => readonly SemanticClauseScope[],
): readonly SemanticClauseScope[] {
  const models = mapped(messages, (): SemanticClauseScope | undefined => undefined)
  for (const recognise of recognisers) {
    messages.forEach(({ message, build }, place) => {
      models[place] ??= recognise(message, build)
    })
  }
  const built = others(messages.filter((_, place) => !models[place]))
  let next = 0
  return mapped(models, (model) => model ?? built[next++] ?? leftOut())
}

// What rows of the cascade ask

/** A cancel, a negation, a query, or a modifier that nobody could read. */
export const hasControl: MessageCondition = (message) => controlTokens(message).length > 0

/** Two amounts, and a bracket that may part a selection from its price; no period, cancel or count of combinations. */
export const hasPriceBoundaryCandidate: MessageCondition = (message) =>
  holdsKnowledge(message.tokens, 'ontology.boundary.group') &&
  hasPlainPrices(message) &&
  message.tokens.some(isSemanticSelectionPriceBoundaryCandidate)

/** Two positive amounts under the only play, whose selections may each be an order. */
export const hasSeveralPricesForSingles: MessageCondition = (message) =>
  positiveAmounts(message).length > 1 && onlyGrouping(message)?.independentSelectionChildrenAllowed === true

/** No line is a play alone, without selection and amount. */
export const hasNoHeadingLine: MessageCondition = (message) =>
  !gameplayAtomicPhysicalLineRanges(message).some(
    (line) =>
      isOnLine(gameplayTokens(message), line) &&
      !isOnLine(selectionTokens(message), line) &&
      !isOnLine(amountTokens(message), line),
  )

// What the internal builder asks of a message that it prepares

/** 01/10, then 02/20 on a later line: nothing but numbers, and no play behind the first price. */
export const hasNumbersPricedOverLines: MessageCondition = (message) => {
  const [first] = amountTokens(message)
  const last = amountTokens(message).at(-1)
  if (!first || !last || last.start < first.end) return false

  return (
    selectionTokens(message).every(({ kind }) => kind === '号码') &&
    gameplayTokens(message).every(({ end }) => end <= first.start) &&
    hasPlainPrices(message) &&
    lyingWithin(message.tokens, first.end, last.start).some(
      ({ kind, raw }) => kind === '噪声' && ANY_LINE_BREAK.test(raw),
    )
  )
}

/** The only play takes groups of more than one. */
export const takesFixedGroups: MessageCondition = (message) => onlyGrouping(message)?.fixedGroupSize !== undefined

/** Two amounts, without a period, a cancel or a declared count of combinations. */
const hasPlainPrices: MessageCondition = (message) =>
  amountTokens(message).length > 1 &&
  !message.tokens.some(
    (token) =>
      ['期数', '撤销', '否定'].includes(token.kind) ||
      hasKnowledgeOf(token, 'ontology.declaration.generated-combination'),
  )

const onlyGrouping = (message: ClauseMessage): GameplayCapability['grouping'] | undefined =>
  resolveSemanticGameplayCapability(onlyGameplay(message)?.normalized)?.grouping

export const takesSingleZodiacs = ({ normalized }: SemanticEvidence): boolean =>
  resolveSemanticGameplayCapability(normalized)?.family === 'direct-zodiac'

const isOnLine = (tokens: Tokens, { start, end }: SourceRange): boolean => lyingWithin(tokens, start, end).length > 0
