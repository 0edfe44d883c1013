import { frozenWorkspace, isRecord, jsonOf } from '../../ledger/records/frozen-records'
import { DRAFT_FIELDS, type DraftFields, type WorkspaceState } from '../../ledger/records/workspace-records'
import { annualContexts, ENGINE_BUILD } from './intake-protocol'

/** The workspace at one moment. Requests have to show one. */
export interface IntakeCapture {
  readonly state: WorkspaceState
  readonly version: number
  readonly engine: string
  readonly annual: readonly string[]
}

/** The page's workspace and its version, which moves only with a change of the business, never with the draft. */
export interface IntakeContext {
  readonly state: WorkspaceState
  adopt(next: WorkspaceState): WorkspaceState
  patchDraft(patch: Partial<DraftFields>): WorkspaceState
  capture(): IntakeCapture
}

export function createContext(initial: WorkspaceState): IntakeContext {
  let state = adopted(initial)
  let version = 1
  let annual = Object.freeze(annualContexts(state))

  const adopt = (next: WorkspaceState): WorkspaceState => {
    const before = state
    state = adopted(withKnownOrders(next, before))
    if (changesBusiness(before, state)) {
      version += 1
      annual = Object.freeze(annualContexts(state))
    }
    return state
  }

  return Object.freeze({
    get state() {
      return state
    },
    adopt,
    patchDraft(patch: Partial<DraftFields>) {
      const drafted = Object.entries(patch).filter(([field]) => isDraftField(field))
      return adopt({ ...state, ...Object.fromEntries(drafted) })
    },
    capture() {
      const capture: IntakeCapture = Object.freeze({ state, version, engine: ENGINE_BUILD, annual })
      issued.set(capture, () => capture.state === state)
      return capture
    },
  })
}

function adopted(workspace: WorkspaceState): WorkspaceState {
  if (!isRecord(workspace)) throw new TypeError('Invalid context')
  return frozenWorkspace(workspace)
}

/** Every capture, with the question whether the page still holds its workspace. It must not keep a workspace alive. */
const issued = new WeakMap<IntakeCapture, () => boolean>()

/** A request is for the very workspace that its capture shows, or the capture says nothing about it. */
export const isCaptureOf = (capture: IntakeCapture, state: WorkspaceState): boolean =>
  issued.has(capture) && capture.state === state

/** Whether the page has not taken up another workspace since, be it only for a letter more in the draft. */
export const isCurrentCapture = (capture: IntakeCapture): boolean => issued.get(capture)?.() === true

const isDraftField = (field: string): boolean => DRAFT_FIELDS.some((name) => name === field)

/**
 * What was saved comes back as a copy. Orders that read as before stay the records that they were: all that was found out
 * about them holds on.
 */
function withKnownOrders(next: WorkspaceState, { ledger }: WorkspaceState): WorkspaceState {
  const orders: unknown = next?.ledger?.orders
  if (!Array.isArray(orders) || !Array.isArray(ledger?.orders) || orders === ledger.orders) return next

  const known = new Map(ledger.orders.map((order) => [order?.id, order]))
  const shared = next.ledger.orders.map((order) => {
    const before = known.get(order?.id)
    return before && before !== order && jsonOf(before) === jsonOf(order) ? before : order
  })
  const hasCopies = shared.some((order, index) => order !== orders[index])
  return hasCopies ? { ...next, ledger: { ...next.ledger, orders: shared } } : next
}

function changesBusiness(before: WorkspaceState, after: WorkspaceState): boolean {
  const [known, next] = [new Map(Object.entries(before)), new Map(Object.entries(after))]
  const fields = new Set([...known.keys(), ...next.keys()])
  return [...fields].some((field) => !isDraftField(field) && !Object.is(known.get(field), next.get(field)))
}
