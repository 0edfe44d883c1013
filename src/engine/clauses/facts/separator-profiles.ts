/*
 * Classes what stands between two selections by a signature and by how strongly it can part
 * groups. List ordinals are settled first; then tokens that say more than a separator refuse the
 * whole gap; what is left is judged by its look. Words that merely repeat the kind of the
 * selection are taken out before that last step. The caller tells whether a group may end here and
 * whether the run is complete, which decides how signs that may calculate are taken.
 */
import { hasKnowledge, type SemanticEvidence, type Tokens } from '../../evidence/evidence-token'
import { type RelationSelectionKind, relationSelectionKind } from '../../evidence/token-questions'
import type { KnowledgeId } from '../../language/knowledge-ids'
import { semanticClauseBoundaryStrength } from '../../language/language-ontology'
import { ANY_LINE_BREAK, INLINE_SPACE, ONLY_DECORATION } from '../../language/source-text'

/** What stands between two selections, and whether it can end a group. */
export interface FixedGroupSeparatorProfile {
  /**
   * The gap as written, with the suffixes and connectors that the signature leaves out.
   */
  readonly raw: string
  readonly signature: FixedGroupSeparatorSignature
  readonly outerStrength: 'strong' | 'weak' | 'none'
}

/**
 * Signs are part of the signature, so gaps with different signs stay apart, while ， and , both
 * give "symbol:,".
 */
export type FixedGroupSeparatorSignature =
  | 'numbered-source-boundary'
  | 'line-break'
  | 'bracket-boundary'
  | 'adjacent-run'
  | 'wide-space'
  | 'space'
  | `wide-layout-symbol:${string}`
  | `symbol:${string}`
  | 'repeated-angle-wrapper'
  | 'paired-container'

/** The profile of the text between two selections; nothing when it says more than a separator does. */
export function fixedGroupSeparatorProfile(
  raw: string,
  gapTokens: Tokens,
  selectionKind: RelationSelectionKind | undefined,
  candidateSourceBoundary = false,
  completeTopologyCandidate = false,
): FixedGroupSeparatorProfile | undefined {
  // This must come before the check for foreign tokens, which would refuse the ordinal for its
  // knowledge id.
  if (candidateSourceBoundary && gapTokens.some(isListOrdinal)) {
    return { raw, signature: 'numbered-source-boundary', outerStrength: 'strong' }
  }

  // These tokens neither refuse the gap nor shape its signature: between 3尾 and 5 the gap "尾 "
  // counts as a single space.
  const ignored = [
    ...gapTokens.filter((token) => isSelectionSuffix(token, selectionKind)),
    ...gapTokens.filter(isOrdinalConnector),
  ]
  // Blanks are dropped first, so "= =" is a repeated sign just like "==". A single = is not.
  const isDecoration = completeTopologyCandidate && REPEATED_MATH_SIGN.test(compact(raw))
  // A line break lifts the suspicion of a calculation: "=" alone is refused, "=" before a line
  // break is a line break.
  const mayCalculate = !isDecoration && !ANY_LINE_BREAK.test(raw)
  const isForeign = (token: SemanticEvidence): boolean =>
    (mayCalculate && isUnregisteredMathSign(token, candidateSourceBoundary)) || !isPlainSeparator(token)
  // One foreign token is enough to refuse the gap, however plain the others are.
  if (gapTokens.some((token) => !ignored.includes(token) && isForeign(token))) return undefined

  // Each ignored token takes out one occurrence of its text, so two suffix tokens remove two
  // words.
  const separator = separatorOf(ignored.reduce((text, token) => text.replace(token.raw, ''), raw))
  return separator && { raw, ...separator }
}

/** May this token stand between selections like this one? */
export function semanticSelectionSeparatorCandidate(token: SemanticEvidence, selection: SemanticEvidence): boolean {
  // Neither flag is set, so the token is judged as standing inside a group, where a list ordinal
  // is refused.
  return fixedGroupSeparatorProfile(token.raw, [token], relationSelectionKind(selection)) !== undefined
}

/** 2. before a group of a numbered list. */
function isListOrdinal(token: SemanticEvidence): boolean {
  const classification = token.kind === '噪声' ? token.coverage?.classification : undefined
  // Each classification goes with its own knowledge id; the id of one with the coverage of the
  // other is no ordinal.
  return (
    (classification === 'approved-annotation' &&
      hasKnowledge(token, 'ontology.annotation.fixed-group-list-ordinal.context-closed')) ||
    (classification === 'diagnostic-pending' &&
      hasKnowledge(token, 'ontology.annotation.fixed-group-list-unproved-price'))
  )
}

/** 3尾5尾, 鼠肖牛肖: the word repeats what the selection is. */
const isSelectionSuffix = (
  { kind, raw }: SemanticEvidence,
  selectionKind: RelationSelectionKind | undefined,
): boolean =>
  kind === '噪声' && ((selectionKind === 'tail' && raw === '尾') || (selectionKind === 'zodiac' && raw === '肖'))

/** 01一02一03 */
const isOrdinalConnector = (token: SemanticEvidence): boolean =>
  token.kind === '噪声' && hasKnowledge(token, 'ontology.relation.number-chain-ordinal-connector')

/** A sign that may calculate or price. Where a group can end, only the plain ones of these count. */
const isUnregisteredMathSign = ({ raw, knowledgeIds }: SemanticEvidence, endsGroup: boolean): boolean =>
  !knowledgeIds?.length && MATH_SIGN.test(raw) && !ONLY_PLUS.test(raw) && (!endsGroup || CALCULATION_SIGN.test(raw))

function isPlainSeparator({ kind, raw, knowledgeIds = [] }: SemanticEvidence): boolean {
  switch (kind) {
    case '噪声':
      // A token without knowledge passes by its look. With several ids each must be a boundary: a
      // comma that also closes an angle group is refused.
      return ONLY_DECORATION.test(raw) && knowledgeIds.every((id) => BOUNDARY_IDS.has(id))
    case '单位':
    case '介词':
      // For units and prepositions the look decides: / passes, 元 and 各 do not.
      return ONLY_DECORATION.test(raw)
    default:
      return false
  }
}

const BOUNDARY_IDS: ReadonlySet<KnowledgeId> = new Set<KnowledgeId>([
  'ontology.boundary.weak',
  'ontology.boundary.strong',
  'ontology.boundary.group',
  'ontology.boundary.capability-closing-delimiter',
])

type Separator = Omit<FixedGroupSeparatorProfile, 'raw'>

/** What the eye sees between two selections. */
function separatorOf(text: string): Separator | undefined {
  // The order of these tests matters: a bracket with a line break behind it counts as a line
  // break. The text "\r\n" is found by its "\n".
  if (text.includes('\n')) return { signature: 'line-break', outerStrength: 'strong' }
  // An opening bracket alone does not match and falls through to the symbols.
  if (BRACKET_CHANGE.test(text) || ONLY_CLOSING.test(text)) {
    return { signature: 'bracket-boundary', outerStrength: 'strong' }
  }
  // Must precede the test for blanks, since empty text also trims to nothing.
  if (text === '') return { signature: 'adjacent-run', outerStrength: 'none' }
  // 01  02  03  04: a wide space parts groups only where the others are narrow.
  if (text.trim() === '')
    return { signature: ONE_NARROW_SPACE.test(text) ? 'space' : 'wide-space', outerStrength: 'weak' }
  if (!ONLY_DECORATION.test(text)) return undefined

  // The different dashes become one, so 01—02 and 01-02 get the same signature.
  const signs = compact(text).replace(/[−－—–]/g, '-')
  // Tested on the text itself, because the signs have lost their blanks: "，  " is strong where "，"
  // is weak.
  if (WIDE_LAYOUT.test(text)) return { signature: `wide-layout-symbol:${signs}`, outerStrength: 'strong' }
  const isStrong = semanticClauseBoundaryStrength(text) === 'strong'
  return { signature: `symbol:${signs}`, outerStrength: isStrong ? 'strong' : 'weak' }
}

/** The signs without blanks, each in its usual width. */
const compact = (text: string): string => text.replace(/\s+/g, '').normalize('NFKC')

/**
 * Two inline spaces in a row, anywhere in the text.
 */
const WIDE_LAYOUT = new RegExp(`${INLINE_SPACE}{2}`, 'u')
/**
 * Exactly one blank other than the ideographic space, which is as wide as a character and so
 * counts as wide.
 */
const ONE_NARROW_SPACE = /^[^\S\u3000]$/
/**
 * A closing bracket followed by an opening one, with or without blanks between: ")(" and ") (".
 */
const BRACKET_CHANGE = /\p{Pe}\s*\p{Ps}/u
const ONLY_CLOSING = /^\s*\p{Pe}+\s*$/u
/**
 * The Unicode class of mathematical symbols holds +, = and ~, but neither / nor the hyphen, so
 * those two are never held back as signs.
 */
const MATH_SIGN = /\p{Sm}/u
/** == or ++ */
const REPEATED_MATH_SIGN = /^(\p{Sm})\1+$/u
/**
 * A plus joins numbers in a list, so it passes in any place.
 */
const ONLY_PLUS = /^[+＋]+$/
/**
 * The signs that stay suspect where a group can end. ~ is not among them, so there it parts
 * weakly.
 */
const CALCULATION_SIGN = /[=＝×✕✖*＊÷<>＜＞]/
