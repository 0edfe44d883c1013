import { expect, test } from 'vitest'
import type { SemanticClauseScope } from '../clause-scope'
import { inShort } from '../messages-for-tests'
import { type CorrectionPass, prefilterMessage } from '../prefilter/evidence-prefilter'
import { clausesOf } from './clauses-for-tests'
import { attachOnlyLooseUnit, detachParagraphUnits, reportParagraphCrossings } from './paragraphs-and-units'

const ORDER = '号码〈01〉 介词〈各〉 金额〈10〉'
const UNIT = '单位〈元〉'

function corrected(pass: CorrectionPass, ...notes: readonly string[]) {
  const { message, model } = clausesOf(...notes)
  const result = pass(prefilterMessage(message), model)
  return { message, model, result, short: inShort(message, result) }
}

test.each([
  ['号码〈01〉 噪声〈\n \n〉 号码〈02〉', '? 01 02 | amount-scope-conflict〈\n \n〉'],
  ['号码〈01〉 噪声〈。\r\n〉 号码〈02〉', '? 01 02 | amount-scope-conflict〈。\r\n〉'],
  ['号码〈01〉 噪声〈\n〉 号码〈02〉', '? 01 02'],
  ['号码〈01〉 噪声〈\n\n〉 彩种〈新澳〉', '? 01'], // the region may well head what follows
  [`号码〈01〉 噪声〈\n\n〉 ${ORDER}`, '01 01 = 10 per-selection'],
])('an unpriced clause over two paragraphs is noted: %j', (note, expected) => {
  expect(corrected(reportParagraphCrossings, note).short).toBe(expected)
})

const unitsOf = ({ pricingBindings }: SemanticClauseScope) =>
  pricingBindings.map(({ unitSourceTokenId }) => unitSourceTokenId)

test('a unit that a blank line parts from its amount stands on its own', () => {
  const { message, model } = clausesOf(`${ORDER} 噪声〈\n\n〉 ${UNIT}`)
  const pricingBindings = model.pricingBindings.map((price) => ({ ...price, unitSourceTokenId: 'evidence-5' }))
  const result = detachParagraphUnits(prefilterMessage(message), { ...model, pricingBindings })
  expect(inShort(message, result)).toBe('01 = 10 per-selection | ?  | ! unknown-business-surface〈元〉')
  expect(result.childScopeIds).toEqual(['clause-1', 'semantic-detached-unit-clause-5'])
  expect(result.clauses.map(({ evidenceTokenIds }) => evidenceTokenIds.includes('evidence-5'))).toEqual([false, true])
  expect(unitsOf(result)).toEqual([undefined])
})

test.each([
  ['10 元', [ORDER, `~噪声〈 〉 ${UNIT}`], ['evidence-5']],
  ['10, then 元 on the next line', [ORDER, `~噪声〈\n〉 ${UNIT}`], ['evidence-5']],
  ['10, then 元 in the next paragraph', [ORDER, `~噪声〈\n\n〉 ${UNIT}`], [undefined]],
  ['10元元', [ORDER, `~${UNIT} ${UNIT}`], [undefined]],
  ['two orders', [ORDER, ORDER, `~${UNIT}`], [undefined, undefined]],
  ['a number between', [ORDER, `~号码〈02〉 ${UNIT}`], [undefined]],
])('one loose unit joins the only order: %s', (_, notes, units) => {
  expect(unitsOf(corrected(attachOnlyLooseUnit, ...notes).result)).toEqual(units)
})
