import { only } from '../language/groups'
import { mapped } from '../language/lists'
import type { Tokens } from './evidence-token'
import { type Findings, nothingFound } from './findings'
import { amountBlocks, poolBlocks } from './recognisers/amount-blocks'
import { amountScope, followUpAmounts } from './recognisers/amount-scope'
import { atPairs } from './recognisers/at-pairs'
import { attributeOperands } from './recognisers/attribute-operands'
import { attributeSlots } from './recognisers/attribute-slots'
import { bracketedPrices } from './recognisers/bracketed-prices'
import { chineseNumbers } from './recognisers/chinese-numbers'
import { closingAnnotations } from './recognisers/closing-annotations'
import { colourAttributes } from './recognisers/colour-attributes'
import { compactAttributeRuns } from './recognisers/compact-attribute-runs'
import { compactChinesePairs } from './recognisers/compact-chinese-pairs'
import { compactPingOrders } from './recognisers/compact-ping-orders'
import { compactPingPrices } from './recognisers/compact-ping-prices'
import { contextualMarkers, contextualNumberLabels } from './recognisers/contextual-markers'
import { controlWords, placeCommands } from './recognisers/control-words'
import { controlledPlayPrices } from './recognisers/controlled-play-prices'
import { coverageFill } from './recognisers/coverage-fill'
import { declaredGroupCounts } from './recognisers/declared-group-counts'
import { declaredPools } from './recognisers/declared-pools'
import { directZodiacActions } from './recognisers/direct-zodiac-actions'
import { directZodiacAmounts } from './recognisers/direct-zodiac-amounts'
import { eachItemAmounts } from './recognisers/each-item-amounts'
import { equalityAmounts } from './recognisers/equality-amounts'
import { fixedGroupStakes } from './recognisers/fixed-group-stakes'
import { gameplayTokens, spacedAmounts } from './recognisers/gameplay-tokens'
import { headPools } from './recognisers/head-pools'
import { impliedPrices } from './recognisers/implied-prices'
import { latePricingMarkers } from './recognisers/late-pricing-markers'
import { linkedGroupPrices } from './recognisers/linked-group-prices'
import { linkedHeadings } from './recognisers/linked-headings'
import { linkedOrdinalRuns, ordinalRunsOfOpeningPool } from './recognisers/linked-ordinal-runs'
import { localChineseAmounts } from './recognisers/local-chinese-amounts'
import { localPriceForms } from './recognisers/local-price-forms'
import { markerOperands } from './recognisers/marker-operands'
import { numberLookAlikes } from './recognisers/number-look-alikes'
import { numberRanges } from './recognisers/number-ranges'
import { ownedHeadings } from './recognisers/owned-headings'
import { pairedAmounts } from './recognisers/paired-amounts'
import { patternAmounts } from './recognisers/pattern-amounts'
import { plainNumbers } from './recognisers/plain-numbers'
import { regions } from './recognisers/regions'
import { restatedCounts } from './recognisers/restated-counts'
import { selectionRoleLabels } from './recognisers/selection-role-labels'
import { sharedContext } from './recognisers/shared-context'
import { shortForms } from './recognisers/short-forms'
import { singleZodiacAmounts } from './recognisers/single-zodiac-amounts'
import { spacedGameplays } from './recognisers/spaced-gameplays'
import { tailAndHeadTokens } from './recognisers/tail-and-head-tokens'
import { tailLists } from './recognisers/tail-lists'
import { totalsAndPeriods } from './recognisers/totals-and-periods'
import { zodiacAndDoorAmounts } from './recognisers/zodiac-and-door-amounts'
import { zodiacPackages } from './recognisers/zodiac-packages'
import { afterRoleResolution } from './repairs/after-role-resolution'
import { amountsBehindWords } from './repairs/amounts-behind-words'
import { commandRepairs } from './repairs/command-repairs'
import { competingAmounts } from './repairs/competing-amounts'
import { declaredCounts } from './repairs/declared-counts'
import { dottedPairs } from './repairs/dotted-pairs'
import { finalEvidenceList } from './repairs/final-evidence-list'
import { groupStakeRepairs } from './repairs/group-stake-repairs'
import { knowledgeEnrichment } from './repairs/knowledge-enrichment'
import { labelledPrices } from './repairs/labelled-prices'
import { lateTotalsAndTails } from './repairs/late-totals-and-tails'
import { lineLayouts } from './repairs/line-layouts'
import { linkedShorts, numbersBeforeAbove } from './repairs/marker-repairs'
import { modifiersAndOldNew } from './repairs/modifiers-and-old-new'
import { numberLabels } from './repairs/number-labels'
import { numberedGroupLists } from './repairs/numbered-group-lists'
import { shortRegions } from './repairs/short-regions'
import { systemStakeRepairs } from './repairs/system-stake-repairs'
import { tailSlots } from './repairs/tail-slots'
import { typedZodiacSystems } from './repairs/typed-zodiac-systems'
import { unfinishedWords } from './repairs/unfinished-words'
import { distributiveQuantities, type Scan, setUpScan } from './scan-setup'
import { mergeAndNumber } from './token-list'

/** Puts tokens on the board. Who claims a stretch first keeps it; what is returned stands among the findings. */
// biome-ignore lint/suspicious/noConfusingVoidType: most recognisers have nothing to tell the later ones.
type Recogniser = (scan: Scan, found: Findings) => Partial<Findings> | void

export const RECOGNISERS: readonly Recogniser[] = [
  distributiveQuantities,
  markerOperands,
  sharedContext,

  // Prices that their surroundings prove
  ...inWords(
    shortForms,
    zodiacPackages,
    fixedGroupStakes,
    localPriceForms,
    bracketedPrices,
    declaredPools,
    restatedCounts,
    ownedHeadings,
    compactPingOrders,
    directZodiacActions,
  ),

  // Linked plays
  ...inWords(
    linkedHeadings,
    linkedOrdinalRuns,
    selectionRoleLabels,
    impliedPrices,
    equalityAmounts,
    declaredGroupCounts,
  ),

  // Headings, counts, notes
  ...inWords(
    totalsAndPeriods,
    compactPingPrices,
    contextualMarkers,
    linkedGroupPrices,
    contextualNumberLabels,
    spacedGameplays,
    regions,
  ),

  // Plays and attributes
  ...inWords(
    compactAttributeRuns,
    tailAndHeadTokens,
    gameplayTokens,
    singleZodiacAmounts,
    directZodiacAmounts,
    headPools,
    colourAttributes,
    attributeSlots,
    tailLists,
    attributeOperands,
    controlWords,
    numberRanges,
    controlledPlayPrices,
    placeCommands,
  ),
  withoutWords,

  // Amounts
  amountBlocks,
  atPairs,
  poolBlocks,
  pairedAmounts,
  compactChinesePairs,
  eachItemAmounts,
  localChineseAmounts,
  patternAmounts,
  latePricingMarkers,

  // Numbers, and what is left
  chineseNumbers,
  numberLookAlikes,
  amountScope,
  ordinalRunsOfOpeningPool,
  followUpAmounts,
  plainNumbers,
  zodiacAndDoorAmounts,
  closingAnnotations,
  coverageFill,
]

/** Those who read plays, regions, attributes and notes: 01.02各10 has none. */
function inWords(...recognisers: readonly Recogniser[]): readonly Recogniser[] {
  return recognisers.map((recognise) => (scan, found) => (scan.hasWords ? recognise(scan, found) : undefined))
}

/** 01各1 0: what the readers of words would have found there. */
function withoutWords(scan: Scan): Partial<Findings> {
  if (scan.hasWords) return {}
  const annotationRanges = mapped(scan.board.tokens, ({ start, end }) => ({ start, end }))
  spacedAmounts(scan)
  return { annotationRanges }
}

/** Sees the whole message as the one before it left it. */
type Repair = (
  tokens: Tokens,
  scan: Scan,
  found: Findings,
) => Tokens | (Partial<Findings> & { readonly tokens: Tokens })

const REPAIRS: readonly Repair[] = [
  labelledPrices,
  shortRegions,
  dottedPairs,
  typedZodiacSystems,
  modifiersAndOldNew,
  mergeAndNumber,
  knowledgeEnrichment,
  declaredCounts,
  tailSlots,

  afterRoleResolution,
  numbersBeforeAbove,
  linkedShorts,
  groupStakeRepairs,
  systemStakeRepairs,
  commandRepairs,
  lineLayouts,
  numberedGroupLists,
  amountsBehindWords,
  numberLabels,
  lateTotalsAndTails,

  finalEvidenceList,
  competingAmounts,
  unfinishedWords,
]

interface Message {
  readonly scan: Scan
  readonly found: Findings
  tokens: Tokens
}

/** One message into tokens, by every recogniser and every repair. */
export function scanOrderEvidence(sourceText: string): Tokens {
  return only(scanMessages([sourceText]))
}

/**
 * The same for many messages. Each step reads all of them before the next step begins: its code is then still at hand,
 * while a message that walks through all steps alone takes twice the time.
 */
export function scanMessages(sourceTexts: readonly string[]): readonly Tokens[] {
  const messages = mapped(
    sourceTexts,
    (text): Message => ({
      scan: setUpScan(text),
      found: nothingFound(),
      tokens: [],
    }),
  )
  recogniseAll(messages)
  for (const repair of REPAIRS) for (const message of messages) applyRepair(repair, message)
  return messages.map(({ tokens }) => tokens)
}

function recogniseAll(messages: readonly Message[]): void {
  for (const recognise of RECOGNISERS) {
    for (const { scan, found } of messages) Object.assign(found, recognise(scan, found))
  }
  // A list of their own: the board grew while others may have indexed it.
  for (const message of messages) message.tokens = [...message.scan.board.tokens]
}

function applyRepair(repair: Repair, message: Message): void {
  const repaired = repair(message.tokens, message.scan, message.found)
  if ('tokens' in repaired) {
    const { tokens, ...found } = repaired
    message.tokens = tokens
    Object.assign(message.found, found)
  } else {
    message.tokens = repaired
  }
}
