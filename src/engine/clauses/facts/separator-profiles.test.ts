/*
 * Checks how the text between two selections is classed, by its look, by the meaning of its tokens
 * and by the place it stands in. A helper writes the gap as tokens and tells the profile as one
 * short string, which the tables compare. The last tests cover list ordinals and the question for
 * a single token.
 */
import { expect, test } from 'vitest'
import { createEvidenceToken } from '../../evidence/evidence-token'
import type { RelationSelectionKind } from '../../evidence/token-questions'
import { written } from '../../evidence/tokens-for-tests'
import { fixedGroupSeparatorProfile, semanticSelectionSeparatorCandidate } from './separator-profiles'

/**
 * A place left out stands for a gap between numbers, inside a group, in a run not known to be
 * complete.
 */
interface Place {
  readonly kind?: RelationSelectionKind
  readonly endsGroup?: boolean
  readonly isComplete?: boolean
}

/** The signature and strength of what is written between two selections. */
function profile(note: string, { kind = 'number', endsGroup = false, isComplete = false }: Place = {}): string {
  const gap = written(note)
  const raw = gap.map((token) => token.raw).join('')
  const found = fixedGroupSeparatorProfile(raw, gap, kind, endsGroup, isComplete)
  // A bare "none" means there is no profile; "adjacent-run none" is a profile that parts nothing.
  return found ? `${found.signature} ${found.outerStrength}` : 'none'
}

// How a gap looks decides how strongly it parts.
test.each([
  ['', 'adjacent-run none'],
  [' ', 'space weak'],
  ['\u2028', 'space weak'],
  ['  ', 'wide-space weak'],
  ['\u3000', 'wide-space weak'],
  [' \r\n ', 'line-break strong'],
  ['=\n', 'line-break strong'],
  ['）', 'bracket-boundary strong'],
  [') (', 'bracket-boundary strong'],
  ['(', 'symbol:( weak'],
  ['，', 'symbol:, weak'],
  ['。', 'symbol:。 strong'],
  ['—', 'symbol:- weak'],
  ['，  ', 'wide-layout-symbol:, strong'],
  ['和', 'none'],
])('%j is %s', (raw, expected) => expect(profile(raw && `噪声〈${raw}〉`)).toBe(expected))

// A sign that may calculate parts nothing, but where a group can end some only decorate.
test.each<[string, string, string, string]>([
  ['=', 'none', 'none', 'none'],
  ['~', 'none', 'symbol:~ weak', 'none'],
  ['+', 'symbol:+ weak', 'symbol:+ weak', 'symbol:+ weak'],
  ['==', 'none', 'none', 'symbol:== weak'],
])('%s', (raw, alone, atGroupEnd, inWholeRun) => {
  // The same sign is read inside a group, at its possible end and in a complete run. The plain ~
  // passes at the end alone, == in the complete run alone, and + in all three.
  expect(profile(`噪声〈${raw}〉`)).toBe(alone)
  expect(profile(`噪声〈${raw}〉`, { endsGroup: true })).toBe(atGroupEnd)
  expect(profile(`噪声〈${raw}〉`, { isComplete: true })).toBe(inWholeRun)
})

// What a token means counts beside what it looks like.
test.each<[string, RelationSelectionKind, string]>([
  ['噪声〈,〉{ontology.boundary.weak}', 'number', 'symbol:, weak'],
  ['噪声〈,〉{ontology.boundary.weak ontology.boundary.angle-group.context-closed}', 'number', 'none'],
  ['单位〈元〉', 'number', 'none'],
  ['介词〈各〉', 'number', 'none'],
  ['介词〈/〉', 'number', 'symbol:/ weak'],
  ['玩法〈/〉', 'number', 'none'],
  ['噪声〈尾〉 噪声〈 〉', 'tail', 'space weak'],
  ['噪声〈尾〉 噪声〈 〉', 'zodiac', 'none'],
  ['噪声〈肖〉', 'zodiac', 'adjacent-run none'],
  ['噪声〈一〉{ontology.relation.number-chain-ordinal-connector}', 'number', 'adjacent-run none'],
])('%s between selections of kind %s', (note, kind, expected) => expect(profile(note, { kind })).toBe(expected))

test('the ordinal of a list parts groups, never the selections of one', () => {
  // The knowledge id does not make an ordinal by itself, so the coverage is added here. The blank
  // gets it too but stays a blank, as it lacks the id.
  const gap = written('噪声〈 〉 噪声〈2.〉{ontology.annotation.fixed-group-list-ordinal.context-closed}').map(
    (token) => createEvidenceToken({ ...token, coverage: { classification: 'approved-annotation', reason: 'a test' } }),
  )
  expect(fixedGroupSeparatorProfile(' 2.', gap, 'zodiac', true)?.signature).toBe('numbered-source-boundary')
  // Inside a group the ordinal is an ordinary token whose text and knowledge are not those of a
  // separator, so the whole gap is refused.
  expect(fixedGroupSeparatorProfile(' 2.', gap, 'zodiac')).toBeUndefined()
})

test('one token is judged by the selection before it', () => {
  const [tail, word, zodiac] = written('尾数〈3〉 噪声〈尾〉 生肖〈鼠〉')
  // Besides guarding the note, this narrows the three tokens from possibly undefined for the calls
  // below.
  if (!tail || !word || !zodiac) throw new Error('The note has three tokens')
  // 尾 repeats what the tail before it is; behind 鼠 the same word says something new and parts
  // nothing.
  expect(semanticSelectionSeparatorCandidate(word, tail)).toBe(true)
  expect(semanticSelectionSeparatorCandidate(word, zodiac)).toBe(false)
})
