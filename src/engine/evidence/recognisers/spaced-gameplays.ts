import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { resolveSemanticBusinessTerm } from '../../language/business-vocabulary'
import { rangeOf } from '../../language/late-pattern'
import { mapped } from '../../language/lists'
import type { SourceRange } from '../../language/source-text'
import { HAN_NUMERALS } from '../../numbers/han-numerals'
import { hasKnowledge, type SemanticEvidence } from '../evidence-token'
import type { Findings } from '../findings'
import { CONTROLLED_ZODIAC_ALIAS_CHARACTERS, ZODIACS } from '../lexicon/attribute-words'
import { FRAGMENTED_GAMEPLAY_PATTERN, gameplayValue } from '../lexicon/gameplay-words'
import { execWithLexicalPreflight, matchAllWhen } from '../lexicon/lexical-preflight'
import { LEADING_EACH_MARKER_PATTERN } from '../lexicon/pricing-markers'
import { DRAW_PROVIDER_LABEL, DRAW_PROVIDER_REFERENCE_PATTERN } from '../lexicon/region-words'
import type { Scan } from '../scan-setup'
import { overlaps } from '../scan-text'
import { SYSTEM_WORDS } from './declared-group-counts'
import { followsPriceMarker } from './shared-context'

/** 三 中 三: a play with blanks inside its name. 没关系, 123图库: plain chat. */
export function spacedGameplays(scan: Scan): Partial<Findings> {
  spacedNames(scan)
  drawProviders(scan)
  const annotationRanges = mapped(scan.board.tokens, ({ start, end }) => ({ start, end }))
  markersBehindZodiacLabels(scan)
  return { annotationRanges }
}

function spacedNames(scan: Scan): void {
  const { board, scanText } = scan
  for (const match of matchAllWhen(scanText, scan.hasFragmentedGameplaySurface, FRAGMENTED_GAMEPLAY_PATTERN)) {
    const range = rangeOf(match)
    const name = match[0].replace(/\s+/gu, '')
    const capability = name === match[0] ? undefined : resolveSemanticGameplayCapability(gameplayValue(name))
    if (capability?.support !== 'executable' || beginsWithOtherNumeral(scan, range.start)) continue
    // 05 17各10平码 above 三中三: the first closes its line.
    if (/[\r\n]/u.test(match[0]) && /\d[元块]?$/u.test(scanText.slice(0, match.index))) continue

    const pieces = board.tokens.filter((token) => overlaps(token, [range]))
    if (!pieces.every((token) => isPieceOfName(token, range))) continue
    board.removeWhere((token) => pieces.includes(token))

    const knowledgeId = resolveSemanticBusinessTerm(name, 'gameplay')?.vocabularyId ?? capability.capabilityId
    board.put('玩法', range, gameplayValue(name), [knowledgeId, 'ontology.gameplay.registered-whitespace-span'])
    systemInside(scan, match)
  }
}

/** 各三 中 三, 10二 中 二, 鼠三 中 三, 一百五 above 连肖: the numeral belongs to what stands before it. */
function beginsWithOtherNumeral(scan: Scan, start: number): boolean {
  const { scanText } = scan
  if (!NUMERAL.test(scanText.charAt(start))) return false
  return NUMBER_OR_ZODIAC.test(scanText.charAt(start - 1)) || followsPriceMarker(scan, start)
}

const NUMERAL = new RegExp(`[\\d${HAN_NUMERALS}]`, 'u')
const NUMBER_OR_ZODIAC = new RegExp(`[\\d十百千万${ZODIACS}${CONTROLLED_ZODIAC_ALIAS_CHARACTERS}]`, 'u')

/** What an earlier step took for a play of its own, or for the 平 before one. A 平 that has proved its zodiacs stays. */
const isPieceOfName = (token: SemanticEvidence, { start, end }: SourceRange): boolean =>
  token.start >= start &&
  token.end <= end &&
  !hasKnowledge(
    token,
    'structure.compact-ping-zodiac.context-closed',
    'ontology.gameplay.compact-ping-local-price-relation',
  ) &&
  (token.kind === '玩法' || (token.kind === '噪声' && token.normalized === 'ping-linked-prefix'))

/** 三 中 三 复式: the play with all its combinations, told within its name. */
function systemInside({ board }: Scan, { index, 0: name }: RegExpExecArray): void {
  const system = SYSTEM_WORDS.find((word) => name.includes(word))
  if (!system) return
  const start = index + name.indexOf(system)
  board.put('噪声', { start, end: start + system.length }, '复式', [
    'grouping.system-combination',
    'ontology.gameplay.system-mode',
  ])
}

function drawProviders({ board, scanText }: Scan): void {
  const { term, normalizedValue, knowledgeId } = DRAW_PROVIDER_LABEL
  for (const match of matchAllWhen(scanText, scanText.includes(term), DRAW_PROVIDER_REFERENCE_PATTERN)) {
    const range = rangeOf(match)
    board.push('噪声', range, normalizedValue, [knowledgeId])
  }
}

/** 鼠的生肖各10: the marker is 各, though 肖各 is one too. */
function markersBehindZodiacLabels({ board, scanText }: Scan): void {
  const labels = board.tokens.filter(({ normalized }) => normalized === 'zodiac-selection-label')
  for (const label of labels) {
    const behind = scanText.slice(label.end)
    const [marker] = execWithLexicalPreflight(behind.trimStart(), LEADING_EACH_MARKER_PATTERN) ?? []
    if (!marker) continue
    const start = scanText.length - behind.trimStart().length
    board.put('介词', { start, end: start + marker.length }, marker, ['ontology.pricing.per-selection'])
  }
}
