/*
 * Holds the two stages of pairing a number with its amount to their expected results: finding
 * loosely joined pairs in a text, then dropping those that something else speaks against. The
 * first group compares the text each pair claims, so units and closing periods count as well as
 * digits. The second puts its candidates together by hand, so it tests the choice apart from the
 * weak search.
 */
import { describe, expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import type { SourceRange } from '../../language/source-text'
import { written } from '../tokens-for-tests'
import { localNumberAmountPairCandidates } from './local-pairs'
import { type NumberAmountPairCandidate, pairId } from './number-amount-pair'
import { implicitWeakNumberAmountPairCandidates, resolveNumberAmountPairCandidates } from './weak-pairs'

/** What the pairs claim of the text. */
const claimed = (text: string, pairs: readonly NumberAmountPairCandidate[]) =>
  pairs.map(({ start, end }) => text.slice(start, end))

describe('weak pairs', () => {
  // Behind a lone comma an amount up to 49 without a unit counts as a further number: 12，30 falls,
  // 12 ， 60 stays. Zero needs a unit, as in 12/0斤. A foreign word such as 牛 spoils its own clause
  // only, so 13/40 behind the semicolon stays.
  test.each([
    ['12/30', ['12/30']],
    ['12 ， 60', ['12 ， 60']],
    ['12，30', []], // a list of numbers
    ['12,13,14,100', []],
    ['01各10。12，30', []],
    ['12/30，', []],
    ['12/30斤，', ['12/30斤']],
    ['12/30..', ['12/30..']],
    ['香港 12/30，13*40', ['12/30', '13*40']],
    ['12/30 牛', []],
    ['12/30 牛;13/40', ['13/40']],
    ['12 . 30', []],
    ['12 - - 30', []],
    ['12*-30', []],
    ['12各30 12元30 12你好30', []],
    ['12/0', []],
    ['12/0斤', ['12/0斤']],
    ['01.02各10 12/30', ['12/30']],
    ['01.12/30各10', []], // 12 and 30 have their price
    ['12）60', ['12）60']],
    ['1）12各60', []],
  ])('%s', (text, pairs) => expect(claimed(text, implicitWeakNumberAmountPairCandidates(text, []))).toEqual(pairs))

  // A price alone does not release the next line from 三中三; the title must also close with a colon
  // before the line break. The command token shows that a connector may not overlap a role.
  test.each([
    ['特码12/30', '玩法〈特码〉', ['12/30']],
    ['平码12/30', '玩法〈平码〉', []],
    ['三中三\n12/30', '玩法〈三中三〉', []],
    ['三中三各10\n12/30', '玩法〈三中三〉 金额〈10〉', []],
    ['三中三各10：\n12/30', '玩法〈三中三〉 金额〈10〉', ['12/30']],
    ['三中三\n01各10 60 12/30', '玩法〈三中三〉', ['12/30']], // behind a second price a new clause begins
    ['特码每组5\n12/30', '玩法〈特码〉', []],
    ['12/30', '命令〈/〉', []],
  ])('%j beside %s', (text, tokens, pairs) => {
    expect(claimed(text, implicitWeakNumberAmountPairCandidates(text, written(tokens, text)))).toEqual(pairs)
  })

  test('long runs do not hang the scan', () => {
    const started = cpuMs()
    for (const run of [' ', '1', ',', '1,', '1/60 ', '/ ', '哈']) {
      implicitWeakNumberAmountPairCandidates(`1${run.repeat(5000)}x。`, [])
    }
    expect(cpuMs() - started).toBeLessThan(2000)
  })
})

describe('which pairs stay', () => {
  const candidate = (text: string, pair: string): NumberAmountPairCandidate => {
    const start = text.indexOf(pair)
    const [found] = localNumberAmountPairCandidates(pair)
    if (!found) throw new Error(`${pair} is no pair`)
    // The pair was read alone, with offsets from 0. Its parts must move along, since the choice
    // compares the offsets of numbers and amounts between pairs.
    const moved = <Range extends SourceRange>(range: Range): Range => ({
      ...range,
      start: range.start + start,
      end: range.end + start,
    })
    const { number, connector, amount } = found
    return { ...moved(found), number: moved(number), connector: moved(connector), amount: moved(amount) }
  }
  const rangeOf = (text: string, part: string) => ({ start: text.indexOf(part), end: text.indexOf(part) + part.length })

  test('the number behind a sign of relation is an amount', () => {
    const text = '5=12//30'
    const pairs = [candidate(text, '5=12'), candidate(text, '12//30')]
    expect(claimed(text, resolveNumberAmountPairCandidates(pairs, [], [], [], text))).toEqual(['5=12'])
  })

  test('in a note only a doubled slash proves a pair', () => {
    const text = '12//30 13=40'
    const pairs = [candidate(text, '12//30'), candidate(text, '13=40')]
    const note = [{ start: 0, end: text.length }]
    expect(claimed(text, resolveNumberAmountPairCandidates(pairs, note, [], [], text))).toEqual(['12//30'])
    // The same range as a hyphen list strikes out both, as the doubled slash is an exception for
    // notes only.
    expect(resolveNumberAmountPairCandidates(pairs, [], note, [], text)).toEqual([])
  })

  test('a protected role strikes a pair out, unless it is protected too or leads to a priced list', () => {
    const text = '12/60 13=40 14--50 01.02各5'
    const pairs = ['12/60', '13=40', '14--50'].map((pair) => candidate(text, pair))
    const roles = [rangeOf(text, '12/60 13=40 14--50')]
    const kept = new Set(pairs.slice(0, 1).map(pairId))
    // 14--50 stays without protection because only a blank parts it from 01.02各5.
    expect(claimed(text, resolveNumberAmountPairCandidates(pairs, [], [], roles, text, kept))).toEqual([
      '12/60',
      '14--50',
    ])
  })

  test('of two finders that found the same pair, the first is heard', () => {
    const pair = candidate('12//30', '12//30')
    // Confidence is no part of a pair's identity, so the order of the candidates decides.
    const again: NumberAmountPairCandidate = { ...pair, relationConfidence: 'weak' }
    expect(resolveNumberAmountPairCandidates([pair, again], [], [])).toEqual([pair])
  })
})
