/*
 * Runs the reader of 兰 and 篮 on short texts and compares the tokens it leaves, with the knowledge
 * ids that prove them in braces.
 */
import { expect, test } from 'vitest'
import { scanWith } from '../scan-for-tests'
import { toldWithKnowledge } from '../tokens-for-tests'
import { colourSlots } from './colour-slots'

const SLOT = 'ontology.attribute.controlled-color-slot'
const SIZE = `attribute.intersection.compact-color-size ${SLOT}`
const PARITY = `attribute.intersection.compact-color-parity ${SLOT}`
const WAVE = `ontology.attribute.wave ${SLOT}`

// An empty string means no token at all: 兰大10 has no 各, and in 篮大；各10 the stop cuts the price off.
test.each([
  ['兰大各10', `属性 蓝大〈兰大〉{${SIZE} ontology.attribute.compound-near-shape}`],
  ['兰单号各10', `属性 蓝单〈兰单〉{${PARITY} ontology.attribute.compound-near-shape}`],
  ['兰波大各10', `属性 蓝波〈兰〉{${WAVE}}`],
  ['兰大10', ''],

  ['篮大,各 10', `属性 蓝大〈篮大〉{${SIZE} ontology.attribute.controlled-color-near-shape}`],
  ['篮波10元一个', `属性 蓝波〈篮波〉{${WAVE} ontology.attribute.controlled-color-near-shape}`],
  ['篮大10', ''],
  ['篮大；各10', ''],
  ['篮球各10', ''],
])('%j', (text, tokens) => expect(toldWithKnowledge(scanWith(text, colourSlots))).toBe(tokens))
