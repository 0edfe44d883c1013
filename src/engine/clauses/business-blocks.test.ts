import { expect, test } from 'vitest'
import { buildSemanticCandidateIR } from '../terms/candidate-ir'
import { buildSemanticBusinessBlockIR, type SemanticBusinessBlockIr } from './business-blocks'
import type { SemanticClauseScope } from './clause-scope'
import { clausesOf } from './passes/clauses-for-tests'
import { publishClauseScope } from './passes/publish-clause-scope'
import { analyseResidualRelations } from './passes/residual-findings'

/** The blocks of written clauses; tokens with an unknown text are kept out of the candidates. */
function blocksOf(notes: readonly string[], members: Partial<SemanticClauseScope> = {}): SemanticBusinessBlockIr {
  const { message, model } = clausesOf(...notes)
  const working = { ...model, ...members }
  const scope = publishClauseScope(message, working, analyseResidualRelations(message, working))
  const known = message.tokens.filter(({ normalized }) => normalized !== '?')
  return buildSemanticBusinessBlockIR(message.tokens, scope, buildSemanticCandidateIR(known, message.terms))
}

test('a clause with all that its tokens may be', () => {
  const { blocks } = blocksOf(['彩种〈新澳〉 玩法〈特码〉 号码〈01〉 号码 ?〈02〉 介词〈各〉 金额〈10〉'])
  expect(blocks).toMatchObject([
    {
      blockId: 'business-block-ir:clause-1',
      clauseId: 'clause-1',
      sourceRange: { start: 0, end: 11 },
      selectionAtoms: [
        {
          atomId: 'selection-atom:clause-1:evidence-3',
          evidenceTokenId: 'evidence-3',
          sourceRange: { start: 4, end: 6 },
          candidates: [{ kind: '号码', value: '01', confidence: 'explicit' }],
        },
      ],
      selectionGroups: [
        {
          groupId: 'selection-group-ir:clause-1',
          atomIds: ['selection-atom:clause-1:evidence-3'],
          kindCandidates: ['single-selection-list', 'fixed-groups'],
        },
      ],
      pricingTargets: [
        {
          pricingTargetId: 'pricing-target:clause-1:price-1',
          bindingId: 'price-1',
          amount: 10,
          basis: 'per-selection',
          targetClauseIds: ['clause-1'],
          evidenceTokenIds: ['evidence-6'],
        },
      ],
      amountCandidateTokenIds: ['evidence-3', 'evidence-6'],
      regionCandidateTokenIds: ['evidence-1'],
      gameplayCandidateTokenIds: ['evidence-2'],
    },
  ])
})

test('a clause whose selections nobody knows has no group', () => {
  const [block] = blocksOf(['号码 ?〈01〉 金额〈10〉']).blocks
  expect(block).toMatchObject({ selectionAtoms: [], selectionGroups: [] })
})

test.each([
  ['噪声〈复式〉{grouping.system-combination}', 'system-combination'],
  ['噪声〈胆〉{selection-role.banker} 噪声〈复式〉{grouping.system-combination}', 'banker-drag'],
])('%s', (marker, kind) => {
  const [block] = blocksOf([`${marker} 号码〈01〉 金额〈10〉`]).blocks
  expect(block?.selectionGroups.map(({ kindCandidates }) => kindCandidates)).toEqual([[kind]])
})

test('a shared price targets each child, and no clause that merely lists it', () => {
  const notes = ['号码〈01〉', '号码〈02〉', '号码〈03〉 金额〈10〉']
  const { model } = clausesOf(...notes)
  const clauses = model.clauses.map((clause) => ({ ...clause, pricingBindingIds: ['price-3'] }))
  const pricingBindings = model.pricingBindings.map((price) => ({
    ...price,
    kind: 'shared-parent' as const,
    targetClauseId: 'parent',
    targetChildClauseIds: ['clause-1', 'clause-2'],
  }))
  const { blocks } = blocksOf(notes, { clauses, pricingBindings })
  expect(blocks.map(({ pricingTargets }) => pricingTargets.map(({ targetClauseIds }) => targetClauseIds))).toEqual([
    [['clause-1', 'clause-2']],
    [['clause-1', 'clause-2']],
    [],
  ])
})
