import { expect, test } from 'vitest'
import { scanWith } from './scan-for-tests'
import type { Scan } from './scan-setup'
import { told } from './tokens-for-tests'

const everyNumber = ({ board, scanText }: Scan) =>
  board.addMatches('号码', scanText.matchAll(/\d+/g), undefined, board.tokens)

// Without the quantities that open a real scan, which would stand in the way of 一个 and 1个.
test('one recogniser has the message for itself', () =>
  expect(told(scanWith('01各1个号10', everyNumber))).toBe('号码〈01〉 号码〈1〉 号码〈10〉'))
