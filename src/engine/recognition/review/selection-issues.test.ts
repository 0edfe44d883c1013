/*
 * Runs the selection checks on notes of written tokens and compares the words in question, set in
 * 〈〉, with the text asked about them. An empty string means that nothing is asked.
 */
import { expect, test } from 'vitest'
import { asked, playBlockedBy, reviewOf } from './reviews-for-tests'
import { collectDuplicateSelectionIssues, collectInvalidSelectionIssues } from './selection-issues'

test('a head that exists waits for the one beside it that does not', () => {
  // The id in braces is what the check looks for; no blocked play is needed.
  const review = reviewOf('属性〈3头〉{ontology.attribute.number-head.mixed-invalid-pool} 介词〈各〉 金额〈10〉')
  expect(asked(collectInvalidSelectionIssues, review)).toBe('〈3头〉3头与非法头数同池，需确认')
})

test('a number out of range is told once the play is known, and only where it is the cause', () => {
  const note = '玩法〈特码〉 号码〈49〉 噪声〈.〉 号码〈50〉 介词〈各〉 金额〈10〉'
  const understood = { gameplay: '特码', selection: '49 50' }
  const blocked = reviewOf(note, { understood, ...playBlockedBy('特码', 'invalid-number-selection') })
  expect(asked(collectInvalidSelectionIssues, blocked)).toBe('〈50〉50不在01至49内')
  // The same note without the blocking reason: 50 is still out of range, but nobody asks.
  expect(asked(collectInvalidSelectionIssues, reviewOf(note, { understood }))).toBe('')
})

test.each([
  ['二中二', '05', '〈05〉05重复 〈05〉05重复'],
  ['特码', '05', ''], // each number is an order of its own
  ['二中二', '50 51', ''], // no numbers, but not the same ones
])('%s with %s twice', (play, pending, question) => {
  // A single word fills both places, so 05 stands twice.
  const [first = '', second = first] = pending.split(' ')
  const review = reviewOf(`玩法〈${play}〉 号码〈${first}〉 噪声〈.〉 号码〈${second}〉`, {
    understood: { gameplay: play, selection: pending },
    pending: pending === '05' ? '' : pending,
    ...playBlockedBy(play, 'duplicate-selection-in-group'),
  })
  expect(asked(collectDuplicateSelectionIssues, review)).toBe(question)
})
