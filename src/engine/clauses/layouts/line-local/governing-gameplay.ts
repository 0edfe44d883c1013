import type { SemanticEvidence, Tokens } from '../../../evidence/evidence-token'
import { tokenIndex } from '../../../evidence/token-index'
import { executableCapability } from '../../../gameplay/gameplay-capabilities'
import { oncePer } from '../../../language/once-per'
import { type ClauseMessage, lyingWithin } from '../../clause-message'
import { indexGameplayPrefixModes } from '../../facts/clause-tokens'
import { type SemanticTerminalPricing, uniqueLocalContentPricing } from '../../facts/content-pricing'
import { gameplayTokens } from '../../facts/message-facts'
import { isLocallyOwnedPostfixGameplay } from '../../facts/selection-rules'
import { type BusinessLine, gameplaysOf, lastBefore, selectionsOf } from './business-lines'
import { localPricingTerms } from './line-classes'

/** A line whose play is sought, and the line below it. */
export interface LineInMessage {
  readonly message: ClauseMessage
  readonly line: BusinessLine
  readonly next: BusinessLine | undefined
}

/** The play on the line, or the last one above that may govern other lines. A region in between takes its power. */
export function gameplayForPricing({ message, line }: LineInMessage): SemanticEvidence | undefined {
  const [own] = gameplaysOf(line)
  const { start, end } = line.range
  // 包大100 names its play in two words.
  const isPackage = lyingWithin(message.terms, start, end).some(({ concept }) => concept === 'gameplay.package')
  if (own || isPackage) return own

  const heading = lastBefore(gameplayTokens(message), start, mayGovernOtherLines)
  const regions = tokenIndex(message.tokens).ofKind('彩种')
  const isCut = heading && lyingWithin(regions, heading.end, selectionsOf(line)[0]?.start ?? start).length > 0
  return isCut ? undefined : heading
}

/** 鼠10平 has closed with its play, and 包红波 has its selection in the word. */
const mayGovernOtherLines = (gameplay: SemanticEvidence): boolean =>
  !isLocallyOwnedPostfixGameplay(gameplay) && executableCapability(gameplay.normalized)?.family !== 'package-attribute'

/** 复式 words that belong to the play; on its own line, only those that stand there too. */
export function groupingContextOf(gameplay: SemanticEvidence | undefined, { message, line }: LineInMessage): Tokens {
  const modes = (gameplay && indexGameplayPrefixModes(message.tokens).get(gameplay.id)) ?? []
  return gameplay === gameplaysOf(line)[0] ? modes.filter(({ start }) => start >= line.range.start) : modes
}

/** 01 50 on the line: its content alone tells the price, where no word does. */
export const localContentPricing = oncePer(
  (line: BusinessLine, message: ClauseMessage): SemanticTerminalPricing | undefined =>
    localPricingTerms(line, message).length > 0 ? undefined : uniqueLocalContentPricing(line.tokens, message.terms),
)
