import type { EntryScreen } from './entry-state'

type Point = readonly [x: number, y: number]

/** Until what it answers is called, or somebody else holds the sides, neither follows the other. */
export function holdScrollFollowing(screen: EntryScreen): () => void {
  const holder = {}
  screen.scrollHolder = holder
  return () => {
    if (screen.scrollHolder === holder) screen.scrollHolder = undefined
  }
}

/** The keyboard that comes up still moves the page. */
const FOCUS_SETTLES_MS = 700

/** Both sides stay level. */
export function startScrollFollowing(screen: EntryScreen): void {
  const { source, sourcePaper, recognizedPaper } = screen
  let sourceFocusSettlesAt = 0
  // Where a side was put to follow the other. The event of that comes a frame later, and is no scrolling of the user.
  const followed = new Map<HTMLElement, number>()

  const syncScroll = (from: HTMLElement, to: HTMLElement): void => {
    if (isAt(from, followed.get(from))) return
    followed.delete(from)
    if (screen.scrollHolder || performance.now() < sourceFocusSettlesAt) return

    const pairs = anchorPairs(screen)
    const points = from === sourcePaper ? pairs : pairs.map(([left, right]): Point => [right, left])
    const [fromEnd, toEnd] = [scrollRange(from), scrollRange(to)]
    const reachable = points.filter(([x, y]) => x < fromEnd && y < toEnd)
    to.scrollTop = mapGroupScroll(from.scrollTop, [...reachable, [fromEnd, toEnd]])
    followed.set(to, to.scrollTop)
  }

  source.addEventListener('focus', () => {
    sourceFocusSettlesAt = performance.now() + FOCUS_SETTLES_MS
  })
  sourcePaper.addEventListener('scroll', () => {
    const isLocated = isAt(sourcePaper, screen.locatedScrollTop)
    screen.locatedScrollTop = undefined
    if (!isLocated) syncScroll(sourcePaper, recognizedPaper)
  })
  recognizedPaper.addEventListener('scroll', () => syncScroll(recognizedPaper, sourcePaper))
}

const isAt = ({ scrollTop }: HTMLElement, position: number | undefined): boolean =>
  position !== undefined && Math.abs(scrollTop - position) <= 1

const scrollRange = ({ scrollHeight, clientHeight }: HTMLElement): number => Math.max(0, scrollHeight - clientHeight)

/** Where the same number stands on both sides, as long as both go down. */
function anchorPairs({ sourcePaper, sourceComparisonRail, recognizedPaper, recognized }: EntryScreen): Point[] {
  const capsules = new Map(
    [...sourceComparisonRail.querySelectorAll('.comparison-capsule')].map((capsule) => [
      capsule.getAttribute('data-number'),
      capsule,
    ]),
  )
  const sourceTop = contentTop(sourcePaper)
  const recognizedTop = contentTop(recognizedPaper)
  const pairs: Point[] = [[0, 0]]
  let [lastLeft, lastRight] = [0, 0]
  for (const block of recognized.querySelectorAll('[data-comparison-number]')) {
    const capsule = capsules.get(block.getAttribute('data-comparison-number'))
    if (!capsule) continue
    const left = capsule.getBoundingClientRect().top - sourceTop
    const right = block.getBoundingClientRect().top - recognizedTop
    if (left <= lastLeft || right < lastRight) continue
    pairs.push([left, right])
    ;[lastLeft, lastRight] = [left, right]
  }
  return pairs
}

const contentTop = (paper: HTMLElement): number => paper.getBoundingClientRect().top - paper.scrollTop

/** Between two points the value goes evenly from the one to the other. */
export function mapGroupScroll(value: number, points: readonly Point[]): number {
  if (points.length < 2) return value
  const next = points.findIndex(([x], index) => index > 0 && (value < x || index === points.length - 1))
  const [leftX, leftY] = points[next - 1] ?? [0, 0]
  const [rightX, rightY] = points[next] ?? [0, 0]
  const width = rightX - leftX
  const ratio = width ? Math.min(Math.max((value - leftX) / width, 0), 1) : 0
  return leftY + ratio * (rightY - leftY)
}
