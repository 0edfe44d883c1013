import { expect, test } from 'vitest'
import { repeatedConfirmationReplyRanges } from './confirmation-replies'
import { splitWechatMessageEnvelopes } from './sender-envelopes'

const replies = (text: string) => {
  const source = text.replaceAll('/', '\n')
  return repeatedConfirmationReplyRanges(splitWechatMessageEnvelopes(source)).map(({ start }) => start)
}

test.each([
  ['张三:/1/李四:/10号20元/张三:/ 1 ', [4, 21]],
  ['张三:/1/李四:/1', []],
  ['张三:/1/张三:/11/张三:/１/张三:/1。', []],
  // The second one stands under a heading that may be a sender.
  ['张三:/1/5门:/1', []],
  ['张三:/1/5门:/1/张三:/1', [4, 16]],
])('%s', (text, starts) => expect(replies(text)).toEqual(starts))
