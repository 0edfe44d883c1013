import { expect, test } from 'vitest'
import { cpuMs } from '../../../tests/cpu-time'
import { type ProcessingKind, reviewSubmissionPolicy, shouldDisplayPending } from './review-policy'

/** The reason, with an exclamation mark where the orders must wait. */
function verdict(text: string, kind: ProcessingKind = '无法识别', staleSourceReference = false): string {
  const { isBlocking, reasonCode } = reviewSubmissionPolicy({ kind, text, staleSourceReference })
  return `${reasonCode}${isBlocking ? '!' : ''}`
}

test.each([
  ['', 'ordinary-chat'],
  [' \n', 'reaction'],
  ['👍🏻 ❤️', 'reaction'],
  ['[表情/贴纸]', 'reaction'],
  ['[ 表情 ]', 'ordinary-chat'],
  ['【表情】', 'ordinary-chat'],
  ['[图片]', 'non-text'],
  ['[语音] 3秒', 'ordinary-chat'],
  ['…～', 'reply-symbol'],
  ['…～a', 'ordinary-chat'],
  ['撤销 01.02各10', 'cancellation!'],
  ['金额好像算多了', 'accounting-review-chat'],
  ['对账 少了', 'accounting-review-chat'],
  ['对账。少了', 'ordinary-chat'],
  ['算多了 01、02', 'missing-order-fields!'],
  ['计划下 5元', 'planned-or-question-order!'],
  ['计划下 五元', 'ordinary-chat'],
  ['能不能买平特', 'planned-or-question-order!'],
  ['跟张三一样', 'missing-order-fields!'],
  ['那我也来一样的', 'missing-order-fields!'],
  ['张三的我也来一份', 'missing-order-fields!'],
  ['跟张三一样来一份', 'missing-order-fields!'],
  ['来一份一样的', 'missing-order-fields!'],
  ['跟张三一样，加倍', 'missing-order-fields!'],
  ['算我一份', 'missing-order-fields!'],
  ['照图片买', 'missing-order-fields!'],
  ['我跟10块', 'missing-order-fields!'],
  ['我也要睡觉了', 'ordinary-chat'],
  ['上面是小李的', 'missing-order-fields!'],
  ['记小李账上', 'missing-order-fields!'],
  ['记我妈账上', 'missing-order-fields!'],
  ['记我账上', 'ordinary-chat'],
  ['记在我名下', 'ordinary-chat'],
  ['跟五哥', 'missing-order-fields!'],
  ['同五哥', 'missing-order-fields!'],
  ['跟你说个事', 'ordinary-chat'],
  ['好的，都写好了', 'ordinary-chat'],
  ['新澳封盘了，不收了', 'ordinary-chat'],
  ['记错了', 'missing-order-fields!'],
  ['不写了', 'missing-order-fields!'],
  ['发错群了', 'missing-order-fields!'],
  ['再加20块', 'missing-order-fields!'],
  ['不好意思，发重了', 'missing-order-fields!'],
  ['跟昨天一样冷', 'ordinary-chat'],
  ['12-30', 'missing-order-fields!'],
  ['2024-05-06 开会', 'ordinary-chat'],
  ['2024/05/06 开会', 'missing-order-fields!'],
  ['149各位', 'missing-order-fields!'],
  ['50各位', 'ordinary-chat'],
  ['50各', 'missing-order-fields!'],
  ['鼠各10', 'missing-order-fields!'],
  ['鼠 五 块', 'missing-order-fields!'],
  ['十二号二十块', 'missing-order-fields!'],
  ['三七五十', 'missing-order-fields!'],
  ['蓝买50', 'missing-order-fields!'],
  ['五十块 三七', 'missing-order-fields!'],
  ['三百二', 'ordinary-chat'],
  ['马上50', 'ordinary-chat'],
  ['十二号三点', 'ordinary-chat'],
  ['010203=5', 'missing-order-fields!'],
  ['0102 10块', 'missing-order-fields!'],
  ['1201元', 'ordinary-chat'],
  ['13812345678 10块', 'ordinary-chat'],
  ['鼠各', 'ordinary-chat'],
  ['4头', 'missing-order-fields!'],
  ['5头', 'ordinary-chat'],
  ['包双', 'missing-order-fields!'],
  ['书包大', 'ordinary-chat'],
  ['大100元 小50元', 'missing-order-fields!'],
  ['双11快乐', 'ordinary-chat'],
  ['@小王 收到。。', 'system-message'],
  ['[ok', 'system-message'],
  ['收到了', 'ordinary-chat'],
  ['系统公告 明天休息', 'system-message'],
])('%j: %s', (text, expected) => expect(verdict(text)).toBe(expected))

test('what became of the text counts too', () => {
  expect(verdict('[表情]', '无法识别', true)).toBe('stale-source-reference!')
  expect(verdict('随便', '图片占位')).toBe('non-text')
  expect(verdict('随便', '撤销指令')).toBe('cancellation!')
  expect(verdict('01.02各10', '玩法冲突待人工核查')).toBe('gameplay-conflict!')
  expect(verdict('01.02各10', '彩种关联待人工核查')).toBe('region-conflict!')
  expect(verdict('随便', '聊天消息')).toBe('system-message')
  expect(verdict('01.02各10', '聊天消息')).toBe('missing-order-fields!')
})

test.each([
  [{ sourceText: '[动画表情]' }, false],
  [{ sourceText: '[表情/贴纸]' }, true],
  [{ sourceText: '。。' }, false],
  [{ sourceText: ' ' }, false],
  [{ sourceText: '好的' }, true],
  [{ sourceText: ' ', reasonCode: 'stale-source-reference' }, true],
  [{}, true],
])('the list of open items shows %j: %s', (item, isShown) => expect(shouldDisplayPending(item)).toBe(isShown))

test('a long text is read at once', () => {
  const started = cpuMs()
  for (const piece of [' ', '1', '1,', '一', '各', '收到。', '算', '-', '数']) {
    verdict(`${piece.repeat(150_000)}x`)
    verdict(`@收到${piece.repeat(150_000)}x`)
  }
  expect(cpuMs() - started).toBeLessThan(20_000)
})
