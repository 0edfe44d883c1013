// Not built yet.

import type { AttributeRefusal, ZodiacSelectionResolution } from '../../numbers/attribute-registry'
import type { PreparedEvidence } from './prepared-evidence'

/** Which business shape the prepared tokens form. Banker and drag shapes stand in the prepared evidence. */
export interface ShapeFacts {
  readonly numberOnly: boolean
  readonly zodiacOnly: boolean
  readonly attributeOnly: boolean

  readonly pingTailRequested: boolean
  readonly linkedTailSize?: number
  readonly linkedTailRequested: boolean
  readonly tailValueReasonCodes: readonly string[]
  readonly linkedTailSystemPoolApproved: boolean
  readonly tailShapeApproved: boolean

  readonly notInSize?: number
  readonly notInRequested: boolean
  readonly notInCount: number
  readonly notInInvalidSelection: boolean
  readonly notInDuplicateSelection: boolean

  readonly explicitZodiacGameplay: boolean
  readonly explicitZodiacGameplayKnowledgeId?: 'gameplay.special-zodiac' | 'gameplay.ping-te-zodiac'
  readonly explicitZodiacGameplaySelectionMismatch: boolean

  /** 鼠牛各数10: the numbers of the signs are meant. */
  readonly zodiacExpansionRequested: boolean
  readonly zodiacResolution?: ZodiacSelectionResolution | AttributeRefusal

  /** 三中三 written in threes. */
  readonly fixedSize?: number
  readonly linkedZodiacChooseCount?: number
  readonly capabilityFixedZodiacSize?: number
  readonly fixedZodiacValues: readonly string[]

  /** 带主肖 without the main zodiac in every group. */
  readonly capabilityCategorySelectionMismatch: boolean

  readonly capabilityAllowsSystem: boolean
  readonly capabilityGroupingConflict: boolean
  readonly systemChooseCount?: number
  readonly fixedSystemSyntax: boolean
  readonly linkedFixedZodiacSyntax: boolean
  readonly capabilityFixedZodiacSyntax: boolean
  readonly linkedZodiacSystem: boolean
  readonly linkedTailSystem: boolean
  readonly numberCombinationZodiacSystem: boolean
  readonly zodiacSystemResolution?: ZodiacSelectionResolution | AttributeRefusal
  /** The numbers are not to be cut into plain groups. */
  readonly fixedSyntaxProtected: boolean

  /** 想买: the message only talks about a plan. */
  readonly planExpression: boolean
}

export function shapeFacts(prepared: PreparedEvidence): ShapeFacts {
  return {
    numberOnly: false,
    zodiacOnly: false,
    attributeOnly: false,
    pingTailRequested: false,
    linkedTailRequested: false,
    tailValueReasonCodes: [],
    linkedTailSystemPoolApproved: false,
    tailShapeApproved: false,
    notInRequested: false,
    notInCount: 0,
    notInInvalidSelection: false,
    notInDuplicateSelection: false,
    explicitZodiacGameplay: false,
    explicitZodiacGameplaySelectionMismatch: false,
    zodiacExpansionRequested: false,
    fixedZodiacValues: [],
    capabilityCategorySelectionMismatch: false,
    capabilityAllowsSystem: false,
    capabilityGroupingConflict: false,
    fixedSystemSyntax: false,
    linkedFixedZodiacSyntax: false,
    capabilityFixedZodiacSyntax: false,
    linkedZodiacSystem: false,
    linkedTailSystem: false,
    numberCombinationZodiacSystem: false,
    fixedSyntaxProtected: false,
    planExpression: false,
  }
}
