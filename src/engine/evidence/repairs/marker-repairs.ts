import { decimalText, decimalValue } from '../../gameplay/exact-amounts'
import type { KnowledgeId, NoiseCode } from '../../language/knowledge-ids'
import { LatePattern, matchesIn } from '../../language/late-pattern'
import type { SourceRange } from '../../language/source-text'
import { resolveAttributeFromRegistry } from '../../numbers/attribute-registry'
import {
  APPROVED_ANNOTATION,
  createEvidenceToken,
  cutEvidenceToken,
  hasKnowledge,
  type SemanticEvidence,
  type SemanticEvidenceCoverage,
  UNKNOWN_SURFACE,
} from '../evidence-token'
import { hasPositiveValue, matchAt } from '../finders/number-amount-pair'
import { LINKED_ZODIAC_PLAYS } from '../lexicon/gameplay-words'
import { EXPLICIT_PRICING_SIBLING_LEGAL_NUMBER as LEGAL_NUMBER } from '../lexicon/priced-siblings'
import { EACH_MARKER } from '../lexicon/pricing-markers'
import { AMOUNT_TEXT, UNIT_TEXT } from '../lexicon/written-amounts'
import { WHOLE_AMOUNT } from '../recognisers/implied-prices'
import type { SharedContext } from '../recognisers/shared-context'
import { isPositiveAmount } from '../roles/coverage-diagnostics'
import { tokensWithin } from '../roles/fixed-group-topology'
import { placeBeyond, withRewritten } from '../roles/subtotals'
import type { Scan } from '../scan-setup'
import { captured } from '../scan-text'
import { tokenIndex } from '../token-index'
import { withRepairs, withRepairsOf } from '../token-list'
import { isNoise, isPerSelectionMarker } from '../token-questions'

/** 5号20以上各10, 各买10: what beside a marker is none. */
export function markerRepairs(
  tokens: readonly SemanticEvidence[],
  scan: Scan,
  { zodiacAttributeAliasRanges }: Pick<SharedContext, 'zodiacAttributeAliasRanges'>,
): readonly SemanticEvidence[] {
  const { sourceText } = scan
  let repaired = withNumbersBeforeAbove(tokens, scan)
  repaired = withRepairs(repaired, (token) => doorBeforeRegion(token, sourceText) ?? nonTextPlaceholder(token))
  repaired = withPlacedAmounts(repaired)
  return withRepairsOf('属性', repaired, (token) =>
    unregisteredZodiacAlias(token, zodiacAttributeAliasRanges, sourceText),
  )
}

/** 各10元一个号; 连 behind the price of bracketed zodiacs. Pairs behind a classifier are settled by then. */
export function lateMarkerRepairs(tokens: readonly SemanticEvidence[], scan: Scan): readonly SemanticEvidence[] {
  return withLinkedShorts(withPostfixClassifiers(tokens, scan), scan.sourceText)
}

const asNote = (
  token: SemanticEvidence,
  normalized: NoiseCode,
  knowledgeIds: readonly KnowledgeId[],
  coverage = APPROVED_ANNOTATION,
): SemanticEvidence => createEvidenceToken({ ...token, kind: '噪声', normalized, knowledgeIds, coverage })

const nonBusiness = (reason: string): SemanticEvidenceCoverage => ({ classification: 'explicit-non-business', reason })

// Words beside a play

/** 门特新, 门特老: the 门 belongs to the region before it. */
const doorBeforeRegion = (token: SemanticEvidence, sourceText: string): SemanticEvidence | undefined =>
  token.raw === '门' && /^特[新老港]/.test(sourceText.slice(token.end, token.end + 2))
    ? asNote(
        token,
        'contextual-metadata-prefix',
        ['ontology.annotation.contextual-region-gameplay-prefix'],
        nonBusiness('contextual-region-gameplay-prefix'),
      )
    : undefined

/** [图片] */
const nonTextPlaceholder = (token: SemanticEvidence): SemanticEvidence | undefined =>
  isNoise(token) && NON_TEXT_PLACEHOLDER.test(token.raw)
    ? asNote(
        token,
        'registered-non-text-placeholder',
        ['ontology.annotation.non-text-placeholder'],
        nonBusiness('registered-non-text-placeholder'),
      )
    : undefined

const NON_TEXT_PLACEHOLDER = /^[[［](?:图片|视频|语音|文件|表情\/贴纸|表情|贴纸|名片|位置)[\]］]$/

/** 大肖: nobody has registered such signs. The token of the 肖 stays, and this one takes its text in. */
function unregisteredZodiacAlias(
  token: SemanticEvidence,
  aliases: readonly SourceRange[],
  sourceText: string,
): SemanticEvidence | undefined {
  if (sourceText.charAt(token.end) !== '肖') return undefined

  const end = token.end + 1
  const attribute = resolveAttributeFromRegistry(token.normalized)
  if (!attribute.ok || attribute.authorityRef.attributeFamily !== 'source-number-attribute') return undefined
  if (aliases.some((alias) => alias.start === token.start && alias.end >= end)) return undefined

  const normalized = 'unregistered-zodiac-attribute-alias'
  const note = asNote(token, normalized, ['ontology.attribute.zodiac-alias.unregistered'], UNKNOWN_SURFACE)
  return cutEvidenceToken(sourceText, token.id, { ...note, end })
}

// Numbers beside labels and place words

/** 5号20以上各10: two numbers, of which only the first bears its label. */
function withNumbersBeforeAbove(tokens: readonly SemanticEvidence[], { scanText }: Scan): readonly SemanticEvidence[] {
  if (!scanText.includes('以上')) return tokens

  const index = tokenIndex(tokens)
  const tokenOn = ({ start, end }: SourceRange) => index.startingAt(start).find((token) => token.end === end)
  const rewritten = new Map<SemanticEvidence, SemanticEvidence>()
  for (const match of matchesIn(scanText, NUMBERS_BEFORE_ABOVE)) {
    const written = captured(match, 'number')
    const label = tokenOn(captured(match, 'label'))
    const number = tokenOn(written)
    if (!label || !number || !hasKnowledge(number, 'ontology.relation.number-hao-amount')) continue

    const missingDelimiter = 'ontology.boundary.missing-list-delimiter'
    rewritten.set(label, asNote(label, 'number-label', ['ontology.selection.number-label', missingDelimiter]))
    rewritten.set(number, asNumber(number, written.text, missingDelimiter))
  }
  return withRewritten(tokens, rewritten)
}

const NUMBERS_BEFORE_ABOVE = new LatePattern(
  `(?<!\\d)${LEGAL_NUMBER}(?<label>号)(?<number>${LEGAL_NUMBER})号?以上` +
    `(?=\\s*${EACH_MARKER}\\s*(?:买\\s*)?${AMOUNT_TEXT})`,
  'dgu',
)

const asNumber = (token: SemanticEvidence, digits: string, boundary: KnowledgeId): SemanticEvidence =>
  createEvidenceToken({
    ...token,
    kind: '号码',
    normalized: digits.padStart(2, '0'),
    knowledgeIds: ['ontology.selection.number', boundary],
  })

/** 01 02各买10: behind marker and place word the number is the price. */
function withPlacedAmounts(tokens: readonly SemanticEvidence[]): readonly SemanticEvidence[] {
  if (!tokens.some(({ kind }) => kind === '命令')) return tokens

  const index = tokenIndex(tokens)
  const rewritten = new Map<SemanticEvidence, SemanticEvidence>()
  for (const { normalized, start, end } of index.ofKind('命令')) {
    if (normalized !== 'place-order' || !index.endingAt(start).some(isPerSelectionMarker)) continue
    const number = index.startingAt(end).find((token) => token.kind === '号码' && decimalValue(token.raw) > 0)
    if (!number) continue

    const amount = createEvidenceToken({
      ...number,
      kind: '金额',
      normalized: decimalText(decimalValue(number.raw)),
      knowledgeIds: undefined,
    })
    rewritten.set(number, amount)
  }
  return withRewritten(tokens, rewritten)
}

// Words behind a price

/** 各10元一个号 01.02各5: the classifier belongs to the price before it, and a new list begins. */
function withPostfixClassifiers(tokens: readonly SemanticEvidence[], { scanText }: Scan): readonly SemanticEvidence[] {
  if (!tokens.some(({ kind }) => kind === '单位')) return tokens

  const rewritten = new Map<SemanticEvidence, SemanticEvidence>()
  for (const [place, classifier] of tokens.entries()) {
    if (!NUMBER_CLASSIFIERS.has(classifier.raw) || !standsBehindPrice(tokens, place)) continue

    const next = tokens[placeBeyond((token) => isNoise(token) || token.start < classifier.end, tokens, place + 1)]
    const list = next?.kind === '金额' ? matchAt(PRICED_NUMBER_LIST, scanText, classifier.end) : undefined
    if (!next || !list || !hasPositiveValue(captured(list, 'amount').text)) continue
    const first = captured(list, 'first')
    if (next.start !== first.start || next.end !== first.end) continue

    const boundary = 'ontology.boundary.postfix-number-classifier'
    rewritten.set(next, asNumber(next, first.text, boundary))
    rewritten.set(classifier, asNote(classifier, 'postfix-number-classifier', [boundary]))
  }
  return withRewritten(tokens, rewritten)
}

const NUMBER_CLASSIFIERS: ReadonlySet<string> = new Set([
  ...['一个数', '一个数字', '一个号', '一个号码'],
  ...['每号', '每个号', '每个号码'],
])

const PRICED_NUMBER_LIST = new LatePattern(
  `\\s*(?<first>${LEGAL_NUMBER})(?:\\s*[－—–+＋/／.．。、，,·・‧-]\\s*${LEGAL_NUMBER})+\\s*${EACH_MARKER}\\s*` +
    `${WHOLE_AMOUNT}(?:\\s*(?:${UNIT_TEXT}|[#＃]))?(?=\\s*(?:[,，;；。!！?？\\n]|$))`,
  'duy',
)

/** 各10元, with nothing but noise behind it. */
function standsBehindPrice(tokens: readonly SemanticEvidence[], place: number): boolean {
  const start = tokens[place]?.start ?? 0
  const unitPlace = placeBeyond((token) => isNoise(token) || token.end > start, tokens, place - 1, -1)
  const unit = tokens[unitPlace]
  if (unit?.kind !== '单位') return false

  const isOtherThanPrice = (token: SemanticEvidence) => !isPositiveAmount(token) || token.end > unit.start
  const price = tokens[placeBeyond(isOtherThanPrice, tokens, unitPlace - 1, -1)]
  return price !== undefined && tokenIndex(tokens).before(price.start, '介词') !== undefined
}

/** 【鼠牛】【虎兔】各10一组连: the brackets tell how many signs are linked. */
function withLinkedShorts(tokens: readonly SemanticEvidence[], sourceText: string): readonly SemanticEvidence[] {
  const shorts = tokenIndex(tokens)
    .ofKind('噪声')
    .filter((token) => token.raw === '连' && hasKnowledge(token, 'ontology.gameplay.linked-short'))
  if (shorts.length === 0) return tokens

  const index = tokenIndex(tokens)
  const groups = bracketedZodiacs(tokens, sourceText)
  const rewritten = new Map<SemanticEvidence, SemanticEvidence>()
  for (const linked of shorts) {
    const price = index.before(linked.start, '金额')
    if (!price || !isPositiveAmount(price)) continue
    const behindPrice = tokensWithin(tokens, { start: price.end, end: linked.start })
    if (!behindPrice.some(({ kind, normalized }) => kind === '介词' && normalized === '一组')) continue

    const priced = groups.filter(({ end }) => end <= price.start)
    const [first] = priced
    const play = LINKED_ZODIAC_PLAYS.get(first?.size ?? 0)
    if (!play || priced.length < 2 || priced.some(({ size }) => size !== first?.size)) continue

    const gameplay = createEvidenceToken({
      ...linked,
      kind: '玩法',
      normalized: play.gameplay,
      knowledgeIds: ['ontology.gameplay.linked', play.knowledgeId, 'ontology.gameplay.bracketed-group-cardinality'],
      coverage: { classification: 'consumed', reason: 'registered-structural-evidence' },
    })
    rewritten.set(linked, gameplay)
  }
  return withRewritten(tokens, rewritten)
}

/** The groups in 【 】 with the number of their signs, which is 0 where one stands twice. */
function bracketedZodiacs(
  tokens: readonly SemanticEvidence[],
  sourceText: string,
): readonly { readonly end: number; readonly size: number }[] {
  return Array.from(sourceText.matchAll(/【[^【】]+】/g), ({ index, 0: group }) => {
    const end = index + group.length
    const zodiacs = tokensWithin(tokens, { start: index + 1, end: end - 1 }).filter(({ kind }) => kind === '生肖')
    const isDistinct = new Set(zodiacs.map(({ normalized }) => normalized)).size === zodiacs.length
    return { end, size: isDistinct ? zodiacs.length : 0 }
  })
}
