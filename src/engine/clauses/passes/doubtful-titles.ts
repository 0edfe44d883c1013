import { isSelectionToken, SELECTION_KINDS, type SemanticEvidence } from '../../evidence/evidence-token'
import { tokenIndex } from '../../evidence/token-index'
import { namesUnregisteredTitle } from '../../language/residual-business-roles'
import { executableCapability } from '../../terms/pricing-aliases'
import type { ClauseMessage, ModelPass } from '../clause-message'
import {
  amountIdsOf,
  createBlockingIssue,
  createClause,
  createPriceDoubt,
  namedTokens,
  type SemanticClause,
  withIssues,
} from '../clause-scope'
import { isAboveDraw } from '../facts/clause-primitives'
import { gameplayTokens } from '../facts/message-facts'
import { isLocallyOwnedPostfixGameplay } from '../facts/selection-rules'
import { acceptsSelection, isNoise, isPending } from '../layouts/line-local/business-lines'

/** 01 02 03 三中三10 04 05各20: the first number of a group, or the price of the group before the title? */
export const askAboutTitlesBetweenLists: ModelPass = (message, model) => {
  if (!gameplayTokens(message).some((title) => mayCloseOrder(message, title))) return model

  const issues = model.clauses.flatMap((clause, place) => {
    const list = model.clauses[place - 1]
    const isPriceOfList = list?.pricingBindingIds.length === 0 && mayPriceList(message, clause, list)
    if (!isPriceOfList && !TITLES_OF_OTHERS.some((isDoubtful) => isDoubtful(message, clause))) return []
    return [createPriceDoubt(clause)]
  })
  return withIssues(model, issues)
}

/** Whether a title stands behind selections, or right behind a price. Most titles open their order. */
function mayCloseOrder({ tokens }: ClauseMessage, title: SemanticEvidence): boolean {
  const previous = tokenIndex(tokens).before(title.start, ...SELECTION_KINDS, '金额')
  return previous !== undefined && (isSelectionToken(previous) || previous.end === title.start)
}

/**
 * 平3尾5尾各10, 连鼠牛各10, 正码01各10: the word names no play that is known, and yet the numbers of these tails and signs,
 * or 01 as 特码, are hardly meant.
 */
export const askAboutPartsOfTitles: ModelPass = (message, model) => {
  const { sourceText, tokens } = message
  const parts = tokens.filter(
    (token) => isNoise(token) && (/^[平连]$/u.test(token.raw) || isUnknownTitle(message, token)),
  )
  if (parts.length === 0) return model

  const partsByAmount = new Map<string, string>()
  const clauses = model.clauses.map((clause) => {
    const [first] = namedTokens(tokens, clause.selectionTokenIds)
    const part = first && clause.relationsLinked && tokenIndex(parts).before(first.start)
    const isTitled = namedTokens(tokens, clause.gameplayTokenIds).some(({ end }) => part && end > part.start)
    if (!part || isTitled) return clause
    const isNext = BLANKS.test(sourceText.slice(part.end, first.start))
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
    return partIds.length > 0 ? [createBlockingIssue('unknown-business-surface', partIds, [clause.clauseId])] : []
  })
  return withIssues({ ...model, clauses }, issues)
}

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

/** Orders whose title may be that of another order, or the other way round. */
const TITLES_OF_OTHERS = [
  borrowsTitleBehind,
  borrowsTitleAbove,
  borrowsTitleOfNext,
  borrowsClosedTitle,
  leavesTitleBehind,
  standsAroundTitle,
]

function mayPriceList({ sourceText, tokens }: ClauseMessage, clause: SemanticClause, list: SemanticClause): boolean {
  const [title] = namedTokens(tokens, clause.gameplayTokenIds)
  const group = namedTokens(tokens, list.selectionTokenIds)
  const last = group.at(-1)
  if (!title || last?.kind !== '号码' || last.end > title.start || !clause.relationsLinked) return false

  const first = tokenIndex(tokens).after(title.end, '号码')
  return (
    group.length === executableCapability(title.normalized)?.grouping.fixedGroupSize &&
    first !== undefined &&
    // Nobody writes a price as 06.
    !first.raw.startsWith('0') &&
    BLANKS.test(sourceText.slice(last.end, title.start) + sourceText.slice(title.end, first.start))
  )
}

/** 马10，虎平特10: the title stands between 虎 and its price, and may say nothing of 马. */
function borrowsTitleBehind({ tokens }: ClauseMessage, clause: SemanticClause): boolean {
  const [title] = namedTokens(tokens, clause.gameplayTokenIds)
  const last = namedTokens(tokens, clause.selectionTokenIds).at(-1)
  if (!title || !last || last.end > title.start || !clause.relationsLinked) return false

  const index = tokenIndex(tokens)
  const owner = index.before(title.start, '金额', ...SELECTION_KINDS)
  const isOfOther = owner !== undefined && owner !== last && isSelectionToken(owner)
  const isPriced = index.after(last.end, '金额', ...SELECTION_KINDS)?.kind === '金额'
  return isOfOther && isPriced && index.after(title.end, '金额', ...SELECTION_KINDS)?.kind === '金额'
}

/** 01.02.03各15元 三中三04.05.06各20: the title touches the next group, and may say nothing of the first. */
function borrowsTitleOfNext({ sourceText, tokens }: ClauseMessage, clause: SemanticClause): boolean {
  const [title] = namedTokens(tokens, clause.gameplayTokenIds)
  const last = namedTokens(tokens, clause.selectionTokenIds).at(-1)
  if (!title || !last || last.end > title.start || !clause.relationsLinked) return false
  // Without it, the numbers before 特码 are played alike.
  if (executableCapability(title.normalized)?.family === 'number-single') return false
  const isBehindPrice = tokenIndex(tokens).before(title.start, '金额', ...SELECTION_KINDS)?.kind === '金额'
  return isBehindPrice && /\d/.test(sourceText.charAt(title.end))
}

/** 05.06特码：02.03各10: the title may name only the numbers behind it. 01 02三中三03 is one group. */
function standsAroundTitle({ tokens }: ClauseMessage, clause: SemanticClause): boolean {
  const selections = namedTokens(tokens, clause.selectionTokenIds)
  const title = selections[0] && tokenIndex(tokens).after(selections[0].end, '玩法')
  const family = executableCapability(title?.normalized)?.family
  const takesAnyCount = family === undefined || family === 'number-single' || family === 'number-list'
  return (
    clause.relationsLinked && title !== undefined && takesAnyCount && selections.some(({ start }) => start >= title.end)
  )
}

/** 特16各10, then 鼠蛇虎每组15三连肖: the title closes the line, and yet 特 rules it. */
function leavesTitleBehind({ sourceText, tokens }: ClauseMessage, clause: SemanticClause): boolean {
  const selections = namedTokens(tokens, clause.selectionTokenIds)
  const price = tokenIndex(tokens).after(selections.at(-1)?.end ?? 0, '金额', ...SELECTION_KINDS)
  const title =
    price?.kind === '金额' &&
    tokenIndex(tokens)
      .startingAt(price.end)
      .find(({ kind }) => kind === '玩法')
  if (!title || !clause.relationsLinked) return false
  const hasOwnTitle =
    tokenIndex(tokens).before(selections[0]?.start ?? 0, '玩法', '金额')?.kind === '玩法' ||
    namedTokens(tokens, clause.gameplayTokenIds).some(({ start }) => start >= title.start)
  if (hasOwnTitle) return false

  const capability = executableCapability(title.normalized)
  return (
    capability !== undefined &&
    PART_END.test(sourceText.slice(title.end)) &&
    selections.every((selection) => acceptsSelection(capability, selection))
  )
}

/** 01.30各5二中二 above 复式三中三07.44.43.34各20: the first title closes its line, and the second line has its own. */
function borrowsTitleAbove({ tokens }: ClauseMessage, clause: SemanticClause): boolean {
  const [title] = namedTokens(tokens, clause.gameplayTokenIds)
  const [first] = namedTokens(tokens, clause.selectionTokenIds)
  if (!title || !first || first.line === title.line) return false
  const isBehindPrice = tokenIndex(tokens)
    .endingAt(title.start)
    .some(({ kind }) => kind === '金额')
  const nearest = tokenIndex(tokens).before(first.start, '玩法')
  return isBehindPrice && nearest !== title && nearest?.line === first.line
}

/** 鼠10平特 牛20, 01.02二中二100 03.04各10: the title stands behind the selections before it, and has its price. */
function borrowsClosedTitle({ tokens }: ClauseMessage, clause: SemanticClause): boolean {
  const [title] = namedTokens(tokens, clause.gameplayTokenIds)
  const [first] = namedTokens(tokens, clause.selectionTokenIds)
  if (!title || !first || first.start <= title.end) return false
  if (isLocallyOwnedPostfixGameplay(title)) return true

  const index = tokenIndex(tokens)
  const price = index.startingAt(title.end).find((token) => token.kind === '金额' || isAboveDraw(token))
  return (
    executableCapability(title.normalized)?.family === 'number-combination' &&
    price !== undefined &&
    price.end < first.start &&
    index.endingAt(title.start).some(isSelectionToken)
  )
}

/** Behind a title that closes its order. */
export const PART_END = /^[ \t\u3000]*(?:$|[,，。；;\r\n])/
const BLANKS = /^[ \t\u3000]*$/
