import { validateSemanticCoreSelectionGroup } from '../../evidence/roles/selection-checks'
import { valuesOf } from '../../evidence/token-questions'
import { executableCapability, resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { inStretches, onlyValue } from '../../language/lists'
import { currentMainZodiac } from '../../numbers/attribute-contexts'
import {
  type AttributeRefusal,
  resolveZodiacSelectionFromRegistry,
  type ZodiacSelectionResolution,
} from '../../numbers/attribute-registry'
import type { PreparedEvidence } from './prepared-evidence'

/** Which business shape the prepared tokens form. Banker and drag shapes stand in the prepared evidence. */
export interface ShapeFacts {
  readonly numberOnly: boolean
  readonly zodiacOnly: boolean
  readonly attributeOnly: boolean
  /** 带主肖 without the main zodiac in every group. */
  readonly capabilityCategorySelectionMismatch: boolean
  readonly tail: TailShape
  /** 特肖01 */
  readonly explicitZodiacGameplaySelectionMismatch: boolean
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
    // 四连尾 takes 4 tails.
    tail: tailShape(prepared, executable?.family === 'linked-tail' ? executable.grouping.fixedGroupSize : undefined),
    explicitZodiacGameplaySelectionMismatch:
      !prepared.terms.pingTailTerm &&
      executable?.family === 'direct-zodiac' &&
      !zodiacOnly &&
      !prepared.attributeFacts.zodiacPackageResolution?.ok,
    system: systemShape(prepared, zodiacOnly),
  }
}

interface TailShape {
  readonly pingTailRequested: boolean
  readonly linkedTailSize: number | undefined
  readonly linkedTailRequested: boolean
  readonly tailShapeApproved: boolean
}

function tailShape(prepared: PreparedEvidence, linkedTailSize: number | undefined): TailShape {
  const { explicitGameplayCapability, tailTokens } = prepared
  const { pingTailTerm, linkedTailTerm } = prepared.terms
  const areTails = validateSemanticCoreSelectionGroup('tail', valuesOf(tailTokens), 'required').length === 0
  const mayBeLinked = linkedTailSize !== undefined && (tailTokens.length === 0 || areTails)
  const linkedTailSystemPoolApproved =
    mayBeLinked && prepared.terms.systemCombinationTerms.length > 0 && tailTokens.length >= linkedTailSize
  return {
    pingTailRequested: pingTailTerm !== undefined,
    linkedTailSize,
    linkedTailRequested: linkedTailTerm !== undefined || explicitGameplayCapability?.family === 'linked-tail',
    tailShapeApproved: pingTailTerm
      ? tailTokens.length === 1
      : (mayBeLinked && tailTokens.length === linkedTailSize) || linkedTailSystemPoolApproved,
  }
}

/** 二连肖带主肖 needs the main zodiac in every pair, 平尾零尾 the tail 0. */
function missesCategory({ explicitGameplay, gameplayTokens, selectionTokens }: PreparedEvidence): boolean {
  // 平尾零尾 is read as 平尾, but its name still stands there.
  const capability = resolveSemanticGameplayCapability(gameplayTokens[0]?.normalized ?? explicitGameplay)
  if (!capability?.requiredSelection) return false

  const required = capability.requiredSelection === 'main-zodiac' ? currentMainZodiac() : '0'
  const values = valuesOf(selectionTokens)
  const size = capability.family === 'direct-zodiac' ? 1 : (capability.grouping.fixedGroupSize ?? values.length)
  const groups = inStretches(values, size)
  return groups.length === 0 || groups.some((group) => group.length < size || !group.includes(required))
}

interface SystemShape {
  /** 复式 under a play that has it. */
  readonly fixedSystemSyntax: boolean
  /** 三中三复式鼠牛: the numbers of the signs. */
  readonly zodiacSystemResolution: ZodiacSelectionResolution | AttributeRefusal | undefined
}

function systemShape(prepared: PreparedEvidence, zodiacOnly: boolean): SystemShape {
  const { explicitGameplay = '', explicitGameplayCapability: capability, zodiacTokens } = prepared
  const allowsSystem = capability?.grouping.allowedKinds.includes('system-combination') ?? false
  const fixedSystemSyntax =
    prepared.terms.systemCombinationTerms.length > 0 && allowsSystem && Boolean(capability?.grouping.chooseCount)
  return {
    fixedSystemSyntax,
    zodiacSystemResolution:
      fixedSystemSyntax && zodiacOnly && /^(?:二中二|三中[二三])$/.test(explicitGameplay)
        ? resolveZodiacSelectionFromRegistry(valuesOf(zodiacTokens))
        : undefined,
  }
}
