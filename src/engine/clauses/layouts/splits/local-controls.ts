import { isSelectionToken, type SemanticEvidence } from '../../../evidence/evidence-token'
import { tokenIndex } from '../../../evidence/token-index'
import { isPositiveAmount } from '../../../evidence/token-questions'
import { sole } from '../../../language/lists'
import { isBlank, LINE_BREAK_BUT_LONE_CR, type SourceRange } from '../../../language/source-text'
import { isPricingTerm } from '../../../terms/canonical-term'
import { type ClauseMessage, type ClauseRecogniser, lyingWithin, withTokens } from '../../clause-message'
import {
  createBlockingIssue,
  createOpenClause,
  pricesOf,
  type SemanticClause,
  type SemanticClauseScope,
  type SemanticControlScope,
  withClauses,
} from '../../clause-scope'
import { stretchesBetween } from '../../facts/clause-tokens'
import { controlTokens, positiveAmounts, selectionTokens } from '../../facts/message-facts'
import { isClosedModel } from '../../nested-models'

/** 不要01各10, and 02各5 on the next line: what is cancelled stands apart, the rest goes on. */
export const locallyIsolatedControlScope: ClauseRecogniser = (message, build) => {
  const { tokens } = message
  const controls = controlTokens(message)
  if (controls.length === 0) return undefined

  const stretches = stretchesOf(message)
  const controlled = stretches.filter((stretch) => isControlled(message, stretch))
  const isIsolated = (control: SemanticEvidence): boolean =>
    controlled.some(({ start, end }) => control.start >= start && control.end <= end)
  if (!controls.every(isIsolated)) return undefined

  const governed = new Set(controlled.flatMap(({ start, end }) => lyingWithin(tokens, start, end)))
  const others = tokens.filter((token) => !governed.has(token))
  const rest = withTokens(message, others)
  if (selectionTokens(rest).length === 0 || positiveAmounts(rest).length === 0) return undefined

  const model = build.base(rest)
  const isPricedApart = controls.every((control) => stretches.some(({ ownedBy }) => ownedBy === control))
  const hasPricedOrder = undisputedClauses(model).some((clause) =>
    pricesOf(model, clause).some(({ amount }) => amount > 0),
  )
  return (isPricedApart && hasPricedOrder) || isClosedModel(rest, model)
    ? withControls(message, model, controlled)
    : undefined
}

/** The rest of the message with a clause for each stretch that a control governs. */
function withControls(
  message: ClauseMessage,
  model: SemanticClauseScope,
  controlled: readonly SourceRange[],
): SemanticClauseScope {
  const clauses = controlled.map(({ start, end }, place) => {
    const governed = lyingWithin(message.tokens, start, end)
    return createOpenClause(model, `semantic-controlled-clause-${place + 1}`, { start, end }, governed)
  })
  const controlScopes = clauses.map(
    ({ clauseId, evidenceTokenIds }): SemanticControlScope => ({
      ownership: 'local-explicit-target',
      evidenceTokenIds,
      targetClauseIds: [clauseId],
    }),
  )
  const isCancelled = controlTokens(message).some(({ kind }) => kind === '撤销')
  const issue = createBlockingIssue(
    isCancelled ? 'cancellation-requires-manual-confirmation' : 'unknown-business-surface',
    clauses.flatMap(({ evidenceTokenIds }) => evidenceTokenIds),
    clauses,
  )
  return { ...withClauses(model, clauses, [issue]), controlScopes }
}

/** How far a control may reach. */
interface Stretch extends SourceRange {
  /** The control of a range of numbers that has its own price. */
  readonly ownedBy?: SemanticEvidence
  /** 红波不要 behind a price: from the attribute to the end, all is governed. */
  readonly isNamedSuffix?: boolean
}

function stretchesOf(message: ClauseMessage): readonly Stretch[] {
  const { sourceText } = message
  const suffixStart = namedSuffixStart(message)
  const stretches: readonly Stretch[] =
    suffixStart === undefined
      ? sentencesOf(sourceText)
      : [
          { start: 0, end: suffixStart },
          { start: suffixStart, end: sourceText.length, isNamedSuffix: true },
        ]
  return stretches.flatMap((stretch) => partedAtPricedRange(message, stretch))
}

/** 01各10 红波不要: where an attribute between a price and the first control stands. */
function namedSuffixStart(message: ClauseMessage): number | undefined {
  const [control] = controlTokens(message)
  const price = control && tokenIndex(message.tokens).before(control.start, '金额')
  if (!price) return undefined

  const attribute = lyingWithin(message.tokens, price.end, control.start).find(({ kind }) => kind === '属性')
  if (!attribute) return undefined
  const isNext = lyingWithin(message.tokens, price.end, attribute.start).every(
    ({ kind, raw }) => kind === '单位' || (kind === '噪声' && LIST_MARKS.test(raw)),
  )
  return isNext ? attribute.start : undefined
}

/** 不要01到10各5，11各10: the comma behind the price of a range ends what the control governs. */
function partedAtPricedRange(message: ClauseMessage, stretch: Stretch): readonly Stretch[] {
  const { sourceText } = message
  const control = sole(lyingWithin(controlTokens(message), stretch.start, stretch.end))
  const [from, to, next] = lyingWithin(selectionTokens(message), stretch.start, stretch.end)
  if (!control || !isRefusal(control) || from?.kind !== '号码' || to?.kind !== '号码' || !next) return [stretch]
  if (!isBlank(sourceText.slice(control.end, from.start))) return [stretch]

  const comma = Array.from(sourceText.slice(to.end, next.start).matchAll(/[,，]/g), ({ index }) => to.end + index).find(
    (place) => isPricedRange(message, control, stretch.start, place) && isPriced(message, place + 1, stretch.end),
  )
  return comma === undefined
    ? [stretch]
    : [
        { ...stretch, end: comma, ownedBy: control },
        { start: comma + 1, end: stretch.end },
      ]
}

/** 香港：不要01到10各5 */
function isPricedRange(message: ClauseMessage, control: SemanticEvidence, start: number, end: number): boolean {
  const range = withTokens(message, lyingWithin(message.tokens, start, end))
  const { tokens, terms } = range
  const amount = sole(tokenIndex(tokens).ofKind('金额'))
  const regions = tokenIndex(tokens).ofKind('彩种')
  return (
    tokens.some(({ normalized }) => normalized === 'inclusive-range') &&
    tokens.every(({ kind, raw }) => kind !== '噪声' || COMMAS_AND_COLONS.test(raw)) &&
    tokens
      .filter((token) => token.end <= control.start)
      .every(({ kind, raw }) => kind === '彩种' || (kind === '噪声' && COLONS.test(raw))) &&
    regions.length <= 1 &&
    regions.every((region) => region.end <= control.start) &&
    amount !== undefined &&
    isPositiveAmount(amount) &&
    terms.filter(isPricingTerm).length === 1
  )
}

function isPriced(message: ClauseMessage, start: number, end: number): boolean {
  const order = withTokens(message, lyingWithin(message.tokens, start, end))
  return selectionTokens(order).length > 0 && positiveAmounts(order).length > 0 && order.terms.some(isPricingTerm)
}

/** Whether the stretch has a control, and the control a bet there that it can mean. */
function isControlled(message: ClauseMessage, stretch: Stretch): boolean {
  const { start, end, ownedBy, isNamedSuffix } = stretch
  const controls = lyingWithin(controlTokens(message), start, end)
  const [first] = controls
  if (!first || isNamedSuffix) return first !== undefined

  const tokens = lyingWithin(message.tokens, start, end)
  const opens = tokens
    .filter((token) => token.end <= first.start)
    .every(
      ({ kind, raw }) => (kind === '彩种' && ownedBy === first) || (kind === '噪声' && COMMAS_AND_COLONS.test(raw)),
    )
  return (opens || !controls.some(isRefusal)) && tokens.some(isSelectionToken) && tokens.some(isPositiveAmount)
}

const isRefusal = ({ kind }: SemanticEvidence): boolean => kind === '撤销' || kind === '否定'

const COLONS = /^[\s:：]*$/
const COMMAS_AND_COLONS = /^[\s,，:：]*$/

// What the layouts share that set an unfinished part of a message aside.

/** The stretches between line breaks, full stops and semicolons; empty ones too. */
export const sentencesOf = (text: string): readonly SourceRange[] => stretchesBetween(text, SENTENCE_END)

const SENTENCE_END = new RegExp(`${LINE_BREAK_BUT_LONE_CR}|[。；;]`, 'gu')

/** White space, and marks that part the items of a list. */
export const LIST_MARKS = /^[\s,，、;；。]*$/

/** The linked clauses that no blocking issue concerns. */
export function undisputedClauses({ clauses, issues }: SemanticClauseScope): readonly SemanticClause[] {
  const blocking = issues.filter(({ coreRelationFact }) => coreRelationFact)
  if (blocking.some(({ clauseIds }) => clauseIds.length === 0)) return []

  const disputed = new Set(blocking.flatMap(({ clauseIds }) => clauseIds))
  return clauses.filter(({ relationsLinked, clauseId }) => relationsLinked && !disputed.has(clauseId))
}
