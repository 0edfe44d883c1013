/*
 * Writes orders to a text file and books them from such a file in two steps. previewImport parses
 * the text, checks its versions, sorts out the rows that fail and leaves the rest in a plan under
 * a token. confirmImport spends that token and holds the planned orders against the ledger as it
 * is by then, through the indexes of openedBooks. An order booked or closed here is counted and
 * skipped, while a conflict refuses the whole import and gives back the state that came in.
 */
import { ensureDeclarant } from '../declarants/declarants'
import { attributeContexts } from '../engine-access/engine'
import { auditOrderIntegrity } from '../integrity/integrity-audit'
import { auditLedgerNormalization, ledgerWriteIssue } from '../integrity/normalization-review'
import { engineRefusal, ledgerIssue } from '../integrity/order-facts'
import { isText } from '../integrity/workspace-shape'
import { id, now } from '../records/clock-and-ids'
import { isRecord } from '../records/frozen-records'
import type { FactIssue, NormalizationReview } from '../records/integrity-records'
import type { LedgerOrder, SubmissionSource } from '../records/order-records'
import { type Outcome, type Plan, type PlanRefusal, refuse } from '../records/outcome'
import { LEDGER_CONTRACT, type Ledger, type WorkspaceState } from '../records/workspace-records'
import { isEdited, shortKey, submissionFactKey } from '../submission/submission-facts'
import {
  consumeDestructivePlan,
  createDestructivePlan,
  type DestructivePlan,
  type DestructivePlans,
  type ImportIssue,
} from '../workspace/two-step-plans'
import { normalizeState, operation } from '../workspace/workspace-state'

const FILE_VERSION = 'android-formal-orders.v2'

/** The file in which orders go from device to device. */
interface OrderFile {
  readonly version: typeof FILE_VERSION
  readonly contractVersion: string
  readonly orders: readonly LedgerOrder[]
  readonly submissionSources: readonly SubmissionSource[]
}

/** The text of such a file: all orders of some people as they are stored, with the messages that they came from. */
export function exportDeclarants(state: WorkspaceState, declarantIds: readonly string[] = []): string {
  const { ledger } = normalizeState(state)
  // A ledger of another form is written as it is, and may lack its lists.
  const { orders = [], submissionSources = [] }: Partial<Ledger> = ledger
  const people = new Set(declarantIds)
  const chosen = orders.filter(({ declarantId }) => people.has(declarantId))
  // A source is written whole as soon as one chosen order names it, even if its text also has
  // messages of other people.
  const sourceIds = new Set(chosen.map(({ submissionSourceId }) => submissionSourceId))
  const file: OrderFile = {
    version: FILE_VERSION,
    contractVersion: ledger.contractVersion,
    orders: chosen,
    submissionSources: submissionSources.filter(({ id }) => sourceIds.has(id)),
  }
  return JSON.stringify(file, null, 2)
}

/** A file of the older form is only looked at. */
interface OlderFileRefusal extends PlanRefusal {
  readonly requiresReview: true
  readonly audit: NormalizationReview
}

/** Holds every order of a file against the rules of the ledger. What fails is told and left out. */
export const previewImport = operation(
  (state, encoded: string): Plan<DestructivePlan<'import-orders'>> | OlderFileRefusal => {
    const file = parsed(encoded)
    // Text such as 'null' is valid JSON and passes here; it becomes an empty record below and is
    // refused for its version.
    if (file === undefined) return { ok: false, reason: '订单导入文件格式错误' }

    const { version, contractVersion, orders, submissionSources } = isRecord(file) ? file : {}
    // This must come before the check of the current version, which would refuse the older file
    // without an audit.
    if (version === 'android-formal-orders.v1' && Array.isArray(orders)) {
      return olderFileRefusal(state, orders, submissionSources)
    }
    if (version !== FILE_VERSION || contractVersion !== LEDGER_CONTRACT || !Array.isArray(orders)) {
      return { ok: false, reason: '不支持的订单导入协议' }
    }
    return createDestructivePlan('import-orders', vetted(orders, submissionSources))
  },
)

/**
 * JSON.parse has no way to return undefined, so undefined can stand for text that is not JSON.
 */
function parsed(encoded: string): unknown {
  try {
    return JSON.parse(encoded)
  } catch {
    return undefined
  }
}

function olderFileRefusal(
  state: WorkspaceState,
  orders: readonly unknown[],
  submissionSources: unknown = [],
): OlderFileRefusal {
  // The review looks at the form of all that it is given; without a contract version nothing passes as of today.
  const ledger = { orders, submissionSources } as Ledger
  // The rows of the file take the place of the ledger in a copy of the state, so they are audited
  // beside the people and prices of this workspace, and nothing is booked.
  return {
    ok: false,
    reason: '旧订单文件须先完成只读升级审计，未自动导入',
    requiresReview: true,
    audit: auditLedgerNormalization({ ...state, ledger }),
  }
}

/**
 * Sorts rows in two stages. A row that lacks basic facts or a usable source is incomplete and goes
 * no further; a complete one is then held against the engine and the ledger rules. Each failing
 * row gives one issue, and rejected counts these issues.
 */
function vetted(rows: readonly unknown[], sourceRows: unknown): DestructivePlans['import-orders'] {
  const submissionSources = Array.isArray(sourceRows) ? sourceRows.filter(isSource) : []
  const sources = new Map<unknown, SubmissionSource[]>()
  // Sources are listed by id rather than overwritten, so that isOrder can see when an id occurs
  // twice and refuse the orders that name it.
  for (const source of submissionSources) sources.set(source.id, [...(sources.get(source.id) ?? []), source])
  const textOf = (row: unknown) => {
    const { submissionSourceId } = isRecord(row) ? row : {}
    return sources.get(submissionSourceId)?.[0]?.originalText
  }

  const contexts = attributeContexts()
  const whole: LedgerOrder[] = []
  const incomplete: ImportIssue[] = []
  const diagnosed: ImportIssue[] = []
  for (const row of rows) {
    if (!isOrder(row, sources)) {
      incomplete.push(incompleteIssue(row, textOf(row)))
      continue
    }
    whole.push(row)
    // The engine has the first word: ledgerIssue is asked only if the engine has no objection, so
    // a row never gets two issues.
    const formalIssue = engineRefusal(row, contexts)
    const issue: FactIssue | null =
      formalIssue === null ? ledgerIssue(row) : { code: 'invalid-formal-contract', reason: formalIssue }
    const { id: orderId, declarantId } = row
    if (issue) {
      const { code, reason } = issue
      diagnosed.push({ code, reason, orderId, declarantId, sourceText: textOf(row) || String(row.sourceText ?? '') })
    }
  }

  // An id that failed once takes out all rows that bear it, for nothing tells which of them was
  // meant. If 'twice' stands in the file with a bad and a good amount, neither is booked.
  const failedIds = new Set(diagnosed.map(({ orderId }) => orderId))
  const issues = [...incomplete, ...diagnosed]
  return {
    orders: whole.filter((order) => !failedIds.has(order.id)),
    submissionSources,
    rejected: issues.length,
    issues,
  }
}

/** Later submissions look through the receipts of every source, so these must be records. */
function isSource(row: unknown): row is SubmissionSource {
  if (!isRecord(row)) return false
  // A source without receipts counts as one with an empty list. A null does not, because the
  // default replaces undefined alone.
  const { id: sourceId, originalText, continuationBatches: receipts = [] } = row
  return isText(sourceId) && typeof originalText === 'string' && Array.isArray(receipts) && receipts.every(isRecord)
}

/** Has an order all that it takes to be looked at more closely? */
function isOrder(row: unknown, sources: ReadonlyMap<unknown, readonly SubmissionSource[]>): row is LedgerOrder {
  if (!isRecord(row)) return false
  const { id: orderId, nickname, region, gameplay, selections, amount, totalAmount, submissionSourceId } = row
  const { submissionOrderId, submissionGroupId, submissionFactKey: factKey } = row
  // Number(...) > 0 lets '10' through to the closer checks but stops missing values, which become
  // NaN. An order may do without a source; if it names one, that must be unique in the file, and
  // the three submission keys must be there, because confirmImport finds duplicates and messages
  // by them.
  return (
    isText(orderId) &&
    [nickname, region, gameplay].every((value) => typeof value === 'string') &&
    Array.isArray(selections) &&
    [amount, totalAmount].every((value) => Number(value) > 0) &&
    (!submissionSourceId ||
      (sources.get(submissionSourceId)?.length === 1 && [submissionOrderId, submissionGroupId, factKey].every(isText)))
  )
}

function incompleteIssue(row: unknown, originalText: string | undefined): ImportIssue {
  // The row can be anything, even null, so each member is taken over only if it is text. To show
  // what was meant, the source's text is preferred, then the row's own, then the row as JSON: a
  // null row reads 'null'.
  const { id: orderId, declarantId, sourceText } = isRecord(row) ? row : {}
  return {
    code: 'invalid-import-order',
    reason: '导入订单必要事实或来源引用不完整',
    orderId: isText(orderId) ? orderId : null,
    declarantId: isText(declarantId) ? declarantId : null,
    sourceText: originalText || (isText(sourceText) ? sourceText : JSON.stringify(row)),
  }
}

/** Books what the preview has let pass, but nothing twice and nothing that was edited or deleted here. */
export const confirmImport = operation((before, token: string): Imported => {
  // Asked before the token is consumed, so a ledger that has to be reviewed first does not cost
  // the user the preview.
  const writeIssue = ledgerWriteIssue(before)
  if (writeIssue !== null) return refuse(before, writeIssue, { code: 'normalization-review-required' })

  const plan = consumeDestructivePlan(token, 'import-orders')
  if (!plan) return refuse(before, '导入预览已失效')

  const profileIds = new Set(before.pricingProfiles.profiles.map((profile) => profile.id))
  const incomingSources = new Map(plan.submissionSources.map((source) => [source.id, source]))
  // Messages with an edited order, by source id and message id of this ledger. Their original
  // orders may be gone, so the facts alone would let the old version in again.
  const editedHere = new Set(
    before.ledger.orders
      .filter(isEdited)
      .map(({ submissionSourceId, submissionGroupId }) => keyOf(submissionSourceId, submissionGroupId)),
  )
  const books = openedBooks(before.ledger)
  let state = before
  let duplicates = 0
  for (const order of plan.orders) {
    const incoming = order.submissionSourceId ? incomingSources.get(order.submissionSourceId) : undefined
    // Source ids are not compared between ledgers; the source here is found by its batch id or its
    // text. The lookup is repeated for each order, so a source added for an earlier order is known
    // to the next one and enters once.
    const known = incoming && books.matchingSource(incoming)
    // The same batch id with another fingerprint means two contents under one name, and then
    // nothing of the file is booked. Sources without a batch id were matched by their text and
    // need no such check.
    if (incoming?.batchId && known && shortKey(known.fingerprint) !== shortKey(incoming.fingerprint)) {
      return refuse(before, '导入批次内容冲突')
    }
    if ((known && isClosed(known, order, editedHere)) || books.hold(order, known)) {
      duplicates++
      continue
    }

    const source = known ?? (incoming && books.addSource(incoming))
    // Goes by nickname and not by the declarantId in the file. The state is carried along, so a
    // person added for one order is there for the next.
    const found = ensureDeclarant(state, order.nickname)
    if (!found) return refuse(before, '导入昵称与现有申报人显示名称冲突，未导入')
    if (!profileIds.has(order.pricingProfileId)) return refuse(before, '导入订单引用的赔率配置不存在')

    state = found.state
    books.addOrder(order, source, found.declarant.id)
  }

  const { orders, submissionSources } = books
  const imported = { ...state, ledger: { ...state.ledger, orders, submissionSources } }
  const known = new Set(before.ledger.orders.map((order) => order.id))
  const orderIds = orders.map((order) => order.id).filter((orderId) => !known.has(orderId))
  // Audits the new orders within the finished ledger. One issue refuses the import as a whole, and
  // the people added on the way are dropped too, since before is returned.
  const { issues } = auditOrderIntegrity(imported, { orderIds })
  if (issues[0]) return refuse(before, issues[0].reason, { issues })

  // Orders are only ever appended to the opened books, so the difference in length is the number
  // booked.
  const inserted = orders.length - before.ledger.orders.length
  return { ok: true, state: imported, inserted, duplicates, rejected: plan.rejected, issues: plan.issues }
})

type Imported = Outcome<{ inserted: number; duplicates: number; rejected: number; issues: readonly ImportIssue[] }>

/** Was the message of an order changed or deleted here? */
const isClosed = (
  { id: sourceId, deletedSubmissionGroupIds }: SubmissionSource,
  { submissionGroupId = '' }: LedgerOrder,
  edited: ReadonlySet<string>,
): boolean => deletedSubmissionGroupIds?.includes(submissionGroupId) || edited.has(keyOf(sourceId, submissionGroupId))

/**
 * JSON keeps the parts apart: 'a' with 'bc' and 'ab' with 'c' give different keys, where plain
 * joining would give one. A missing part becomes null.
 */
const keyOf = (...parts: readonly (string | undefined)[]): string => JSON.stringify(parts)

/** A ledger to which orders of a file are added one by one, indexed, for a file can be as long as the ledger. */
function openedBooks(ledger: Ledger) {
  // The lists are new arrays filled from the ledger, so adding to them leaves the given state as
  // it was, and a refusal halfway needs no undoing.
  const orders: LedgerOrder[] = []
  const submissionSources: SubmissionSource[] = []
  const sources = new Map<string, SubmissionSource>()
  const ordersById = new Map<string, LedgerOrder>()
  // Source id, submission order id and short fact key of each order, which together tell whether
  // it is booked.
  const facts = new Set<string>()
  // The group id that each message has here, by source and message id; the first order of a
  // message sets it.
  const groupIds = new Map<string, string>()

  /** A batch is known by its id, any other message by its text. */
  const sourceKey = ({ batchId, originalText }: SubmissionSource) =>
    batchId ? keyOf('batch', batchId) : keyOf('text', originalText)

  function enterSource(source: SubmissionSource): SubmissionSource {
    submissionSources.push(source)
    if (!sources.has(sourceKey(source))) sources.set(sourceKey(source), source)
    return source
  }

  function enterOrder(order: LedgerOrder): void {
    const { submissionSourceId, submissionOrderId, submissionGroupId, submissionFactKey: factKey } = order
    orders.push(order)
    if (!ordersById.has(order.id)) ordersById.set(order.id, order)
    facts.add(keyOf(submissionSourceId, submissionOrderId, shortKey(factKey)))
    const message = keyOf(submissionSourceId, submissionGroupId)
    if (!groupIds.has(message)) groupIds.set(message, order.groupId)
  }

  // Existing entries go through the same functions as imported ones, so an order that occurs twice
  // within a file is recognised as well.
  for (const source of ledger.submissionSources) enterSource(source)
  for (const order of ledger.orders) enterOrder(order)

  return {
    orders,
    submissionSources,
    matchingSource: (incoming: SubmissionSource) => sources.get(sourceKey(incoming)),
    // Gets an id of this ledger, since the id from the file may already belong to another source
    // here. Orders must therefore be linked to the returned source.
    addSource: (incoming: SubmissionSource) => enterSource({ ...incoming, id: id('android-submission-source') }),

    /** Is an order booked already? Without a source only its id and its facts can tell. */
    hold(order: LedgerOrder, source: SubmissionSource | undefined): boolean {
      // An order that names a source is compared under the id that the source has here. If the
      // source is not known here, the order cannot be booked yet.
      if (order.submissionSourceId) {
        return (
          source !== undefined &&
          facts.has(keyOf(source.id, order.submissionOrderId, shortKey(order.submissionFactKey)))
        )
      }
      const twin = ordersById.get(order.id)
      // The same id is not enough: a twin with other facts, or one that has a source, is a
      // different order, and addOrder then gives the newcomer a new id.
      return twin !== undefined && !twin.submissionSourceId && submissionFactKey(twin) === submissionFactKey(order)
    },

    addOrder(order: LedgerOrder, source: SubmissionSource | undefined, declarantId: string): void {
      const time = now()
      const message = source && keyOf(source.id, order.submissionGroupId)
      // The id from the file is kept unless it is taken. The first order of a message new to this
      // ledger draws a group id and the later ones reuse it, so the message stays whole; an order
      // without a source keeps its own. A status such as 'cancelled' is not taken over, but the
      // time of creation is.
      enterOrder({
        ...order,
        id: ordersById.has(order.id) ? id('android-order') : order.id,
        groupId: message === undefined ? order.groupId : (groupIds.get(message) ?? id('android-source-message')),
        ...(source && { submissionSourceId: source.id }),
        declarantId,
        status: 'active',
        createdAt: order.createdAt || time,
        updatedAt: time,
      })
    },
  }
}
