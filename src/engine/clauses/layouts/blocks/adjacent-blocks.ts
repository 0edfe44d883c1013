/*
 * Splits a message at its positive amounts and reads each stretch as a complete order with one
 * play, one list and one price. Reading is all or nothing: a stretch that does not make a block
 * declines the message. Each block is also offered to the atomic reader, whose range is taken over
 * when it finds the same selections and amount. Blocks then become sibling orders, several from
 * one block where the play takes selections one by one.
 */
import { idsOf, isSelectionToken, type SemanticEvidence } from '../../../evidence/evidence-token'
import { isSemanticRoleFreeOpaqueResidual } from '../../../evidence/roles/role-free-residuals'
import { tokenIndex } from '../../../evidence/token-index'
import { spanOf } from '../../../evidence/token-ranges'
import type { GameplayCapability } from '../../../gameplay/capability-rules'
import { executableCapability, validateSemanticCapabilitySelectionCount } from '../../../gameplay/gameplay-capabilities'
import type { SourceRange } from '../../../language/source-text'
import { isPricingTerm } from '../../../terms/canonical-term'
import {
  type ClauseBuilders,
  type ClauseMessage,
  type ClauseRecogniser,
  lyingWithin,
  withTokens,
} from '../../clause-message'
import { sole } from '../../facts/clause-primitives'
import { followingUnit } from '../../facts/clause-tokens'
import { gameplayTokens, positiveAmounts } from '../../facts/message-facts'
import { resolveCapabilityPricingBasis } from '../../facts/pricing-basis'
import { groupedAs } from '../banker-drag/banker-drag-pairs'
import { type SiblingOrder, siblingOrders, soleSelectionKind, sourcesOf } from '../pools/shared-system-pool'
import { resolveCapabilityAtomicGraphScope, usualBasis } from './atomic-order'

/** 三中三01.02.03 10元 二连肖鼠牛20元: blocks side by side, each with its play and its price. */
export const adjacentCapabilityAmountBlocksScope: ClauseRecogniser = (message, build) => {
  // A single price or a single play mention makes no series, so the message is left before any
  // block is read.
  const isSeries = positiveAmounts(message).length > 1 && gameplayTokens(message).length > 1
  if (!isSeries) return undefined

  const blocks = blocksOf(message)
  if (blocks.length === 0) return undefined

  const orders = blocks.flatMap((block) => ordersOfBlock(message, build, block))
  // The group spans from the start of the first order to the end of the last, not the whole
  // message.
  const grouping = { start: orders[0]?.sourceRange.start ?? 0, end: orders.at(-1)?.sourceRange.end ?? 0 }
  const model = siblingOrders('semantic-adjacent-capability', orders, { laterStrength: 'strong', grouping })
  return groupedAs('multi-tier-fixed-groups', model)
}

/** All from the price before to the own one. */
interface Block extends SourceRange {
  readonly tokens: readonly SemanticEvidence[]
  readonly gameplay: SemanticEvidence
  readonly capability: GameplayCapability
  readonly selections: readonly SemanticEvidence[]
  readonly amount: SemanticEvidence
}

/** A block for each price; none when one of them is not a whole order. */
function blocksOf(message: ClauseMessage): readonly Block[] {
  const amounts = positiveAmounts(message)
  // A block starts where the amount before it ends, at 0 for the first. A unit or sign behind a
  // price therefore lies in the next block, and text behind the last price lies in none.
  const blocks = amounts.flatMap((amount, place) => readBlock(message, amount, amounts[place - 1]?.end ?? 0) ?? [])
  return blocks.length === amounts.length ? blocks : []
}

function readBlock(message: ClauseMessage, amount: SemanticEvidence, start: number): Block | undefined {
  const tokens = lyingWithin(message.tokens, start, amount.end)
  // Two plays before one amount leave no sole play, and neither does a stretch such as 04 05 06
  // 20元 behind another price.
  const gameplay = sole(tokens.filter(({ kind }) => kind === '玩法'))
  const capability = executableCapability(gameplay?.normalized)
  const selections = tokens.filter(isSelectionToken)
  if (!gameplay || !capability || !takesList(capability, selections)) return undefined

  // Finds tokens that show the stretch is more than one order. Another amount can still be here,
  // since a zero is no positive amount and starts no block. A preposition ahead of the play, as in
  // 10元各二连肖, belongs to the price before. Noise passes if it is plain punctuation or text without
  // a role.
  const isForeign = (token: SemanticEvidence): boolean => {
    switch (token.kind) {
      case '金额':
        return token !== amount
      case '介词':
        return token.end <= gameplay.start
      case '噪声':
        return !ONLY_MARKS.test(token.raw) && !isSemanticRoleFreeOpaqueResidual(token, message.tokens)
      default:
        return false
    }
  }
  return tokens.some(isForeign)
    ? undefined
    : { start, end: amount.end, tokens, gameplay, capability, selections, amount }
}

const ONLY_MARKS = /^[\s,，、:：;；.。!！?？]*$/

/**
 * Asks whether the selections form one list that the play accepts. An empty or mixed list has no
 * sole kind and fails; a fixed group may not be exceeded, so with a size of three, six numbers are
 * refused instead of being split into two groups.
 */
function takesList(capability: GameplayCapability, selections: readonly SemanticEvidence[]): boolean {
  const { allowedKinds, defaultKind = allowedKinds[0], fixedGroupSize } = capability.grouping
  const kind = soleSelectionKind(selections)
  const isOneGroup = defaultKind !== 'fixed-groups' || !fixedGroupSize || selections.length <= fixedGroupSize
  return (
    isOneGroup &&
    kind !== undefined &&
    capability.selection.acceptedKinds.includes(kind) &&
    validateSemanticCapabilitySelectionCount(capability, selections.length, defaultKind).ok
  )
}

/** One order, or one for each selection where the play takes them one by one. */
function ordersOfBlock(message: ClauseMessage, build: ClauseBuilders, block: Block): readonly SiblingOrder[] {
  const { start, end, tokens, gameplay, capability, selections, amount } = block
  // Narrows tokens and terms to the block but keeps the source text whole, so positions found by
  // the atomic reader still fit the message.
  const own = withTokens({ ...message, terms: lyingWithin(message.terms, start, end) }, tokens)
  const prices = own.terms.filter(isPricingTerm)
  // With no pricing term, or with several, term stays undefined and the price is bound as a
  // contextual amount. The ids of all the terms are kept as evidence in either case.
  const term = sole(prices)
  // The block ends with its amount, so the unit has to be looked up in the whole message.
  const unit = followingUnit(message.tokens, amount, message.sourceText.length)
  // Also searched in the whole message: a region above the first block serves the later ones until
  // a nearer one stands before their play.
  const region = tokenIndex(message.tokens).before(gameplay.start, '彩种')
  const noise = tokens.filter(({ kind }) => kind === '噪声')
  const noiseIds = idsOf(noise)
  const closed = closedRange(own, build, block)

  const { independentSelectionChildrenAllowed, defaultKind } = capability.grouping
  // 特肖鼠牛各10 becomes two orders of 10 each, while 三中三01 02 03 stays one order.
  const areApart = independentSelectionChildrenAllowed && defaultKind === 'single-selection-list'
  const lists = areApart ? selections.map((selection) => [selection]) : [selections]
  // The closed range describes the whole block, so it is used only for a list that holds all its
  // selections. Split lists run from their own selection to the amount. Without a resolved basis
  // the price counts per source group.
  return lists.map((list) => ({
    gameplay,
    selections: list,
    sourceRange: (list.length === selections.length && closed) || { start: spanOf(list).start, end: amount.end },
    evidenceTokenIds: [
      ...idsOf([gameplay, ...list, amount]),
      ...sourcesOf(prices),
      ...idsOf([unit, region]),
      ...noiseIds,
    ],
    ...(noise.length > 0 && { residualRelationCandidateTokenIds: noiseIds }),
    boundaryTokens: noise,
    price: {
      term,
      basis: resolveCapabilityPricingBasis(gameplay, list, usualBasis(capability), false) ?? 'per-source-group',
      amount,
      unit,
      sourceRole: term ? 'canonical-pricing-marker' : 'contextual-terminal-amount',
    },
  }))
}

/** Where the block lies as an order of its own, if it is one. A single selection always reaches to its price. */
function closedRange(own: ClauseMessage, build: ClauseBuilders, block: Block): SourceRange | undefined {
  // Reads the block alone and accepts the result if it has one clause and one price over the very
  // same tokens. Otherwise the caller falls back to the range from the first selection to the
  // amount.
  const { selections, amount } = block
  const model = resolveCapabilityAtomicGraphScope(own, build)
  const clause = model && sole(model.clauses)
  const price = model && sole(model.pricingBindings)
  // The ids are compared as one joined text, so a different order of selections also counts as a
  // different list.
  const isSame =
    clause?.selectionTokenIds.join() === idsOf(selections).join() && price?.amountSourceTokenId === amount.id
  if (!clause || !isSame) return undefined

  const { start, end } = clause.sourceRange
  // In 鼠特肖10元 the one selection reaches to the end of 10. With more selections the end stays as
  // the atomic reader gave it, as in 01 02 03 without the 5 behind it.
  return { start, end: selections.length === 1 ? Math.max(end, amount.end) : end }
}
