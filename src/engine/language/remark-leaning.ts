import { REMARKS } from './remark-weights'
import { leaningBy } from './weighed-pieces'

/**
 * A blank is a pause, an end, or the order that stands in the remark. 对？ asks like 对吗, 千祈咪接 forbids like 别接, and 阿强 is
 * anybody.
 */
export const saidInRemark = (remark: string): string =>
  ` ${remark.toLowerCase()} `
    .replace(/(?<![吗么没呢])[?？]/gu, '吗')
    .replace(/(?:@?阿\p{Script=Han})+|[妈猫咪]咪/gu, '他')
    .replace(/唔好(?!意思)|[莫勿]要|[咪莫勿甭覅]/gu, '别')
    .replace(/唔/gu, '不')
    .replace(/冇/gu, '没')
    .replace(WEIGHS_NOTHING, ' ')

const WEIGHS_NOTHING = /(?:\P{L}|x0|(?:千万|千祈|拜托)(?=[别不])|可(?=别|不[要能]))+/gu

/** How far a remark leans to leaving the order beside it open, at most 0 for talk that changes nothing. */
export const leaningOf = leaningBy(REMARKS, saidInRemark)
