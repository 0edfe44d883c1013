import { expect, test } from 'vitest'
import { confirmationReplyRanges } from './confirmation-replies'
import { splitWechatMessageEnvelopes } from './sender-envelopes'

const replies = (text: string) => {
  const source = text.replaceAll('/', '\n')
  return confirmationReplyRanges(splitWechatMessageEnvelopes(source)).map(({ start }) => start)
}

test.each([
  ['张三:/1/李四:/10号20元/张三:/ 1 ', [4, 22]],
  ['张三:/1/李四:/1', []],
  ['张三:/1/张三:/11/张三:/1。', []],
  ['张三:/05各10，收到回1/李四:/1', [19]],
  // The second one stands under a heading that may be a sender.
  ['张三:/1/5门:/1', []],
  ['张三:/1/5门:/1/张三:/1', [4, 16]],
])('%s', (text, starts) => expect(replies(text)).toEqual(starts))
