import { expect, test } from 'vitest'
import { inShort, messageOf, NO_NESTED_BUILDS } from '../../messages-for-tests'
import { orderOf } from '../../segmentation/orders-for-tests'
import { confirmedSystemPoolsWithSharedSuffixScope } from './suffix-priced-pools'

const pools = (...selections: readonly string[]): string =>
  [...selections.map((pool) => `三中三: ${pool} = 10 per-generated-combination`), '[multi-tier-linked-zodiac]'].join(
    ' | ',
  )

test.each([
  ['三中三复01.02.03.04，05.06.07.08各10', pools('01 02 03 04', '05 06 07 08')],
  [
    '三中三复01.02.03.04\n05.06.07.08各10共80',
    `${pools('01 02 03 04', '05 06 07 08')} | declared-total-ignored〈共80〉`,
  ],
  ['三中三复01.02.03.04 05.06.07.08各10', undefined], // a blank may part the numbers of one pool
  ['三中三复01.02.03，05.06.07.08各10', undefined], // a comma does not prove a pool of three
  ['三中三复(01.02.03)(05.06.07.08)各10', pools('01 02 03', '05 06 07 08')],
  ['三中三复01.02，03.04三中三05.06.07各10', pools('01 02 03 04', '05 06 07')],
  ['三中三复01.02.03.04三中二05.06.07.08各10', undefined],
  ['三中三01.02.03.04，05.06.07.08各10', undefined],
  ['三中三复各10：01.02.03.04，05.06.07.08', undefined],
  ['三中三复01.02.03.04，05.06.07.08各0', undefined],
  ['特码复01.02.03.04，05.06.07.08各10', undefined],
])('%j', (text, expected) => {
  const message = orderOf(text)
  const model = confirmedSystemPoolsWithSharedSuffixScope(message, NO_NESTED_BUILDS)
  expect(model && inShort(message, model)).toBe(expected)
})

test('a pool owns its title and the count behind it', () => {
  const four = (...numbers: readonly string[]): string =>
    numbers.map((number) => `号码〈${number}〉`).join(' 噪声〈.〉 ')
  const count = '期数 4〈=4组〉{ontology.declaration.physical-system-pool-count}'
  const message = messageOf(
    `玩法〈三中三〉 噪声〈复式〉{grouping.system-combination} ${four('01', '02', '03', '04')} ${count} 噪声〈\n〉 ` +
      `玩法〈三中三〉 ${four('05', '06', '07', '08')} 金额〈10〉`, // the price may touch the last number
  )
  const model = confirmedSystemPoolsWithSharedSuffixScope(message, NO_NESTED_BUILDS)
  const counts = message.tokens.filter(({ kind }) => kind === '期数').map(({ id }) => id)
  const titles = message.tokens.filter(({ kind }) => kind === '玩法').map(({ id }) => id)
  expect(model?.clauses.map(({ gameplayTokenIds }) => gameplayTokenIds)).toEqual(titles.map((id) => [id]))
  expect(model?.clauses.map(({ evidenceTokenIds }) => counts.every((id) => evidenceTokenIds.includes(id)))).toEqual([
    true,
    false,
  ])
})
