/*
 * Numbers the senders' blocks in the result and draws the same numbers on a rail beside the text,
 * so that a tap on either finds the message on both sides. A painted result schedules the work,
 * the blocks are numbered in batches, and the last batch starts the rail. The groups, the active
 * number and two tokens live on the screen state. Each batch first asks whether its token and the
 * text's revision still hold, so a newer result or an edit ends the old work by itself.
 */
import { textPlaces } from './editor-text'
import type { ComparisonCandidate, ComparisonGroup, EntryScreen } from './entry-state'
import { holdScrollFollowing } from './scroll-following'
import { centreIn, locateSourceRange } from './source-location'

/** Numbers the blocks once the result has been painted, unless something newer came. */
export function scheduleComparisonPresentation(
  screen: EntryScreen,
  candidates: readonly ComparisonCandidate[],
  revision: number,
  token: number,
): void {
  // Asked again before every batch, since the text can change between two frames.
  const isCurrent = (): boolean =>
    screen.comparisonPresentationToken === token && screen.sourceRevision === revision && showsSource(screen)

  const number = (): void => {
    if (!isCurrent() || screen.recognized.getAttribute('aria-busy') === 'true') return
    // The number follows the order of the candidates and starts at 1; `position` is something
    // else, the index of the block among the children of the result.
    screen.comparisonGroups = candidates.map((candidate, index) => ({ ...candidate, number: index + 1 }))
    screen.sourcePaper.classList.toggle('has-hundreds', candidates.length >= 100) // the text makes room for three digits
    const decorate = (groups: readonly ComparisonGroup[]): void => {
      for (const group of groups) blockOf(screen, group)?.prepend(capsuleOf(screen, group))
      showActive(screen, groups)
    }
    // The rail comes last, as `done`, and is not drawn at all when the numbering was broken off.
    inBatches(screen.comparisonGroups, isCurrent, decorate, () => syncComparisonRail(screen))
  }
  // A timeout set inside a frame runs after that frame, so the result is painted before the
  // numbering begins.
  requestAnimationFrame(() => setTimeout(number))
}

/** Whether the result on the screen is that of the text beside it. */
const showsSource = ({ recognizedSourceRevision, sourceRevision }: EntryScreen): boolean =>
  recognizedSourceRevision === sourceRevision

const BATCH_SIZE = 16

/** A few in each frame, so that a long chat holds nothing up. */
function inBatches(
  groups: readonly ComparisonGroup[],
  isCurrent: () => boolean,
  work: (batch: readonly ComparisonGroup[]) => void,
  done?: () => void,
): void {
  requestAnimationFrame(() => {
    if (!isCurrent()) return
    work(groups.slice(0, BATCH_SIZE))
    // Each round passes on the rest: 40 groups go as 16, 16 and 8, and `done` runs in the same
    // frame as the last 8. An empty list still calls `work` once, then `done`.
    if (groups.length > BATCH_SIZE) inBatches(groups.slice(BATCH_SIZE), isCurrent, work, done)
    else done?.()
  })
}

function blockOf({ recognized }: EntryScreen, { position }: ComparisonGroup): HTMLElement | undefined {
  const block = recognized.children[position]
  return block instanceof HTMLElement ? block : undefined
}

const CAPSULE_HEIGHT = 13

/**
 * Serves both sides. The caller places the capsule and sets its `data-active`.
 */
function capsuleOf(screen: EntryScreen, { number, nickname }: ComparisonGroup): HTMLElement {
  const capsule = document.createElement('button')
  capsule.className = 'comparison-capsule'
  capsule.textContent = String(number)
  capsule.setAttribute('data-number', String(number))
  capsule.ariaLabel = `第${number}组：${nickname}，定位两侧`
  capsule.style.height = `${CAPSULE_HEIGHT}px`
  capsule.addEventListener('click', () => selectComparison(screen, number))
  return capsule
}

function showActive(screen: EntryScreen, groups: readonly ComparisonGroup[]): void {
  for (const group of groups) {
    const block = blockOf(screen, group)
    const capsule = block?.querySelector('.comparison-capsule')
    const active = String(group.number === screen.activeComparisonNumber)
    // These become `data-comparison-number` and `data-comparison-active`, the two attributes that
    // `retireComparison` takes off again.
    if (block) Object.assign(block.dataset, { comparisonNumber: group.number, comparisonActive: active })
    capsule?.setAttribute('data-active', active)
  }
}

/** Draws the numbers beside the text, each level with the name of its sender. */
function syncComparisonRail(screen: EntryScreen): void {
  const { sourceComparisonRail: rail, sourcePaper: paper, comparisonGroups, sourceRevision: revision } = screen
  // The token moves before any of the returns below, so a drawing that is still under way stops
  // even if this call draws nothing.
  screen.comparisonRailToken += 1
  const token = screen.comparisonRailToken
  if (!rail.isConnected) return
  rail.replaceChildren()
  if (!comparisonGroups.length || !showsSource(screen) || screen.composing) return

  const isCurrent = (): boolean =>
    screen.comparisonRailToken === token && screen.sourceRevision === revision && rail.isConnected
  const places = textPlaces(screen)
  inBatches(comparisonGroups, isCurrent, (groups) => {
    // The top of the paper's content in the window, measured for each batch because the paper may
    // have scrolled since the last one. A paper at 100 that is scrolled by 50 gives 50.
    const paperTop = paper.getBoundingClientRect().top - paper.scrollTop
    const capsules = groups.flatMap((group) => {
      const { top, height } = letterBox(places, group.nicknameStart)
      // A place without a height leaves the rail without this number; the block in the result
      // keeps its own.
      if (!height) return []
      const capsule = capsuleOf(screen, group)
      capsule.setAttribute('data-active', String(group.number === screen.activeComparisonNumber))
      capsule.style.position = 'absolute'
      // With the paper's content at 50, a letter at 300 that is 21 high gives 300 - 50 + (21 - 13)
      // / 2 = 254px.
      capsule.style.top = `${Math.max(0, top - paperTop + (height - CAPSULE_HEIGHT) / 2)}px`
      return [capsule]
    })
    rail.append(...capsules) // only now, or each box would be worked out anew
  })
}

function letterBox(places: ReturnType<typeof textPlaces>, offset: number): DOMRect {
  const place = places.find(({ node, start }) => start + node.length > offset)
  if (!place) return new DOMRect()
  const letter = new Range()
  // An offset on a line break lies in no text node. If one node covers 0 to 5 and the next starts
  // at 6, offset 5 finds the second, and -1 is raised to 0, its first letter.
  const at = Math.max(0, offset - place.start)
  letter.setStart(place.node, at)
  letter.setEnd(place.node, at + 1)
  return letter.getBoundingClientRect()
}

/** The numbers no longer fit the text. */
export function retireComparison(screen: EntryScreen): void {
  // Both tokens move, so that neither waiting blocks nor a waiting rail can bring old numbers back
  // after the clearing below.
  screen.comparisonPresentationToken += 1
  screen.comparisonRailToken += 1
  screen.activeComparisonNumber = undefined
  screen.sourceComparisonRail.replaceChildren()
  for (const group of screen.comparisonGroups) {
    const block = blockOf(screen, group)
    block?.querySelector('.comparison-capsule')?.remove()
    block?.removeAttribute('data-comparison-number')
    block?.removeAttribute('data-comparison-active')
  }
  // Emptied last, because the loop above finds the numbered blocks through this list.
  screen.comparisonGroups = []
}

/** Marks the message in the text, and brings its block into view. */
function selectComparison(screen: EntryScreen, number: number): void {
  const group = screen.comparisonGroups.find((one) => one.number === number)
  if (!group) return
  screen.activeComparisonNumber = number
  // Held from before the text is located until a frame after the block is centred, so that neither
  // scrolling drags the other side along.
  const release = holdScrollFollowing(screen)
  locateSourceRange(screen, group.sourceStart, group.sourceEnd, 'nickname')
  showActive(screen, screen.comparisonGroups)
  requestAnimationFrame(() => {
    const block = blockOf(screen, group)
    // A second tap before this frame makes another number active, and then only the later tap
    // moves the result. The release below runs either way.
    if (block && screen.activeComparisonNumber === number) {
      syncComparisonRail(screen)
      centreIn(screen.recognizedPaper, block)
    }
    requestAnimationFrame(release)
  })
}

export function startComparisonNumbers(screen: EntryScreen): void {
  const { sourceComparisonRail: rail, sourcePaper } = screen
  // The editor would be left, and its text recognised, before the tap arrives.
  rail.addEventListener('pointerdown', (event) => event.preventDefault())
  // Another width wraps the lines anew and moves the names, so the rail is drawn again from the
  // groups at hand. The observer also reports once at the start.
  new ResizeObserver(() => requestAnimationFrame(() => syncComparisonRail(screen))).observe(sourcePaper)
}
