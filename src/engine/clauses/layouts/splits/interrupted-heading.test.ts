import { expect, test, vi } from 'vitest'
import { classifySemanticEvidenceCoverage } from '../../../evidence/roles/coverage'
import { type ClauseBuilders, type ClauseMessage, withTokens } from '../../clause-message'
import { inShort, NO_NESTED_BUILDS, nestedBuilds } from '../../messages-for-tests'
import { genericClauseSegmentation } from '../../segmentation/generic-segmentation'
import { orderOf } from '../../segmentation/orders-for-tests'
import { interruptedLeadingRegionHeadingScope } from './interrupted-heading'

/** The message with the coverage that its tokens have by themselves. */
function coveredOrder(text: string): ClauseMessage {
  const message = orderOf(text)
  return withTokens(
    message,
    message.tokens.map((token) => ({ ...token, coverage: classifySemanticEvidenceCoverage(token) })),
  )
}

// What cannot mean business is blanked out; else the order must close without its heading.
test.each([
  ['香港哈\n01各10', 'internal', '香港 \n01各10'],
  ['各10哈\n01', 'internal', '各10 \n01'],
  ['香港拖\n01各10', 'base', '香港拖\n01各10'],
])('%j', (text, builder, built) => {
  const message = coveredOrder(text)
  const build: ClauseBuilders = { ...NO_NESTED_BUILDS, [builder]: genericClauseSegmentation }
  const builds = vi.spyOn(build, builder === 'base' ? 'base' : 'internal')
  const model = interruptedLeadingRegionHeadingScope(message, build)

  const [word = ''] = text.match(/[哈拖]/) ?? []
  expect(model && inShort(message, model)).toBe(`?  | 01 = 10 per-selection | ! unknown-business-surface〈${word}〉`)
  expect(builds.mock.lastCall?.[0].sourceText).toBe(built)
  expect(model?.contextResidualCandidateTokenIds?.length).toBe(builder === 'internal' ? 1 : undefined)
})

test.each([
  '香港拖\n01', // not closed
  '香港拖 01各10', // on the line of the order
  '香港\n01各10',
  '拖\n01各10',
  '各10拖\n01',
])('%j is no interrupted heading', (text) => {
  const build = nestedBuilds(genericClauseSegmentation)
  expect(interruptedLeadingRegionHeadingScope(coveredOrder(text), build)).toBeUndefined()
})
