import { expect, test } from 'vitest'
import type { ClauseMessage } from '../../clause-message'
import { messageOf } from '../../messages-for-tests'
import { orderOf } from '../../segmentation/orders-for-tests'
import { businessLines } from './business-lines'

const linesOf = (message: ClauseMessage): readonly string[] =>
  businessLines(message).map(({ range }) => message.sourceText.slice(range.start, range.end))

test.each([
  ['特码\n你好\n01各10', ['特码', '01各10']],
  ['好\n01.02各10 03.04各20', ['01.02各10', ' 03.04各20']],
  ['01.02各10 03.04各20', ['01.02各10 03.04各20']], // a message of one line stays whole
  ['好\n01各10元香港 02各20', ['01各10元香港', ' 02各20']],
  ['好\n01各10 鼠各20 02各5', ['01各10', ' 鼠各20 02各5']], // 各 does not say that each number of the sign is meant
  ['好\n特肖鼠各10 牛各20', ['特肖鼠各10', ' 牛各20']],
  ['好\n三中三01.02.03各10 04各20', ['三中三01.02.03各10 04各20']],
  ['好\n(01)各10 02各20', ['(01)各10 02各20']],
  ['好\n01各10 02 20 03各5', ['01各10', ' 02 20 03各5']],
  ['好\n01.02.03一个号10元三中三 04各5', ['01.02.03一个号10元三中三 04各5']], // they are a group of the play too
  ['好\n01.02一个号10元三中三 04各5', ['01.02一个号10元', '三中三 04各5']],
])('%j', (text, lines) => expect(linesOf(orderOf(text))).toEqual(lines))

test('复式 keeps a line whole', () => {
  const each = '介词〈各〉{pricing.per-selection}'
  const note = `号码〈01〉 噪声〈\n〉 号码〈02〉 ${each} 金额〈10〉 噪声〈复〉{grouping.system-combination} 号码〈03〉`
  expect(linesOf(messageOf(note))).toEqual(['01', '02各10复03'])
})
