import { decimalValue } from '../../gameplay/exact-amounts'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { LINE_BREAK_CHARACTER, SENTENCE_OR_LINE_END } from '../../language/source-text'
import {
  createEvidenceToken,
  hasKnowledge,
  isSelectionToken,
  type SemanticEvidence,
  type Tokens,
  withMeaning,
} from '../evidence-token'
import { hasToken } from '../token-index'
import { isBlankNoise, isDrawNumber, isNumberOrAmount } from '../token-questions'
import { placeBeyond } from '../token-ranges'
import { asProvedAmount } from './subtotals'

/** 鼠=10: the sign prices the selection before it. */
export function resolveLocalEqualsPricing(tokens: Tokens): Tokens {
  if (!hasToken(tokens, '噪声', isEqualsSign)) return tokens
  const read: SemanticEvidence[] = []
  const amounts = new Map<SemanticEvidence, SemanticEvidence>()

  for (const [place, original] of tokens.entries()) {
    const token = amounts.get(original) ?? original
    const price = isEqualsSign(token) ? priceAround(place, read, tokens) : undefined
    if (!price || calculatesBefore(price, read) || calculatesBehind(price, place, tokens)) {
      read.push(token)
      continue
    }
    read.push(...asPriceMarker(token))
    if (price.amount.kind === '号码') amounts.set(price.amount, asProvedAmount(price.amount))
  }
  return read
}

/** An equals sign; a mark that ends the list before it may stand in the same token: 鼠、=10. */
const isEqualsSign = ({ kind, raw }: SemanticEvidence): boolean => kind === '噪声' && /^[\s.·、]*=\s*$/.test(raw)

interface LocalPrice {
  readonly selection: SemanticEvidence
  readonly amount: SemanticEvidence
}

/** What stands on both sides of the sign, where the one can be the price of the other. */
function priceAround(place: number, read: Tokens, tokens: Tokens): LocalPrice | undefined {
  const sign = tokens[place]
  const selection = sign && pricedBefore(sign, read, read.length, isListEnd)
  const amountPlace = placeBeyond(isBlankNoise, tokens, place + 1)
  const amount = tokens[amountPlace]
  if (!selection || !amount || !mayBePriced(selection) || !mayBePrice(amount)) return undefined
  return beginsNumberList(amountPlace, tokens) ? undefined : { selection, amount }
}

const mayBePriced = (token: SemanticEvidence): boolean =>
  isSelectionToken(token) && (token.kind !== '号码' || isDrawNumber(token))

const mayBePrice = (token: SemanticEvidence): boolean =>
  isNumberOrAmount(token) &&
  (Number.isFinite(decimalValue(token.normalized)) ||
    hasKnowledge(token, 'ontology.amount.malformed-mixed-operand', 'ontology.amount.invalid-thousands-grouping'))

const ENDS_LIST = new RegExp(`[;；。]|${LINE_BREAK_CHARACTER}`)

/** 特码=02 03: numbers follow the sign, not a price. */
function beginsNumberList(place: number, tokens: Tokens): boolean {
  const joinsNumbers = ({ kind, raw }: SemanticEvidence) => kind === '噪声' && !ENDS_LIST.test(raw)
  return tokens[place]?.kind === '号码' && tokens[placeBeyond(joinsNumbers, tokens, place + 1)]?.kind === '号码'
}

// What a marker prices

type TokenTest = (token: SemanticEvidence) => boolean

const isSurfaceWrapper: TokenTest = (token) => hasKnowledge(token, 'ontology.boundary.selection-surface-wrapper')

/** Marks that may end a list before its price. */
const isListEnd: TokenTest = (token) =>
  isSurfaceWrapper(token) || (token.kind === '噪声' && /^[\s.·、)）\]】]*$/.test(token.raw))

/** Marks that part the orders of a line. */
const isOrderSeparator: TokenTest = (token) =>
  isSurfaceWrapper(token) || (token.kind === '噪声' && /^[\s,，、]*$/.test(token.raw))

/** The token before the marker, or in 鼠平特=10 the selection before the play. */
function pricedBefore(
  marker: SemanticEvidence,
  tokens: Tokens,
  place: number,
  isPassedOver: TokenTest,
): SemanticEvidence | undefined {
  const previousPlace = placeBeyond(isPassedOver, tokens, place - 1, -1)
  const previous = tokens[previousPlace]
  if (previous?.kind !== '玩法' || !resolveSemanticGameplayCapability(previous.normalized)) return previous

  const selection = tokens[placeBeyond(isPassedOver, tokens, previousPlace - 1, -1)]
  const isOnLine = previous.line === marker.line && selection?.line === marker.line
  return selection && isSelectionToken(selection) && isOnLine ? selection : previous
}

/** The selection that the token at the place prices, if it is a price marker. */
function siblingSelection(place: number, tokens: Tokens): SemanticEvidence | undefined {
  const marker = tokens[place]
  if (marker?.kind !== '介词' && marker?.raw !== '=') return undefined
  const selection = pricedBefore(marker, tokens, place, isOrderSeparator)
  return selection && isSelectionToken(selection) ? selection : undefined
}

function endsSibling(place: number, tokens: Tokens): boolean {
  const amount = tokens[place]
  const markerPlace = placeBeyond(isOrderSeparator, tokens, place - 1, -1)
  return amount !== undefined && isNumberOrAmount(amount) && siblingSelection(markerPlace, tokens) !== undefined
}

// Calculations

/** Beside one of these the sign may belong to a sum: 5+鼠=10. */
const isPlain: TokenTest = ({ raw }) => !/[=+*×/÷\-—–]/.test(raw)

/** The marks of 08-14-22=10 and 平特鸡/狗=50 only part the selections. 平特鸡+狗=100 may tell a sum. */
function partsSelections(tokens: Tokens, place: number): boolean {
  const before = tokens[place - 1]
  if (!before || !isSelectionToken(before) || before.kind !== tokens[place + 1]?.kind) return false
  const marks = before.kind === '号码' ? /^\s*[+/\-—–]\s*$/ : /^\s*[/\-—–]\s*$/
  return marks.test(tokens[place]?.raw ?? '')
}

/** 20+10=30 and 40-10=30 are sums told, and no prices. */
function isReckoned({ amount }: LocalPrice, read: Tokens): boolean {
  const isListed: TokenTest = ({ kind, raw }) => kind === '号码' || (kind === '噪声' && !ENDS_LIST.test(raw))
  const list = read.slice(placeBeyond(isListed, read, read.length - 1, -1) + 1)
  const [first = 0, ...others] = list.flatMap(({ kind, normalized }) =>
    kind === '号码' ? [decimalValue(normalized)] : [],
  )
  const rest = others.reduce((sum, number) => sum + number, 0)
  return [first + rest, first - rest, first / rest].includes(decimalValue(amount.normalized))
}

const isStrongBoundary: TokenTest = ({ kind, raw }) =>
  kind === '噪声' && (SENTENCE_OR_LINE_END.test(raw) || raw === '//')

/** Does a sign of calculation stand before the price, with no end of an order between them? */
function calculatesBefore(price: LocalPrice, read: Tokens): boolean {
  const { selection } = price
  const mayPart = !isReckoned(price, read)
  const signPlace = placeBeyond(
    (token, place) => isPlain(token) || (mayPart && partsSelections(read, place)),
    read,
    read.length - 1,
    -1,
  )
  const isParted = (token: SemanticEvidence, at: number): boolean =>
    isStrongBoundary(token) || (token.end <= selection.start && endsSibling(signPlace + at, read))
  return signPlace >= 0 && !read.slice(signPlace).some(isParted)
}

/** The same behind the price, where the next order begins with its selection. */
function calculatesBehind({ amount }: LocalPrice, place: number, tokens: Tokens): boolean {
  const signPlace = placeBeyond((token, at) => isPlain(token) || partsSelections(tokens, at), tokens, place + 1)
  const isParted = (token: SemanticEvidence, at: number): boolean =>
    isStrongBoundary(token) || (siblingSelection(place + 1 + at, tokens)?.start ?? 0) >= amount.end
  return signPlace < tokens.length && !tokens.slice(place + 1, signPlace + 1).some(isParted)
}

// New roles

/** The marker, and before it the mark that ends the list. */
function asPriceMarker(sign: SemanticEvidence): Tokens {
  const signAt = sign.raw.search(/=/)
  const listEnd = sign.raw.slice(0, signAt)
  const isSplit = listEnd.trim() !== ''
  const start = sign.start + signAt

  const marker = withMeaning(
    sign,
    {
      ...(isSplit && { raw: sign.raw.slice(signAt), start }),
      kind: '介词',
      normalized: '各',
      roleHypothesis: { role: 'pricing-basis', canonicalValue: 'per-selection' },
    },
    'pricing.per-selection',
  )
  if (!isSplit) return [marker]
  const id = `${sign.id}-list-terminator`
  return [createEvidenceToken({ ...sign, id, raw: listEnd, normalized: listEnd, end: start }), marker]
}
