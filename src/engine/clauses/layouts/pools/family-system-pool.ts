/*
 * Reads a message of up to two blocks, priced zodiac runs and a 复式 number pool with the plays
 * below it, into one clause scope. systemBlock first finds the marker, the pool and its plays, and
 * without them the layout does not apply. Family runs are then turned into orders, followed by the
 * system lines, all in one list whose last entry tells where the boundary of the next order
 * begins. A bad family run gives up the message, while a bad pool or system line returns a
 * conflict scope that keeps the orders built so far.
 */
import { hasKnowledge, idsOf, type SemanticEvidence } from '../../../evidence/evidence-token'
import { semanticCoverageBlockingTokens } from '../../../evidence/roles/coverage'
import { isPositiveAmount } from '../../../evidence/roles/coverage-diagnostics'
import { tokenIndex } from '../../../evidence/token-index'
import { areDistinct, isSystemNoise } from '../../../evidence/token-questions'
import { validateSemanticCapabilitySelectionCount } from '../../../gameplay/gameplay-capabilities'
import { executableCapability } from '../../../terms/pricing-aliases'
import { type ClauseMessage, type ClauseRecogniser, lyingWithin } from '../../clause-message'
import {
  createClause,
  createClauseScope,
  createPricingBinding,
  type ScopePricingBinding,
  type SemanticClause,
} from '../../clause-scope'
import { isDrawNumber, sole } from '../../facts/clause-primitives'
import {
  boundaryFromTokens,
  boundaryTokensBetween,
  followingUnit,
  holdsKnowledge,
  sourceRange,
} from '../../facts/clause-tokens'
import { gameplayTokens, selectionTokens } from '../../facts/message-facts'
import { isTakenBack, lastRegion, systemPlay, systemPoolConflictScope } from './shared-system-pool'

/** 连肖, then 鼠牛10 on lines of their own; 复式01.02.03.04, then 三中三复式共4组各5 on lines of their own. */
export const confirmedFamilyRunsAndSharedSystemPoolScope: ClauseRecogniser = (message) => {
  const { tokens } = message
  const block = isTakenBack(message) ? undefined : systemBlock(message)
  if (!block || semanticCoverageBlockingTokens(tokens).length > 0) return undefined

  const { marker, pool, gameplays } = block
  // All selections between the marker and the first play are gathered, not just numbers, so that a
  // sign inside the pool shows up as a difference in length. A block always has a first play, so
  // the fallback is there for the index type.
  const others = lyingWithin(selectionTokens(message), marker.end, gameplays[0]?.start ?? marker.end)
  const isPool = pool.length > 1 && pool.length === others.length && areDistinct(pool) && pool.every(isDrawNumber)
  // A bad pool is reported before the plays are counted, so it gives a conflict even where a
  // foreign play above would make the answer undefined.
  if (!isPool) return systemPoolConflictScope(idsOf([marker, ...pool]))

  // A run below the marker is left out here and then fails the count of plays further down.
  const familyRuns = gameplayTokens(message).filter(
    (gameplay) => isFamilyRun(gameplay) && gameplay.start < marker.start,
  )
  const regions = new Set(
    tokenIndex(tokens)
      .ofKind('彩种')
      .map(({ normalized }) => normalized),
  )
  // The two lists cannot overlap, as one ends before the marker and the other starts behind it. A
  // smaller sum therefore means that some play belongs to neither block. Repeating the same 彩种 is
  // allowed, two different ones are not.
  if (familyRuns.length + gameplays.length < gameplayTokens(message).length || regions.size > 1) return undefined

  const orders: PlacedOrder[] = []
  for (const gameplay of familyRuns) {
    const order = familyOrder(message, gameplay, orders)
    if (!order) return undefined
    orders.push(order)
  }
  for (const [place, gameplay] of gameplays.entries()) {
    const line = systemLine(message, gameplay, pool)
    // The first line that does not fit ends the reading. Orders before it go along with the
    // conflict, and lines below it are not looked at.
    if ('conflict' in line) {
      return systemPoolConflictScope(idsOf(line.conflict), ...clausesAndPrices(orders))
    }
    // The last order may be a family run, an earlier system play or nothing at all; systemOrder
    // measures its boundary from there. The number starts again at 1 for system plays.
    orders.push(systemOrder(message, block, line, place + 1, orders.at(-1)))
  }
  const [clauses, pricingBindings] = clausesAndPrices(orders)
  return createClauseScope({ parentScopeId: PARENT_ID, clauses, pricingBindings, issues: [] })
}

const PARENT_ID = 'semantic-family-system-parent-1'

/**
 * A clause and its price name each other by id, so they are made and kept as a pair until
 * clausesAndPrices splits them into two lists of the same order.
 */
interface PlacedOrder {
  readonly clause: SemanticClause
  readonly binding: ScopePricingBinding
}

const clausesAndPrices = (
  orders: readonly PlacedOrder[],
): readonly [readonly SemanticClause[], readonly ScopePricingBinding[]] => [
  orders.map(({ clause }) => clause),
  orders.map(({ binding }) => binding),
]

/** A 复式 on a line without a play, the numbers below it, and the plays that take them. */
interface SystemBlock {
  readonly marker: SemanticEvidence
  readonly pool: readonly SemanticEvidence[]
  /**
   * At least one play, each with a 复式 on its own line.
   */
  readonly gameplays: readonly SemanticEvidence[]
}

function systemBlock(message: ClauseMessage): SystemBlock | undefined {
  if (!holdsKnowledge(message.tokens, 'grouping.system-combination')) return undefined
  const { tokens } = message
  const sharesLine = (token: SemanticEvidence, holds: (other: SemanticEvidence) => boolean): boolean =>
    tokenIndex(tokens).onLine(token.line).some(holds)
  // In 三中三复式 the mark belongs to the play on its line. The marker of the pool is the first 复式
  // whose line holds no play.
  const marker = tokens.find((token) => isSystemNoise(token) && !sharesLine(token, ({ kind }) => kind === '玩法'))
  if (!marker) return undefined

  // A play below the marker without its own 复式 is not collected, so the recogniser later finds it
  // unowned and refuses the message.
  const gameplays = gameplayTokens(message).filter(
    (gameplay) => gameplay.start >= marker.end && sharesLine(gameplay, isSystemNoise),
  )
  const [first] = gameplays
  // The pool ends where the first play begins, and all plays share it. Without a play there is no
  // pool, and so no block.
  const pool = first && lyingWithin(tokenIndex(tokens).ofKind('号码'), marker.end, first.start)
  return pool && { marker, pool, gameplays }
}

const isFamilyRun = (gameplay: SemanticEvidence): boolean =>
  hasKnowledge(gameplay, 'ontology.gameplay.linked-zodiac-family-run')

/** 鼠牛10: the number of signs tells the play. */
function familyOrder(
  message: ClauseMessage,
  gameplay: SemanticEvidence,
  earlier: readonly PlacedOrder[],
): PlacedOrder | undefined {
  const { tokens } = message
  const capability = executableCapability(gameplay.normalized)
  const line = tokenIndex(tokens).onLine(gameplay.line)
  const zodiacs = tokenIndex(line).ofKind('生肖')
  const amount = sole(tokenIndex(line).ofKind('金额'))
  // The normalized play fixes how many signs are needed: a 二连肖 run with 鼠牛虎 has one too many and
  // is refused.
  const isLinkedGroup =
    capability?.family === 'linked-zodiac' &&
    capability.grouping.defaultKind === 'fixed-groups' &&
    validateSemanticCapabilitySelectionCount(capability, zodiacs.length, 'fixed-groups').ok
  if (!isLinkedGroup || !areDistinct(zodiacs) || !amount || !isPositiveAmount(amount)) return undefined

  // Only family orders are in the list at this stage, so its length gives the next number without
  // a gap.
  const number = earlier.length + 1
  const clauseId = `semantic-family-system-linked-clause-${number}`
  const bindingId = `semantic-family-system-linked-pricing-${number}`
  // The range runs from the first sign to the amount, since the play of a run may have no text of
  // its own.
  const { start } = sourceRange(zodiacs, 0, 0)
  const previousEnd = earlier.at(-1)?.clause.sourceRange.end ?? 0
  const boundaryTokens = boundaryTokensBetween(tokens, previousEnd, start)
  const title = tokens.find((token) => token.kind === '噪声' && hasKnowledge(token, FAMILY_TITLE))
  // The title and the region are cited as evidence although they can lie outside the range of the
  // clause.
  const clause = createClause({
    clauseId,
    parentScopeId: PARENT_ID,
    sourceRange: { start, end: amount.end },
    evidenceTokenIds: idsOf([gameplay, ...zodiacs, amount, title, lastRegion(message)]),
    gameplayTokenIds: [gameplay.id],
    selectionTokenIds: idsOf(zodiacs),
    pricingBindingIds: [bindingId],
    boundaryEvidence: boundaryFromTokens(number === 1 ? 'parent-start' : 'shared-child-boundary', boundaryTokens),
    boundaryStrength: number === 1 ? 'weak' : 'strong',
    contextBindingSource: 'explicit-local',
    relationsLinked: true,
  })
  const binding = createPricingBinding({
    bindingId,
    kind: 'local-clause',
    targetClauseId: clauseId,
    basis: 'per-source-group',
    amount,
    sourceRole: 'contextual-terminal-amount',
  })
  return { clause, binding }
}

const FAMILY_TITLE = 'ontology.gameplay.linked-zodiac-family-title'

/** 三中三复式共4组各5: a play with the count of its combinations and its price. */
interface SystemLine {
  readonly gameplay: SemanticEvidence
  /**
   * The whole line of the play, from which systemOrder takes the unit and the markers.
   */
  readonly tokens: readonly SemanticEvidence[]
  readonly count: SemanticEvidence
  readonly amount: SemanticEvidence
}

/** What stands on the line of the play, or the tokens that do not go together. */
function systemLine(
  { tokens }: ClauseMessage,
  gameplay: SemanticEvidence,
  pool: readonly SemanticEvidence[],
): SystemLine | { readonly conflict: readonly SemanticEvidence[] } {
  const play = systemPlay(gameplay)
  // The pool must be larger than one combination: three numbers for 三中三 make a single bet, so 3 <=
  // 3 is a conflict, while four numbers pass.
  if (!play?.kinds.includes('number') || pool.length <= play.chooseCount) return { conflict: [gameplay, ...pool] }

  const line = tokenIndex(tokens).onLine(gameplay.line)
  const counts = tokenIndex(line).ofKind('期数').filter(isCombinationCount)
  const amounts = tokenIndex(line).ofKind('金额')
  const count = sole(counts)
  const amount = sole(amounts)
  // With a missing or doubled count or amount, all that were found are named in the conflict
  // together with the play and the pool.
  if (!count || !amount) return { conflict: [gameplay, ...counts, ...amounts, ...pool] }
  // An amount that is not positive is a matter between the play and its price, so the pool is not
  // named.
  return isPositiveAmount(amount) ? { gameplay, tokens: line, count, amount } : { conflict: [gameplay, amount] }
}

const isCombinationCount = (token: SemanticEvidence): boolean =>
  hasKnowledge(token, 'ontology.declaration.generated-combination-count', 'ontology.declaration.fixed-group-count')

function systemOrder(
  message: ClauseMessage,
  { marker, pool }: SystemBlock,
  line: SystemLine,
  number: number,
  previous: PlacedOrder | undefined,
): PlacedOrder {
  const { gameplay, count, amount } = line
  const clauseId = `semantic-family-system-pool-clause-${number}`
  const bindingId = `semantic-family-system-pool-pricing-${number}`
  // The search is limited to the tokens of this line, so a unit on the next line is not taken for
  // this price.
  const unit = followingUnit(line.tokens, amount, message.sourceText.length)
  // The count and its suffix are evidence of the clause and are listed a second time as candidates
  // for a residual relation.
  const counted = [count, ...line.tokens.filter(isCountSuffix)]
  const markers = [...line.tokens.filter(isSystemNoise), ...counted, ...tokenIndex(line.tokens).ofKind('介词')]
  // Without an earlier order the boundary is measured from the marker, because nothing before it
  // belongs to this block.
  const previousEnd = previous?.clause.sourceRange.end ?? marker.end
  // Each system clause starts at the shared pool, so the ranges of several plays overlap. The
  // boundary is therefore taken up to the play and not up to the start of the range.
  const clause = createClause({
    clauseId,
    parentScopeId: PARENT_ID,
    sourceRange: { start: sourceRange(pool, 0, 0).start, end: (unit ?? amount).end },
    evidenceTokenIds: idsOf([gameplay, ...pool, marker, ...markers, amount, unit, lastRegion(message)]),
    residualRelationCandidateTokenIds: idsOf(counted),
    gameplayTokenIds: [gameplay.id],
    selectionTokenIds: idsOf(pool),
    pricingBindingIds: [bindingId],
    boundaryEvidence: boundaryFromTokens(
      'shared-child-boundary',
      boundaryTokensBetween(message.tokens, previousEnd, gameplay.start),
    ),
    boundaryStrength: 'strong',
    contextBindingSource: 'inherited-parent',
    relationsLinked: true,
  })
  // The amount is the price of one generated combination: 5 stays 5 here, however many
  // combinations the pool yields.
  const binding = createPricingBinding({
    bindingId,
    kind: 'local-clause',
    targetClauseId: clauseId,
    basis: 'per-generated-combination',
    amount,
    unit,
    sourceRole: 'canonical-pricing-marker',
  })
  return { clause, binding }
}

const isCountSuffix = (token: SemanticEvidence): boolean =>
  token.kind === '噪声' && hasKnowledge(token, 'ontology.declaration.generated-combination-count-suffix')
