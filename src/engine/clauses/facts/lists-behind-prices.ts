import { hasKnowledge, type SemanticEvidence, type Tokens } from '../../evidence/evidence-token'
import { tokenIndex } from '../../evidence/token-index'
import { ANY_LINE_BREAK } from '../../language/source-text'
import { type ClauseMessage, lyingWithin } from '../clause-message'
import { amountTokens, selectionTokens } from './message-facts'

/**
 * 每个号5元：09 18 27，33各10: of the selections between a price and the next one, those that are its own. They go on as
 * long as they are of one kind and the same separator joins them. In 各5：09 18，27 28，33各10 nobody can tell where they end,
 * and all are given.
 */
export function selectionsBehindPrice(message: ClauseMessage, amount: SemanticEvidence): Tokens {
  const next = tokenIndex(amountTokens(message)).after(amount.end)
  const selections = lyingWithin(selectionTokens(message), amount.end, next?.start ?? message.sourceText.length)
  const separators = selections.map(({ end }, place) =>
    message.sourceText.slice(end, selections[place + 1]?.start ?? end),
  )
  const [own = ''] = separators.map((separator) => separator.trim())

  for (const [place, selection] of selections.entries()) {
    if (place === 0) continue
    const before = separators[place - 1] ?? ''
    const behind = selections[place + 1] && separators[place]?.trim()
    // 各8：46 13 29 40/43各5: the 40 is tied to what follows.
    const isTied = own === '' && before.trim() === '' && TIGHT.test(behind ?? '')
    if (opensOrder(message, selections, place) || ANY_LINE_BREAK.test(before) || isTied) {
      return selections.slice(0, place)
    }
    if (before.trim() !== own) {
      const partsMore = separators.slice(place, -1).some((separator) => separator.trim() === before.trim())
      return partsMore ? selections : selections.slice(0, place)
    }
    // 每个20 above 02 14各10: the line has its price.
    if (isPricedAlone(message, selection, place)) return selection.line > amount.line ? [] : selections.slice(0, place)
  }
  return selections
}

const TIGHT = /^[./／号-]$/u

/** Another kind of selection, or a play or a draw before it. */
function opensOrder({ tokens }: ClauseMessage, selections: Tokens, place: number): boolean {
  const previous = selections[place - 1]
  const selection = selections[place]
  const word = previous && tokenIndex(tokens).after(previous.end, '玩法', '彩种')
  return selection?.kind !== selections[0]?.kind || (word !== undefined && word.start < (selection?.start ?? 0))
}

/** 34=20, or a price behind the second selection, takes a single one out of the row. */
function isPricedAlone({ sourceText, tokens }: ClauseMessage, selection: SemanticEvidence, place: number): boolean {
  const marker = tokenIndex(tokens).after(selection.end, '介词')
  const isPriced = marker !== undefined && sourceText.slice(selection.end, marker.start).trim() === ''
  return isPriced && (place === 1 || hasKnowledge(marker, 'structure.number-amount-pair'))
}
