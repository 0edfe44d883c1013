/*
 * Recognises one play, several selections and a price that holds for each of them, and turns every
 * selection into an order of its own. First the parts are gathered and checked against what the
 * play allows; then the text from the first part to the last is searched for unread words, strong
 * breaks and foreign signs. Only a list that passes both and lies in one region becomes orders,
 * which share play, price and region and differ in their selection and the noise before it. The
 * signs that glue the list to its price are found together with the parts, because all the later
 * checks have to excuse them.
 */
import { hasKnowledge, idsOf, type SemanticEvidence, type Tokens } from '../../../evidence/evidence-token'
import { semanticCoverageBlockingTokens } from '../../../evidence/roles/coverage'
import { isSemanticExplicitZodiacPerNumberPricingSurface } from '../../../evidence/roles/per-number-pricing'
import { semanticExplicitPricingConnectorIds } from '../../../evidence/roles/price-connectors'
import {
  isSemanticRoleFreeOpaqueResidual,
  isSemanticSelectionPriceBoundaryCandidate,
} from '../../../evidence/roles/role-free-residuals'
import { projectSemanticCapabilityTailSelections } from '../../../evidence/roles/selection-checks'
import { tokenIndex } from '../../../evidence/token-index'
import { isPending, isPositiveAmount } from '../../../evidence/token-questions'
import { standsAmong } from '../../../evidence/token-ranges'
import { executableCapability } from '../../../gameplay/gameplay-capabilities'
import { semanticClauseBoundaryStrength } from '../../../language/language-ontology'
import { sole } from '../../../language/lists'
import {
  EVERY_LINE_BREAK,
  LAYOUT_SPACE,
  LINE_BREAK,
  rangeAround,
  type SourceRange,
} from '../../../language/source-text'
import type { CanonicalEvidenceTerm } from '../../../terms/canonical-term'
import { type ClauseMessage, type ClauseRecogniser, lyingWithin } from '../../clause-message'
import { pricingTerms } from '../../facts/clause-primitives'
import { boundaryTokensBetween, playsMeant, soleSelectionKind } from '../../facts/clause-tokens'
import { amountTokens, gameplayTokens, isInOneRegion, lastRegion, selectionTokens } from '../../facts/message-facts'
import { collapseLocallyEquivalentPricingTerms } from '../../facts/pricing-basis'
import { acceptsSelection } from '../../facts/selection-rules'
import { ignoredTotals, type SiblingOrder, siblingOrders } from '../sibling-orders'

/** 平特一肖鼠牛虎各10: every selection is an order of its own. */
export const confirmedIndependentSelectionChildrenScope: ClauseRecogniser = (message) => {
  const { tokens } = message
  const list = pricedList(message)
  // The list has to come first, since isWrittenAsOne measures the text by the range and joints
  // found with it.
  if (!list || !isInOneRegion(message) || !isWrittenAsOne(message, list)) return undefined

  const { gameplay, selections, selected, price, amount, unit, core, joints } = list
  // Noise that is still pending is left out, unless it is a joint or a residual without a role;
  // those two are named as evidence.
  const noise = boundaryTokensBetween(tokens, core.start, core.end).filter(
    (token) => !isPending(token) || joints.includes(token) || isSemanticRoleFreeOpaqueResidual(token, tokens),
  )
  // A list may hold thousands, so each order names only the noise around the list and that before its own selection.
  const around = noise.filter(({ start, end }) => start < selected.start || end > selected.end)
  const region = lastRegion(message)
  const priceIds = [...price.sourceTokenIds, ...idsOf([amount, unit])]
  const orders = selections.map((selection, place): SiblingOrder => {
    const { id, start, end } = selection
    // In 鼠，牛 the comma goes to 牛. For the first selection this gap runs from its start to its
    // start and is empty, because the noise in front of it is already in around.
    const before = lyingWithin(noise, selections[place - 1]?.end ?? start, start)
    return {
      gameplay,
      selections: [selection],
      sourceRange: { start, end },
      evidenceTokenIds: [id, gameplay.id, ...priceIds, ...idsOf([...around, ...before, region])],
      residualRelationCandidateTokenIds: idsOf([...around, ...before]),
      boundaryTokens: boundaryTokensBetween(tokens, selections[place - 1]?.end ?? core.start, start),
      price: { term: price, basis: 'per-clause', amount, unit, sourceRole: 'shared-parent-suffix' },
    }
  })
  const model = siblingOrders('semantic-independent-selection', orders, { laterStrength: 'medium' })
  // A play that only its terms tell has no token to name.
  const clauses = model.clauses.map((clause) => ({ ...clause, gameplayTokenIds: idsOf(gameplayTokens(message)) }))
  // A total such as 共15 is reported as an issue and is not compared with the amounts here.
  return { ...model, clauses, issues: ignoredTotals(tokenIndex(tokens).ofKind('合计')) }
}

/** Selections under one play that takes each of them for itself, and the price that all have. */
interface PricedList {
  /**
   * May be a copy of another token that carries the play's value, when no play is written.
   */
  readonly gameplay: SemanticEvidence
  readonly selections: Tokens
  /** From the first selection to the last. */
  readonly selected: SourceRange
  /**
   * Its canonical value is per-selection; pricedList lets no other through.
   */
  readonly price: CanonicalEvidenceTerm
  readonly amount: SemanticEvidence
  readonly unit: SemanticEvidence | undefined
  /** The whole order. */
  readonly core: SourceRange
  /** What glues the list to its price: "=" or a lone bracket. */
  readonly joints: Tokens
}

/**
 * Finds the parts or gives undefined as soon as one is missing, ambiguous or not allowed. The
 * parts may come in different orders: 特肖各5鼠牛虎 is as good as 特肖鼠牛虎各5.
 */
function pricedList(message: ClauseMessage): PricedList | undefined {
  const { sourceText, tokens } = message
  const gameplay = playOf(message)
  // The only amount must also be positive, so 各0 gives no list.
  const amount = sole(amountTokens(message))
  const capability = executableCapability(gameplay?.normalized)
  if (!gameplay || !amount || !isPositiveAmount(amount)) return undefined
  // The play must allow its selections to stand alone. 特肖 does, but 特码鼠牛各5 is one order with
  // several signs and is left to others.
  if (!capability?.grouping.independentSelectionChildrenAllowed) return undefined

  const selections = projectSemanticCapabilityTailSelections(selectionTokens(message), capability)
  const terms = pricingTerms(message.terms, 0, sourceText.length)
  const price = sole(collapseLocallyEquivalentPricingTerms(terms, tokens, gameplay))
  // A single selection is no list, and one that the play does not take, as 01 in 特肖鼠01各5, refuses
  // them all. Duplicates are not checked: 鼠鼠 gives two orders.
  const isList = selections.length > 1 && selections.every((selection) => acceptsSelection(capability, selection))
  // Without a price word, as in 特肖鼠牛5元, price is undefined and fails the comparison too. 每组5
  // prices a group and is refused as well.
  if (!isList || price?.canonicalValue !== 'per-selection') return undefined
  if (isPricePerNumber(message, selections, price)) return undefined
  // 平特鼠各10牛: nobody has priced the last one.
  if (standsAmong(amount, selections)) return undefined

  const unit = tokenIndex(tokens).after(amount.end, '单位')
  const selected = rangeAround(selections)
  // Reaches around all the parts, whichever comes first. The later checks look only at what lies
  // inside this range.
  const core = rangeAround([gameplay, unit ?? amount, amount, price.sourceRange, selected])
  const joints = jointsOf(tokens, selections, price, amount)
  return { gameplay, selections, selected, price, amount, unit, core, joints }
}

/** The play that is written, or the only one that the words of the message tell. */
function playOf(message: ClauseMessage): SemanticEvidence | undefined {
  const { tokens, terms } = message
  const gameplays = gameplayTokens(message)
  // Written plays win: if there are several, the result is undefined and the terms are not asked.
  if (gameplays.length > 0) return sole(gameplays)

  const told = playsMeant(tokens, terms)
  const [first] = told
  // Several terms may tell the play as long as they agree on its value.
  if (!first || told.some(({ canonicalValue }) => canonicalValue !== first.canonicalValue)) return undefined
  const source = tokens.find(({ id }) => first.sourceTokenIds.includes(id))
  // The copy keeps the id and place of the source token but takes the play's value, which the
  // capability is looked up by.
  return source && { ...source, normalized: first.canonicalValue }
}

/** 鼠牛各号10, 鼠牛各10一个号: the price is meant for each number of a sign. */
const isPricePerNumber = (
  { sourceText, tokens }: ClauseMessage,
  selections: Tokens,
  { sourceRange: { start, end } }: CanonicalEvidenceTerm,
): boolean =>
  soleSelectionKind(selections) === 'zodiac' &&
  (isSemanticExplicitZodiacPerNumberPricingSurface(sourceText.slice(start, end)) ||
    tokenIndex(tokens)
      .ofKind('介词')
      .some(({ raw }) => /[号码数]/.test(raw) && isSemanticExplicitZodiacPerNumberPricingSurface(raw)))

function jointsOf(
  tokens: Tokens,
  selections: Tokens,
  { sourceTokenIds, sourceRange: { start } }: CanonicalEvidenceTerm,
  amount: SemanticEvidence,
): Tokens {
  const connectors = semanticExplicitPricingConnectorIds(tokens, idsOf(selections), sourceTokenIds, amount.id)
  // The stretch between the last selection and the price word, where a lone bracket may stand.
  const gap = lyingWithin(tokens, rangeAround(selections).end, start)
  return [
    ...tokens.filter(({ id }) => connectors.has(id)),
    ...gap.filter((token) => isSemanticSelectionPriceBoundaryCandidate(token)),
  ]
}

// Is it one order?

const isWrittenAsOne = (message: ClauseMessage, list: PricedList): boolean =>
  !hasDoubtfulCore(message, list) && !isParted(message, list) && hasOnlyListSigns(message, list)

/**
 * Only tokens that overlap the core count, so an unread word before or behind the whole order does
 * not refuse it.
 */
function hasDoubtfulCore({ tokens }: ClauseMessage, { core, joints }: PricedList): boolean {
  return semanticCoverageBlockingTokens(tokens).some(
    (token) =>
      token.start < core.end &&
      token.end > core.start &&
      !joints.includes(token) &&
      !isSemanticRoleFreeOpaqueResidual(token, tokens),
  )
}

/** A strong mark parts the list, unless it is a line break that the layout explains. */
function isParted(message: ClauseMessage, list: PricedList): boolean {
  const { core, joints } = list
  const noise = boundaryTokensBetween(message.tokens, core.start, core.end)
  const lineBreaks = noise.filter(({ raw }) => ONE_LINE_BREAK.test(raw))
  // Being explained is not enough: below, the break must also be classified as an approved
  // annotation, or it still parts the list.
  const explained = new Set(breaksBetweenParts(message, list, lineBreaks))
  return noise.some(
    (token) =>
      semanticClauseBoundaryStrength(token.raw) === 'strong' &&
      !joints.includes(token) &&
      !(explained.has(token) && token.coverage?.classification === 'approved-annotation'),
  )
}

type LineBreaks = Tokens

/** The list on a line of its own; under tails, play and price may each have one behind it. */
function breaksBetweenParts({ sourceText }: ClauseMessage, list: PricedList, lineBreaks: LineBreaks): LineBreaks {
  // Breaks between two selections are in neither of the two stretches, so they are never
  // explained.
  const { gameplay, selected, core } = list
  const isTitleBehind = gameplay.start >= selected.end
  const before = lyingWithin(lineBreaks, core.start, selected.start)
  // With compact tails, a break behind the list is explained only if the play stands there as
  // well. 平尾 with its price on a line below the tails is therefore refused.
  const behind = areCompactTails(list) && !isTitleBehind ? [] : lyingWithin(lineBreaks, selected.end, core.end)
  const lineCount =
    countLineBreaks(sourceText.slice(core.start, selected.start)) +
    countLineBreaks(sourceText.slice(selected.end, core.end))
  // One break in total, counted in the source text so that an empty line counts as two. A play
  // above the list or a price below it is accepted, but with both the count is 2 and no break is
  // explained.
  return lineCount === 1 ? [...before, ...behind] : []
}

const isCompactTail = (token: SemanticEvidence): boolean => hasKnowledge(token, 'structure.compact-ping-tail')

/**
 * A single tail without that knowledge makes this false for the whole list.
 */
const areCompactTails = ({ selections }: PricedList): boolean => selections.every(isCompactTail)

/**
 * match gives null where there is no break, hence the fallback to 0.
 */
const countLineBreaks = (text: string): number => text.match(EVERY_LINE_BREAK)?.length ?? 0

/**
 * The whole token must be one break with nothing but layout space around it, so a token holding
 * two breaks does not match.
 */
const ONE_LINE_BREAK = new RegExp(`^${LAYOUT_SPACE}*${LINE_BREAK}${LAYOUT_SPACE}*$`, 'u')

/** No sign that calculates, encloses or ends, and no dash but those that belong to tails or to the price. */
function hasOnlyListSigns({ sourceText, tokens }: ClauseMessage, list: PricedList): boolean {
  const { selections, core, joints } = list
  // Joints become spaces of the same length. An "=" that leads to the price then does not count as
  // foreign, and offsets in the text still fit the source.
  const text = blanked(sourceText.slice(core.start, core.end), core.start, joints)
  if (FOREIGN_SIGN.test(text)) return false

  const noise = boundaryTokensBetween(tokens, core.start, core.end)
  // These dashes are already accounted for by the price or by the tail notation and are blanked
  // before the rest are searched.
  const governed = noise.filter((token) => isPriceDash(token, list) || isTailTopology(token, list))
  // Match positions count from the start of the core, so its start is added to get places in the
  // source.
  const dashes = Array.from(blanked(text, core.start, governed).matchAll(DASH), ({ index }) => core.start + index)
  const areDigits = selections.every(({ kind, normalized }) => kind === '尾数' && /^\d$/.test(normalized))
  const index = tokenIndex(selections)
  // A dash that is left must touch a single-digit tail on both sides: in 2-7 the 2 ends where the
  // dash begins and the 7 starts right behind it. 鼠-牛 fails because signs are no digits, and a
  // text without such dashes passes.
  return dashes.every(
    (offset) => areDigits && index.endingAt(offset).length > 0 && index.startingAt(offset + 1).length > 0,
  )
}

/** 各-10 */
const isPriceDash = (token: SemanticEvidence, { price, amount }: PricedList): boolean =>
  token.start >= price.sourceRange.end && token.end <= amount.start

/** 2尾-3尾 */
const isTailTopology = (token: SemanticEvidence, list: PricedList): boolean =>
  token.normalized === 'role-free-compact-ping-tail-topology' && isCompactTail(token) && areCompactTails(list)

/** The text, which starts at the offset, with spaces in place of the tokens. */
const blanked = (text: string, offset: number, tokens: Tokens): string =>
  tokens.reduce(
    (rest, { start, end }) => rest.slice(0, start - offset) + ' '.repeat(end - start) + rest.slice(end - offset),
    text,
  )

/**
 * It has no g flag, because test would then remember its position from one call to the next.
 */
const FOREIGN_SIGN = /[;；!！?？=＝+＋×✕✖*＊÷/／\\|｜()（）[\]【】{}｛｝<>＜＞《》「」『』~～_]/
/**
 * matchAll needs the g flag and throws a TypeError without it.
 */
const DASH = /[-−－—–]/g
