import type { PastedRange } from '../../src/engine/language/source-text'
import type { FormalOrder, RecognitionWireResult } from '../../src/engine/orders/wire-records'
import messages from './messages.json'

/** A pasted text and all that a careful bookkeeper makes of it. */
export interface ExpectedMessage {
  readonly id: string
  readonly text: string
  readonly orders: readonly ExpectedOrder[]
  /** Pieces of the text about which the user is asked. */
  readonly pending: readonly string[]
  /** False where a detail is open: worth a look, but no proof. */
  readonly settled: boolean
  readonly tags: readonly string[]
}

export type ExpectedOrder = Pick<
  FormalOrder,
  | ('nickname' | 'region' | 'gameplay' | 'selections' | 'banker' | 'drag')
  | ('combinationCount' | 'amount' | 'totalAmount')
> & { readonly mode: string | null }

export const EXPECTED_MESSAGES: readonly ExpectedMessage[] = messages

/** What the engine's answer has too little, too much or in the wrong place, a line each; nothing when it is exact. */
export function differences(expected: ExpectedMessage, answer: RecognitionWireResult): string[] {
  if ('error' in answer) return [`the engine failed: ${answer.error}`]

  const wanted = expected.orders.map(orderInWords)
  const found = answer.orders.map(orderInWords)
  const missing = without(wanted, found).map((order) => `missing order: ${order}`)
  const wrong = without(found, wanted).map((order) => `wrong order:   ${order}`)
  const misplaced = !missing.length && !wrong.length && wanted.some((order, index) => order !== found[index])
  return [
    ...missing,
    ...wrong,
    ...(misplaced ? [`orders stand in another order than the text: ${found.join('; ')}`] : []),
    ...questionDifferences(expected, answer.pending),
  ]
}

/** 阿芳 新澳门六合彩 三中三 复式 04 16 28 40: 4 × 5 = 20 */
export function orderInWords(order: ExpectedOrder): string {
  const { nickname, region, gameplay, mode, selections, banker, drag, combinationCount, amount, totalAmount } = order
  const play = [nickname, region, gameplay, ...(mode ? [mode] : []), ...selections].join(' ')
  const sides = banker.length || drag.length ? ` (胆 ${banker.join(' ')} 拖 ${drag.join(' ')})` : ''
  return `${play}${sides}: ${combinationCount} × ${amount} = ${totalAmount}`
}

type Question = PastedRange & { readonly sourceText: string }

/** Each piece lies in a question of its own place, and no question is asked without need. */
function questionDifferences({ text, pending }: ExpectedMessage, questions: readonly Question[]): string[] {
  const needed = new Set<Question>()
  const places = new Set<number>()
  const missing = pending.filter((piece) => {
    for (let start = text.indexOf(piece); start >= 0; start = text.indexOf(piece, start + 1)) {
      const around = questions.filter((question) => question.start <= start && start + piece.length <= question.end)
      if (!around.length || places.has(start)) continue
      places.add(start)
      for (const question of around) needed.add(question)
      return false
    }
    return true
  })
  const needless = questions.filter((question) => !needed.has(question) && !STICKER_OR_VOICE.test(question.sourceText))
  return [
    ...missing.map((piece) => `not asked about: 〈${piece}〉`),
    ...needless.map(({ sourceText }) => `asked without need: 〈${sourceText}〉`),
  ]
}

/** Whether these are asked about depends on the chat around them, and either is right. */
const STICKER_OR_VOICE = /^[[［](?:语音|表情|贴纸)[^\]］]*[\]］]$/u

function without(lines: readonly string[], others: readonly string[]): string[] {
  const left = [...others]
  return lines.filter((line) => {
    const place = left.indexOf(line)
    if (place >= 0) left.splice(place, 1)
    return place < 0
  })
}
