import {
  hasKnowledgeOf,
  idsOf,
  isSelectionToken,
  type SemanticEvidence,
  type Tokens,
} from '../../../evidence/evidence-token'
import { isSemanticRoleFreeOpaqueResidual } from '../../../evidence/roles/role-free-residuals'
import { tokenIndex } from '../../../evidence/token-index'
import { areDistinct, isDrawNumber, isPositiveAmount } from '../../../evidence/token-questions'
import { executableCapability, resolveSemanticGameplayCapability } from '../../../gameplay/gameplay-capabilities'
import { sole } from '../../../language/lists'
import { ANY_LINE_BREAK, ONLY_SPACE_OR_PUNCTUATION } from '../../../language/source-text'
import { type CanonicalEvidenceTerm, isGroupingTerm } from '../../../terms/canonical-term'
import {
  type ClauseBuilders,
  type ClauseMessage,
  type ClauseRecogniser,
  clauseMessage,
  lyingWithin,
} from '../../clause-message'
import {
  createClause,
  createClauseScope,
  createPricingBinding,
  issueWithEach,
  namedTokens,
  type SemanticClauseScope,
} from '../../clause-scope'
import { pricingTerms } from '../../facts/clause-primitives'
import { boundaryFromTokens, followingUnit, soleSelectionKind } from '../../facts/clause-tokens'
import { amountTokens, gameplayTokens, selectionTokens, systemTerms } from '../../facts/message-facts'
import { acceptsSelection, linkedZodiacCount } from '../../facts/selection-rules'

/** 三中三01.02.03, then 三中三04.05.06, then 各10: a whole group behind each heading, and one price for all. */
export const repeatedFixedHeadingSharedPriceScope: ClauseRecogniser = (message) => {
  const price = priceBehindHeadings(message)
  const headings = gameplayTokens(message)
  const groups =
    price && headings.map((heading, place) => groupOf(heading, headings[place + 1]?.start ?? price.start, message))
  if (!price || !groups) return undefined

  const parentScopeId = 'semantic-repeated-fixed-shared-parent-1'
  const bindingId = 'semantic-repeated-fixed-shared-pricing-1'
  const { term, amount, unit } = price
  const clauses = groups.flatMap((group, place) => {
    if (!group) return []
    const { heading, selections, tokens } = group
    return createClause({
      clauseId: `semantic-repeated-fixed-child-${place + 1}`,
      parentScopeId,
      sourceRange: { start: heading.start, end: selections.at(-1)?.end ?? heading.end },
      evidenceTokenIds: [...idsOf(tokens), ...term.sourceTokenIds, ...idsOf([amount, unit])],
      gameplayTokenIds: [heading.id],
      selectionTokenIds: idsOf(selections),
      pricingBindingIds: [bindingId],
      boundaryEvidence: boundaryFromTokens(place === 0 ? 'parent-start' : 'shared-child-boundary', [heading]),
      boundaryStrength: place === 0 ? 'weak' : 'strong',
      contextBindingSource: 'explicit-local',
      relationsLinked: true,
    })
  })
  if (clauses.length < groups.length) return undefined

  const binding = createPricingBinding({
    bindingId,
    kind: 'shared-parent',
    targetClauseId: parentScopeId,
    targetChildClauseIds: clauses.map(({ clauseId }) => clauseId),
    term,
    basis: 'per-source-group',
    amount,
    unit,
    sourceRole: 'shared-parent-suffix',
  })
  return createClauseScope({ parentScopeId, clauses, pricingBindings: [binding], issues: [] })
}

/** The one price of the message, behind its last heading. */
interface SharedPrice {
  readonly term: CanonicalEvidenceTerm
  readonly amount: SemanticEvidence
  readonly unit: SemanticEvidence | undefined
  /** Where the last group ends at the latest: at the price, or at the line that holds nothing else. */
  readonly start: number
}

function priceBehindHeadings(message: ClauseMessage): SharedPrice | undefined {
  const { sourceText, tokens, terms } = message
  const headings = gameplayTokens(message)
  const [first] = headings
  const last = headings.at(-1)
  const amount = sole(amountTokens(message))
  if (!first || !last || first === last || !amount || !isPositiveAmount(amount)) return undefined
  if (tokenIndex(tokens).after(first.start, '彩种') || terms.some(isGroupingTerm)) {
    return undefined
  }
  const areAlike = headings.every(({ normalized }) => normalized === first.normalized)
  if (!areAlike && !headings.every(({ normalized }) => linkedZodiacCount(normalized))) return undefined

  const term = sole(pricingTerms(terms, first.start, sourceText.length))
  const markers = namedTokens(tokens, term?.sourceTokenIds ?? [])
  const markerStart = Math.min(...markers.map(({ start }) => start))
  if (!term || markerStart <= last.end || term.sourceRange.end > amount.start) return undefined

  // 各 stands for each group here.
  const isForEach = term.canonicalValue === 'per-selection' && markers.every(({ raw }) => raw.trim() === '各')
  const unit = followingUnit(tokens, amount, sourceText.length)
  const end = (unit ?? amount).end
  const isLast = tokens.every((token) => token.start < end || isMeaningless(token, tokens))
  if (!isLast || (!isForEach && term.canonicalValue !== 'per-source-group')) return undefined

  const textBefore = sourceText.slice(0, markerStart)
  const lineStart = markerStart - (textBefore.split(ANY_LINE_BREAK).at(-1)?.length ?? 0)
  const isAlone = sourceText.slice(lineStart, markerStart).trim() === ''
  return { term, amount, unit, start: isAlone ? lineStart : markerStart }
}

const isMeaningless = (token: SemanticEvidence, tokens: Tokens): boolean =>
  (token.kind === '噪声' && ONLY_SPACE_OR_MARKS.test(token.raw)) || isSemanticRoleFreeOpaqueResidual(token, tokens)

const ONLY_SPACE_OR_MARKS = /^[\s\p{P}]*$/u

interface HeadedGroup {
  readonly heading: SemanticEvidence
  readonly selections: Tokens
  /** All from the heading to the next one. */
  readonly tokens: Tokens
}

/** Exactly one group, on the line of its heading and with nothing else around it up to the end. */
function groupOf(heading: SemanticEvidence, end: number, message: ClauseMessage): HeadedGroup | undefined {
  const { sourceText } = message
  const tokens = lyingWithin(message.tokens, heading.start, end)
  const selections = tokens.filter(isSelectionToken)
  const capability = executableCapability(heading.normalized)
  const isWhole =
    soleSelectionKind(selections) !== undefined &&
    selections.length === capability?.grouping.fixedGroupSize &&
    selections.every((selection) => acceptsSelection(capability, selection)) &&
    areDistinct(selections) &&
    selections.every((token) => token.kind !== '号码' || isDrawNumber(token))
  const isAlone = tokens.every(
    (token) =>
      token.kind === '玩法' ||
      isSelectionToken(token) ||
      token.normalized === 'ping-linked-prefix' ||
      (token.kind === '噪声' && ONLY_SPACE_OR_PUNCTUATION.test(token.raw)),
  )
  const isOnLine = !ANY_LINE_BREAK.test(sourceText.slice(heading.end, selections.at(-1)?.end))
  return isWhole && isAlone && isOnLine ? { heading, selections, tokens } : undefined
}

/** 三中三复式01.02.03.04三中三共4组: the same title on both sides of one pool, and no price. */
export function poolBetweenTitlesScope(
  message: ClauseMessage,
  build: ClauseBuilders,
  [first, second]: Tokens,
): SemanticClauseScope | undefined {
  const { sourceText, tokens, terms } = message
  const capability = resolveSemanticGameplayCapability(first?.normalized)
  const pool = capability ? tokens.filter((token) => acceptsSelection(capability, token)) : []
  if (!first || !second || pool.length === 0) return undefined
  if (systemTerms(message).length === 0 || amountTokens(message).length > 0) return undefined
  if (!pool.every(({ start, end }) => start >= first.end && end <= second.start)) return undefined

  const underSecond = clauseMessage(
    sourceText,
    tokens.filter(({ id }) => id !== first.id),
    terms.filter(({ sourceTokenIds }) => !sourceTokenIds.includes(first.id)),
  )
  const model = build.base(underSecond)
  return tokens.some(isDeclaration) ? awaitingPrice(message, model) : model
}

const isDeclaration = (token: SemanticEvidence): boolean =>
  token.kind === '合计' || (token.kind === '期数' && hasKnowledgeOf(token, 'ontology.declaration.'))

/** A declared total or count prices nothing: every clause asks for its amount. */
function awaitingPrice(message: ClauseMessage, model: SemanticClauseScope): SemanticClauseScope {
  const clauses = model.clauses.map((clause) =>
    createClause({
      ...clause,
      selectionTokenIds: idsOf(selectionTokens(message)),
      pricingBindingIds: [],
      relationsLinked: false,
    }),
  )
  const issues = [...model.issues, ...issueWithEach(clauses, 'missing-amount')]
  return createClauseScope({ ...model, clauses, pricingBindings: [], issues })
}
