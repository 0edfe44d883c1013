/*
 * Checks how blockPartition cuts a message into blocks of lines, with blocks and remainders
 * written into one string so that a row shows the cuts directly. Each row has a name, a text and
 * the expected string. Undefined stands for a message that cannot be cut or that yields a single
 * block.
 */
import { expect, test } from 'vitest'
import { orderOf } from '../../segmentation/orders-for-tests'
import { blockPartition } from './block-partition'

/** The blocks of a message, line ends as "/"; behind ">" what is left of one. */
function blocksOf(text: string): string | undefined {
  const partition = blockPartition(orderOf(text))
  // Line breaks between two blocks lie in neither of them and do not show; those inside a block
  // become slashes.
  const shown = ({ start, end }: { readonly start: number; readonly end: number }): string =>
    text.slice(start, end).replaceAll('\n', '/')
  // Remainders are listed behind all blocks, not at their place in the text.
  return (
    partition && [...partition.blocks.map(shown), ...partition.residuals.map((rest) => `> ${shown(rest)}`)].join(' | ')
  )
}

/**
 * Closed by itself with play, number and price; it often serves as the second block that a
 * partition needs.
 */
const FIRST = '特码01各10'

// 三中三 takes three numbers, so 04.05每组20 becomes a remainder when a good line stands above it, but
// refuses the message when it is the first line below the heading.
test.each([
  ['closed lines', `${FIRST}\n02.03各5\n\n三中三01.02.03每组10`, `${FIRST} | 02.03各5 | 三中三01.02.03每组10`],
  ['one block', FIRST, undefined],
  ['two plays on a line', `${FIRST}特肖鼠各5\n02各5`, undefined],

  // Below a heading
  [
    'each group with its price',
    `${FIRST}\n三中三\n01.02.03每组10\n04.05.06每组20`,
    `${FIRST} | 三中三/01.02.03每组10/04.05.06每组20`,
  ],
  ['one price behind all', `三中三\n01.02.03\n04.05.06\n各10\n${FIRST}`, `三中三/01.02.03/04.05.06/各10 | ${FIRST}`],
  [
    'one price in the heading',
    `三中三每组10\n01.02.03\n04.05.06\n${FIRST}`,
    `三中三每组10/01.02.03/04.05.06 | ${FIRST}`,
  ],
  ['a price that is not for groups', `三中三10元\n01.02.03\n${FIRST}`, undefined],
  ['lists that go on to their price', `特码01\n02\n03各10\n04各5`, '特码01/02/03各10 | 04各5'],
  ['a new region', `三中三\n01.02.03每组10\n老澳\n04.05.06每组20`, '三中三/01.02.03每组10 | 04.05.06每组20'],
  ['a play behind its selections', `01特码\n${FIRST}`, undefined],
  ['nothing below', `${FIRST}\n三中三`, undefined],

  // A line that the heading cannot govern
  ['too few numbers', '三中三\n01.02.03每组10\n04.05每组20', '三中三/01.02.03每组10 | > 04.05每组20'],
  ['a number twice', '三中三\n01.02.03每组10\n04.04.05每组20', '三中三/01.02.03每组10 | > 04.04.05每组20'],
  ['a number above 49', '三中三\n01.02.03每组10\n04.05.60每组20', '三中三/01.02.03每组10 | > 04.05.60每组20'],
  ['two prices', '三中三\n01.02.03每组10\n04.05.06每组20各5', '三中三/01.02.03每组10 | > 04.05.06每组20各5'],
  ['the first line already', `三中三\n04.05每组20\n01.02.03每组10\n${FIRST}`, undefined],

  // Above a title
  ['a list that is no groups', `鼠牛虎兔\n二连肖每组10\n${FIRST}`, undefined],
  ['a play without groups', `01.02\n特码各10\n${FIRST}`, undefined],
  ['a price word between', `鼠牛各\n虎兔\n二连肖每组10\n${FIRST}`, undefined],
])('%s', (_, text, expected) => expect(blocksOf(text)).toBe(expected))
