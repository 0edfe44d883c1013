import { type OntologyWord, word } from './ontology-entry'

/**
 * Punctuation, particles and labels that part or accompany an order.
 * A glyph stands in one entry only, wide and narrow forms counted as one; = | { } stand in none.
 */
// biome-ignore format: a table
export const BOUNDARY_WORDS: readonly OntologyWord[] = [
  word('ontology.boundary.strong', 'direct', '。 ； ; ！ ! 换行 \n \r\n \r \n\n \r\n\r\n'),
  // A dot is no boundary: 01.02/5 is priced as a whole.
  word('ontology.boundary.weak', 'direct', '， , 、 / ／ 空格'),
  word('ontology.boundary.group', 'direct', '( ) （ ） [ ] ［ ］ 【 】 《 》'),
  word('ontology.boundary.colon', 'direct', ': ：'),
  word('ontology.boundary.amount-wrapper', 'metadata-only', '() （） [] ［］ 【】'),
  // 01啊10 is a price, 01吧10 is none. Single characters only: a pattern repeats them, and 啊啊 beside 啊 would hang it.
  word('ontology.annotation.discourse-particle', 'metadata-only', '啊 呀 哦 哇'),
  word('ontology.annotation.approved-business-prefix', 'metadata-only', '今晚 今天 今日 帮我 麻烦 老板'),
  // Each holds a character that means something to the trade: 各, 马, 别, 双.
  word('ontology.annotation.everyday-word', 'metadata-only', '马上 一定 二话 多退少补 老号码 旧号码 门牌号码 车牌号码 房间号码 座位号码 好彩 看波 睇波 踢波 各位 各种 各自 老大 老是 买不起 一个月 加油 照旧 依旧 仍旧 按旧 回复 答复 恢复 修复 报复 康复 复课 特别 别忘了 别忘 别漏了 别漏 别马虎 太马虎 不能马虎 马虎不得 别写错 别记错 别打错 不要忘 不要漏 血压 零下 皇马 半场 全场 双十一 双十二 十二生肖里 ' +
      '太牛 真牛 牛气冲天 九牛一毛 对牛弹琴 小试牛刀 汗牛充栋 虎虎生威 虎头蛇尾 如虎添翼 骑虎难下 生龙活虎 龙腾虎跃 龙争虎斗 龙虎斗 马马虎虎 羊入虎口 守株待兔 打草惊蛇 引蛇出洞 虎落平阳 牛刀小试 兔死狐悲 狼心狗肺 心猿意马 害群之马 龙马精神 龙凤呈祥 望子成龙 画龙点睛 ' +
      '画蛇添足 马到成功 马到功成 一马当先 千里马 千军万马 万马奔腾 马不停蹄 走马观花 塞翁失马 人仰马翻 单枪匹马 汗马功劳 猴年马月 三羊开泰 亡羊补牢 顺手牵羊 杀鸡儆猴 鸡飞狗跳 鸡犬不宁 鸡毛蒜皮 ' +
      '做牛做马 当牛做马 牛马不如 猪狗不如 鸡狗不宁 牛羊一家亲 龙蛇混杂 车水马龙 指鹿为马 九牛二虎 牛头不对马嘴 闻鸡起舞 呆若木鸡 狗急跳墙 狗仗人势 胆小如鼠 鼠目寸光 窝边草 马屁 牛皮 狗屎 狗屁 尾巴 越来越 胆子 胆小 大胆 胆粗粗 胆量 够胆 小赌 小玩 小玩玩 小打小闹 ' +
      '吹牛 蜗牛 黄牛 壁虎 恐龙 接龙 龙年 蛇年 人马 罗马 骑马 赛马 斑马 河马 马路 马力 马云 羊年 羊城 猴年 鸡年 热狗 遛狗 狗年 猪年 伟大 重大 放大 扩大 巨大 长大 最大 很大 太大 强大 大家 ' +
      '大概 大学 大厦 大堂 大门 大巴 大厅 大雨 大风 大事 大人 大衣 大量 大多 大排 大街 大海 大桥 大选 大额 大方 大米 大件 大货 从小 缩小 减小 弱小 最小 很小 太小 小时 小区 小心 小学 小费 小店 ' +
      '小菜 小事 小声 小便 小说 小气 账单 菜单 名单 床单 简单 清单 传单 保单 话单 成单 工单 单位 单车 单据 单独 单纯 单杠 单亲 单词 单间 单方 单程 成双 双方 双休 双喜 双层 双向 网红 分红 ' +
      '口红 红包 红薯 红酒 红茶 红糖 红灯 红豆 红枣 红烧 红军 红海 红花 红娘 红利 蔚蓝 蓝牙 蓝天 蓝莓 蓝光 蓝图 绿茶 绿豆 绿灯 绿化 绿叶 绿植 现金 资金 租金 奖金 基金 薪金 税金 美金 罚金 ' +
      '定金 保金 本金 黄金 礼金 金钱 金融 金属 金店 金牌 金条 金价 金库 金山 木头 木瓜 木耳 木材 木板 木工 木门 喝水 热水 汗水 洗水 薪水 口水 香水 汽水 药水 冰水 泉水 墨水 茶水 胶水 雨水 ' +
      '浇水 排水 水电 水费 水果 水管 水票 水产 水饺 水钱 水煤 水壶 水泥 水库 水平 水泡 水杯 水池 水灾 水表 水桶 着火 开火 发火 救火 恼火 点火 火锅 火车 火腿 火柴 火星 火灾 火药 火气 火候 ' +
      '火警 火炉 火葬 泥土 领土 土豆 土地 土司 土产 一波 要不要 押金 单元 包子 面包 大份 小份 特价 特地 特产 特种 特朗普 比特币 模特 双倍工资 ' +
      '龙井 鸡场 鸡舍 鸡棚 鸡笼 鸡圈 猪场 猪圈 猪舍 牛场 牛棚 牛圈 羊场 羊圈 狗场 狗笼 兔场 兔笼 兔舍 蛇场 马场 马厩 喂猪 喂鸡 喂狗 喂牛 喂羊 喂马 喂兔 马甲 马桶 马达 马拉松 马铃薯 马戏团 马赛克 水龙头 龙须面 龙虎山 猪八戒 猴头菇 猴急 鸡尾酒 鸡公煲 狗仔队 狗尾草 狗不理 牛仔裤 羊角包 大盘鸡 老虎机 龙卷风 蛇皮袋 头疼 头痛 头晕 头发 头孢 头一回 尾灯 特意 复读 复印 复习 复工 复查 复诊 复婚 复活 复杂 五十大板'),
  word('ontology.selection.attribute-full-set-quantifier', 'metadata-only', '全部'),
  word('ontology.annotation.numeric-draw-provider-label', 'metadata-only', '图库 彩库', { normalizedValue: 'draw-provider-reference' }),
  word('ontology.annotation.numeric-chat-ratio-label', 'metadata-only', '比分 比数 比例 占比 进度'),
  word('ontology.annotation.numeric-contact-label', 'metadata-only', '电话 电话号码 联系电话 手机 手机号 手机号码 微信 微信号 QQ QQ号 群号 热线'),
]
