/*
 * Turns a sign such as = or 放 behind one whole group of selections into a marker for a price per
 * group, and the number behind it into an amount. A single pass tracks the current play, the end
 * of the last price and the selections so far. At a sign it first asks for the group before it,
 * then for the price behind it, and rewrites both or neither. Replacements wait in a map until the
 * end, so the searches for prices and later markers read the original tokens.
 */
import { decimalValue } from '../../gameplay/exact-amounts'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { inStretches } from '../../language/lists'
import { oncePer } from '../../language/once-per'
import { DECORATION, ONLY_DECORATION } from '../../language/source-text'
import {
  createEvidenceToken,
  isSelectionToken,
  type SemanticEvidence,
  type SemanticEvidenceKind,
  type Tokens,
} from '../evidence-token'
import { tokenIndex } from '../token-index'
import { isPositiveAmount } from '../token-questions'
import { placeBeyond } from '../token-ranges'
import { isSemanticFixedGroupOrdinalConnector } from './coverage'
import { capabilitySelectionKind } from './coverage-diagnostics'
import { isGroupOf } from './selection-checks'
import { asProvedAmount, withRewritten } from './subtotals'

/** 三中三 01 02 03=100: the sign prices the one group. */
export function resolveFixedGroupPostfixPricing(tokens: Tokens, sourceText: string): Tokens {
  if (!tokenIndex(tokens).has('玩法') || !tokens.some(isSign)) return tokens

  const rewritten = new Map<SemanticEvidence, SemanticEvidence>()
  const selections: SemanticEvidence[] = []
  let gameplay: SemanticEvidence | undefined
  let priceEnd = 0

  for (const original of tokens) {
    // The price stands behind its sign, so the loop meets it later and must see it as an amount:
    // in 01 02 03=100元 01 02 03=200 the 100 then moves `priceEnd` instead of joining the
    // selections.
    const token = rewritten.get(original) ?? original
    if (token.kind === '玩法') gameplay = token
    // A unit moves the end only where it touches the price, as 元 does in 100元.
    if (token.kind === '金额' || (token.kind === '单位' && token.start === priceEnd)) priceEnd = token.end
    if (isSelectionToken(token)) selections.push(token)
    if (!gameplay || !isSign(token)) continue

    const group = groupBefore(token, gameplay, priceEnd, selections, sourceText)
    const price = group && priceBehind(token, group.length, tokens, sourceText)
    if (!price) continue
    rewritten.set(original, asGroupMarker(token))
    rewritten.set(price, asProvedAmount(price))
  }
  return withRewritten(tokens, rewritten)
}
/** Does the token say that each group has the price? */
function isPerSourceGroupPricingEvidence(token: SemanticEvidence): boolean {
  const { kind, raw, roleHypothesis, knowledgeIds = [] } = token
  return (
    kind === '介词' &&
    (roleHypothesis?.canonicalValue === 'per-source-group' ||
      knowledgeIds.some((id) => id.includes('per-source-group')) ||
      GROUP_PRICE_SURFACES.has(raw))
  )
}

const GROUP_PRICE_SURFACES: ReadonlySet<string> = new Set(['一组', '每组', '各组', '组各', '按组'])

function asGroupMarker(token: SemanticEvidence): SemanticEvidence {
  const roleHypothesis = { role: 'pricing-basis', canonicalValue: 'per-source-group' } as const
  return createEvidenceToken({ ...token, kind: '介词', normalized: '每组', roleHypothesis })
}

/** What the line selects since the play or the last price, where that is one whole group of one kind. */
function groupBefore(
  sign: SemanticEvidence,
  gameplay: SemanticEvidence,
  priceEnd: number,
  selections: Tokens,
  sourceText: string,
): Tokens | undefined {
  const capability = resolveSemanticGameplayCapability(gameplay.normalized)
  const groupSize = capability?.grouping.fixedGroupSize
  if (capability?.support !== 'executable' || groupSize === undefined) return undefined

  // One more than the group needs shows whether there is too much.
  const group = selections
    .slice(-groupSize - 1)
    .filter(({ start }) => start >= Math.max(gameplay.end, priceEnd))
    .filter(({ end }) => !sourceText.slice(end, sign.start).includes('\n'))
  // A second kind, or a token without one, spoils the group, as in 01 02 鼠.
  const [kind, ...otherKinds] = new Set(group.map((token) => capabilitySelectionKind(token, capability)))
  const isOneKind = kind !== undefined && otherKinds.length === 0 && capability.selection.acceptedKinds.includes(kind)
  // With groups of three, six numbers before the sign leave four after the slice, so there is no
  // group, rather than the last three being priced.
  return group.length === groupSize && isOneKind ? group : undefined
}

/** =, 放 and the ordinals were read as noise. */
const isSign = ({ kind, raw }: SemanticEvidence): boolean =>
  kind === '噪声' && (raw === '=' || raw === '放' || isSemanticFixedGroupOrdinalConnector(raw))

function priceBehind(
  sign: SemanticEvidence,
  groupSize: number,
  tokens: Tokens,
  sourceText: string,
): SemanticEvidence | undefined {
  const amount = tokenIndex(tokensButNoise(tokens)).after(sign.end)
  const value = amount && (amount.kind === '号码' || amount.kind === '金额') ? decimalValue(amount.normalized) : 0
  // Written as a negation so that NaN is turned down along with zero.
  if (!amount || !(value > 0)) return undefined

  // 一5 tells a price only where a price for each group follows; else 5 is the next number.
  const isSmall = isSemanticFixedGroupOrdinalConnector(sign.raw) && value <= 49
  // 03一05 alone gives no price, while 03一100 gets past this test because 100 is above 49. 放05
  // needs no later marker.
  if (isSmall && followingFixedGroupPricingIndex(tokens, tokenIndex(tokens).placeOf(sign) + 1) < 0) return undefined
  if (competesWithFollowingFixedGroupTopology(sourceText, tokens, sign, amount, groupSize)) return undefined
  return amount
}

const tokensButNoise = oncePer((tokens: Tokens) => tokens.filter(({ kind }) => kind !== '噪声'))

// Groups that go on behind the sign

/** The place of the next marker that prices each group, where its amount follows; else -1. */
function followingFixedGroupPricingIndex(tokens: Tokens, startIndex: number): number {
  // A start past the last token becomes infinity, so nothing can follow it and the answer is -1.
  const from = tokens[startIndex]?.start ?? Number.POSITIVE_INFINITY
  const marker = tokenIndex(groupMarkersAndOrderEnds(tokens)).after(from)
  if (!marker || ORDER_ENDS.has(marker.kind)) return -1

  const markerPlace = tokenIndex(tokens).placeOf(marker)
  // Other tokens between the marker and its amount are passed over, but a selection, play or
  // region that comes first means that the marker has no amount here.
  const next = tokens[placeBeyond((token) => !isPositiveAmount(token) && !beginsOrder(token), tokens, markerPlace + 1)]
  return next && isPositiveAmount(next) ? markerPlace : -1
}

const ORDER_ENDS: ReadonlySet<SemanticEvidenceKind> = new Set(['玩法', '彩种', '撤销', '否定', '命令'])

/**
 * Order ends and markers share one list so that whichever comes first decides: a 每组 behind the
 * next play does not count for this one.
 */
const groupMarkersAndOrderEnds = oncePer((tokens: Tokens) =>
  tokens.filter((token) => ORDER_ENDS.has(token.kind) || isPerSourceGroupPricingEvidence(token)),
)

const beginsOrder = (token: SemanticEvidence): boolean =>
  token.kind === '玩法' || token.kind === '彩种' || isSelectionToken(token)

/** 01 02 03一04 05 06每组10: what follows the sign belongs to the next groups. */
function competesWithFollowingFixedGroupTopology(
  sourceText: string,
  tokens: Tokens,
  sign: SemanticEvidence,
  amount: SemanticEvidence,
  groupSize: number,
): boolean {
  if (sign.raw === '=' && amount.kind === '号码') {
    const next = tokenIndex(tokensButNoise(tokens)).after(amount.end)
    // In 03=04/05 the slash carries the list on, so 04 is no price. A mere space is not enough,
    // since the joint needs at least one mark.
    return next?.kind === '号码' && LIST_JOINT.test(sourceText.slice(amount.end, next.start))
  }
  if (!isSemanticFixedGroupOrdinalConnector(sign.raw)) return false
  if (!ONLY_DECORATION.test(sourceText.slice(sign.end, amount.start))) return false

  const amountPlace = tokenIndex(tokens).placeOf(amount)
  const markerPlace = followingFixedGroupPricingIndex(tokens, amountPlace + 1)
  const marker = tokens[markerPlace]
  // Without a marker the place is -1, which holds no token, so nothing competes for the number.
  if (!marker) return false

  // Starts at the amount itself, because it would be the first number of the next group.
  const continuation = tokens.slice(amountPlace, markerPlace).filter(({ end }) => end <= marker.start)
  const numbers = continuation.filter(({ kind }) => kind === '号码').map(({ normalized }) => normalized)
  return (
    continuation.every(({ kind, raw }) => kind === '号码' || (kind === '噪声' && NUMBER_JOINT.test(raw))) &&
    areWholeGroups(numbers, groupSize)
  )
}

const LIST_JOINT = /^\s*[@※◇.、/-]+\s*$/
const NUMBER_JOINT = new RegExp(`^(?:${DECORATION}|[一二])*$`, 'u')

/** As many groups as the numbers fill, none of which holds a number twice. */
export function areWholeGroups(numbers: readonly string[], groupSize: number): boolean {
  // Zero leaves no remainder, so the empty list needs a test of its own. With size 3, 04 05 leaves
  // 2 and fails, while 04 05 06 makes one group.
  return (
    numbers.length > 0 &&
    numbers.length % groupSize === 0 &&
    inStretches(numbers, groupSize).every((group) => isGroupOf('number', group, 'required'))
  )
}
