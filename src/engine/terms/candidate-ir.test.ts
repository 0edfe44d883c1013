/*
 * Checks what buildSemanticCandidateIR makes of a token row: the roles a token may play, its
 * surface facts and the relations between plays. Rows are written as notes and turned into tokens,
 * and rolesOf and relationsOf flatten the result to one line, so that the tables compare plain
 * strings. The relation table also hands over the canonical terms of the same tokens; the role
 * tests do without them.
 */
import { expect, test } from 'vitest'
import { createEvidenceToken } from '../evidence/evidence-token'
import { written } from '../evidence/tokens-for-tests'
import { buildSemanticCandidateIR, type SemanticCandidateIr } from './candidate-ir'
import { canonicalizeEvidenceTerms } from './canonicalize-terms'

/**
 * Only the first token is read, and its roles keep their order, so a table row also fixes which
 * reading comes first.
 */
const rolesOf = ({ tokens: [first] }: SemanticCandidateIr): string =>
  (first?.roles ?? []).map(({ role, canonicalValue }) => `${role} ${canonicalValue}`).join(', ')

// A number may be a stake and a stake a number.
test.each([
  ['号码〈07〉', 'selection 07, amount-value 7'],
  ['金额〈10〉', 'amount-value 10, selection 10'],
  ['金额〈050〉', 'amount-value 050, amount-value 50'],
  ['金额〈0.50〉', 'amount-value 0.50, amount-value 0.5'],
  ['金额〈0〉', 'amount-value 0'],
  ['尾数〈5〉', 'selection 5'],
  ['合计〈共50〉', 'metadata 共50'],
  ['噪声〈，〉{ontology.boundary.weak}', 'boundary ，'],
  ['噪声〈吧〉', 'unknown 吧'],
])('%s', (note, roles) => expect(rolesOf(buildSemanticCandidateIR(written(note)))).toBe(roles))

// The kind gives selection 05 and amount 5, the scan gives amount 5 again and then 05; the second
// 5 is dropped.
test('what the scan has told comes with the role that a token has by its kind, no reading twice', () => {
  const [number] = written('号码〈05〉{ontology.selection.number}').map((token) =>
    createEvidenceToken({
      ...token,
      roleCandidates: [
        {
          role: 'amount-value',
          canonicalValue: '5',
          confidence: 'structural',
          relationDirection: 'left-content-right-amount',
        },
      ],
      roleHypothesis: { role: 'amount-value', canonicalValue: '05' },
      coverage: { classification: 'diagnostic-pending', reason: 'unclear', reasonCode: 'invalid-number-token' },
    }),
  )
  const ir = buildSemanticCandidateIR(number ? [number] : [])

  expect(rolesOf(ir)).toBe('selection 05, amount-value 5, amount-value 05')
  expect(ir.tokens[0]?.surfaceFacts).toEqual({
    weakSymbol: false,
    unknownBusinessSurface: false,
    invalidNumber: true,
  })
})

/**
 * Each relation reads left, kind, right, with the dominant play in brackets only where one is set;
 * several are parted by commas.
 */
const relationsOf = (note: string): string => {
  const tokens = written(note)
  const { gameplayRelations } = buildSemanticCandidateIR(tokens, canonicalizeEvidenceTerms(tokens))
  const rawOf = (id: string): string => tokens.find((token) => token.id === id)?.raw ?? id
  return gameplayRelations
    .map(({ gameplayTokenIds: [left, right], kind, dominantGameplayTokenId: dominant }) =>
      [rawOf(left), kind, rawOf(right), ...(dominant ? [`(${rawOf(dominant)})`] : [])].join(' '),
    )
    .join(', ')
}

// Two plays belong together until a selection, a price or the end of an order parts them.
test.each([
  ['玩法〈二中二〉 介词〈各〉 玩法〈特码〉', '二中二 structural-specialization 特码 (二中二)'],
  ['玩法〈特肖〉 玩法〈二连肖〉', '特肖 structural-specialization 二连肖 (二连肖)'],
  ['玩法〈特肖〉 玩法 三连肖〈三肖〉', '特肖 local-competition 三肖'],
  ['玩法 平特一肖〈平特〉 玩法〈六肖中特〉', '平特 local-competition 六肖中特'], // 平特六肖, with a preset
  ['玩法 四连肖〈四肖中〉 玩法 特码〈特〉', '四肖中 local-competition 特'], // together a third play, which nobody knows
  ['玩法〈特肖〉 玩法〈平特一肖〉', '特肖 local-competition 平特一肖'],
  ['玩法 二中二〈复式二中二〉 玩法 特码〈复式特码〉', '复式二中二 explicit-parallel 复式特码 (复式二中二)'],
  ['玩法〈特码〉 号码〈01〉 玩法〈特肖〉 玩法〈平特一肖〉', '特肖 local-competition 平特一肖'],
  ['玩法〈特码〉 噪声〈。〉 玩法〈特肖〉', ''],
  ['玩法〈特码〉 噪声〈 \n〉 玩法〈特肖〉', '特码 local-competition 特肖'],
  ['玩法〈特码〉 噪声〈\n\n〉 玩法〈特肖〉', ''],
  ['号码〈01〉 玩法〈特码〉 噪声〈\n〉 玩法〈特肖〉', ''],
])('%s', (note, relations) => expect(relationsOf(note)).toBe(relations))

// All pairs of 3,000 plays would be 4,498,500 relations. The bound allows fewer than ten for each
// play, so the reach of a play must stay limited.
test('a long row of plays does not fill the memory', () => {
  const tokens = written('玩法〈特码〉 '.repeat(3_000))
  expect(buildSemanticCandidateIR(tokens).gameplayRelations.length).toBeLessThan(30_000)
})
