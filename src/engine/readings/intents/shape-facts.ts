import { namedTokens } from '../../clauses/clause-scope'
import { hasKnowledge, type SemanticEvidence } from '../../evidence/evidence-token'
import {
  hasSemanticExplicitPerNumberPricingRelation,
  semanticPricingTokenIdentity,
} from '../../evidence/roles/per-number-pricing'
import { validateSemanticCoreSelectionGroup } from '../../evidence/roles/selection-checks'
import type { GameplayFamily } from '../../gameplay/capability-rules'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { currentMainZodiac } from '../../numbers/attribute-contexts'
import {
  type AttributeRefusal,
  resolveZodiacSelectionFromRegistry,
  type ZodiacSelectionResolution,
} from '../../numbers/attribute-registry'
import type { CanonicalEvidenceTerm } from '../../terms/canonical-term'
import { executableCapability } from '../../terms/pricing-aliases'
import type { PreparedEvidence } from './prepared-evidence'

/** Which business shape the prepared tokens form. Banker and drag shapes stand in the prepared evidence. */
export interface ShapeFacts extends SelectionClasses, TailShape, NotInShape, ZodiacShape, FixedShape, SystemShape {
  /** 带主肖 without the main zodiac in every group. */
  readonly capabilityCategorySelectionMismatch: boolean
  /** 想买: the message only talks about a plan. */
  readonly planExpression: boolean
}

export function shapeFacts(prepared: PreparedEvidence): ShapeFacts {
  const classes = selectionClasses(prepared)
  return {
    capabilityCategorySelectionMismatch: missesCategory(prepared),
    planExpression: /计划|准备|打算|想买|想要买/.test(prepared.sourceText),
    ...classes,
    ...tailShape(prepared),
    ...notInShape(prepared),
    ...zodiacShape(prepared, classes),
    ...fixedShape(prepared, classes),
    ...systemShape(prepared, classes),
  }
}

/** 四连尾 takes 4 tails, 五不中 5 numbers, 三中三 3 numbers to a group. */
export const linkedTailChooseCount = groupSizeIn('linked-tail')
export const notInChooseCount = groupSizeIn('not-in')
export const fixedGameplaySize = groupSizeIn('number-combination')

function groupSizeIn(family: GameplayFamily): (gameplay: string | undefined) => number | undefined {
  return (gameplay) => {
    const capability = executableCapability(gameplay)
    return capability?.family === family ? capability.grouping.fixedGroupSize : undefined
  }
}

const valuesOf = (tokens: readonly SemanticEvidence[]): readonly string[] => tokens.map(({ normalized }) => normalized)

interface SelectionClasses {
  readonly numberOnly: boolean
  readonly zodiacOnly: boolean
  readonly attributeOnly: boolean
}

function selectionClasses({ selectionTokens }: PreparedEvidence): SelectionClasses {
  const [kind, otherKind] = new Set(selectionTokens.map((token) => token.kind))
  const onlyKind = otherKind ? undefined : kind
  return { numberOnly: onlyKind === '号码', zodiacOnly: onlyKind === '生肖', attributeOnly: onlyKind === '属性' }
}

interface TailShape {
  readonly pingTailRequested: boolean
  readonly linkedTailSize?: number
  readonly linkedTailRequested: boolean
  readonly tailValueReasonCodes: readonly string[]
  readonly linkedTailSystemPoolApproved: boolean
  readonly tailShapeApproved: boolean
}

function tailShape(prepared: PreparedEvidence): TailShape {
  const { pingTailTerm, linkedTailTerm, explicitGameplay, explicitGameplayCapability, tailTokens } = prepared
  const linkedTailSize = linkedTailChooseCount(explicitGameplay)
  const tailValueReasonCodes = validateSemanticCoreSelectionGroup('tail', valuesOf(tailTokens), 'required')

  const mayBeLinked = linkedTailSize !== undefined && tailValueReasonCodes.length === 0
  const linkedTailSystemPoolApproved =
    mayBeLinked && prepared.systemCombinationTerms.length > 0 && tailTokens.length >= linkedTailSize
  return {
    pingTailRequested: pingTailTerm !== undefined,
    ...(linkedTailSize !== undefined && { linkedTailSize }),
    linkedTailRequested: linkedTailTerm !== undefined || explicitGameplayCapability?.family === 'linked-tail',
    tailValueReasonCodes,
    linkedTailSystemPoolApproved,
    tailShapeApproved: pingTailTerm
      ? tailTokens.length === 1
      : (mayBeLinked && tailTokens.length === linkedTailSize) || linkedTailSystemPoolApproved,
  }
}

interface NotInShape {
  readonly notInSize?: number
  readonly notInRequested: boolean
  readonly notInCount: number
  readonly notInInvalidSelection: boolean
  readonly notInDuplicateSelection: boolean
}

function notInShape({ explicitGameplay, relationFacts: { notInResolution } }: PreparedEvidence): NotInShape {
  const notInSize = notInChooseCount(explicitGameplay)
  const notInRequested = notInSize !== undefined
  const values = notInResolution?.expandedValues ?? []
  const reasons = notInRequested ? validateSemanticCoreSelectionGroup('number', values, 'required') : []
  return {
    ...(notInRequested && { notInSize }),
    notInRequested,
    notInCount: values.length,
    notInInvalidSelection: notInRequested && (!notInResolution || reasons.includes('invalid-number-selection')),
    notInDuplicateSelection: reasons.includes('duplicate-selection-in-group'),
  }
}

interface ZodiacShape {
  readonly explicitZodiacGameplay: boolean
  readonly explicitZodiacGameplayKnowledgeId?: 'gameplay.special-zodiac' | 'gameplay.ping-te-zodiac'
  readonly explicitZodiacGameplaySelectionMismatch: boolean
  /** 鼠牛各数10: the numbers of the signs are meant. */
  readonly zodiacExpansionRequested: boolean
  readonly zodiacResolution?: ZodiacSelectionResolution | AttributeRefusal
  readonly fixedZodiacValues: readonly string[]
}

function zodiacShape(prepared: PreparedEvidence, { zodiacOnly }: SelectionClasses): ZodiacShape {
  const { explicitGameplay, pingTailTerm, selectionTokens, zodiacTokens, attributeFacts } = prepared
  const zodiacPackage = attributeFacts.zodiacPackageResolution
  const explicitZodiacGameplay = !pingTailTerm && executableCapability(explicitGameplay)?.family === 'direct-zodiac'
  const knowledgeId = ZODIAC_GAMEPLAY_KNOWLEDGE.get(explicitGameplay ?? '')
  const zodiacExpansionRequested = zodiacOnly && meansNumbersOfZodiacs(prepared)
  return {
    explicitZodiacGameplay,
    ...(knowledgeId && { explicitZodiacGameplayKnowledgeId: knowledgeId }),
    explicitZodiacGameplaySelectionMismatch:
      explicitZodiacGameplay && selectionTokens.length > 0 && !zodiacOnly && !zodiacPackage?.ok,
    zodiacExpansionRequested,
    ...(zodiacExpansionRequested &&
      !prepared.hasUnsafeUnconsumedNoise && {
        zodiacResolution: resolveZodiacSelectionFromRegistry(valuesOf(selectionTokens)),
      }),
    fixedZodiacValues: zodiacPackage?.ok ? zodiacPackage.expandedValues : valuesOf(zodiacTokens),
  }
}

const ZODIAC_GAMEPLAY_KNOWLEDGE: ReadonlyMap<string, 'gameplay.special-zodiac' | 'gameplay.ping-te-zodiac'> = new Map([
  ['特肖', 'gameplay.special-zodiac'],
  ['平特一肖', 'gameplay.ping-te-zodiac'],
])

/** 鼠牛各数10, 特码鼠牛各10: signs under no play but that of single numbers, with a price for each number. */
function meansNumbersOfZodiacs(prepared: PreparedEvidence): boolean {
  const { explicitGameplay, explicitGameplayCapability, fiveChooseFour, systemCombinationTerms } = prepared
  const isSpecialNumber = explicitGameplay === '特码' && explicitGameplayCapability?.family === 'number-single'
  return (
    (!explicitGameplay || isSpecialNumber) &&
    !fiveChooseFour &&
    systemCombinationTerms.length === 0 &&
    prepared.canonicalPricingTerms.some((price) => pricesEachNumber(price, prepared.ordered))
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
    (markers.length > 0 && markers.every((marker) => semanticPricingTokenIdentity(marker) === '各'))
  )
}

/** 二连肖带主肖 needs the main zodiac in every pair, 平尾零尾 the tail 0. */
function missesCategory({ explicitGameplay, gameplayTokens, selectionTokens }: PreparedEvidence): boolean {
  // 平尾零尾 is read as 平尾, but its name still stands there.
  const capability = resolveSemanticGameplayCapability(gameplayTokens[0]?.normalized ?? explicitGameplay)
  if (!capability?.categoryConstraint) return false

  const { requiredSelectionValue } = capability.categoryConstraint
  const required = requiredSelectionValue === 'main-zodiac' ? currentMainZodiac() : '0'
  const values = valuesOf(selectionTokens)
  const size = capability.family === 'direct-zodiac' ? 1 : (capability.grouping.fixedGroupSize ?? values.length)
  const groups = Array.from({ length: Math.ceil(values.length / size) }, (_, place) =>
    values.slice(place * size, (place + 1) * size),
  )
  return groups.length === 0 || groups.some((group) => group.length < size || !group.includes(required))
}

interface FixedShape {
  /** 三中三 written in threes. */
  readonly fixedSize?: number
  readonly linkedZodiacChooseCount?: number
  readonly capabilityFixedZodiacSize?: number
  readonly linkedFixedZodiacSyntax: boolean
  readonly capabilityFixedZodiacSyntax: boolean
}

function fixedShape(prepared: PreparedEvidence, { zodiacOnly }: SelectionClasses): FixedShape {
  const { explicitGameplay, systemCombinationTerms, attributeFacts } = prepared
  const capability = executableCapability(explicitGameplay)
  const fixedSize = fixedGameplaySize(explicitGameplay)
  const linkedSize = capability?.family === 'linked-zodiac' ? capability.grouping.chooseCount : undefined
  const sixZodiacs = capability?.family === 'six-zodiac-fixed' ? capability.grouping.fixedGroupSize : undefined

  const isPlain = systemCombinationTerms.length === 0
  const isZodiacPackage = attributeFacts.zodiacPackageResolution?.ok === true
  return {
    ...(fixedSize !== undefined && { fixedSize }),
    ...(linkedSize !== undefined && { linkedZodiacChooseCount: linkedSize }),
    ...(sixZodiacs !== undefined && { capabilityFixedZodiacSize: sixZodiacs }),
    linkedFixedZodiacSyntax: isPlain && Boolean(linkedSize) && zodiacOnly,
    capabilityFixedZodiacSyntax: isPlain && Boolean(sixZodiacs) && (zodiacOnly || isZodiacPackage),
  }
}

interface SystemShape {
  readonly capabilityAllowsSystem: boolean
  readonly capabilityGroupingConflict: boolean
  readonly systemChooseCount?: number
  readonly fixedSystemSyntax: boolean
  readonly linkedZodiacSystem: boolean
  readonly linkedTailSystem: boolean
  readonly numberCombinationZodiacSystem: boolean
  readonly zodiacSystemResolution?: ZodiacSelectionResolution | AttributeRefusal
  /** The numbers are not to be cut into plain groups. */
  readonly fixedSyntaxProtected: boolean
}

function systemShape(prepared: PreparedEvidence, { zodiacOnly }: SelectionClasses): SystemShape {
  const { explicitGameplay = '', explicitGameplayCapability: capability, selectionTokens, tailTokens } = prepared
  const hasSystemWord = prepared.systemCombinationTerms.length > 0
  const capabilityAllowsSystem = capability?.grouping.allowedKinds.includes('system-combination') ?? false
  const capabilityGroupingConflict = hasSystemWord && capability?.support === 'executable' && !capabilityAllowsSystem
  const systemChooseCount = capabilityAllowsSystem ? capability?.grouping.chooseCount : undefined

  const fixedSystemSyntax = hasSystemWord && Boolean(systemChooseCount)
  const isZodiacSystem = fixedSystemSyntax && zodiacOnly
  const isTailSystem = fixedSystemSyntax && tailTokens.length > 0 && tailTokens.length === selectionTokens.length
  const numberCombinationZodiacSystem = isZodiacSystem && /^(?:二中二|三中[二三])$/.test(explicitGameplay)
  return {
    capabilityAllowsSystem,
    capabilityGroupingConflict,
    ...(systemChooseCount !== undefined && { systemChooseCount }),
    fixedSystemSyntax,
    linkedZodiacSystem: isZodiacSystem && /^[二三四五]连肖$/.test(explicitGameplay),
    linkedTailSystem: isTailSystem && capability?.family === 'linked-tail',
    numberCombinationZodiacSystem,
    ...(numberCombinationZodiacSystem && {
      zodiacSystemResolution: resolveZodiacSelectionFromRegistry(valuesOf(prepared.zodiacTokens)),
    }),
    fixedSyntaxProtected: fixedSystemSyntax || prepared.bankerDragFacts.bankerDragSyntax || capabilityGroupingConflict,
  }
}
