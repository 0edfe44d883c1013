import type { GameplayCapability } from '../../gameplay/capability-rules'
import { decimalValue } from '../../gameplay/exact-amounts'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import type { SourceRange } from '../../language/source-text'
import { isWithin } from '../../language/source-text'
import type { SemanticEvidence, Tokens } from '../evidence-token'
import { asAmount, withRewritten } from '../roles/subtotals'
import type { Scan } from '../scan-setup'
import { strongSegmentEnd, strongSegmentStart } from '../scan-text'
import { tokenIndex } from '../token-index'
import { areDistinct, isDrawNumber, isNoise, isNumber, isSystemMark } from '../token-questions'
import { tokensWithin } from '../token-ranges'

/** 01 02 03 04复式三中三10: the price of a system. */
export function systemStakeRepairs(tokens: Tokens, scan: Scan): Tokens {
  if (!tokens.some(isSystemMark)) return tokens

  const { sourceText } = scan
  const repaired = withStakesBehindSystem(tokens, sourceText)
  return withStakesOfSharedPool(repaired, sourceText)
}

/** A number in digits, which may turn out to be a price. */
export const isBarePrice = (token: SemanticEvidence): boolean => isNumber(token) && decimalValue(token.raw) > 0

const withAmounts = (tokens: Tokens, stakes: Tokens, amountOf: (stake: SemanticEvidence) => SemanticEvidence): Tokens =>
  withRewritten(tokens, new Map(stakes.map((stake) => [stake, amountOf(stake)])))

/** How many selections make one combination; nothing for a play that draws none. */
function chooseCountOf(capability: GameplayCapability | undefined): number | undefined {
  return capability?.grouping.allowedKinds.includes('system-combination') ? capability.grouping.chooseCount : undefined
}

/** 01 02 03 04复式三中三10, 01 02 03 04三中三复式10 */
function withStakesBehindSystem(tokens: Tokens, sourceText: string): Tokens {
  const index = tokenIndex(tokens)
  const marks = tokenIndex(tokens.filter(isSystemMark))
  const stakes: SemanticEvidence[] = []
  for (const gameplay of index.ofKind('玩法')) {
    const capability = resolveSemanticGameplayCapability(gameplay.normalized)
    const chooseCount = chooseCountOf(capability)
    const behind = marks.after(gameplay.start)
    const mark = behind && behind.start <= gameplay.end ? behind : marks.before(gameplay.start)
    if (capability?.support !== 'executable' || chooseCount === undefined || !mark) continue

    const start = strongSegmentStart(sourceText, mark.start)
    const end = strongSegmentEnd(sourceText, gameplay.end)
    const isInSegment = (token: SemanticEvidence | undefined): boolean =>
      token !== undefined && isWithin(token, { start, end })
    const stake = index.after(gameplay.end, '号码')
    if (!stake || !isInSegment(stake) || !isBarePrice(stake) || isInSegment(index.after(stake.end, '号码'))) continue
    // One price for a segment: an amount, or the stake that an earlier play has found.
    if (isInSegment(index.after(start, '金额')) || isInSegment(stakes.at(-1))) continue

    const pool = tokensWithin(tokens, { start, end: Math.min(mark.start, gameplay.start) }).filter(isNumber)
    if (pool.length >= chooseCount) stakes.push(stake)
  }
  return withAmounts(tokens, stakes, (stake) =>
    asAmount(stake, { knowledgeIds: ['ontology.amount.postfix-system-bare-stake'] }),
  )
}

/** 01 02 03 04 三中三10 二中二20 复式: every play has its own stake on the one pool, on the line or above it. */
function withStakesOfSharedPool(tokens: Tokens, sourceText: string): Tokens {
  const marks = tokens.filter((token) => isNoise(token) && isSystemMark(token))
  const stakes = marks.flatMap((mark, place) => {
    const end = mark.start
    if (!ONLY_SEPARATORS.test(sourceText.slice(mark.end, strongSegmentEnd(sourceText, mark.end)))) return []
    const line = stakesOn(tokensWithin(tokens, { start: strongSegmentStart(sourceText, end), end }), end, sourceText)
    return line.length > 0 || place < marks.length - 1
      ? line
      : stakesOn(tokensWithin(tokens, { start: 0, end }), end, sourceText)
  })
  return withAmounts(tokens, stakes, (stake) => asAmount(stake))
}

function stakesOn(tokens: Tokens, end: number, sourceText: string): Tokens {
  const gameplays = tokenIndex(tokens).ofKind('玩法')
  const [firstPlay] = gameplays
  if (!firstPlay || !isPoolOf(gameplays, tokens, firstPlay.start)) return []
  return gameplays.flatMap((gameplay, place) => {
    const tier = { start: gameplay.end, end: gameplays[place + 1]?.start ?? end }
    return onlyStakeIn(tokensWithin(tokens, tier), tier, sourceText) ?? []
  })
}

const ONLY_SEPARATORS = /^[\s,，、.。;；]*$/

/** Whether all numbers before the plays are one pool, large enough for each of them. */
function isPoolOf(gameplays: Tokens, tokens: Tokens, poolEnd: number): boolean {
  const pool = tokens.filter((token) => isNumber(token) && token.start < poolEnd)
  const isDistinct = areDistinct(pool)
  if (!isDistinct || !pool.every((token) => token.end <= poolEnd && isDrawNumber(token))) {
    return false
  }
  return gameplays.every(({ normalized }) => {
    const capability = resolveSemanticGameplayCapability(normalized)
    const chooseCount = chooseCountOf(capability) ?? Number.POSITIVE_INFINITY
    const takesNumbers = capability?.selection.acceptedKinds.includes('number') ?? false
    return capability?.support === 'executable' && takesNumbers && chooseCount <= pool.length
  })
}

function onlyStakeIn(tokens: Tokens, tier: SourceRange, sourceText: string): SemanticEvidence | undefined {
  const [stake, ...others] = tokens.filter(isBarePrice)
  if (!stake || others.length > 0 || tokens.some(({ kind }) => kind === '金额')) return undefined

  const mayStandBeside = (token: SemanticEvidence): boolean =>
    isNoise(token) || (token.kind === '介词' && token.end <= stake.start)
  const isAlone = tokens.every((token) => token === stake || mayStandBeside(token))
  return isAlone && ONLY_SEPARATORS.test(sourceText.slice(stake.end, tier.end)) ? stake : undefined
}
