import { canonicalPlayName } from '../../gameplay/play-names'
import { activeAnnualAttributeContextId } from '../../numbers/attribute-contexts'
import { resolveAttributeFromRegistry } from '../../numbers/attribute-registry'
import { isZodiac } from '../../numbers/zodiac-table'
import { deriveGeneratedCombinationBetTypes } from '../../readings/facts/combination-categories'
import {
  type Draw,
  evaluateLinkedTails,
  evaluateLinkedZodiacs,
  evaluateNotIn,
  evaluatePingMa,
  evaluatePingMaCombination,
  evaluatePingTeZodiacs,
  evaluateSixZodiacSpecial,
  evaluateSpecialZodiacs,
  evaluateTail,
  evaluateTeChuan,
  evaluateTeMa,
  evaluateZhengMaTe,
  normalizeNumber,
} from './draw-evaluators'

/** Whether an order could be settled, tried on a draw that nobody made. */

export type SettlementCode = 'pending-order' | 'invalid-order' | 'unsupported-play'

export type FormalSettlementEligibility =
  | { readonly eligible: true; readonly betType: string }
  | { readonly eligible: false; readonly betType: string; readonly code: SettlementCode; readonly reason: string }

/** Takes anything: stored orders may be damaged. */
export function evaluateFormalOrderSettlementEligibility(order: unknown): FormalSettlementEligibility {
  const record = recordOf(order)
  const { status, warnings, errors, region, amountPerSelection: amount, totalAmount: total } = record
  const writtenPlay = playOf(record)
  const betType = formalSettlementBetType(record)
  const refused = (code: SettlementCode, reason: string): FormalSettlementEligibility => {
    return { eligible: false, betType, code, reason }
  }

  if (status !== '已识别' || !isEmptyList(warnings) || !isEmptyList(errors)) {
    return refused('pending-order', '订单仍含待确认、警告或识别错误')
  }
  if (!VALID_REGIONS.has(String(region))) return refused('pending-order', '订单彩种尚未确认')
  if (!writtenPlay) return refused('invalid-order', '订单缺少玩法')

  const selections = writtenTexts(record.selections)
  if (!selections?.length) return refused('invalid-order', '订单缺少有效选择内容')
  if (!isPositive(amount) || !isPositive(total)) return refused('invalid-order', '订单缺少有效金额')

  if (FORMAL_SETTLEMENT_SPECIAL_PROPERTY_PLAYS.has(betType)) {
    const reason = `“${writtenPlay}”是输入属性，必须先展开为具体特码号码；整包玩法请使用对应的“包”玩法`
    return refused('invalid-order', reason)
  }
  const countStakes = STAKE_COUNTS.get(betType)
  if (!countStakes) return refused('unsupported-play', `“${writtenPlay}”暂不支持兑奖`)

  try {
    const stakeCount = countStakes({ order: record, play: betType, selections })
    const covered = stakeCount * amount
    const isCovered = Number.isFinite(covered) && (total >= covered || amountsEqual(total, covered))
    if (!isCovered) {
      return refused('invalid-order', `${betType}订单总额不足以覆盖${stakeCount}项（组）可能中奖投注`)
    }
    if (isPricedByCombination(record, betType) && !amountsEqual(total, covered)) {
      return refused('invalid-order', `${betType}复式总额无法唯一分配到逐组赔率类别`)
    }
  } catch (error) {
    const told = error instanceof Error ? error.message : ''
    return refused('invalid-order', told || '订单结构不具备正式兑奖能力')
  }
  return { eligible: true, betType }
}
