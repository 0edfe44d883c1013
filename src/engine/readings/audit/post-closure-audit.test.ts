/*
 * Checks the audit that follows closed orders from the projection to submission. The first table
 * feeds it closures in a short notation and a single checkpoint, to show the rules for loss,
 * change, reordering and addition. The second builds whole chains from two orders, where the
 * adapter, the declarant's policy and the hold for open questions each leave their mark. Every
 * expectation is a list of "id code" texts in the order of the ledger.
 */
import { describe, expect, test } from 'vitest'
import {
  type AuditedOrder,
  type AuditedReviewItem,
  auditSemanticPostClosureAuthority,
  auditSemanticRecognitionAuthorityChain,
  type SemanticAuthorityChainInput,
  type SemanticClosureItem,
  type SemanticPostClosureCheckpoint,
} from './post-closure-audit'
import { semanticCoreOrderBusinessSignature } from './result-signature'

const told = (ledger: ReturnType<typeof auditSemanticRecognitionAuthorityChain>): readonly string[] =>
  ledger.map(({ clauseId, reasonCode }) => `${clauseId} ${reasonCode}`)

/** "a b=20": closure a, and b with the business "20". */
const items = (note: string): readonly SemanticClosureItem[] =>
  note.split(' ').map((item) => {
    // An item without "=" gets the same default signature at each stage, so it never counts as
    // changed unless one side names a business.
    const [closureId = '', businessSignature = ''] = item.split('=')
    return { closureId, businessSignature }
  })

describe('from one checkpoint to the next', () => {
  // A reordering is reported once, under the first closure that both sides hold: for "a b c" then
  // "a c b" that is a, though b and c changed places. Repeated ids are matched by count, so "a a"
  // then "a" is both a reordering and the loss of the second a.
  test.each<[string, SemanticPostClosureCheckpoint['stage'], string, readonly string[]]>([
    ['a b', 'adapter', 'a b', []],
    ['a b', 'adapter', 'a', ['b adapter-closed-order-deletion']],
    ['a b', 'submission', 'a', ['b closed-order-submission-exclusion']],
    ['a=10', 'adapter', 'a=20', ['a post-closure-business-signature-drift']],
    ['a b c', 'adapter', 'a c b', ['a post-closure-order-reordering']],
    ['a b c', 'adapter', 'b c', ['a adapter-closed-order-deletion']], // b and c kept their order
    ['a a', 'adapter', 'a', ['a post-closure-order-reordering', 'a adapter-closed-order-deletion']],
    ['a a', 'adapter', 'a a a', ['a adapter-unexpected-order-addition']],
  ])('%s, then at the %s %s', (closures, stage, later, found) => {
    expect(told(auditSemanticPostClosureAuthority(items(closures), [{ stage, items: items(later) }]))).toEqual(found)
  })
})

describe('from the projection to submission', () => {
  const order = (id: string, changes: Partial<AuditedOrder> = {}): AuditedOrder => ({
    id,
    nickname: '阿芳',
    betType: '特码',
    selections: ['01'],
    amountPerSelection: 10,
    sourceStart: 10,
    sourceEnd: 20,
    ...changes,
  })
  // The two orders adjoin, 10 to 20 and 20 to 30, so that one review range can touch the first and
  // miss the second.
  const first = order('order-1')
  const second = order('order-2', { sourceStart: 20, sourceEnd: 30 })
  const orders = [first, second]

  // By default the policy receives the very same array as the adapter's orders, and the audit then
  // skips the policy and submission checkpoints. A case that needs them must pass another array.
  const chain = (changes: Partial<SemanticAuthorityChainInput>) =>
    auditSemanticRecognitionAuthorityChain({
      projection: orders.map((each, place) => ({
        closureId: `item-${place + 1}`,
        businessSignature: semanticCoreOrderBusinessSignature(each),
      })),
      orders,
      policyOrders: orders,
      policyClassified: [],
      ...changes,
    })

  // The copy matters: with the same array the audit would return before it looks at open
  // questions.
  const unresolved = (changes: AuditedReviewItem): Partial<SemanticAuthorityChainInput> => ({
    policyOrders: [...orders],
    policyClassified: [{ reviewReasonCode: 'declarant-policy-unresolved', nickname: '阿芳', ...changes }],
  })

  // Each checkpoint is compared with the original orders, so one lost or changed order appears
  // twice, at the policy and at submission. An open question holds an order back only if the
  // ranges overlap: 0 to 11 reaches into 10 to 20, while 0 to 10 merely touches it. Without a
  // place it overlaps both orders.
  test.each<[string, Partial<SemanticAuthorityChainInput>, readonly string[]]>([
    ['nothing changes', {}, []],
    [
      'the adapter makes no order of one',
      { orders: [first], policyOrders: [first] },
      ['item-2 adapter-closed-order-deletion'],
    ],
    [
      'the policy drops one',
      { policyOrders: [first] },
      ['order-2 declarant-policy-closed-order-deletion', 'order-2 closed-order-submission-exclusion'],
    ],
    [
      'a stake changes on the way',
      { policyOrders: [first, { ...second, amountPerSelection: 20 }] },
      ['order-2 post-closure-business-signature-drift', 'order-2 post-closure-business-signature-drift'],
    ],
    [
      'a policy puts two orders in the place of one',
      { policyOrders: [first, order('order-2-policy-1'), order('order-2-policy-2')] },
      [],
    ],
    [
      'a policy adds to an order that stays',
      { policyOrders: [...orders, order('order-2-policy-1')] },
      [
        'order-2-policy-1 declarant-policy-unexpected-order-addition',
        'order-2-policy-1 submission-unexpected-order-addition',
      ],
    ],
    [
      'the declarant must first say what is meant',
      unresolved({ sourceStart: 0, sourceEnd: 11 }),
      ['order-1 closed-order-submission-exclusion'],
    ],
    ['an open question that ends where the orders begin', unresolved({ sourceStart: 0, sourceEnd: 10 }), []],
    [
      'an open question without a place',
      unresolved({}),
      ['order-1 closed-order-submission-exclusion', 'order-2 closed-order-submission-exclusion'],
    ],
  ])('%s', (_, changes, found) => expect(told(chain(changes))).toEqual(found))
})
