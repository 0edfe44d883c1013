import { expect, test } from 'vitest'
import { type ClauseBoundaryKind, createClause, type SemanticClause } from '../../clauses/clause-scope'
import type { SemanticEvidence } from '../../evidence/evidence-token'
import { tokensWithin } from '../../evidence/token-ranges'
import { written } from '../../evidence/tokens-for-tests'
import { type RegionContextOptions, resolveSemanticRegionContextCandidates } from './region-context'

// Clauses stand in [ ]; each is told with its regions: "=" told, "<" inherited, "-" default, "!" in contradiction.
test.each([
  ['[01各10]', '-新'],
  ['[香港特码01各10]', '=港'],
  ['香港[特码01各10]\n[02各5]', '=港 =港'],
  // Behind several runs, the only region is for all of them.
  ['[01各10] [02各5]香港', '=港 =港'],
  // Between two runs it belongs to the one that it touches, and else to the price before it.
  ['[01各10]香港 [02各5]', '=港 -新'],
  ['[01各10] 香港[02各5]', '-新 =港'],
  ['[01各10]，香港 [02各5]', '-新 =港'],
  ['[01各10]老 港[02各5]', '=老 =港'],
  ['[01各10老澳]；[02各5]', '=老 -新'],
  ['[01各10]香港 [特码02各5]', '=港 -新'],
  ['[01各10]香港 香港[02各5]', '=港 =港'],
  ['[01各10]香港[02各5]', '!港 !港'],
  ['[01各10]，香港，[02各5]', '!港 !港'],
  ['[01各10]，香港。[02各5]', '!港 !港'],
  ['[01各10] 香港 [特码02各5]', '-新 =港'],
  ['[01各10]香港[02各5]老澳', '=港 =老'],
  ['[01各10]，香港，[02各5]，老澳', '=港 =老'],
  ['香港，[01各10]，老澳，[02各5]', '=港 =老'],
  // A colon makes it a heading, unless it touches the price.
  ['[01各10]，香港：[02各5]', '-新 =港'],
  ['[01各10]香港：[02各5]', '!港 !港'],
  ['[01各10]香港：\n[02各5]', '!港 !港'],
  // A mark cuts it off from the title behind it.
  ['[01各10] 香港，[特码02各5]', '=港 -新'],
  ['[01各10] 香港。[特码02各5]', '=港 -新'],
  // Below one heading, it may be the next.
  ['香港\n[01各10]，老澳\n[02各5]', '!港 !老 !老'],
  ['香港\n[01各10]\n[02各5]，老澳\n[03各5]', '=港 =老 <港'],
  ['[01各10]香港[02各5]，[03各5]', '!港 !港 !港'],
  // Nothing shows where several regions between two orders part.
  ['[01各10]香港老新[02各5]', '!港 !老 !新 !港 !老 !新'],
  ['[01各10] 香港 老澳 [02各5]', '!港 !老 !港 !老'],
  ['[01各10]香港和老澳。[02各5]', '!港 !老 !港 !老'],
  // Words may point at the orders above.
  ['[01各10]\n[02各5]\n以上香港\n[03各5]', '=港 =港 -新'],
  ['[01各10]\n以上香港，以下老澳\n[02各5]', '=港 =老'],
  ['老澳\n[01各10]\n以上香港\n[02各5]', '!老 !港 <老'],
  ['[01各10]\n香港的\n[02各5]', '!港 !港'],
  ['[01各10]\n香港的\n老澳[02各5]', '=港 =老'],
  ['老澳的\n[01各10]\n香港的\n[02各5]', '=老 =港'],
  // Between a list and its price they are those of the list, whatever stands above.
  ['[特码05各10]\n[01 02老港各10]', '-新 =老港'],
  ['老新\n[05各10]\n[01香港各10]', '<老新 =港'],
  ['[特码05各10]\n香港[01老澳各10]', '-新 !港 !老'],
  // Only words that list them put regions side by side.
  ['香港要，老澳也要[01各10]', '=港老'],
  ['香港不开，老澳[01各10]', '!港 !老'],
  // 6.5香港 and 01各10 below it: the numbers before the region may be a date.
  ['[6.5香港\n01各10]', '!港'],
  // The strongest mark parts them.
  ['[01各10]香港。老澳 [02各5]', '=港 =老'],
  ['[01各10] 香港，老澳：[02各5]', '=港 =老'],
  // Where regions lead, one that touches both sides leads too.
  ['[香港01各10][老澳02各5]', '=港 =老'],
  ['[香港买01各10] [老澳买02各5]', '=港 =老'],
  // The verb takes the region in front of it along.
  ['[01各10]香港 买[02各5]', '-新 =港'],
  ['[香港 01各10] 老澳 [02各5]', '=港 =老'],
  ['[01各10] [02各5]香港\n[03各5]老澳', '=港 =港 =老'],
  ['[01各10]香港\n[02各5]老澳\n[03各5]老澳', '=港 =老 =老'],
  // A heading holds until the next one.
  ['香港\n[01各10]\n[02各5]\n老澳\n[03各5]', '=港 <港 =老'],
  ['香港，，，，[01各10]，老澳[02各5]', '<港 =老'],
  // A region behind the price holds for this order alone; the heading holds for the next.
  ['香港\n[01各10老澳]\n[02各5]', '=老 <港'],
  ['香港\n[01各10老澳]\n[特码02各5]', '=老 <港'],
  ['香港\n[01各10]，[02各5]，[03各5老澳]', '=港 <港 =老'],
  ['老新\n[01各10]\n[02各5港]\n[03各5]', '<老新 =港 <老新'],
  ['[香港01各10]，[02各5]老澳，[03各5]', '=港 =老 <港'],
  // On one line with the heading it may also lead the next line.
  ['[香港01各10老澳] [02各5]港', '!港 !老 =港'],
  ['[香港01各10老澳]\n[02各5]', '!港 !老 !港 !老'],
  ['[01各10]老澳，香港\n[02各5]\n[03各5]', '!港 !港 !港'],
  ['[01各10] 老澳，香港\n[02各5]', '!港 !港'],
  ['[01各10]老澳，香港\n[02各5]老澳', '!港 =老'],
  ['[01各10]老澳，香港\n老澳[02各5]', '=老 =老'],
  // Several regions are one choice or a contradiction.
  ['[香港老澳01各10]', '=港老'],
  ['老新[特码01各10]\n[02各5]', '=老新 =老新'],
  ['老新\n[01各10]\n香港\n[02各5]', '<老新 =港'],
  ['[噢门 香港01各10]', '!新 !港'],
  ['[香港 香港01各10]', '!港'],
  ['[香港特码 香港特码01各10]', '=港'],
])('%s: %s', (message, regions) => expect(regionsOfClauses(message)).toBe(regions))

test('a title brings its region along to the next line', () => {
  const { evidence, clauses } = messageWithClauses('[01各10]，香港特码\n[02各5]')
  const gameplayTokenIds = evidence.filter(({ kind }) => kind === '玩法').map(({ id }) => id)
  expect(clauses[1] && told(evidence, { ...clauses[1], gameplayTokenIds })).toBe('=港')
})

test('a clause takes the regions behind its price that are proved to be its own', () => {
  const { evidence, clauses } = messageWithClauses('[01各10]老新，[02各5]')
  const regionIds = evidence.filter(({ kind }) => kind === '彩种').map(({ id }) => id)
  const [first, second] = clauses.map((clause) => ({ ...clause, residualRelationCandidateTokenIds: regionIds }))
  expect(first && told(evidence, first)).toBe('=老新')
  // On a line of its own it is the heading of what follows.
  const lines = messageWithClauses('[01各10港]\n老澳\n[02各5]')
  const residualRelationCandidateTokenIds = lines.evidence.filter(({ kind }) => kind === '彩种').map(({ id }) => id)
  const [upper] = lines.clauses
  expect(upper && told(lines.evidence, { ...upper, residualRelationCandidateTokenIds })).toBe('=港')
  // With two prices nobody knows which one they follow.
  expect(second && told(evidence, { ...second, pricingBindingIds: ['a', 'b'] })).not.toBe('=老新')
})

// Without a proved price, the cut before the clause tells whether the region behind it is its own.
test.each<[string, ClauseBoundaryKind, string]>([
  ['[01各10]香港\n[02各5]老澳', 'parent-start', '-新'],
  ['[01各10]香港\n[02各5]老澳', 'independent-local-pricing', '=港'],
  ['[01各10]香港\n[02各5]老澳', 'region-postfix-boundary', '=港'],
  ['[01各10]香港，老澳', 'parent-start', '=港'],
  ['香港，，，，[01各10]\n老澳[02各5]', 'region-postfix-boundary', '<港'],
  ['香港\n，，，，[01各10]\n老澳[02各5]', 'region-postfix-boundary', '-新'],
])('%s after %s: %s', (message, kind, region) => {
  const { evidence, clauses } = messageWithClauses(message)
  const [clause] = clauses
  if (!clause) throw new Error('The message has a clause')
  const boundaryEvidence = { ...clause.boundaryEvidence, kind }
  expect(told(evidence, { ...clause, boundaryEvidence, relationsLinked: false })).toBe(region)
})

// The region behind a run of lists is for all of them, but it does not reach over the heading above.
test.each([
  ['[01各10]\n[02各5]港', '=港'],
  ['老澳\n[01各10]\n[02各5]港', '=老'],
])('%s: a region that two lists share', (message, region) => {
  const { evidence, clauses } = messageWithClauses(message)
  const [clause] = clauses
  expect(clause && told(evidence, clause)).toBe(region)
})

test('a heading that was looked for and not found is not looked for again', () => {
  const { evidence, clauses } = messageWithClauses('老新，[01各10]')
  const [clause] = clauses
  expect(clause && told(evidence, clause)).toBe('=老新')
  expect(clause && told(evidence, clause, { headingIndexed: true })).toBe('<老新')
})

function regionsOfClauses(message: string): string {
  const { evidence, clauses } = messageWithClauses(message)
  return clauses.map((clause) => told(evidence, clause)).join(' ')
}

function told(evidence: readonly SemanticEvidence[], clause: SemanticClause, options?: RegionContextOptions): string {
  const signs = { explicit: '=', inherited: '<', default: '-' }
  return resolveSemanticRegionContextCandidates(evidence, clause, options)
    .map(({ regions, source, state }) => {
      const names = regions.map((region) => (region === '香港六合彩' ? '港' : region.slice(0, 1)))
      return (state === 'conflict' ? '!' : signs[source]) + names.join('')
    })
    .join(' ')
}

function messageWithClauses(message: string) {
  const notes = [...message.matchAll(WORDS)].map(([word], place, words) => {
    const isPrice = words[place - 1]?.[0] === '各'
    return REGIONS[word] ?? `${isPrice ? '金额' : (KINDS[word] ?? (/\d/.test(word) ? '号码' : '噪声'))}〈${word}〉`
  })
  const evidence = written(notes.join(' '))

  const clauses = message.split('[').flatMap((_, place, parts) => {
    if (place === 0) return []
    const start = parts.slice(0, place).join('').replaceAll(']', '').length
    return [clauseOn(evidence, start, start + (parts[place]?.indexOf(']') ?? 0), place)]
  })
  return { evidence, clauses }
}

const WORDS = /香港|老澳|噢门|老新|特码|\d+|[^[\]]/g

const KINDS: Readonly<Record<string, string>> = { 特码: '玩法', 各: '介词', 买: '命令 place-order' }

const OLD_AND_NEW = '{ontology.region.parallel-old-new}'

const REGIONS: Readonly<Record<string, string>> = {
  香港: '彩种 香港六合彩〈香港〉{ontology.region.hong-kong}',
  港: '彩种 香港六合彩〈港〉{ontology.region.contextual-short}',
  老澳: '彩种 老澳门六合彩〈老澳〉{ontology.region.old-macau}',
  老: '彩种 老澳门六合彩〈老〉{ontology.region.contextual-short}',
  旧: '彩种 老澳门六合彩〈旧〉{ontology.region.contextual-short ontology.region.contextual-short.postfix-closed}',
  噢门: '彩种 新澳门六合彩〈噢门〉{ontology.region.new-macau-door-ocr}',
  老新: `彩种 老澳门六合彩〈老〉${OLD_AND_NEW} 彩种 新澳门六合彩〈新〉${OLD_AND_NEW}`,
}

function clauseOn(evidence: readonly SemanticEvidence[], start: number, end: number, place: number): SemanticClause {
  const tokens = tokensWithin(evidence, { start, end })
  const idsOf = (kind: SemanticEvidence['kind']) => tokens.filter((token) => token.kind === kind).map(({ id }) => id)
  const kind = place === 1 ? 'parent-start' : 'independent-local-pricing'
  return createClause({
    clauseId: `clause-${place}`,
    parentScopeId: 'parent',
    sourceRange: { start, end },
    evidenceTokenIds: tokens.map(({ id }) => id),
    gameplayTokenIds: idsOf('玩法'),
    selectionTokenIds: idsOf('号码'),
    pricingBindingIds: [`price-${place}`],
    boundaryEvidence: { kind, tokenIds: [] },
    boundaryStrength: 'weak',
    contextBindingSource: 'explicit-local',
    relationsLinked: true,
  })
}
