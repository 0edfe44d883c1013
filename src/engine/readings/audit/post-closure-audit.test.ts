import { describe, expect, test } from 'vitest'
import {
  type AuditedOrder,
  type AuditedReviewItem,
  auditSemanticPostClosureAuthority,
  auditSemanticRecognitionAuthorityChain,
  type SemanticAuthorityChainInput,
  type SemanticClosureItem,
  type SemanticPostClosureAudit,
  type SemanticPostClosureCheckpoint,
} from './post-closure-audit'
import { semanticOrderResultSignature } from './result-signature'

const breaches = ({ ledger }: SemanticPostClosureAudit): readonly string[] =>
  ledger.map(({ clauseId, reasonCode }) => `${clauseId} ${reasonCode}`)

/** "a b=20": closure a, and b with the business "20". */
const items = (note: string): readonly SemanticClosureItem[] =>
  note
    .split(' ')
    .filter((item) => item !== '')
    .map((item) => {
      const [closureId = '', selection = ''] = item.split('=')
      return { closureId, businessSignature: { selections: [selection] } }
    })

describe('from one checkpoint to the next', () => {
  test.each<[string, string, SemanticPostClosureCheckpoint['stage'], string, readonly string[]]>([
    ['a b', 'a b', 'adapter', 'a b', []],
    ['a b', 'a b', 'adapter', 'a', ['b adapter-closed-order-deletion']],
    ['a b', 'a b', 'submission', 'a', ['b closed-order-submission-exclusion']],
    ['a', 'a=10', 'facade', 'a=20', ['a post-closure-business-signature-drift']],
    ['a b c', 'a b c', 'facade', 'a c b', ['a post-closure-order-reordering']],
    ['a b c', 'a b c', 'facade', 'b c', ['a facade-closed-order-deletion']], // b and c kept their order
    ['a a', 'a a', 'adapter', 'a', ['a post-closure-order-reordering', 'a adapter-closed-order-deletion']],
    ['a a', 'a a', 'adapter', 'a a a', ['a adapter-unexpected-order-addition']],
    ['a', 'a x', 'adapter', 'a x', ['x adapter-unexpected-order-addition']], // the projection may hold more
  ])('expecting %s: %s, then at the %s %s', (closures, projection, stage, later, found) => {
    const audit = auditSemanticPostClosureAuthority({
      closureIds: closures.split(' '),
      checkpoints: [
        { stage: 'projection', items: items(projection) },
        { stage, items: items(later) },
      ],
    })
    expect(breaches(audit)).toEqual(found)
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
  const first = order('order-1')
  const second = order('order-2', { sourceStart: 20, sourceEnd: 30 })
  const orders = [first, second]

  const chain = (changes: Partial<SemanticAuthorityChainInput>): SemanticPostClosureAudit =>
    auditSemanticRecognitionAuthorityChain({
      closureIds: ['item-1', 'item-2'],
      projection: items('item-1 item-2'),
      adapter: items('item-1 item-2'),
      resultClosureIds: ['result-1', 'result-2'],
      mappingResults: items('result-1 result-2'),
      formalAdapter: items('result-1 result-2'),
      adapterResults: orders.map((each) => ({
        closureId: each.id,
        businessSignature: semanticOrderResultSignature(each),
      })),
      facadeOrders: orders,
      policyOrders: orders,
      policyClassified: [],
      ...changes,
    })

  const unresolved = (changes: AuditedReviewItem): Partial<SemanticAuthorityChainInput> => ({
    policyClassified: [{ reviewReasonCode: 'declarant-policy-unresolved', nickname: '阿芳', ...changes }],
  })

  test.each<[string, Partial<SemanticAuthorityChainInput>, readonly string[]]>([
    ['nothing changes', {}, []],
    [
      'the adapter makes no order of one',
      { adapter: items('item-1'), formalAdapter: items('result-1') },
      ['item-2 adapter-closed-order-deletion', 'result-2 adapter-closed-order-deletion'],
    ],
    [
      'the facade drops one',
      { facadeOrders: [first], policyOrders: [first] },
      [
        'order-2 facade-closed-order-deletion',
        'order-2 declarant-policy-closed-order-deletion',
        'order-2 closed-order-submission-exclusion',
      ],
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
  ])('%s', (_, changes, found) => expect(breaches(chain(changes))).toEqual(found))

  test('the counters add up the three audits', () => {
    const audit = chain({ adapter: items('item-1'), formalAdapter: items('result-2 result-1'), facadeOrders: [first] })
    expect(audit).toMatchObject({
      adapterClosedOrderDeletionCount: 1,
      facadeClosedOrderDeletionCount: 1,
      postClosureOrderReorderingCount: 1,
      closedOrderSubmissionExclusionCount: 0,
    })
  })
})
