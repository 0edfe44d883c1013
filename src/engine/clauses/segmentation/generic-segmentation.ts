// Not built yet.

import type { ClauseMessage } from '../clause-message'
import { SEMANTIC_CLAUSE_SCOPE_SCHEMA_VERSION, type SemanticClauseScope } from '../clause-scope'

/** What no layout knows, cut where plays, regions and prices part. Takes every message. */
export function genericClauseSegmentation(message: ClauseMessage): SemanticClauseScope {
  return {
    schemaVersion: SEMANTIC_CLAUSE_SCOPE_SCHEMA_VERSION,
    parentScopeId: 'semantic-clause-parent-1',
    childScopeIds: [],
    clauses: [],
    pricingBindings: [],
    issues: [],
    readOnly: true,
  }
}
