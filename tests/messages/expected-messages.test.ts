import { expect, test } from 'vitest'
import { AndroidSemanticRecognizer } from '../../src/engine/orders/engine-interface'
import { differences, EXPECTED_MESSAGES } from './expected-messages'

// Whole pasted texts, and the exact orders and questions that they must give.
test.each(EXPECTED_MESSAGES.filter(({ settled }) => settled))('$id $text', (message) => {
  expect(differences(message, JSON.parse(AndroidSemanticRecognizer.recognize(message.text)))).toEqual([])
})
