import { readFileSync } from 'node:fs'

/** The text of a file, whether a phone or an old program has written it; nothing where the file is no text. */
export function readTextFile(path: string): string | undefined {
  const bytes = readFileSync(path)
  for (const encoding of encodingsOf(bytes)) {
    try {
      const text = new TextDecoder(encoding, { fatal: true }).decode(bytes)
      if (!text.includes('\0')) return text
    } catch {
      // Written in another way.
    }
  }
  return undefined
}

/** Only UTF-16 holds bytes of nothing: before or behind each digit and line break. */
function encodingsOf(bytes: Buffer): readonly string[] {
  if (bytes[0] === 0xff && bytes[1] === 0xfe) return ['utf-16le']
  if (bytes[0] === 0xfe && bytes[1] === 0xff) return ['utf-16be']
  const nothing = bytes.indexOf(0)
  if (nothing >= 0) return [nothing % 2 ? 'utf-16le' : 'utf-16be']
  return ['utf-8', 'gb18030']
}
