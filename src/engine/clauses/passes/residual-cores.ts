import { hasKnowledge, type SemanticEvidence, type Tokens } from '../../evidence/evidence-token'
import { matchedSemanticGroupRanges } from '../../evidence/roles/bracket-groups'
import {
  isSemanticPeripheralRoleFreeResidual,
  semanticSelectionPriceAttachmentCandidate,
} from '../../evidence/roles/role-free-residuals'
import { tokenIndex } from '../../evidence/token-index'
import { isPending, isUnresolvedNoise } from '../../evidence/token-questions'
import { countWhile, mapped, sole } from '../../language/lists'
import { oncePer } from '../../language/once-per'
import { rangeAround, type SourceRange } from '../../language/source-text'
import {
  type CanonicalEvidenceTerm,
  type CanonicalEvidenceTerms,
  isPricingTerm,
  sourceIdsOf,
} from '../../terms/canonical-term'
import type { ClauseMessage } from '../clause-message'
import {
  namedTokens,
  pricesOf,
  type ScopePricingBinding,
  type SemanticClause,
  type SemanticClauseScope,
  termsOfClause,
} from '../clause-scope'

/** A clause with selections and a price, from the first to the last of them; its play counts too. */
export interface BusinessCore extends SourceRange {
  readonly clause: SemanticClause
  readonly selections: Tokens
  /** Those of its prices that the model has. */
  readonly bindings: readonly ScopePricingBinding[]
}

/** Sorted by start. */
export function businessCores({ tokens }: ClauseMessage, model: SemanticClauseScope): readonly BusinessCore[] {
  const cores = model.clauses.flatMap((clause): readonly BusinessCore[] => {
    const { selectionTokenIds, gameplayTokenIds, pricingBindingIds } = clause
    if (selectionTokenIds.length === 0 || pricingBindingIds.length === 0) return []

    const bindings = pricesOf(model, clause)
    const amountIds = mapped(bindings, ({ amountSourceTokenId }) => amountSourceTokenId)
    const selections = namedTokens(tokens, selectionTokenIds)
    const extent = rangeAround([...selections, ...namedTokens(tokens, [...gameplayTokenIds, ...amountIds])])
    return [{ clause, selections, bindings, ...extent }]
  })
  return cores.toSorted((a, b) => a.start - b.start)
}

/** The stretches that cores cover, those that meet or overlap as one. */
export function mergedCores(cores: readonly BusinessCore[]): readonly SourceRange[] {
  const merged: SourceRange[] = []
  for (const { start, end } of cores) {
    const last = merged.at(-1)
    if (last && start <= last.end) merged.splice(-1, 1, { start: last.start, end: Math.max(last.end, end) })
    else merged.push({ start, end })
  }
  return merged
}

/** Finds the neighbours of a leftover by halving. */
export class CoreNeighbours {
  readonly #byStart: readonly BusinessCore[]
  readonly #byEnd: readonly BusinessCore[]

  constructor(cores: readonly BusinessCore[]) {
    this.#byStart = cores
    this.#byEnd = cores.toSorted((a, b) => a.end - b.end)
  }

  lastEndingBy(offset: number): BusinessCore | undefined {
    return this.#byEnd[countWhile(this.#byEnd, ({ end }) => end <= offset) - 1]
  }

  firstStartingFrom(offset: number): BusinessCore | undefined {
    return this.#byStart[countWhile(this.#byStart, ({ start }) => start < offset)]
  }

  lastStartingBy(offset: number): BusinessCore | undefined {
    return this.#byStart[countWhile(this.#byStart, ({ start }) => start <= offset) - 1]
  }
}

/** Brackets that belong to an order. */
interface OwnedWrappers {
  /** (01.02): both brackets. */
  readonly selectionWrapperIds: ReadonlySet<string>
  /** (各10): only the bracket that closes. */
  readonly priceClosingIds: ReadonlySet<string>
}

export function ownedWrappers({ sourceText, tokens }: ClauseMessage, cores: readonly BusinessCore[]): OwnedWrappers {
  const index = tokenIndex(tokens)
  const wrappers = new Map(matchedSemanticGroupRanges(sourceText).ranges.map((range) => [range.end, range]))
  const selectionWrapperIds = new Set<string>()
  const priceClosingIds = new Set<string>()

  for (const core of wrappers.size > 0 ? cores : []) {
    const owned = new Set(core.clause.evidenceTokenIds)
    for (const closing of closingCandidates(tokens, core.clause)) {
      const wrapper = wrappers.get(closing.end)
      const opening = wrapper && index.startingAt(wrapper.start).at(-1)
      if (!opening || !owned.has(opening.id) || !isOneCharacter(opening)) continue

      const isInside = ({ start, end }: SourceRange): boolean => start >= opening.end && end <= closing.start
      if (core.selections.some(isInside)) {
        selectionWrapperIds.add(opening.id).add(closing.id)
      } else if (core.clause.relationsLinked && isPeripheral(tokens, closing)) {
        const amountIds = core.bindings.filter(({ amount }) => amount > 0).map((binding) => binding.amountSourceTokenId)
        if (namedTokens(tokens, amountIds).some(isInside)) priceClosingIds.add(closing.id)
      }
    }
  }
  return { selectionWrapperIds, priceClosingIds }
}

function closingCandidates(tokens: Tokens, clause: SemanticClause): Tokens {
  const candidates = new Set(clause.residualRelationCandidateTokenIds)
  return namedTokens(tokens, clause.evidenceTokenIds).filter(
    (token) => candidates.has(token.id) || isBracketNote(token),
  )
}

const isOneCharacter = ({ start, end }: SourceRange): boolean => end - start === 1

/** Whether the token may stand at the edge of an order without saying anything. */
export function isPeripheral(tokens: Tokens, token: SemanticEvidence): boolean {
  const { before, after } = touching(tokens, token)
  return isSemanticPeripheralRoleFreeResidual(token, before, after)
}

/** Where several tokens touch this one, the last of the list. */
export function touching(
  tokens: Tokens,
  { start, end }: SourceRange,
): { readonly before: SemanticEvidence | undefined; readonly after: SemanticEvidence | undefined } {
  const index = tokenIndex(tokens)
  return { before: index.endingAt(start).at(-1), after: index.startingAt(end).at(-1) }
}

/** From the last selection to the first word of a price. */
export function priceGapOf(
  { tokens, terms }: Pick<ClauseMessage, 'tokens' | 'terms'>,
  model: SemanticClauseScope,
  clause: SemanticClause,
): SourceRange | undefined {
  const local = termsOfClause(terms, clause).find(isPricingTerm)
  const prices = pricesOf(model, clause).flatMap(
    ({ canonicalTermId }) => termWithId(terms, canonicalTermId) ?? local ?? [],
  )
  const end = firstStart(prices)
  const selections = namedTokens(tokens, clause.selectionTokenIds)
  return end !== undefined && selections.length > 0 ? { start: rangeAround(selections).end, end } : undefined
}

/** What stands between the selections of an order and its price. */
interface ClosingPriceGap extends SourceRange {
  readonly hasAttributeSelection: boolean
}

/** Sorted by start. */
export function buildClosingPriceGaps(
  { tokens, terms }: ClauseMessage,
  cores: readonly BusinessCore[],
): readonly ClosingPriceGap[] {
  const priceByToken = new Map(
    terms.filter(isPricingTerm).flatMap((term) => mapped(term.sourceTokenIds, (id) => [id, term] as const)),
  )
  const gaps = cores.flatMap(({ clause, selections, bindings }): readonly ClosingPriceGap[] => {
    const { end: start } = rangeAround(selections)
    const local = new Set(clause.evidenceTokenIds.flatMap((id) => priceByToken.get(id) ?? []))
    const behindSelections = [...local].filter(({ sourceRange }) => sourceRange.start >= start)
    const prices = bindings.flatMap(
      (binding) =>
        termWithId(terms, binding.canonicalTermId) ?? onlyPriceBefore(tokens, binding, behindSelections) ?? [],
    )
    const end = firstStart(prices)
    const hasAttributeSelection = selections.some(({ kind }) => kind === '属性')
    return end !== undefined && start <= end ? [{ start, end, hasAttributeSelection }] : []
  })
  return gaps.toSorted((a, b) => a.start - b.start)
}

function onlyPriceBefore(
  tokens: Tokens,
  { amountSourceTokenId }: ScopePricingBinding,
  prices: CanonicalEvidenceTerms,
): CanonicalEvidenceTerm | undefined {
  const amount = tokenIndex(tokens).withId(amountSourceTokenId)
  return amount && sole(prices.filter(({ sourceRange }) => sourceRange.end <= amount.start))
}

const termWithId = (terms: CanonicalEvidenceTerms, id: string | undefined): CanonicalEvidenceTerm | undefined =>
  id === undefined ? undefined : termsById(terms).get(id)

const termsById = oncePer(
  (terms: CanonicalEvidenceTerms): ReadonlyMap<string, CanonicalEvidenceTerm> =>
    new Map(terms.map((term) => [term.termId, term])),
)

/** Where the earliest of the terms starts. */
function firstStart(terms: CanonicalEvidenceTerms): number | undefined {
  return terms.length > 0 ? rangeAround(mapped(terms, ({ sourceRange }) => sourceRange)).start : undefined
}

/** What is left over around the orders, and what may belong to one of them. */
export interface Leftovers {
  /** These may belong to the order beside them. */
  readonly eligibleIds: ReadonlySet<string>
  /** These may stand inside an order as well. */
  readonly insideIds: ReadonlySet<string>
  /** Unknown words between attributes and their price. */
  readonly unresolvedAttributePriceGapIds: ReadonlySet<string>
}

export function findLeftovers(
  message: ClauseMessage,
  cores: readonly BusinessCore[],
  wrappers: OwnedWrappers,
  roleFreeIds: ReadonlySet<string>,
): Leftovers {
  const { tokens, terms } = message
  const termSources = sourceIdsOf(terms)
  const covered = mergedCores(cores)
  let gaps: readonly ClosingPriceGap[] | undefined
  const gapAround = ({ start, end }: SemanticEvidence): ClosingPriceGap | undefined => {
    gaps ??= buildClosingPriceGaps(message, cores)
    const gap = gaps.find((other) => other.end >= start)
    return gap && start >= gap.start && end <= gap.end ? gap : undefined
  }
  const insideIds = new Set(roleFreeIds)
  const eligibleIds = new Set<string>()
  const unresolvedAttributePriceGapIds = new Set<string>()

  for (const token of tokens) {
    if (wrappers.priceClosingIds.has(token.id) || wrappers.selectionWrapperIds.has(token.id)) continue

    const core = covered[countWhile(covered, ({ end }) => end <= token.start)]
    const isInCore = core !== undefined && core.start < token.end
    const gap = isInCore && semanticSelectionPriceAttachmentCandidate(token) ? gapAround(token) : undefined
    if (gap?.hasAttributeSelection && isUnresolvedWord(token) && token.raw !== '也') {
      unresolvedAttributePriceGapIds.add(token.id)
      continue
    }
    if (gap) insideIds.add(token.id)

    const opensOrder = core !== undefined && !isInCore && /[(（[【]/.test(token.raw)
    const isPlacedFreely = !opensOrder && (!isInCore || insideIds.has(token.id))
    if (!isPlacedFreely || !isDoubtful(token) || termSources.has(token.id)) continue
    if (gap || roleFreeIds.has(token.id) || isPeripheral(tokens, token)) eligibleIds.add(token.id)
  }
  return { eligibleIds, insideIds, unresolvedAttributePriceGapIds }
}

/** Nobody knows what it says, or it is a bracket that was taken for a mere note. */
const isDoubtful = (token: SemanticEvidence): boolean => isPending(token) || isBracketNote(token)

const isBracketNote = (token: SemanticEvidence): boolean =>
  token.coverage?.classification === 'approved-annotation' && hasKnowledge(token, 'ontology.boundary.group')

const isUnresolvedWord = (token: SemanticEvidence): boolean => isUnresolvedNoise(token) && LETTER.test(token.raw)

export const LETTER = /\p{L}/u
