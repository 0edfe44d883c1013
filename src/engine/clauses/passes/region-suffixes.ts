/*
 * Moves a list of regions behind an amount out of the evidence and range of the clause that owns
 * the amount, and into its residual candidates. The tokens are first cut into runs of regions, and
 * each run is checked for its place on the line. It is then tested against its clause as if that
 * clause stood alone. What one run consumes is remembered, because later runs depend on it. At the
 * end, clauses that held nothing but consumed regions are removed.
 */
import {
  hasKnowledge,
  isSelectionToken,
  SELECTION_KINDS,
  type SemanticEvidence,
  type Tokens,
} from '../../evidence/evidence-token'
import { matchAt } from '../../evidence/lexicon/lexical-preflight'
import { tokenIndex } from '../../evidence/token-index'
import { spanOf } from '../../evidence/token-ranges'
import { ANY_LINE_BREAK, LINE_BREAK_CHARACTER, ONLY_DECORATION } from '../../language/source-text'
import { resolveSemanticPostfixRegionReplicationFact } from '../../terms/region-replication'
import { type ClauseMessage, lyingWithin, type ModelPass } from '../clause-message'
import {
  clausesByAmount,
  createClause,
  createClauseScope,
  namedTokens,
  type SemanticClause,
  type SemanticClauseScope,
} from '../clause-scope'
import { isSemanticParallelPostfixReplicationEligible } from '../facts/replication-eligibility'

/** 01各10新老, then another line: the regions belong to the clause of that price. */
export const attachLocalParallelRegionSuffixes: ModelPass = (message, model) => {
  // With a single clause or a shared parent the pass does not apply, and the model is returned
  // untouched.
  if (model.clauses.length < 2 || model.sharedParent) return model
  const runs = regionRunsBehindAmounts(message)
  if (runs.length === 0) return model

  const owners = clausesByAmount(model)
  const changed = new Map<string, SemanticClause>()
  const claimed = new Set<string>()
  for (const run of runs) {
    const [owner, ...others] = owners.get(run.amount.id) ?? []
    // The amount must belong to exactly one clause; with a shared price it would be open whose
    // regions these are.
    if (!owner || others.length > 0 || !isParallelOnLine(message, run)) continue

    // If an earlier run already changed this owner, the work goes on from the changed clause, so
    // that its first change is not lost.
    const attached = attachRun(message, model, { run, owner: changed.get(owner.clauseId) ?? owner, claimed })
    if (!attached) continue
    changed.set(owner.clauseId, attached.clause)
    for (const id of attached.consumedTokenIds) claimed.add(id)
  }
  return claimed.size > 0 ? withoutClaimed(model, changed, claimed) : model
}

/** Regions with nothing but decoration between them, and no selection or play between them and the amount. */
interface RegionRun {
  readonly amount: SemanticEvidence
  readonly regions: Tokens
}

function regionRunsBehindAmounts({ tokens }: ClauseMessage): readonly RegionRun[] {
  const runs: RegionRun[] = []
  // Neither regions nor noise replace this token, so after a run has been broken off by a word the
  // next region still starts a run on the same amount.
  let lastBusiness: SemanticEvidence | undefined
  let openRun: SemanticEvidence[] | undefined
  for (const token of tokens) {
    // The second region may stand on another line than the first, but from the third on each must
    // share the first one's line. In 香港、老澳 with 新澳 on the next line, 新澳 starts a run of its own.
    if (token.kind === '彩种' && lastBusiness?.kind === '金额') {
      // The region that opens the next line is no part of a list that closes this one.
      if (openRun && (openRun.length === 1 || openRun[0]?.line === token.line)) {
        openRun.push(token)
      } else {
        openRun = [token]
        // The run holds the same array that openRun points to, so regions pushed later appear in
        // it.
        runs.push({ amount: lastBusiness, regions: openRun })
      }
    } else if (token.kind !== '噪声' || !ONLY_DECORATION.test(token.raw)) {
      // Any token but a region or pure decoration ends the list. Only plays, amounts and
      // selections also change what the next region would stand behind.
      openRun = undefined
      if (token.kind === '玩法' || token.kind === '金额' || isSelectionToken(token)) lastBusiness = token
    }
  }
  return runs
}

/** 新老 behind the amount, on its line; or 香港、老澳 where they end its part of the line. */
function isParallelOnLine({ sourceText }: ClauseMessage, { amount, regions }: RegionRun): boolean {
  const { start, end } = spanOf(regions)
  // One region is no parallel list, and a line break right behind the amount cuts the regions off
  // from it.
  if (regions.length < 2 || ANY_LINE_BREAK.test(sourceText.slice(amount.end, start))) return false
  // Marked regions need no further proof. The tests below are for plain names, which could just as
  // well open the next order.
  if (regions.every((region) => hasKnowledge(region, 'ontology.region.parallel-old-new'))) return true
  if (ENDS_SENTENCE.test(sourceText.slice(amount.end, end))) return false
  // A comma between amount and names lets them head what follows, so a separator behind them
  // proves nothing then and only the end of the line does.
  const endsPart =
    !/[,，]/.test(sourceText.slice(amount.end, start)) && matchAt(sourceText, end, PART_END) !== undefined
  return endsPart || matchAt(sourceText, end, LINE_END) !== undefined
}

const ENDS_SENTENCE = new RegExp(`[。；;！!]|${LINE_BREAK_CHARACTER}`)
/**
 * The y flag ties the match to the position where it is tried, so a line break further on is not
 * found. Without the m flag, $ stands for the end of the whole text.
 */
const LINE_END = new RegExp(`[ \\t\\u3000,，.。]*(?:${LINE_BREAK_CHARACTER}|$)`, 'y')
/** 01各10香港、老澳，02各5新澳: the comma keeps the names from the next order. */
const PART_END = /[ \t\u3000]*[,，。;；]/y

interface Attachment {
  readonly run: RegionRun
  readonly owner: SemanticClause
  /** What earlier runs took. */
  readonly claimed: ReadonlySet<string>
}

interface AttachedRun {
  readonly clause: SemanticClause
  readonly consumedTokenIds: readonly string[]
}

function attachRun(
  message: ClauseMessage,
  model: SemanticClauseScope,
  { run, owner, claimed }: Attachment,
): AttachedRun | undefined {
  const { sourceText, tokens } = message
  const index = tokenIndex(tokens)
  const { start, end } = spanOf(run.regions)
  // The run's reach ends where the next selection, play or region starts. In 01各10新老, a line break
  // and 02各5 the regions lie at 5–7 and the reach ends at 8.
  const tailEnd = index.after(end, ...SELECTION_KINDS, '玩法', '彩种')?.start ?? sourceText.length
  // At the end of the message the regions are meant for all of it, unless all regions before them closed their line.
  const closesLines =
    claimed.size > 0 && index.ofKind('彩种').every((region) => region.start >= start || claimed.has(region.id))
  if (tailEnd === sourceText.length && !closesLines) return undefined

  const local = withAttachedHeading(message, owner, claimed)
  const localEvidence = new Set([
    ...namedTokens(tokens, local.evidenceTokenIds),
    ...lyingWithin(tokens, start, tailEnd),
  ])
  // The text is cut behind the tail but not in front, so what follows cannot influence the reading
  // and the token offsets still fit.
  const fact = resolveSemanticPostfixRegionReplicationFact(sourceText.slice(0, tailEnd), [...localEvidence])
  const isEligible =
    fact && isSemanticParallelPostfixReplicationEligible(sourceText, [...localEvidence], scopeOf(model, local), fact)
  if (!isEligible) return undefined

  const regionIds = new Set(run.regions.map(({ id }) => id))
  // The end moves back to the first region if it lay behind it: 0–7 becomes 0–5 for 01各10新老. The
  // regions leave the evidence, and the consumed tokens go behind the residual candidates that
  // were there before.
  const clause = createClause({
    ...local,
    sourceRange: { start: local.sourceRange.start, end: Math.min(local.sourceRange.end, start) },
    evidenceTokenIds: local.evidenceTokenIds.filter((id) => !regionIds.has(id)),
    residualRelationCandidateTokenIds: [...(local.residualRelationCandidateTokenIds ?? []), ...fact.consumedTokenIds],
  })
  return { clause, consumedTokenIds: fact.consumedTokenIds }
}

/** The clause without what is claimed, and with the region that touches its first selection. */
function withAttachedHeading(
  { tokens }: ClauseMessage,
  clause: SemanticClause,
  claimed: ReadonlySet<string>,
): SemanticClause {
  const selections = namedTokens(tokens, clause.selectionTokenIds)
  // Without selections this stays infinite, and no token ends there, so no heading is found. In
  // 新澳01各10 the region ends at 2, where 01 starts, and is taken in.
  const firstStart = selections.reduce((first, { start }) => Math.min(first, start), Number.POSITIVE_INFINITY)
  const heading = tokenIndex(tokens)
    .endingAt(firstStart)
    .find(({ kind, id }) => kind === '彩种' && !claimed.has(id))
  const owned = clause.evidenceTokenIds.filter((id) => !claimed.has(id))
  return createClause({ ...clause, evidenceTokenIds: heading ? [...owned, heading.id] : owned })
}

/** The model as if it held this clause alone. */
function scopeOf(model: SemanticClauseScope, clause: SemanticClause): SemanticClauseScope {
  // The grouping is narrowed to this one child as well, so that it does not name clauses that are
  // no longer in the scope.
  const { parentGrouping } = model
  return {
    ...model,
    clauses: [clause],
    ...(parentGrouping && {
      parentGrouping: { ...parentGrouping, childClauseIds: [clause.clauseId] },
    }),
  }
}

/** What only held the claimed regions is gone, with its issues. */
function withoutClaimed(
  model: SemanticClauseScope,
  changed: ReadonlyMap<string, SemanticClause>,
  claimed: ReadonlySet<string>,
): SemanticClauseScope {
  const replaced = new Set(
    model.clauses
      .filter(
        ({ selectionTokenIds, pricingBindingIds, evidenceTokenIds }) =>
          selectionTokenIds.length === 0 &&
          pricingBindingIds.length === 0 &&
          evidenceTokenIds.length > 0 &&
          evidenceTokenIds.every((id) => claimed.has(id)),
      )
      .map(({ clauseId }) => clauseId),
  )
  return createClauseScope({
    ...model,
    clauses: model.clauses
      .filter(({ clauseId }) => !replaced.has(clauseId))
      .map((clause) => changed.get(clause.clauseId) ?? clause),
    issues: model.issues.filter(
      ({ clauseIds }) => clauseIds.length === 0 || !clauseIds.every((id) => replaced.has(id)),
    ),
  })
}
