import { decimalText, decimalValue } from '../../gameplay/exact-amounts'
import { executableCapability } from '../../gameplay/gameplay-capabilities'
import { ANY_LINE_BREAK, ONLY_LAYOUT_SPACE } from '../../language/source-text'
import { createEvidenceToken, hasKnowledge, type SemanticEvidence, type Tokens, withKnowledge } from '../evidence-token'
import { hasToken, inTextOrder } from '../token-index'
import { isBlankNoise, isNoise, isSystemNoise } from '../token-questions'
import { placeBeyond } from '../token-ranges'
import { isSemanticRoleFreeOpaqueResidual } from './role-free-residuals'
import { withRewritten } from './subtotals'

/** 复式 … 10组: the count of the generated bets, not a number or a price. */
export function resolveGeneratedCombinationCountRoles(tokens: Tokens): Tokens {
  if (!hasToken(tokens, '噪声', isSystemNoise)) return inTextOrder(tokens)

  const rewritten = new Map<SemanticEvidence, SemanticEvidence>()
  let heading: Heading = { gameplay: undefined, systemMark: undefined, isMarkNew: false }

  for (const [place, token] of tokens.entries()) {
    const declaration = countDeclaration(tokens, place)
    if (declaration && isSystemHeading(heading, declaration)) {
      for (const [original, part] of declaredCount(declaration)) rewritten.set(original, part)
    }
    heading = headingBehind(token, heading)
  }
  return inTextOrder(withRewritten(tokens, rewritten))
}

/** The play and the system mark that govern what follows them. */
interface Heading {
  readonly gameplay: SemanticEvidence | undefined
  readonly systemMark: SemanticEvidence | undefined
  /** Neither a play nor a number has followed the mark yet: the next play is still its own. */
  readonly isMarkNew: boolean
}

function headingBehind(token: SemanticEvidence, heading: Heading): Heading {
  const { gameplay, systemMark, isMarkNew } = heading
  if (token.kind === '玩法') {
    const keepsMark = isMarkNew || gameplay === undefined
    return { gameplay: token, systemMark: keepsMark ? systemMark : undefined, isMarkNew: false }
  }
  if (isSystemNoise(token)) {
    return { gameplay, systemMark: token, isMarkNew: true }
  }
  return token.kind === '号码' && isMarkNew ? { gameplay, systemMark, isMarkNew: false } : heading
}

/** 10组 before the price of each group, as in "=10组各5". */
interface CountDeclaration {
  readonly equalsSign: SemanticEvidence | undefined
  readonly count: SemanticEvidence
  readonly suffix: SemanticEvidence
  readonly marker: SemanticEvidence
}

function countDeclaration(tokens: Tokens, place: number): CountDeclaration | undefined {
  const count = tokens[place]
  const suffix = tokens[place + 1]
  if (!count || !suffix || !isCount(count) || !isGroupUnit(suffix) || suffix.start !== count.end) return undefined

  const before = tokens[placeBeyond(isGapOnLine, tokens, place - 1, -1)]
  const equalsSign = before?.raw === '=' && before.line === count.line ? before : undefined
  if (count.kind === '金额' && !equalsSign) return undefined

  const marker = tokens[placeBeyondResidualsOnLine(tokens, place + 2, count.line)]
  if (marker?.kind !== '介词' || marker.line !== count.line) return undefined
  if (!hasKnowledge(marker, 'pricing.per-source-group') && !(equalsSign && marker.raw === '各')) return undefined

  return { equalsSign, count, suffix, marker }
}

const isCount = ({ kind, raw }: SemanticEvidence): boolean =>
  (kind === '号码' || kind === '金额') && /^\d+$/.test(raw) && decimalValue(raw) > 0

const isGroupUnit = ({ kind, raw }: SemanticEvidence): boolean => kind === '噪声' && raw === '组'

const isGapOnLine = ({ kind, raw }: SemanticEvidence): boolean => kind === '噪声' && ONLY_LAYOUT_SPACE.test(raw)

const isResidualOnLine = (...residual: Parameters<typeof isSemanticRoleFreeOpaqueResidual>): boolean =>
  !ANY_LINE_BREAK.test(residual[0]?.raw ?? '') && isSemanticRoleFreeOpaqueResidual(...residual)

function placeBeyondResidualsOnLine(tokens: Tokens, from: number, line: number): number {
  const nextBusiness = tokens[placeBeyond(isNoise, tokens, from)]
  return placeBeyond(
    (token, place) =>
      token.line === line &&
      ((isBlankNoise(token) && !ANY_LINE_BREAK.test(token.raw)) ||
        isResidualOnLine(token, tokens, { before: tokens[place - 1], after: tokens[place + 1], nextBusiness })),
    tokens,
    from,
  )
}

/** Only an equals sign reaches back to a heading on an earlier line. */
function isSystemHeading({ gameplay, systemMark }: Heading, { count, equalsSign }: CountDeclaration): boolean {
  if (!gameplay || !systemMark) return false
  if (!equalsSign && (gameplay.line !== count.line || systemMark.line !== count.line)) return false
  return executableCapability(gameplay.normalized)?.grouping.allowedKinds.includes('system-combination') ?? false
}

type Rewrite = readonly [SemanticEvidence, SemanticEvidence]

function declaredCount({ equalsSign, count, suffix, marker }: CountDeclaration): readonly Rewrite[] {
  const normalized = decimalText(decimalValue(count.raw))
  const declared = createEvidenceToken({ ...count, kind: '期数', normalized, roleCandidates: undefined })
  const unit = createEvidenceToken({ ...suffix, normalized: 'generated-combination-count-suffix' })
  const ownRewrites: readonly Rewrite[] = [
    [count, withKnowledge(declared, 'ontology.declaration.generated-combination-count')],
    [suffix, withKnowledge(unit, 'ontology.declaration.generated-combination-count-suffix')],
  ]
  if (!equalsSign) return ownRewrites

  return [...ownRewrites, [equalsSign, asBoundary(equalsSign)], [marker, asCombinationMarker(marker)]]
}

const asBoundary = (equalsSign: SemanticEvidence): SemanticEvidence =>
  createEvidenceToken({
    ...equalsSign,
    kind: '噪声',
    normalized: 'generated-combination-count-boundary',
    knowledgeIds: ['ontology.declaration.generated-combination-count-boundary'],
    roleCandidates: undefined,
  })

const asCombinationMarker = (marker: SemanticEvidence): SemanticEvidence =>
  createEvidenceToken({
    ...marker,
    normalized: '各组',
    knowledgeIds: ['ontology.pricing.per-generated-combination.note', 'pricing.per-generated-combination'],
  })
