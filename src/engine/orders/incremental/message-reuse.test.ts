/*
 * Checks which old message lcsMatches finds for each new one, and at what size it gives up.
 */
import { expect, test } from 'vitest'
import { completeEnvelope } from '../../intake/sender-envelopes'
import { type CachedMessage, messageFingerprint } from './message-cache'
import { lcsMatches } from './message-reuse'

/**
 * A string yields one message for each letter. The line is its index, by which the tests tell
 * equal messages apart.
 */
const messagesOf = (bodies: Iterable<string>) =>
  Array.from(bodies, (text, line) => completeEnvelope({ nickname: '张三', text, sourceStart: 0, sourceEnd: 0, line }))

/**
 * Only the fingerprint matters for matching; the other fields are filler.
 */
const cached = (bodies: Iterable<string>): readonly CachedMessage[] =>
  messagesOf(bodies).map((envelope) => ({
    fingerprint: messageFingerprint(envelope),
    incomingContextFingerprint: '',
    envelope,
    bodyLine: envelope.line,
    ordersBefore: 0,
    orders: [],
    classified: [],
    isContradictory: false,
  }))

// A letter for each message: which old one each new one is, or "-".
test.each([
  ['abc', 'abc', '012'],
  ['abcd', 'abxcd', '01-23'],
  ['abcd', 'acd', '023'],
  ['ab', 'ba', '1-'], // where both could stay, the old one in front gives way
  ['ab', 'xbyb', '-1--'], // a copy behind it takes nothing from the first
  ['abab', 'xab', '-23'],
])('%s, then %s', (before, after, places) => {
  const matches = lcsMatches(cached(before), messagesOf(after))
  expect(Array.from(after, (_, index) => matches?.get(index)?.envelope.line ?? '-').join('')).toBe(places)
})

test('texts that share nothing are compared only while they are short', () => {
  const many = (name: string, length: number) => Array.from({ length }, (_, index) => `${name}${index}`)
  // 499 messages on each side make 500 × 500 = 250,000 cells, just within the limit; 500 make 501
  // × 501 = 251,001.
  expect(lcsMatches(cached(many('old', 499)), messagesOf(many('new', 499)))?.size).toBe(0)
  expect(lcsMatches(cached(many('old', 500)), messagesOf(many('new', 500)))).toBeUndefined()

  // The equal start and end are cut off first, leaving one message on each side to compare.
  const long = many('same', 2_000)
  expect(lcsMatches(cached(long), messagesOf(long.with(1_000, 'changed')))?.size).toBe(1_999)

  // Each text occurs twice, so no ending is certain, but the size forces the whole common ending
  // of 3,999 to be taken.
  const saidTwice = [...long, ...long]
  expect(lcsMatches(cached(saidTwice), messagesOf(saidTwice.with(0, 'changed')))?.size).toBe(3_999)
})
