import { idsOf, isSelectionToken, type SemanticEvidence } from '../../evidence/evidence-token'
import { tokenIndex } from '../../evidence/token-index'
import { decimalValue } from '../../gameplay/exact-amounts'
import type { SourceRange } from '../../language/source-text'
import { type ClauseMessage, lyingWithin, type ModelPass } from '../clause-message'
import {
  createBlockingIssue,
  createClause,
  createClauseScope,
  namedTokens,
  pricesOf,
  type SemanticClause,
  type SemanticClauseScope,
} from '../clause-scope'
import { amountTokens, unresolvedNoise } from '../facts/message-facts'
import { createIsolatedClause } from './withheld-tokens'

/** An unknown word with 买0一个号, then a priced line: the prefix stays apart, as an open clause. */
export const retainUnresolvedZeroPricePrefix: ModelPass = (message, model) => {
  if (!amountTokens(message).some(isZero)) return model
  return unresolvedNoise(message).reduce((scope, unresolved) => {
    const prefix = zeroPricePrefix(message, unresolved)
    return prefix ? withPrefixApart(message, scope, prefix) : scope
  }, model)
}

interface ZeroPricePrefix {
  readonly unresolved: SemanticEvidence
  readonly amount: SemanticEvidence
  readonly marker: SemanticEvidence
  /** All up to the separator. */
  readonly tokens: readonly SemanticEvidence[]
  readonly separatorEnd: number
}

function zeroPricePrefix(
  { sourceText, tokens }: ClauseMessage,
  unresolved: SemanticEvidence,
): ZeroPricePrefix | undefined {
  const amount = tokenIndex(tokens).after(unresolved.end, '金额')
  if (!amount || !isZero(amount) || !isOrderedBetween(tokens, unresolved.end, amount.start)) return undefined

  const length = sourceText.slice(unresolved.end).search(SEPARATOR)
  const separatorStart = unresolved.end + length
  if (length < 0 || length > LONGEST_PREFIX || separatorStart < amount.end) return undefined

  const prefix = lyingWithin(tokens, unresolved.start, separatorStart)
  const marker = prefix.find(({ kind, raw, start }) => kind === '介词' && start >= amount.end && COUNT_MARKERS.has(raw))
  const hasOtherBusiness = prefix.some(
    (token) => token !== amount && (token.kind === '金额' || token.kind === '玩法' || isSelectionToken(token)),
  )
  if (!marker || hasOtherBusiness || sourceText.slice(marker.end, separatorStart).trim() !== '') return undefined

  return { unresolved, amount, marker, tokens: prefix, separatorEnd: separatorStart + 1 }
}

/** Each unknown word may open a prefix of its own; without an end to them a long text would fill the memory. */
const LONGEST_PREFIX = 200
const SEPARATOR = /[。；;\r\n\u2028\u2029]/
const COUNT_MARKERS: ReadonlySet<string> = new Set(['一个号', '一个号码', '一个数'])

const isZero = ({ normalized }: SemanticEvidence): boolean => decimalValue(normalized) === 0

const isOrderedBetween = (tokens: readonly SemanticEvidence[], start: number, end: number): boolean =>
  tokenIndex(tokens)
    .ofKind('命令')
    .some((command) => command.normalized === 'place-order' && command.start >= start && command.end <= end)

function withPrefixApart(
  { tokens }: ClauseMessage,
  model: SemanticClauseScope,
  prefix: ZeroPricePrefix,
): SemanticClauseScope {
  const selectionsOf = (clause: SemanticClause) => namedTokens(tokens, clause.selectionTokenIds)
  const sibling = model.clauses.find(
    (clause) =>
      pricesOf(model, clause).some((price) => price.amount > 0) &&
      selectionsOf(clause).some(({ start }) => start >= prefix.separatorEnd),
  )
  if (!sibling) return model

  const { unresolved, amount, marker } = prefix
  const apart = createOpenClause(
    model,
    `semantic-unresolved-zero-price-prefix:${unresolved.start}:${marker.end}`,
    { start: unresolved.start, end: marker.end },
    prefix.tokens,
  )
  const clauses = model.clauses.map((clause) =>
    clause === sibling ? behindPrefix(clause, selectionsOf(clause), apart) : clause,
  )
  return createClauseScope({
    ...model,
    clauses: [...clauses, apart].toSorted(
      (a, b) => a.sourceRange.start - b.sourceRange.start || a.sourceRange.end - b.sourceRange.end,
    ),
    issues: [
      ...model.issues.filter(({ evidenceTokenIds }) => !evidenceTokenIds.includes(unresolved.id)),
      createBlockingIssue('unknown-business-surface', [unresolved.id, amount.id], [apart.clauseId]),
    ],
  })
}

function behindPrefix(
  clause: SemanticClause,
  selections: readonly SemanticEvidence[],
  { evidenceTokenIds }: SemanticClause,
): SemanticClause {
  const { start, end } = clause.sourceRange
  const firstSelection = selections.reduce((first, selection) => Math.min(first, selection.start), end)
  return createClause({
    ...clause,
    sourceRange: { start: Math.max(start, firstSelection), end },
    evidenceTokenIds: clause.evidenceTokenIds.filter((id) => !evidenceTokenIds.includes(id)),
  })
}

/** A clause that no price closes: it shows what cannot be booked. */
export function createOpenClause(
  model: SemanticClauseScope,
  clauseId: string,
  sourceRange: SourceRange,
  tokens: readonly SemanticEvidence[],
): SemanticClause {
  return createIsolatedClause(model, {
    clauseId,
    sourceRange,
    evidenceTokenIds: idsOf(tokens),
    gameplayTokenIds: idsOf(tokens.filter(({ kind }) => kind === '玩法')),
    selectionTokenIds: idsOf(tokens.filter(isSelectionToken)),
  })
}
