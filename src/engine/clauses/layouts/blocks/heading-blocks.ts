import { isSelectionToken, SELECTION_KINDS, type SemanticEvidence, type Tokens } from '../../../evidence/evidence-token'
import { tokenIndex } from '../../../evidence/token-index'
import { isPositiveAmount, isSelectionOrAmount, isSystemMark } from '../../../evidence/token-questions'
import { executableCapability, resolveSemanticGameplayCapability } from '../../../gameplay/gameplay-capabilities'
import { oncePer } from '../../../language/once-per'
import type { SourceRange } from '../../../language/source-text'
import { type ClauseBuilders, type ClauseMessage, type ClauseRecogniser, cut, lyingWithin } from '../../clause-message'
import {
  createClause,
  createClauseScope,
  idsOfPrice,
  isPriceOf,
  namedTokens,
  type ScopePricingBinding,
  type SemanticClause,
  type SemanticClauseScope,
  type SemanticScopeIssue,
} from '../../clause-scope'
import { boundaryFromTokens, boundaryTokensBetween, followingUnit, soleSelectionKind } from '../../facts/clause-tokens'
import { amountTokens, gameplayTokens, selectionTokens, systemTerms } from '../../facts/message-facts'
import { allowsBasis } from '../../facts/pricing-basis'
import { acceptsSelection, isLocallyOwnedPostfixGameplay, linkedTailCount } from '../../facts/selection-rules'
import { adoptNestedModel, unplacedSelections } from '../../nested-models'
import { poolBetweenTitlesScope, repeatedFixedHeadingSharedPriceScope } from './repeated-headings'

/** 特码01各10。平特一肖鼠20: a block behind each heading, built on its own. */
export const explicitPrefixGameplayBlocksScope: ClauseRecogniser = oncePer((message, build) => {
  const repeated = repeatedFixedHeadingSharedPriceScope(message, build)
  if (repeated) return repeated

  const headings = blockHeadings(message)
  if (headings.length < 2) return undefined

  const blocks = mergedBlocks(message, build, atomicBlocks(message, headings))
  const [first, ...others] = blocks
  const isWholeMessage = others.length === 0 && first?.keepsPlays && !first.model
  if (isWholeMessage || !blocks.every((block) => hasLocalHeadingSelection(block, message))) return undefined

  const found: OrdersOfBlocks = { clauses: [], pricingBindings: [], issues: [] }
  for (const block of blocks) {
    const orders = ordersOfBlock({ message, build, found }, block)
    if (!orders) return undefined
    found.clauses.push(...orders.clauses)
    found.pricingBindings.push(...orders.pricingBindings)
    found.issues.push(...orders.issues)
  }
  return createClauseScope({ parentScopeId: PARENT_ID, ...found })
})

const PARENT_ID = 'semantic-gameplay-block-parent-1'
const CLAUSE_ID = 'semantic-gameplay-block-clause-'

/** A long message has thousands of blocks, so their orders are added to one list. */
interface OrdersOfBlocks {
  readonly clauses: SemanticClause[]
  readonly pricingBindings: ScopePricingBinding[]
  readonly issues: SemanticScopeIssue[]
}

/** A heading with all that belongs to it. */
interface HeadingBlock extends SourceRange {
  readonly heading: SemanticEvidence
  /** The block has several headings: its clauses keep the plays that they are built with. */
  readonly keepsPlays?: boolean
  /** What the block says, where that is known already. */
  readonly model?: SemanticClauseScope | undefined
}

/** All plays but those that own what stands before them. The first of the message may head what follows it all the same. */
function blockHeadings(message: ClauseMessage): Tokens {
  const [first, second] = gameplayTokens(message)
  const isFollowed = ({ end }: SemanticEvidence): boolean =>
    lyingWithin(selectionTokens(message), end, second?.start ?? message.sourceText.length).length > 0
  return gameplayTokens(message).filter(
    (gameplay) => !isLocallyOwnedPostfixGameplay(gameplay) || (gameplay === first && isFollowed(gameplay)),
  )
}

function atomicBlocks(message: ClauseMessage, headings: Tokens): readonly HeadingBlock[] {
  const starts = headings.map((heading, place) => (place === 0 ? 0 : blockStart(message, heading)))
  return headings.map((heading, place) => ({
    heading,
    start: starts[place] ?? 0,
    end: starts[place + 1] ?? message.sourceText.length,
  }))
}

/** Behind the order before the heading. A 复式 in front of the heading and the mark that parts the two belong to it. */
function blockStart({ sourceText, tokens }: ClauseMessage, heading: SemanticEvidence): number {
  const index = tokenIndex(tokens)
  const previous = index.before(heading.start, ...CORE_KINDS)
  const total = index.before(heading.start, '合计')
  if (total && !lyingWithin(tokens, total.end, heading.start).some(isCore)) return total.end
  if (!previous) return heading.start

  const [prefix] = lyingWithin(systemMarks(tokens), previous.end, heading.start)
  const start = (prefix ?? heading).start
  const mark = sourceText.slice(previous.end, heading.start).search(LAST_MARK)
  return mark < 0 ? start : Math.min(start, previous.end + mark)
}

const systemMarks = oncePer((tokens: Tokens) => tokens.filter(isSystemMark))

const CORE_KINDS = ['号码', '生肖', '属性', '尾数', '金额', '单位'] as const

const isCore = (token: SemanticEvidence): boolean => token.kind === '单位' || isSelectionOrAmount(token)

const LAST_MARK = /[\n。；;][^\n。；;]*$/

/** Blocks whose headings belong together become one. */
function mergedBlocks(
  message: ClauseMessage,
  build: ClauseBuilders,
  blocks: readonly HeadingBlock[],
): readonly HeadingBlock[] {
  const merged: HeadingBlock[] = []
  let rest = blocks
  for (let [first] = rest; first; [first] = rest) {
    const run = titlesOfOnePool(message, rest) ?? repeatedHeadings(message, build, rest) ?? linkedTails(rest)
    merged.push(run?.block ?? first)
    rest = rest.slice(run?.count ?? 1)
  }
  return merged
}

interface MergedRun {
  readonly block: HeadingBlock
  readonly count: number
}

/** The first blocks as one, when there are several. */
function mergedRun(blocks: readonly HeadingBlock[], belongs: (block: HeadingBlock) => boolean): MergedRun | undefined {
  const next = blocks.findIndex((block, place) => place > 0 && !belongs(block))
  const run = next < 0 ? blocks : blocks.slice(0, next)
  const [first] = run
  const last = run.at(-1)
  if (!first || !last || first === last) return undefined
  return { block: { ...first, end: last.end, keepsPlays: true }, count: run.length }
}

/** 复式二中二 三中三01.02.03各10: the titles stand together, and the pool on one side of them. */
function titlesOfOnePool(message: ClauseMessage, blocks: readonly HeadingBlock[]): MergedRun | undefined {
  const [first] = blocks
  if (!first || systemTerms(message).length === 0) return undefined

  const order = tokenIndex(message.tokens).after(first.heading.end, '金额', ...SELECTION_KINDS)
  const run = mergedRun(blocks, ({ heading }) => !order || heading.start < order.end)
  const last = run && blocks[run.count - 1]
  if (!last) return undefined

  const hasSelections = (start: number, end: number): boolean =>
    lyingWithin(selectionTokens(message), start, end).length > 0
  const isOnBothSides = hasSelections(first.start, first.heading.start) && hasSelections(last.heading.end, last.end)
  const isSystem = lyingWithin(systemTerms(message), first.start, last.heading.end).length > 0
  return isSystem && !isOnBothSides ? run : undefined
}

/** The same heading again and again, where the run is one business. */
function repeatedHeadings(
  message: ClauseMessage,
  build: ClauseBuilders,
  blocks: readonly HeadingBlock[],
): MergedRun | undefined {
  const run = mergedRun(blocks.slice(0, 3), ({ heading }) => heading.normalized === blocks[0]?.heading.normalized)
  if (!run || run.count > 2) return undefined

  const { block, count } = run
  // One price for all, or two titles around a pool without one. Long messages have a heading on every line.
  const amountCount = lyingWithin(amountTokens(message), block.start, block.end).length
  if (amountCount > 1) return undefined

  const local = localMessage(message, block)
  const titles = namedTokens(
    local.tokens,
    blocks.slice(0, count).map(({ heading }) => heading.id),
  )
  const model = repeatedFixedHeadingSharedPriceScope(local, build) ?? poolBetweenTitlesScope(local, build, titles)
  return model && { block: { ...block, model }, count }
}

/** 二连尾, then 三连尾 */
function linkedTails(blocks: readonly HeadingBlock[]): MergedRun | undefined {
  const isLinkedTail = ({ heading }: HeadingBlock): boolean => linkedTailCount(heading.normalized) !== undefined
  return blocks[0] && isLinkedTail(blocks[0]) ? mergedRun(blocks, isLinkedTail) : undefined
}

/** The block with all terms that lie in it. */
const localMessage = (message: ClauseMessage, { start, end }: SourceRange): ClauseMessage =>
  cut(message, { start, end }, { terms: lyingWithin(message.terms, start, end) })

/** Whether the heading has selections: behind it, as a rule. */
function hasLocalHeadingSelection({ heading, start, end }: HeadingBlock, message: ClauseMessage): boolean {
  const { sourceText, tokens } = message
  const isOwn = (token: SemanticEvidence): boolean =>
    token.start >= heading.end || (token.kind === '属性' && token.start === heading.start && token.end === heading.end)
  if (lyingWithin(selectionTokens(message), heading.start, end).some(isOwn)) return true

  const { family, selection } = resolveSemanticGameplayCapability(heading.normalized) ?? {}
  const before = lyingWithin(tokens, start, heading.start)
  if (family === 'linked-zodiac') {
    // 鼠牛虎复式二连肖10
    return before.some(({ kind }) => kind === '生肖') && before.some(isSystemMark)
  }
  // 鼠特肖10
  const isClosed = heading.knowledgeIds?.some((id) => id.includes('context-closed'))
  const zodiac = before.findLast(isSelectionToken)
  const amount = lyingWithin(tokens, heading.end, end).find(({ kind }) => kind === '金额')
  if (family !== 'direct-zodiac' || !isClosed || !zodiac || !amount || !isPositiveAmount(amount)) return false

  const kind = soleSelectionKind([zodiac])
  const around = sourceText.slice(zodiac.end, heading.start) + sourceText.slice(heading.end, amount.start)
  return kind !== undefined && selection?.acceptedKinds.includes(kind) === true && around.trim() === ''
}

/** The clauses of a block with a price of their own each; open questions come with them. */
function ordersOfBlock({ message, build, found }: BlockScene, block: HeadingBlock): SemanticClauseScope | undefined {
  const local = localMessage(message, block)
  const model = block.model ?? build.base(local)
  if (model.clauses.length === 0 || unplacedSelections(local, model).length > 0) return undefined

  const orders = adoptNestedModel(model, {
    offset: block.start,
    parentScopeId: PARENT_ID,
    clauseId: (_, place) => `${CLAUSE_ID}${found.clauses.length + place + 1}`,
    bindingId: (id) => id,
  })
  const clauses: SemanticClause[] = []
  const pricingBindings: ScopePricingBinding[] = []
  for (const clause of orders.clauses) {
    const shared = orders.pricingBindings.find((binding) => isPriceOf(binding, clause.clauseId))

    const number = found.pricingBindings.length + pricingBindings.length + 1
    const price = shared && ownPrice(shared, clause, `semantic-gameplay-block-pricing-${number}`)
    if (price) pricingBindings.push(price)
    clauses.push(clauseOfBlock(clause, price, block, message))
  }
  return createClauseScope({ ...orders, clauses, pricingBindings })
}

/** Of a price that several clauses share, each gets all. */
function ownPrice(
  { targetChildClauseIds: _, ...price }: ScopePricingBinding,
  { clauseId }: SemanticClause,
  bindingId: string,
): ScopePricingBinding {
  return { ...price, bindingId, kind: 'local-clause', targetClauseId: clauseId }
}

function clauseOfBlock(
  clause: SemanticClause,
  price: ScopePricingBinding | undefined,
  block: HeadingBlock,
  message: ClauseMessage,
): SemanticClause {
  const { heading, start } = block
  const isOwned = !block.keepsPlays && isOrderOf(heading, clause, price, message)
  const plus = price && openPlus(price, block, message)
  const { residualRelationCandidateTokenIds: candidates = [] } = clause
  const period = boundaryTokensBetween(message.tokens, start, heading.start).find(
    ({ raw, normalized }) => raw.includes('。') || normalized === '.',
  )
  return createClause({
    ...clause,
    evidenceTokenIds: [
      ...clause.evidenceTokenIds,
      ...(isOwned ? [heading.id] : []),
      ...(price ? idsOfPrice(price) : []),
    ],
    gameplayTokenIds: isOwned ? [heading.id] : clause.gameplayTokenIds,
    pricingBindingIds: price ? [price.bindingId] : [],
    ...(plus && { residualRelationCandidateTokenIds: [...candidates, plus.id] }),
    boundaryEvidence: period ? boundaryFromTokens('gameplay-switch-period', [period]) : clause.boundaryEvidence,
    boundaryStrength: clause.clauseId === `${CLAUSE_ID}1` ? clause.boundaryStrength : 'strong',
    contextBindingSource: 'explicit-local',
  })
}

/** Whether the play of the heading takes the selections behind it, and their price. */
function isOrderOf(
  heading: SemanticEvidence,
  { selectionTokenIds }: SemanticClause,
  price: ScopePricingBinding | undefined,
  { tokens }: ClauseMessage,
): boolean {
  const capability = executableCapability(heading.normalized)
  const selections = namedTokens(tokens, selectionTokenIds)
  return (
    capability !== undefined &&
    !isLocallyOwnedPostfixGameplay(heading) &&
    soleSelectionKind(selections) !== undefined &&
    selections.every((selection) => acceptsSelection(capability, selection)) &&
    (!price || allowsBasis(capability, price.basis)) &&
    selections.every(({ start }) => start >= heading.end)
  )
}

/** 特码01各10 + 三中三: a plus between two blocks may yet turn out to join them. */
function openPlus(
  { amountSourceTokenId }: ScopePricingBinding,
  { end }: HeadingBlock,
  { sourceText, tokens }: ClauseMessage,
): SemanticEvidence | undefined {
  const amount = tokenIndex(tokens).withId(amountSourceTokenId)
  if (!amount) return undefined

  const priceEnd = (followingUnit(tokens, amount, end) ?? amount).end
  if (!ONLY_PLUS.test(sourceText.slice(priceEnd, end))) return undefined
  return boundaryTokensBetween(tokens, priceEnd, end).find(({ raw }) => /^[+＋]$/.test(raw.trim()))
}

const ONLY_PLUS = /^[\s+＋]*$/

/** A message whose blocks are built one after the other. */
interface BlockScene {
  readonly message: ClauseMessage
  readonly build: ClauseBuilders
  /** The orders of the blocks that were built before. Ids count on from there. */
  readonly found: OrdersOfBlocks
}
