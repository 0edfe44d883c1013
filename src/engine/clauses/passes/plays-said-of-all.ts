/*
 * Decides when a play reaches beyond the list that it stands at. One part hands the message's
 * title to later clauses of signs that have no play, and leaves the model alone unless that title
 * is a direct zodiac play. The other part looks only at the text around a play word, to tell
 * whether it speaks of all that was ordered.
 */
import type { SemanticEvidence } from '../../evidence/evidence-token'
import { hasSemanticExplicitPerNumberPricingRelation } from '../../evidence/roles/per-number-pricing'
import { executableCapability } from '../../gameplay/gameplay-capabilities'
import { sole } from '../../language/lists'
import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import type { ModelPass } from '../clause-message'
import { createClause, namedTokens, pricesOf, type SemanticClause } from '../clause-scope'
import { onlyGameplay } from '../facts/message-facts'
import { acceptsSelection } from '../facts/selection-rules'

/** 特肖鼠每注牛虎各5: where what stands between tears a list apart, all of its signs are played alike. */
export const playSignsAlike: ModelPass = (message, model) => {
  const { tokens } = message
  const title = onlyGameplay(message)
  const capability = executableCapability(title?.normalized)
  if (!title || capability?.family !== 'direct-zodiac') return model

  // A clause is torn off only if it has no play, exactly one price, and that price counts per
  // selection. Its selections must all stand behind the title and suit it, and its own words must
  // not price each number explicitly.
  const isTornOff = (clause: SemanticClause): boolean =>
    clause.gameplayTokenIds.length === 0 &&
    sole(pricesOf(model, clause))?.basis === 'per-selection' &&
    namedTokens(tokens, clause.selectionTokenIds).every(
      (token) => token.start >= title.end && acceptsSelection(capability, token),
    ) &&
    !hasSemanticExplicitPerNumberPricingRelation(namedTokens(tokens, clause.evidenceTokenIds), false, true)
  const clauses = model.clauses.map((clause) => (isTornOff(clause) ? playedAs(clause, title) : clause))
  return { ...model, clauses }
}

/** 都是平特, 都买特肖, and 玩的是平特 as the last words. But in 都买二中二05 16各20 the play has its own list. */
export function isSaidOfAll({ kind, start, end }: SemanticEvidence, text: string): boolean {
  // A play with 平 that ends the text, but for a few letters or closing brackets, may follow looser
  // words. Seven characters back are enough for one mark and the six characters that LAST_WORDS
  // allows after it.
  const words = /^\P{L}?平[\p{L}）)]{0,5}\s*$/u.test(text.slice(start)) ? LAST_WORDS : SAID_OF_ALL
  return kind === '玩法' && words.test(text.slice(Math.max(0, start - 7), start)) && !OPENS_LIST.test(text.slice(end))
}

const SAID_OF_ALL = /(?:[都拢尽]是?|全是|全部是?)[买打要]?$/u
/**
 * In ，玩的是平特 the comma and the three characters after it match. A line break counts only if
 * something follows it before the play, so a play alone on its line does not pass by this branch.
 * Digits, signs and the negations 不, 别 and 没 rule the words out.
 */
const LAST_WORDS = new RegExp(
  `${SAID_OF_ALL.source}|(?:[，,。；;]|\\n(?=.))[^\\d，,。；;\\n${ZODIAC_TEXT}不别没]{0,6}$`,
  'u',
)
/**
 * A list is one sign, or two numbers of two digits with a single separator: 05 16 is a list, a
 * lone 05 is not.
 */
const OPENS_LIST = new RegExp(`^[ :：]{0,2}(?:[${ZODIAC_TEXT}]|\\d\\d[ .,，、-]\\d\\d)`, 'u')

/**
 * The title joins the evidence as well as the plays, and the binding is marked as inherited
 * because the title stands outside the clause's own words.
 */
const playedAs = (clause: SemanticClause, title: SemanticEvidence): SemanticClause =>
  createClause({
    ...clause,
    gameplayTokenIds: [title.id],
    evidenceTokenIds: [...clause.evidenceTokenIds, title.id],
    contextBindingSource: 'inherited-parent',
  })
