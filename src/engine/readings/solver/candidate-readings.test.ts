import { expect, test } from 'vitest'
import { isSelectionToken, type SemanticEvidence } from '../../evidence/evidence-token'
import { written } from '../../evidence/tokens-for-tests'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import type { GroupingKind, PricingBasis } from '../../gameplay/pricing-contracts'
import { canonicalizeEvidenceTerms } from '../../terms/canonicalize-terms'
import {
  capabilityAllows,
  gameplayCandidates,
  groupingCandidates,
  isPartOfPrice,
  knowledgeFor,
  pricingCandidates,
} from './candidate-readings'

const selectionsOf = (tokens: readonly SemanticEvidence[]): readonly SemanticEvidence[] =>
  tokens.filter(isSelectionToken)

function playsOf(note: string, basis: PricingBasis = 'per-selection', sharedParentGameplay?: string): string {
  const tokens = written(note)
  const terms = canonicalizeEvidenceTerms(tokens)
  const selections = selectionsOf(tokens)
  return gameplayCandidates(tokens, selections, knowledgeFor(tokens), terms, sharedParentGameplay, [basis]).join(' ')
}

test.each([
  ['玩法〈特码〉 号码〈01〉 介词〈各〉{pricing.per-selection} 金额〈10〉', '特码'],
  ['号码〈01〉 介词〈各〉{pricing.per-selection} 金额〈10〉', '号码'],
  ['玩法〈过关〉 号码〈01〉 金额〈10〉', ''], // known, but never ordered
  ['玩法〈特码〉 属性〈3尾〉 属性〈5尾〉 介词〈各〉{pricing.per-selection} 金额〈10〉', '号码'],
  ['玩法〈特码〉 噪声〈\n〉 属性〈3尾〉 介词〈各〉{pricing.per-selection} 金额〈10〉', '特码'], // the heading of a list
  ['玩法〈特码〉 生肖〈鼠〉 金额〈10〉 噪声 生肖分类〈肖〉{ontology.gameplay.postfix-zodiac-classifier}', ''],
  ['生肖〈鼠〉 噪声〈肖〉{gameplay.special-zodiac} 介词〈各〉 金额〈10〉', '特肖'],
  ['生肖〈鼠〉 噪声〈肖〉{gameplay.special-zodiac} 介词〈各号〉 金额〈10〉', '号码'], // the numbers of 鼠 are priced
  ['玩法〈二连肖带主肖〉 生肖〈马〉 生肖〈牛〉 噪声〈二连〉{gameplay.linked-2} 金额〈10〉', '二连肖带主肖'],
  ['号码〈01〉 噪声〈123〉 金额〈10〉', ''],
  ['号码〈01〉 噪声〈12〉 金额〈10〉', '号码'],
  ['尾数〈3〉 金额〈10〉', ''],
])('%s may be played as "%s"', (note, plays) => expect(playsOf(note)).toBe(plays))

test('a word of the price names no play', () => {
  const tokens = written('生肖〈鼠〉 玩法 特肖〈肖〉 介词〈肖各〉{pricing.per-selection} 金额〈10〉', '鼠肖各10')
  const [, name] = tokens
  expect(name && isPartOfPrice(name, canonicalizeEvidenceTerms(tokens))).toBe(true)
})

test('an attribute with one price for all may be a package', () => {
  expect(playsOf('属性〈红波〉 金额〈100〉', 'per-order')).toBe('号码 包红波')
  expect(playsOf('属性〈红波〉 金额〈100〉', 'per-selection')).toBe('号码')
})

test('a group takes its play from the shared heading, unless the numbers of its signs are priced', () => {
  expect(playsOf('生肖〈鼠〉 介词〈各〉 金额〈10〉', 'per-selection', '特肖')).toBe('特肖')
  expect(playsOf('生肖〈鼠〉 介词〈各号〉 金额〈10〉', 'per-selection', '特肖')).toBe('号码')
})

function groupingOf(gameplay: string, note: string, inherited?: GroupingKind): string {
  const tokens = written(note)
  const capability = resolveSemanticGameplayCapability(gameplay)
  return groupingCandidates(tokens, selectionsOf(tokens), knowledgeFor(tokens), capability, inherited).join(' ')
}

const FIVE = '号码〈01〉 号码〈02〉 号码〈03〉 号码〈04〉 号码〈05〉'

test.each([
  ['特码', FIVE, 'single-selection-list'],
  ['号码', FIVE, 'single-selection-list'],
  ['三中三', FIVE, ''], // five numbers make no groups of three
  ['三中三', `${FIVE} 号码〈06〉`, 'fixed-groups'],
  ['三中三', `${FIVE} 介词〈各组〉`, 'fixed-groups'],
  ['三中三', `${FIVE} 噪声〈复式〉{grouping.system-combination}`, 'system-combination'],
  ['三中三', `噪声〈胆〉{selection-role.banker} 号码〈01〉 噪声〈拖〉{selection-role.drag} 号码〈02〉`, 'banker-drag'],
  ['二连肖', '生肖〈鼠〉 噪声〈拖〉{selection-role.drag} 生肖〈牛〉', 'banker-drag'], // refused later, with a reason
  ['三中三', `噪声〈拖〉{selection-role.drag} 号码〈01〉 号码〈02〉 号码〈03〉`, 'fixed-groups'],
])('under %s, %s are grouped as "%s"', (gameplay, note, grouping) => {
  expect(groupingOf(gameplay, note)).toBe(grouping)
})

test('groups under a shared heading stay groups where the play takes them', () => {
  expect(groupingOf('二连肖', '生肖〈鼠〉 生肖〈牛〉 生肖〈虎〉', 'fixed-groups')).toBe('fixed-groups')
  expect(groupingOf('特码', '号码〈01〉', 'fixed-groups')).toBe('single-selection-list')
})

test.each<[string, GroupingKind, string, PricingBasis, string]>([
  ['特码', 'single-selection-list', '号码〈01〉 介词〈各〉', 'per-selection', 'per-selection selection-items'],
  ['特码', 'single-selection-list', '生肖〈鼠〉 介词〈各〉', 'per-selection', 'per-selection expanded-selection'],
  ['特码', 'single-selection-list', '生肖〈鼠〉', 'per-selection', 'per-selection selection-items'],
  ['特肖', 'single-selection-list', '生肖〈鼠〉 介词〈各〉', 'per-selection', 'per-selection selection-items'],
  ['号码', 'single-selection-list', '生肖〈鼠〉', 'per-selection', 'per-selection expanded-selection'],
  [
    '号码',
    'single-selection-list',
    '号码〈01〉 介词〈加〉 号码〈02〉',
    'per-selection',
    'per-selection expanded-selection',
  ],
  ['号码', 'single-selection-list', '号码〈01〉', 'per-order', 'per-order order'],
  ['三中三', 'fixed-groups', '号码〈01〉', 'per-selection', 'per-source-group source-groups'],
  ['平尾', 'single-selection-list', '尾数〈1〉', 'per-selection', 'per-order order'], // the play knows no other price
  ['特码', 'fixed-groups', '号码〈01〉', 'per-selection', ''],
])('%s as %s with %s, priced %s: "%s"', (gameplay, groupingKind, note, basis, contracts) => {
  const capability = resolveSemanticGameplayCapability(gameplay)
  const found = pricingCandidates(groupingKind, written(note), [basis], capability)
  expect(found.map((contract) => `${contract.basis} ${contract.target}`).join(' ')).toBe(contracts)
})

function allows(gameplay: string, note: string, groupingKind: GroupingKind, basis: PricingBasis) {
  const selections = selectionsOf(written(note))
  return capabilityAllows(resolveSemanticGameplayCapability(gameplay), selections, groupingKind, basis)
}

test('a play takes its own selections in its own groupings only', () => {
  expect(allows('号码', '号码〈01〉', 'single-selection-list', 'per-selection')).toBe(true)
  expect(allows('号码', '号码〈01〉', 'single-selection-list', 'per-order')).toBe(false)
  expect(allows('特肖', '号码〈01〉', 'single-selection-list', 'per-selection')).toBe(false)
  expect(allows('特码', '号码〈01〉 号码〈02〉', 'banker-drag', 'per-generated-combination')).toBe(false)
  expect(allows('二中二', '号码〈01〉 生肖〈鼠〉', 'banker-drag', 'per-generated-combination')).toBe(true)
})

test('combinations are drawn from the numbers of the signs, twenty at most under 三中三', () => {
  // 马 of this year has five numbers, every other sign four.
  expect(allows('三中三', '生肖〈鼠〉', 'system-combination', 'per-generated-combination')).toBe(true)
  expect(
    allows(
      '三中三',
      '生肖〈鼠〉 生肖〈牛〉 生肖〈虎〉 生肖〈兔〉 生肖〈龙〉',
      'system-combination',
      'per-generated-combination',
    ),
  ).toBe(true)
  expect(
    allows(
      '三中三',
      '生肖〈鼠〉 生肖〈牛〉 生肖〈虎〉 生肖〈兔〉 生肖〈马〉',
      'system-combination',
      'per-generated-combination',
    ),
  ).toBe(false)
})
