import { expect, test } from 'vitest'
import { inShort, messageOf, NO_NESTED_BUILDS } from '../../messages-for-tests'
import { orderOf } from '../../segmentation/orders-for-tests'
import { compactLinkedTailBusinessBlocksScope, repeatedExplicitLinkedTailBlocksScope } from './linked-tail-blocks'

const GROUPED = '[multi-tier-linked-zodiac]'
const tails = (written: string, amount: number): string => `二连尾: ${written} = ${amount} per-source-group`

test.each([
  // One price for all blocks
  ['二连尾3尾5尾二连尾1尾2尾每组10', `${tails('3尾 5尾', 10)} | ${tails('1尾 2尾', 10)} | ${GROUPED}`],
  [
    '二连尾\n3.5/1.2\n4.6二连尾7.8每组10',
    `${['3 5', '1 2', '4 6', '7 8'].map((pair) => tails(pair, 10)).join(' | ')} | ${GROUPED}`,
  ],

  // A price for each
  ['二连尾3尾5尾各10二连尾1尾2尾20元', `${tails('3尾 5尾', 10)} | ${tails('1尾 2尾', 20)} | ${GROUPED}`],
  ['二连尾3.5尾各5二连尾1尾2尾15', `${tails('3 5尾', 5)} | ${tails('1尾 2尾', 15)} | ${GROUPED}`],
  [
    '二连尾3尾5尾各10二连尾1尾2尾5',
    `${tails('3尾 5尾', 10)} | ? 二连尾: 1尾 2尾 | ${GROUPED} | ! missing-amount〈二连尾 1尾 2尾〉`, // 5 may be a tail
  ],
  [
    '二连尾3尾5尾各10二连尾1尾2尾各20各30',
    `${tails('3尾 5尾', 10)} | ? 二连尾: 1尾 2尾 | ${GROUPED} | ! amount-scope-conflict〈二连尾 1尾 2尾 20 30〉`,
  ],
  [
    '二连尾3尾5尾4尾各10二连尾1尾2尾各20',
    `? 二连尾: 3尾 5尾 4尾 | ${tails('1尾 2尾', 20)} | ${GROUPED} | ! unknown-business-surface〈二连尾 3尾 5尾 4尾 10〉`,
  ],
  ['二连尾3尾5尾二连尾1尾2尾', undefined],

  // Both titles over one list
  ['二连尾二连尾3尾5尾1尾各10', '! amount-scope-conflict〈二连尾 二连尾 3尾 5尾 1尾 各 10〉'],
  ['二连尾二连尾复3尾5尾1尾各10', undefined],

  ['二连尾3尾5尾各10', undefined],
  ['二连尾3尾5尾各10特码01各20', undefined],
])('%j: a block for each title', (text, expected) => {
  const message = orderOf(text)
  const model = repeatedExplicitLinkedTailBlocksScope(message, NO_NESTED_BUILDS)
  expect(model && inShort(message, model)).toBe(expected)
})

test('different plays over one list are no conflict', () => {
  const message = messageOf('玩法〈二连尾〉 玩法〈三连尾〉 尾数〈1〉 尾数〈2〉 尾数〈3〉 金额〈10〉')
  expect(repeatedExplicitLinkedTailBlocksScope(message, NO_NESTED_BUILDS)).toBeUndefined()
})

test('each group names the price that all share', () => {
  const message = orderOf('二连尾3尾5尾二连尾1尾2尾每组10元')
  const [first, second] = ['1', '2'].map((number) => `semantic-repeated-linked-tail-clause-${number}`)
  expect(repeatedExplicitLinkedTailBlocksScope(message, NO_NESTED_BUILDS)?.pricingBindings).toMatchObject([
    { kind: 'shared-parent', targetClauseId: first, targetChildClauseIds: [first], sourceRole: 'shared-parent-suffix' },
    { kind: 'shared-parent', targetClauseId: second, targetChildClauseIds: [second] },
  ])
})

test('open blocks take no number from the prices', () => {
  const message = orderOf('二连尾3.4.5二连尾3.5尾各10')
  const model = repeatedExplicitLinkedTailBlocksScope(message, NO_NESTED_BUILDS)
  expect(model?.clauses).toMatchObject([
    { sourceRange: { start: 0, end: 3 }, selectionTokenIds: [] },
    { pricingBindingIds: ['semantic-repeated-linked-tail-pricing-1'] },
  ])
})

test.each([
  ['二连尾35/46各10', `${tails('35', 10)} | ${tails('46', 10)} | ${GROUPED}`],
  [
    '二连尾35，46 10元二连尾78各20',
    `${['35', '46'].map((pair) => tails(pair, 10)).join(' | ')} | ${tails('78', 20)} | ${GROUPED}`,
  ],
  ['二连尾35各10', undefined],
  ['二连尾35各10二连尾46各20', undefined],
  ['二连尾35/44各10', undefined],
  ['二连尾35/467各10', undefined],
  ['二连尾35/46各10各20', undefined],
  ['二连尾35/46各0', undefined],
  ['二连尾香港35/46各10', undefined],
  ['二连尾35*46各10', undefined],
  ['二连尾35各46各10', undefined],
  ['二连尾35/46元各10', undefined],
])('%j: tails as runs of digits', (text, expected) => {
  const message = orderOf(text)
  const model = compactLinkedTailBusinessBlocksScope(message, NO_NESTED_BUILDS)
  expect(model && inShort(message, model)).toBe(expected)
})
