/*
 * Runs the inbox on a real temporary folder and checks waiting and refused side by side.
 */
import { mkdtempSync, rmSync, truncateSync, utimesSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, expect, test } from 'vitest'
import { openSharedTexts } from './shared-texts'

const folder = mkdtempSync(join(tmpdir(), 'shared-'))
afterAll(() => rmSync(folder, { recursive: true }))

test('a file that cannot be read is named, and holds back no other', () => {
  writeFileSync(join(folder, 'chat.txt'), '特码01各10')
  writeFileSync(join(folder, 'disc.img'), '')
  // Extending the empty file sets its size without writing 2 GiB. The read then throws, so the
  // refusal is 无法打开, not 不是文本文件.
  truncateSync(join(folder, 'disc.img'), 2 ** 31) // more than can be read at once
  utimesSync(join(folder, 'disc.img'), 1, 1) // the oldest comes first

  const texts = openSharedTexts(folder)
  expect(texts.waiting().map(({ text }) => text)).toEqual(['特码01各10'])
  expect(texts.refused()).toEqual(['disc.img无法打开，未读取，文件仍在shared文件夹'])
})
