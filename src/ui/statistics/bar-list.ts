import { html, render, type TemplateResult } from 'lit-html'
import { CHINESE } from '../../ledger/facts/sums'
import { planBarAmountLabels } from './bar-label-plan'
import { fmtRisk } from './risk-texts'

export interface Bar {
  readonly label: string
  readonly amount: number
  readonly won: boolean
}

/** Bars, the largest first. */
export function renderBarList(target: HTMLElement, bars: readonly Bar[]): void {
  const shown = bars
    .filter(({ amount }) => amount > 0)
    .sort((left, right) => right.amount - left.amount || CHINESE.compare(left.label, right.label))
  const largest = Math.max(1, ...shown.map(({ amount }) => amount))
  target.classList.add('bar-list')
  target.style.setProperty('--bar-columns', String(Math.max(1, shown.length)))
  render(
    shown.map((bar) => column(bar, Math.max(3, (bar.amount / largest) * 100))),
    target,
  )
  layoutBarAmounts(target)
  followSizes(target)
}

const column = ({ label, amount, won }: Bar, heightPercent: number): TemplateResult => html`
  <div class="bar-column ${won ? 'winning' : ''}">
    <div class="bar-track"><div class="bar" style="height: ${heightPercent}%"></div></div>
    <b>${label}</b>
    <div class="bar-band"><span class="bar-amount">${fmtRisk(amount)}</span></div>
  </div>`

const amountLabels = (target: HTMLElement): readonly HTMLElement[] => [
  ...target.querySelectorAll<HTMLElement>('.bar-amount'),
]

function layoutBarAmounts(target: HTMLElement): void {
  const width = target.clientWidth
  if (!width) return // not shown; its size changes when it is

  const labels = amountLabels(target)
  const sizes = labels.map(({ offsetWidth, offsetHeight }) => ({ width: offsetWidth, height: offsetHeight }))
  const plan = planBarAmountLabels(width, sizes, Number.parseFloat(getComputedStyle(target).columnGap) || 0)
  target.classList.toggle('tilted', plan.angleDegrees > 0)
  setStyle(target, '--bar-angle', `${plan.angleDegrees}deg`)
  setStyle(target, '--bar-band', `${plan.bandHeight}px`)
  setStyle(target, 'padding-left', `${plan.marginLeft}px`)
  setStyle(target, 'padding-right', `${plan.marginRight}px`)
  labels.forEach((label, index) => {
    setStyle(label, 'top', `${plan.offsets[index] ?? 0}px`)
  })
}

function setStyle({ style }: HTMLElement, name: string, value: string): void {
  if (style.getPropertyValue(name) !== value) style.setProperty(name, value)
}

const sizeObservers = new WeakMap<HTMLElement, ResizeObserver>()

function followSizes(target: HTMLElement): void {
  let observer = sizeObservers.get(target)
  if (!observer) {
    // In a frame of its own, for a layout changes the height of the list that is watched.
    const layOutSoon = () => requestAnimationFrame(() => layoutBarAmounts(target))
    observer = new ResizeObserver(layOutSoon)
    sizeObservers.set(target, observer)
    void document.fonts.ready.then(layOutSoon)
  }
  observer.disconnect() // the labels of bars that are gone
  for (const element of [target, ...amountLabels(target)]) observer.observe(element)
}
