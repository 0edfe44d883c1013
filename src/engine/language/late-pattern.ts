import { mapped } from './lists'
import type { SourceRange } from './source-text'

/** What a text is held against: a RegExp, or one that is built later. */
export type Pattern = Pick<RegExp, 'source' | 'flags' | 'global' | 'lastIndex' | 'exec' | 'test'>

/**
 * A pattern that is built when a text is first held against it. Those that hold price markers or the names of all plays
 * are large: to build them all while the engine loads takes a sixth of that time, and most texts need few of them.
 */
export class LatePattern implements Pattern {
  lastIndex = 0
  private built?: RegExp

  constructor(
    /** A text that is made of long tables may come late, too. */
    private readonly written: string | (() => string),
    readonly flags: string,
    /** Holds for every text with a match. Where it does not, the pattern need not be built. */
    private readonly hint?: RegExp,
  ) {}

  get source(): string {
    return typeof this.written === 'string' ? this.written : this.written()
  }

  get global(): boolean {
    return this.flags.includes('g')
  }

  exec(text: string): RegExpExecArray | null {
    if (this.lastIndex === 0 && this.hint?.test(text) === false) return null
    this.built ??= new RegExp(this.source, this.flags)
    this.built.lastIndex = this.lastIndex
    const match = this.built.exec(text)
    this.lastIndex = this.built.lastIndex
    return match
  }

  test(text: string): boolean {
    return this.exec(text) !== null
  }
}

/**
 * All matches of a pattern with the flag g, from its own place on, which it keeps. `matchAll` would work on a copy of the
 * pattern, and to make one takes longer than to go through most messages.
 */
export function matchesIn(text: string, pattern: Pattern): readonly RegExpExecArray[] {
  if (!pattern.global) throw new TypeError('Only a pattern with the flag g finds all matches')
  const place = pattern.lastIndex
  const matches: RegExpExecArray[] = []
  for (let match = pattern.exec(text); match; match = pattern.exec(text)) {
    matches.push(match)
    if (match[0] === '') pattern.lastIndex += (text.codePointAt(match.index) ?? 0) > 0xffff ? 2 : 1
  }
  pattern.lastIndex = place
  return matches
}

export const placesIn = (text: string, pattern: Pattern): readonly SourceRange[] =>
  mapped(matchesIn(text, pattern), rangeOf)

export const rangeOf = ({ index, 0: surface }: RegExpExecArray): SourceRange => ({
  start: index,
  end: index + surface.length,
})
