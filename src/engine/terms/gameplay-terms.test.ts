/*
 * Tests the passes for plays and grouping words one at a time, outside the full chain. The tables
 * pair a token note with a compact text of the terms found, in which each value is followed by the
 * stretch of text its range covers; an empty text means that the pass must refuse. The last test
 * hands the terms of one pass to another, because packagePrefixes depends on what was found before
 * it.
 */
import { expect, test } from 'vitest'
import { textOf, written } from '../evidence/tokens-for-tests'
import type { CanonicalEvidenceTerms, TermPass } from './canonical-term'
import {
  directZodiacGameplays,
  eachZodiacMarkers,
  notInGameplays,
  packageGameplays,
  packagePrefixes,
  postfixZodiacClassifiers,
  selectionRoleSurfaces,
  singleZodiacAmounts,
  systemCombinationSurfaces,
  tailGameplays,
} from './gameplay-terms'

type Tokens = ReturnType<typeof written>

/** What a pass finds: concept and value, each with the text that says so. */
function termsOf(pass: TermPass, tokens: Tokens, terms: CanonicalEvidenceTerms = []): string {
  // Term ranges are offsets into this joined text, so slicing it shows exactly what a term covers.
  const text = textOf(tokens)
  return pass(tokens, terms)
    .map(({ concept, canonicalValue, sourceRange }) => {
      const surface = text.slice(sourceRange.start, sourceRange.end)
      // The greedy pattern drops all up to the last dot: gameplay.special-zodiac becomes
      // special-zodiac.
      return `${concept.replace(/^.*\./, '')} ${canonicalValue}〈${surface}〉`
    })
    .join(' ')
}

/**
 * Gives ids from canonical-1 on, as the full chain does, so that the finds can serve as earlier
 * terms for another pass.
 */
const numbered = (pass: TermPass, tokens: Tokens): CanonicalEvidenceTerms =>
  pass(tokens, []).map((term, place) => ({ termId: `canonical-${place + 1}`, ...term }))

// biome-ignore format: a table
test.each([
  [postfixZodiacClassifiers, '生肖〈鼠〉 金额〈10〉 噪声 生肖分类〈肖〉{ontology.gameplay.postfix-zodiac-classifier}', 'special-zodiac 特肖〈肖〉'],
  [postfixZodiacClassifiers, '生肖〈鼠〉 金额〈10〉 噪声〈肖〉', ''],

  [eachZodiacMarkers, '生肖〈鼠〉 生肖〈牛〉 介词〈各肖〉 金额〈10〉', 'special-zodiac 特肖〈各肖〉'],
  [eachZodiacMarkers, '号码〈01〉 生肖〈牛〉 介词〈各肖〉 金额〈10〉', ''],
  [eachZodiacMarkers, '号码〈01〉 金额〈5〉 生肖〈牛〉 介词〈肖各〉 金额〈10〉', 'special-zodiac 特肖〈肖各〉'],
  [eachZodiacMarkers, '号码〈01〉 金额〈5〉 生肖〈牛〉 介词〈每肖〉 金额〈10〉', 'special-zodiac 特肖〈每肖〉'],
  [eachZodiacMarkers, '生肖〈牛〉 金额〈5〉 介词〈各肖〉', ''],

  [directZodiacGameplays, '玩法〈特肖〉 玩法 平特一肖〈平肖〉 玩法〈特码〉', 'special-zodiac 特肖〈特肖〉 ping-te-zodiac 平特一肖〈平肖〉'],
  [notInGameplays, '玩法〈十二不中〉 玩法〈四不中〉 玩法〈十三不中〉', 'not-in-fixed 十二不中〈十二不中〉'],

  [systemCombinationSurfaces, '玩法〈三中三〉 噪声〈复〉 噪声〈式〉 号码〈01〉 噪声〈复〉', 'system-combination system-combination〈复式〉 system-combination system-combination〈复〉'],
  [selectionRoleSurfaces, '噪声〈胆〉 噪声〈码〉 号码〈01〉 噪声〈串〉 号码〈02〉', 'banker-boundary banker〈胆码〉 drag-boundary drag〈串〉'],

  [packagePrefixes, '噪声〈包〉 属性 红波〈红〉', 'package 包红波〈包红〉'],
  [packagePrefixes, '噪声〈包〉 噪声〈 〉 属性 红波〈红〉', ''],
  [packagePrefixes, '噪声〈包〉{ontology.gameplay.six-zodiac-attribute-package} 属性〈家禽〉', ''],

  [tailGameplays, '玩法 平尾〈平特尾〉 玩法〈二连尾〉 玩法〈特码〉', 'ping-tail 平尾〈平特尾〉 linked-tail 二连尾〈二连尾〉'],
])('%o: %s', (pass, note, terms) => expect(termsOf(pass, written(note))).toBe(terms))

/**
 * singleZodiacAmounts looks only at amounts with this knowledge. Rows that leave it off the first
 * amount test how that earlier price limits the second one.
 */
const BARE = '{ontology.amount.single-zodiac-local-bare}'

// 特肖 is meant only where the zodiac has the amount to itself, behind a price that is closed.
test.each([
  [`生肖〈鼠〉 金额〈10〉${BARE}`, '鼠'],
  [`生肖〈鼠〉 噪声〈啊〉{ontology.annotation.discourse-particle} 金额〈120〉${BARE}`, '鼠'],
  [`生肖〈鼠〉 噪声〈：〉 金额〈10〉${BARE} 噪声〈、〉 生肖〈牛〉 金额〈20〉${BARE}`, '鼠牛'],
  [`生肖〈鼠〉 生肖〈牛〉 金额〈10〉${BARE}`, ''],
  [`生肖〈鼠〉 介词〈各〉 金额〈10〉${BARE}`, ''],
  [`介词〈加〉 生肖〈鼠〉 金额〈10〉${BARE}`, '鼠'], // one more order
  [`生肖〈鼠〉 金额〈0〉${BARE}`, ''],
  [`生肖〈鼠〉 金额〈10〉 生肖〈牛〉 金额〈20〉${BARE}`, ''],
  [`生肖〈鼠〉 金额〈10〉 噪声〈\n〉 生肖〈牛〉 金额〈20〉${BARE}`, '牛'],
  [`生肖〈鼠〉 金额〈10〉 单位〈元〉 噪声〈，〉 生肖〈牛〉 金额〈20〉${BARE}`, '牛'],
  [`生肖〈鼠〉 金额〈10〉 单位〈元〉 噪声〈，〉 彩种〈老澳〉 生肖〈牛〉 金额〈20〉${BARE}`, '牛'],
  [`号码〈01〉 介词〈各〉 金额〈10〉 合计〈共10\n〉 生肖〈牛〉 金额〈20〉${BARE}`, '牛'],
  [`属性〈红波〉 金额〈10〉 噪声〈，〉 生肖〈牛〉 金额〈20〉${BARE}`, '牛'],
  [`玩法〈特码〉 属性〈红波〉 金额〈10〉 噪声〈，〉 生肖〈牛〉 金额〈20〉${BARE}`, ''],
  [`生肖〈鼠〉 金额〈10〉 单位〈元〉 噪声〈改〉 生肖〈牛〉 金额〈20〉${BARE}`, ''],
  [`生肖〈鼠〉 金额〈10〉 玩法 平特一肖〈平〉 生肖〈牛〉 金额〈20〉${BARE}`, ''],
  [
    `生肖〈鼠〉 金额〈10〉 玩法 平特一肖〈平〉{ontology.gameplay.compact-ping-local-price-relation} 生肖〈牛〉 金额〈20〉${BARE}`,
    '牛',
  ],
])('%s', (note, zodiacs) => {
  const terms = termsOf(singleZodiacAmounts, written(note))
  // Reduces each expected term to its one-character zodiac, so two finds read 鼠牛. A term of
  // another concept or a longer surface would be left over and fail the row.
  expect(terms.replace(/special-zodiac 特肖〈(.)〉 ?/g, '$1')).toBe(zodiacs)
})

test('包红波 as one play is not told a second time by its 包', () => {
  // The second argument gives the text, because the tokens overlap: the play covers 0 to 3, 包
  // covers 0 to 1 and 红波 covers 1 to 3.
  const tokens = written('玩法〈包红波〉 噪声〈包〉 属性〈红波〉', '包红波')
  const packages = numbered(packageGameplays, tokens)
  expect(packages).toMatchObject([{ canonicalValue: '包红波', sourceTokenIds: ['evidence-1', 'evidence-3'] }])
  // With no earlier terms the prefix pass does find the package, which proves that the empty
  // result below comes from the earlier term and not from the tokens.
  expect(termsOf(packagePrefixes, tokens)).toBe('package 包红波〈包红波〉')
  expect(termsOf(packagePrefixes, tokens, packages)).toBe('')
})
