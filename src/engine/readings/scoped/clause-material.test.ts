import { expect, test } from 'vitest'
import { told } from '../../evidence/tokens-for-tests'
import { lastMaterial, solved, undecided } from './scoped-for-tests'

const EACH = '介词〈各〉{pricing.per-selection ontology.pricing.per-selection}'

test('a clause takes the region before it, unless its own stands behind it', () => {
  const message = undecided(['~彩种 香港六合彩〈香港〉', `号码〈01〉 ${EACH} 金额〈10〉`])
  expect(told(lastMaterial(message).localEvidence)).toBe('彩种 香港六合彩〈香港〉 号码〈01〉 介词〈各〉 金额〈10〉')

  const clauses = message.clauseScope.clauses.map((clause) => ({
    ...clause,
    boundaryEvidence: { ...clause.boundaryEvidence, kind: 'region-postfix-boundary' as const },
  }))
  const behind = { ...message, clauseScope: { ...message.clauseScope, clauses } }
  expect(lastMaterial(behind).inheritedTokenIds).toEqual([])
})

test('play and price for several groups reach each of them', () => {
  const { localEvidence, gateEvidence } = lastMaterial(solved('三连肖 鼠牛虎，兔龙蛇 各组10'))
  expect(told(localEvidence)).toBe('玩法〈三连肖〉 生肖〈兔〉 生肖〈龙〉 生肖〈蛇〉 介词〈各组〉 金额〈10〉')
  expect(told(gateEvidence)).toBe('生肖〈兔〉 生肖〈龙〉 生肖〈蛇〉')
})

test('a price of another clause, or one that the decision does not name, is not used', () => {
  const message = solved('特肖虎10\n特肖牛20')
  const { clauses } = message.clauseScope
  const pricingBindingIds = clauses.flatMap((clause) => clause.pricingBindingIds)
  const clauseScope = { ...message.clauseScope, clauses: clauses.map((clause) => ({ ...clause, pricingBindingIds })) }
  expect(lastMaterial({ ...message, decisionsByClauseId: new Map(), clauseScope }).keptBindings).toHaveLength(1)

  const unpriced = solved('特肖虎10', (decision) => ({ ...decision, pricingBindingIds: [] }))
  expect(lastMaterial(unpriced).keptBindings).toEqual([])
})

test('only explained leftovers are set aside', () => {
  const text = '01 02各10'
  expect(told(lastMaterial(solved(text)).gateEvidence)).not.toContain('噪声')

  const unexplained = solved(text, (decision) => ({
    ...decision,
    residualDecisions: decision.residualDecisions.map((residual) => ({
      ...residual,
      classification: 'unresolved-business',
    })),
  }))
  expect(told(lastMaterial(unexplained).gateEvidence)).toContain('噪声〈 〉')
  expect(told(lastMaterial(unexplained).localEvidence)).toContain('噪声〈 〉')
})

test('the bundle is built from what the decision selected, under its play', () => {
  const message = solved('特码01 02各10', (decision) => ({
    ...decision,
    gameplay: '平码',
    selection: { ...decision.selection, sourceTokenIds: decision.selection.sourceTokenIds.slice(1) },
  }))
  const { selection, gameplay } = lastMaterial(message)
  expect(selection.items.map(({ normalizedValue }) => normalizedValue)).toEqual(['02'])
  expect(gameplay.gameplay.value).not.toBe('特码')
})

test('tails have the value that the decision gives them', () => {
  const message = solved('二连尾 1.3尾50', (decision) => ({
    ...decision,
    selection: { ...decision.selection, sourceValues: ['1', '4'] },
  }))
  const { selectionKind, items } = lastMaterial(message).selection
  expect(selectionKind.value).toBe('tail')
  expect(items.map(({ normalizedValue }) => normalizedValue)).toEqual(['1', '4'])
})

const SYSTEM =
  '玩法〈三中三〉 噪声〈复式〉{grouping.system-combination} 号码〈01〉 号码〈02〉 号码〈03〉 号码〈04〉 金额〈5〉'
const COUNT = '期数 4〈共4组〉{ontology.declaration.generated-combination-count}'

test.each([
  [SYSTEM, `~单位〈元〉 噪声〈，〉 ${COUNT}`, 4],
  [SYSTEM, `~金额〈7〉 ${COUNT}`, undefined],
  ['玩法〈三中三〉 号码〈01〉 号码〈02〉 号码〈03〉 金额〈5〉', `~${COUNT}`, undefined],
])('%s followed by %s declares %s combinations', (clause, behind, count) =>
  expect(lastMaterial(undecided([clause, behind])).grouping.declaredGroupCount).toBe(count),
)

test('without a decision, banker and drags must be the only clause', () => {
  const line = (banker: string) => `玩法〈二中二〉 号码〈${banker}〉 噪声〈拖〉 号码〈27〉 ${EACH} 金额〈10〉`
  expect(lastMaterial(undecided([line('12')])).grouping.groupingKind.value).toBe('banker-drag')

  const several = undecided([line('12'), line('13')])
  expect(lastMaterial(several).grouping).toMatchObject({
    state: 'unsupported',
    reasonCodes: ['banker-drag-structure-conflict'],
  })
  const parentGrouping = {
    groupingId: 'drags',
    kind: 'multi-source-banker-drag',
    childClauseIds: [],
    sourceRange: { start: 0, end: 1 },
  } as const
  const together = { ...several, clauseScope: { ...several.clauseScope, parentGrouping } }
  expect(lastMaterial(together).grouping.state).toBe('resolved')
})

test.each([
  ['阿芳', '阿芳', '噪声〈：〉 号码〈02〉'],
  ['阿芳', '大海', '噪声〈大海〉 噪声〈：〉 号码〈02〉'],
  ['查询', '查询', '噪声〈查询〉 噪声〈：〉 号码〈02〉'],
])('%s: and %s: before the colon', (first, second, gate) => {
  const message = undecided([
    `噪声〈${first}〉 噪声〈：〉 号码〈01〉 噪声〈\n〉`,
    `噪声〈${second}〉 噪声〈：〉 号码〈02〉`,
  ])
  expect(told(lastMaterial(message).gateEvidence)).toBe(gate)
})
