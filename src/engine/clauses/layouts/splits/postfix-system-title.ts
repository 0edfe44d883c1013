import { tokenIndex } from '../../../evidence/token-index'
import { areDistinct } from '../../../evidence/token-questions'
import { decimalValue, semanticCountedAmountMatches } from '../../../gameplay/exact-amounts'
import { semanticClauseBoundaryStrength } from '../../../language/language-ontology'
import { ANY_LINE_BREAK } from '../../../language/source-text'
import { type ClauseRecogniser, clauseMessage } from '../../clause-message'
import { createClauseScope } from '../../clause-scope'
import { sole } from '../../facts/clause-primitives'
import { onlyGameplay, positiveAmounts, selectionTokens } from '../../facts/message-facts'
import { combinationMultiplicity } from '../../facts/pricing-basis'
import {
  confirmedSharedSystemPoolScope,
  ignoredTotals,
  systemPlay,
  systemTerms,
  termsOf,
} from '../pools/shared-system-pool'

/** 01.02.03.04复式每组10共40, and on the next line 三中三: the title of the pool stands at the end. */
export const singleContentPostfixSystemGameplayScope: ClauseRecogniser = (message, build) => {
  const { sourceText, tokens, terms } = message
  const title = onlyGameplay(message)
  const play = title && systemPlay(title)
  if (!play || systemTerms(message).length === 0) return undefined
  if (tokenIndex(tokens).after(title.end, '号码', '生肖', '属性', '尾数', '金额', '彩种')) return undefined

  const pool = selectionTokens(message).filter(({ end }) => end <= title.start)
  const price = sole(
    termsOf(terms, 'pricing.per-source-group').filter(({ sourceRange }) => sourceRange.end <= title.start),
  )
  const amounts = positiveAmounts(message).filter(({ end }) => end <= title.start)
  const stake = price && amounts.find(({ start }) => start >= price.sourceRange.end)
  const total = amounts.find((amount) => amount !== stake)
  if (pool.length < play.chooseCount || !areDistinct(pool) || !stake || !total || amounts.length !== 2) return undefined

  const count = combinationMultiplicity(pool.length, play.chooseCount)
  const isTotal =
    total.start >= stake.end &&
    count !== undefined &&
    semanticCountedAmountMatches(decimalValue(stake.normalized), count, decimalValue(total.normalized))
  const lines = sourceText
    .slice(0, title.start)
    .split(ANY_LINE_BREAK)
    .filter((line) => line.trim() !== '')
  const isParted = semanticClauseBoundaryStrength(sourceText.slice(total.end, title.start)) === 'strong'
  if (!isTotal || lines.length !== 1 || !isParted) return undefined

  const units = tokenIndex(tokens)
    .startingAt(total.end)
    .filter(({ kind }) => kind === '单位')
  const declared = [total, ...units]
  const order = clauseMessage(
    sourceText,
    tokens.filter((token) => !declared.includes(token)),
    terms,
  )
  const model = confirmedSharedSystemPoolScope(order, build)
  return model && createClauseScope({ ...model, issues: [...model.issues, ...ignoredTotals(declared)] })
}
