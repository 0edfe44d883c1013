import { expect, test } from 'vitest'
import { isSelectionToken, type SemanticEvidence } from '../evidence-token'
import { written } from '../tokens-for-tests'
import { semanticExplicitPricingConnectorIds, semanticLocallyProvenPricingConnectorIds } from './price-connectors'

/** Every "=" and "/" of these notes may turn out to be glue. */
const withCandidates = (note: string): readonly SemanticEvidence[] =>
  written(note.replace(/噪声〈\s*[=/]\s*〉/g, '$&{ontology.pricing.explicit-connector-candidate}'))

/** The positions of the connectors, counted from 1. */
const placesOf = (ids: ReadonlySet<string>): string => [...ids].map((id) => id.replace('evidence-', '')).join(' ')

const idsOf = (tokens: readonly SemanticEvidence[]): string[] => tokens.map(({ id }) => id)

// All selections of the message are priced with its last amount.
test.each([
  ['号码〈05〉 噪声〈=〉 金额〈10〉', '2'],
  ['号码〈05〉 噪声〈 =\n〉 金额〈10〉', '2'],
  ['号码〈05〉 噪声〈\n=\n〉 金额〈10〉', ''],
  ['号码〈05〉 噪声〈=〉 金额〈0〉', ''],
  ['号码〈05〉 号码〈06〉 噪声〈=〉 金额〈10〉', ''], // 特码 does not say what two numbers cost
  ['玩法〈二中二〉 号码〈05〉 号码〈06〉 噪声〈=〉 金额〈10〉', '4'],
  ['玩法〈三中三〉 号码〈05〉 号码〈06〉 噪声〈=〉 金额〈10〉', ''],
  ['号码〈05〉 号码〈06〉 噪声〈/〉 介词〈各〉 噪声〈=〉 金额〈10〉', '3 5'],
  ['号码〈05〉 噪声〈=〉 玩法〈特码〉 噪声〈=〉 金额〈10〉', '2 4'],
  ['号码〈05〉 噪声〈=〉 噪声〈=〉 金额〈10〉', ''],
  ['号码〈05〉 噪声〈77〉 噪声〈=〉 金额〈10〉', ''], // nobody knows what 77 is
  ['号码〈05〉 噪声〈=〉 彩种〈香港〉 金额〈10〉', ''],
  ['号码〈05〉 噪声〈=〉 金额〈20〉 金额〈10〉', ''],
])('%j', (note, places) => {
  const tokens = withCandidates(note)
  const markers = tokens.filter(({ kind }) => kind === '介词')
  const amount = tokens.at(-1)?.id ?? ''
  const selections = idsOf(tokens.filter(isSelectionToken))
  expect(placesOf(semanticExplicitPricingConnectorIds(tokens, selections, idsOf(markers), amount))).toBe(places)
})

test('a selection of another order stands in the way', () => {
  const tokens = withCandidates('号码〈05〉 噪声〈=〉 号码〈06〉 金额〈10〉')
  expect(semanticExplicitPricingConnectorIds(tokens, ['evidence-1'], [], 'evidence-4').size).toBe(0)
})

// Each amount looks back to the amount or the region before it.
test.each([
  ['号码〈05〉 噪声〈=〉 金额〈10〉 噪声〈\n〉 号码〈06〉 噪声〈=〉 金额〈20〉', '2 6'],
  ['号码〈05〉 彩种〈香港〉 号码〈06〉 噪声〈=〉 金额〈20〉', '4'],
  ['号码〈05〉 号码〈06〉 介词〈各〉 噪声〈=〉 金额〈20〉', '4'],
  ['号码〈05〉 介词〈各〉 介词〈每个〉 噪声〈=〉 金额〈20〉', ''], // two price markers
])('%j in a message', (note, places) => {
  const tokens = withCandidates(note)
  const terms = tokens
    .filter(({ kind }) => kind === '介词')
    .map(({ id, start, end }) => ({
      concept: 'pricing.per-selection',
      sourceTokenIds: [id],
      sourceRange: { start, end },
    }))
  expect(placesOf(semanticLocallyProvenPricingConnectorIds(tokens, terms))).toBe(places)
})
