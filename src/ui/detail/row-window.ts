import { render, type TemplateResult } from 'lit-html'
import { createHeights } from './row-heights'

interface RowWindowOptions {
  /** Carries the class `detail-order-window`. */
  readonly host: HTMLElement
  readonly container: HTMLElement
  readonly count: number
  /** The rows from start to end, each one element with `data-order-id`. */
  render(start: number, end: number): TemplateResult
  key(index: number): string
  /** False mounts all rows once. */
  readonly virtual: boolean
  readonly estimate?: number
  /** Heights by key, from earlier windows too: rows that are drawn anew stay where they were. */
  readonly measured?: Map<string, number>
  /** True for a window that begins far below the view. It waits until the view comes near, and costs nothing before. */
  readonly isFar?: boolean
  onRender?(): void
}

/** Only the rows near the view. */
export interface RowWindow {
  refresh(): void
  schedule(): void
  scrollTo(index: number, focus?: boolean): HTMLElement | undefined
  /** The row's index, or −1. */
  has(id: string): number
  close(): void
}

export const AndroidDetailWindow = Object.freeze({ create, createHeights })

/** Rows are mounted this far above and below the view. */
const OVERSCAN_PX = 240

function create(options: RowWindowOptions): RowWindow {
  const { host, container, count, key, virtual, estimate = 50, measured = new Map<string, number>() } = options
  const heights = createHeights(count, estimate)
  for (let index = 0; index < count; index += 1) heights.set(index, measured.get(key(index)) ?? 0)
  const [leading, body, trailing] = [spacer(), document.createElement('div'), spacer()]
  body.className = 'detail-window-body'
  host.replaceChildren(leading, body, trailing)
  host.style.setProperty('overflow-anchor', 'none')

  let [start, end] = [-1, -1]
  let [near, closed, frame] = [!options.isFar, false, 0]
  let indexes: ReadonlyMap<string, number> | undefined
  let resizes: ResizeObserver | undefined

  /** How far the view begins below the first row. */
  const viewTop = (): number => container.getBoundingClientRect().top - host.getBoundingClientRect().top
  const rows = (): HTMLElement[] => [...body.querySelectorAll<HTMLElement>(':scope > [data-order-id]')]

  function rangeAt(top: number): readonly [start: number, end: number] {
    if (!virtual) return [0, count]
    const [low, high, total] = [top - OVERSCAN_PX, top + container.clientHeight + OVERSCAN_PX, heights.total()]
    if (high <= 0) return [0, 0]
    if (low >= total) return [count, count]
    return [heights.find(low), Math.min(count, heights.find(Math.min(total, high)) + 1)]
  }

  function layOutSpacers(): void {
    leading.style.height = `${heights.prefix(start)}px`
    trailing.style.height = `${heights.total() - heights.prefix(end)}px`
  }

  function measure(top: number): void {
    const first = heights.find(top + 1)
    const above = heights.prefix(first)
    rows().forEach((row, place) => {
      const { height } = row.getBoundingClientRect()
      heights.set(start + place, height)
      measured.set(key(start + place), height)
    })
    layOutSpacers()
    // Rows above the view that turn out higher than assumed would push away what the eye follows.
    const grown = heights.prefix(first) - above
    if (virtual && grown) container.scrollTop += grown
  }

  function followSizes(): void {
    if (resizes) return
    resizes = new ResizeObserver(schedule)
    resizes.observe(container)
    resizes.observe(body)
  }

  function refresh(): void {
    if (closed || !near) return
    followSizes()
    if (!host.getClientRects().length) return
    const top = viewTop()
    const range = rangeAt(top)
    const hasMoved = range[0] !== start || range[1] !== end
    if (hasMoved) {
      ;[start, end] = range
      render(options.render(start, end), body)
    }
    layOutSpacers()
    measure(top)
    if (hasMoved) options.onRender?.()
  }

  function schedule(): void {
    if (closed || !near || frame) return
    frame = requestAnimationFrame(() => {
      frame = 0
      refresh()
    })
  }

  function scrollTo(index: number, focus = false): HTMLElement | undefined {
    if (closed || index < 0 || index >= count) return undefined
    container.scrollTop += heights.prefix(index) - viewTop()
    near = true
    refresh()
    const row = rows().find((mounted) => mounted.getAttribute('data-order-id') === key(index))
    if (focus) row?.focus({ preventScroll: true })
    return row
  }

  /** By keyboard one reaches rows that are not mounted yet. */
  function onKeyDown(event: KeyboardEvent): void {
    if (event.key !== 'Tab' || event.altKey || event.ctrlKey || event.metaKey) return
    const place = rows().findIndex((row) => event.target instanceof Node && row.contains(event.target))
    const target = start + place + (event.shiftKey ? -1 : 1)
    if (place < 0 || target < 0 || target >= count || (target >= start && target < end)) return
    event.preventDefault()
    scrollTo(target, true)
  }

  body.addEventListener('keydown', onKeyDown)
  const stopFollowing = virtual ? followView() : undefined
  refresh()
  schedule()

  function followView(): () => void {
    trailing.style.height = `${heights.total()}px`
    if (near) {
      const top = viewTop()
      near = top - OVERSCAN_PX <= heights.total() && top + container.clientHeight + OVERSCAN_PX >= 0
    }
    return registerScrollWindow(container, host, {
      activate() {
        near = true
        refresh()
      },
      follow(isNear) {
        if (isNear === near) return
        near = true
        refresh() // far from the view this takes the last rows out
        near = isNear
      },
    })
  }

  return {
    refresh,
    schedule,
    scrollTo,
    has(id) {
      indexes ??= new Map(Array.from({ length: count }, (_, place) => [key(count - 1 - place), count - 1 - place]))
      return indexes.get(id) ?? -1
    },
    close() {
      if (closed) return
      closed = true
      cancelAnimationFrame(frame)
      resizes?.disconnect()
      stopFollowing?.()
      host.replaceChildren()
    },
  }
}

function spacer(): HTMLElement {
  const element = document.createElement('div')
  element.className = 'detail-window-spacer'
  element.setAttribute('aria-hidden', 'true')
  return element
}

/** What a window does as the view moves. */
interface ScrollView {
  /** It is seen. */
  activate(): void
  /** It has come near, or has gone far. */
  follow(isNear: boolean): void
}

/** The windows of one scrolling element. */
interface ScrollRoot {
  readonly views: Map<Element, ScrollView>
  readonly nearness: IntersectionObserver
  close(): void
}

const scrollRoots = new WeakMap<HTMLElement, ScrollRoot>()

/** Whatever the number of windows, a frame of scrolling wakes only those that are seen. */
function registerScrollWindow(container: HTMLElement, host: HTMLElement, view: ScrollView): () => void {
  const root = scrollRoots.get(container) ?? createScrollRoot(container)
  root.views.set(host, view)
  root.nearness.observe(host)
  return () => {
    root.views.delete(host)
    root.nearness.unobserve(host)
    if (!root.views.size) root.close()
  }
}

function createScrollRoot(container: HTMLElement): ScrollRoot {
  const views = new Map<Element, ScrollView>()
  const nearness = new IntersectionObserver(
    (entries) => {
      for (const { target, isIntersecting } of entries) views.get(target)?.follow(isIntersecting)
    },
    { root: container, rootMargin: `${OVERSCAN_PX}px 0px` },
  )
  let frame = 0

  function activateSeen(): void {
    frame = 0
    if (!container.getClientRects().length) return
    const { left, width, top, bottom } = container.getBoundingClientRect()
    const seen = [top + 1, (top + bottom) / 2, bottom - 1].map((y) => {
      const host = document.elementFromPoint(left + width / 2, y)?.closest('.detail-order-window')
      return host && views.get(host)
    })
    for (const view of new Set(seen)) view?.activate()
  }

  const onScroll = (): void => {
    frame ||= requestAnimationFrame(activateSeen)
  }
  container.addEventListener('scroll', onScroll, { passive: true })
  // The windows keep the place themselves; the browser would do it a second time by what stands between them.
  container.style.setProperty('overflow-anchor', 'none')

  const root: ScrollRoot = {
    views,
    nearness,
    close() {
      cancelAnimationFrame(frame)
      nearness.disconnect()
      container.removeEventListener('scroll', onScroll)
      container.style.removeProperty('overflow-anchor')
      scrollRoots.delete(container)
    },
  }
  scrollRoots.set(container, root)
  return root
}
