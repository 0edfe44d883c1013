import { isSelectionToken, SELECTION_KINDS, type SemanticEvidence } from '../../evidence/evidence-token'
import { tokenIndex } from '../../evidence/token-index'
import { isNoise, isPending } from '../../evidence/token-questions'
import { namesUnregisteredTitle } from '../../language/residual-business-roles'
import type { ClauseMessage, ModelPass } from '../clause-message'
import { amountIdsOf, createBlockingIssue, createClause, namedTokens, withIssues } from '../clause-scope'

/**
 * 平3尾5尾各10, 连鼠牛各10, 正码01各10: the word names no play that is known, and yet the numbers of these tails and signs,
 * or 01 as 特码, are hardly meant.
 */
export const askAboutPartsOfTitles: ModelPass = (message, model) => {
  const { sourceText, tokens } = message
  const parts = tokens.filter(
    (token) => isNoise(token) && (isPartOfTitle(sourceText, token) || isUnknownTitle(message, token)),
  )
  if (parts.length === 0) return model

  const partsByAmount = new Map<string, string>()
  const clauses = model.clauses.map((clause) => {
    const [first] = namedTokens(tokens, clause.selectionTokenIds)
    const part = first && clause.relationsLinked && tokenIndex(parts).before(first.start)
    if (!part) return clause
    const isNext = COLON_OR_BLANKS.test(sourceText.slice(part.end, first.start))
    if (!isNext && !isHeadedBy(message, first, part)) return clause

    for (const id of amountIdsOf(model, clause)) partsByAmount.set(id, part.id)
    if (!isNext) return clause
    return createClause({
      ...clause,
      sourceRange: { start: Math.min(part.start, clause.sourceRange.start), end: clause.sourceRange.end },
      evidenceTokenIds: [part.id, ...clause.evidenceTokenIds],
    })
  })
  if (partsByAmount.size === 0) return model

  // What shares its price with such a list is as doubtful.
  const issues = clauses.flatMap((clause) => {
    const partIds = amountIdsOf(model, clause).flatMap((id) => partsByAmount.get(id) ?? [])
    return partIds.length > 0 ? [createBlockingIssue('unknown-business-surface', partIds, [clause])] : []
  })
  return withIssues({ ...model, clauses }, issues)
}

/** In 复式二三连 the word belongs to the counts before it. */
const isPartOfTitle = (sourceText: string, { raw, start }: SemanticEvidence): boolean =>
  /^[平连]$/u.test(raw) && !/[2-5二三四五]/u.test(sourceText.charAt(start - 1))

/** In 鼠码各10 and 鼠拖01 the word belongs to the selection before it. */
const isUnknownTitle = ({ tokens }: ClauseMessage, title: SemanticEvidence): boolean =>
  isPending(title) &&
  namesUnregisteredTitle(title.raw) &&
  !tokenIndex(tokens).endingAt(title.start).some(isSelectionToken)

/** 正码 before 01各10 rules the lines below as well, up to the next play; 老彩 does, up to the next draw. */
function isHeadedBy(message: ClauseMessage, first: SemanticEvidence, title: SemanticEvidence): boolean {
  const { sourceText, tokens } = message
  if (!isUnknownTitle(message, title)) return false
  const ruled = tokenIndex(tokens).after(title.end, ...SELECTION_KINDS)
  const next = tokenIndex(tokens).after(title.end, NAMES_DRAW.test(title.raw) ? '彩种' : '玩法')
  return (
    ruled !== undefined &&
    HEADING_GAP.test(sourceText.slice(title.end, ruled.start)) &&
    (next === undefined || next.start > first.start)
  )
}

const NAMES_DRAW = /[彩盘场区奖开港澳奥]/u
const HEADING_GAP = /^\s*(?:[:：]\s*)?$/

const COLON_OR_BLANKS = /^[ \t\u3000]*[:：]?[ \t\u3000]*$/

/** 1.13.25各10 above 2.14.26各10: as long as the 1 may be played, the list behind it may not be whole. */
export const askAboutOpenLineNumbers: ModelPass = ({ tokens }, model) => {
  const numbers = tokens.filter(({ normalized }) => OPEN_NUMBERS.has(normalized))
  if (numbers.length === 0) return model

  const numberOfLine = new Map(numbers.map(({ line, id }) => [line, id]))
  const issues = model.clauses.flatMap((clause) => {
    const selections = namedTokens(tokens, clause.selectionTokenIds)
    const ids = selections.flatMap(({ line }) => numberOfLine.get(line) ?? [])
    return ids.length > 0 ? [createBlockingIssue('unknown-business-surface', ids, [clause])] : []
  })
  return withIssues(model, issues)
}

/** Of one numbered line alone, and of lines that do not count up: 30. 41. 43各10. */
const OPEN_NUMBERS: ReadonlySet<string> = new Set([
  'fixed-group-list-unproved-price',
  'fixed-group-list-sequence-conflict',
])
