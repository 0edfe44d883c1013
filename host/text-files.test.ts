/*
 * Writes the same text to disk in several encodings and checks that reading gives it back, and
 * gives undefined for a picture.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, expect, test } from 'vitest'
import { readTextFile } from './text-files'

const folder = mkdtempSync(join(tmpdir(), 'texts-'))
afterAll(() => rmSync(folder, { recursive: true }))

const TEXT = '特码 05各10\n'
/**
 * The first zero byte belongs to the space, at index 5; swapped, it is at 4. Odd or even decides
 * the byte order.
 */
const UTF_16 = Buffer.from(TEXT, 'utf16le')

// The picture's first zero byte is at index 8, so it is tried as utf-16be, where its 19 bytes
// cannot decode.
test.each([
  ['UTF-8', Buffer.from(TEXT), TEXT],
  ['UTF-8 with a mark in front', Buffer.from(`\uFEFF${TEXT}`), TEXT],
  ['GBK', Buffer.from('ccd8c2eb203035b8f731300a', 'hex'), TEXT],
  ['UTF-16 with a mark in front', Buffer.from(`\uFEFF${TEXT}`, 'utf16le'), TEXT],
  ['UTF-16', UTF_16, TEXT],
  ['UTF-16, the other way round', Buffer.from(UTF_16).swap16(), TEXT],
  ['a picture', Buffer.from('89504e470d0a1a0a0000000d49484452ffd8dd', 'hex'), undefined],
])('a file in %s', (name, bytes, text) => {
  const path = join(folder, name)
  writeFileSync(path, bytes)
  expect(readTextFile(path)).toBe(text)
})
