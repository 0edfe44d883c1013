import { isSelectionToken, type SemanticEvidence } from '../../evidence/evidence-token'
import { projectSemanticCapabilityTailSelections } from '../../evidence/roles/selection-checks'
import { executableCapability } from '../../gameplay/gameplay-capabilities'
import { acceptsSelection } from './line-local/business-lines'

// Does the play above still rule this list? A list is what one price closes: its selections, and the words around them.

type List = readonly SemanticEvidence[]

/** A play, and how far it reaches. */
export interface RulingPlay {
  readonly title: SemanticEvidence
  readonly list: List
  /** With the price behind it, or alone on its line, it rules all that follows. */
  readonly isHeading: boolean
}

export function playOf(list: List): RulingPlay | undefined {
  const title = list.findLast(isPlay)
  if (!title) return undefined

  const place = list.indexOf(title)
  const next = list[place + 1]
  const isAlone = next === undefined || next.kind === '介词'
  const isHeading = isAlone ? !list.slice(0, place).some(isSelectionToken) : next.line > title.line
  return { title, list, isHeading }
}

export const isPlay = ({ kind, raw }: SemanticEvidence): boolean => kind === '玩法' || raw === '包'

/** Whether the play goes on with a list that names none. */
export function stillRules(play: RulingPlay, list: List): boolean {
  const { title, isHeading } = play
  if (goesOnWithTails(play, list)) return true
  if (isHeading) return title.raw.includes('复') || !isPlainList(play, list)

  // 03.04各10 behind 01.02二中二100 stands alone. But 04.05.06各20 below 01.02.03三中三各10 may be the next group.
  const isClosed = title === (takesGroups(title) ? play.list.at(-1) : play.list.findLast(({ kind }) => kind !== '介词'))
  return !(isClosed && list[0]?.kind === '号码') && mayTake(title, list)
}

/** 三中三, but not 特码. */
export const takesGroups = ({ normalized }: SemanticEvidence): boolean =>
  executableCapability(normalized)?.grouping.defaultKind === 'fixed-groups'

/** 二连尾12各10 34各20. But 05 is a number. */
function goesOnWithTails({ title, list: above }: RulingPlay, list: List): boolean {
  const { family, grouping } = executableCapability(title.normalized) ?? {}
  const isGroupOfTails = ({ raw }: SemanticEvidence): boolean =>
    !raw.startsWith('0') && raw.length > 1 && new Set(raw).size === grouping?.fixedGroupSize
  const isPricedAlike = list.length === 2 && list.at(-1)?.raw === above.at(-1)?.raw
  return family === 'linked-tail' && isPricedAlike && [list, above].every((own) => own.some(isGroupOfTails))
}

/**
 * 兔各号10 and 06 18 30 42 11各15 below 三连肖 or 三中三 and its groups: too many, and each of them priced. So is 08=10 where
 * the groups above are whole.
 */
function isPlainList({ title, list: above }: RulingPlay, list: List): boolean {
  const { fixedGroupSize = 0 } = executableCapability(title.normalized)?.grouping ?? {}
  const marker = list.find(({ kind }) => kind === '介词')?.raw ?? ''
  const count = list.filter(({ kind }) => kind === '号码').length
  const isListPriced = /^各/u.test(marker) && (count > fixedGroupSize || /[号数码]/u.test(marker))
  const isPair = /^[=-]$/u.test(marker) && count === 1 && mayTake(title, above)
  return fixedGroupSize > 0 && (isListPriced || isPair) && !mayTake(title, list)
}

/** Whether the play is played with such a list at all. */
export function mayTake(title: SemanticEvidence, list: List): boolean {
  // 红波包50: what is packed stands beside the word.
  if (title.raw === '包') return false
  const capability = executableCapability(title.normalized)
  if (!capability) return true

  const { selection, grouping } = capability
  const { fixedGroupSize = 1 } = grouping
  const [first] = list.filter(isSelectionToken)
  const selections = list.filter(({ kind }) => kind === first?.kind)
  const takesNumbers = selection.acceptedKinds.includes('number')
  if (first?.kind === '号码') {
    return takesNumbers && (grouping.defaultKind !== 'fixed-groups' || selections.length % fixedGroupSize === 0)
  }
  // 兔猪号20: for each of their numbers, whatever stands above. 虎各25 is too little for 二连肖.
  const marker = list.find(({ kind }) => kind === '介词')?.raw
  if (takesNumbers || /[号数码]/u.test(marker ?? '') || (marker && selections.length < fixedGroupSize)) return false
  return projectSemanticCapabilityTailSelections(selections, capability).every((token) =>
    acceptsSelection(capability, token),
  )
}

/** 05拖06.07 */
export const DRAG = /[拖托胆]/u
