import { expect, test } from 'vitest'
import { stableIdentityHash } from './identity-hashes'

// Stored keys hold these hashes, so they may never change.
test.each([
  ['', 'ztntfp'],
  ['abc', '7aigaz'],
])('the hash of "%s" is %s', (text, hash) => expect(stableIdentityHash(text)).toBe(hash))

// A Chinese character goes in whole: split into bytes, 鼠 would give another hash.
test('a unit above 255 is not split', () => {
  const whole = Math.imul(2_166_136_261 ^ 0x9f20, 16_777_619) >>> 0
  expect(stableIdentityHash('鼠')).toBe(whole.toString(36))
})
