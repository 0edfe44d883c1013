/*
 * Finds cover verbs whose price marker does not say per number, and raises a price doubt on the
 * clauses that hold the next amount.
 */
import { hasKnowledge } from '../../evidence/evidence-token'
import { hasSemanticExplicitPerNumberPricingRelation } from '../../evidence/roles/per-number-pricing'
import { tokenIndex } from '../../evidence/token-index'
import type { ModelPass } from '../clause-message'
import { amountIdsOf, createPriceDoubt, withIssues } from '../clause-scope'

/** 红波蓝波包各100, 鼠牛包各100: for each of the two as a whole, or for each of their numbers? */
export const askAboutPackagesPricedEach: ModelPass = ({ tokens }, model) => {
  const index = tokenIndex(tokens)
  const issues = index.ofKind('噪声').flatMap((cover) => {
    if (!hasKnowledge(cover, 'ontology.command.direct-zodiac-cover-verb')) return []
    if (index.before(cover.start, '号码', '生肖', '属性')?.kind === '号码') return []

    // In 包红波各100 the 红波 is met before the 各, so nothing is asked.
    const marker = index.after(cover.end, '介词', '金额', '号码', '生肖', '属性')
    if (marker?.kind !== '介词' || hasSemanticExplicitPerNumberPricingRelation([marker])) return []

    const amount = index.after(marker.end, '金额')
    // Clauses that share the amount each get a doubt; with no amount behind the marker, none does.
    return model.clauses
      .filter((clause) => amount && amountIdsOf(model, clause).includes(amount.id))
      .map((clause) => createPriceDoubt(clause, [cover.id]))
  })
  return withIssues(model, issues)
}
