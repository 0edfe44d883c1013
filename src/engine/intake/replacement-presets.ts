import { type PastedRange, TIME_OF_DAY } from '../language/source-text'
import { holdsTalk } from '../language/talk'
import { PRICE_VERB } from '../language/written-prices'
import { longestFirst } from '../numbers/surface-order'
import { isBusinessSemanticHeader } from './business-headings'
import { confirmationReplyRanges } from './confirmation-replies'
import { surfaceFinder } from './heading-surfaces'
import { completeReactionRanges, isCompleteEmojiReaction } from './message-metadata'
import { splitWechatMessageEnvelopes, type WechatMessageEnvelope } from './sender-envelopes'
import { type SourceLine, sourceLines } from './source-lines'

/** The version of how texts are replaced; it changes the recognition fingerprint. */
export const TEXT_REPLACEMENT_PRESETS_LOGIC_VERSION = 'text-replacement-presets-v3'

/** What the user wants read in place of what his players write. */
export interface TextReplacementPreset {
  readonly id: string
  readonly source: string
  readonly replacement: string
}

/** One replacement: its place in the pasted text and in the result. */
export interface TextReplacementEdit {
  readonly sourceStart: number
  readonly sourceEnd: number
  readonly targetStart: number
  readonly targetEnd: number
}

export interface TextReplacementNotice {
  readonly presetId: string
  readonly source: string
  readonly replacement: string
  readonly count: number
}

export interface TextReplacementResult {
  readonly text: string
  /** In the order of the text. */
  readonly edits: readonly TextReplacementEdit[]
  /** One for each preset that was used. */
  readonly notices: readonly TextReplacementNotice[]
}

/** Replaces in the messages, never in the heads of their senders. */
export function applyTextReplacementPresets(
  sourceText: string,
  presets: readonly TextReplacementPreset[],
): TextReplacementResult {
  const usablePresets = normalizeTextReplacementPresets(presets).filter((preset) => !isReadAnyway(preset))
  if (usablePresets.length === 0 || sourceText === '') return { text: sourceText, edits: [], notices: [] }

  const replaceSegment = createSegmentReplacement(usablePresets)
  const { text, edits, counts } = replaceSegment(sourceText, fixedRanges(sourceText, replaceSegment))
  const notices = usablePresets.flatMap(({ id, source, replacement }) => {
    const count = counts.get(id)
    return count === undefined ? [] : [{ presetId: id, source, replacement, count }]
  })
  return { text, edits, notices }
}

interface ReplacedText extends Pick<TextReplacementResult, 'text' | 'edits'> {
  /** How often the presets of an id were used. */
  readonly counts: ReadonlyMap<string, number>
}

type SegmentReplacement = (text: string, fixed: readonly PastedRange[]) => ReplacedText

/** Replaces from left to right, the longest source first, and never in what it has written itself. */
function createSegmentReplacement(presets: readonly TextReplacementPreset[]): SegmentReplacement {
  const presetsBySource = new Map(presets.map((preset) => [preset.source, preset]))
  const sourcesAt = surfaceFinder(longestFirst(presetsBySource.keys()))
  const letters = new Set([...presetsBySource.keys()].join(''))
  /** The 旧 of 照旧 names no draw, the 友 of 朋友 no play. But in 买侯50 and 平侍拘50 every word is one of the order. */
  const isPartOfWord = (text: string, place: number, { source }: TextReplacementPreset) =>
    source.length === 1 &&
    [text[place - 1] ?? '', text[place + 1] ?? ''].some(
      (letter) => holdsTalk(letter) && !letters.has(letter) && !PRICE_WORD.test(letter),
    )

  return (text, fixed) => {
    const openText = withFixedText(text, fixed)
    const edits: TextReplacementEdit[] = []
    const counts = new Map<string, number>()
    let result = ''
    let copiedTo = 0
    for (let place = 0; place < text.length; place = Math.max(place + 1, copiedTo)) {
      const [source] = sourcesAt(openText, place)
      const preset = source === undefined ? undefined : presetsBySource.get(source)
      if (!preset || isWrittenOut(openText, place, preset) || isPartOfWord(openText, place, preset)) continue
      if (preset.replacement === ' ' && leadsToPrice(openText, place)) continue

      result += text.slice(copiedTo, place)
      copiedTo = place + preset.source.length
      const targetStart = result.length
      result += preset.replacement
      edits.push({ sourceStart: place, sourceEnd: copiedTo, targetStart, targetEnd: result.length })
      counts.set(preset.id, (counts.get(preset.id) ?? 0) + 1)
    }
    return { text: result + text.slice(copiedTo), edits, counts }
  }
}

/** With 六肖→六肖中特, who writes 六肖中特 himself does not mean 六肖中特中特. */
function isWrittenOut(text: string, place: number, { source, replacement }: TextReplacementPreset): boolean {
  const ahead = replacement.indexOf(source)
  return ahead >= 0 && ahead <= place && text.startsWith(replacement, place - ahead)
}

/** With 井→blank, 05井17井29各10 is a list. But the 井 of 37井20 and 05井10 17井10 leads to a price, and is read without it. */
function leadsToPrice(text: string, place: number): boolean {
  LEADS_TO_PRICE.lastIndex = place
  return LEADS_TO_PRICE.test(text)
}

const LEADS_TO_PRICE =
  /(?<=(?:^|[^\d\s，,、.]|井 ?\d{1,6}[元块]?)[\s，,、]*\d\d? ?)井(?! ?\d+(?: \d\d? ?井 ?\d+){0,48}各)(?= ?(?:\d{1,5}0|\d{0,5}5)[元块]?(?:\s*$|[，,。；;] ?\D|[ ，,]+\d\d? ?井))/muy

/** 12买20 and 平特鸡买100 are read without 买→各, and in 买一个 and 等一下 nothing is priced. */
const isReadAnyway = ({ source, replacement }: TextReplacementPreset): boolean =>
  replacement === '各' && PRICE_WORD.test(source)

const PRICE_WORD = new RegExp(`^${PRICE_VERB}$`, 'u')

/** The text with a line feed for all that must stay, stickers included: no preset reaches over one. */
function withFixedText(text: string, fixed: readonly PastedRange[]): string {
  const units = text.split('')
  for (const { start, end } of [...fixed, ...completeReactionRanges(text)]) units.fill('\n', start, end)
  return units.join('').replace(/[\u2028\u2029]/gu, '\n')
}

/** What no preset may touch besides stickers: heads, emoji, confirmations, words, and what stands before a colon. */
function fixedRanges(sourceText: string, replaceSegment: SegmentReplacement): readonly PastedRange[] {
  const lines = sourceLines(sourceText)
  const envelopes = splitWechatMessageEnvelopes(sourceText)
  const messages = envelopes.filter(({ ownershipReview }) => !ownershipReview)

  const heads = senderHeads(sourceText, lines, messages)
  const headLines = new Set(heads.map(({ line }) => line))
  const linesOfMessages = linesWithinMessages(lines, messages)
  const isOpenFromStart = (line: SourceLine) =>
    linesOfMessages.has(line.line) && !headLines.has(line.line) && beginsWithBusinessHeading(line.raw, replaceSegment)

  const texts = messages.length > 0 ? messages : [{ text: sourceText, sourceStart: 0, sourceEnd: sourceText.length }]
  return [
    ...texts
      .filter(({ text }) => isCompleteEmojiReaction(text))
      .map(({ sourceStart, sourceEnd }) => ({ start: sourceStart, end: sourceEnd })),
    ...heads,
    ...confirmationReplyRanges(envelopes),
    ...wordsThatAreNoNumbers(sourceText, replaceSegment),
    ...lines
      .filter((line) => !isOpenFromStart(line))
      .map(({ raw, start }) => ({ start, end: start + firstColon(raw) + 1 })),
  ]
}

/** With o→0, 1oo is a number, but ok is a word and no 0k. */
function wordsThatAreNoNumbers(sourceText: string, replaceSegment: SegmentReplacement): readonly PastedRange[] {
  const wouldBeHalfNumber = (word: string) => {
    const { text, edits } = replaceSegment(word, [])
    const replaced = edits.reduce((length, { sourceStart, sourceEnd }) => length + sourceEnd - sourceStart, 0)
    return replaced < word.length && /\d/u.test(text)
  }
  return [...sourceText.matchAll(LATIN_WORD)]
    .filter(([word]) => wouldBeHalfNumber(word))
    .map(({ 0: word, index }) => ({ start: index, end: index + word.length }))
}

const LATIN_WORD = /(?<![A-Za-z\d])[A-Za-z]+(?![A-Za-z\d])/gu

interface SenderHead extends PastedRange {
  readonly line: number
}

/** From the name to the message, with the time between them, for a changed time would no longer be one. */
function senderHeads(
  sourceText: string,
  lines: readonly SourceLine[],
  messages: readonly WechatMessageEnvelope[],
): readonly SenderHead[] {
  return messages.flatMap(({ nickname, line, sourceStart }, index) => {
    const headLine = lines[line - 1]
    if (!headLine) return []
    const searchStart = Math.max(headLine.start, messages[index - 1]?.sourceEnd ?? 0)
    const nameStart = sourceText.slice(searchStart, Math.min(sourceStart, headLine.end)).lastIndexOf(nickname)
    return nameStart < 0 ? [] : [{ line, start: searchStart + nameStart, end: sourceStart }]
  })
}

/** The numbers of the lines that lie wholly in one message. */
function linesWithinMessages(
  lines: readonly SourceLine[],
  messages: readonly WechatMessageEnvelope[],
): ReadonlySet<number> {
  const within = new Set<number>()
  let next = 0
  for (const { line, start, end } of lines) {
    while ((messages[next]?.sourceEnd ?? end) < end) next++
    const message = messages[next]
    if (message && message.sourceStart <= start) within.add(line)
  }
  return within
}

/** 特码: 10号20元. It may be a preset that makes it a heading. */
function beginsWithBusinessHeading(line: string, replaceSegment: SegmentReplacement): boolean {
  if (NO_HEADING.test(line)) return false
  const heading = line.slice(0, Math.max(0, firstColon(line)))
  return isBusinessSemanticHeader(heading) || isBusinessSemanticHeader(replaceSegment(heading, []).text)
}

/** 20:15, and the 旧 of 旧：05 above 新：06, which may have been ordered first. Alone it names its draw anyway. */
const NO_HEADING = new RegExp(`^\\s*(?:旧[:：]|${TIME_OF_DAY}(?:[:：][0-5]\\d)?(?=\\s|$))`, 'u')

const firstColon = (line: string): number => line.search(/[:：]/u)

/** The presets among saved rows of any shape, in the order in which they are tried. */
export function normalizeTextReplacementPresets(value: unknown): readonly TextReplacementPreset[] {
  const presets = new Map<string, TextReplacementPreset>()
  for (const row of Array.isArray(value) ? value : []) {
    const preset = usablePreset(row)
    if (preset && !presets.has(preset.source)) presets.set(preset.source, preset)
  }
  return [...presets.values()]
}

function usablePreset(row: unknown): TextReplacementPreset | undefined {
  if (typeof row !== 'object' || !row || !('id' in row && 'source' in row && 'replacement' in row)) return undefined
  const { id, source, replacement } = row
  if (typeof id !== 'string' || typeof source !== 'string' || typeof replacement !== 'string') return undefined
  const isUsable =
    id.trim() !== '' &&
    isValidReplacementText(source) &&
    (isValidReplacementText(replacement) || replacement === ' ') &&
    source !== replacement &&
    !isRetiredTextReplacementPreset(source, replacement)
  return isUsable ? { id, source, replacement } : undefined
}

export function isValidReplacementText(text: string): boolean {
  return text.length >= 1 && text.length <= 100 && text === text.trim() && !/[\r\n]/u.test(text)
}

/** 子 was once read as 鼠; saved rows may still say so. */
export function isRetiredTextReplacementPreset(source: string, replacement: string): boolean {
  return source === '子' && replacement === '鼠'
}
