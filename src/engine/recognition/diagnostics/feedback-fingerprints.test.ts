/*
 * Holds the hand-written SHA-256 against that of Node, then pins the exact text that goes into a
 * fingerprint. A changed prefix, version or member order fails here, because it would change the
 * hashes.
 */
import { createHash } from 'node:crypto'
import { expect, test } from 'vitest'
import { buildRecognitionFeedbackFingerprints, fingerprint, sha256, stableJson } from './feedback-fingerprints'

/**
 * Node writes a lone surrogate as U+FFFD, and the hand-written encoder must do the same; the split
 * halves in the last text test this.
 */
const sha256OfNode = (text: string): string => createHash('sha256').update(text, 'utf8').digest('hex')

// Around 56 and 64 bytes the length no longer fits into the last block.
test.each([
  '',
  'abc',
  ...[55, 56, 63, 64, 119, 120, 5000].map((length) => 'x'.repeat(length)),
  'é特码🐴\ud83d各10\udc34',
])('hashes %j as everybody does', (text) => expect(sha256(text)).toBe(sha256OfNode(text)))

test('members are sorted at every depth, lists keep their order, and absent members are left out', () => {
  // An absent value vanishes from a record but becomes null in a list, where dropping it would
  // shift its neighbours.
  const value = { b: [{ d: 1, c: undefined, a: '特' }, undefined], a: { z: 0.1, y: null } }
  expect(stableJson(value)).toBe('{"a":{"y":null,"z":0.1},"b":[{"a":"特","d":1},null]}')
})

test('a text is hashed as it is, any other value as JSON, each under its namespace', () => {
  expect(fingerprint('evidence', 'a')).toBe(sha256OfNode('recognition-feedback:evidence:v1\0a'))
  expect(fingerprint('evidence', ['a'])).toBe(sha256OfNode('recognition-feedback:evidence:v1\0["a"]'))
})

test('full-width and half-width texts have one raw shape', () => {
  const rawShapeOf = (sourceText: string) =>
    buildRecognitionFeedbackFingerprints({
      sourceText,
      evidenceShape: [],
      canonicalShape: [],
      intentGapShape: {},
      businessDifferenceShape: {},
      deduplicationShape: {},
    }).rawShape
  expect(rawShapeOf('ＨＫ０５各10')).toBe(rawShapeOf('HK05各10'))
  expect(rawShapeOf('HK06各10')).not.toBe(rawShapeOf('HK05各10'))
})
