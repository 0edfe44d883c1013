import { expect, test } from 'vitest'
import { cpuMs } from '../../../tests/cpu-time'
import { repeatedOrders } from './repeated-orders'

/** What the last of the messages is to those before it. Each is written as 张三：10号20元. */
function lastOf(chat: string): string | undefined {
  const messages = chat.split('/').map((message) => {
    const [nickname = '', text = ''] = message.split('：')
    return { nickname, text }
  })
  return [...repeatedOrders(messages)].find(([message]) => message === messages.at(-1))?.[1]
}

test.each([
  ['海哥：01 02各10/客服：特码1.2各10 共20 收到', 'confirmation'],
  ['海哥：01各10/海哥：鼠10/客服：01各10 鼠10 ok', 'confirmation'],
  ['海哥：01各10/客服：收到', undefined],
  ['海哥：01各10/阿芳：01各10', undefined],
  ['海哥：01各10/阿芳：02各10 收到', undefined],
  ['海哥：1.23各10/客服：12.3各10 收到', undefined],
  // There is more to it
  ['海哥：01各10/客服：01各10 03各5 收到', 'doubtful'],
  ['海哥：01各10/客服：香港01各10 收到', 'doubtful'],
  ['海哥：01各10/客服：海哥 01各10=10', 'doubtful'],
  ['海哥：01各10/阿芳：好的 01各10', 'doubtful'],
  ['海哥：01各10/海哥：01各10 收到没', 'doubtful'],
])('%s: %s', (chat, repetition) => expect(lastOf(chat)).toBe(repetition))

test('thousands of answers are read in good time', () => {
  const started = cpuMs()
  repeatedOrders(Array.from({ length: 3_000 }, (_, index) => ({ nickname: `客${index}`, text: `01各${index} 收到` })))
  repeatedOrders([{ nickname: '海哥', text: 'ok. '.repeat(20_000) }])
  expect(cpuMs() - started).toBeLessThan(1_000)
})
