import { expect, test } from 'vitest'
import { AndroidSemanticRecognizer } from '../../src/engine/orders/engine-interface'
import { differences, EXPECTED_MESSAGES } from './expected-messages'
import stillDifferent from './still-different.json'

// Whole pasted texts, and the exact orders and questions that they must give. Those on the list are not exact yet. The
// list only ever says what is true: `npm run recognise -- --expected --write-list` renews it.
const listed = new Set<string>(stillDifferent)
const settled = EXPECTED_MESSAGES.filter((message) => message.settled)

const found = (message: (typeof settled)[number]) =>
  differences(message, JSON.parse(AndroidSemanticRecognizer.recognize(message.text)))

test.each(settled.filter(({ id }) => !listed.has(id)))('$id $text', (message) => expect(found(message)).toEqual([]))

test('what is on the list still differs', () => {
  const exact = settled.filter((message) => listed.has(message.id) && found(message).length === 0)
  expect(exact.map(({ id }) => id)).toEqual([])
})
