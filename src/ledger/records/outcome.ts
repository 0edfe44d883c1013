import type { IntegrityIssue } from './integrity-records'
import type { Books, WorkspaceState } from './workspace-records'

/** What an operation answers: the next books, or why there are none. Where only the draft is new, any workspace will do. */
export type Outcome<More = object, State extends WorkspaceState = Books> =
  ({ readonly ok: true; readonly state: State } & Readonly<More>) | Refusal

export interface Refusal extends PlanRefusal {
  readonly state: WorkspaceState
}

/** What the first of two steps answers, and every other question that can fail: its answer, or why there is none. */
export type Plan<More> = ({ readonly ok: true } & Readonly<More>) | PlanRefusal

export interface PlanRefusal {
  readonly ok: false
  /** A sentence for the user. */
  readonly reason: string
  readonly code?: string
  readonly issues?: readonly IntegrityIssue[]
}

/** A refusal where there is no workspace to hand back. */
export const refused = (reason: string): PlanRefusal => ({ ok: false, reason })

/** A refusal that hands the workspace back as it was. */
export function refuse(
  state: WorkspaceState,
  reason: string,
  details: Pick<PlanRefusal, 'code' | 'issues'> = {},
): Refusal {
  return { ok: false, state, reason, ...details }
}

/** Leftovers no longer fit the message that they came from. */
export function continuationFailure(state: WorkspaceState, reason = '待确认原单关系已改变，请恢复原单后重试'): Refusal {
  return refuse(state, reason, { code: 'continuation-conflict' })
}
