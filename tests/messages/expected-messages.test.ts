import { expect, test } from 'vitest'
import { AndroidSemanticRecognizer } from '../../src/engine/orders/engine-interface'
import evenings from './evenings.json'
import { differences, EXPECTED_MESSAGES } from './expected-messages'

// Whole pasted texts, and the exact orders and questions that they must give.
// The evenings are chats in which players, keeper and daily life get mixed up.
test.each([...EXPECTED_MESSAGES, ...evenings].filter(({ settled }) => settled))('$id $text', (message) => {
  expect(differences(message, JSON.parse(AndroidSemanticRecognizer.recognize(message.text)))).toEqual([])
})
