import fc from 'fast-check'
import { expect, test } from 'vitest'
import { AndroidSemanticRecognizer } from '../../src/engine/orders/engine-interface'
import type { RecognitionWireResult } from '../../src/engine/orders/wire-records'
import { EXPECTED_MESSAGES, orderInWords } from './expected-messages'

// A sound message stays what it is in company.

/** Orders of nobody in particular, so that anybody may send them. Nothing stands beside the time above an order. */
const SOUND = EXPECTED_MESSAGES.filter(
  ({ text, settled, orders, pending }) =>
    settled &&
    orders.length > 0 &&
    pending.length === 0 &&
    orders.every(({ nickname }) => nickname === '待确认') &&
    !/^\d+:\d/m.test(text),
)
const POLITE = '老板好 收到请回复 谢谢龙哥 各位晚上好 辛苦了 晚点转你 没问题 别忘了 我先去吃饭 马上到家 🙏'.split(' ')
const TURNING = '先不写 我再想想 等我确认 只是问问 还没定 这单先放着 你记过没有 昨天的'.split(' ')

type Sound = (typeof SOUND)[number]

/** One of them for each number. A new record takes the place of few others, and no test fails for its sake alone. */
const oneOf = (records: readonly Sound[]): fc.Arbitrary<Sound> =>
  fc.nat().map((number) => {
    const rank = ({ id }: Sound): number => [...`${id} ${number}`].reduce(mixed, 0)
    return records.reduce((first, record) => (rank(record) > rank(first) ? record : first))
  })
const mixed = (hash: number, character: string): number =>
  Math.imul(hash ^ character.charCodeAt(0), 0x9e3779b1) ^ (hash >>> 15)

const sound = oneOf(SOUND)
/** What is said before the first of several lines speaks of that line. */
const soundLine = oneOf(SOUND.filter(({ text }) => !text.includes('\n')))
/** Begins with its play and ends with its price. A total or a draw may speak of the orders beside it, too. */
const neighbour = oneOf(
  SOUND.filter(
    ({ text }) =>
      /^(?:特码|特肖|平特|平码|[二三四五]连[肖尾]|[二三]中[二三]|五不中|六肖|包)/u.test(text) &&
      /\d元?$/u.test(text) &&
      !/[\n共总港澳]|合计/u.test(text),
  ),
)
const besideOrder = fc.constantFrom<(order: string, talk: string) => string>(
  (order, talk) => `${talk}，${order}`,
  (order, talk) => `${talk}\n${order}`,
  (order, talk) => `${talk}\n\n${order}`,
  (order, talk) => `${order}${talk}`,
  (order, talk) => `${order} ${talk}`,
  (order, talk) => `${order}，${talk}`,
  (order, talk) => `${order}。${talk}！`,
  (order, talk) => `${order}\n${talk}`,
)
const heads = fc.constantFrom<(first: string, second: string) => string>(
  (first, second) => `阿珍:\n${first}\n\n海哥:\n${second}`,
  (first, second) => `阿珍 20:11\n${first}\n海哥 20:12\n${second}`,
)

const RUNS = { seed: 7, numRuns: 200 }

function recognised(text: string) {
  const result: RecognitionWireResult = JSON.parse(AndroidSemanticRecognizer.recognize(text))
  if ('error' in result) throw new Error(result.error)
  return { orders: result.orders.map(orderInWords), questions: result.pending.map(({ sourceText }) => sourceText) }
}

test.each([
  ['05 17各10,08 20各20，48买20', 3],
  ['05 17各20。05号，12号各10元', 2], // 20.05?
  ['08 19 41，一个20\n33 44各10', 2],
  ['08 19都买20，05 17 33各10', 2],
  ['鸡狗20一个\n33 44各10', 2],
  ['05 16 27 38 三中三5 二中二10 复式\n平特鸡100', 3],
  ['虎10特肖，14 25号数20', 2],
  ['05 17各5，连肖鼠牛10', 2],
  ['老新\n香港：\n08各15\n19各20', 2],
  ['三中三每组25\n25 36 26\n07 43 44\n26.41二中二30块', 3],
  ['三中三\n05 26 03\n19 11 26\n每组20块。34=100，40=20', 4],
  ['三中三每组5\n45 38 25\n10 45 39；各15：11 25 48', 3],
  ['14 25香港各5\n06 17 28\n三中三每组10\n39 40\n二中二每组20', 3],
])('marks between orders belong to no price: %s', (text, count) => {
  const { orders, questions } = recognised(text)
  expect([orders.length, questions]).toEqual([count, []])
})

test('beside politeness', () => {
  fc.assert(
    fc.property(sound, fc.constantFrom(...POLITE), besideOrder, ({ text, orders }, talk, join) => {
      // 05 18，100晚点转你: the stake, or what is to be paid later?
      fc.pre(!/[，,]\d+晚点/u.test(join(text, talk)))
      expect(recognised(join(text, talk))).toEqual({ orders: orders.map(orderInWords), questions: [] })
    }),
    RUNS,
  )
})

test('on lines that end with a blank, or as other programs break them', () => {
  const withLines = SOUND.filter(({ text }) => text.includes('\n'))
  fc.assert(
    fc.property(oneOf(withLines), fc.constantFrom(' \n', '\r\n'), ({ text, orders }, lineBreak) => {
      expect(recognised(text.replaceAll('\n', lineBreak)).orders).toEqual(orders.map(orderInWords))
    }),
    RUNS,
  )
})

test('but is held beside what turns it around', () => {
  fc.assert(
    fc.property(soundLine, fc.constantFrom(...TURNING), besideOrder, ({ text }, talk, join) => {
      const { orders, questions } = recognised(join(text, talk))
      expect(orders).toEqual([])
      expect(questions).not.toEqual([])
    }),
    RUNS,
  )
})

// One question over all that is spoken of, with no line of it left out.
test.each([
  '先不写\n19=15，24号32号各30',
  '等我确认\n鼠二十，05.06每个10',
  '特猴100元 不算。 0头\n06.17.38',
  '平特鸡100\n打错了 平特狗100',
  '平特鸡100\n不要，平特狗100',
  '44号100\n不好意思 是45号',
])('%j is held whole', (text) => {
  expect(recognised(text)).toEqual({ orders: [], questions: [text] })
})

// What 二中二复式15 33 42各5 and 特码 08 20 mean alone, they mean beside other numbers.
test.each([
  ['07 09\n二中二复式15 33 42各5', ['二中二 复式 15 33 42: 3 × 5 = 15'], ['07 09']],
  ['特码 08 20\n19 20\n05 17 29', ['特码 08: 1 × 20 = 20', '特码 19: 1 × 20 = 20'], ['05 17 29']],
  ['鸡狗共200\n平特鼠100', ['平特 鼠: 1 × 100 = 100'], ['鸡狗共200']],
  ['二连肖复式鸡狗猪共60\n二连肖鼠虎50', ['二连肖 鼠 虎: 1 × 50 = 50'], ['二连肖复式鸡狗猪共60']],
])('%j keeps its numbers and prices', (text, orders, questions) => {
  expect(recognised(text)).toEqual({ orders: orders.map((order) => `待确认 新澳门六合彩 ${order}`), questions })
})

test('what a bookkeeper announces asks nothing', () => {
  expect(recognised('今晚新澳，9点25截止')).toEqual({ orders: [], questions: [] })
})

test('beside another order of the same sender', () => {
  fc.assert(
    fc.property(neighbour, neighbour, fc.constantFrom('\n', '\n\n', '。', '；'), (first, second, join) => {
      const orders = [...first.orders, ...second.orders].map(orderInWords)
      expect(recognised(`${first.text}${join}${second.text}`)).toEqual({ orders, questions: [] })
    }),
    RUNS,
  )
})

test('beside the messages of others', () => {
  fc.assert(
    fc.property(sound, sound, heads, (first, second, join) => {
      // Whoever repeats an order may only confirm it.
      const played = ({ orders }: typeof first) => orders.map(({ selections }) => selections.toSorted().join(' '))
      fc.pre(!played(first).some((selections) => played(second).includes(selections)))

      const sent = (nickname: string, { orders }: typeof first) =>
        orders.map((order) => orderInWords({ ...order, nickname }))
      expect(recognised(join(first.text, second.text))).toEqual({
        orders: [...sent('阿珍', first), ...sent('海哥', second)],
        questions: [],
      })
    }),
    RUNS,
  )
})

test.each([
  '上期平特虎50',
  '大各五十输入法老跳广告',
  '双各50元，是不是有上限',
  '梦到49，100块',
  '05个=50',
  '一百块上鸡',
  '鸡随便来点',
  '龙必须500元',
  '小老样子，三百',
  '11或12各10\n澳门六合彩',
  '车牌里的号各20',
  '05 17各10\n平特鸡50\n多的老澳',
  '看好红波，蓝波各5',
  '今年的生肖一百',
  '补个四十',
  '30买17',
  '老板，30个17',
  '老板，20个05',
  '昨晚出了33，今晚100',
  '特肖兔，30 房租涨了200',
  '33订50，晚点转你',
  '已转50，狗',
])('a bet that vanishes in talk is asked about, not lost: %s', (told) =>
  expect(recognised(told)).toEqual({ orders: [], questions: [told] }),
)
