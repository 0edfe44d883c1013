/*
 * Turns the result of the message pipeline into an indented plain-text report, one section for
 * each stage. The exported function builds one helper from the text and its tokens and hands it to
 * the line makers that must show written text. Each line maker picks its own part of the result
 * and returns bare lines, and the section helper then adds title and indent. The values are
 * printed as the stages left them, so a contradiction between two stages stays visible.
 */
import type { SemanticEvidence } from '../src/engine/evidence/evidence-token'
import type { SourceRange } from '../src/engine/language/source-text'
import type { SemanticFormalMessagePipelineResult } from '../src/engine/readings/message-pipeline'

/**
 * What each stage made of one message, in the order of the stages; so the first line that is wrong names the stage to
 * mend. Written text stands in 〈 〉.
 */
export function messageStages(text: string, stages: Stages): string {
  const show = showing(text, stages)
  return [
    section('tokens', stages.evidence.map(tokenLine)),
    section('terms', termLines(stages, show)),
    section('clauses', clauseLines(stages, show)),
    section('issues of the clauses', issueLines(stages, show)),
    section('readings', readingLines(stages, show)),
    section('business items', stages.projections.flatMap(itemLines)),
  ].join('\n')
}

type Stages = SemanticFormalMessagePipelineResult

interface Showing {
  stretch(range: SourceRange): string
  tokens(ids: readonly string[]): string
}

/**
 * Ranges are cut straight out of the text, so it has to be the very string that their offsets were
 * measured in.
 */
function showing(text: string, { evidence }: Stages): Showing {
  const byId = new Map(evidence.map((token) => [token.id, token]))
  return {
    stretch: ({ start, end }) => written(text.slice(start, end)),
    // An id without a token does not break the report: t9 would appear as 〈t9, which is no token〉.
    // An empty list joins to an empty string and so becomes 'none'.
    tokens: (ids) => ids.map((id) => written(byId.get(id)?.raw ?? `${id}, which is no token`)).join('') || 'none',
  }
}

/** A stretch of text as these reports show it. */
export const written = (text: string): string => `〈${text.replace(/\r?\n/g, '⏎')}〉`

/**
 * A stage without lines keeps its title, followed by ': none'. Lines that bring two spaces of
 * their own end up six deep, below the line they belong to.
 */
const section = (title: string, lines: readonly string[]): string =>
  [`  ${title}${lines.length ? '' : ': none'}`, ...lines.map((line) => `    ${line}`)].join('\n')

function tokenLine({ kind, normalized, raw, start, end, ...token }: SemanticEvidence): string {
  const coverage = token.coverage && `${token.coverage.classification} (${token.coverage.reason})`
  const role = token.roleHypothesis && `${token.roleHypothesis.role}=${token.roleHypothesis.canonicalValue}`
  // Coverage, role and knowledge ids may all be missing; the filter drops the gaps, and trimEnd
  // below removes the two spaces that would then end the line.
  const notes = [coverage, role, ...(token.knowledgeIds ?? [])].filter(Boolean).join(' ')
  return `${`${start}–${end}`.padEnd(8)}${kind} ${normalized === raw ? '' : normalized}${written(raw)}  ${notes}`.trimEnd()
}

const termLines = ({ canonical }: Stages, show: Showing): string[] =>
  canonical.map(
    ({ concept, canonicalValue, sourceTokenIds }) => `${concept} = ${canonicalValue} ${show.tokens(sourceTokenIds)}`,
  )

function clauseLines({ scope }: Stages, show: Showing): string[] {
  return scope.clauses.flatMap((clause) => {
    const { clauseId, sourceRange, boundaryEvidence, contextBindingSource } = clause
    // A price counts for a clause that it targets directly or lists among its child clauses, so
    // one price can appear under several clauses.
    const prices = scope.pricingBindings.filter(
      (price) => price.targetClauseId === clauseId || price.targetChildClauseIds?.includes(clauseId),
    )
    return [
      `${clauseId} ${show.stretch(sourceRange)}`,
      `  ${clause.relationsLinked ? 'linked' : 'not linked'}, play ${contextBindingSource}, cut by ${boundaryEvidence.kind}`,
      `  play ${show.tokens(clause.gameplayTokenIds)}, selections ${show.tokens(clause.selectionTokenIds)}`,
      ...prices.map(
        ({ amount, basis, kind, sourceRole, amountSourceTokenId }) =>
          `  price ${amount} ${basis} ${show.tokens([amountSourceTokenId])}, ${kind}, ${sourceRole}`,
      ),
      ...(prices.length ? [] : ['  no price']),
    ]
  })
}

const issueLines = ({ scope }: Stages, show: Showing): string[] =>
  scope.issues.map(({ code, coreRelationFact, evidenceTokenIds, clauseIds }) => {
    const weight = coreRelationFact ? 'blocks' : 'only notes'
    // An issue that names no clause joins to an empty string and is therefore shown as one of the
    // whole message.
    return `${code} ${show.tokens(evidenceTokenIds)} ${weight} ${clauseIds.join(', ') || 'the whole message'}`
  })

function readingLines({ constraintPlan }: Stages, show: Showing): string[] {
  const leftovers = constraintPlan.residualDecisions.map(
    ({ clauseId, evidenceTokenIds, classification }) =>
      `leftover ${show.tokens(evidenceTokenIds)} of ${clauseId}: ${classification}`,
  )
  const solutions = constraintPlan.solutions.flatMap((solution) => {
    const { clauseId, state, candidates, failureReasonCode, minimalConfirmation } = solution
    const toConfirm = minimalConfirmation
    return [
      `${clauseId}: ${state}${failureReasonCode ? `, ${failureReasonCode}` : ''}`,
      ...(toConfirm ? [`  to confirm: ${toConfirm.reasonCode} ${show.tokens(toConfirm.evidenceTokenIds)}`] : []),
      ...candidates.map(({ regions, gameplay, groupingKind, pricingBasis, pricingTarget, rejectedBy }) => {
        const reading = [regions.join('+'), gameplay, groupingKind, pricingBasis, pricingTarget].join(' ')
        // Rejection is looked at before the state: even in a closed solution a rejected candidate
        // gets ✗ and its reasons, and ✓ is left for the others.
        if (rejectedBy.length) return `  ✗ ${reading}: ${rejectedBy.join(', ')}`
        return `  ${state === 'closed' ? '✓' : '?'} ${reading}`
      }),
    ]
  })
  // Leftovers come last, after the solutions of all clauses, and name their clause themselves.
  return [...solutions, ...leftovers]
}

function itemLines(projection: Stages['projections'][number]): string[] {
  if (!projection.ok) return [`refused: ${projection.reasonCodes.join(', ')}`]
  // The total is the item's own and is not multiplied here, so 3 × 10 = 30 shows three stored
  // numbers.
  return projection.structure.businessItems.map(
    ({ kind, gameplay, selections, amount, childBusinessCount, totalAmount }) =>
      `${kind} ${gameplay} ${selections.join(' ')}: ${childBusinessCount} × ${amount} = ${totalAmount}`,
  )
}
