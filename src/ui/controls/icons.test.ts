/*
 * Guards the drawings against unnoticed changes: each markup is hashed again and compared with its
 * stored digest, and one rendered icon is checked as text.
 */
import { createHash } from 'node:crypto'
import { expect, test } from 'vitest'
import { AndroidSketchIcons, sketchIcon } from './icons'
import { viewText } from './view-for-tests'

// Whoever changes a drawing finds its new digest here.
test('every drawing carries its digest', () => {
  const digests = Object.entries(AndroidSketchIcons).map(([name, { markup }]) => [
    name,
    createHash('sha256').update(markup).digest('hex'),
  ])
  // Adding or removing an icon means changing this count too.
  expect(digests).toHaveLength(18)
  expect(Object.fromEntries(digests)).toEqual(
    Object.fromEntries(Object.entries(AndroidSketchIcons).map(([name, { sha256 }]) => [name, sha256])),
  )
})

test('a drawing stands in a template with its own box', () => {
  const { markup } = AndroidSketchIcons.search
  // The search icon brings its own 23-unit box, so a fixed default would show up here.
  expect(viewText(sketchIcon('search', 'quiet'))).toBe(
    `<svg class="sketch-icon quiet" viewBox="0 0 23 23" aria-hidden="true" data-sketch-icon="search">${markup}</svg>`,
  )
})
