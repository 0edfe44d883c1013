/*
 * Covers two passes over prices that do not fit. The first marks a price for each number where the
 * play is priced by groups, and unlinks that clause. The second gives a clause to a marked price
 * that no order owns. Some models are changed by hand before the pass, to reach states that the
 * notation does not produce.
 */
import { expect, test } from 'vitest'
import type { ScopePricingBinding, SemanticControlScope, SemanticParentGrouping } from '../clause-scope'
import { inShort } from '../messages-for-tests'
import { clausesOf } from './clauses-for-tests'
import { addUnownedPriceClauses, markPricingTargetConflicts } from './price-conflicts'

const GROUP = '号码〈01〉 号码〈02〉 号码〈03〉'
const SYSTEM = '噪声〈复式〉{grouping.system-combination}'
const PER_SELECTION = '{ontology.pricing.per-selection}'

// A price for each number is one word of the order too many where groups are priced.
test.each([
  [`玩法〈三中三〉 ${GROUP} 介词〈每个号〉 金额〈10〉`, '每个号'],
  [`玩法〈三中三〉 ${GROUP} 介词〈各〉 金额〈10〉`, ''],
  [`玩法〈特码〉 ${GROUP} 介词〈每个号〉 金额〈10〉`, ''],
  ['玩法〈三中三〉 介词〈每个号〉 金额〈10〉', ''],
  [`玩法〈三中三〉 ${GROUP} 介词〈每个〉{ontology.pricing.distributive-quantity} 金额〈10〉`, ''],
  [`玩法〈三中三〉 ${GROUP} 介词〈每个〉${PER_SELECTION} 金额〈10〉`, '每个'],
  [`玩法〈三中三〉 ${SYSTEM} ${GROUP} 介词〈每个〉${PER_SELECTION} 金额〈10〉`, ''],
  [`玩法〈三中三〉 ${SYSTEM} ${GROUP} 介词〈数各〉 金额〈10〉`, '数各'],
  ['玩法〈二中二〉 生肖〈鼠〉 生肖〈牛〉 介词〈号各〉 金额〈10〉', '号各'],
])('%s', (note, misdirected) => {
  const { message, model } = clausesOf(note)
  const { issues, clauses } = markPricingTargetConflicts(message, model)
  const last = issues.map(({ code, evidenceTokenIds }) => `${code} ${evidenceTokenIds.at(-1)}`)
  // A row without a misdirected word finds no marker here, and then expects no issue.
  const marker = message.tokens.find(({ raw }) => raw === misdirected)
  // The marker has to be the last token that the issue names, behind whatever else belongs to the
  // conflict.
  expect(last).toEqual(marker ? [`pricing-basis-conflict ${marker.id}`] : [])
  // A conflict unlinks the clause. The row without numbers is unlinked too, though nothing is
  // marked there.
  expect(clauses[0]?.relationsLinked).toBe(!marker && clauses[0]?.selectionTokenIds.length !== 0)
})

test('the price of a conflict counts for each selection, and the clause ends at its own words', () => {
  const { message, model } = clausesOf('~玩法〈三中三〉 噪声〈\n〉', `${GROUP} 介词〈每个号〉 金额〈10〉`)
  // The clause is stretched over the whole message and given the title above it as an inherited
  // play, so that the pass has something to cut back.
  const clauses = model.clauses.map((clause) => ({
    ...clause,
    sourceRange: { start: 0, end: message.sourceText.length },
    evidenceTokenIds: ['evidence-1', ...clause.evidenceTokenIds],
    gameplayTokenIds: ['evidence-1'],
    contextBindingSource: 'inherited-parent' as const,
  }))
  const pricingBindings = model.pricingBindings.map((price) => ({ ...price, basis: 'per-source-group' as const }))
  const conflict = { ...model, clauses, pricingBindings }
  const marked = markPricingTargetConflicts(message, conflict)
  expect(marked.pricingBindings.map(({ basis }) => basis)).toEqual(['per-selection'])
  // The start moves from 0 to 4, behind 三中三 and the line break, to where the clause's own words
  // begin.
  expect(marked.clauses[0]?.sourceRange.start).toBe('三中三\n'.length)

  const parentGrouping: SemanticParentGrouping = {
    kind: 'multi-tier-fixed-groups',
    childClauseIds: ['clause-1', 'clause-2'],
  }
  // Under a parent grouping the range is left alone, and the clause still starts at 0.
  expect(markPricingTargetConflicts(message, { ...conflict, parentGrouping }).clauses[0]?.sourceRange.start).toBe(0)
})

const STRONG = '~噪声〈。〉{ontology.boundary.strong}'
/**
 * The leading ~ is cut off again where this text is joined behind other words, since it may only
 * open a note.
 */
const STRAY = `~介词〈各〉${PER_SELECTION} 金额〈5〉`
const ORDER = '号码〈01〉 介词〈各〉 金额〈10〉'

// Only a marked price in a sentence without any order becomes a clause.
test.each([
  [[ORDER, STRONG, STRAY], '01 = 10 per-selection | ?  | ! amount-scope-conflict〈各 5〉'],
  [[STRAY, STRONG, ORDER], '?  | 01 = 10 per-selection | ! amount-scope-conflict〈各 5〉'],
  [
    [ORDER, STRONG, `~彩种〈新澳〉 噪声〈 〉 号码〈02〉 ${STRAY.slice(1)}`],
    '01 = 10 per-selection | ? 02 | ! amount-scope-conflict〈02 各 5〉',
  ],
  [[ORDER, STRAY], '01 = 10 per-selection'],
  [[ORDER, STRONG, '~金额〈5〉'], '01 = 10 per-selection'],
])('%s', (notes, clauses) => {
  // In the last two rows nothing is added: the stray price follows the order without a strong
  // boundary, or the amount has no 各 before it.
  const { message, model } = clausesOf(...notes)
  expect(inShort(message, addUnownedPriceClauses(message, model))).toBe(clauses)
  // With a control scope in the model the pass adds no clause, whatever the row, and hands back
  // the same array.
  expect(addUnownedPriceClauses(message, { ...model, controlScopes: [CONTROL] }).clauses).toBe(model.clauses)
})

const CONTROL: SemanticControlScope = {
  ownership: 'local-explicit-target',
  evidenceTokenIds: [],
  targetClauseIds: [],
}

test('a price that whole clauses share is owned though it stands in none of them', () => {
  const { message, model } = clausesOf('号码〈01〉 号码〈02〉', STRONG, STRAY)
  // The clause lists the shared price by its id, while the price names a parent as its target and
  // the clause only as a child.
  const clauses = model.clauses.map((clause) => ({ ...clause, relationsLinked: true, pricingBindingIds: ['shared'] }))
  const shared: ScopePricingBinding = {
    bindingId: 'shared',
    kind: 'shared-parent',
    targetClauseId: 'parent',
    targetChildClauseIds: ['clause-1'],
    basis: 'per-source-group',
    amount: 5,
    amountSourceTokenId: 'evidence-5',
    sourceRole: 'shared-parent-suffix',
  }
  const owned = { ...model, clauses, pricingBindings: [shared] }
  expect(addUnownedPriceClauses(message, owned)).toBe(owned)

  // Once the clause is not linked, the shared price no longer counts as owned, and a second clause
  // is added for it.
  const open = { ...owned, clauses: clauses.map((clause) => ({ ...clause, relationsLinked: false })) }
  expect(addUnownedPriceClauses(message, open).clauses).toHaveLength(2)
})
