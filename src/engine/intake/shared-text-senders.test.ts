import { expect, test } from 'vitest'
import { sharedTextEnvelopes, sharedTextSemanticView } from './shared-text-senders'

/** 张三〈10号20元〉. A slash ends a line. */
const told = (text: string) =>
  sharedTextEnvelopes(text.replaceAll('/', '\n'))
    .map((envelope) => `${envelope.nickname}〈${envelope.text}〉`)
    .join(' ')
    .replaceAll('\n', '/')

test.each([
  ['10号20元', ''],
  ['张三:/10号20元//好/李四: 11号30元/好', '张三〈10号20元//好〉 李四〈11号30元/好〉'],
  ['张三:/李四:/10号20元', '李四〈10号20元〉'], // who has said nothing has no message
  ['88:/88:/99:/好', '99〈好〉'],
  ['张三: 好  李四: 好', '张三〈好〉 李四〈好〉'],
  ['张三: 好 李四: 好/好', '张三〈好 李四: 好/好〉'],
  ['张三/2024年5月6日 下午3:04/好', '张三〈好〉'],
  ['张三/昨天 3:04/好', ''], // only the whole date makes a head
  ['张三 12:30/好', ''],
  ['张三:01.02各10', '张三〈01.02各10〉'],
  ['张三:今晚吃什么', ''],
  // Headings and orders are nobody.
  ['特码:/10号20元', ''],
  ['门:/10号20元', ''],
  ['张三:/好/红波:/好', '张三〈好/红波:/好〉'],
  ['88: 好', ''],
  ['特码 李四: 好', ''],
])('%s', (text, messages) => expect(told(text)).toBe(messages))

test('an exported chat is headed by names and clocks', () => {
  expect(told(sharedTextSemanticView('张三  12:30\n好\n李四  12:31\n好'))).toBe('张三〈好〉 李四〈好〉')
})
