import { expect, test } from 'vitest'
import { nothingFound } from '../findings'
import { scanWith } from '../scan-for-tests'
import type { Scan } from '../scan-setup'
import { told, toldWithKnowledge } from '../tokens-for-tests'
import { sharedContext } from './shared-context'
import { tailAndHeadTokens } from './tail-and-head-tokens'

const readTailsAndHeads = (scan: Scan) => tailAndHeadTokens(scan, nothingFound(sharedContext(scan)))

test.each([
  [
    '平3.5尾各10',
    '玩法 平尾〈平〉{gameplay.ping-tail structure.compact-ping-tail} 尾数〈3〉{structure.compact-ping-tail} ' +
      '尾数〈5〉{structure.compact-ping-tail} 噪声 tail-slot-suffix〈尾〉{structure.compact-ping-tail} ' +
      '噪声 role-free-compact-ping-tail-topology〈.〉{structure.compact-ping-tail}',
  ],
  ['平特三尾100', '尾数 3〈三〉{gameplay.ping-tail} 噪声 tail-slot-suffix〈尾〉{structure.compact-ping-tail}'],
  ['二连尾1.2各10', '尾数〈1〉{structure.linked-tail-fixed-group} 尾数〈2〉{structure.linked-tail-fixed-group}'],
])('%j', (text, tokens) => expect(toldWithKnowledge(scanWith(text, readTailsAndHeads))).toBe(tokens))

test.each([
  ['尾数3各10', '属性 3尾〈尾数3〉'],
  ['头数 2', '属性 2头〈头数 2〉'],
  ['尾数三', '属性 3尾〈尾数三〉'],
  ['尾数3尾数5', '属性 3尾〈尾数3〉 属性 5尾〈尾数5〉'],
  ['特码尾数3各10', '属性 3尾〈尾数3〉'],
  ['猴尾数3', ''],
  ['尾数字各5', ''],
  ['特头1各10', '噪声 attribute-word-before-digit〈头〉'], // 1头, or the number 1?
  ['3头 4头 头01各10', ''],
])('%j', (text, tokens) => expect(told(scanWith(text, readTailsAndHeads))).toBe(tokens))

test.each([
  ['头数7', '噪声 7头〈头数7〉'],
  ['尾数12各5', '噪声〈尾数12〉'],
  ['尾数两', '噪声〈尾数两〉'],
])('%j keeps its order open', (text, token) => {
  const tokens = scanWith(text, readTailsAndHeads)
  expect(told(tokens)).toBe(token)
  expect(tokens.map(({ coverage }) => coverage?.classification)).toEqual(['diagnostic-pending'])
})
