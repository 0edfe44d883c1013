/*
 * Turns the business items of each clause that could be projected into orders, and keeps a trace
 * of the closure behind each one. Candidates are built clause by clause, gathered into blocks,
 * sorted by their place in the text and only then numbered within their messages. Numbering has to
 * come last, since it counts the orders as they finally stand.
 */
import { mapped } from '../../language/lists'
import type { SemanticClosureItem } from '../../readings/audit/post-closure-audit'
import { semanticCoreOrderBusinessSignature } from '../../readings/audit/result-signature'
import type {
  NormalizedBusinessItem,
  ProjectedSourceSelectionSemantics,
} from '../../readings/projection/business-structure'
import type { CompletedPrimaryRecognition, SemanticClauseOutcome } from '../recognition-records'
import {
  ordersByMessage,
  type SemanticAmountMarker,
  type SemanticOrder,
  type SemanticOrderMode,
  type SourceSelectionSemantics,
} from '../session-records'

/** Business items to orders, with the places of their clauses and ids for the time being. */

export const SEMANTIC_FORMAL_ORDER_MAPPING_VERSION = 'semantic-formal-order-mapping-v15'

/** An order whose message is known, and where its clause stands. Its own words are still to be found there. */
export interface PlacedOrder extends Omit<SemanticOrder, 'sourceLine' | 'sourceText'> {
  /**
   * The range of the whole clause: several orders from one clause share it.
   */
  readonly sourceStart: number
  readonly sourceEnd: number
  readonly groupId: string
}

export function mapSemanticFormalOrdersWithTrace(result: CompletedPrimaryRecognition): {
  readonly orders: readonly PlacedOrder[]
  /** The closed business of each. */
  readonly trace: readonly SemanticClosureItem[]
} {
  // Orders and trace are both drawn from this one sorted list, so entry n of the trace belongs to
  // order n. Signatures are taken before the numbering.
  const candidates = inSourceOrder(projectedOrders(result))
  return {
    orders: numberedInMessages(candidates.map(({ order }) => order)),
    trace: candidates.map(({ closureId, order }) => ({
      closureId,
      businessSignature: semanticCoreOrderBusinessSignature(order),
    })),
  }
}

/** An order and the closed business that it stands for. */
interface OrderCandidate {
  readonly closureId: string
  readonly order: PlacedOrder
  readonly replicationGroupingId?: string
}

function projectedOrders({ pipeline }: CompletedPrimaryRecognition): readonly OrderCandidate[] {
  // clauseIndex counts failed clauses as well, so ids may have gaps, but each pair of clause and
  // item stays unique.
  return pipeline.clauses.flatMap((clause, clauseIndex) => {
    const { clauseId, projection, replicationGroupingId } = clause
    if (!projection.ok) return []

    return mapped(projection.structure.businessItems, (item, itemIndex) => ({
      closureId: `semantic-closure:${clauseId}:${item.businessItemId}`,
      order: orderOf(`semantic-display-${clauseIndex}-${itemIndex}`, clause, item),
      ...(replicationGroupingId !== undefined && { replicationGroupingId }),
    }))
  })
}

// The order of the orders

/** As they stand in the text; what one order says for several regions stays together. */
function inSourceOrder(candidates: readonly OrderCandidate[]): readonly OrderCandidate[] {
  // A block spans from the earliest start to the latest end of its members, which keep the
  // sequence in which they came. With copies of 01各10 for two regions and 02各20 between them in
  // the list, both copies go first, since their block starts where 01各10 stands.
  const blocks = new Map<string, OrderBlock>()
  for (const candidate of candidates) {
    const { sourceStart: start, sourceEnd: end } = candidate.order
    const key = blockKey(candidate)
    const block = blocks.get(key) ?? { start, end, members: [] }
    block.start = Math.min(block.start, start)
    block.end = Math.max(block.end, end)
    block.members.push(candidate)
    blocks.set(key, block)
  }
  // Blocks with the same start and end, such as two items of one clause, stay in clause and item
  // order because the sort is stable.
  return [...blocks.values()].sort((a, b) => a.start - b.start || a.end - b.end).flatMap(({ members }) => members)
}

interface OrderBlock {
  start: number
  end: number
  readonly members: OrderCandidate[]
}

/**
 * Without a grouping id the order's own id makes a block of one. With it the message is part of
 * the key, so that the same grouping id in two messages does not join their orders.
 */
const blockKey = ({ order, replicationGroupingId }: OrderCandidate): string =>
  replicationGroupingId === undefined ? order.id : JSON.stringify([order.groupId, replicationGroupingId])

/**
 * Counts by message and not by block: three orders of one message become 1/3, 2/3 and 3/3,
 * whatever their regions.
 */
function numberedInMessages(orders: readonly PlacedOrder[]): readonly PlacedOrder[] {
  const messages = ordersByMessage(orders)
  const numbered = new Map<string, number>()
  return orders.map((order) => {
    const groupOrderIndex = (numbered.get(order.groupId) ?? 0) + 1
    numbered.set(order.groupId, groupOrderIndex)
    return { ...order, groupOrderIndex, groupOrderCount: messages.get(order.groupId)?.length ?? 1 }
  })
}

// One order

function orderOf(id: string, clause: SemanticClauseOutcome, item: NormalizedBusinessItem): PlacedOrder {
  const mode = mappedMode(item)
  const amountMarker = mappedAmountMarker(item)
  const semantics = item.sourceSelectionSemantics
  const { selections, bankerSelections, dragSelections } = item
  const { chooseCount, generatedCombinations, generatedCombinationBetTypes } = item
  return {
    id,
    sourceStart: clause.sourceRange.start,
    sourceEnd: clause.sourceRange.end,
    nickname: clause.nickname,
    region: clause.region,
    betType: item.gameplay,
    ...(mode && { mode }),
    selections,
    ...(bankerSelections && { bankerSelections }),
    ...(dragSelections && { dragSelections }),
    ...(chooseCount !== undefined && { combinationSize: chooseCount }),
    combinationCount: item.combinationCount,
    ...(generatedCombinations && { generatedCombinations }),
    ...(generatedCombinationBetTypes && { generatedCombinationBetTypes }),
    amountPerSelection: item.amount,
    ...(amountMarker && { amountMarker }),
    totalAmount: item.totalAmount,
    ...(semantics && { sourceSelectionSemantics: sourceSelectionSemantics(item, semantics) }),
    warnings: [],
    errors: [],
    ruleIds: ['semantic-primary-formal'],
    status: '已识别',
    groupId: clause.sourceMessageGroupId,
    groupOrderIndex: 1,
    groupOrderCount: 1,
  }
}

/**
 * Other kinds get no mode, and the field is then missing from the order.
 */
function mappedMode({ kind }: NormalizedBusinessItem): SemanticOrderMode | undefined {
  if (kind === 'system-combination') return '复式'
  return kind === 'banker-drag' || kind === 'zodiac-banker-drag' ? '胆拖' : undefined
}

/**
 * The kind is asked first: 鼠牛各数10 gets 各数 whatever its pricing basis. A price for the whole order,
 * as in 平尾5尾100, has no marker, 每组10 keeps 每组, and any other basis falls to 各.
 */
function mappedAmountMarker({ kind, sourcePricingBasis }: NormalizedBusinessItem): SemanticAmountMarker | undefined {
  if (kind === 'zodiac-expansion') return '各数'
  if (sourcePricingBasis === 'per-order') return undefined
  return sourcePricingBasis === 'per-source-group' ? '每组' : '各'
}

/**
 * A zodiac selection is called zodiac even where the table below has number for its item, as with
 * 鼠牛各数10. The two pricing flags are set only when true and are otherwise absent.
 */
const sourceSelectionSemantics = (
  item: NormalizedBusinessItem,
  semantics: ProjectedSourceSelectionSemantics,
): SourceSelectionSemantics => ({
  kind: semantics.selectionKind === 'zodiac' ? 'zodiac' : SEMANTICS_KINDS[item.kind],
  sourceSelections: semantics.sourceValues,
  ...(semantics.selectionPools && { selectionPools: semantics.selectionPools }),
  ...(semantics.selectionKind && { sourceSelectionKind: semantics.selectionKind }),
  groupingKind: semantics.groupingKind,
  pricingTarget: pricingTarget(item),
  pricingBasis: semantics.pricingBasis,
  sourceTokenIds: semantics.sourceTokenIds,
  ...(semantics.explicitPerNumberPricing && { explicitPerNumberPricing: true }),
  ...(semantics.controlledPerNumberPricing && { controlledPerNumberPricing: true }),
})

/**
 * The Record type demands an entry for each kind of item, so a new kind does not compile until it
 * is given a meaning here.
 */
const SEMANTICS_KINDS: Readonly<Record<NormalizedBusinessItem['kind'], SourceSelectionSemantics['kind']>> = {
  'attribute-expression': 'attribute-expression',
  'attribute-expansion': 'attribute',
  'fixed-group': 'fixed-group',
  'system-combination': 'system-combination',
  'banker-drag': 'banker-drag',
  'zodiac-banker-drag': 'banker-drag',
  'package-attribute': 'package',
  'tail-selection': 'number',
  'parallel-selection-expansion': 'number',
  'zodiac-expansion': 'number',
  'selection-list': 'number',
}

function pricingTarget({
  kind,
  sourcePricingBasis,
}: NormalizedBusinessItem): SourceSelectionSemantics['pricingTarget'] {
  // Comes before the pricing basis, so a package is priced as one order whatever its basis says.
  if (kind === 'package-attribute') return 'order'
  return sourcePricingBasis === 'per-generated-combination' ? 'generated-combinations' : 'selection-items'
}
