// Not built yet.
import { html, type TemplateResult } from 'lit-html'
import type { ReplacementPreset } from '../../ledger/records/workspace-records'

export function presetRows(presets: readonly ReplacementPreset[], selected: ReadonlySet<string>): TemplateResult {
  return html``
}
