import { SEMANTIC_DEFAULT_REGION } from '../../language/draws'
import { matchAllWhen } from '../lexicon/lexical-preflight'
import {
  INLINE_OWNED_REGION_TITLES,
  type OwnedRegionTitle,
  STANDALONE_OWNED_REGION_TITLES,
} from '../lexicon/region-words'
import type { Scan } from '../scan-setup'
import { captured, lineFeedLine } from '../scan-text'

/** X0，… 澳特：… 门：… 复制…: short words whose place alone tells what they mean. */
export function ownedHeadings(scan: Scan): void {
  ignoredPrefix(scan)
  aoteHeadings(scan)
  for (const title of [...STANDALONE_OWNED_REGION_TITLES, ...INLINE_OWNED_REGION_TITLES]) regionTitles(scan, title)
  mistypedSystems(scan)
}

/** X0，鼠10: the X0 means nothing. */
function ignoredPrefix({ scanText, board }: Scan): void {
  const match = IGNORED_PREFIX.exec(scanText)
  if (!match) return
  board.push('噪声', captured(match, 'prefix'), 'ignored-non-business-prefix', ['ontology.boundary.ignored-x0-prefix'])
}

const IGNORED_PREFIX = /^\s*(?<prefix>[xX][0oO])(?=\s*[,、:])/du

/** 澳特：平特一肖 鼠10: 澳 is the region, for the line names its play itself. */
function aoteHeadings({ scanText, scanCharacters, board }: Scan): void {
  for (const match of matchAllWhen(scanText, scanCharacters.has('澳'), AOTE_HEADING)) {
    const heading = captured(match, 'heading')
    if (!ZODIAC_OR_SPECIAL_PLAY.test(scanText.slice(heading.end, lineFeedLine(scanText, heading.end).end))) continue

    board.push('彩种', heading, SEMANTIC_DEFAULT_REGION)
  }
}

const AOTE_HEADING = /(?<heading>澳特)(?<=(?:^|\n)\s*澳特)(?=\s*:)/dgu
const ZODIAC_OR_SPECIAL_PLAY = /平特|平肖|特肖|特码|[二三四五2-5]连/u

/** 门： under the name of a sender: 门 is a region there. */
function regionTitles({ scanText, board }: Scan, { term, pattern }: OwnedRegionTitle): void {
  for (const match of matchAllWhen(scanText, scanText.includes(term.term), pattern)) {
    board.push('彩种', captured(match, 'term'), term.normalizedValue, [term.knowledgeId])
  }
}

/** 复制 for 复式: the input method offers it first. */
function mistypedSystems({ scanText, board }: Scan): void {
  for (const match of matchAllWhen(scanText, scanText.includes('复制'), MISTYPED_SYSTEM)) {
    board.push('噪声', captured(match, 'system'), '复式', ['grouping.system-combination'])
  }
}

const MISTYPED_SYSTEM = /(?<system>复制)/dgu
