import type { KnowledgeId } from '../language/knowledge-ids'
import type { EvidenceDraft } from './evidence-token'
import {
  createEvidenceToken,
  cutEvidenceToken,
  type SemanticEvidence,
  type SemanticEvidenceKind,
} from './evidence-token'
import { lineForOffset } from './scan-text'

/*
 * 玩法〈二连肖〉 生肖〈鼠〉 介词 各组〈组〉 金额 10〈1️⃣0️⃣〉
 *
 * Each token is told by its kind and, in 〈 〉, by what the message says. Its value stands between
 * them where it differs, its knowledge ids behind them, where they matter.
 */

/** Tokens in short notation, in the order of the list, without knowledge ids. */
export const told = (tokens: readonly SemanticEvidence[]): string => tokens.map(toldToken).join(' ')

/** What finders would put on the board of a message. */
export const cutFrom = (message: string, drafts: readonly EvidenceDraft[]): readonly SemanticEvidence[] =>
  drafts.map((draft, place) => cutEvidenceToken(message, `evidence-${place + 1}`, draft))

/** The same with the knowledge ids of each token. */
export const toldWithKnowledge = (tokens: readonly SemanticEvidence[]): string =>
  tokens
    .map((token) => toldToken(token) + (token.knowledgeIds?.length ? `{${token.knowledgeIds.join(' ')}}` : ''))
    .join(' ')

const toldToken = ({ kind, raw, normalized }: SemanticEvidence): string =>
  `${kind}${normalized === raw ? '' : ` ${normalized}`}〈${raw}〉`

/**
 * The tokens that a note describes. Without a message they follow one another without a gap, and
 * `textOf` gives the message. With one, each is found in it behind the token before, or else from
 * where that one starts, for tokens may share their text.
 */
export function written(note: string, message?: string): readonly SemanticEvidence[] {
  const tokens: SemanticEvidence[] = []
  const notes = readNotes(note)
  const sourceText = message ?? notes.map(({ raw }) => raw).join('')

  for (const { kind, raw, normalized, knowledgeIds } of notes) {
    const previous = tokens.at(-1)
    const start = placeOf(raw, sourceText, previous)
    const line = lineForOffset(sourceText, start)
    const id = `evidence-${tokens.length + 1}`
    tokens.push(createEvidenceToken({ id, kind, raw, normalized, line, start, end: start + raw.length, knowledgeIds }))
  }
  return tokens
}

/** The message of written tokens. What no token holds is blank. */
export function textOf(tokens: readonly SemanticEvidence[]): string {
  const characters = Array.from({ length: Math.max(0, ...tokens.map(({ end }) => end)) }, () => ' ')
  for (const { raw, start } of tokens) characters.splice(start, raw.length, ...raw.split(''))
  return characters.join('')
}

function placeOf(raw: string, message: string, previous: SemanticEvidence | undefined): number {
  const behind = message.indexOf(raw, previous?.end ?? 0)
  const start = behind < 0 && previous ? message.indexOf(raw, previous.start) : behind
  if (start < 0) throw new Error(`"${message}" does not say "${raw}" there`)
  return start
}

interface TokenNote {
  readonly kind: SemanticEvidenceKind
  readonly raw: string
  readonly normalized: string
  readonly knowledgeIds: readonly KnowledgeId[]
}

function readNotes(note: string): readonly TokenNote[] {
  const notes: TokenNote[] = []
  let end = 0
  for (const match of note.matchAll(TOKEN_NOTE)) {
    const { kind = '', value, raw = '', ids = '' } = match.groups ?? {}
    const knowledgeIds = ids.split(' ').filter((id) => id !== '')
    if (!isKind(kind) || !knowledgeIds.every(isKnowledgeId)) break

    notes.push({ kind, raw, normalized: value ?? raw, knowledgeIds })
    end = match.index + match[0].length
  }
  if (note.slice(end).trim() !== '') throw new Error(`This describes no token: ${note.slice(end)}`)
  return notes
}

// A text may hold 〉 itself: it ends at one that a blank, an id or the end of the note follows.
const TOKEN_NOTE = /\s*(?<kind>[^\s〈]+)(?: (?<value>[^〈]*))?〈(?<raw>.*?)〉(?:\{(?<ids>[^}]*)\})?(?=\s|$)/gsy

const KINDS: ReadonlySet<string> = new Set<SemanticEvidenceKind>([
  ...(['彩种', '玩法', '号码', '生肖', '属性', '尾数', '金额', '单位'] as const),
  ...(['介词', '合计', '期数', '命令', '撤销', '否定', '噪声'] as const),
])

const isKind = (text: string): text is SemanticEvidenceKind => KINDS.has(text)

const isKnowledgeId = (text: string): text is KnowledgeId => /^[a-z][a-z0-9-]*(?:[.:][^\s.:]+)+$/.test(text)
