import { expect, test } from 'vitest'
import { withKnowledge } from '../../../evidence/evidence-token'
import { withTokens } from '../../clause-message'
import { orderOf } from '../../segmentation/orders-for-tests'
import { amountSegments } from './segment-handoffs'

const REGIONS: ReadonlyMap<string, string> = new Map([
  ['香港', '香港六合彩'],
  ['老澳', '老澳门六合彩'],
])

/** The segments with " | " between them and "^" before one that follows a run of regions. 77元 is a second price. */
function segmentsOf(text: string): string | undefined {
  const order = orderOf(text)
  const tokens = order.tokens.map((token) => {
    const normalized = REGIONS.get(token.raw) ?? token.normalized
    const isSecondPrice = token.kind === '金额' && token.raw === '77'
    const read = { ...token, normalized }
    return isSecondPrice ? withKnowledge(read, 'ontology.amount.competing-unpriced-followup') : read
  })
  return amountSegments(withTokens(order, tokens))
    ?.segments.map(({ start, end, followsRegionRun }) => `${followsRegionRun ? '^' : ''}${text.slice(start, end)}`)
    .join(' | ')
}

test.each([
  // Another list with a price word of its own, parted from the price before it.
  ['01.02各10\n03.04各20', '01.02各10 | 03.04各20'],
  ['01.02各10，03.04各20', '01.02各10 | 03.04各20'],
  ['01.02各10元03.04各20', undefined],
  ['01各10 特码02各20', '01各10 | 特码02各20'],
  ['01各10 三中三02.03.04各20', undefined],
  ['01各10 复02.03.04各20', undefined],
  ['01各10 买02各20', undefined],
  ['01各10 02 50各20', undefined],
  ['01//10 02//20', undefined], // pairs are one list
  ['01各10 77元 02//20', '01各10 77元 | 02//20'],

  // Zodiacs may go on with the play, unless a region or a second price stands between.
  ['01各10\n鼠各20', undefined],
  ['01各10\n老澳鼠各20', '01各10 | 老澳鼠各20'],
  ['01各10 77元 鼠各20', '01各10 77元 | 鼠各20'],

  // So may just as many numbers as the play takes.
  ['三中三01.02.03各10\n04.05.06各20', undefined],
  ['三中三01.02.03各10\n04.05各20', '三中三01.02.03各10 | 04.05各20'],
  ['三中三01.02.03各10\n老澳04.05.06各20', '三中三01.02.03各10 | 老澳04.05.06各20'],

  ['01各10\n香港老澳\n02各20', '01各10 | 香港老澳\n02各20'],
  ['01各10香港老澳 02各20', '01各10香港老澳 | ^02各20'],
  ['01各10香港老澳02各20', undefined],
  ['01各10，老澳02', '01各10 | 老澳02'],
  ['01各10\n香港老澳', undefined],
  ['香港老澳\n01各10\n02各20', undefined],

  // Without any of these, every amount behind a play for zodiacs may close an order, if another play follows.
  ['特肖鼠10元牛20元三中三01.02.03每组5', '特肖鼠10元 | 牛20元 | 三中三01.02.03每组5'],
  ['特肖鼠10元老澳香港三中三01.02.03每组5', undefined],
  ['特肖鼠10元牛20元', undefined],
  ['01各0\n02各0', undefined],
])('%j', (text, expected) => expect(segmentsOf(text)).toBe(expected))
