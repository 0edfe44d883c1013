/*
 * Narrows the range of a priced clause when a region stands on another line above or below its
 * core. The core reaches over the clause's selections, plays, amounts and units. Only the range
 * changes, so the region stays among the evidence.
 */
import { isSelectionToken, type SemanticEvidenceKind } from '../../evidence/evidence-token'
import { mapped } from '../../language/lists'
import { ANY_LINE_BREAK, rangeAround } from '../../language/source-text'
import { lyingWithin, type ModelPass } from '../clause-message'
import { namedTokens, type SemanticClause } from '../clause-scope'

/** A region on a line of its own does not widen the clause. */
export const trimRangesAtRegionLines: ModelPass = ({ sourceText, tokens }, model) => {
  const trimmed = (clause: SemanticClause): SemanticClause => {
    const owned = namedTokens(tokens, clause.evidenceTokenIds)
    const regions = owned.filter(({ kind }) => kind === '彩种')
    if (regions.length === 0) return clause

    const core = owned.filter((token) => CORE_KINDS.has(token.kind) || isSelectionToken(token))
    // Without a price or a core there is nothing to measure the regions against.
    if (core.length === 0 || clause.pricingBindingIds.length === 0) return clause

    const { start, end } = clause.sourceRange
    const { start: first, end: last } = rangeAround(core)
    // Each side is judged by itself. For 新澳, a line break and 01各5 the core lies at 3–7, so the
    // start moves from 0 to 3 and the end stays.
    const isAbove = lyingWithin(regions, start, first).some((region) => hasLineBreak(sourceText, region.end, first))
    const isBelow = lyingWithin(regions, last, end).some((region) => hasLineBreak(sourceText, last, region.start))
    if (!isAbove && !isBelow) return clause
    return { ...clause, sourceRange: { start: isAbove ? first : start, end: isBelow ? last : end } }
  }
  return { ...model, clauses: mapped(model.clauses, trimmed) }
}

const CORE_KINDS: ReadonlySet<SemanticEvidenceKind> = new Set(['金额', '单位', '玩法'])

const hasLineBreak = (sourceText: string, start: number, end: number): boolean =>
  ANY_LINE_BREAK.test(sourceText.slice(start, end))
