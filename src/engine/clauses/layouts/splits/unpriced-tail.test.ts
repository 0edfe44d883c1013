/*
 * Checks when selections below the last price become an open clause with a blocking issue, and
 * when the model stays as it is.
 */
import { expect, test } from 'vitest'
import { inShort } from '../../messages-for-tests'
import { clausesOf } from '../../passes/clauses-for-tests'
import { preserveUnpricedTrailingSelections } from './unpriced-tail'

const PRICED = '号码〈01〉 金额〈10〉'

// Selections on a line below the last price are asked about.
test.each([
  [
    [PRICED, '~噪声〈\n〉 号码〈02〉 噪声〈.〉 号码〈03〉'],
    '01 = 10 per-selection | ? 02 03 | ! missing-amount〈02 . 03〉',
  ],
  [
    [PRICED, '~玩法〈特码〉 噪声〈\n〉 号码〈02〉 玩法〈平码〉'],
    '01 = 10 per-selection | ? 平码: 02 | ! missing-amount〈02 平码〉',
  ],
  [[PRICED, '~噪声〈 〉 号码〈02〉'], '01 = 10 per-selection'],
  [[PRICED, '~噪声〈\n〉 号码〈02〉 金额〈0〉'], '01 = 10 per-selection'],
  [[PRICED, '~噪声〈\n〉', '号码〈02〉'], '01 = 10 per-selection | ? 02'],
])('%j', (notes, expected) => {
  const { message, model } = clausesOf(...notes)
  // In the table, a blank instead of a line break, a later amount even of 0, or a clause that
  // already holds 02 each prevents the tail.
  const preserved = preserveUnpricedTrailingSelections(message, model)
  expect(inShort(message, preserved)).toBe(expected)
  // The new clause now owns the selections, so a second run must return the very same object.
  expect(preserveUnpricedTrailingSelections(message, preserved)).toBe(preserved)
})
