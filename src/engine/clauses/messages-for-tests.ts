import { SELECTION_KINDS, type SemanticEvidence } from '../evidence/evidence-token'
import { textOf, written } from '../evidence/tokens-for-tests'
import { canonicalizeEvidenceTerms } from '../terms/canonicalize-terms'
import { type ClauseBuilders, type ClauseMessage, clauseMessage } from './clause-message'
import type { SemanticClauseScope } from './clause-scope'

/** A message from the notation of written tokens, with the terms that they give. */
export function messageOf(note: string, text?: string): ClauseMessage {
  const tokens = written(note, text)
  return clauseMessage(text ?? textOf(tokens), tokens, canonicalizeEvidenceTerms(tokens))
}

/*
 * 二连肖: 鼠 牛 = 10 per-clause | ? 三中三: 01 02 | ! missing-amount〈01 02〉 | declared-total-ignored〈共50〉
 *
 * Clauses with play, selections and prices, "?" before one whose relations are open; then the
 * grouping in [ ], then the issues, "!" before one that blocks.
 */

/** What a model says, in short notation. */
export function inShort(message: ClauseMessage, model: SemanticClauseScope): string {
  const rawById = new Map(message.tokens.map(({ id, raw }) => [id, raw]))
  const raws = (ids: readonly string[]): string => ids.map((id) => rawById.get(id) ?? id).join(' ')
  const prices = new Map(model.pricingBindings.map((price) => [price.bindingId, ` = ${price.amount} ${price.basis}`]))

  const clauses = model.clauses.map((clause) => {
    const open = clause.relationsLinked ? '' : '? '
    const play = clause.gameplayTokenIds.length > 0 ? `${raws(clause.gameplayTokenIds)}: ` : ''
    const price = clause.pricingBindingIds.map((id) => prices.get(id) ?? ` = ${id}`).join('')
    return `${open}${play}${raws(clause.selectionTokenIds)}${price}`
  })
  const grouping = model.parentGrouping ? [`[${model.parentGrouping.kind}]`] : []
  const issues = model.issues.map(
    ({ code, coreRelationFact, evidenceTokenIds }) =>
      `${coreRelationFact ? '! ' : ''}${code}〈${raws(evidenceTokenIds)}〉`,
  )
  return [...clauses, ...grouping, ...issues].join(' | ')
}

/** For layouts that build nothing again. */
export const NO_NESTED_BUILDS: ClauseBuilders = nestedBuilds(({ sourceText }) => {
  throw new Error(`Nobody should build "${sourceText}"`)
})

/** Builders that give one answer to every nested build. */
export function nestedBuilds(answer: (message: ClauseMessage) => SemanticClauseScope): ClauseBuilders {
  return { base: answer, internal: answer }
}

/** An answer for nested builds: the whole message as one closed clause, priced by its last amount. */
export function closedClause(message: ClauseMessage): SemanticClauseScope {
  const { sourceText, tokens } = message
  const ids = (holds: (token: SemanticEvidence) => boolean): readonly string[] =>
    tokens.filter(holds).map(({ id }) => id)
  const amount = tokens.findLast(({ kind }) => kind === '金额')
  return {
    parentScopeId: 'nested-parent',
    childScopeIds: ['nested-clause'],
    clauses: [
      {
        clauseId: 'nested-clause',
        parentScopeId: 'nested-parent',
        sourceRange: { start: 0, end: sourceText.length },
        evidenceTokenIds: ids(() => true),
        gameplayTokenIds: ids(({ kind }) => kind === '玩法'),
        selectionTokenIds: ids(({ kind }) => SELECTION_KINDS.has(kind)),
        pricingBindingIds: amount ? ['nested-price'] : [],
        boundaryEvidence: { kind: 'parent-start', tokenIds: [] },
        boundaryStrength: 'weak',
        contextBindingSource: 'explicit-local',
        relationsLinked: true,
      },
    ],
    pricingBindings: amount
      ? [
          {
            bindingId: 'nested-price',
            kind: 'local-clause',
            targetClauseId: 'nested-clause',
            basis: 'per-selection',
            amount: Number(amount.normalized),
            amountSourceTokenId: amount.id,
            sourceRole: 'contextual-terminal-amount',
          },
        ]
      : [],
    issues: [],
  }
}
