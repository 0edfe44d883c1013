/*
 * Checks on one small text how a session is taken apart into cached messages.
 */
import { expect, test } from 'vitest'
import { recognize } from '../recognition-entry'
import { cacheMessages } from './message-cache'

test('each message keeps what was found in it, its own line and the headings above it', () => {
  const text = '张三:\r\n香港\r\n张三: 01各5\n02各5\n李四:\u2028[图片]'
  const messages = cacheMessages(text, recognize(text))
  expect(
    messages.map(({ envelope, bodyLine, incomingContextFingerprint, orders, classified }) => [
      envelope.text,
      bodyLine,
      incomingContextFingerprint,
      orders.map(({ sourceText }) => sourceText),
      classified.map(({ kind }) => kind),
    ]),
  ).toEqual([
    ['香港', 2, '', [], ['彩种提示']],
    ['01各5\n02各5', 3, '香港', ['01各5', '02各5'], []],
    ['[图片]', 6, '', [], ['图片占位']],
  ])
})
