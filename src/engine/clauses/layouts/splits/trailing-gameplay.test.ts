import { expect, test } from 'vitest'
import { inShort, nestedBuilds } from '../../messages-for-tests'
import { genericClauseSegmentation } from '../../segmentation/generic-segmentation'
import { orderOf } from '../../segmentation/orders-for-tests'
import { trailingUnboundGameplayScope } from './trailing-gameplay'

const CLOSED = '01 = 10 per-selection'

test.each([
  // A further play behind a closed order
  ['特码01各10，三中三', `特码: ${CLOSED} | ? 三中三:  | ! unknown-business-surface〈三中三〉`],
  ['特码01各10 02.03三中三', undefined],
  ['特码01各10，02.03三中三20元', undefined],
  ['特码01各10，三中三02', undefined],
  ['特码01，三中三', undefined],
  ['鼠100平 牛50元平', undefined], // it belongs to its price
  ['01.02.03三中二各10三中三', undefined], // both have the pool

  // The only play, behind priced numbers that cannot be its groups
  ['01.02.03.04各10三中三', '01 02 03 04 = 10 per-selection | ? 三中三:  | ! unknown-business-surface〈三中三〉'],
  ['01.02.03各10三中三', undefined],
  ['01.02.03/04.05.06各10三中三', undefined],
  ['01.02.03.03各10三中三', undefined],
  ['复01.02.03.04各10三中三', undefined],
  ['01.02.03.04各10特码', undefined],

  // The only play, with an amount that cannot make an order of it
  ['01各10三中三20元', `${CLOSED} | ? 三中三:  | ! unknown-business-surface〈三中三〉`],
  ['01各10，02.03.04三中三20元', undefined],
  ['01各10，02.03.04三中三各20', undefined],
  ['01各10，02.03.04/05.06.07三中三每组20', undefined],
  ['01各10 鼠特肖20元', undefined],
])('%s', (text, expected) => {
  const message = orderOf(text)
  const model = trailingUnboundGameplayScope(message, nestedBuilds(genericClauseSegmentation))
  expect(model && inShort(message, model)).toBe(expected)
})
