import { type LanguageOntologyEntry, surfaces } from './ontology-entry'

/**
 * Punctuation, particles and labels that part or accompany an order.
 * A glyph stands in one entry only, wide and narrow forms counted as one; = | { } stand in none.
 */
export const BOUNDARY_WORDS: readonly LanguageOntologyEntry[] = [
  {
    knowledgeId: 'ontology.boundary.strong',
    category: 'boundary-punctuation',
    ...surfaces('。 ； ; ！ ! 换行 \n \r\n \r \n\n \r\n\r\n'),
    normalizedValue: 'strong-boundary',
    matchPolicy: 'direct',
    boundaryStrength: 'strong',
  },
  // A dot is no boundary: 01.02/5 is priced as a whole.
  {
    knowledgeId: 'ontology.boundary.weak',
    category: 'boundary-punctuation',
    ...surfaces('， , 、 / ／ 空格'),
    normalizedValue: 'weak-boundary',
    matchPolicy: 'direct',
    boundaryStrength: 'weak',
  },
  {
    knowledgeId: 'ontology.boundary.group',
    category: 'boundary-punctuation',
    ...surfaces('( ) （ ） [ ] ［ ］ 【 】 《 》'),
    normalizedValue: 'group-boundary',
    matchPolicy: 'direct',
  },
  {
    knowledgeId: 'ontology.boundary.colon',
    category: 'boundary-punctuation',
    ...surfaces(': ：'),
    normalizedValue: 'colon',
    matchPolicy: 'direct',
  },
  {
    knowledgeId: 'ontology.boundary.amount-wrapper',
    category: 'boundary-punctuation',
    ...surfaces('() （） [] ［］ 【】'),
    normalizedValue: 'amount-wrapper',
    matchPolicy: 'metadata-only',
  },
  // 01啊10 is a price, 01吧10 is none. Single characters only: a pattern repeats them, and 啊啊 beside 啊 would hang it.
  {
    knowledgeId: 'ontology.annotation.discourse-particle',
    category: 'boundary-punctuation',
    ...surfaces('啊 呀 哦 哇'),
    normalizedValue: 'particle',
    matchPolicy: 'metadata-only',
  },
  {
    knowledgeId: 'ontology.annotation.approved-business-prefix',
    category: 'boundary-punctuation',
    ...surfaces('今晚 今天 今日 帮我 麻烦 老板'),
    normalizedValue: 'approved-prefix',
    matchPolicy: 'metadata-only',
  },
  // Each holds a character that means something to the trade: 各, 马, 别, 双.
  {
    knowledgeId: 'ontology.annotation.everyday-word',
    category: 'boundary-punctuation',
    ...surfaces(
      '马上 各位 各种 各自 老大 老是 买不起 一个月 加油 照旧 依旧 仍旧 按旧 回复 答复 恢复 特别 别忘了 别忘 别漏了 别漏 别写错 别记错 别打错 不要忘 不要漏 血压 零下 皇马 半场 全场 双十一 双十二 ' +
        '太牛 真牛 牛气冲天 九牛一毛 对牛弹琴 小试牛刀 汗牛充栋 虎虎生威 虎头蛇尾 如虎添翼 骑虎难下 生龙活虎 龙腾虎跃 龙争虎斗 马马虎虎 羊入虎口 守株待兔 龙马精神 龙凤呈祥 望子成龙 画龙点睛 ' +
        '画蛇添足 马到成功 马到功成 一马当先 千军万马 万马奔腾 马不停蹄 走马观花 塞翁失马 人仰马翻 单枪匹马 汗马功劳 猴年马月 三羊开泰 亡羊补牢 顺手牵羊 杀鸡儆猴 鸡飞狗跳 鸡犬不宁 鸡毛蒜皮 ' +
        '闻鸡起舞 呆若木鸡 狗急跳墙 狗仗人势 胆小如鼠 鼠目寸光',
    ),
    normalizedValue: 'everyday-word',
    matchPolicy: 'metadata-only',
  },
  {
    knowledgeId: 'ontology.selection.attribute-full-set-quantifier',
    category: 'boundary-punctuation',
    ...surfaces('全部'),
    normalizedValue: 'full-set',
    matchPolicy: 'metadata-only',
  },
  {
    knowledgeId: 'ontology.annotation.numeric-draw-provider-label',
    category: 'boundary-punctuation',
    ...surfaces('图库 彩库'),
    normalizedValue: 'draw-provider-reference',
    matchPolicy: 'metadata-only',
  },
  {
    knowledgeId: 'ontology.annotation.numeric-chat-ratio-label',
    category: 'boundary-punctuation',
    ...surfaces('比分 比数 比例 占比 进度'),
    normalizedValue: 'chat-ratio',
    matchPolicy: 'metadata-only',
  },
  {
    knowledgeId: 'ontology.annotation.numeric-contact-label',
    category: 'boundary-punctuation',
    ...surfaces('电话 电话号码 联系电话 手机 手机号 手机号码 微信 微信号 QQ QQ号 群号 热线'),
    normalizedValue: 'contact',
    matchPolicy: 'metadata-only',
  },
]
