/*
 * Pins down the form of the signature, the hash values, and which sender names are accepted or
 * matter to a text. The tables pair small sets of declarants, or short chats, with the exact keys
 * expected.
 */
import { expect, test } from 'vitest'
import {
  RECOGNITION_SESSION_SIGNATURE,
  registeredSenderKeys,
  relevantRegisteredSenderKeys,
  stableHash,
} from './recognition-identity'

test('a signature names the rules, the number table and all versions', () => {
  // Fixes the form, not the hashes, so raising a version inside the fingerprint passes, while a
  // new rules version must be entered here.
  expect(RECOGNITION_SESSION_SIGNATURE).toMatch(
    /^rules-0\.371\.2:[0-9A-F]{64}:number-element-namespaces-v1:semantic-fingerprint:[0-9a-f]{8}:business-context-v2$/,
  )
})

// The last row guards the padding: its hash has only six digits of its own.
test.each([
  ['', '811c9dc5'],
  ['a', 'e40c292c'],
  ['rule-63', '005f9015'],
])('the hash of %j is %s', (text, hash) => expect(stableHash(text)).toBe(hash))

const declarant = (id: string, name: string) => ({ id, name })
const binding = (nickname: string, declarantId: string) => ({ id: `${nickname}-${declarantId}`, nickname, declarantId })

test.each([
  ['names and nicknames', [declarant('d1', 'Ｂob')], [binding(' 小莫', 'd1')], ['Bob', '小莫']],
  ['two declarants of one name', [declarant('d1', '小莫'), declarant('d2', '小莫 ')], [], []],
  ['one id on two records', [declarant('d1', '小莫'), declarant('d1', '老王')], [binding('阿强', 'd1')], []],
  [
    'a nickname of two declarants, one of whom bears it',
    [declarant('d1', '小莫'), declarant('d2', '老王')],
    [binding('小莫', 'd1'), binding('小莫', 'd2')],
    ['老王'],
  ],
  ['a name that now is the nickname of nobody', [declarant('d1', '小莫')], [binding('小莫', 'gone')], []],
  ['names that cannot be seen', [declarant('d1', '\u200b')], [binding('\u3000', 'd1')], []],
])('%s', (_, declarants, nicknameBindings, keys) => {
  // The order of the keys is checked too: Bob sorts ahead of 小莫.
  expect(registeredSenderKeys({ declarants, nicknameBindings })).toEqual(keys)
})

// 特码 alone is a play; only the books can say that it is a sender.
test.each([
  ['特码：01各10', ['特码']],
  ['老王：02各10\n\n特码：01各10', ['特码']],
  ['老王：02各10\n特码：01各10', []],
  ['老王：02各10', []],
])('%j depends on %j', (text, keys) => {
  // 阿强 is known but heads no line, so it must not turn up in any row.
  expect(relevantRegisteredSenderKeys(text, ['阿强', '特码'])).toEqual(keys)
})
