import type { NumberAttributeRow } from '../../engine/numbers/number-rows'
import type {
  CompletedWireResult,
  FormalOrder,
  OrderPresentation,
  OrderPresentationGroup,
  PendingItem,
  SemanticRecognizer,
} from '../../engine/orders/wire-records'
import type { LedgerOrder } from '../records/order-records'

/** What the stand-in reads in a text: the orders and questions that a test gives it. */
export type AnswersForTests = Readonly<
  Record<string, { readonly orders?: readonly FormalOrder[]; readonly pending?: readonly PendingItem[] }>
>

/** The only zodiac table that the stand-in knows; in it 马 holds 01 13 25 37 49. */
export const CONTEXT_FOR_TESTS = 'number-attributes:2026:for-tests'

const IDENTITY = { rulesVersion: 'rules-1.0.0', recognitionSignature: 'engine-for-tests' }

/** An engine that answers from a table by text. It finds every order sound and leaves plays their names. */
export function engineForTests(answers: AnswersForTests = {}): SemanticRecognizer {
  const table = new Map(Object.entries(answers))

  const recognize = (text = '', contextId?: string): string => {
    numbersOf(contextId)
    const { orders = [], pending = [] } = table.get(text) ?? {}
    const result: CompletedWireResult = {
      contractVersion: 'android-recognition.v1',
      orders,
      presentation: presentationOf(orders),
      pending,
      ...IDENTITY,
      engine: 'semantic-primary',
    }
    return JSON.stringify(result)
  }

  return {
    recognize,
    createRecognitionSession: () => ({ recognize, clear: () => {} }),
    recognitionIdentity: IDENTITY,
    presentOrders: (ordersJson) => JSON.stringify(presentationOf(JSON.parse(ordersJson))),
    gameplayNameParts: (play) => ({ canonicalPlay: play, title: play, categoryTag: null, pricingRuleKey: play }),
    gameplayNameLabel: (play) => play,
    gameplayFilterIdentity: (play) => play,
    gameplayDisplayPrefix: (prefix) => prefix,
    auditFormalOrder: () => '{"ok":true}',
    replaceUserPresets: (text) => ({ text, edits: [], notices: [] }),
    pendingNavigationItems: () => [],
    pendingNavigationIndex: () => -1,
    attributeContexts: () => [CONTEXT],
    attributeContextAt: () => CONTEXT,
    numberAttributes: (number, contextId) => numbersOf(contextId)[Number(number) - 1],
  }
}

const CONTEXT = {
  id: CONTEXT_FOR_TESTS,
  year: 2026,
  sourceFile: 'for-tests',
  sourceSha256: 'for-tests',
  mainZodiac: '马',
  resolverVersion: 'for-tests',
}

/** A sound order as the engine gives it: 特码 on 01 for 10, in 新澳, unless a test wants something else. */
export function orderForTests(members: Partial<FormalOrder> = {}): FormalOrder {
  const { selections = ['01'], amount = 10, sourceText = '特码01各10', start = 0 } = members
  return {
    id: `order-${start}`,
    groupId: 'message-0',
    groupOrderIndex: 1,
    groupOrderCount: 1,
    nickname: '甲',
    region: '新澳门六合彩',
    gameplay: '特码',
    formalFacts: { version: 'android-formal-facts.v1', capabilityId: 'special-number', selectionKind: 'number' },
    attributeContextId: CONTEXT_FOR_TESTS,
    mode: null,
    selections,
    banker: [],
    drag: [],
    combinationSize: null,
    combinationCount: null,
    generatedCombinations: [],
    generatedCombinationBetTypes: [],
    amount,
    totalAmount: (amount ?? 0) * selections.length,
    amountMarker: '各',
    ruleIds: [],
    start,
    end: start + sourceText.length,
    sourceText,
    sourceGroupText: sourceText,
    sourceGroupRange: { start, end: start + sourceText.length },
    sourceSelectionSemantics: null,
    status: 'valid',
    warnings: [],
    errors: [],
    ...members,
  }
}

/** The same as a booked order of the declarant 甲, as old ledgers hold it: without a submission source. */
export function bookedOrderForTests(members: Partial<LedgerOrder> = {}): LedgerOrder {
  const { amount, totalAmount, ...fact } = orderForTests(members)
  const time = '2026-10-17T12:00:00.000Z'
  return {
    ...fact,
    amount: amount ?? 0,
    totalAmount: totalAmount ?? 0,
    originalCreatedAt: time,
    declarantId: 'declarant-甲',
    pricingProfileId: 'default-pricing-profile',
    status: 'active',
    createdAt: time,
    updatedAt: time,
    ...members,
  }
}

/** A group for each message and a row for each order, in the words of the sender. */
function presentationOf(orders: readonly FormalOrder[]): OrderPresentation {
  const messages = new Map<string, FormalOrder[]>()
  for (const order of orders) messages.set(order.groupId, [...(messages.get(order.groupId) ?? []), order])
  return { version: 'order-presentation.v2', groups: [...messages.values()].map(groupOf) }
}

function groupOf(orders: readonly FormalOrder[]): OrderPresentationGroup {
  const rows = orders.map(({ id, gameplay, sourceText, start, end }) => {
    const text = { body: sourceText, canonicalText: sourceText }
    const sourceRange = { start, end }
    const item = { orderId: id, prefix: gameplay, ...text, compactBody: sourceText, sourceRange }
    return {
      id,
      prefix: gameplay,
      ...text,
      sourceRange,
      segments: [{ id, ...text, sharedPricing: null, items: [item] }],
    }
  })
  return {
    id: orders[0]?.groupId ?? '',
    nickname: orders[0]?.nickname ?? '',
    canonicalText: rows.map(({ canonicalText }) => canonicalText).join('\n'),
    sourceRange: { start: orders[0]?.start ?? 0, end: orders.at(-1)?.end ?? 0 },
    rows,
  }
}

const ZODIACS = ['马', '蛇', '龙', '兔', '虎', '牛', '鼠', '猪', '狗', '鸡', '猴', '羊'] as const
const ELEMENTS = ['金', '木', '水', '火', '土'] as const
const WAVES = ['红', '蓝', '绿'] as const

const NUMBERS: readonly NumberAttributeRow[] = Array.from({ length: 49 }, (_, index) => rowOf(index + 1))

function numbersOf(contextId: string = CONTEXT_FOR_TESTS): readonly NumberAttributeRow[] {
  if (contextId !== CONTEXT_FOR_TESTS) throw new Error('订单属性依据不可用，未改用当前属性')
  return NUMBERS
}

/** Signs and arithmetic are the real ones of the year; elements just take turns. */
function rowOf(number: number): NumberAttributeRow {
  const [head, tail] = [Math.floor(number / 10), number % 10]
  const digitSum = head + tail
  const parity = number % 2 ? '单' : '双'
  // Red, blue and green change every second number, and once more with each ten.
  const waveColor = WAVES[Math.floor((number - 1 + Math.floor((number - 1) / 10)) / 2) % 3] ?? '红'
  return {
    number,
    code: String(number).padStart(2, '0'),
    zodiac2026: ZODIACS[(number - 1) % 12] ?? '马',
    numberElement: ELEMENTS[number % 5] ?? '金',
    waveColor,
    numberSize: number < 25 ? '小' : '大',
    parity,
    halfWave: `${waveColor}${parity}`,
    head,
    tail,
    tailSize: tail < 5 ? '小' : '大',
    digitSum,
    digitSumTail: digitSum % 10,
    digitSumParity: digitSum % 2 ? '单' : '双',
    digitSumSize: digitSum < 7 ? '小' : '大',
    middleOrBorder: number > 12 && number < 38 ? '中' : '边',
    segment: Math.ceil(number / 7),
    remainders: { 3: number % 3, 4: number % 4, 5: number % 5, 6: number % 6, 7: number % 7 },
  }
}
