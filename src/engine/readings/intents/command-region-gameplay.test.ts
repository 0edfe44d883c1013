/*
 * Three tables check the command, the region and the play: a note in compact notation is turned
 * into tokens, prepared, read, and the outcome joined into one string. In the region and play
 * tables an absent value drops out of that string, so a conflict shows as its reason code alone.
 */
import { expect, test } from 'vitest'
import { createEvidenceToken, type SemanticEvidence } from '../../evidence/evidence-token'
import { written } from '../../evidence/tokens-for-tests'
import { commandIntent, gameplayIntent, regionIntent } from './command-region-gameplay'
import { prepared } from './prepared-for-tests'
import { shapeFacts } from './shape-facts'

const EACH = '介词〈各〉{pricing.per-selection ontology.pricing.per-selection} 金额〈10〉'

// The command, its state and what it rests on.
test.each([
  ['玩法〈特码〉 号码〈01〉', 'resolved place-order evidence-1 evidence-2'],
  ['命令 place-order〈下单〉 号码〈01〉', 'resolved place-order evidence-1'],
])('%s', (note, command) => {
  const { state, action, evidence } = commandIntent(prepared(written(note)))
  expect([state, action.value, ...evidence.tokenIds].join(' ')).toBe(command)
})

/**
 * Marks noise as still unread, so the region is read with pending tokens around; other tokens pass
 * through as the same objects.
 */
const asPending = (token: SemanticEvidence): SemanticEvidence =>
  token.kind === '噪声'
    ? createEvidenceToken({
        ...token,
        coverage: { classification: 'diagnostic-pending', reason: 'unknown', reasonCode: 'unknown-business-surface' },
      })
    : token

test.each([
  ['号码〈01〉', '新澳门六合彩'],
  ['彩种 香港六合彩〈香港〉 号码〈01〉 彩种 香港六合彩〈港〉', '香港六合彩'],
  ['彩种 香港六合彩〈香港〉 彩种 老澳门六合彩〈老澳〉', 'region-conflict'],
  ['彩种 香港六合彩〈香港〉 噪声〈彩〉', '香港六合彩'], // a lone character names no region
])('the region of %s: %s', (note, told) => {
  // 99 is the clause end. It decides which unregistered region tokens enter the evidence, which
  // this table does not compare.
  const { region, reasonCodes } = regionIntent(prepared(written(note).map(asPending)), 99)
  expect([region.value, ...reasonCodes].filter(Boolean).join(' ')).toBe(told)
})

// State and play; then what blocks it.
test.each([
  [`玩法〈特肖〉 生肖〈鼠〉 ${EACH}`, 'resolved 特肖'],
  [`生肖〈鼠〉 介词〈各肖〉{pricing.per-selection} 金额〈10〉`, 'resolved 特肖'],
  ['噪声〈包〉 属性〈红波〉 金额〈10〉', 'resolved 包红波'],
  [`属性〈红波〉 ${EACH}`, 'resolved 号码'],
  ['号码〈01〉 生肖〈鼠〉', 'unresolved missing-gameplay'],
])('the play of %s', (note, told) => {
  const evidence = prepared(written(note))
  const { state, gameplay, reasonCodes, candidateDiagnostics } = gameplayIntent(evidence, shapeFacts(evidence))
  expect([state, gameplay.value, ...reasonCodes].filter(Boolean).join(' ')).toBe(told)
  // Runs zero times for the plain 号码 and the missing play, as both come without candidate
  // diagnostics.
  for (const { candidateBlockedBy } of candidateDiagnostics) expect(candidateBlockedBy).toEqual(reasonCodes)
})
