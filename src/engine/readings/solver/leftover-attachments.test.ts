import { expect, test } from 'vitest'
import { clauseEvidence } from './clause-evidence'
import { contextOf } from './contexts-for-tests'
import { independentlyObservedAttachment } from './leftover-attachments'
import type { MessageContext } from './message-context'

const EACH = '介词〈各〉{pricing.per-selection} 金额〈10〉'
const ORDER = `号码〈01〉 ${EACH}`
const OPENING = '噪声〈（〉{ontology.boundary.group}'
const CLOSING = '噪声〈）〉{ontology.boundary.group}'

/** The verdict on the token that says so, in the clause that owns it. */
function attachmentOf(raw: string, message: MessageContext): string | undefined {
  const clause = message.scope.clauses.find(({ clauseId }) =>
    message.tokensByClauseId.get(clauseId)?.some((token) => token.raw === raw),
  )
  const token = message.evidence.find((found) => found.raw === raw)
  return clause && token && independentlyObservedAttachment(token, clauseEvidence(clause, message), message)
}

// Brackets that nobody closed or opened.
test.each([
  ['（', 'selection-price-gap', [`号码〈01〉 ${OPENING} ${EACH}`]],
  ['（', 'selection-price-gap', [`号码〈01〉 噪声〈号 〉 ${OPENING} ${EACH}`]],
  ['（', 'refused', [`号码〈01〉 噪声〈买〉 ${OPENING} ${EACH}`]], // an unknown word parts the price from its selection
  ['（', 'refused', [`号码〈01〉 ${OPENING} 号码〈02〉 ${EACH}`]], // it could cut the selections
  ['（', 'refused', [`${OPENING} ${ORDER}`]], // it could open a group
  ['）', 'attached', [`号码〈01〉 ${CLOSING} ${EACH}`]],
  ['）', 'attached', [`${ORDER} ${CLOSING}`]],
  ['）', 'attached', [ORDER, CLOSING]],
  ['（', 'refused', [OPENING, ORDER]],
])('%s is %s in %j', (raw, attachment, notes) => {
  expect(attachmentOf(raw, contextOf(notes, { pending: ['（', '）'] }))).toBe(attachment)
})

test.each([
  ['谢谢老板', 'attached', `${ORDER} 噪声〈谢谢老板〉`],
  ['[哈哈]', 'attached', `${ORDER} 噪声〈[哈哈]〉`],
  ['买', 'refused', `${ORDER} 噪声〈买〉`],
  ['不要', 'refused', `${ORDER} 否定〈不要〉`],
  ['⼦', 'refused', `生肖〈鼠〉 噪声〈⼦〉 生肖〈牛〉 ${EACH}`], // looks like 子, the sign 鼠
])('%s is %s in %s', (raw, attachment, note) => {
  expect(attachmentOf(raw, contextOf([note], { pending: [raw] }))).toBe(attachment)
})

test('a line break is attached to the clause that it begins, if that is proved', () => {
  const notes = [ORDER, `噪声〈\n〉 号码〈02〉 ${EACH}`]
  const { scope } = contextOf(notes)
  const clauses = scope.clauses.map((clause) => ({
    ...clause,
    boundaryEvidence: { ...clause.boundaryEvidence, tokenIds: ['evidence-4'] },
  }))
  const proof = { clauseId: 'clause-2', evidenceTokenIds: ['evidence-4'], topology: 'role-attachment' } as const

  expect(attachmentOf('\n', contextOf(notes, { clauses, residualRelationProofs: [proof] }))).toBe('attached')
  expect(attachmentOf('\n', contextOf(notes, { residualRelationProofs: [proof] }))).toBe('refused')
  expect(attachmentOf('\n', contextOf(notes, { clauses }))).toBe('refused')
})
