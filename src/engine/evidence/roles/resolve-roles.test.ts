import { expect, test } from 'vitest'
import type { SemanticEvidence } from '../evidence-token'
import { textOf, written } from '../tokens-for-tests'
import { resolveSemanticEvidenceRoles } from './resolve-roles'

const resolved = (note: string): readonly SemanticEvidence[] => {
  const tokens = written(note)
  return resolveSemanticEvidenceRoles(textOf(tokens), tokens)
}

const EACH = '介词〈各〉{pricing.per-selection}'

test('every token gets its coverage, and what came in stays as it was', () => {
  const tokens = [...written(`噪声〈张三：〉 生肖〈鼠〉 噪声〈(〉 ${EACH} 号码〈10〉 噪声〈=〉`)]
  const before = JSON.stringify(tokens)

  expect(resolveSemanticEvidenceRoles(textOf(tokens), tokens).every(({ coverage }) => coverage)).toBe(true)
  expect(JSON.stringify(tokens)).toBe(before)
  expect(resolveSemanticEvidenceRoles('', [])).toEqual([])
})

const THREE = '号码〈01〉 噪声〈,〉 号码〈02〉 噪声〈,〉 号码〈03〉'
const FIVE = `${THREE} 噪声〈,〉 号码〈04〉 噪声〈,〉 号码〈05〉`

test.each([
  [`玩法〈特码〉 ${THREE} 噪声〈 〉 号码〈100.0〉`, 'bare', 'left-content-right-amount'],
  [`玩法〈三中三〉 号码〈100.0〉 噪声〈 〉 ${THREE}`, 'bare', 'left-amount-right-content'],
  [`${FIVE} 玩法〈五不中〉 号码〈100.0〉`, 'group', 'left-content-right-amount'],
])('a number without a marker is the price: %s', (note, proof, relationDirection) => {
  const price = resolved(note).find(({ raw }) => raw === '100.0')
  expect(price).toMatchObject({
    kind: '金额',
    normalized: '100',
    roleCandidates: [{ role: 'amount-value', canonicalValue: '100', confidence: 'structural', relationDirection }],
    coverage: { reason: proof === 'bare' ? 'recognized-business-evidence' : 'capability-terminal-amount' },
  })
})

test.each([
  [
    `玩法〈二连尾〉 号码〈12〉 噪声〈 〉 噪声〈34〉 噪声〈 〉 噪声〈567〉 ${EACH} 金额〈10〉 噪声〈 〉 号码〈45〉`,
    '12 34',
  ],
  ['玩法〈三连尾〉 号码〈12〉 噪声〈 〉 噪声〈567〉 噪声〈 〉 玩法〈特码〉 噪声〈123〉', '567'],
  ['玩法〈二连肖〉 号码〈12〉', ''],
  ['玩法〈二连尾〉 号码〈12〉 噪声〈号〉{ontology.selection.number-label} 金额〈50〉', ''],
])('numbers that stand for groups of tails: %s', (note, expected) => {
  const slots = resolved(note).filter(({ coverage }) => coverage?.reason === 'linked-tail-compact-capability-slot')
  expect(slots.map(({ raw }) => raw).join(' ')).toBe(expected)
  for (const { raw, roleCandidates } of slots) {
    expect(roleCandidates).toEqual([{ role: 'selection', canonicalValue: raw, confidence: 'structural' }])
  }
})

test.each([
  ['噪声〈张三〉 噪声〈：〉 生肖〈鼠〉 金额〈10〉', true],
  ['生肖〈鼠〉 噪声〈\r\n \t〉 噪声〈张三〉 噪声〈 :〉', true],
  ['生肖〈鼠〉 噪声〈张三〉 噪声〈：〉', true], // the zodiac may be part of the name
  ['生肖〈鼠〉 噪声〈 〉 噪声〈张三〉 噪声〈：〉', false],
  ['噪声〈门(〉 噪声〈张三〉 噪声〈)：〉', false],
  [`噪声〈${'好'.repeat(22)}〉 噪声〈张三〉 噪声〈：〉`, true],
  [`噪声〈${'好'.repeat(23)}〉 噪声〈张三〉 噪声〈：〉`, false],
])('张三 stands in a name: %j', (note, expected) => {
  const name = resolved(note).find(({ raw }) => raw === '张三')
  expect(name?.coverage?.reason === 'nickname-owner-prefix').toBe(expected)
})

test('a play that nobody has registered is no name', () => {
  const [play] = resolved(`噪声〈正码〉 噪声〈：〉 号码〈01〉 ${EACH} 金额〈10〉`)
  expect(play?.coverage?.classification).toBe('diagnostic-pending')
})

test('brackets around a list are its wrapper, brackets around two orders an open question', () => {
  const [opening] = resolved(`噪声〈(〉 号码〈01〉 噪声〈 〉 号码〈02〉 噪声〈)〉 ${EACH} 金额〈5〉`)
  expect(opening?.knowledgeIds).toEqual(['ontology.boundary.selection-surface-wrapper'])
  expect(opening?.coverage).toEqual({
    classification: 'approved-annotation',
    reason: 'local-selection-surface-wrapper',
  })

  const conflicting = resolved(
    `噪声〈(〉 号码〈01〉 ${EACH} 金额〈5〉 玩法〈特码〉 号码〈02〉 ${EACH} 金额〈6〉 噪声〈)〉`,
  )
  expect(conflicting.find(({ raw }) => raw === '5')?.coverage?.reason).toBe('conflicting-selection-wrapper')
})

// The solver looks for the connector's own coverage, which has no code.
test('a connector that may glue a price keeps its coverage', () => {
  const sign = resolved('玩法〈特码〉 号码〈01〉 号码〈02〉 噪声〈=〉 合计〈10〉').find(({ raw }) => raw === '=')
  expect(sign?.coverage).toEqual({ classification: 'diagnostic-pending', reason: 'unresolved-business-operator' })
})
