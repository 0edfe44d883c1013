import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import type { SourceRange } from '../../language/source-text'
import { exactTailEvidence } from './tail-relations'

/** The orders of a message: the word for the play, the tails with 尾 where it is written, the price. */
function tailOrders(message: string): readonly string[] {
  const written = (range: SourceRange | undefined): string => (range ? message.slice(range.start, range.end) : '')
  return exactTailEvidence(message).map((order) => {
    const tails = `${order.tails.map(written)}${order.suffixes.map(written).join('')}`
    return `${order.kind} ${written(order.play)} ${tails} ${order.amount.text}${order.unit?.text ?? ''}`
  })
}

test.each([
  // Play, tails and price in any order
  ['平3尾各10', ['ping 平 3尾 10']],
  ['3尾平10文', ['ping 平 3尾 10文']],
  ['3尾平特10', ['ping 平特 3尾 10']],
  ['平3.5.7尾各10', ['ping 平 3,5,7尾 10']],
  ['平3尾=10', ['ping 平 3尾 10']],
  ['平3.5尾=10', ['ping 平 3,5尾 10']],
  ['平1-2-3尾各10元', ['ping 平 1,2,3尾 10元']],
  ['平尾3尾5尾各-10', ['ping 平尾 3,5尾尾 10']],
  ['平特3尾、5尾各10', ['ping 平特 3,5尾尾 10']],
  ['3尾5尾平各10', ['ping 平 3,5尾尾 10']],
  ['3.5尾数🀄平特，各10#', ['ping 平特 3,5尾数 10#']],
  ['各10平尾3.5', ['ping 平尾 3,5 10']],
  ['平各10 3.5尾', ['ping 平 3,5尾 10']],
  ['平特3尾100', ['ping  3尾 100']],
  ['平特3尾=100', ['ping  3尾 100']],
  ['平特尾3尾10 5尾20', ['ping  3尾 10']],
  ['平12-3尾各10', []],
  ['平3.5各10', []],
  ['平3.5尾各0', []],
  ['平3.5尾各-10', []],
  // Linked tails
  ['1.2/3.4/二连尾各10', ['linked  1,2,3,4 10']],
  ['1.2/3.4/二连尾各10 共40', []],
  ['1.2/3.3/二连尾各10', []],
  ['三连尾1.2.3各10', ['linked  1,2,3 10']],
  ['三连尾0 7 4一组20', ['linked  0,7,4 20']],
  ['二连尾1 3尾4、5尾10', ['linked  1,3,4,5 10']], // 4 is no price
  ['3连尾带零尾 0 1 2尾 10元', ['linked  0,1,2 10元']],
  ['三连尾1.2.3 10', []],
  ['三连尾1.2各10', []],
  ['香港平3尾各10', ['ping 平 3尾 10']],
  // Several orders
  ['二连尾1.2各5\n平3尾各10 平5.6尾各20', ['linked  1,2 5', 'ping 平 3尾 10', 'ping 平 5,6尾 20']],
  ['鼠10平，3尾各20', []], // 平 and 平特 belong to the price that they touch
  ['鼠10元平特\n3尾各20', []],
  ['平3尾各10平5尾各20', ['ping 平 5尾 20']], // the first price does not end before 平
  ['平3.5尾各0 平2.4尾各10', ['ping 平 2,4尾 10']],
])('%s', (message, expected) => expect(tailOrders(message)).toEqual(expected))

test('long runs of one character take no time', () => {
  const begin = cpuMs()
  for (const character of [' ', ',', '5', '1 ', '1/', '尾', '平', '平1', '-', '5尾', '平3尾各10 ', '二连尾1.2各10 ']) {
    exactTailEvidence(`平尾各10连尾${character.repeat(5000)}x`)
  }
  expect(cpuMs() - begin).toBeLessThan(3000)
})

test('a long row of touching orders is read in time', () => {
  const begin = cpuMs()
  expect(exactTailEvidence('平尾0尾100'.repeat(2000))).toHaveLength(2000)
  expect(cpuMs() - begin).toBeLessThan(2000)
})
