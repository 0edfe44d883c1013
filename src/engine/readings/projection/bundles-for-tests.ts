import type { SemanticIntentBundle } from '../intents/intent-bundle'
import { buildScopedSemanticIntentBundles } from '../scoped/build-scoped-intents'
import { solved } from '../scoped/scoped-for-tests'
import type { ScopedClauseBundle } from '../scoped/scoped-intent'
import type { ScopedProjectionResult } from './business-structure'

/** What the solver closed in a message, clause by clause. */
function bundlesOf(text: string): readonly ScopedClauseBundle[] {
  const message = solved(text)
  return buildScopedSemanticIntentBundles(message, message.decisions).scopedBundles
}

/** The same for a message of one clause. */
export function bundleOf(text: string): ScopedClauseBundle {
  const [bundle, otherBundle] = bundlesOf(text)
  if (!bundle || otherBundle) throw new Error(`"${text}" is not one closed clause`)
  return bundle
}

type Slot = 'selection' | 'grouping' | 'pricing'

/** The bundle with other members in one of its intents. */
export function withIntent<Name extends Slot>(
  scopedBundle: ScopedClauseBundle,
  slot: Name,
  changes: Partial<SemanticIntentBundle[Name]>,
): ScopedClauseBundle {
  const { bundle } = scopedBundle
  return { ...scopedBundle, bundle: { ...bundle, [slot]: { ...bundle[slot], ...changes } } }
}

/** 特码 01 02: 2 × 10 = 20; or why not. */
export function inShort(projection: ScopedProjectionResult): string {
  if (!projection.ok) return projection.reasonCodes.join(' ')
  return projection.structure.businessItems
    .map(
      ({ gameplay, selections, childBusinessCount, amount, totalAmount }) =>
        `${gameplay} ${selections.join(' ')}: ${childBusinessCount} × ${amount} = ${totalAmount}`,
    )
    .join(' | ')
}
