import { withNamesAhead, withoutRepeatedTexts } from '../intake/export-headers'
import { withMessagesApart } from '../intake/messages-on-one-line'
import { applyTextReplacementPresets } from '../intake/replacement-presets'
import { asItIsRead, toldOfPastedText } from '../language/pasted-text'
import {
  BUNDLED_ATTRIBUTE_CONTEXT_ID,
  getNumberAttributes,
  withAnnualAttributeContext,
} from '../numbers/attribute-contexts'
import { NUMBER_ATTRIBUTE_RESOLVER_VERSION } from '../numbers/number-groups'
import { NUMBER_ATTRIBUTES_SOURCE } from '../numbers/number-rows'
import { engineStartValues } from '../numbers/start-values'
import type { AnnualAttributeContext } from '../numbers/zodiac-years'
import { withAnswersHeard } from '../recognition/session/keeper-answers'
import { withMessagesToRead } from '../recognition/session/messages-to-read'
import type { SemanticRecognitionSession } from '../recognition/session-records'
import { androidOrderOf, auditFormalOrder } from './formal/formal-order'
import {
  gameplayDisplayPrefix,
  gameplayFilterIdentity,
  gameplayNameLabel,
  gameplayNameParts,
} from './formal/gameplay-naming'
import { recognizeIntakeSourceIncrementally } from './incremental/incremental-recognition'
import type { IncrementalRecognitionCache } from './incremental/message-cache'
import { createManualOrderDrafts } from './pending/manual-order-drafts'
import { extractNonTextSourceLocators } from './pending/non-text-placeholders'
import { blockingItemAnchorIndex, pendingNavigationItems, pendingOf } from './pending/pending-items'
import { buildRecognizedOrderPresentation, presentFormalOrders } from './presentation/order-presentation'
import { recognize as recognizeText } from './recognition-entry'
import { RECOGNITION_SESSION_SIGNATURE, RULES_VERSION, relevantRegisteredSenderKeys } from './recognition-identity'
import type {
  AttributeContext,
  CompletedWireResult,
  FailedWireResult,
  SemanticRecognizer,
  TextReplacementResult,
  UserPreset,
} from './wire-records'

/** All that page, worker and ledger know of the engine. */
export const AndroidSemanticRecognizer: SemanticRecognizer = Object.freeze({
  recognize,
  createRecognitionSession,
  recognitionIdentity: Object.freeze({
    rulesVersion: RULES_VERSION,
    recognitionSignature: RECOGNITION_SESSION_SIGNATURE,
  }),
  presentOrders: (ordersJson, style) => JSON.stringify(presentFormalOrders(JSON.parse(ordersJson), style)),
  gameplayNameParts,
  gameplayNameLabel,
  gameplayFilterIdentity,
  gameplayDisplayPrefix,
  auditFormalOrder,
  replaceUserPresets,
  pendingNavigationItems,
  pendingNavigationIndex: blockingItemAnchorIndex,
  attributeContexts,
  attributeContextAt,
  numberAttributes,
} satisfies SemanticRecognizer)

function recognize(sourceText?: string, contextId?: string, registeredNicknameKeys?: readonly string[]): string {
  const senderKeys = recognitionSenderKeys(registeredNicknameKeys)
  return recognizeWith(sourceText, contextId, (view) =>
    recognizeText(view, undefined, { registeredNicknameKeys: senderKeys }),
  )
}

function createRecognitionSession({
  onCounts,
}: Parameters<SemanticRecognizer['createRecognitionSession']>[0] = {}): ReturnType<
  SemanticRecognizer['createRecognitionSession']
> {
  let previous: IncrementalRecognitionCache | undefined
  return Object.freeze({
    recognize: (sourceText?: string, contextId?: string, registeredNicknameKeys?: readonly string[]) => {
      const senderKeys = recognitionSenderKeys(registeredNicknameKeys)
      return recognizeWith(sourceText, contextId, (view, selectedId) => {
        const { session, cache, counts } = recognizeIntakeSourceIncrementally({
          sourceText: view,
          contextSignature: JSON.stringify([selectedId, relevantRegisteredSenderKeys(view, senderKeys)]),
          registeredNicknameKeys: senderKeys,
          ...(previous && { previous }),
          recognizeSource: (text, options) =>
            recognizeText(text, undefined, { ...options, registeredNicknameKeys: senderKeys }),
        })
        previous = cache
        try {
          onCounts?.(Object.freeze({ ...counts }))
        } catch {
          // Whoever counts cannot stop a recognition.
        }
        return session
      })
    },
    clear: () => {
      previous = undefined
    },
  })
}

function recognitionSenderKeys(keys: readonly string[] = []): readonly string[] {
  return [...new Set(keys)].sort()
}

/** An unknown context raises; whatever fails after that keeps the text as one open item. */
function recognizeWith(
  sourceText = '',
  contextId: string | undefined,
  run: (view: string, selectedId: string) => SemanticRecognitionSession,
): string {
  const selectedId = selectedContextId(contextId)
  try {
    const text = asItIsRead(sourceText)
    const result = withAnnualAttributeContext(sharedContextId(selectedId), () =>
      wireResult(run(attachmentSafeSemanticView(text), selectedId), text, selectedId),
    )
    if (text === sourceText) return JSON.stringify(result)
    const [orders, pending] = [result.orders, result.pending].map((items) => toldOfPastedText(items, sourceText))
    return JSON.stringify({ ...result, orders, pending })
  } catch (error) {
    return JSON.stringify(failedResult(sourceText, error))
  }
}

function wireResult(
  recognised: SemanticRecognitionSession,
  sourceText: string,
  attributeContextId: string,
): CompletedWireResult {
  const session = withMessagesToRead(withAnswersHeard(recognised), recognised.orders)
  const groups = new Map(session.orderGroups.map((group) => [group.id, group]))
  const drafts = createManualOrderDrafts({ ...session, sourceText })
  return {
    contractVersion: 'android-recognition.v1',
    orders: session.orders.map((order) =>
      androidOrderOf(order, sourceText, groups.get(order.groupId ?? ''), attributeContextId),
    ),
    presentation: buildRecognizedOrderPresentation(session.orders),
    pending: pendingOf(drafts, session, sourceText),
    rulesVersion: RULES_VERSION,
    recognitionSignature: RECOGNITION_SESSION_SIGNATURE,
    engine: 'semantic-primary',
  }
}

function failedResult(sourceText: string, error: unknown): FailedWireResult {
  const sourceRange = { start: 0, end: sourceText.length, line: 1 }
  const told = {
    reason: '本地识别引擎运行异常，原文已完整保留待确认',
    suggestion: '保留原文并重新启动本地识别引擎后重试',
  }
  const code = 'android-semantic-runtime-error'
  const item: FailedWireResult['pending'][number] = {
    id: code,
    nickname: '未注明',
    start: 0,
    end: sourceText.length,
    sourceText,
    reason: told.reason,
    reasonCode: code,
    suggestion: told.suggestion,
    sourceRange,
    blockedOrderIds: [],
    preservedSiblingOrderIds: [],
    review: { code, ...told, sourceRange, blockedOrderIds: [], preservedSiblingOrderIds: [] },
  }
  return {
    contractVersion: 'android-recognition.v1',
    orders: [],
    pending: sourceText.trim() === '' ? [] : [item],
    engine: 'semantic-primary',
    error: error instanceof Error ? error.message : String(error),
  }
}

/** What recognition reads: as long as the text, with each [图片：name] as [图片], exported heads as plain ones and nothing that is only repeated. */
function attachmentSafeSemanticView(text: string): string {
  const placeholders = extractNonTextSourceLocators(text)
  const masked = placeholders.map(({ subtype, sourceStart, sourceEnd }, index) => {
    const textBefore = text.slice(placeholders[index - 1]?.sourceEnd ?? 0, sourceStart)
    return textBefore + `[${subtype}]`.padEnd(sourceEnd - sourceStart)
  })
  const view = masked.join('') + text.slice(placeholders.at(-1)?.sourceEnd ?? 0)
  return withNamesAhead(withMessagesApart(withoutRepeatedTexts(view)))
}

function replaceUserPresets(source: string, presets: readonly UserPreset[]): TextReplacementResult {
  const enabled = presets.filter((preset) => preset.enabled !== false)
  return applyTextReplacementPresets(
    source,
    enabled.map(({ id, source, target }) => ({ id, source, replacement: target })),
  )
}

const annualProvider = globalThis.VorlikAnnualContextRuntime

const BUILT_IN_CONTEXT: AttributeContext = {
  id: `number-attributes:${NUMBER_ATTRIBUTES_SOURCE.declaredVersion}:${NUMBER_ATTRIBUTES_SOURCE.sha256}`,
  year: Number(NUMBER_ATTRIBUTES_SOURCE.declaredVersion),
  sourceFile: NUMBER_ATTRIBUTES_SOURCE.sourceFile,
  sourceSha256: NUMBER_ATTRIBUTES_SOURCE.sha256,
  mainZodiac: NUMBER_ATTRIBUTES_SOURCE.mainZodiac,
  resolverVersion: NUMBER_ATTRIBUTE_RESOLVER_VERSION,
}

function annualSummary({ attributeContextId, canonical }: AnnualAttributeContext): AttributeContext {
  return {
    id: attributeContextId,
    year: canonical.year,
    sourceFile: 'annual-data.bundle.json',
    sourceSha256: canonical.canonicalSha256,
    mainZodiac: null,
    resolverVersion: `${canonical.canonicalSha256}:annual-v1`,
  }
}

function attributeContexts(): AttributeContext[] {
  return [{ ...BUILT_IN_CONTEXT }, ...(annualProvider?.contexts?.() ?? []).map(annualSummary)]
}

function attributeContextAt(time: number): AttributeContext {
  const context = annualProvider?.contextAt?.(time)
  return context ? annualSummary(context) : { ...BUILT_IN_CONTEXT }
}

/** The id asked for if it is known, else that of the context in force now. */
function selectedContextId(contextId: string | undefined): string {
  if (!contextId) return attributeContextAt(engineStartValues.now().getTime()).id
  if (contextId !== BUILT_IN_CONTEXT.id && !annualProvider?.contextOf?.(contextId)) {
    throw new Error('订单属性依据不可用，未改用当前属性')
  }
  return contextId
}

/** Without a provider the built-in context goes by another name inside the engine. */
function sharedContextId(contextId: string): string {
  return !annualProvider && contextId === BUILT_IN_CONTEXT.id ? BUNDLED_ATTRIBUTE_CONTEXT_ID : contextId
}

function numberAttributes(
  number: number | string,
  contextId?: string,
): ReturnType<SemanticRecognizer['numberAttributes']> {
  const selectedId = selectedContextId(contextId)
  return withAnnualAttributeContext(sharedContextId(selectedId), () => getNumberAttributes(number))
}
