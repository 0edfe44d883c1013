import { namedTokens } from '../../clauses/clause-scope'
import { hasKnowledge, type SemanticEvidence } from '../../evidence/evidence-token'
import {
  hasSemanticExplicitPerNumberPricingRelation,
  semanticPricingTokenIdentity,
} from '../../evidence/roles/per-number-pricing'
import { validateSemanticCoreSelectionGroup } from '../../evidence/roles/selection-checks'
import { valuesOf } from '../../evidence/token-questions'
import type { GameplayCapability, GameplayFamily } from '../../gameplay/capability-rules'
import { executableCapability, resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { onlyValue } from '../../language/lists'
import { currentMainZodiac } from '../../numbers/attribute-contexts'
import {
  type AttributeRefusal,
  resolveZodiacSelectionFromRegistry,
  type ZodiacSelectionResolution,
} from '../../numbers/attribute-registry'
import type { CanonicalEvidenceTerm } from '../../terms/canonical-term'
import { hasUnsafeUnconsumedNoise, type PreparedEvidence } from './prepared-evidence'

/** Which business shape the prepared tokens form. Banker and drag shapes stand in the prepared evidence. */
export interface ShapeFacts {
  readonly numberOnly: boolean
  readonly zodiacOnly: boolean
  readonly attributeOnly: boolean
  /** 带主肖 without the main zodiac in every group. */
  readonly capabilityCategorySelectionMismatch: boolean
  readonly tail: TailShape
  /** 五不中 and its kin. */
  readonly notInRequested: boolean
  readonly zodiac: ZodiacShape
  readonly fixed: FixedShape
  readonly system: SystemShape
}

export function shapeFacts(prepared: PreparedEvidence): ShapeFacts {
  const onlyKind = onlyValue(prepared.selectionTokens, ({ kind }) => kind)
  const zodiacOnly = onlyKind === '生肖'
  const executable = executableCapability(prepared.explicitGameplay)
  return {
    numberOnly: onlyKind === '号码',
    zodiacOnly,
    attributeOnly: onlyKind === '属性',
    capabilityCategorySelectionMismatch: missesCategory(prepared),
    tail: tailShape(prepared, linkedTailChooseCount(executable)),
    notInRequested: executable?.family === 'not-in',
    zodiac: zodiacShape(prepared, executable, zodiacOnly),
    fixed: fixedShape(prepared, executable),
    system: systemShape(prepared, zodiacOnly),
  }
}

/** 四连尾 takes 4 tails, 三中三 3 numbers to a group. */
const linkedTailChooseCount = groupSizeIn('linked-tail')
const fixedGameplaySize = groupSizeIn('number-combination')

function groupSizeIn(family: GameplayFamily): (executable: GameplayCapability | undefined) => number | undefined {
  return (executable) => (executable?.family === family ? executable.grouping.fixedGroupSize : undefined)
}

interface TailShape {
  readonly pingTailRequested: boolean
  readonly linkedTailSize: number | undefined
  readonly linkedTailRequested: boolean
  readonly tailValueReasonCodes: readonly string[]
  readonly tailShapeApproved: boolean
}

function tailShape(prepared: PreparedEvidence, linkedTailSize: number | undefined): TailShape {
  const { explicitGameplayCapability, tailTokens } = prepared
  const { pingTailTerm, linkedTailTerm } = prepared.terms
  const tailValueReasonCodes =
    tailTokens.length > 0 ? validateSemanticCoreSelectionGroup('tail', valuesOf(tailTokens), 'required') : []

  const mayBeLinked = linkedTailSize !== undefined && tailValueReasonCodes.length === 0
  const linkedTailSystemPoolApproved =
    mayBeLinked && prepared.terms.systemCombinationTerms.length > 0 && tailTokens.length >= linkedTailSize
  return {
    pingTailRequested: pingTailTerm !== undefined,
    linkedTailSize,
    linkedTailRequested: linkedTailTerm !== undefined || explicitGameplayCapability?.family === 'linked-tail',
    tailValueReasonCodes,
    tailShapeApproved: pingTailTerm
      ? tailTokens.length === 1
      : (mayBeLinked && tailTokens.length === linkedTailSize) || linkedTailSystemPoolApproved,
  }
}

interface ZodiacShape {
  readonly explicitZodiacGameplaySelectionMismatch: boolean
  /** 鼠牛各数10: the numbers of the signs are meant. */
  readonly zodiacResolution: ZodiacSelectionResolution | AttributeRefusal | undefined
  readonly fixedZodiacValues: readonly string[]
}

function zodiacShape(
  prepared: PreparedEvidence,
  executable: GameplayCapability | undefined,
  zodiacOnly: boolean,
): ZodiacShape {
  const { terms, selectionTokens, zodiacTokens, attributeFacts } = prepared
  const zodiacPackage = attributeFacts.zodiacPackageResolution
  const explicitZodiacGameplay = !terms.pingTailTerm && executable?.family === 'direct-zodiac'
  const zodiacExpansionRequested = zodiacOnly && meansNumbersOfZodiacs(prepared)
  return {
    explicitZodiacGameplaySelectionMismatch: explicitZodiacGameplay && !zodiacOnly && !zodiacPackage?.ok,
    zodiacResolution:
      zodiacExpansionRequested && !hasUnsafeUnconsumedNoise(prepared)
        ? resolveZodiacSelectionFromRegistry(valuesOf(selectionTokens))
        : undefined,
    fixedZodiacValues: zodiacPackage?.ok ? zodiacPackage.expandedValues : valuesOf(zodiacTokens),
  }
}

/** 鼠牛各数10, 特码鼠牛各10: signs under no play but that of single numbers, with a price for each number. */
function meansNumbersOfZodiacs(prepared: PreparedEvidence): boolean {
  const { explicitGameplay, terms } = prepared
  const isSpecialNumber = explicitGameplay === '特码'
  return (
    (!explicitGameplay || isSpecialNumber) &&
    terms.canonicalPricingTerms.some((price) => pricesEachNumber(price, prepared.ordered))
  )
}

function pricesEachNumber(
  { canonicalValue, sourceTokenIds }: CanonicalEvidenceTerm,
  ordered: readonly SemanticEvidence[],
): boolean {
  const markers = namedTokens(ordered, sourceTokenIds)
  if (markers.some((marker) => hasKnowledge(marker, 'ontology.pricing.zodiac-number-expansion-inverted'))) return true
  if (canonicalValue !== 'per-selection') return false
  return (
    hasSemanticExplicitPerNumberPricingRelation(markers, true) ||
    markers.every((marker) => semanticPricingTokenIdentity(marker) === '各')
  )
}

/** 二连肖带主肖 needs the main zodiac in every pair, 平尾零尾 the tail 0. */
function missesCategory({ explicitGameplay, gameplayTokens, selectionTokens }: PreparedEvidence): boolean {
  // 平尾零尾 is read as 平尾, but its name still stands there.
  const capability = resolveSemanticGameplayCapability(gameplayTokens[0]?.normalized ?? explicitGameplay)
  if (!capability?.requiredSelection) return false

  const required = capability.requiredSelection === 'main-zodiac' ? currentMainZodiac() : '0'
  const values = valuesOf(selectionTokens)
  const size = capability.family === 'direct-zodiac' ? 1 : (capability.grouping.fixedGroupSize ?? values.length)
  const groups = Array.from({ length: Math.ceil(values.length / size) }, (_, place) =>
    values.slice(place * size, (place + 1) * size),
  )
  return groups.length === 0 || groups.some((group) => group.length < size || !group.includes(required))
}

interface FixedShape {
  /** 三中三 written in threes. */
  readonly fixedSize: number | undefined
  readonly linkedZodiacChooseCount: number | undefined
  readonly capabilityFixedZodiacSize: number | undefined
  readonly linkedFixedZodiacSyntax: boolean
  readonly capabilityFixedZodiacSyntax: boolean
}

function fixedShape({ terms }: PreparedEvidence, executable: GameplayCapability | undefined): FixedShape {
  const linkedSize = executable?.family === 'linked-zodiac' ? executable.grouping.chooseCount : undefined
  const sixZodiacs = executable?.family === 'six-zodiac-fixed' ? executable.grouping.fixedGroupSize : undefined

  const isPlain = terms.systemCombinationTerms.length === 0
  return {
    fixedSize: fixedGameplaySize(executable),
    linkedZodiacChooseCount: linkedSize,
    capabilityFixedZodiacSize: sixZodiacs,
    linkedFixedZodiacSyntax: isPlain && Boolean(linkedSize),
    capabilityFixedZodiacSyntax: isPlain && Boolean(sixZodiacs),
  }
}

interface SystemShape {
  readonly capabilityGroupingConflict: boolean
  readonly systemChooseCount: number | undefined
  readonly fixedSystemSyntax: boolean
  readonly linkedZodiacSystem: boolean
  readonly linkedTailSystem: boolean
  readonly numberCombinationZodiacSystem: boolean
  readonly zodiacSystemResolution: ZodiacSelectionResolution | AttributeRefusal | undefined
  /** The numbers are not to be cut into plain groups. */
  readonly fixedSyntaxProtected: boolean
}

function systemShape(prepared: PreparedEvidence, zodiacOnly: boolean): SystemShape {
  const { explicitGameplay = '', explicitGameplayCapability: capability, selectionTokens, tailTokens } = prepared
  const hasSystemWord = prepared.terms.systemCombinationTerms.length > 0
  const capabilityAllowsSystem = capability?.grouping.allowedKinds.includes('system-combination') ?? false
  const capabilityGroupingConflict = hasSystemWord && capability?.support === 'executable' && !capabilityAllowsSystem
  const systemChooseCount = capabilityAllowsSystem ? capability?.grouping.chooseCount : undefined

  const fixedSystemSyntax = hasSystemWord && Boolean(systemChooseCount)
  const isZodiacSystem = fixedSystemSyntax && zodiacOnly
  const isTailSystem = fixedSystemSyntax && tailTokens.length > 0 && tailTokens.length === selectionTokens.length
  const numberCombinationZodiacSystem = isZodiacSystem && /^(?:二中二|三中[二三])$/.test(explicitGameplay)
  return {
    capabilityGroupingConflict,
    systemChooseCount,
    fixedSystemSyntax,
    linkedZodiacSystem: isZodiacSystem && /^[二三四五]连肖$/.test(explicitGameplay),
    linkedTailSystem: isTailSystem && capability?.family === 'linked-tail',
    numberCombinationZodiacSystem,
    zodiacSystemResolution: numberCombinationZodiacSystem
      ? resolveZodiacSelectionFromRegistry(valuesOf(prepared.zodiacTokens))
      : undefined,
    fixedSyntaxProtected: fixedSystemSyntax || prepared.bankerDragFacts.bankerDragSyntax || capabilityGroupingConflict,
  }
}
