/*
 * Draws small editors from a line of signs and checks the plain text and the caret offset that are
 * read back from them, then the escaping of markup. The cases cover nested divisions, line breaks
 * and the one closing newline that is dropped.
 */
import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'

declare const tested: typeof import('./editor-text')

const test = chromiumTest('src/ui/entry/editor-text.ts')

// ¶ is a line-break element, [ ] a division, | the caret.
test.for([
  ['a[b]|', 'a\nb', 3],
  ['a[¶][b]', 'a\n\nb'],
  ['[a][[b]]|c', 'a\nb\nc', 4],
  ['¶', ''],
  ['a¶|b\n', 'a\nb', 2],
  ['a¶b|\n', 'a\nb', 3],
  ['one\n\n', 'one\n'],
] as const)('%s', async ([drawn, text, caret], { page }) => {
  const read = await page.evaluate((drawn) => {
    const source = document.body.appendChild(document.createElement('section'))
    let host: Element = source
    for (const sign of drawn) {
      // Every letter becomes a text node of its own, and the caret is set on the element around
      // it, not inside a text. For `a[b]|` the reader collects `a\nb\n`, drops the last newline,
      // and puts the caret at the end, 3.
      if (sign === '[') host = host.appendChild(document.createElement('div'))
      else if (sign === ']') host = host.parentElement ?? source
      else if (sign === '¶') host.append(document.createElement('br'))
      else if (sign === '|') getSelection()?.collapse(host, host.childNodes.length)
      else host.append(sign)
    }
    return { text: tested.plain({ source }), caret: tested.caretOffset({ source }) }
  }, drawn)
  expect(read).toEqual({ text, caret })
})

test('markup in a chat is shown as it was written', async ({ page }) => {
  // The `&amp;` in the chat must come out as `&amp;amp;`: each sign is replaced once, and the new
  // entities are not gone over again.
  const shown = await page.evaluate(() => tested.esc(`<b title="1">'&amp;`))
  expect(shown).toBe('&lt;b title=&quot;1&quot;&gt;&#39;&amp;amp;')
})
