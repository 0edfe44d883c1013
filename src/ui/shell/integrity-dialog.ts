import { html, nothing, render, type TemplateResult } from 'lit-html'
import { auditOrderIntegrity } from '../../ledger/integrity/integrity-audit'
import type { IntegrityIssue, IntegrityReport, OrderScope } from '../../ledger/records/integrity-records'
import type { Page } from './page-state'

/** Tells of orders that need a look; the dialog opens by itself only for issues that it did not show yet. */
export function refreshOrderIntegrity(page: Page, report: IntegrityReport = auditOrderIntegrity(page.state)): void {
  const { memory } = page
  memory.orderIntegrity = report
  const shown = memory.lastIntegrityNotice
  memory.lastIntegrityNotice = report.ok ? '' : noticeOf(report)
  if (report.ok) closeIntegrityDialog(page)
  else if (memory.lastIntegrityNotice !== shown) setTimeout(() => showOrderIntegrity(page))
}

const noticeOf = ({ issues }: IntegrityReport): string =>
  JSON.stringify(issues.map(({ orderId, code, reason }) => [orderId, code, reason]))

/** The button for the toolbar of the orders screen. */
export function orderIntegrityNotice(page: Page): TemplateResult {
  const { ok, invalidOrderIds } = page.memory.orderIntegrity ?? { ok: true, invalidOrderIds: [] }
  const text = invalidOrderIds.length ? `待核对${invalidOrderIds.length}笔` : '订单数据待核对'
  return html`
    <button id="orderIntegrityNotice" ?hidden=${ok} @click=${() => showOrderIntegrity(page)}>${text}</button>`
}

export function showOrderIntegrity(page: Page, scope?: OrderScope): void {
  const { ok, issues } = auditOrderIntegrity(page.state, scope)
  if (ok) {
    closeIntegrityDialog(page)
    return
  }
  showIntegrityCard(page.section('orderIntegrityModal'), {
    title: '订单待核对',
    summary: '请先核对订单，再统计或兑奖。',
    content: groupedIssues(issues).map((group) => issueBlock(page, group)),
    close: { label: '关闭', press: () => closeIntegrityDialog(page) },
  })
}

const closeIntegrityDialog = (page: Page): void => page.section('orderIntegrityModal').classList.remove('show')

export interface IntegrityCard {
  readonly title: string
  readonly summary: string
  readonly content: unknown
  readonly close: { readonly label: string; press(): void }
}

/** The dialog itself. A start that must not go on uses it too. */
export function showIntegrityCard(dialog: HTMLElement, { title, summary, content, close }: IntegrityCard): void {
  render(
    html`
      <div class="dialog">
        <h2 id="orderIntegrityTitle">${title}</h2>
        <p>${summary}</p>
        <div id="orderIntegrityList">${content}</div>
        <div class="dialog-buttons">
          <button class="button" id="closeOrderIntegrity" @click=${close.press}>${close.label}</button>
        </div>
      </div>`,
    dialog,
  )
  dialog.classList.add('show')
  dialog.querySelector<HTMLElement>('#closeOrderIntegrity')?.focus({ preventScroll: true })
}

/** All that is wrong with one order, or else with one person. */
interface IssueGroup extends IntegrityIssue {
  readonly reasons: ReadonlySet<string>
}

function groupedIssues(issues: readonly IntegrityIssue[]): readonly IssueGroup[] {
  const groups = new Map<string, IssueGroup>()
  for (const issue of issues) {
    const key = issue.orderId ?? issue.declarantId ?? issue.code
    const { reasons, ...first } = groups.get(key) ?? { ...issue, reasons: [] }
    groups.set(key, { ...first, reasons: new Set([...reasons, issue.reason]) })
  }
  return [...groups.values()]
}

function issueBlock(page: Page, group: IssueGroup): TemplateResult {
  const { orderId, orderSourceText, sourceText, reasons } = group
  const declarant = page.state.declarants.find((person) => person?.id === group.declarantId)
  const open = (declarantId: string): void => {
    closeIntegrityDialog(page)
    page.ports.detail.openOrderDetailSelection([declarantId], 'orders', false, {
      orderIds: [orderId],
      declarantIds: [declarantId],
    })
  }
  return html`
    <section class="notice">
      <strong>${declarant?.name ?? '申报人待核对'}</strong>
      <p class="integrity-source">${orderSourceText || sourceText || '原文缺失'}</p>
      <p>${[...reasons].join('；')}</p>
      ${declarant && orderId ? html`<button class="word" @click=${() => open(declarant.id)}>查看订单</button>` : nothing}
    </section>`
}
