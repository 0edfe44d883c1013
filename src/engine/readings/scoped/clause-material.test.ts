import { expect, test } from 'vitest'
import { told } from '../../evidence/tokens-for-tests'
import { lastMaterial, solved } from './scoped-for-tests'

test('a clause takes the region before it, unless its own stands behind it', () => {
  const message = solved('香港 01各10')
  expect(told(lastMaterial(message).localEvidence)).toBe(
    '彩种 香港六合彩〈香港〉 噪声〈 〉 号码〈01〉 介词〈各〉 金额〈10〉',
  )

  const clauses = message.clauseScope.clauses.map((clause) => ({
    ...clause,
    evidenceTokenIds: clause.selectionTokenIds,
    boundaryEvidence: { ...clause.boundaryEvidence, kind: 'region-postfix-boundary' as const },
  }))
  const behind = { ...message, clauseScope: { ...message.clauseScope, clauses } }
  expect(told(lastMaterial(behind).localEvidence)).not.toContain('彩种')
})

test('play and price for several groups reach each of them', () => {
  const { localEvidence } = lastMaterial(solved('三连肖 鼠牛虎，兔龙蛇 各组10'))
  expect(told(localEvidence)).toBe('玩法〈三连肖〉 生肖〈兔〉 生肖〈龙〉 生肖〈蛇〉 介词〈各组〉 金额〈10〉')
})

test('a bare number is the price where the decision rests on it', () => {
  const localEvidence = (pricingBindingIds?: readonly string[]) => {
    const message = solved('鼠20', (decision) => ({ ...decision, ...(pricingBindingIds && { pricingBindingIds }) }))
    const evidence = message.evidence.map((token) =>
      token.kind === '金额' ? { ...token, kind: '号码' as const } : token,
    )
    return told(lastMaterial({ ...message, evidence }).localEvidence)
  }
  expect([localEvidence(), localEvidence([])]).toEqual(['生肖〈鼠〉 金额〈20〉', '生肖〈鼠〉 号码〈20〉'])
})

test('only explained leftovers are set aside', () => {
  const text = '01 02各10'
  expect(told(lastMaterial(solved(text)).localEvidence)).not.toContain('噪声')

  const unexplained = solved(text, (decision) => ({
    ...decision,
    residualDecisions: decision.residualDecisions.map((residual) => ({
      ...residual,
      classification: 'unresolved-business',
    })),
  }))
  expect(told(lastMaterial(unexplained).localEvidence)).toContain('噪声〈 〉')
})

test('the bundle is built from what the decision selected', () => {
  const message = solved('特码01 02各10', (decision) => ({
    ...decision,
    selection: { ...decision.selection, sourceTokenIds: decision.selection.sourceTokenIds.slice(1) },
  }))
  const { selection } = lastMaterial(message)
  expect(selection.items.map(({ normalizedValue }) => normalizedValue)).toEqual(['02'])
})

test('tails have the value that the decision gives them', () => {
  const message = solved('二连尾 1.3尾50', (decision) => ({
    ...decision,
    selection: { ...decision.selection, sourceValues: ['1', '4'] },
  }))
  const { selectionKind, items } = lastMaterial(message).selection
  expect(selectionKind).toBe('tail')
  expect(items.map(({ normalizedValue }) => normalizedValue)).toEqual(['1', '4'])
})
