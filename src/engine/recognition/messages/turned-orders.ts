import { overlaps, shares } from '../../evidence/scan-text'
import { placesIn } from '../../language/late-pattern'
import { grouped } from '../../language/lists'
import { oncePer } from '../../language/once-per'
import { masked, type SourceRange } from '../../language/source-text'
import { opensCorrection } from '../../language/talk'
import type { SemanticClauseOutcome, SemanticMessageSegment, TurningRemark } from '../recognition-records'
import { turnedOutcome } from './clause-outcomes'
import { includesBet } from './remarks-on-bets'

/** What turns orders around holds them: those with the bet that it names, else those beside it. */
export function withTurnedOrders(
  outcomes: readonly SemanticClauseOutcome[],
  segments: readonly SemanticMessageSegment[],
): readonly SemanticClauseOutcome[] {
  if (segments.every(({ turningRemarks = [] }) => turningRemarks.length === 0)) return outcomes
  const ofMessages = grouped(outcomes, ({ sourceMessageGroupId }) => sourceMessageGroupId)
  return segments.flatMap((segment) => {
    const ofMessage = ofMessages.get(segment.sourceMessageGroupId) ?? []
    const [{ sourceMessageId } = segment] = ofMessage
    const message = { ...segment, sourceMessageId }
    return (segment.turningRemarks ?? []).reduce((left, remark) => {
      const { orders, asked } = ordersNamed(remark, left, message) ?? ordersBeside(remark, left, message)
      if (!orders.some(({ projection }) => projection.ok)) return left
      const others = left.filter((outcome) => !orders.includes(outcome))
      return [...others, ...asked.map((range) => turnedOutcome(message, range))]
    }, ofMessage)
  })
}

interface TurnedOrders {
  readonly orders: readonly SemanticClauseOutcome[]
  readonly asked: readonly SourceRange[]
}

/** 平特鸡100，05各10，鸡不要了 */
function ordersNamed(
  remark: TurningRemark,
  outcomes: readonly SemanticClauseOutcome[],
  message: SemanticMessageSegment,
): TurnedOrders | undefined {
  const { named = [] } = remark
  const holdsNamed = ({ projection }: SemanticClauseOutcome): boolean =>
    projection.ok &&
    projection.structure.businessItems.some(({ selections }) => named.some((bet) => includesBet(selections, bet)))
  const orders = outcomes.filter(holdsNamed)
  if (orders.length === 0) return undefined

  const placeOf = (outcome: SemanticClauseOutcome): SourceRange => writtenPlace(outcome, message)
  const others = outcomes.filter((outcome) => !orders.includes(outcome)).map(placeOf)
  const words = placesIn(masked(message.text, others), WORD)
  const asked = [
    ...orders.map(placeOf).map((place) => rangeOf([place, ...words.filter((word) => shares(word, place))])),
    remark,
  ]
  const whole = rangeOf(asked)
  return { orders, asked: overlaps(whole, others) ? asked : [whole] }
}

/** 平特鸡100先不写 speaks of the orders on its line. Behind the last order, or on a line of its own, it speaks of the whole message. */
function ordersBeside(
  remark: TurningRemark,
  outcomes: readonly SemanticClauseOutcome[],
  message: SemanticMessageSegment,
): TurnedOrders {
  const { text } = message
  const line = lineAround(text, remark)
  const placeOf = (outcome: SemanticClauseOutcome): SourceRange => writtenPlace(outcome, message)
  const onLine = outcomes.filter((outcome) => shares(placeOf(outcome), line))
  const isOfLine =
    onLine.length > 0 && outcomes.some((outcome) => outcome.projection.ok && placeOf(outcome).start > remark.start)
  if (!isOfLine) return { orders: outcomes, asked: [lineAround(text, { start: 0, end: text.length })] }

  const said = text.slice(line.start, remark.end + 1)
  const correctsAbove = opensCorrection(said) || CORRECTS_ABOVE.test(said)
  const orders = correctsAbove ? outcomes.filter((outcome) => placeOf(outcome).start < line.end) : onLine
  // An order may go on below the line.
  return { orders, asked: [lineAround(text, rangeOf([line, ...orders.map(placeOf)]))] }
}

const rangeOf = (ranges: readonly SourceRange[]): SourceRange => ({
  start: Math.min(...ranges.map(({ start }) => start)),
  end: Math.max(...ranges.map(({ end }) => end)),
})

const WORD = /[^\s，,。；;]+/gu

/** 打错了 平特狗100 and 不要，平特狗100 below 平特鸡100. But 不要平特狗100 speaks of itself. */
const CORRECTS_ABOVE = /^\D*(?:错|改|换|不对|[是就只少])|^\s*(?:不要?|算)了?[\s，,。]/u

/** Where an order stands in its message, without the blanks that talk has left around it. */
const writtenPlace = oncePer(
  ({ sourceRange }: SemanticClauseOutcome, { sourceOffset, analysisText }: SemanticMessageSegment): SourceRange => {
    const start = sourceRange.start - sourceOffset
    const written = analysisText.slice(start, sourceRange.end - sourceOffset)
    return { start: start + written.length - written.trimStart().length, end: start + written.trimEnd().length }
  },
)

/** The whole line, without the blanks around it. */
function lineAround(text: string, { start, end }: SourceRange): SourceRange {
  const above = text.slice(0, start)
  const before = above.slice(Math.max(above.lastIndexOf('\r'), above.lastIndexOf('\n')) + 1).trimStart()
  const behind = /^[^\r\n]*/u.exec(text.slice(end))?.[0].trimEnd() ?? ''
  return { start: start - before.length, end: end + behind.length }
}
