/*
 * Checks that a unit behind a blank line leaves both the clause and the price that held it, and
 * gets an open clause with an issue.
 */
import { expect, test } from 'vitest'
import { inShort } from '../messages-for-tests'
import { prefilterMessage } from '../prefilter/evidence-prefilter'
import { clausesOf } from './clauses-for-tests'
import { detachParagraphUnits } from './paragraphs-and-units'

const ORDER = '号码〈01〉 介词〈各〉 金额〈10〉'
const UNIT = '单位〈元〉'

test('a unit that a blank line parts from its amount stands on its own', () => {
  const { message, model } = clausesOf(`${ORDER} 噪声〈\n\n〉 ${UNIT}`)
  // The unit is the fifth token, after 01, 各, 10 and the blank line. The price is made to name it,
  // so that the pass has a link to cut.
  const pricingBindings = model.pricingBindings.map((price) => ({ ...price, unitSourceTokenId: 'evidence-5' }))
  const result = detachParagraphUnits(prefilterMessage(message), { ...model, pricingBindings })
  expect(inShort(message, result)).toBe('01 = 10 per-selection | ?  | ! unknown-business-surface〈元〉')
  expect(result.childScopeIds).toEqual(['clause-1', 'semantic-detached-unit-clause-5'])
  expect(result.clauses.map(({ evidenceTokenIds }) => evidenceTokenIds.includes('evidence-5'))).toEqual([false, true])
  // The price itself stays, now without a unit.
  expect(result.pricingBindings.map(({ unitSourceTokenId }) => unitSourceTokenId)).toEqual([undefined])
})
