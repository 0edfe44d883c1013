import fc from 'fast-check'
import { describe, expect, test } from 'vitest'
import { cpuMs } from '../../../tests/cpu-time'
import { splitWechatMessageEnvelopes } from './sender-envelopes'

/** 张三〈10号20元〉, with the reason and the disputed head where nobody can tell whose message it is. A slash ends a line. */
function told(text: string, knownNames: readonly string[] = []): string {
  const source = text.replaceAll('/', '\n')
  const envelopes = splitWechatMessageEnvelopes(source, knownNames)
  const words = envelopes.map(({ nickname, text: body, ownershipReview }) => {
    const head = ownershipReview?.headerRange
    return `${nickname}〈${body}〉${head ? `${ownershipReview.reason}〈${source.slice(head.start, head.end)}〉` : ''}`
  })
  return words.join(' ').replaceAll('\n', '/')
}

describe('senders', () => {
  test.each([
    ['', ''],
    ['今晚吃什么', ''],
    ['10号20元', ''],
    ['张三:/10号20元/李四:/11号30元', '张三〈10号20元〉 李四〈11号30元〉'],
    ['张三:///10号20元//11号30元///李四:/12号40元', '张三〈10号20元//11号30元〉 李四〈12号40元〉'],
    ['张三: 10号20元/11号30元/李四: 12号40元', '张三〈10号20元/11号30元〉 李四〈12号40元〉'],
    ['张三: 10号20元  李四: 11号30元', '张三〈10号20元〉 李四〈11号30元〉'],
    ['张三: 10号20元/88号: 11号30元', '张三〈10号20元〉 88号〈11号30元〉'],
    ['张三 12:30 10号20元', '张三〈10号20元〉'],
    ['张三 99:99/10号20元', '张三〈10号20元〉'],
    ['张三/2024年1月5日 上午9:30/10号20元', '张三〈10号20元〉'],
    ['张三//2024年1月5日 上午9:30//10号20元', '张三〈10号20元〉'],
    ['张三:/12:30/李四:/10号20元', '张三〈12:30〉 李四〈10号20元〉'], // a bet under a name with a colon
    ['张三:/10号20元/李四 昨天 12:30/王五: 11号30元', '张三〈10号20元〉 王五〈11号30元〉'], // 李四 has said nothing
    ['张三:/03:20/14:20', '张三〈03:20/14:20〉'],
    ['张三：34:30/05:30', '张三〈34:30/05:30〉'],
    ['张三 12:30/12:50/李四 12:31/11号30元', '张三〈12:50〉 李四〈11号30元〉'],
    // Whose message was deleted, he has said nothing.
    ['张三://李四:/10号20元', '李四〈10号20元〉'],
    ['张三 12:30/10号20元/李四 12:31/王五 12:32', '张三〈10号20元〉'],
    ['王五:/10号20元/张三:/李四:/11号30元/李四:/好', '王五〈10号20元〉 李四〈11号30元〉 李四〈好〉'],
    ['张三:/05:12:33/04:06各10', '张三〈05:12:33/04:06各10〉'], // numbers with colons between them
    ['张三/12:30/李四:/10号20元', '李四〈10号20元〉'], // else a time without a message
    ['张三:/23:/10号20元', '张三〈23:/10号20元〉'], // a draw
    ['8888:/10号20元', '8888〈10号20元〉'],
    ['张三:/10号20元//8888://李四:/11号30元', '张三〈10号20元〉 李四〈11号30元〉'],
    ['龍哥:/10號20元/澳門:/11號30元', '龍哥〈10号20元/澳门:/11号30元〉'], // a name stays as it is written
    // In a chat that is copied so, or at the next minute, a name may be talk. But nobody is called 还有 or 我老婆的.
    [
      '张三:/10号20元//谢谢:/11号30元//还有:/12号40元//我心飞翔:/13号50元//我老婆的:/14号60元',
      '张三〈10号20元〉 谢谢〈11号30元//还有:/12号40元〉 我心飞翔〈13号50元//我老婆的:/14号60元〉',
    ],
    [
      '张三:/10号20元//改名了:/11号30元//李四:/12号40元//特码:/13号50元',
      '张三〈10号20元〉 待确认〈改名了:/11号30元〉unproven-sender〈改名了〉 李四〈12号40元//特码:/13号50元〉',
    ],
    ['张三:/10号20元/还有:/11号30元', '张三〈10号20元/还有:/11号30元〉'],
    ['张三:/10号20元//千千:/11号30元//百万:/12号40元', '张三〈10号20元〉 千千〈11号30元〉 百万〈12号40元〉'],
    ['张三: 10号20元  羊羊: 平特鸡50  羊: 平特50', '张三〈10号20元〉 羊羊〈平特鸡50  羊: 平特50〉'],
    ['张三: 10号20元/李四: 11号30元/肖肖: 平特鸡50', '张三〈10号20元〉 李四〈11号30元〉 肖肖〈平特鸡50〉'],
    ['张三: 10号20元/牛二: 24=30', '张三〈10号20元〉 牛二〈24=30〉'],
    ['张三: 10号20元/写单员: 封盘了', '张三〈10号20元〉 写单员〈封盘了〉'],
    ['牛二 12:30/10号20元/李四 12:31/牛二: 11号30元', '牛二〈10号20元〉 李四〈某二: 11号30元〉unproven-sender〈牛二〉'],
    [
      '张三：10号20元/引用 今晚打老虎：11号30元',
      '张三〈10号20元〉 待确认〈引用 今晚打老虎：11号30元〉unproven-sender〈引用 今晚打老虎〉',
    ],
    ['张三:/10号20元/谢谢:/11号30元', '张三〈10号20元/谢谢:/11号30元〉'],
    ['张三：10号20元/什么都不说：11号30元', '张三〈10号20元〉 什么都不说〈11号30元〉'],
    ['好的好的 12:31/10号20元/收到请回复 12:32/11号30元', '好的好的〈10号20元〉 收到请回复〈11号30元〉'],
    ['张三 12:32/好/一块钱 12:33/10号20元', '张三〈好〉 一块钱〈10号20元〉'],
    [
      '张三：10号20元/特码专家：11号30元/特码专攻：12号40元',
      '张三〈10号20元〉 特码专家〈11号30元/特码专攻：12号40元〉',
    ],
    ['阿拉丁：10号20元/俺老孙：11号30元/俺要：12号40元', '阿拉丁〈10号20元〉 俺老孙〈11号30元/我要：12号40元〉'], // no dialect
    [
      '平特鸡100，已转100/晚上8:12/李四:/11号30元',
      '待确认〈平特鸡100，已转100〉missing-sender〈平特鸡100，已转100〉 李四〈11号30元〉',
    ],
    ['我要鸡100/李四: 11号30元', '待确认〈我要鸡100〉missing-sender〈我要鸡100〉 李四〈11号30元〉'],
    ['在吗？36=50/李四: 11号30元', '待确认〈在吗？36=50〉missing-sender〈在吗？36=50〉 李四〈11号30元〉'],
    ['已付账单100/李四: 11号30元', '李四〈11号30元〉'],
    // Nobody sees the control character in a name.
    ['张三:/10号20元/李\u0007四 12:30/11号30元', '张三〈10号20元〉 李\u200B四〈11号30元〉'],
    ['张三:/10号20元/李\u0000四: 11号\u000030元', '张三〈10号20元〉 李\u200B四〈11号\u000030元〉'],
    ['张三:/10号20元/🌸1号：/11号30元/小2号：/好', '张三〈10号20元〉 🌸1号〈11号30元〉 小2号〈好〉'],
    ['张三:/10号20元/🌸1号：/20元/小2号：20元', '张三〈10号20元/🌸1号：/20元/小2号买20元〉'], // or bets on 01 and 02
    ['张三:/虎50：兔30', '张三〈虎50：兔30〉'],
    [
      '香港/小吴：/05各10/新澳/小李：/08各10',
      '待确认〈香港〉draw-of-list〈香港〉 小吴〈05各10〉 待确认〈新澳〉draw-of-list〈新澳〉 小李〈08各10〉',
    ],
    ['平狗50，还有特肖：马各25', ''], // an order alone
    ['牛猴二连肖写三十块吧，老板 特肖：猴各25', ''],
    ['16号和29号三中三：100元，特肖马50', ''],
    ['狗平特三百 再来平猴：300文，收到回', ''],
    ['张三：05各10/三七：50元/蓝：好', '张三〈05各10/三七：50元〉 蓝〈好〉'], // or a bet on 37
    ['3号楼李四：01各10/8号当铺：02各10', '3号楼李四〈01各10〉 8号当铺〈02各10〉'],
    ['群主：今晚收单，9:25封盘/张三：10号20元', '群主〈今晚收单，9:25封盘〉 张三〈10号20元〉'],
    ['21:25截止下单/张三：10号20元', '张三〈10号20元〉'],
    ['张三 20:41/1号2元/牛牛 20:42/10号20元', '张三〈1号2元〉 牛牛〈10号20元〉'],
    ['张三:/1号2元/连连/昨天 20:42/10号20元', '张三〈1号2元〉 连连〈10号20元〉'],
    ['张三 20:41/1号2元/收单 20:42/好的', '张三〈1号2元〉 收单〈好的〉'],
    ['张三 20:41/1号2元/必中 06-15 20:42/10号20元', '张三〈1号2元〉 必中〈10号20元〉'],
    ['张三 20:41/二中二/05 27：80/34 13各150', '张三〈二中二/05 27：80/34 13各150〉'],
    // Nobody's names
    ['张三:/10号20元/另外：11号30元/补:/12号40元', '张三〈10号20元/另外：11号30元/补:/12号40元〉'],
    ['张三:/10号20元/野兽:各10/才子:/好', '张三〈10号20元/野兽:各10〉 才子〈好〉'],
    ['张三:/10号20元/8888:/11号30元/8888:/12号40元', '张三〈10号20元〉 8888〈11号30元〉 8888〈12号40元〉'],
  ])('%s', (text, messages) => expect(told(text)).toBe(messages))
})

describe('nobody can tell whose message it is', () => {
  test.each([
    ['张三:/李四:/10号20元', '张三〈李四:/10号20元〉unproven-sender〈李四〉'],
    ['张三:/李四:', ''],
    ['张三://8888:/10号20元', '待确认〈8888:/10号20元〉nickname-or-period〈8888:〉'],
    ['张三 12:30/李四: 10号20元', '张三〈李四: 10号20元〉unproven-sender〈李四〉'],
    ['张三 昨天 12:30/李四: 10号20元', '张三〈李四: 10号20元〉unproven-sender〈李四〉'],
    ['张三/12:30/李四: 10号20元', '张三〈李四: 10号20元〉unproven-sender〈李四〉'],
    ['张三:/李四 12:30/11号30元', '张三〈李四 12:30/11号30元〉unproven-sender〈李四〉'],
    ['张三 12:30/1号2元/李四: 10号20元', '张三〈1号2元〉 张三〈李四: 10号20元〉unproven-sender〈李四〉'],
    [
      '张三 12:30/小的：1号2元/大的：10号20元',
      '张三〈小的：1号2元〉unproven-sender〈小的〉 待确认〈大的：10号20元〉unproven-sender〈大的〉',
    ],
    ['张三 12:30/1号2元//李四: 10号20元', '张三〈1号2元〉 李四〈10号20元〉'],
    ['张三 12:30/1号2元/听好了：10号20元', '张三〈1号2元/听好了：10号20元〉'],
    ['张三/<12:30>/10号20元', '待确认〈张三/<12:30>/10号20元〉unproven-sender〈张三〉'],
    ['张三 12:30 李四: 10号20元', '待确认〈张三 12:30 李四: 10号20元〉unproven-sender〈张三〉'],
    ['特码 12:30/10号20元', '待确认〈特码 12:30/10号20元〉unproven-sender〈特码〉'],
    ['张三 20:41/1号2元/必中 20:42/10号20元', '张三〈1号2元〉 待确认〈必中 20:42/10号20元〉unproven-sender〈必中〉'],
    // A name that is a word of an order: its time is no bet.
    [
      '张三:/1号2元/牛虎 6-15 20:42/10号20元',
      '张三〈1号2元〉 待确认〈牛虎 6-15 20:42/10号20元〉unproven-sender〈牛虎〉',
    ],
    [
      '张三:/1号2元/牛虎/昨天 20:42/10号20元',
      '张三〈1号2元〉 待确认〈牛虎/昨天 20:42/10号20元〉unproven-sender〈牛虎〉',
    ],
    ['张三:/10号20元/牛牛:/11号30元', '张三〈10号20元〉 待确认〈牛牛:/11号30元〉unproven-sender〈牛牛〉'],
    ['张三:/10号20元//龙虎：11 12各30', '张三〈10号20元〉 待确认〈龙虎：11 12各30〉unproven-sender〈龙虎〉'],
    ['张三:/10号20元//龙：平特虎50', '张三〈10号20元〉 待确认〈龙：平特虎50〉unproven-sender〈龙〉'],
    ['张三: 1号2元/我: 10号20元', '张三〈1号2元〉 我〈10号20元〉'],
    ['张三: 1号2元/我爱发财: 10号20元', '张三〈1号2元〉 待确认〈我爱发财: 10号20元〉unproven-sender〈我爱发财〉'],
    ['张三:/10号20元//龙虎:/各30', '张三〈10号20元//龙虎:/各30〉'], // his next order
    ['张三:/10号20元//二马:/11号30元', '张三〈10号20元〉 二马〈11号30元〉'],
    ['张三:/10号20元//牛牛:', '张三〈10号20元〉'],
    ['88号技师:/李四:/10号20元', '88号技师〈李四:/10号20元〉unproven-sender〈李四〉'],
    ['张三:/香港//李四:/11号30元', '张三〈香港〉 李四〈11号30元〉'],
    [
      '张三:/10号20元/5门:/11号30元',
      '张三〈10号20元〉 待确认〈5门:〉nickname-or-business-heading〈5门〉 张三〈11号30元〉',
    ],
    [
      '5门:/11号30元/12号40元',
      '待确认〈5门:〉nickname-or-business-heading〈5门〉 待确认〈11号30元/12号40元〉missing-sender〈11号30元〉',
    ],
    [
      '香港/张三: 10号20元/老澳/李四: 11号30元',
      '待确认〈香港〉draw-of-list〈香港〉 张三〈10号20元〉 待确认〈老澳〉draw-of-list〈老澳〉 李四〈11号30元〉',
    ],
    ['张三: 10号20元/张三: 10号20元收到', '张三〈10号20元〉 张三〈10号20元收到〉remark-on-order〈10号20元收到〉'],
    ['张三:/10号20元/23:/11号30元', '张三〈10号20元〉 待确认〈23:/11号30元〉nickname-or-period〈23:〉'],
    [
      '早上好/澳门//11号30元/早上好/张三:/12号40元',
      '待确认〈澳门//11号30元〉missing-sender〈澳门//11号30元〉 张三〈12号40元〉',
    ],
  ])('%s', (text, messages) => expect(told(text)).toBe(messages))
})

describe('names that the books know', () => {
  test.each([
    ['张三:/10号20元//8888:/11号30元', ['8888'], '张三〈10号20元〉 8888〈11号30元〉'],
    ['张三:/10号20元/8888:/11号30元', ['8888'], '张三〈10号20元〉 待确认〈8888:/11号30元〉nickname-or-period〈8888:〉'],
    ['特码 12:30/10号20元', ['特码'], '特码〈10号20元〉'],
    ['特码//12:30//10号20元', ['特码'], '特码〈10号20元〉'],
    ['张三: 10号20元  特码: 11号30元', ['特码'], '张三〈10号20元〉 特码〈11号30元〉'],
    ['张三/12:30/李四:/11号30元', ['张三'], '张三〈12:30〉 李四〈11号30元〉'],
    ['老王:/李四:/10号20元', ['老王'], '老王〈李四:/10号20元〉unproven-sender〈李四〉'],
    [
      '张三: 10号20元，李四: 11号30元',
      ['张三', '李四'],
      '待确认〈张三: 10号20元，李四: 11号30元〉unproven-sender〈张三〉',
    ],
    ['张三:/10号20元', ['张三:', '张三'], '待确认〈张三:/10号20元〉unproven-sender〈张三:〉'],
    [
      '李四: 10号20元  张三: : 11号30元',
      ['张三:', '张三'],
      '李四〈10号20元〉 待确认〈张三: : 11号30元〉unproven-sender〈张三:〉',
    ],
  ])('%s, known: %j', (text, names, messages) => expect(told(text, names)).toBe(messages))
})

describe('no order is lost where no sender fits', () => {
  test.each([
    // 特码 may be a heading or a part of the name.
    [
      '张三:/10号20元/特码 李四: 11号30元/鼠10/好的/王五:/1号2元',
      '张三〈10号20元〉 待确认〈特码 李四: 11号30元/鼠10〉missing-sender〈特码 李四: 11号30元/鼠10〉 王五〈1号2元〉',
    ],
    ['张三:/10号20元/特码 李四: 你好/早上好 8', '张三〈10号20元〉'],
    ['张三:/10号20元/香港 12:50', '张三〈10号20元〉 待确认〈香港 12:50〉missing-sender〈香港 12:50〉'],
    // Above the first sender, in whatever way it is written.
    ...[
      '08=100 19=50',
      '05.18/31.40/各数10',
      '05.18.22名10',
      '蓝波各2元',
      '包野兽300',
      '撤销',
      '05 [图片] 06',
      '以下是老澳的单',
    ].map((order) => [`${order}/张三:/1号2元`, `待确认〈${order}〉missing-sender〈${order}〉 张三〈1号2元〉`]),
    ['今晚 9 点/2026.6.15/昨天 12:01/王五 6-15 20:41/张三:/1号2元', '王五〈张三:/1号2元〉unproven-sender〈张三〉'],
    [
      '张三: 10号20元  李四: 11号30元/好的/鼠牛10元/好的',
      '张三〈10号20元〉 李四〈11号30元〉 待确认〈鼠牛10元〉missing-sender〈鼠牛10元〉',
    ],
    [
      '10号20元/5门:/11号30元',
      '待确认〈10号20元〉missing-sender〈10号20元〉 待确认〈5门:〉nickname-or-business-heading〈5门〉 待确认〈11号30元〉missing-sender〈11号30元〉',
    ],
  ])('%s', (text, messages) => expect(told(text)).toBe(messages))
})

test('places and ids count from the pasted text, line breaks of every kind included', () => {
  const [first, second] = splitWechatMessageEnvelopes('张三:\r\n10号20元\r\n11号30元\u2028李四:\r12号40元\n')
  expect(first).toStrictEqual({
    nickname: '张三',
    text: '10号20元 \n11号30元',
    sourceStart: 5,
    sourceEnd: 19,
    line: 1,
    envelopeId: 'semantic-source-message-1-5-19',
  })
  expect(second).toMatchObject({ nickname: '李四', text: '12号40元', line: 4 })
})

test('messages stand in their order, never overlap and leave no order out', () => {
  const line = fc.constantFrom(
    ...['张三:', '李四: 10号20元', '王五 12:30', '张三', '12:30', '<12:30>', '23:', '8888:', '88: 鼠10', '5门:', '门:'],
    ...[
      '门（港）: 1号5元',
      '特：11号30元',
      '特码',
      '10号20元',
      '01.02各',
      '1:2:3各10',
      '鼠10',
      '早上好',
      '',
      '  ',
      '通知:',
    ],
    ...[
      '张三: 1号5元  李四: 2号5元',
      '特码 李四: 11号30元',
      '张三 12:30 李四: 好',
      '今晚开奖为准',
      '[图片]',
      '王五 12:30 鼠10',
    ],
  )
  const names = fc.subarray(['张三', '张三:', '8888', '特码', '李四'])
  fc.assert(
    fc.property(fc.array(line, { maxLength: 12 }), names, (lines, knownNames) => {
      const source = lines.join('\n')
      const envelopes = splitWechatMessageEnvelopes(source, knownNames)
      let end = -1
      for (const { text, sourceStart, sourceEnd } of envelopes) {
        expect(sourceStart).toBeGreaterThanOrEqual(end)
        expect(text.trim()).not.toBe('')
        // Names of senders are hidden in it.
        expect(text).toHaveLength(sourceEnd - sourceStart)
        end = sourceEnd
      }
      const orders = source.split('10号20元').length
      const kept = envelopes
        .map(({ text }) => text)
        .join('\n')
        .split('10号20元').length
      if (envelopes.length > 0) expect(kept).toBe(orders)
    }),
    { numRuns: 1_000 },
  )
})

test('a long text of nothing but heads is read once', () => {
  const started = cpuMs()
  for (const word of ['好', '1', '鼠', '鼠 ', '1 ', '书1'])
    splitWechatMessageEnvelopes(`${word.repeat(15_000)}\n张三:\n好`)
  for (const line of ['张三:', '88:', '1:2:', '张三 12:30', '张三\n12:30', '特码 李四: 11号30元', '']) {
    splitWechatMessageEnvelopes(`张三: 好\n${`${line}\n`.repeat(2_500)}`, ['张三'])
  }
  expect(cpuMs() - started).toBeLessThan(20_000)
})

test('a message that is too long is not read, and keeps no other from being read', () => {
  const long = '特码01各10\n'.repeat(1_500).trimEnd()
  const reasons = (text: string) =>
    splitWechatMessageEnvelopes(text).map(({ nickname, ownershipReview }) => [nickname, ownershipReview?.reason])
  expect(reasons(`张三:\n${long}\n\n李四:\n特码02各10`)).toEqual([
    ['张三', 'too-long'],
    ['李四', undefined],
  ])
  expect(reasons(long)).toEqual([['待确认', 'too-long']])
  expect(reasons(long.slice(0, 9_999))).toEqual([])
})
