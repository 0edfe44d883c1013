/*
 * Builds the signature that tells under which rules a result was made, and works out which sender
 * names the engine may rely on. The version texts of many modules are joined and hashed into one
 * fingerprint, which goes into the signature together with the rules version and the number
 * resolver's version. This happens once, as the module loads, and stableHash has to remain a
 * function declaration because a constant above it already calls it. The sender functions work in
 * two stages: one draws the unambiguous keys from the declarants, the other narrows a list of keys
 * to those that a given text depends on.
 */
import { SEMANTIC_CLAUSE_SCOPE_LOGIC_VERSION } from '../clauses/clause-scope'
import { SEMANTIC_EVIDENCE_PARSER_VERSION } from '../evidence/evidence-token'
import { SEMANTIC_SELECTION_GROUP_FACTS_LOGIC_VERSION } from '../evidence/roles/bracket-groups'
import { SEMANTIC_EVIDENCE_COVERAGE_VERSION } from '../evidence/roles/coverage'
import { SEMANTIC_CORE_CLOSURE_CONTRACT_VERSION } from '../evidence/roles/price-connectors'
import { SEMANTIC_GAMEPLAY_CAPABILITY_SCHEMA_VERSION } from '../gameplay/capability-rules'
import { SEMANTIC_PRICING_CONTRACT_VERSION } from '../gameplay/pricing-contracts'
import { registeredWechatHeadEvidenceKeys } from '../intake/known-name-evidence'
import { isRegisteredSenderName } from '../intake/registered-heads'
import { TEXT_REPLACEMENT_PRESETS_LOGIC_VERSION } from '../intake/replacement-presets'
import { WECHAT_MESSAGE_ENVELOPE_LOGIC_VERSION } from '../intake/sender-envelopes'
import { SEMANTIC_BUSINESS_KNOWLEDGE_VERSION } from '../language/business-knowledge'
import { SEMANTIC_LANGUAGE_COMPOSITION_GRAMMAR_VERSION } from '../language/composed-pricing'
import { listsByKey } from '../language/lists'
import { normalizeNicknameKey } from '../language/nickname-key'
import { EVERY_LINE_BREAK, isBlank } from '../language/source-text'
import { ATTRIBUTE_REGISTRY_SCHEMA_VERSION } from '../numbers/attribute-registry'
import { NUMBER_ATTRIBUTE_RESOLVER_VERSION } from '../numbers/number-groups'
import { SEMANTIC_SLOT_NORMALIZATION_VERSION } from '../numbers/slot-values'
import { SEMANTIC_RECOGNITION_GATE_AUDIT_VERSION } from '../readings/audit/gate-audit'
import { SEMANTIC_REGION_CONTEXT_SCHEMA_VERSION } from '../readings/facts/parallel-regions'
import { SEMANTIC_INTENT_BUILDER_LOGIC_VERSION } from '../readings/intents/build-intent-bundle'
import { SEMANTIC_INTENT_SCHEMA_VERSION } from '../readings/intents/intent-bundle'
import { SEMANTIC_FORMAL_MESSAGE_PIPELINE_VERSION } from '../readings/message-pipeline'
import { SEMANTIC_MESSAGE_UNDERSTANDING_SCHEMA_VERSION } from '../readings/message-understanding'
import { GENERATED_COMBINATION_BET_TYPE_DERIVATION_VERSION } from '../readings/projection/grouped-items'
import { SEMANTIC_SCOPED_INTENT_PROJECTION_VERSION } from '../readings/projection/project-bundle'
import { SEMANTIC_SCOPED_INTENT_BUILDER_VERSION } from '../readings/scoped/build-scoped-intents'
import {
  SEMANTIC_MESSAGE_CONSTRAINT_PLAN_SCHEMA_VERSION,
  SEMANTIC_MESSAGE_CONSTRAINT_SOLVER_LOGIC_VERSION,
} from '../readings/solver/constraint-plan'
import { SEMANTIC_FAILURE_DIAGNOSTICS_LOGIC_VERSION } from '../recognition/diagnostics/failure-diagnostic'
import { RECOGNITION_FEEDBACK_SCHEMA_VERSION } from '../recognition/diagnostics/feedback-record'
import { stableIdentityHash } from '../recognition/identity-hashes'
import { SEMANTIC_PRIMARY_RECOGNITION_LOGIC_VERSION } from '../recognition/primary-recognition'
import { SEMANTIC_FORMAL_ORDER_MAPPING_VERSION } from '../recognition/session/order-mapping'
import { SEMANTIC_RECOGNITION_SESSION_ADAPTER_VERSION } from '../recognition/session/session-adapter'
import type { DeclarantContext } from '../recognition/session-records'
import { SEMANTIC_BANKER_DRAG_FACTS_LOGIC_VERSION } from '../terms/banker-drag-facts'
import { SEMANTIC_CANDIDATE_IR_LOGIC_VERSION, SEMANTIC_CANDIDATE_IR_SCHEMA_VERSION } from '../terms/candidate-ir'
import { SEMANTIC_EVIDENCE_CANONICAL_VERSION } from '../terms/canonical-term'
import { SEMANTIC_REGION_REPLICATION_FACTS_VERSION } from '../terms/region-replication'
import { SEMANTIC_SELECTION_RELATION_FACTS_VERSION } from '../terms/selection-relations'
import { SEMANTIC_SHARED_PARENT_SCOPE_VERSION } from '../terms/shared-parent'

/** By which rules a result was made, and which senders it knew. */

export const RULES_VERSION = 'rules-0.371.2'

// Versions that no module states itself.
const SEMANTIC_BUSINESS_BLOCK_IR_SCHEMA_VERSION = 'semantic-business-block-ir-v4'
/**
 * Like its neighbours it enters the fingerprint below, so changing this text changes the signature
 * of every result made afterwards.
 */
const SEMANTIC_LANGUAGE_CONSENSUS_VERSION = 'semantic-language-consensus-v1'
const SEMANTIC_POOL_COMBINATION_FACTS_VERSION = 'semantic-pool-combination-facts-v3'
const SEMANTIC_BUSINESS_RESULT_SIGNATURE_VERSION = 'semantic-business-result-signature-v2'
const SEMANTIC_GOVERNED_LEARNING_SCHEMA_VERSION = 'semantic-governed-learning-v2'
const SEMANTIC_EVIDENCE_MONOTONICITY_CONTRACT_VERSION = 'semantic-evidence-monotonicity-v1'

/** The version of every set of rules. Their order counts. */
const FINGERPRINT_PARTS: readonly string[] = [
  TEXT_REPLACEMENT_PRESETS_LOGIC_VERSION,
  'intake-incremental-recognition-v4',
  SEMANTIC_CANDIDATE_IR_SCHEMA_VERSION,
  SEMANTIC_CANDIDATE_IR_LOGIC_VERSION,
  SEMANTIC_BUSINESS_BLOCK_IR_SCHEMA_VERSION,
  SEMANTIC_BANKER_DRAG_FACTS_LOGIC_VERSION,
  SEMANTIC_POOL_COMBINATION_FACTS_VERSION,
  SEMANTIC_MESSAGE_CONSTRAINT_PLAN_SCHEMA_VERSION,
  SEMANTIC_MESSAGE_CONSTRAINT_SOLVER_LOGIC_VERSION,
  SEMANTIC_BUSINESS_RESULT_SIGNATURE_VERSION,
  NUMBER_ATTRIBUTE_RESOLVER_VERSION,
  SEMANTIC_CORE_CLOSURE_CONTRACT_VERSION,
  SEMANTIC_BUSINESS_KNOWLEDGE_VERSION,
  SEMANTIC_LANGUAGE_CONSENSUS_VERSION,
  SEMANTIC_GOVERNED_LEARNING_SCHEMA_VERSION,
  SEMANTIC_EVIDENCE_PARSER_VERSION,
  SEMANTIC_CLAUSE_SCOPE_LOGIC_VERSION,
  SEMANTIC_EVIDENCE_CANONICAL_VERSION,
  SEMANTIC_EVIDENCE_COVERAGE_VERSION,
  SEMANTIC_EVIDENCE_MONOTONICITY_CONTRACT_VERSION,
  SEMANTIC_GAMEPLAY_CAPABILITY_SCHEMA_VERSION,
  SEMANTIC_SCOPED_INTENT_BUILDER_VERSION,
  SEMANTIC_SCOPED_INTENT_PROJECTION_VERSION,
  SEMANTIC_PRIMARY_RECOGNITION_LOGIC_VERSION,
  SEMANTIC_REGION_CONTEXT_SCHEMA_VERSION,
  SEMANTIC_REGION_REPLICATION_FACTS_VERSION,
  WECHAT_MESSAGE_ENVELOPE_LOGIC_VERSION,
  SEMANTIC_FORMAL_MESSAGE_PIPELINE_VERSION,
  SEMANTIC_MESSAGE_UNDERSTANDING_SCHEMA_VERSION,
  ATTRIBUTE_REGISTRY_SCHEMA_VERSION,
  RECOGNITION_FEEDBACK_SCHEMA_VERSION,
  SEMANTIC_LANGUAGE_COMPOSITION_GRAMMAR_VERSION,
  SEMANTIC_SLOT_NORMALIZATION_VERSION,
  SEMANTIC_PRICING_CONTRACT_VERSION,
  SEMANTIC_RECOGNITION_SESSION_ADAPTER_VERSION,
  SEMANTIC_RECOGNITION_GATE_AUDIT_VERSION,
  SEMANTIC_SELECTION_RELATION_FACTS_VERSION,
  SEMANTIC_SELECTION_GROUP_FACTS_LOGIC_VERSION,
  SEMANTIC_FAILURE_DIAGNOSTICS_LOGIC_VERSION,
  SEMANTIC_SHARED_PARENT_SCOPE_VERSION,
  SEMANTIC_FORMAL_ORDER_MAPPING_VERSION,
  SEMANTIC_INTENT_SCHEMA_VERSION,
  SEMANTIC_INTENT_BUILDER_LOGIC_VERSION,
  GENERATED_COMBINATION_BET_TYPE_DERIVATION_VERSION,
]

/** Stands for the version texts above: it changes only when one of them is raised. */
const SEMANTIC_LOGIC_FINGERPRINT = `semantic-fingerprint:${stableHash(FINGERPRINT_PARTS.join('\0'))}`

/** FNV-1a over UTF-16 units, in eight hexadecimal digits. */
export function stableHash(text: string): string {
  // The shared hash comes as base-36 text, so it is read back into a number and written in base
  // 16. A 32-bit value fits a number exactly, and nothing is rounded. Small values need the
  // padding: for 'rule-63' the digits are 5f9015, which become 005f9015.
  return Number.parseInt(stableIdentityHash(text), 36).toString(16).padStart(8, '0')
}

/** Results with different signatures are never mixed. */
export const RECOGNITION_SESSION_SIGNATURE = [
  RULES_VERSION,
  NUMBER_ATTRIBUTE_RESOLVER_VERSION,
  SEMANTIC_LOGIC_FINGERPRINT,
  'business-context-v2',
].join(':')

/** The names of declarants and their nicknames, as far as each means one person only. */
export function registeredSenderKeys(context: DeclarantContext | undefined): readonly string[] {
  // Without a context no sender is known, which gives the same empty list as a context without
  // usable names.
  if (!context) return []
  // Names that cannot serve as a sender drop out before any key is made, such as one that consists
  // of a zero-width space.
  const named = context.declarants.filter(({ name }) => isRegisteredSenderName(name))
  const bound = context.nicknameBindings.filter(({ nickname }) => isRegisteredSenderName(nickname))
  // Names and nicknames share one set of normalized keys, so 'Ｂob' in full width becomes Bob, and
  // a nickname equal to a name is judged once.
  const keys = new Set(
    [...named.map(({ name }) => name), ...bound.map(({ nickname }) => nickname)].map(normalizeNicknameKey),
  )

  // Groups the records by id to show ids that occur twice. With d1 on both 小莫 and 老王, its list has
  // two entries, and no key that leads to d1 is kept.
  const records = listsByKey(context.declarants.map((declarant) => [[declarant.id], declarant]))
  const idsByName = listsByKey(named.map(({ id, name }) => [[normalizeNicknameKey(name)], id]))
  // Takes all bindings, not just those in bound, so every claim on a key is counted. Keys are
  // normalized as in the set above, or the lookups would miss.
  const idsByNickname = listsByKey(
    context.nicknameBindings.map(({ nickname, declarantId }) => [[normalizeNicknameKey(nickname)], declarantId]),
  )
  // A key must pass in both maps. In either one it may lead to no id or to a single id, and that
  // id must belong to exactly one record.
  const meansOnePerson = (key: string): boolean =>
    [idsByName, idsByNickname].every((idsByKey) => {
      // With 小莫 bound to d1 and d2, id is d1 and others holds d2, so the key falls, although as a
      // name it leads to d1 alone.
      const [id, ...others] = idsByKey.get(key) ?? []
      // A key missing from a map passes there, since the other map accounts for it. A binding to
      // an unknown id fails: no list is found for it, and undefined is not 1.
      return others.length === 0 && (id === undefined || records.get(id)?.length === 1)
    })
  // Sorted, so the order in which declarants and bindings are stored does not show in the result.
  return [...keys].filter(meansOnePerson).sort()
}

/** Of the known senders, those on whom the heads of this text depend. Only a head behind an empty line counts. */
export function relevantRegisteredSenderKeys(source: string, keys: readonly string[]): readonly string[] {
  // With no known senders no head can depend on them, and the text need not be split.
  if (keys.length === 0) return []
  const known = new Set(keys)
  const lines = source.split(EVERY_LINE_BREAK)
  // Drops blank lines, but first notes for each remaining line whether it opens a paragraph. This
  // must be read from the full list, because the blank neighbours are gone afterwards. The first
  // line of the text counts as an opening too.
  const written = lines.flatMap((line, index) =>
    isBlank(line) ? [] : { line, opensParagraph: index === 0 || isBlank(lines[index - 1] ?? '') },
  )
  // The index now counts in written, so the second argument is the next line with text, even
  // across a blank one, and undefined at the end. In '老王：02各10\n\n特码：01各10' both lines open a
  // paragraph and are looked at. With a single line break only the first is, and 特码 is not found.
  const relevant = written.flatMap(({ line, opensParagraph }, index) =>
    opensParagraph ? registeredWechatHeadEvidenceKeys(line, written[index + 1]?.line, known) : [],
  )
  // A sender who heads several paragraphs appears once, and sorting makes the list independent of
  // who writes first.
  return [...new Set(relevant)].sort()
}
