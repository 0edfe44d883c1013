import { expect, test } from 'vitest'
import type { SemanticClauseScope } from '../../clause-scope'
import { inShort, nestedBuilds } from '../../messages-for-tests'
import { genericClauseSegmentation } from '../../segmentation/generic-segmentation'
import { orderOf } from '../../segmentation/orders-for-tests'
import { buildAmountSegment, FIRST_SEGMENT } from './segment-build'
import { amountSegments } from './segment-handoffs'

/** The models of the segments, up to the first that does not close. */
function modelsOf(text: string): readonly SemanticClauseScope[] {
  const split = amountSegments(orderOf(text))
  const models: SemanticClauseScope[] = []
  let context = FIRST_SEGMENT
  for (const place of split?.segments.keys() ?? []) {
    const built = split && buildAmountSegment(split, nestedBuilds(genericClauseSegmentation), place, context)
    if (!built) break
    models.push(built.model)
    context = built.context
  }
  return models
}

const GROUP = '三中三: 01 02 03 = 10 per-source-group'

test.each([
  // Behind a complete group, numbers that make no further one are a list of their own.
  ['三中三01.02.03每组10\n04.05.06.07.08各20', [GROUP, '04 05 06 07 08 = 20 per-selection']],
  // Behind an incomplete one they are only where a strong mark parts them.
  [
    '三中三01.02每组10，04.05.06.07各20',
    ['三中三: 01 02 = 10 per-source-group', '三中三: 04 05 06 07 = 20 per-selection'],
  ],
  // The list has ended the reach of the play.
  [
    '三中三01.02.03每组10\n04.05.06.07各20\n08.09各30',
    [GROUP, '04 05 06 07 = 20 per-selection', '08 09 = 30 per-selection'],
  ],

  ['特码\n01各10\n02各20', ['特码: 01 = 10 per-selection', '特码: 02 = 20 per-selection']],
  [
    '特肖鼠10元牛20元三中三01.02.03每组5',
    ['特肖: 鼠 = 10 per-selection', '特肖: 牛 = 20 per-selection', '三中三: 01 02 03 = 5 per-source-group'],
  ],
  [
    '特肖鼠各5，平尾1尾各10，2尾各20',
    ['特肖: 鼠 = 5 per-selection', '平尾: 1尾 = 10 per-clause', '平尾: 2尾 = 20 per-selection'],
  ],
  // An open question is kept with its segment, but not an amount that nobody asks about.
  ['01各10，老澳02', ['01 = 10 per-selection', '? 02 | ! missing-amount〈02〉']],
  ['01各10\n02各20 30元', ['01 = 10 per-selection']],
])('%j', (text, expected) => {
  const message = orderOf(text)
  expect(modelsOf(text).map((model) => inShort(message, model))).toEqual(expected)
})

test('a region above the lists holds for all of them, until one names its own', () => {
  const message = orderOf('香港\n01各10\n02各20\n老澳03各30')
  const rawOf = (id: string) => message.tokens.find((token) => token.id === id)?.raw ?? ''
  const evidence = modelsOf(message.sourceText).map(({ clauses }) =>
    clauses.map(({ evidenceTokenIds }) => evidenceTokenIds.map(rawOf).join('')).join(),
  )
  expect(evidence).toEqual(['香港\n01各10', '02各20香港', '老澳03各30'])
})
