import { afterEach, expect, test, vi } from 'vitest'
import { applyTextReplacementPresets } from '../intake/replacement-presets'
import { engineStartValues } from '../numbers/start-values'
import { installZodiacYears } from '../numbers/zodiac-years'
import { AndroidSemanticRecognizer } from './engine-interface'
import type { CompletedWireResult } from './wire-records'

vi.mock(import('../intake/replacement-presets'), { spy: true })

const D = 'F9E88CF5FDA67E62CA06F60B620AF2D6BA2D3A4804DAE3AE32398CDDA860E8B0'

const { now } = engineStartValues
afterEach(() => {
  engineStartValues.now = now
  globalThis.VorlikAnnualContextRuntime = undefined
})

const ordersOf = (result: string) => {
  const { orders }: CompletedWireResult = JSON.parse(result)
  return orders.map(({ nickname, selections, sourceText }) => `${nickname} ${selections.join(' ')} 〈${sourceText}〉`)
}

// The ledger refuses a result whose members or their order differ: it keeps the text of it.
test('a text gives a whole result', () => {
  const result = JSON.parse(AndroidSemanticRecognizer.recognize('张三：特码 01.02各10'))
  expect(Object.keys(result)).toEqual([
    'contractVersion',
    'orders',
    'presentation',
    'pending',
    'rulesVersion',
    'recognitionSignature',
    'engine',
  ])
  expect(result.contractVersion).toBe('android-recognition.v1')
})

test('a table that nobody knows is refused, not replaced by the one in force', () => {
  const refusal = '订单属性依据不可用，未改用当前属性'
  const session = AndroidSemanticRecognizer.createRecognitionSession()
  expect(() => AndroidSemanticRecognizer.recognize('你好', 'number-attributes:2026:OTHER')).toThrow(refusal)
  expect(() => session.recognize('你好', 'number-attributes:2026:OTHER')).toThrow(refusal)
  expect(() => AndroidSemanticRecognizer.numberAttributes(1, 'number-attributes:2026:OTHER')).toThrow(refusal)
})

test('stored orders carry the id of the first table', () => {
  expect(AndroidSemanticRecognizer.attributeContexts().map(({ id }) => id)).toEqual([`number-attributes:2026:${D}`])
})

test('whoever counts messages cannot stop a recognition', () => {
  const session = AndroidSemanticRecognizer.createRecognitionSession({
    onCounts: () => {
      throw new Error('full')
    },
  })
  expect(JSON.parse(session.recognize('你好'))).not.toHaveProperty('error')
})

test('a failure keeps the whole text as one open item', () => {
  engineStartValues.now = () => {
    throw new Error('no clock')
  }
  const recognize = (text: string) =>
    JSON.parse(AndroidSemanticRecognizer.recognize(text, `number-attributes:2026:${D}`))
  const reason = '本地识别引擎运行异常，原文已完整保留待确认'
  const suggestion = '保留原文并重新启动本地识别引擎后重试'
  const sourceRange = { start: 0, end: 5, line: 1 }
  const failed = {
    contractVersion: 'android-recognition.v1',
    orders: [],
    engine: 'semantic-primary',
    error: 'no clock',
  }
  expect(recognize('01各10')).toEqual({
    ...failed,
    pending: [
      {
        id: 'android-semantic-runtime-error',
        nickname: '未注明',
        start: 0,
        end: 5,
        sourceText: '01各10',
        reason,
        reasonCode: 'android-semantic-runtime-error',
        suggestion,
        sourceRange,
        blockedOrderIds: [],
        preservedSiblingOrderIds: [],
        review: {
          code: 'android-semantic-runtime-error',
          reason,
          suggestion,
          sourceRange,
          blockedOrderIds: [],
          preservedSiblingOrderIds: [],
        },
      },
    ],
  })
  expect(recognize(' \n')).toEqual({ ...failed, pending: [] })
})

test('the name of a picture is no bet, and orders keep their place behind it', () => {
  const text = '小莫：［图片：特码02各5.jpg］特码01各10'
  expect(ordersOf(AndroidSemanticRecognizer.recognize(text))).toEqual(['小莫 01 〈特码01各10〉'])
})

// Open items of different senders that overlap cannot be kept, and then nothing of the text can be submitted.
test.each([
  ['三中三\n[图片]\n02.03各5', '待确认'],
  ['阿芳 12:30\n阿珍: 05各10\n[图片]', '阿芳'],
])('a picture is of the same sender as the question around it: %j', (text, sender) => {
  const { pending }: CompletedWireResult = JSON.parse(AndroidSemanticRecognizer.recognize(text))
  expect(pending.map(({ nickname }) => nickname)).toEqual([sender, sender])
})

// The ledger takes booked orders out of the text that stays open. One that it cannot cut out would be booked again.
test.each([['46 特码\n香港\n02各5\n06拖', '特码\n香港\n02各5', '06拖', '特码\n香港\n02各5\n06拖']])(
  'a question shows an order whole and does not ask about it: %j',
  (text, order, question, shown) => {
    const { orders, pending }: CompletedWireResult = JSON.parse(AndroidSemanticRecognizer.recognize(text))
    expect(orders.map(({ sourceText }) => sourceText)).toEqual([order])
    expect(pending.at(-1)).toMatchObject({ sourceText: question, presentation: { text: shown } })
  },
)

test('known names make senders, in a recognition and in a session', () => {
  const session = AndroidSemanticRecognizer.createRecognitionSession()
  for (const { recognize } of [AndroidSemanticRecognizer, session]) {
    expect(ordersOf(recognize('特码：01各10', undefined, ['阿强', '特码', '阿强']))).toEqual(['特码 01 〈01各10〉'])
    expect(ordersOf(recognize('特码：01各10'))).toEqual(['待确认 01 〈特码：01各10〉'])
  }
})

test('orders are read by the table asked for, and carry its id', async () => {
  vi.resetModules()
  installZodiacYears()
  const { AndroidSemanticRecognizer: engine } = await import('./engine-interface')
  const session = engine.createRecognitionSession()
  const read = (recognize: typeof engine.recognize, year: number) => {
    const id = `number-attributes:${year}:${D}`
    const { orders }: CompletedWireResult = JSON.parse(recognize('马各10', id))
    return orders.map(({ attributeContextId, selections }) => [attributeContextId === id, selections.join(' ')])
  }
  for (const { recognize } of [engine, session]) {
    expect(read(recognize, 2027)).toEqual([[true, '02 14 26 38']])
    expect(read(recognize, 2026)).toEqual([[true, '01 13 25 37 49']])
  }
  expect(engine.numberAttributes(2, `number-attributes:2027:${D}`)?.zodiac2026).toBe('马')
  expect(engine.numberAttributes(1)?.zodiac2026).toBe('马')
  expect(() => engine.recognize('马各10', 'number-attributes:2027:OTHER')).toThrow('订单属性依据不可用，未改用当前属性')
})

test('only a preset that is switched off is left out', () => {
  const preset = { source: '特马', target: '特码' }
  AndroidSemanticRecognizer.replaceUserPresets('特马01各10', [
    { id: '1', ...preset },
    { id: '2', ...preset, enabled: false },
    { id: '3', ...preset, enabled: true },
  ])
  expect(applyTextReplacementPresets).toHaveBeenLastCalledWith('特马01各10', [
    { id: '1', source: '特马', replacement: '特码' },
    { id: '3', source: '特马', replacement: '特码' },
  ])
})
