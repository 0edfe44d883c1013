import { beforeEach, expect, test, vi } from 'vitest'
import { buildSemanticClauseScopesBase } from './clause-cascade'
import { compactLinkedTailBusinessBlocksScope } from './layouts/linked/linked-tail-blocks'
import { composeIndependentLeadingScope } from './layouts/splits/leading-scope'
import { closedClause, messageOf, NO_NESTED_BUILDS } from './messages-for-tests'

vi.mock('./layouts/linked/linked-tail-blocks', { spy: true })
vi.mock('./layouts/splits/leading-scope', { spy: true })

// No layout takes this message by itself.
const message = messageOf('噪声〈好〉')
const model = closedClause(message)

beforeEach(() => void vi.resetAllMocks())

test('what no layout knows has a model all the same', () => {
  expect(buildSemanticClauseScopesBase(message, NO_NESTED_BUILDS).parentScopeId).toBe('semantic-clause-parent-1')
})

test('a layout that owns the later part only counts with the earlier text', () => {
  vi.mocked(compactLinkedTailBusinessBlocksScope).mockReturnValue(model)
  vi.mocked(composeIndependentLeadingScope).mockReturnValueOnce(undefined)
  expect(buildSemanticClauseScopesBase(message, NO_NESTED_BUILDS)).not.toBe(model)

  vi.mocked(composeIndependentLeadingScope).mockReturnValueOnce(model)
  expect(buildSemanticClauseScopesBase(message, NO_NESTED_BUILDS)).toBe(model)
})
