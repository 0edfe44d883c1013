import { languageOntologyEntries, surfacesWithId } from '../../language/language-ontology'
import { LatePattern } from '../../language/late-pattern'
import { surfacesOf } from '../../language/ontology/ontology-entry'
import { semanticPlaceCommandSurfaces } from '../../language/region-and-place-surfaces'
import { anyOf, matching } from '../../language/source-text'
import { longestFirst } from '../../numbers/surface-order'
import { ATTRIBUTE_DIRECT_PATTERN, ZODIACS } from './attribute-words'
import { GAMEPLAY_VOCABULARY_PATTERN } from './gameplay-words'
import { REGION_WORD } from './region-words'
import { PRICE_TEXT } from './written-amounts'

// The pieces of patterns in this file are one unit each and capture nothing.

/** What can be played: it proves that the command before it is one. */
const PLAYED = `(?:\\d|[${ZODIACS}]|${GAMEPLAY_VOCABULARY_PATTERN}|${ATTRIBUTE_DIRECT_PATTERN})`

// Place.

/** 买, 下注, 投, longest first. */
export const PLACE_COMMAND_SURFACES: readonly string[] = semanticPlaceCommandSurfaces()

/** One of them. */
export const PLACE_COMMAND_PATTERN = anyOf(PLACE_COMMAND_SURFACES)

/** Every one of them in a text. */
export const PLACE_COMMAND_SCAN_PATTERN = new RegExp(PLACE_COMMAND_PATTERN, 'dgu')

/** 买01, 打香港05: a place word before what is played. */
export const PREFIX_PLACE_COMMAND_EVIDENCE_PATTERN = new LatePattern(
  `${PLACE_COMMAND_PATTERN}(?=\\s*(?:[，,、:：]\\s*)?(?:${REGION_WORD}的?\\s*)?${PLAYED})`,
  'dgu',
)

/** 买10元: a place word before the price. */
export const PRICE_PLACE_COMMAND_EVIDENCE_PATTERN = matching('dgu')`
  ${PLACE_COMMAND_PATTERN}(?=\s*${PRICE_TEXT}(?:[\s，,。;；>]|$))
`

/** 继续, 再: the same once more. */
export const REPEAT_PLACE_MODIFIER_PATTERN = anyOf(
  longestFirst(surfacesWithId('ontology.command.repeat-place-modifier')),
)

/** 包: a place word for whole zodiacs. */
export const DIRECT_ZODIAC_COVER_VERB_PATTERN = anyOf(
  longestFirst(surfacesWithId('ontology.command.direct-zodiac-cover-verb')),
)

// Query, cancel, refuse.

/** 查询, 查下, in the order of the language. */
export const QUERY_COMMAND_SURFACES: readonly string[] = commands('contextual', 'query')

/** One of them. */
const QUERY_COMMAND_PATTERN = anyOf(QUERY_COMMAND_SURFACES)

/** 查询订单: a question about an order. */
export const QUERY_COMMAND_EVIDENCE_PATTERN = new LatePattern(
  `${QUERY_COMMAND_PATTERN}(?=\\s*(?:订单|单|账|号码|金额|${PLAYED}))`,
  'dgu',
)

/** 撤销, 取消. */
export const CANCEL_COMMAND_PATTERN = anyOf(longestFirst(commands('direct', 'cancel-order')))

/** 撤, 删: they cancel only behind an order. */
export const TRAILING_CANCEL_COMMAND_PATTERN = anyOf(commands('contextual', 'cancel-order'))

/** 别买, 不想买: a refusal. */
export const NEGATED_PLACE_ACTION_PATTERN = negatedPlaceAction()

function negatedPlaceAction(): RegExp {
  const negation = anyOf(surfacesWithId('ontology.command.place-negation'))
  const modal = anyOf(longestFirst(surfacesWithId('ontology.command.place-modal')))
  return new RegExp(`${negation}\\s*(?:${modal}\\s*)?${PLACE_COMMAND_PATTERN}`, 'dgu')
}

const UNRESOLVED_MODIFIERS = surfacesWithId('ontology.command.unresolved-business-modifier')

/** 加倍, 改成: it changes an order, and nobody can be sure how. */
export const UNRESOLVED_BUSINESS_MODIFIER_PATTERN = new RegExp(anyOf(longestFirst(UNRESOLVED_MODIFIERS)), 'du')

/** At the start of a text: a refusal or such a word. */
export const REGISTERED_ACTION_AMOUNT_BOUNDARY = matching('du')`
  ^${anyOf(longestFirst([...refusals(), ...UNRESOLVED_MODIFIERS]))}
`

function commands(matchPolicy: 'direct' | 'contextual', value: string): readonly string[] {
  return languageOntologyEntries('command', matchPolicy)
    .filter(({ normalizedValue }) => normalizedValue === value)
    .flatMap(surfacesOf)
}

function refusals(): readonly string[] {
  return languageOntologyEntries('command', 'direct')
    .filter(({ scannerKind }) => scannerKind === '否定')
    .flatMap(surfacesOf)
}
