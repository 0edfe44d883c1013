import type { SemanticEvidence } from './evidence-token'
import { type Scan, setUpScan } from './scan-setup'

/**
 * What one recogniser finds in a message that no other has read, in the order of finding. One that
 * needs the findings of earlier steps is called as `(scan) => regions(scan, spacedGameplays(scan))`.
 */
export function scanWith(message: string, recogniser: (scan: Scan) => unknown): readonly SemanticEvidence[] {
  const scan = setUpScan(message)
  recogniser(scan)
  return scan.board.tokens
}
