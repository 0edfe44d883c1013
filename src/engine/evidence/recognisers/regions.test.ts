import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import { nothingFound } from '../findings'
import { scanWith } from '../scan-for-tests'
import { type Scan, setUpScan } from '../scan-setup'
import { told } from '../tokens-for-tests'
import { regions } from './regions'
import { spacedGameplays } from './spaced-gameplays'

const findRegions = (scan: Scan) => regions(scan, nothingFound(spacedGameplays(scan)))

const NEW = '彩种 新澳门六合彩'
const OLD = '彩种 老澳门六合彩'
const HONG_KONG = '彩种 香港六合彩'

test.each([
  ['新老鼠各10', `${NEW}〈新〉 ${OLD}〈老〉`],
  ['新老澳门01各10', `${OLD}〈老澳门〉 ${NEW}〈新〉`],
  ['老香新01各10', `${OLD}〈老〉 ${HONG_KONG}〈香〉 ${NEW}〈新〉`],

  ['香港门平特鼠10', `${HONG_KONG}〈香港〉 噪声 gameplay-prefix-quantifier〈门〉`],
  ['澳门平特鼠10', `${NEW}〈澳门〉`],

  ['hk 01各10', `${HONG_KONG}〈hk〉`],
  ['01各10香港', `${HONG_KONG}〈香港〉`],
  ['01各10 共10 港', `${HONG_KONG}〈港〉`],
  ['港', `${HONG_KONG}〈港〉`],
  ['老：鼠各10', `${OLD}〈老〉`],
  ['老板好', ''],
  // Two draws, but which?
  ['01各10 两家', '噪声 count-of-draws〈两家〉'],
  ['三家都好', ''],
  // 老鼠 and 老虎 are animals, unless more signs or draws stand beside them.
  ['香港老鼠各10', `噪声 zodiac-name-prefix〈老〉 ${HONG_KONG}〈香港〉`],
  ['老鼠牛各10', `${OLD}〈老〉`],
  ['老马 01各10', `噪声 possible-name〈老马〉 ${OLD}〈老〉`],

  ['新 港 01各10', `${HONG_KONG}〈港〉 ${NEW}〈新〉`],
  ['A新港01各10', `${HONG_KONG}〈港〉`],
  ['05号老港各10', `${HONG_KONG}〈港〉 ${OLD}〈老〉`],
  ['01各10 老香', `${OLD}〈老〉 ${HONG_KONG}〈香〉`],
  ['01 10元一个，老、香各1份', `${HONG_KONG}〈香〉 ${OLD}〈老〉`],
  ['01各10 老香同', `${OLD}〈老〉 ${HONG_KONG}〈香〉`],
  ['01各10 老香，老板发财', `${OLD}〈老〉 ${HONG_KONG}〈香〉`],
  ['01各10 老香，\n老板发财', ''],
  ['老香', ''],
])('%j', (text, tokens) => expect(told(scanWith(text, findRegions))).toBe(tokens))

test.each(['新澳', '老香，', ' ', '，'])('thousands of %j take no time', (piece) => {
  const scan = setUpScan(`01各10 老香${piece.repeat(10_000 / piece.length)}\nx`)
  const started = cpuMs()
  findRegions(scan)
  expect(cpuMs() - started).toBeLessThan(1000)
})
